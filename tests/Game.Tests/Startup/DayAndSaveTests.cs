namespace SpiltInk.Tests;

/// <summary>Saves, new days and absences, in the running game scene.</summary>
public sealed class DayAndSaveTests : LinkTest
{
    public DayAndSaveTests()
    {
        Server.Reply(UrlApi.SaveData, new pSaveReturn { serverTime = Noon, mailCount = 0 });
        OpenGame();
    }

    [Fact]
    public void A_save_sends_what_the_player_has_now_and_takes_the_servers_time()
    {
        DataHandler.PlayGoods.gold = 4711;
        DataHandler.PlayRecordTotal.killMonster = 12;
        Server.Reply(UrlApi.SaveData, new pSaveReturn { serverTime = Noon.AddHours(2) });
        SingleManager.CheckSaveData();
        Run(0.5);
        SingleManager.CheckSaveData();
        Run(0.5);

        var sent = RecordJson.Read<pSaveData>(Server.Requests.First(request => request.Path == UrlApi.SaveData).Body)!;
        Assert.Equal((4711, 12, DataHandler.PlayData.playerID), (sent.playCurrency!.gold, sent.playRecordTotal!.killMonster, sent.playUser!.playerID));
        Assert.InRange(TimeUtils.DT_Now, Noon.AddHours(2), Noon.AddHours(2).AddSeconds(2));
    }

    /// <summary>The device "full" takes nothing, as a full disk does.</summary>
    [Fact]
    public void A_full_disk_is_told_once_and_what_it_refused_is_saved_as_soon_as_there_is_room()
    {
        var folder = Directory.CreateTempSubdirectory("full").FullName;
        Storage.Open(folder);
        try
        {
            var fresh = Path.Combine(folder, "saves", "pg.save.new");
            File.CreateSymbolicLink(fresh, "/dev/full");
            DataHandler.AddGold(eGoodsGet.None, 4711);
            Run(3);
            Assert.Equal(["error_fulldisk"], Messages());
            Boxes()[0].BtnYesPressed();
            Run(3);
            Assert.Empty(Messages());

            File.Delete(fresh);
            Run(2);
            Storage.Open(folder);
            Assert.Equal(DataHandler.Gold, cPlayGoods.Load().gold);
        }
        finally
        {
            Storage.Open(null);
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_day_that_turns_during_a_save_is_refreshed_after_it_and_a_save_wanted_meanwhile_comes_last()
    {
        SingleManager.CheckSaveData();
        Engine.Step(0.1f);
        Engine.Step(0.1f);
        SingleManager.CheckAttend();
        SingleManager.IsNeedSave = true;
        Run(3);

        var saves = Server.Requests.Select(request => request.Path).Where(path => path is UrlApi.SaveData or UrlApi.Attend);
        Assert.Equal([UrlApi.SaveData, UrlApi.Attend], saves.Take(2));
        Assert.Equal((false, false, false, false), (SingleManager.B_Attending, SingleManager.IsNeedAttend, SingleManager.B_DataSaving, SingleManager.IsNeedSave));
    }

    [Fact]
    public void A_refresh_that_fails_is_tried_again_after_a_while_and_the_player_plays_on()
    {
        Server.Refuse(UrlApi.Attend, eErrorCode.DEFAULT_INTERNAL_ERROR);
        Server.Refuse(UrlApi.Attend, eErrorCode.DEFAULT_INTERNAL_ERROR);
        Server.Reply(UrlApi.Attend, new pAttendReturn());
        SingleManager.CheckAttend();
        Run(29);
        Assert.Equal((1, false), (Server.Count(UrlApi.Attend), CoverCamera.IsCoverOn()));

        Run(35);
        Assert.Equal((3, false), (Server.Count(UrlApi.Attend), SingleManager.IsNeedAttend));
    }

    [Fact]
    public void A_day_that_begins_while_the_answer_to_the_last_one_is_overdue_is_asked_for_at_once()
    {
        Server.Lose(UrlApi.Attend);
        SingleManager.CheckAttend();
        Run(12);
        TimeUtils.SetNetworkTime(TimeUtils.DT_Now.AddDays(1), false);
        Run(5);
        Assert.Single(Keys().Distinct());

        Server.Anew(UrlApi.Attend).Reply(UrlApi.Attend, new pAttendReturn { playRecordDaily = true });
        Run(6);
        Assert.Equal((2, false), (Keys().Distinct().Count(), SingleManager.B_Attending));

        string[] Keys() => [.. Server.Requests.Where(request => request.Path == UrlApi.Attend).Select(request => request.Message.Headers.GetValues(RequestKey.Header).Single())];
    }

    [Fact]
    public void Only_a_new_day_brings_its_attendance_and_its_records()
    {
        var day = DataHandler.PlayAttend.day;
        DataHandler.PlayRecordDaily.killMonster = 5;
        Server.Reply(UrlApi.Attend, new pAttendReturn { playCurrency = new cPlayGoods { soulStone = 9 } });
        SingleManager.CheckAttend();
        Run(1);
        Assert.Equal((day, 5), (DataHandler.PlayAttend.day, DataHandler.PlayRecordDaily.killMonster));
        Assert.NotEqual(9, DataHandler.SoulStone);

        DataHandler.PlayGoods.gold = 77;
        Server.Reply(UrlApi.Attend, new pAttendReturn { playRecordDaily = true, playCurrency = new cPlayGoods { soulStone = 9, gold = 1 } });
        SingleManager.CheckAttend();
        Run(1);
        SingleManager.CheckAttend();
        Run(1);
        Assert.Equal((0, 9, 77), (DataHandler.PlayRecordDaily.killMonster, DataHandler.SoulStone, DataHandler.Gold));
        Assert.True(DataHandler.PlayAttend.day > day);
    }

    [Theory]
    [InlineData(3599, false)]
    [InlineData(3600, true)]
    [InlineData(-59, false)]
    [InlineData(-60, true)]
    public void A_long_absence_or_a_clock_set_back_starts_the_game_anew(double away, bool restarts)
    {
        Engine.SetPaused(true);
        Away = away;
        Engine.SetPaused(false);

        Assert.Equal(restarts ? ["msg_gointro"] : [], Messages());
        Run(2);
        Assert.Equal(restarts, SingleManager.B_CheckTime);
    }

    /// <summary>Who has beaten bosses on a train would lose them at home.</summary>
    [Theory]
    [InlineData(true, 6)]
    [InlineData(false, 22)]
    public void A_restart_waits_until_the_server_knows_what_was_won_but_not_for_ever(bool isAnswered, double seconds)
    {
        Server.Lose(UrlApi.StageSave);
        SvConnectManager.Instance.Send<jBody>(Errand.Tell, UrlApi.StageSave, static _ => { }, cover: false);
        Run(3);
        MainUIManager.Instance.GoToRestartScene();
        Run(10);
        Assert.Equal("ZEL Scene", Scenes.Current!.Name);
        if (isAnswered)
        {
            Server.Anew(UrlApi.StageSave);
        }
        Run(seconds);
        Assert.Equal("RestartScene", Scenes.Current!.Name);
    }

    [Fact]
    public void A_day_that_turned_while_away_is_refreshed_when_the_player_is_back()
    {
        TimeUtils.SetNetworkTime(TimeUtils.DT_NextDay.AddMinutes(-10), false);
        Engine.SetPaused(true);
        Away = 1200;
        Engine.SetPaused(false);
        Assert.Equal(0, Server.Count(UrlApi.Attend));
        Run(1);
        Assert.Equal(1, Server.Count(UrlApi.Attend));
    }

    [Fact]
    public void Closing_the_window_keeps_what_was_earned_unless_the_player_has_logged_out()
    {
        DataHandler.PlayGoods.gold = 100;
        DataHandler.PlayData.playerName = "Ann";
        Engine.SetPaused(true);
        Assert.Equal((100, "Ann"), (cPlayGoods.Load().gold, cPlay.Load().playerName));
        Engine.SetPaused(false);

        SingleManager.Instance.onLogoutSuccess();
        DataHandler.AddGold(eGoodsGet.None, 50);
        Engine.SetPaused(true);
        Assert.Equal((0, cPlay.NoPlayer), (cPlayGoods.Load().gold, cPlay.Load().playerID));
    }

    [Fact]
    public void The_game_ends_five_frames_after_it_was_told_to()
    {
        SingleManager.GameFinishOnly();
        for (var frame = 1; frame <= 4; frame++)
        {
            Engine.Step(0.1f);
        }
        Assert.False(Engine.QuitAsked);
        Engine.Step(0.1f);
        Assert.True(Engine.QuitAsked);
    }
}
