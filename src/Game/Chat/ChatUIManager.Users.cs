/*
 * Opens a small panel for the player behind a tapped chat line, where that player can be blocked
 * or reported, and keeps the list of blocked players current. OpenUser stores the id that blocking
 * and reporting later act on, so it comes before both. ChatManager holds who is blocked or
 * reported; the buttons and the list are redrawn from it after each change.
 */
namespace SpiltInk;

/// <content>The player behind a tapped line, and the list of those who are blocked.</content>
public partial class ChatUIManager
{
    [Scene] readonly Overlay goPnUser = null!;
    [Scene] readonly Text txtUserName = null!;
    [Scene] readonly Text txtUserMessage = null!;
    [Scene] readonly Button btnUserBlock = null!;
    [Scene] readonly Button btnUserReport = null!;
    [Scene] readonly Overlay goPnBlock = null!;
    [Scene] readonly BlockList blockList = null!;
    [Scene] readonly SceneObject goBlockEmpty = null!;

    /// <summary>
    /// Empty until OpenUser accepts a player; closing the panel does not reset it here.
    /// </summary>
    string selectedUserId = "";

    public void OpenUser(string id, string name, string message)
    {
        // With an empty id or name nothing opens, and the earlier selection stays.
        if (id.Length > 0 && name.Length > 0)
        {
            selectedUserId = id;
            (txtUserName.Value, txtUserMessage.Value) = (name, message);
            ShowUserButtons();
            goPnUser.Open();
        }
    }

    public void BtnUserBlock()
    {
        ChatManager.Instance.BlockUser(selectedUserId, txtUserName.Value);
        // Follows BlockUser, since the button's state is read back from ChatManager.
        ShowUserButtons();
        Tell("msg_blockuser");
    }

    /// <summary>
    /// Report runs only from the popup's callback and reads selectedUserId at that moment.
    /// </summary>
    public void BtnUserReport() => MainUIManager.Instance.OpenPopup2Button(LocalizationText.GetText("chat_reportconfirm"), Report, null);

    public void BtnBlockListOpen() => goPnBlock.Open();

    public void ShowBlocked()
    {
        goBlockEmpty.SetActive(ChatManager.Instance.BlockedUsers.Count == 0);
        blockList.Init();
    }

    public void DeleteBlockUser(string id)
    {
        ChatManager.Instance.UnBlockUser(id);
        ShowBlocked();
    }

    void Report()
    {
        ChatManager.Instance.ReportUser(selectedUserId);
        ShowUserButtons();
        Tell("msg_reportuser");
    }

    void ShowUserButtons()
    {
        btnUserBlock.Interactable = !ChatManager.Instance.IsBlockedUser(selectedUserId);
        btnUserReport.Interactable = !ChatManager.Instance.IsReportedUser(selectedUserId);
    }
}
