/*
 * Checks the battle screen's automatic play: the switches for battle, comrades and fever, and
 * above all the automatic boss challenge. Ten kills charge a challenge; with tgBossAuto on it is
 * made by changing BattleHandler.TypeChange to EpicStage or BossStage. The tests hold it back with
 * boxes, covers, fever or other battles and check when it comes after all. Once a box is answered
 * or a screen closes, there is a wait of about two and a half seconds, so Pass(2.4f) falls just
 * short of it and Pass(2.6f) is enough.
 */
namespace SpiltInk.Tests;

public sealed class AutomaticsTests : ScreenTest
{
    public AutomaticsTests()
    {
        DataHandler.InitDataHandler();
        DataHandler.Const.maxStage = 20;
        DataHandler.GoToStage(1, 3, 1, 2);
    }

    [Fact]
    public void Choices_outlive_the_session_and_what_interrupts_them()
    {
        Screen.Init();
        Assert.False(Screen.bAutoBattle);
        Screen.OnOffAutoBattle();
        Screen.OnOffAutoComradeBattle();
        Screen.OnOffAutoFever();

        // These switch off for an interruption only: the player's choice is kept for the Restore
        // calls, and fever is not touched.
        Screen.OffAutoBattle();
        Screen.OffAutoComradeBattle();
        Assert.Equal((false, false, true), (Screen.bAutoBattle, Screen.bAutoComradeBattle, Screen.bAutoFever));
        BattleHandler.TypeNow = BattleType.Ready;
        Screen.OnOffAutoBattle();
        Screen.RestoreAutoBattle();
        Screen.RestoreAutoComradeBattle();
        Assert.Equal((true, true, true), (Screen.bAutoBattle, Screen.bAutoComradeBattle, Screen.bAutoFever));
        BattleHandler.TypeNow = BattleType.Stage;
        // Switching the battle off by hand during a stage takes automatic fever with it.
        Screen.OnOffAutoBattle();
        Assert.False(Screen.bAutoFever);
        Screen.OnOffAutoBattle();

        (Screen.bAutoBattle, Screen.bAutoComradeBattle) = (false, false);
        // The fields have just been cleared by hand, so only stored choices can bring them back,
        // as in a new session.
        Screen.Init();
        Assert.Equal((true, true), (Screen.bAutoBattle, Screen.bAutoComradeBattle));
    }

    [Theory]
    [InlineData(3, BattleType.EpicStage, false)]
    [InlineData(20, BattleType.BossStage, true)]
    public void The_tenth_kill_challenges_the_boss(int stage, BattleType boss, bool isLockedAfterwards)
    {
        // Stage 20 equals maxStage and leads to BossStage, stage 3 to EpicStage.
        DataHandler.GoToStage(1, stage, 1, stage - 1);
        Part<Toggle>("tgBossAuto").IsOn = true;
        Kill(9);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
        Kill(1);

        // Making the challenge uses up the charge, so both the count and the button's filling go
        // back to nothing.
        Assert.Equal((boss, 0, 0f), (BattleHandler.TypeChange, Screen.iAutoBossCount, Part<Image>("imgBossChallBtn").FillAmount));
        Assert.Equal((isLockedAfterwards, !isLockedAfterwards), (Part<SceneObject>("goBossChallBtnLock").ActiveSelf, Part<Button>("btnBossChall").Interactable));
    }

    [Fact]
    public void A_charged_challenge_waits_for_the_switch()
    {
        // Without the switch, kills past the tenth only leave the button charged and glowing.
        Kill(12);
        Assert.Equal((BattleType.Stage, true, true), (BattleHandler.TypeChange, Part<Button>("btnBossChall").Interactable, Part<SceneObject>("goBossChallBtnBgGlow").ActiveSelf));

        // Turning the switch on with a full charge challenges at once, without another kill, and
        // the choice is saved.
        Part<Toggle>("tgBossAuto").IsOn = true;
        Assert.Equal((BattleType.EpicStage, true), (BattleHandler.TypeChange, Storage.Saves.Get(Global.SAVE_AutoBoss, false)));
    }

    [Fact]
    public void A_boss_who_has_waited_for_a_box_leaves_the_player_a_moment()
    {
        Part<Toggle>("tgBossAuto").IsOn = true;
        Main.OpenPopup1Button("");
        Kill(10);
        Array.Find(Part<XemPp1Button[]>("arPopup1Button", Main), static box => box.IsOpen())!.BtnYesPressed();
        // The box is gone, but this kill must not set the challenge off before the wait is over.
        Kill(1);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
        Pass(2.6f);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
    }

    [Theory]
    [InlineData(BattleType.Tower)]
    [InlineData(BattleType.PVP)]
    [InlineData(BattleType.BossStage)]
    public void No_challenge_tears_another_battle_apart(BattleType mode)
    {
        Part<Toggle>("tgBossAuto").IsOn = true;
        SetMode(mode);
        // Kills still count up to 10 here, yet neither they nor closing a screen may change the
        // mode. The charge is kept for the return to the stage.
        Kill(10);
        Screen.PauseBossAuto();
        Screen.RestoreBossAuto();
        Assert.Equal((mode, 10), (BattleHandler.TypeChange, Screen.iAutoBossCount));

        SetMode(BattleType.Stage);
        Screen.RestoreBossAuto();
        Pass(2.6f);
        Assert.Equal((BattleType.EpicStage, 0), (BattleHandler.TypeChange, Screen.iAutoBossCount));
    }

    [Fact]
    public void A_boss_who_waited_for_a_screen_to_close_lets_the_player_see_the_battle_first()
    {
        Part<Toggle>("tgBossAuto").IsOn = true;
        Screen.PauseBossAuto();
        Kill(10);
        Screen.RestoreBossAuto();
        Pass(2.4f);
        // Pausing just before the end throws the wait away, and the three seconds that follow do
        // not count towards it.
        Screen.PauseBossAuto();
        Pass(3);
        Screen.RestoreBossAuto();
        Pass(0.5f);
        // A second Restore starts the wait over: 2.9 seconds after the first one there is still no
        // challenge, and it comes within 2.6 of this one.
        Screen.RestoreBossAuto();
        Pass(2.4f);
        // A kill during the wait does not shorten it.
        Kill(1);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
        Pass(0.2f);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
    }

    [Fact]
    public void No_challenge_cuts_the_storm_short_when_a_screen_closes()
    {
        // The fever is played on the handler's own hero, so he has to be set before it starts.
        CreatureHandler.SetOstrel(Heroes.Make());
        Part<Toggle>("tgBossAuto").IsOn = true;
        Screen.PauseBossAuto();
        CreatureHandler.ost!.PlayFeverMode();
        // Opening and closing a screen would normally start the wait, but while the fever lasts
        // neither time nor ten kills may bring the boss.
        Main.ReinforceOnOff(true);
        Main.ReinforceOnOff(false);
        Pass(2.6f);
        Kill(10);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);

        CreatureHandler.ost.EndFeverMode();
        // The end of the fever is enough; no further kill is needed after the wait.
        Pass(2.6f);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
    }

    [Fact]
    public void A_won_dungeon_is_left_before_a_boss_is_challenged()
    {
        using var link = new FakeLink();
        SetMode(BattleType.GoldDg);
        // One opponent is left, and the -1 takes him away, so the dungeon is won.
        BattleHandler.Instance.iBattleCount = 1;
        BattleHandler.Instance.CheckBattleWin(-1);
        Kill(10);
        Part<Toggle>("tgBossAuto").IsOn = true;
        // The charge is full and the switch is on, but the dungeon has not been left yet.
        Assert.Equal((BattleType.GoldDg, 10), (BattleHandler.TypeChange, Screen.iAutoBossCount));

        BattleHandler.Instance.ReturnStage();
        Pass(1);
        Kill(1);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
        // Closes whatever still lies over the battle, one at a time, until nothing is left to
        // leave; only then can the last wait run out.
        while (Overlay.LeaveTopMost())
        {
            Pass(1);
        }
        Pass(2.6f);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
    }

    [Fact]
    public void The_challenge_waits_until_a_message_is_answered_or_read()
    {
        var answers = 0;
        Part<Toggle>("tgBossAuto").IsOn = true;
        Main.OpenPopup2Button("go on?", null, () => answers++);
        Main.OpenPopup1Button("back to the start", actionyes: () => answers++);
        Kill(11);
        // Answering one box is not enough while the other is still open.
        Part<XemPp1Button[]>("arPopup1Button", Main)[0].BtnYesPressed();
        Kill(1);
        Assert.Equal((BattleType.Stage, 1), (BattleHandler.TypeChange, answers));

        Part<XemPp2Button[]>("arPopup2Button", Main)[0].BtnNoPressed();
        // A box with no action goes by itself: it still holds the challenge back after 9.5
        // seconds, but no longer after 10.5.
        Main.OpenPopup1Button("nothing hangs on this one");
        Pass(9.5f);
        Kill(1);
        Assert.Equal((BattleType.Stage, 2), (BattleHandler.TypeChange, answers));
        Pass(1);
        Kill(1);
        Assert.Equal((BattleType.EpicStage, 2), (BattleHandler.TypeChange, answers));
    }

    /// <summary>News and videos cover the game.</summary>
    [Fact]
    public void The_challenge_waits_until_the_player_sees_the_road_again()
    {
        Part<Toggle>("tgBossAuto").IsOn = true;
        CoverCamera.CoverHold();
        Kill(11);
        Assert.Equal(BattleType.Stage, BattleHandler.TypeChange);
        CoverCamera.CoverRelease();
        // Once the cover is lifted, the very next kill challenges, without the wait that follows a
        // box or a screen.
        Kill(1);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
    }

    static void Kill(int monsters)
    {
        for (var i = 0; i < monsters; i++)
        {
            // Counts a kill without any fight. The same call also tries a challenge that is due,
            // which is why tests add one more kill after a hold has ended.
            Screen.AddAutoBossCount();
        }
    }
}
