namespace SpiltInk;

/// <content>What is said, and what each kind of message does.</content>
public partial class ChatManager
{
    /// <summary>Commands of those who run the server.</summary>
    const int EXC_Inspect = 1;
    const int EXC_Notice = 2;

    const float NoticeTime = 5;

    /// <summary>Says something in the window's channel; false when it can't be sent now.</summary>
    public bool SendMainChatMessage(string text) => SendChatMessage(SelectedChannel, text);

    public bool SendChatMessage(eChatChannel channel, string text) => Channels.TryGetValue(channel, out var found) && Chat.Say(found.Id, text);

    void IChatListener.OnMessage(ChatLine line) => Show(line, isPast: false);

    void ShowHistory(ChatLine[] lines)
    {
        // The player may have left the game meanwhile.
        if (Chat.Listener != this)
        {
            return;
        }
        foreach (var line in lines.Reverse())
        {
            Show(line, isPast: true);
        }
    }

    void Show(ChatLine line, bool isPast)
    {
        var (message, isMain) = (line.message, line.channel != ChatIds.ChannelPve);
        switch (message.type)
        {
            case eChatType.Message when !IsBlockedUser(line.senderId):
                var text = BanWordFilter.Filter(message.message);
                Append(
                    isMain,
                    Global.GetChatMessage(text, line.senderId, line.senderName, message.peerageId, message.rank, isMain),
                    Global.GetChatMessageSmall(text, line.senderId, line.senderName, message.peerageId, message.rank));
                break;
            case eChatType.PromotePve:
                PveManager.Instance.AppendPveChat(Global.GetChatPromotePve(
                    message.message, line.senderId, line.senderName, message.peerageId, message.rank, message.level, message.count, isMain));
                break;
            case eChatType.GmChat or eChatType.Notice or eChatType.Execute when line.senderId == ChatIds.Operator:
                Obey(message, isMain, isPast);
                break;
        }
    }

    /// <summary>Notices and commands count only in the moment in which they come.</summary>
    static void Obey(cChatMessage message, bool isMain, bool isPast)
    {
        var text = message.type == eChatType.Execute ? "" : Global.GetChatMessageFormat(message.message, message.peerageId, message.level, message.count);
        switch (message.type)
        {
            case eChatType.GmChat:
                Append(isMain, Global.GetChatGmMessage(text, isMain), $"{LocalizationText.GetText("chat_gm")} : {text}");
                break;
            case eChatType.Notice when !isPast:
                Append(isMain, Global.GetChatNotice(text, isMain), text);
                MainUIManager.Present?.OpenToastTop(text, NoticeTime);
                break;
            case eChatType.Execute when !isPast && message.peerageId == EXC_Inspect:
                SingleManager.OpenPopup1Button(LocalizationText.GetText("msg_inspect"), LocalizationText.GetText(Global.STR_OK), SingleManager.GameFinishOnly);
                SvConnectManager.Instance.StopConnection();
                break;
            case eChatType.Execute when !isPast && message.peerageId == EXC_Notice:
                ShowNews(message.level);
                break;
        }
    }

    static void ShowNews(int type)
    {
        if (MainUIManager.Present is not { } main)
        {
            return;
        }
        Storage.Saves.Set(Global.SAVE_Notice, true);
        if (type != 0)
        {
            main.ShowNoticeType(type);
        }
        else
        {
            main.ShowNotice();
        }
    }

    /// <summary>Writes a line into the window, and its short form onto the main screen; or into the raid's chat.</summary>
    static void Append(bool isMain, string line, string small)
    {
        if (isMain)
        {
            ChatUIManager.Instance.AppendChatSmall(small);
            ChatUIManager.Instance.AppendChat(line);
        }
        else
        {
            PveManager.Instance.AppendPveChat(line);
        }
    }
}
