namespace SpiltInk.Tests;

/// <summary>Somebody who clicks twice, presses Escape and doesn't wait: nothing is lost that he didn't mean to lose.</summary>
public sealed class ImpatientPlayerTests : MainScreenTest
{
    static readonly Vector2 WayBack = new(-894, 478);

    static bool AreTitlesOpen => Main.IsOpenPeerageInfo();

    public ImpatientPlayerTests()
    {
        CreatureHandler.SetOstrel(Heroes.Make());
        DataHandler.InitDataHandler();
        DataHandler.LoadPeerage([new() { id = 1, name = "first", path = "p001" }, new() { id = 2, name = "second", path = "p002", minExp = 1000 }]);
        (DataHandler.PlayData.peerage, DataHandler.PlayData.tutorial, DataHandler.Const.maxStage) = (1, 30, 20);
        (DataHandler.Const.feverOpenArea, DataHandler.Const.feverOpenStage) = (1, 1);
        DataHandler.GoToStage(1, 3, 1, 2);
        DataHandler.PlayRecordTotal.missionLv = 1;
        Screen.Init();
        Main.Init();
        Pass(1);
    }

    [Fact]
    public void Clicks_and_keys_do_what_the_player_means()
    {
        Tap(Part<Button>("btnAutoBattle", Main).Object);
        Tap(Part<Button>("btnAutoFever", Main).Object);
        Assert.Equal((true, true), (Screen.bAutoBattle, Screen.bAutoFever));

        // Escape asks, and an answer after the end does nothing.
        FightBoss();
        PressBack();
        Assert.Equal((0, BattleType.EpicStage), (Main.GetOpenPopup2ButtonNotice(), BattleHandler.type));
        LoseToBoss();
        var fights = BattleHandler.ChangeNumber;
        Tap(Part<XemPp2ButtonNotice[]>("arPopup2ButtonNotice", Main)[0].Object.GetAllBelow<Button>().First(button => button.Object.Name == "imgYes").Object);
        Pass(2);
        Assert.Equal((fights, true), (BattleHandler.ChangeNumber, Screen.bAutoFever));

        // What can't open now opens when the road is back.
        FightBoss();
        Tap(Part<Button>("btnReinforce", Main).Object);
        Assert.False(Main.IsReinforceOpen());
        LoseToBoss();
        Pass(0.5f);
        Assert.True(Main.IsReinforceOpen());

        // The way back leads where the player came from, and a double click closes one screen only.
        Main.ShowPeerageLvUp(1, 2);
        Pass(1);
        Main.BtnPeerageShop();
        Pass(1);
        Assert.True(AreTitlesOpen);
        Tap(WayBack.X, WayBack.Y);
        Assert.Equal((false, true), (AreTitlesOpen, Main.IsReinforceOpen()));
        Pass(2);
        Input.Tap(WayBack.X, WayBack.Y);
        Input.Tap(WayBack.X, WayBack.Y);
        Pass(1);
        Assert.Equal((false, false), (AreTitlesOpen, Main.IsReinforceOpen()));
        Tap(WayBack.X, WayBack.Y);
        Assert.True(AreTitlesOpen);
    }

    /// <summary>A duel takes the tiles away; nothing shall open by itself after it.</summary>
    [Fact]
    public void A_press_in_vain_is_forgotten_when_its_tile_goes()
    {
        FightBoss();
        Tap(Part<Button>("btnReinforce", Main).Object);
        Main.RightBottomPanel(false);
        Main.LeftBottomPanel(false);
        Tap(0, 0);
        LoseToBoss();
        Main.RightBottomPanel(true);
        Main.LeftBottomPanel(true);
        Pass(1);
        Assert.False(Main.IsReinforceOpen());
    }

    static void FightBoss()
    {
        BattleHandler.Instance.BossStageChange();
        PassUntil(() => BattleHandler.type == BattleType.EpicStage);
        BattleHandler.SetBattleTime(30, true);
    }

    static void LoseToBoss()
    {
        BattleHandler.SetBattleTime(0.01f, true);
        BattleHandler.ControlBattleTime();
        PassUntil(() => BattleHandler.IsOnRoad);
    }

    static void PassUntil(Func<bool> isTrue)
    {
        for (var i = 0; i < 200 && !isTrue(); i++)
        {
            Pass(0.1f);
        }
        Assert.True(isTrue());
    }
}
