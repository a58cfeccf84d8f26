/*
 * Drives the chat window against a fake chat service and reads back what the player would see.
 * Open() starts the game and opens the window, the fake lets others speak or drops the connection,
 * and Run() gives the game time to react. Lines turns the visible text blocks into plain lines,
 * the first of which is normally the notice of the joined channel, hence the many checks that
 * begin at Lines[1..]. The fake is shared by all tests here, so the constructor resets it before
 * each.
 */
using System.Text.RegularExpressions;

namespace SpiltInk.Tests;

public sealed class ChatTests : LinkTest
{
    static readonly FakeChat Chat = (FakeChat)Service.Chat;

    public ChatTests()
    {
        LocalizationText.CreateContent(GameTexts);
        (Chat.HasServer, Chat.IsRefused, Chat.IsFull, Chat.History) = (true, false, false, []);
        Chat.Said.Clear();
        // Ids are "id of" and the name, so whatever "me" says counts as the player's own.
        DataHandler.PlayData.playerID = "id of me";
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 8);
    }

    static ChatUIManager Window => ChatUIManager.Instance;

    static ChatLog Log => Find<ChatLog>("chatLog");

    /// <summary>
    /// Blocks that are switched off are left out, so only text in use is compared.
    /// </summary>
    static IEnumerable<Text> Blocks => Log.Object.GetAllBelow<Text>().Where(text => text.Object.ActiveSelf);

    /// <summary>What the window shows, without colours and links.</summary>
    static string[] Lines => [.. Blocks.SelectMany(block => block.Value.Split('\n')).Select(line => Regex.Replace(line, "<.*?>", "").Trim())];

    [Fact]
    public void A_late_server_is_joined_once_and_tells_what_was_said_before()
    {
        (Chat.HasServer, Chat.History) = (false, [FakeChat.Line("Bert", "later"), FakeChat.Line("operator", "old news", eChatType.Notice), FakeChat.Line("Anna", "earlier")]);
        Open();
        Run(5);
        Assert.Empty(Lines);

        Chat.HasServer = true;
        Run(5);
        // The history is given newest first and must appear oldest first, without the old notice.
        // One joining line shows that the repeated attempts ended in a single join.
        Assert.Equal(["You joined the channel: All", "Anna: earlier", "Bert: later"], Lines);
    }

    /// <summary>The server may refuse the line because the account was opened elsewhere, or a proxy lets none through.</summary>
    [Fact]
    public void A_refused_line_is_asked_about_until_there_is_an_answer_and_anew_once_one_was_open()
    {
        Open();
        Break();
        // The first question gets lost and the second is answered. After that a minute passes
        // without a third, so the count stays at 2.
        Server.Lose(UrlApi.GetTime);
        Server.Reply(UrlApi.GetTime, new dTime());
        Run(60);
        Assert.Equal(2, Server.Count(UrlApi.GetTime));

        Chat.HasServer = true;
        Run(5);
        // The connection was open again, so the next break asks anew, which makes 3. This answer
        // ends the game, and even a server that is back isn't joined any more.
        Server.Anew(UrlApi.GetTime).Refuse(UrlApi.GetTime, eErrorCode.MULTI_CONNECTION);
        Break();
        Run(60);

        // A game that has ended leaves the server alone.
        Chat.HasServer = true;
        Run(60);
        Assert.Equal((3, false), (Server.Count(UrlApi.GetTime), Chat.IsConnected));

        // Refuses new connections, closes the present one and tells the listener, as a real loss
        // would.
        static void Break()
        {
            (Chat.HasServer, Chat.IsRefused) = (false, true);
            Chat.Disconnect();
            Chat.Listener!.OnDisconnected("", isRefused: false);
        }
    }

    [Fact]
    public void What_was_said_before_is_told_to_nobody_who_has_left_the_game()
    {
        Open();
        Chat.History = [FakeChat.Line("Anna", "too late", channel: ChatIds.ChannelPve)];
        var errors = Inkwell.Log.Errors;
        // The history is asked for and the scene left at once, so the answer finds no window. It
        // must not add an error to the log.
        ChatManager.Instance.ConnectChannelPve();
        Scenes.LoadNow("RestartScene");
        Run(0.5);
        Assert.Equal(errors, Inkwell.Log.Errors);
    }

    [Fact]
    public void Only_those_who_run_the_server_are_obeyed()
    {
        Open();
        foreach (var sender in new[] { "Anna", "operator" })
        {
            Chat.Hear(sender, "msg_saved", eChatType.GmChat);
            Chat.Hear(sender, "msg_notuse", eChatType.Notice);
        }
        var said = LocalizationText.GetText("msg_saved");
        // Four messages were sent but only the operator's two are shown; the same kinds from a
        // player are dropped.
        Assert.Equal([$"Page Keeper: {said}", LocalizationText.GetText("msg_notuse")], Lines[1..]);

        Command("Anna");
        Assert.Equal((false, 0), (SvConnectManager.Instance.StopConnect, Boxes().Count));
        Command("operator");
        Assert.Equal((true, 1), (SvConnectManager.Instance.StopConnect, Boxes().Count));

        // An order that stops the connection and opens a box, if its sender is obeyed.
        static void Command(string sender)
        {
            var line = FakeChat.Line(sender, "", eChatType.Execute);
            line.message.peerageId = 1;
            Chat.Listener!.OnMessage(line);
        }
    }

    [Fact]
    public void What_cant_be_sent_now_stays_in_the_field()
    {
        Open();
        var field = Find<InputField>("inputChat");
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 2);
        // Send() returns what is left in the field: the same text means it wasn't sent, an empty
        // one that it was. Here too few stages are cleared.
        Assert.Equal("hello", Send("hello"));
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 4);
        Chat.Unsubscribe(ChatIds.ChannelStage);
        // Enough stages now, but the channel isn't joined, which gives the second of the two
        // messages below.
        Assert.Equal("hello", Send("hello"));
        Assert.Equal(["chat_stageunlock", "error_checknetwork"], Messages().Select(KeyOf));
        Assert.Empty(Chat.Said);

        Chat.Subscribe(ChatIds.ChannelStage);
        Chat.IsFull = true;
        Assert.Equal("hello", Send("hello"));
        Chat.IsFull = false;
        Assert.Equal("", Send("<b>hello</b>"));
        // Angle brackets are exchanged for similar signs, so a player's text can't act as markup
        // in the window.
        Assert.Equal((ChatIds.ChannelStage, "〈b〉hello〈/b〉"), Chat.Said[^1]);

        string Send(string text)
        {
            field.Value = text;
            Find<Button>("btnSend").Click();
            return field.Value;
        }
    }

    [Fact]
    public void Forbidden_words_of_others_are_starred_out()
    {
        BanWordFilter.AddBanWord("inkblotter");
        Open();
        Chat.Hear("Anna", "You Inkblotter!");
        // Case doesn't matter, and each of the ten letters becomes a star, while the mark after
        // them stays.
        Assert.Equal("Anna: You **********!", Lines[^1]);
    }

    [Fact]
    public void Another_channel_is_chosen_every_half_minute()
    {
        Open();
        Window.OpenSelectChannel();
        Window.SelectChannel(eChatChannel.StageKO);
        Assert.Equal(["You left the channel: All", "You joined the channel: 한국어"], Lines[1..]);
        Assert.Equal((false, true, "한국어"), (Chat.IsIn(ChatIds.ChannelStage), Chat.IsIn(ChatIds.ChannelStageKo), Find<Text>("txtChatCurChannel").Value));

        // After 29 seconds the list stays shut and a message says why; two more bring it to 31,
        // past the half minute.
        Run(29);
        Window.OpenSelectChannel();
        Assert.Equal((false, "msg_chanchange"), (IsShown("goChatChannels"), KeyOf(Messages().Single())));
        Run(2);
        Window.OpenSelectChannel();
        Assert.True(IsShown("goChatChannels"));
    }

    [Fact]
    public void A_tapped_line_shows_who_said_it()
    {
        Open();
        Chat.Hear("me", "my own words");
        Chat.Hear("Anna", "a \"word\" #1");
        Run(0.3);
        // A tap on the player's own line must open nothing, which is checked first, while the
        // panel is still closed.
        Tap(Blocks.First(), "my own");
        Assert.False(IsShown("goPnUser"));
        Tap(Blocks.First(), "Anna");
        // The quotation marks come through whole, and the panel shows the words up to the "#".
        Assert.Equal((true, "Anna", "a \"word\" "), (IsShown("goPnUser"), Find<Text>("txtUserName").Value, Find<Text>("txtUserMessage").Value));
    }

    [Fact]
    public void Blocked_players_are_silent_after_a_restart_too()
    {
        Open();
        foreach (var name in new[] { "Anna", "Bert", "Cleo", "Dina" })
        {
            ChatManager.Instance.BlockUser($"id of {name}", name);
        }
        ChatManager.Instance.UnBlockUser("id of Anna");
        // Blocked again, Anna moves to the end of the list, and this order must survive the
        // restart.
        ChatManager.Instance.BlockUser("id of Anna", "Anna");
        ChatManager.Instance.ReportUser("id of Bert");

        // Opening the game a second time stands for the restart.
        Open();
        Chat.Hear("Bert", "hello");
        Chat.Hear("Emil", "hello");
        Assert.Equal(["You joined the channel: All", "Emil: hello"], Lines);
        Assert.Equal(["Bert", "Cleo", "Dina", "Anna"], ChatManager.Instance.BlockedUsers.Select(user => user.PlayerName));
        Assert.True(ChatManager.Instance.IsReportedUser("id of Bert"));
        // A report lapses with time: after 181 seconds Bert no longer counts as reported.
        Run(181, 1);
        Assert.False(ChatManager.Instance.IsReportedUser("id of Bert"));

        // Broken saved text must give an empty list and not keep the chat from connecting.
        Storage.Preferences.Set(Global.PREFS_ChatBlock, "[{");
        Open();
        Assert.Equal((0, true), (ChatManager.Instance.BlockedUsers.Count, ChatManager.Instance.IsConnectedSelected()));
    }

    [Fact]
    public void Window_keeps_the_last_lines_and_follows_unless_the_player_reads_older_ones()
    {
        Open();
        var scroller = Log.Get<Scroller>()!;
        for (var i = 1; i <= 29; i++)
        {
            Chat.Hear("Anna", $"{i}");
        }
        Run(0.3);
        // The joining line and 29 messages make 30 lines in three blocks of ten.
        Assert.Equal((30, 3), (Lines.Length, Blocks.Count()));
        Assert.True(scroller.MaxPosition > 100);
        Assert.Equal(scroller.MaxPosition, scroller.Position);

        scroller.Position = 0;
        Run(0.3);
        Chat.Hear("Anna", "30");
        Run(0.3);
        Assert.Equal((21, "Anna: 10", "Anna: 30", 0), (Lines.Length, Lines[0], Lines[^1], scroller.Position));
    }

    [Fact]
    public void Window_opens_over_a_fight_and_gives_it_back()
    {
        OpenGame();
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = BattleType.EpicStage;
        Window.BtnMainChatOpen();
        Run(0.5);
        Assert.Equal((0, true), (Boxes().Count, IsShown("goPnChat")));
        Input.PressBack();
        Run(0.5);
        // The back key closes the chat only; the fight goes on in its mode.
        Assert.Equal((false, true, BattleType.EpicStage), (IsShown("goPnChat"), IsShown("goRightBottomBar"), BattleHandler.TypeNow));
    }

    void Open()
    {
        OpenGame();
        Window.BtnMainChatOpen();
    }

    /// <summary>
    /// Compares by key, so the tests don't depend on the wording. Single() throws if no key fits or
    /// more than one does.
    /// </summary>
    static string KeyOf(string message) =>
        new[] { "chat_stageunlock", "error_checknetwork", "msg_chanchange" }.Single(key => LocalizationText.GetText(key) == message);

    /// <summary>Taps the middle of the first line that holds the words.</summary>
    static void Tap(Text block, string words)
    {
        var line = Array.FindIndex(Lines, text => text.Contains(words));
        // Divides the block's height evenly, so all lines must be in this one block and none may
        // wrap. With three lines and a height of 60, the second is tapped 30 below the top.
        var height = block.ShownExtent.Y / Lines.Length;
        var point = Vector2.Transform(new Vector2(block.Rect.Min.X + 12, block.Rect.Max.Y - (line + 0.5f) * height), block.Object.World);
        Input.Tap(point.X, point.Y);
        Run(0.2);
    }
}
