namespace SpiltInk;

/// <summary>Takes taps on lines of chat: a player's shows him, a call for help fills in the code of its raid room.</summary>
public class ChatLogClick : TouchControl
{
    const int RaidLink = 1;

    protected override void OnClick()
    {
        if (Get<Text>()?.LinkAt(Input.Position)?.Split('#') is not [var kind, var id, var name, var payload, ..] || !int.TryParse(kind, out var number))
        {
            return;
        }
        if (number == RaidLink)
        {
            PveManager.Instance.AutoFillCode(payload);
        }
        else if (id != DataHandler.PlayData.playerID)
        {
            ChatUIManager.Instance.OpenUser(id, name, payload);
        }
    }
}
