/*
 * Measures how the battle screen passes from one stage, boss, dungeon or duel to the next, and
 * what it leaves behind. Most tests set a place, start a change and let TimeUntil() play until a
 * state is reached; its result is the time since that call, so measurements in a row add up.
 * Others break off or skip a change and look for remains. Expected times have a small tolerance
 * because the game is stepped by hundredths of a second.
 */
namespace SpiltInk.Tests;

public sealed class TransitionTests : TimelineTest
{
    [Fact]
    public void The_next_stage_is_built_in_the_dark()
    {
        Battle.StageChange();
        Assert.True(Battle.onChangeStage);
        Assert.Equal(0.8f, TimeUntil(() => !Battle.onChangeStage), 0.03f);
        Assert.Equal(1, Part<Image>("imgStageFade").Alpha);
        // Counted from the dark moment above: 0.8 and 0.6 seconds make 1.4 for the whole change.
        Assert.Equal(0.6f, TimeUntil(() => BattleHandler.IsOnRoad), 0.03f);
        Assert.Equal((false, false, true), (Part<Image>("imgStageFade").Object.ActiveSelf, Part<SceneObject>("skipScreen").ActiveSelf, Screen.bAutoBattle));
    }

    [Fact]
    public void A_window_opened_while_a_stage_begins_stays_until_it_is_closed_and_then_the_boss_comes()
    {
        Part<Toggle>("tgBossAuto").IsOn = true;
        Battle.StageChange();
        Pass(0.5f);
        SubUIManager.Instance.OpenBuff();
        Pass(2);
        // Enough kills for the automatic boss, yet he must wait as long as the window is open,
        // here for 20 seconds. Closing it brings him without another kill.
        for (var kill = 0; kill < 12; kill++)
        {
            Screen.AddAutoBossCount();
        }
        Pass(20);
        Assert.Equal((BattleType.Stage, true), (BattleHandler.TypeChange, Main.AnyUIOpenCheck()));

        SubUIManager.Instance.CloseBuff();
        Pass(2.6f);
        Assert.Equal(BattleType.EpicStage, BattleHandler.TypeChange);
    }

    [Fact]
    public void A_skip_runs_every_step_ten_times_faster()
    {
        Battle.StageChange();
        // Two seconds hold the whole change of 1.4, so this list is the measure for the skipped
        // run.
        var steps = StepsIn(2);
        Assert.InRange(steps.Count, 10, 30);
        Battle.StageChange();
        Pass(0.4f);
        Screen.LoadingSkip();
        // After 0.4 of 1.4 seconds one second is left, which takes 0.1 at ten times the speed.
        Assert.Equal(0.1f, TimeUntil(() => BattleHandler.IsOnRoad), 0.03f);

        Battle.StageChange();
        Screen.LoadingSkip();
        // Skipped from the start, the change needs about 0.14 seconds, so 0.3 hold all of it. Step
        // times are those within each sequence, which is why both lists can be equal.
        Assert.Equal(steps, StepsIn(0.3f));
    }

    [Fact]
    public void The_first_arrival_in_an_area_is_shown_once()
    {
        DataHandler.GoToStage(1, 20, 1, 19);
        Screen.Init();
        Pass(1);
        var book = Part<CanvasGroup>("imgAreaChangeOpen");
        for (var i = 0; i < 2; i++)
        {
            // As every boss's battle does.
            Main.AllOffCanvasEnable();
            Battle.StageChange();
            var isSeen = false;
            var seconds = TimeUntil(() =>
            {
                // Looked at on every step, since the book is gone again by the time the road is
                // reached. It must be opaque and also active with all its parents, or the player
                // wouldn't see it.
                isSeen |= book.Alpha == 1 && book.Object.ActiveInScene;
                return BattleHandler.IsOnRoad;
            });
            Assert.Equal(i == 0, isSeen);
            Assert.Equal(i > 0 ? 1.4f : 9.1f, seconds, 0.05f);
            // Stage 20 now counts as cleared, so the second round is no first arrival and takes
            // the plain 1.4 seconds.
            DataHandler.GoToStage(1, 20, 1, 20);
        }
    }

    /// <summary>
    /// The storm opens at stage 6. A win at 5 leads there and brings the lesson; who starts at 6
    /// has the storm already and isn't taught.
    /// </summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void The_storm_is_taught_when_it_opens_and_known_to_whoever_has_it(int stageAtStart, bool isTaught)
    {
        // The base class marks the lesson as seen, so this has to be undone before the tutorial is
        // initialised.
        Storage.Saves.Set(Global.SAVE_TutoFever, false);
        Storage.Saves.Set(Global.SAVE_Notice, true);
        DataHandler.PlayData.tutorial = TutorialManager.TutorialMax;
        (DataHandler.Const.feverOpenArea, DataHandler.Const.feverOpenStage) = (1, 6);
        DataHandler.GoToStage(1, stageAtStart, 1, stageAtStart - 1);
        TutorialManager.Instance.Init();
        Battle.StageChange();
        Pass(2);
        Assert.Equal(isTaught, TutorialManager.Instance.Asked?.Lesson == Global.SAVE_TutoFever);
    }

    [Fact]
    public void Nobody_on_the_road_stands_behind_the_storms_gauge()
    {
        const float LowestRow = 14.5f;
        Battle.BossStageChange();
        TimeUntil(() => BattleHandler.type != BattleType.Stage);
        Battle.ReturnStage();
        Pass(1);
        var gauge = Part<Button>("btnFever", Main).Object;
        // The row's height on the screen is compared with the gauge's upper edge, its centre plus
        // half its height, less 15 units of allowed overlap. The trip to a boss and back comes
        // first because it changes the camera's view.
        Assert.True(Camera.WorldToScreen(new Vector3(0, LowestRow, 0)).Y > gauge.Position.Y + gauge.Rect!.Height / 2 - 15);
    }

    [Fact]
    public void Who_leaves_the_storm_on_sees_a_new_area_too()
    {
        DataHandler.GoToStage(1, 20, 1, 19);
        Screen.Init();
        Screen.bAutoFever = true;
        Battle.StageChange();

        // A plain change takes 1.4 seconds, so at least 4 mean that the new area was presented
        // although the storm runs by itself.
        Assert.InRange(TimeUntil(() => BattleHandler.IsOnRoad), 4, 10);
        Assert.True(Screen.bAutoFever);
    }

    [Fact]
    public void The_first_area_of_a_theme_begins_with_its_cartoon()
    {
        var cartoons = Replace<Cartoons, CartoonManager>();
        DataHandler.LoadCartoon([new dCartoon { theme = 1, num = 0 }]);
        DataHandler.GoToStage(0, 20, 0, 19);
        Screen.Init();
        Battle.StageChange();
        TimeUntil(() => BattleHandler.IsOnRoad);
        Assert.Equal(1, cartoons.Opened);
        // Automatic battle is switched off first, so that finding it on afterwards proves that the
        // cartoon's end did it.
        Screen.OffAutoBattle();

        Screen.EndCartoon();
        Assert.True(Screen.bAutoBattle);
    }

    [Theory]
    [InlineData(3, eCondition.EpicTry)]
    [InlineData(20, eCondition.BossTry)]
    public void A_boss_says_all_his_lines(int stage, eCondition tried)
    {
        DataHandler.GoToStage(1, stage, 1, stage - 1);
        var lines = stage == 20 ? DataHandler.GetBossDescs(1, stage).Length : 1;
        // Each line adds two seconds to a fixed 1.05: the single line at stage 3 makes 3.05.
        var seconds = 1.05f + 2 * lines;
        Battle.BossStageChange();
        Assert.Equal(seconds, TimeUntil(() => BattleHandler.type != BattleType.Stage), 0.06f);
        Assert.Equal((BossView, true, true), (Camera.HalfHeight, Part<SceneObject>("goBossRetire").ActiveSelf, Screen.bAutoBattle));
        Assert.Equal((1, false), (Tries(tried), Part<SceneObject>("goBossStagePanel").ActiveSelf));

        Battle.ReturnStage();
        Pass(0.5f);
        Battle.BossStageChange();
        Pass(0.1f);
        Screen.LoadingSkip();
        TimeUntil(() => BattleHandler.type != BattleType.Stage);
        // A skipped entry counts as a try as well, and only once: one from the first entry, one
        // from this.
        Assert.Equal(2, Tries(tried));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_overtaken_entry_leaves_no_trace(bool isDuel)
    {
        if (isDuel)
        {
            Battle.PvpStageChange(new cPvpSpec(), new cPvpSpec());
        }
        else
        {
            Battle.BossStageChange();
        }
        // One second in, neither entry has reached its battle: a boss needs at least 3.05 seconds,
        // a duel about 7.1. The eight seconds after the return outlast both, so a step left
        // running would show.
        Pass(1);
        Battle.ReturnStage();
        Assert.DoesNotContain(true, new[] { "goBossStagePanel", "goPnPvpWait" }.Select(name => Part<SceneObject>(name).ActiveSelf));
        Pass(8);

        Assert.True(BattleHandler.IsOnRoad);
        Assert.Equal(RoadView, Camera.HalfHeight);
        Assert.DoesNotContain(true, new[] { "goBossStage", "goBossRetire", "goBossStagePanel", "skipScreen" }.Select(name => Part<SceneObject>(name).ActiveSelf));
    }

    [Fact]
    public void A_boss_challenged_in_the_storm_is_seen_from_afar()
    {
        CreatureHandler.SetOstrel(Heroes.Make());
        CreatureHandler.ost!.PlayFeverMode();
        Pass(0.5f);
        Battle.BossStageChange();
        Pass(0.1f);
        Screen.LoadingSkip();
        Pass(2);
        // The view must be the boss's, whatever the storm did to the camera before.
        Assert.Equal((BattleType.EpicStage, BossView), (BattleHandler.type, Camera.HalfHeight));
    }

    [Fact]
    public void An_overtaken_entry_leaves_the_next_one_its_card()
    {
        Battle.BossStageChange();
        Pass(0.5f);
        Battle.ReturnStage();
        Pass(0.5f);
        DataHandler.GoToStage(1, 20, 1, 19);
        Battle.BossStageChange();
        // The full time counts from the second entry. Were the first one still running, it would
        // end early and take the second one's card away.
        Assert.Equal(1.05f + 2 * DataHandler.GetBossDescs(1, 20).Length, TimeUntil(() => BattleHandler.type == BattleType.BossStage), 0.06f);
    }

    [Fact]
    public void Each_boss_has_an_alarm_of_his_own()
    {
        var icon = Part<Image>("imgBossHpBarIcon").Object;
        // The second round shows that the alarm starts afresh: the icon is back at scale 1 before
        // it swells to 1.1 again.
        for (var battle = 0; battle < 2; battle++)
        {
            Battle.BossStageChange();
            Pass(8);
            Assert.Equal(1, icon.LocalScale.X);
            Screen.SetBattleTimerText(BattleType.EpicStage, 5, 30);
            Pass(0.15f);
            Assert.Equal(1.1f, icon.LocalScale.X, 3);

            // As when the server refuses the stage before: there is no result.
            Battle.ReturnStage();
            Pass(0.5f);
        }
    }

    /// <summary>
    /// For each mode: the seconds until it begins, the camera's half height, and whether the
    /// comrades' button can still be used there.
    /// </summary>
    public static TheoryData<BattleType, float, float, bool> Dungeons => new()
    {
        { BattleType.Tower, 4.1f, BossView, true },
        { BattleType.GoldDg, 4.1f, RoadView, true },
        { BattleType.DiaDg, 4.1f, RoadView, true },
        { BattleType.EquipDg, 4.1f, RoadView, true },
        { BattleType.SoulDg, 4.1f, RoadView, false },
        { BattleType.ProteinDg, 4.3f, RoadView, false },
        { BattleType.RelicDg, 4.1f, RoadView, true },
        { BattleType.ThemeDg, 5.15f, RoadView, true },
    };

    [Theory]
    [MemberData(nameof(Dungeons))]
    public void Each_dungeon_begins_when_its_banner_has_passed(BattleType mode, float seconds, float view, bool hasComrades)
    {
        var comrades = Part<Button[]>("btnComrades", Main)[0];
        // Button and automatic comrades are on beforehand, so a button that is off in the soul or
        // protein dungeon was switched off by the entry.
        comrades.Interactable = true;
        Screen.OnOffAutoComradeBattle();
        Enter(mode);
        Assert.Equal(seconds, TimeUntil(() => BattleHandler.type == mode), 0.06f);

        Assert.Equal((mode, view, true, true), (BattleHandler.TypeNow, Camera.HalfHeight, Screen.bAutoBattle, Screen.bAutoComradeBattle));
        Assert.Equal(hasComrades, comrades.Interactable);
        Assert.True(Part<Dictionary<BattleType, BattleBar>>("bars")[mode].IsActive);
        Assert.True(Part<Button>(mode == BattleType.ThemeDg ? "btnThemeDgExit" : "btnDgExit").Interactable);
        Assert.False(Part<SceneObject>("goDgStart").ActiveSelf);
    }

    [Fact]
    public void The_gear_dungeon_presents_the_monster_that_it_makes_after_its_change_has_begun()
    {
        Battle.EquipDgStageChange();
        // The monster is made after the change was started, so the banner has to pick up the new
        // figure and not the one it found at its beginning.
        MonsterFactory.SetEquipDgMonsterPool(1, "m001");
        Pass(0.1f);
        var presented = Part<Skeleton>("figDgOpponent").Figure;
        Assert.NotNull(presented);
        Assert.Same(MonsterFactory.FigureOf(BattleType.EquipDg), presented);
    }

    [Fact]
    public void A_duel_can_be_left_once_it_has_begun()
    {
        // Both start at values a duel doesn't begin with, so the check below sees that the entry
        // itself resets them.
        var (share, exit) = (Part<Slider>("sldBattleDamageRate"), Part<Button>("btnBattleExit"));
        (share.Value, exit.Interactable) = (0.9f, true);
        Battle.PvpStageChange(new cPvpSpec(), new cPvpSpec());
        Assert.Equal((0.5f, false), (share.Value, exit.Interactable));

        Assert.Equal(7.1f, TimeUntil(() => exit.Interactable), 0.1f);
        Assert.Equal(BattleType.PVP, BattleHandler.type);
        Assert.False(Part<SceneObject>("goPnPvpWait").ActiveSelf);
    }

    /// <summary>
    /// Half the height that the camera shows: the larger value for bosses takes in more of the
    /// field.
    /// </summary>
    const float RoadView = 7.14f;
    const float BossView = 9.2f;

    static Camera Camera => Part<Camera>("mainCamera");

    static int Tries(eCondition condition) =>
        condition == eCondition.EpicTry ? DataHandler.PlayRecordTotal.tryEpic : DataHandler.PlayRecordTotal.tryBoss;

    /// <summary>
    /// Each mode has its own entry method, some with a number to pass. What isn't named falls to
    /// the theme dungeon, so a new mode needs a line here.
    /// </summary>
    static void Enter(BattleType mode)
    {
        Action enter = mode switch
        {
            BattleType.Tower => Battle.TowerStageChange,
            BattleType.GoldDg => () => Battle.GoldDgStageChange(1),
            BattleType.DiaDg => Battle.DiaDgStageChange,
            BattleType.EquipDg => Battle.EquipDgStageChange,
            BattleType.SoulDg => () => Battle.SoulDgStageChange(5),
            BattleType.ProteinDg => Battle.ProteinDgStageChange,
            BattleType.RelicDg => Battle.RelicDgStageChange,
            _ => () => Battle.ThemeDgStageChange(5),
        };
        enter();
    }

    /// <summary>
    /// Only counts the openings and plays nothing, so the test has to end the cartoon itself.
    /// </summary>
    sealed class Cartoons : CartoonManager
    {
        public int Opened { get; private set; }

        public override void OpenCartoon(dCartoon? cartoondata, bool bauto) => Opened++;
    }
}
