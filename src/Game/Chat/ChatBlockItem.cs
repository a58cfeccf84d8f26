namespace SpiltInk;

/// <summary>A blocked player.</summary>
public class ChatBlockItem : ListCell
{
    [Scene] readonly Text txtName = null!;

    string id = "";

    public void Show(BlockUser user) => (id, txtName.Value) = (user.UserId, user.PlayerName);

    public void BtnDelete() => ChatUIManager.Instance.DeleteBlockUser(id);
}
