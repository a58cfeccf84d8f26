/*
 * Runs the chat window: it appends incoming lines, sends what the player writes, switches channels
 * and mirrors the latest line on the main screen. ChatManager owns the connection and the selected
 * channel, while this class checks the conditions, shows the result and reports refusals through
 * Tell. A successful channel change starts a countdown that CheckTime must lower once a second,
 * and OpenSelectChannel refuses until it reaches 0.
 */
namespace SpiltInk;

/// <summary>The chat's window, and its latest line on the main screen.</summary>
public partial class ChatUIManager : Singleton<ChatUIManager>
{
    /// <summary>Seconds between two changes of the channel.</summary>
    const int ChangePause = 30;

    [Scene] readonly Overlay goPnChat = null!;
    [Scene] readonly Overlay goChatChannels = null!;
    [Scene] readonly ChatLog chatLog = null!;
    [Scene] readonly InputField inputChat = null!;
    [Scene] readonly Text txtChatCurChannel = null!;
    [Scene] readonly Dictionary<eChatChannel, Button> btnChatChannels = [];
    [Scene] readonly SceneObject goPnMainChat = null!;
    [Scene] readonly Text txtChatSmall = null!;

    /// <summary>
    /// Seconds left before the channel list may open again: SelectChannel sets 30, each CheckTime
    /// takes 1, and after 30 calls it rests at 0.
    /// </summary>
    int iChangeCount;

    public void AppendChat(string line)
    {
        // The sound is skipped when no SfxManager is present; the line is appended either way.
        SfxManager.Present?.BtnAllSFXStart();
        chatLog.Append(line);
    }

    /// <summary>Replaces the line on the main screen.</summary>
    public void AppendChatSmall(string line)
    {
        txtChatSmall.Value = line;
        // The text is stored even while the player's setting hides the panel, so MainChatUIShow
        // can show it later.
        goPnMainChat.SetActive(IsSmallShown);
    }

    public void BtnMainChatOpen() => goPnChat.Open();

    /// <summary>Writes which channel the player is in.</summary>
    public void ShowChannel() => txtChatCurChannel.Value = ChatManager.NameOf(ChatManager.Instance.SelectedChannel);

    public void ChatOpened()
    {
        ChatManager.Instance.ConnectChat();
        ShowChannel();
    }

    /// <summary>
    /// An unsent draft is dropped when the window closes.
    /// </summary>
    public void ChatClosed() => inputChat.Value = "";

    /// <summary>Sends what the player wrote. What can't be sent now stays in the field.</summary>
    public void BtnChatSend()
    {
        if (inputChat.Value.Length == 0)
        {
            return;
        }
        // The checks run in order and only the first that fails is told: stage progress, then
        // connection.
        if (!DataHandler.IsEnterAreaStage(1, 5))
        {
            Tell("chat_stageunlock");
        }
        else if (!ChatManager.Instance.IsConnectedSelected())
        {
            Tell("error_checknetwork");
        }
        else if (ChatManager.Instance.SendMainChatMessage(BanWordFilter.FilterSpChar(BanWordFilter.Filter(inputChat.Value))))
        {
            // Cleared only when SendMainChatMessage returns true; otherwise the player's own
            // unfiltered text stays for another try.
            inputChat.Value = "";
        }
    }

    /// <summary>Whoever sent with Enter goes on writing.</summary>
    public void ChatSubmit()
    {
        BtnChatSend();
        // An empty field is the sign that the line went out, or that there was none; after a
        // refusal the text remains and focus is not requested.
        if (inputChat.Value.Length == 0)
        {
            inputChat.Focus();
        }
    }

    public void OpenSelectChannel()
    {
        if (iChangeCount > 0)
        {
            Tell("msg_chanchange");
        }
        else if (ChatManager.Instance.IsConnectedSelected())
        {
            foreach (var (channel, button) in btnChatChannels)
            {
                // The present channel can't be picked again, so its button is off; this is worked
                // out anew at each opening.
                button.Interactable = channel != ChatManager.Instance.SelectedChannel;
            }
            goChatChannels.Open();
        }
    }

    public void SelectChannel(eChatChannel channel)
    {
        goChatChannels.Close();
        if (ChatManager.Instance.ChangeChannel(channel))
        {
            // Only a successful change starts the pause; after a failure the player may try again
            // at once.
            iChangeCount = ChangePause;
        }
        else
        {
            Tell("error_checknetwork");
        }
    }

    /// <summary>The chat's work of every second.</summary>
    public void CheckTime() => iChangeCount = Math.Max(0, iChangeCount - 1);

    /// <summary>
    /// Until a first line has arrived the text is empty and the panel stays hidden, even when on is
    /// true.
    /// </summary>
    public void MainChatUIShow(bool on) => goPnMainChat.SetActive(on && txtChatSmall.Value.Length > 0);

    static bool IsSmallShown => Storage.Saves.Get(Global.SAVE_ChatShow, true);

    static void Tell(string key) => MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText(key));
}
