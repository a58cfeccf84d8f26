namespace SpiltInk.Tests;

public sealed class RestartTests : IntroTest
{
    [Fact]
    public void After_a_restart_a_second_player_finds_nothing_of_the_first()
    {
        Open();
        Intro.LoginGuest();
        Run(20);
        DataHandler.PlayGoods.gold = 4711;
        DataHandler.PlayRecordTotal.killMonster = 50;
        BattleHandler.type = BattleHandler.TypeNow = BattleType.Tower;
        (SingleManager.B_DataSaving, SingleManager.IsNeedSave, SvConnectManager.DataSavingCount) = (true, true, 1);

        Engine.SetPaused(true);
        Away = 3600;
        Engine.SetPaused(false);
        Boxes().Single(box => MessageOf(box) == "msg_gointro").BtnYesPressed();
        Run(0.2, 0.01f);
        Assert.True(CoverCamera.IsCoverOn());
        Run(0.5, 0.01f);
        Assert.Equal(("RestartScene", 1f, false), (Scenes.Current!.Name, Time.Scale, CoverCamera.IsCoverOn()));
        Assert.Equal((false, false, 0), (SingleManager.B_PLAY, SingleManager.B_DataSaving, SvConnectManager.DataSavingCount));

        var second = Player("Bob");
        second.playUser!.playerID = "p2";
        (second.playCurrency, second.playRecordTotal) = (new cPlayGoods { gold = 7 }, new cPlayRecordTotal());
        Server.Anew(UrlApi.Play).Reply(UrlApi.Play, second);
        Run(15);
        var before = TimeUtils.DT_Now;
        Run(5);
        Assert.InRange((TimeUtils.DT_Now - before).TotalSeconds, 4, 6);
        Intro.NextScene();
        Run(20);
        Assert.Equal(("ZEL Scene", "Bob"), (Scenes.Current!.Name, DataHandler.PlayData.playerName));
        Assert.Equal((7, 0, true), (DataHandler.Gold, DataHandler.PlayRecordTotal.killMonster, BattleHandler.IsOnRoad));
    }
}
