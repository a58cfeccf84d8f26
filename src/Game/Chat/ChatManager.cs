namespace SpiltInk;

/// <summary>The player's link to the chat. This file joins and leaves channels.</summary>
public partial class ChatManager : Singleton<ChatManager>, IChatListener
{
    const float RetryPause = 1;
    const int StageHistory = 50;
    const int RaidHistory = 3;

    /// <summary>The channels with their ids and the texts that name them.</summary>
    static readonly Dictionary<eChatChannel, (string Id, string Name)> Channels = new()
    {
        [eChatChannel.Stage] = (ChatIds.ChannelStage, "chat_chanall"),
        [eChatChannel.PVE] = (ChatIds.ChannelPve, ""),
        [eChatChannel.StageEN] = (ChatIds.ChannelStageEn, "setting_languageenglish"),
        [eChatChannel.StageKO] = (ChatIds.ChannelStageKo, "setting_languagekorean"),
        [eChatChannel.StageJA] = (ChatIds.ChannelStageJa, "setting_languagejapanese"),
        [eChatChannel.StageCN] = (ChatIds.ChannelStageCn, "setting_languagechinese_3"),
    };

    bool isFirstStage = true;
    bool isFirstRaid = true;

    /// <summary>The raid's lobby is open, so its channel is joined as soon as there is a line.</summary>
    bool wantsRaid;

    /// <summary>The player may play on, though no line comes about: a proxy between may let none through.</summary>
    bool isAllowed;

    /// <summary>The channel of the chat's window; it is chosen anew in each run.</summary>
    public eChatChannel SelectedChannel { get; private set; } = eChatChannel.Stage;

    static IChatService Chat => Service.Chat;

    public static string NameOf(eChatChannel channel) => LocalizationText.GetText(Channels[channel].Name);

    public void ConnectChat() => Chat.Connect();

    public bool IsConnected(eChatChannel channel) => Channels.TryGetValue(channel, out var found) && Chat.IsIn(found.Id);

    public bool IsConnectedSelected() => IsConnected(SelectedChannel);

    /// <summary>Leaves the window's channel for another one; false while there is no line.</summary>
    public bool ChangeChannel(eChatChannel channel)
    {
        if (!Chat.Unsubscribe(Channels[SelectedChannel].Id))
        {
            return false;
        }
        ChatUIManager.Instance.AppendChat(FormatString.Text("chat_channelleavenmain", NameOf(SelectedChannel)));
        SelectedChannel = channel;
        JoinStage();
        return true;
    }

    public void ConnectChannelPve()
    {
        wantsRaid = true;
        JoinRaid();
    }

    public void DisconnectChannelPve()
    {
        wantsRaid = false;
        if (IsConnected(eChatChannel.PVE))
        {
            Chat.Unsubscribe(ChatIds.ChannelPve);
            PveManager.Instance.AppendPveChat(LocalizationText.GetText("chat_channelleave"));
        }
    }

    void IChatListener.OnConnected()
    {
        isAllowed = false;
        JoinStage();
        if (wantsRaid)
        {
            JoinRaid();
        }
    }

    /// <summary>A line that broke comes back by itself; one that could not be opened is asked for again.</summary>
    void IChatListener.OnDisconnected(string reason, bool isRefused)
    {
        Log.Info($"chat : {reason}");
        CancelCalls(ConnectChat);
        if (SvConnectManager.Instance.StopConnect)
        {
            return;
        }
        CallIn(RetryPause, ConnectChat);
        if (isRefused && !isAllowed)
        {
            // A line can't say why: the account may have been opened elsewhere. The answer to any other request tells the player.
            SvConnectManager.Instance.RequestSvGet<dTime>(false, 0, UrlApi.GetUrl(UrlApi.GetTime), _ => isAllowed = true, null, bdatasave: false, blogin: true);
        }
    }

    protected override void Started()
    {
        LoadLists();
        // Whoever was here before may have been another player.
        Chat.End();
        Chat.Listener = this;
        ConnectChat();
    }

    protected override void Destroyed()
    {
        if (Chat.Listener == this)
        {
            Chat.Listener = null;
        }
    }

    void JoinStage()
    {
        if (!Chat.IsConnected || IsConnectedSelected())
        {
            return;
        }
        var window = ChatUIManager.Instance;
        if (isFirstStage)
        {
            isFirstStage = false;
            Greet(window.AppendChat);
            Chat.Fetch(Channels[SelectedChannel].Id, StageHistory, ShowHistory);
        }
        Chat.Subscribe(Channels[SelectedChannel].Id);
        window.AppendChat(FormatString.Text("chat_channeljoinnmain", NameOf(SelectedChannel)));
        window.ShowChannel();
    }

    void JoinRaid()
    {
        if (!Chat.IsConnected || IsConnected(eChatChannel.PVE))
        {
            return;
        }
        if (isFirstRaid)
        {
            isFirstRaid = false;
            Greet(PveManager.Instance.AppendPveChat);
        }
        Chat.Fetch(ChatIds.ChannelPve, RaidHistory, ShowHistory);
        Chat.Subscribe(ChatIds.ChannelPve);
        PveManager.Instance.AppendPveChat(LocalizationText.GetText("chat_channeljoin"));
    }

    /// <summary>Only in Korean the chat begins with its rules.</summary>
    static void Greet(Action<string> append)
    {
        if (SingleManager.GetSavedLanguage() == TextLanguage.Korean)
        {
            append(LocalizationText.GetText("chat_help"));
        }
    }
}
