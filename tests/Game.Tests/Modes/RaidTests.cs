using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk.Tests;

/// <summary>The raid's lobby and room, with a line that the test plays.</summary>
public sealed class RaidTests : LinkTest
{
    static readonly FakeRooms Rooms = (FakeRooms)Service.Rooms;

    public RaidTests()
    {
        Server.Reply(UrlApi.RaidRoomOpen, new cPveOpenReturn { code = "481516" });
        var constants = DataHandler.Const;
        (constants.raidEnable, constants.raidOpenPeerage, constants.joinUserMax) = (true, 0, 4);
        (constants.spawnFreeMax, constants.spawnPaidValue, constants.joinFreeMax, constants.joinPaidValue) = (2, 10, 3, 5);
        (constants.raidTimeRemain, constants.raidTimePlay) = (180, 30);
        DataHandler.PlayData.clearArea = 50;
        DataHandler.PlayRaid = new cPvePlay { spawn = 2, join = 3 };
        DataHandler.RaidDiff = [.. Enumerable.Range(1, 5).Select(diff => new dPveDiff { diff = diff, hpBoss = 100 })];
        OpenGame();
        PveManager.Instance.OpenMain();
        Run(0.2);
        Rooms.Sent.Clear();
    }

    static IRoomListener Line => PveManager.Instance;

    [Fact]
    public void The_shown_page_falls_back_when_its_rooms_vanish()
    {
        Line.OnRoomListUpdate([.. Enumerable.Range(1, 5).Select(number => Room(number, players: number == 1 ? 4 : 2))]);
        Assert.Equal(("1 / 2", false, true), (Written("txtListPage"), Rows()[0].Get<Button>()!.Interactable, Rows()[1].Get<Button>()!.Interactable));
        PveManager.Instance.NextList();
        Assert.Equal(("2 / 2", 1), (Written("txtListPage"), Rows().Count));

        // A room that closes for a fight comes back at the end.
        Line.OnRoomListUpdate([Room(2, isOpen: false)]);
        Assert.Equal(("1 / 1", 4), (Written("txtListPage"), Rows().Count));
        Line.OnRoomListUpdate([Room(2)]);
        PveManager.Instance.NextList();
        Assert.Equal("100002", Rows()[0].Parent!.GetAllBelow<Text>().First(text => text.Object.Name == "txtCode").Value);
        Line.OnRoomListUpdate([.. Enumerable.Range(1, 5).Select(number => Room(number, isOpen: false))]);
        Assert.Equal(("1 / 1", true), (Written("txtListPage"), IsShown("txtListEmpty")));
    }

    [Theory]
    [InlineData("12345", false)]
    [InlineData("123456", true)]
    [InlineData("1234567", false)]
    public void Codes_have_six_characters(string code, bool isTried)
    {
        Find<InputField>("inputMainCode").Value = code;
        PveManager.Instance.BtnJoinRoom();
        PveManager.Instance.BtnJoinRoom();
        Assert.Equal(isTried ? ["join 123456"] : [], Rooms.Sent);
        Assert.Equal(isTried ? 0 : 2, Messages().Length);
        if (isTried)
        {
            Line.OnJoinRoomFailed(4, "Full");
            PveManager.Instance.TryJoinRoom("654321");
            Assert.Equal((1, "join 654321"), (Messages().Length, Rooms.Sent[^1]));
        }
    }

    [Fact]
    public void A_code_is_tried_three_times_and_then_told_once()
    {
        PveManager.Instance.BtnCreateRoom();
        Run(0.5);
        for (var i = 1; i <= 3; i++)
        {
            Assert.Equal((i, 0), (Rooms.Sent.Count, Messages().Length));
            Line.OnCreateRoomFailed(1, "CodeRefused");
        }
        Assert.Equal((3, 1), (Rooms.Sent.Count, Messages().Length));
        PveManager.Instance.BtnCreateRoom();
        Run(0.5);
        Assert.Equal(4, Rooms.Sent.Count);
    }

    [Fact]
    public void A_level_step_takes_back_every_ready_guest()
    {
        PveManager.Instance.BtnCreateRoom();
        Run(0.5);
        Rooms.Enter(1, Player(2, "Bert", isReady: true), Player(3, "Cleo", isReady: false));
        Rooms.Sent.Clear();
        var picker = Find<LevelPicker>("roomBoss");
        picker.Run(1);
        picker.Stop();
        Assert.Equal([$"room {ROOM_LEVEL} 4", $"Bert {PLAYER_READY} False"], Rooms.Sent);
    }

    [Fact]
    public void On_a_slow_line_the_hosts_last_choice_of_a_level_holds()
    {
        PveManager.Instance.BtnCreateRoom();
        Run(0.5);
        Rooms.Enter(1);
        Rooms.Sent.Clear();
        Rooms.IsSlow = true;
        var picker = Find<LevelPicker>("roomBoss");
        foreach (var step in new[] { 1, -1 })
        {
            picker.Run(step);
            picker.Stop();
        }
        Rooms.IsSlow = false;
        Assert.Equal([$"room {ROOM_LEVEL} 4", $"room {ROOM_LEVEL} 3"], Rooms.Sent);
    }

    [Fact]
    public void The_host_can_ask_for_more_time_in_the_last_minute_and_pay_when_he_has_the_rings()
    {
        PveManager.Instance.BtnCreateRoom();
        Run(0.5);
        Rooms.Enter(1);
        PveManager.Instance.SetRoomTime(61);
        Assert.False(Find<Button>("btnBattleAddTime").Interactable);
        PveManager.Instance.SetRoomTime(60);
        Assert.True(Find<Button>("btnBattleAddTime").Interactable);

        foreach (var (rings, isPayable) in new[] { (9, false), (10, true) })
        {
            DataHandler.PlayRaid = new cPvePlay { dailySpawn = 2 };
            DataHandler.SetGoods(new cPlayGoods { ring = rings }, true);
            PveManager.Instance.CheckPriceButton();
            Assert.Equal(("10", isPayable), (Written("txtBattleSummonPrice"), Find<Button>("btnBattleSummon").Interactable));
        }
    }

    /// <summary>The guest has taken his word back meanwhile, or he hasn't.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_late_verdict_is_shown_when_the_room_is_as_it_was_called(bool isGuestReady)
    {
        PveManager.Instance.BtnCreateRoom();
        Run(0.5);
        Rooms.Enter(1, Player(2, "Bert", isReady: true));
        foreach (var player in Rooms.Room!.Players)
        {
            player.Properties.Set([RoomProperty.Of(PLAYER_ID, player.Name)]);
        }
        Server.Lose(UrlApi.RaidResult);
        PveManager.Instance.StartBattle();
        Run(12);
        Assert.Contains("SetBattleReady!", Rooms.Sent);

        Line.OnCalled(new RoomCall { name = RaidCalls.SetBattleReady });
        Rooms.SetPlayer(Rooms.Room.Players[1], RoomProperty.Of(PLAYER_READY, isGuestReady));
        Rooms.Sent.Clear();
        Server.Anew(UrlApi.RaidResult).Reply(UrlApi.RaidResult, new pPveResultReturn
        {
            playRaidRoom = new pPveRoomResult { playTime = 20 },
            raidResult = [new dPveResult { uid = "Bert", playCurrency = new cPlayGoods(), playRaid = new cPvePlay(), playRaidResult = new() }],
        });
        Run(8);
        Assert.Contains("SetGoods!", Rooms.Sent);
        Assert.Equal((isGuestReady, isGuestReady), (Rooms.Sent.Contains("SetBattleBoss!"), Rooms.Sent.Contains("SetBattleStart!")));
    }

    [Fact]
    public void A_guest_is_free_again_when_the_host_calls_the_boss_and_is_silent()
    {
        Join();
        Call(RaidCalls.SetBattleBoss);
        Run(20);
        Call(RaidCalls.SetBattleBoss);
        Run(4.5);
        Assert.DoesNotContain("leave", Rooms.Sent);
        Run(1);
        Assert.Contains("leave", Rooms.Sent);
        Line.OnLeftRoom();
        Assert.Equal(LocalizationText.GetText("msg_noroomnext"), Assert.Single(Messages()));
    }

    [Fact]
    public void A_guest_whose_fights_are_called_off_has_to_get_ready_again()
    {
        Join();
        for (var i = 1; i <= 3; i++)
        {
            Assert.True(IsReady);
            Call(RaidCalls.SetBattleBoss);
            Run(1);
            Call(RaidCalls.SetBattleReady);
        }
        Assert.False(IsReady);
    }

    [Fact]
    public void A_fight_ends_without_the_hosts_word_and_only_once()
    {
        Join();
        Call(RaidCalls.SetBattleBoss);
        Run(2);
        Rooms.SetRoom(RoomProperty.Of(ROOM_PLAY_TIME, 10), RoomProperty.Of(ROOM_RESULT, true));
        Line.OnRoomChanged(Rooms.Room!.Properties);
        Call(RaidCalls.SetBattleStart);
        Run(14.5);
        Assert.Equal((true, false), (IsReady, IsShown("goMainResult")));
        Run(1);
        Assert.Equal((false, true), (IsReady, IsShown("goMainResult")));
        Run(1.5);
        Call(RaidCalls.SetBattleResult);
        Run(1);
        Assert.Equal((false, true), (IsShown("goMainResult"), IsShown("goPnResult")));
    }

    static bool IsReady => Rooms.Self.Properties.Flag(PLAYER_READY);

    /// <summary>The player is in somebody's room, and ready.</summary>
    static void Join()
    {
        Rooms.Enter(2, Player(1, "Anna", isReady: true));
        Rooms.Sent.Clear();
        PveManager.Instance.ReadyBattle();
    }

    static void Call(string name) => Line.OnCalled(new RoomCall { name = name });

    static RoomEntry Room(int number, int players = 1, bool isOpen = true) => new()
    {
        code = $"{100_000 + number}",
        playerCount = players,
        door = new RoomDoor { isOpen = isOpen, isVisible = isOpen },
        properties = [RoomProperty.Of(ROOM_LEVEL, number)],
    };

    static RoomMember Player(int actor, string name, bool isReady) => new() { actor = actor, name = name, properties = [RoomProperty.Of(PLAYER_READY, isReady)] };

    static List<SceneObject> Rows() =>
        [.. Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<PveListItem>()).Where(row => row.Object.ActiveInScene).Select(row => row.Object.GetAllBelow<Button>()[0].Object)];

    static string Written(string name) => Find<Text>(name).Value;
}
