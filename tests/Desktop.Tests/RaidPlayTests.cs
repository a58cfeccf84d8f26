using Inkwell;
using Server.Tests;
using SpiltInk.Server;
using XemDataFormat;
using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk.Desktop.Tests;

/// <summary>Raids of the whole game on a real server, together with players who have no game around them.</summary>
public sealed class RaidPlayTests() : PlayedGameTest(Morning, options => options.Begin = new RoadPoint(8, 1))
{
    static PveManager Raid => PveManager.Instance;

    static string? Message => Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp1Button>())
        .Where(box => box.Object.ActiveInScene).Select(box => box.Object.GetAllBelow<Text>().First(text => text.Object.Name == "txtMsg").Value).FirstOrDefault();

    [Fact]
    public async Task A_host_and_his_guest_raid_and_go_home()
    {
        var guest = await Enter("Bert");
        Start();
        var letters = Letters();
        Press("btnRaid");
        Run(1);
        Raid.BtnShop();
        Run(1);
        Assert.Equal((false, RoomLineState.Disconnected), (Raid.IsOpenPveMain(), Service.Rooms.State));
        Assert.True(Overlay.LeaveTopMost());
        Run(1);
        Press("btnCreateRoom");
        Run(1);
        var code = Service.Rooms.Room!.Code;
        Assert.Contains(guest.Hear(), heard => heard == $"list {code}:1");

        guest.Rooms.Join(code);
        guest.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
        guest.Hear();
        Run(1);
        Assert.Equal(2, Shown<RaidRoomUser>().Count);
        Press("btnBattleSummon");
        Run(1);
        var told = guest.Hear();
        Assert.Equal(["SetBattleBoss!", "room RoomLeftHp RoomPlayTime RoomBattleResult"], told.Where(heard => heard.StartsWith("SetBattle") || heard.StartsWith("room ")));
        Run(40);
        Assert.Equal(["SetBattleStart!", "SetBattleResult!"], guest.Hear().Where(heard => heard.StartsWith("SetBattle")));
        Assert.True(Overlay.IsAnyOpen);
        Assert.Equal((1, 1, 1), (DataHandler.PlayRaid!.dailySpawn, DataHandler.PlayRaid.dailyClear, DataHandler.PlayRaid.spawn));
        Assert.Equal(letters + 1, Letters());

        // Back: out of the result, the chat, the room, the lobby.
        Assert.True(Overlay.LeaveTopMost());
        Assert.Equal((true, true), (Raid.CheckBackBtnBattle(), Raid.CheckBackBtnBattle()));
        Run(1);
        Assert.Contains("master Bert", guest.Hear());
        Assert.True(Raid.IsOpenPveMain());

        // The spoils are in the mailbox, and stay over a restart.
        Raid.BtnMail();
        Run(1);
        MailManager.Instance.BtnGetAll();
        Run(1);
        Assert.Equal((0, true), (DataHandler.MailCount, MainUIManager.Instance.AnyUIOpenCheck()));
        Monkey.AnswerBox();
        Overlay.LeaveTopMost();
        Run(1);
        Assert.True(Raid.IsOpenPveMain());
        Overlay.LeaveTopMost();
        Run(3);
        Assert.Equal((true, false, RoomLineState.Disconnected), (BattleHandler.IsOnRoad, Overlay.IsAnyOpen, Service.Rooms.State));
        var owned = Owned();
        game.End();
        Start();
        Assert.Equal(owned, Owned());

        // All that a raid pays but gold, which goes on being earned.
        static (int, int, int, int, int, int) Owned()
        {
            var goods = DataHandler.PlayGoods!;
            return ((int)goods.diaFree, (int)goods.soulStone, (int)goods.relicStone, (int)goods.protein, (int)goods.crystal, DataHandler.PlayRaid!.clearCount);
        }
    }

    [Fact]
    public async Task A_guest_sees_the_fight_and_reads_why_the_room_has_closed()
    {
        var host = await Enter("Anna");
        var code = (await host.Game.Get<cPveOpenReturn>(UrlApi.RaidRoomOpen)).code;
        host.Rooms.Create(new RoomSetup { code = code, door = new RoomDoor { maxPlayers = 4 }, properties = [RoomProperty.Of(ROOM_LEVEL, 1), RoomProperty.Of(ROOM_RESULT, 0)] });
        host.Hear();
        host.Rooms.SetOwn(RoomProperty.Of(PLAYER_READY, true));
        Start();
        Raid.OpenMain();
        Run(1);
        Press("btnJoin");
        Run(1);
        Press("btnBattleReady");
        Run(0.5);
        host.Hear();
        var players = host.Rooms.Room!.Players;
        Assert.All(players, player => Assert.True(player.Properties.Flag(PLAYER_READY)));

        // The start comes before the boss does.
        host.Rooms.Call(new RoomCall { name = RaidCalls.SetBattleBoss });
        server.Server.Change(player => player.playCurrency.ring = 17);
        host.Rooms.Call(new RoomCall { name = RaidCalls.SetGoods, texts = [RecordJson.WriteText(new cPlayGoods { ring = -2 })], target = 2 });
        host.Rooms.SetPlayer(players[1], RoomProperty.Of(PLAYER_DEAL, DataHandler.RaidDiff[0].hpBoss / 4));
        host.Rooms.SetRoom(RoomProperty.Of(ROOM_LEFT_HP, DataHandler.RaidDiff[0].hpBoss / 2), RoomProperty.Of(ROOM_PLAY_TIME, 10), RoomProperty.Of(ROOM_RESULT, false));
        host.Rooms.Call(new RoomCall { name = RaidCalls.SetBattleStart });
        host.Hear();
        Run(7.3);
        Assert.Equal((17, 25), (DataHandler.Ring, int.Parse(Written("txtBattleTime"))));
        Run(10);
        Assert.Equal((0.5f, "25.0%"), (Find<Slider>("sldBossHp").Value, Written("txtShare", Shown<RaidRoomUser>()[1].Object)));

        host.Rooms.End();
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Run(0.05);
            return Raid.IsOpenPveMain();
        }, TimeSpan.FromSeconds(10)));
        Run(1);
        Assert.Equal((true, LocalizationText.GetText("msg_noroomnext")), (Raid.IsOpenPveMain(), Message));
        Monkey.AnswerBox();
        Run(1);
        Raid.BtnMail();
        Run(1);
        Assert.Equal((false, null), (Raid.IsOpenPveMain(), Message));
        Overlay.LeaveTopMost();
        Run(1);
        Press("btnCreateRoom");
        Run(1);
        Assert.Equal(RoomLineState.Room, Service.Rooms.State);

        // Nobody waits for a player whose machine sleeps.
        game.Sleep(TimeSpan.FromMinutes(1));
        Run(1);
        Assert.Equal((true, RoomLineState.Lobby), (Raid.IsOpenPveMain(), Service.Rooms.State));
    }

    [Fact]
    public void A_raid_whose_verdict_comes_late_begins_then()
    {
        Start();
        Raid.OpenMain();
        Run(1);
        Raid.BtnCreateRoom();
        Run(1);
        var letters = Letters();
        line.Fault = LineFault.Lost;
        Raid.StartBattle();
        Run(20);
        Assert.Equal((0, false), (DataHandler.PlayRaid!.dailySpawn, Service.Rooms.Room!.Properties.Flag(ROOM_RESULT)));
        Assert.True(Find<Button>("btnBattleChatPromotion").Interactable);

        line.Fault = LineFault.None;
        Run(10);
        Assert.Equal((1, letters + 1), (DataHandler.PlayRaid.dailySpawn, Letters()));
        Assert.True(Service.Rooms.Room!.Properties.Flag(ROOM_RESULT));
        Run(50);
        Raid.StartBattle();
        Run(5);
        Assert.Equal((2, letters + 2), (DataHandler.PlayRaid.dailySpawn, Letters()));
    }

    [Fact]
    public void A_lost_verdict_counts_when_its_room_is_gone()
    {
        Start();
        Raid.OpenMain();
        Run(1);
        Raid.BtnCreateRoom();
        Run(1);
        line.Fault = LineFault.Lost;
        Raid.StartBattle();
        Run(12);
        line.Fault = LineFault.None;
        Assert.Equal((0, true, true), (DataHandler.PlayRaid!.dailySpawn, Raid.CheckBackBtnBattle(), Raid.CheckBackBtnBattle()));
        Run(10);
        Assert.Equal((1, true), (DataHandler.PlayRaid.dailySpawn, Raid.IsOpenPveMain()));
    }

    [Fact]
    public void Who_goes_from_the_lobby_into_another_battle_has_left_it()
    {
        Start();
        Raid.OpenMain();
        Run(1);
        DungeonManager.Instance.OpenPanel(BattleType.GoldDg);
        DungeonManager.Instance.Try();
        Run(5);
        Assert.Equal((BattleType.GoldDg, false, RoomLineState.Disconnected), (BattleHandler.TypeChange, Raid.IsOpenPveMain(), Service.Rooms.State));
    }

    void Start()
    {
        game.Start();
        Storage.Saves.Set(Global.SAVE_AutoBattle, false);
        Storage.Saves.Set(Global.SAVE_AutoBoss, false);
        Run(20);

        // The calendar opens by itself.
        while (Monkey.AnswerBox() || Overlay.LeaveTopMost())
        {
            Run(1);
        }
    }

    /// <summary>A player in the raid's lobby.</summary>
    async Task<BareClient> Enter(string name)
    {
        var player = await BareClient.Make(server, name);
        player.Rooms.Connect();
        player.Hear();
        player.Rooms.JoinLobby();
        player.Hear();
        return player;
    }

    /// <summary>Letters that wait for the player.</summary>
    static int Letters()
    {
        SingleManager.CheckSaveData();
        Run(1);
        return DataHandler.MailCount;
    }

    static void Run(double seconds)
    {
        for (var rest = seconds; rest > 0.001; rest -= 0.05)
        {
            Transfer.Settle();
            Service.Rooms.Settle();
            Service.Chat.Settle();
            Engine.Step(0.05f);
        }
    }

    static List<T> Shown<T>()
        where T : Component =>
        [.. Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<T>()).Where(part => part.Object.ActiveInScene)];

    static T Find<T>(string name)
        where T : Component => Shown<T>().First(part => part.Object.Name == name);

    static void Press(string name)
    {
        var button = Find<Button>(name);
        Assert.True(button.Interactable, name);
        button.Click();
    }

    static string Written(string name, SceneObject? within = null) =>
        (within?.GetAllBelow<Text>() ?? Shown<Text>()).First(text => text.Object.Name == name).Value;
}
