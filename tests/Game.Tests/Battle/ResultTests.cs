/*
 * Checks how battles end: the results of bosses, dungeons and duels, and the way back to the road.
 * A test usually calls Fight to set mode and clock, starts a result through Screen, and moves the
 * simulated time with Pass or TimeUntil. BattleHandler.ChangeNumber is noted beforehand, so that a
 * return can be timed and counted: one more means exactly one change. The nested classes at the
 * end override what would open a window or play a pose and only record the call.
 */
namespace SpiltInk.Tests;

public sealed class ResultTests : TimelineTest
{
    /// <summary>
    /// The seconds are the wait until the road. A 0 stands for the boss's speech, whose length is
    /// worked out from his lines: three lines give 2 * 3 + 0.5 = 6.5.
    /// </summary>
    [Theory]
    [InlineData(true, false, 1.6f)]
    [InlineData(false, false, 1.2f)]
    [InlineData(true, true, 0)]
    [InlineData(false, true, 1.2f)]
    public void A_boss_battle_leads_back_to_the_road_once(bool isWon, bool isAreaBoss, float seconds)
    {
        DataHandler.GoToStage(1, isAreaBoss ? 20 : 3, 1, isAreaBoss ? 20 : 3);
        Fight(isAreaBoss ? BattleType.BossStage : BattleType.EpicStage);
        var change = BattleHandler.ChangeNumber;
        Show(isWon);
        // The mode is back at Stage at once, before any time passes; only the change of stage
        // waits. Until then leaving the battle must be refused, or there would be two returns.
        Assert.Equal(BattleType.Stage, BattleHandler.type);
        Assert.False(Battle.ExitBattleTry());

        // The area's boss has a last word of two seconds for each of his lines.
        var expected = seconds > 0 ? seconds : 2 * DataHandler.GetBossClears(1, 20).Length + 0.5f;
        Assert.Equal(expected, TimeUntil(() => BattleHandler.ChangeNumber > change), 0.05f);
        // Long enough for a second, belated return to show up in the count below.
        Pass(12);
        Assert.Equal(change + 1, BattleHandler.ChangeNumber);
        // A win leads on, from stage 3 to 4 or from the area's boss to stage 1 of area 2; a defeat
        // stays where it was.
        Assert.Equal(isWon ? (isAreaBoss ? (2, 1) : (1, 4)) : (1, isAreaBoss ? 20 : 3), (DataHandler.GetArea(), DataHandler.GetStage()));
        Assert.DoesNotContain(true, new[] { "groupEpicSuccess", "groupBossSuccess", "groupBossFail" }.Select(name => Part<CanvasGroup>(name).Object.ActiveSelf));
        Assert.False(Part<Image>("imgBossStageSuccessBg").Object.ActiveSelf);

        void Show(bool isWon)
        {
            if (isAreaBoss)
            {
                Screen.SetBossStageResultUIFade(isWon, true);
            }
            else
            {
                Screen.SetEpicStageResultUISet(isWon, true);
            }
        }
    }

    [Theory]
    [InlineData(BattleType.EpicStage)]
    [InlineData(BattleType.BossStage)]
    public void A_win_that_the_server_refuses_meanwhile_ends_before_the_same_boss(BattleType mode)
    {
        // Has the server turn down the saved stage, so the win counted below is taken back while
        // its result is still playing.
        Server.Anew(UrlApi.StageSave).Refuse(UrlApi.StageSave, eErrorCode.NOT_MATCHED_STAGE);
        var stage = mode == BattleType.BossStage ? 20 : 3;
        // The last argument is the highest stage cleared: one below the boss makes this a first
        // win.
        DataHandler.GoToStage(1, stage, 1, stage - 1);
        Fight(mode);
        Battle.CountWin();
        if (mode == BattleType.BossStage)
        {
            Screen.SetBossStageResultUIFade(true, false);
        }
        else
        {
            Screen.SetEpicStageResultUISet(true, false);
        }
        // The mode changes in the middle of the result. One second later it must still be Ready,
        // so the running result may not force its own return.
        BattleHandler.TypeNow = BattleType.Ready;
        Pass(1);
        Assert.Equal(BattleType.Ready, BattleHandler.TypeNow);
        TimeUntil(() => BattleHandler.IsOnRoad);
        Pass(1);
        // The stage is the boss's own and not the one after it, and no fade is left over the
        // picture.
        Assert.Equal((1, stage, false), (DataHandler.GetArea(), DataHandler.GetStage(), Part<Image>("imgStageFade").Object.ActiveSelf));
        Assert.DoesNotContain(true, new[] { "groupEpicSuccess", "groupBossSuccess" }.Select(name => Part<CanvasGroup>(name).Object.ActiveSelf));
    }

    [Fact]
    public void A_boss_is_given_up_at_once_but_not_by_a_click_that_came_for_a_tile()
    {
        Fight(BattleType.EpicStage);
        (BattleHandler.fBattleTime, BattleHandler.fBattleTick) = (30, 29);
        Screen.BtnDgExit();
        Assert.Equal(BattleType.EpicStage, BattleHandler.type);

        BattleHandler.fBattleTick = 20;
        Screen.BtnDgExit();
        Assert.Equal(BattleType.Stage, BattleHandler.type);
    }

    [Fact]
    public void A_result_that_is_overtaken_leaves_nothing_over_the_road()
    {
        Fight(BattleType.EpicStage);
        Screen.SetEpicStageResultUISet(true, false);
        Pass(0.5f);
        // Returns half a second into the result. The five seconds that follow outlast the result's
        // own end, which must not move the stage on or leave its background up.
        Battle.ReturnStage();
        Pass(5);
        Assert.Equal((1, 3), (DataHandler.GetArea(), DataHandler.GetStage()));
        Assert.False(Part<Image>("imgBossStageSuccessBg").Object.ActiveSelf);
    }

    [Fact]
    public void A_thrown_hero_runs_back_also_for_a_hasty_next_try()
    {
        var hero = CreatureHandler.ost = Heroes.Make();
        Fight(BattleType.EpicStage);
        Screen.SetEpicStageResultUISet(false, false);
        // Stops at the moment when the road is there but the hero is not yet in his place; the
        // check below makes sure that this case is really met.
        TimeUntil(() => BattleHandler.IsOnRoad && !Battle.onChangeStage);
        Assert.NotEqual(CreatureHandler.OstPos, hero.trfCreature.Position);
        Battle.BossStageChange();
        TimeUntil(() => BattleHandler.type == BattleType.EpicStage);
        // By the time the next battle begins he must stand at his place and be in the "Return"
        // state, although the try came while he was away.
        Assert.Equal((CreatureHandler.OstPos, "Return"), (hero.trfCreature.Position, hero.animator.State));
    }

    [Theory]
    [InlineData(BattleType.EpicStage)]
    [InlineData(BattleType.PVP)]
    public void A_result_that_is_overtaken_leaves_the_hero_to_the_road(BattleType mode)
    {
        var hero = CreatureHandler.ost = Heroes.Make();
        Fight(mode);
        if (mode == BattleType.PVP)
        {
            Screen.SetPvpResultUISet(eBattleResult.Lose);
        }
        else
        {
            Screen.SetEpicStageResultUISet(false, false);
        }
        // Early enough that the defeat still has hold of the hero when the road takes over.
        Pass(0.2f);
        Battle.ReturnStage();
        Pass(1.5f);
        // Besides his place, the number of his animation is checked: anything above Skill5 would
        // mean that he is still held in a pose of the result.
        Assert.Equal((CreatureHandler.OstPos, true), (hero.trfCreature.Position, hero.GetAnimNum() <= (int)OstAnimState.Skill5));
    }

    [Fact]
    public void The_way_on_from_a_won_boss_can_be_skipped()
    {
        // The skip screen is expected twice: over the boss's speech and again after the change of
        // stage. Between them it is off, while the picture of the next stage shows.
        var skip = Part<SceneObject>("skipScreen");
        DataHandler.GoToStage(1, 20, 1, 19);
        Fight(BattleType.BossStage);
        var change = BattleHandler.ChangeNumber;
        Screen.SetBossStageResultUIFade(true, false);
        Assert.True(skip.ActiveSelf);
        Pass(0.6f);
        Assert.Equal((false, true), (skip.ActiveSelf, Part<SceneObject>("imgBossStageNext").ActiveSelf));

        TimeUntil(() => BattleHandler.ChangeNumber > change);
        Pass(0.5f);
        Assert.True(skip.ActiveSelf);
        // Once the road is reached nothing may be left to skip, or the screen would go on catching
        // taps.
        TimeUntil(() => BattleHandler.IsOnRoad);
        Assert.False(skip.ActiveSelf);
    }

    [Fact]
    public void A_repeated_win_pays_a_tenth()
    {
        // The tenth is cut, not rounded: 1239 / 10 gives "123". The full sum is shortened to
        // "1.2A".
        DataHandler.Stages[1][3].rewardsBoss = [new dStageReward { value = 1239 }];
        foreach (var (isRepeated, gold) in new[] { (false, "1.2A"), (true, "123") })
        {
            Screen.SetEpicStageResultUISet(true, isRepeated);
            Assert.EndsWith($"+{gold}", Part<Text>("txtEpicStageReward").Value, StringComparison.Ordinal);
        }
    }

    [Fact]
    public void The_first_win_over_an_areas_boss_shows_what_it_pays()
    {
        // Gold is among the rewards but not among the cells expected below. The full drop rate
        // takes chance out of the test.
        DataHandler.Stages[1][20] = new() { rewardsBoss = [Drop(eGoods.Gold, 9), Drop(eGoods.Dia, 300), Drop(eGoods.SoulStone, 50)] };
        // With 19 cleared the boss is new and pays; with 20 he has been beaten before and the list
        // must be empty.
        foreach (var (clearStage, shown) in new[] { (19, new[] { "300", "50" }), (20, []) })
        {
            DataHandler.GoToStage(1, 20, 1, clearStage);
            Fight(BattleType.BossStage);
            DataHandler.AddBossGoodsP();
            Screen.SetBossStageResultUIFade(true, clearStage == 20);
            Pass(1);
            // Inactive cells are left out, since cells from the first round may still be there
            // when the second shows nothing.
            var cells = Part<SceneObject>("goBossGoods").GetAllBelow<GoodsSimpleItem>(withInactive: false);
            Assert.Equal(shown, cells.Select(cell => cell.Object.GetAllBelow<Text>().Single().Value));
        }

        static dStageReward Drop(eGoods kind, int amount) => new() { type = (int)kind, iValue = amount, dropRate = dConst.RateMax };
    }

    [Theory]
    [InlineData(1000, true)]
    [InlineData(0, false)]
    public void A_defeat_points_to_the_training_that_can_be_paid(int gold, bool isPointedTo)
    {
        // One training that is open, at level 1 of 40 and with a cost of 10, so that the gold
        // alone decides between the two rows.
        DataHandler.LoadSkill([new dSkill { id = IdPreset.Skill_CharAtk, maxLv = 40 }]);
        DataHandler.SkillPlay = new([new(IdPreset.Skill_CharAtk, true, 1)]);
        DataHandler.CharAttacks = [new dCharAttack { costValue1 = 10 }];
        DataHandler.PlayRecordTotal.missionLv = 1;
        DataHandler.SetGold(gold, 0);
        Fight(BattleType.EpicStage);
        Screen.SetEpicStageResultUISet(false, false);
        Pass(1.35f);
        // The button is caught while it swells, hence larger than 1 and not an exact size.
        Assert.Equal(isPointedTo, Part<Button>("btnReinforce", Main).Object.LocalScale.X > 1);
        Assert.Equal(isPointedTo, Part<XemPpToast>("toastBottom", Main).IsOpen());
    }

    [Fact]
    public void A_dungeons_result_pops_before_a_ground_that_stands_still()
    {
        Fight(BattleType.Tower);
        Screen.SetTowerResultUISet(true);
        Pass(0.05f);
        // Read 0.05 seconds in, while the window is still growing.
        Assert.True(Part<Dictionary<BattleType, SceneObject>>("goDgResults")[BattleType.Tower].LocalScale.X < 0.95f);
        Assert.True(Part<SceneObject>("goDgDark").ActiveInScene);
        // The scale in the world includes that of the parents, so this fails if the dark ground
        // hangs below the growing window.
        Assert.Equal(1, Part<SceneObject>("goDgDark").World.M11, 3);
    }

    [Fact]
    public void The_first_win_over_an_areas_boss_opens_his_cartoon()
    {
        var cartoons = Replace<Cartoons, CartoonManager>();
        DataHandler.LoadCartoon([new dCartoon { theme = 1, num = 1 }]);
        var lines = DataHandler.GetBossClears(1, 20).Length;
        DataHandler.GoToStage(1, 20, 1, 19);
        Fight(BattleType.BossStage);
        var change = BattleHandler.ChangeNumber;
        Screen.SetBossStageResultUIFade(true, false);
        // Half a second before the last line would end by itself. The tap must not open the
        // cartoon on the spot.
        Pass(2 * lines - 0.5f);
        Screen.NextBossTextClear();
        Assert.Equal(0, cartoons.Opened);
        Pass(8);
        // The cartoon has opened once, not once for the tap and once for the end of the line, and
        // the road waits as long as it is open.
        Assert.Equal((1, change), (cartoons.Opened, BattleHandler.ChangeNumber));

        // Closes the cartoon from outside, since the counting manager opens nothing that could end
        // by itself.
        Screen.EndCartoon();
        Assert.Equal(2.5f, TimeUntil(() => BattleHandler.ChangeNumber > change), 0.05f);
    }

    [Fact]
    public void A_tap_turns_the_page_only_when_it_has_been_seen()
    {
        Replace<Cartoons, CartoonManager>();
        DataHandler.LoadCartoon([new dCartoon { theme = 1, num = 1 }]);
        // Stage 20 is already cleared, so no cartoon comes between the last line and the road.
        DataHandler.GoToStage(1, 20, 1, 20);
        Fight(BattleType.BossStage);
        Screen.SetBossStageResultUIFade(true, true);
        // One tap fewer than there are lines: with three lines two taps, which leaves the last
        // line for the timing below.
        for (var line = 1; line < DataHandler.GetBossClears(1, 20).Length; line++)
        {
            Screen.NextBossTextClear();
        }
        var change = BattleHandler.ChangeNumber;
        Pass(1.4f);
        Screen.NextBossTextClear();
        Pass(0.15f);
        Assert.Equal(change, BattleHandler.ChangeNumber);
        Screen.NextBossTextClear();
        // Also proves that the tap at 1.4 seconds was ignored: had it counted, the change would
        // come 0.35 seconds from here and not 0.5. The tap at 1.55 was taken.
        Assert.Equal(0.5f, TimeUntil(() => BattleHandler.ChangeNumber > change), 0.05f);
    }

    /// <summary>
    /// A winner takes pose 10 or 11, anyone else 12 or 13; a draw gives both sides the loser's
    /// poses.
    /// </summary>
    [Theory]
    [InlineData(eBattleResult.Win, 10, 12)]
    [InlineData(eBattleResult.Draw, 12, 12)]
    [InlineData(eBattleResult.Lose, 12, 10)]
    public void A_duel_ends_with_poses(eBattleResult result, int pose, int enemyPose)
    {
        var duels = Replace<Duels, PvpManager>();
        (CreatureHandler.ost, CreatureHandler.ostEnemy) = (new SceneObject("hero").Add<Poser>(), new SceneObject("enemy").Add<Poser>());
        Screen.SetPvpResultUISet(result);
        Pass(1.05f);
        Assert.InRange(((Poser)CreatureHandler.ost).Pose, pose, pose + 1);
        Assert.InRange(((Poser)CreatureHandler.ostEnemy).Pose, enemyPose, enemyPose + 1);

        // The result window waits for the poses: not open after 1.05 seconds, opened once by 4.05.
        Assert.Equal(0, duels.Opened);
        Pass(3);
        Assert.Equal(1, duels.Opened);
    }

    /// <summary>
    /// Each row holds a name for the failure message, the mode, the call that shows the result, the
    /// seconds the input stays covered, whether the win picture shows, and whether the call leads
    /// back to the road. Pairs such as 100000 and 99999 stand on either side of a limit. Most
    /// skipped runs start on the road and change nothing; the skipped soul run does return.
    /// </summary>
    public static TheoryData<string, BattleType, Action, float, bool, bool> Dungeons => new()
    {
        { "tower won", BattleType.Tower, () => Screen.SetTowerResultUISet(true), 2, true, true },
        { "tower lost", BattleType.Tower, () => Screen.SetTowerResultUISet(false), 1.2f, false, true },
        { "gold won", BattleType.GoldDg, () => Screen.SetGoldDgResultUISet(true, false), 2, true, true },
        { "gold lost", BattleType.GoldDg, () => Screen.SetGoldDgResultUISet(false, false), 1.2f, false, true },
        { "gold skipped", BattleType.GoldDg, () => Screen.SetGoldDgResultUISet(true, true), 2, true, false },
        { "diamonds won", BattleType.DiaDg, () => Screen.SetDiaDgResultUISet(100000, false), 3, true, true },
        { "diamonds lost", BattleType.DiaDg, () => Screen.SetDiaDgResultUISet(99999, false), 2, false, true },
        { "diamonds skipped", BattleType.DiaDg, () => Screen.SetDiaDgResultUISet(1, true), 2, true, false },
        { "gear won", BattleType.EquipDg, () => Screen.SetEquipDgResultUISet(10, false), 2, true, true },
        { "gear lost", BattleType.EquipDg, () => Screen.SetEquipDgResultUISet(0, false), 2, false, true },
        { "souls won", BattleType.SoulDg, () => Screen.SetSoulDgResultUISet(false, true), 2, true, true },
        { "souls lost", BattleType.SoulDg, () => Screen.SetSoulDgResultUISet(false, false), 2, false, true },
        { "souls skipped", BattleType.SoulDg, () => Screen.SetSoulDgResultUISet(true, true), 2, true, true },
        { "protein", BattleType.ProteinDg, () => Screen.SetProteinDgResultUISet(0, false), 1, true, true },
        { "protein skipped", BattleType.ProteinDg, () => Screen.SetProteinDgResultUISet(0, true), 1, true, false },
        { "relics won", BattleType.RelicDg, () => Screen.SetRelicDgResultUISet(1000000, false), 3, true, true },
        { "relics lost", BattleType.RelicDg, () => Screen.SetRelicDgResultUISet(999999, false), 1, false, true },
        { "relics skipped", BattleType.RelicDg, () => Screen.SetRelicDgResultUISet(0, true), 1, true, false },
    };

    [Theory]
    [MemberData(nameof(Dungeons))]
    public void A_dungeons_result_frees_the_input_once(string name, BattleType mode, Action show, float seconds, bool isWon, bool returns)
    {
        // The first step at 0.1 is what makes 100000 a win and 99999 a defeat in the rows for
        // diamonds.
        DataHandler.DiaDg.rewardSteps = [0.1f];
        // Each row runs twice, the second time with LoadingSkip, which must shorten the wait to a
        // tenth: 3 seconds become 0.3.
        foreach (var isHurried in new[] { false, true })
        {
            Fight(returns ? mode : BattleType.Stage);
            // The test holds the cover while the result starts and then lets go. If it is still on
            // afterwards, the result has taken a hold of its own.
            CoverCamera.CoverHold();
            var change = BattleHandler.ChangeNumber;
            show();
            CoverCamera.CoverRelease();
            Assert.True(CoverCamera.IsCoverOn(), name);
            if (isHurried)
            {
                Screen.LoadingSkip();
            }
            Assert.Equal(isHurried ? seconds / 10 : seconds, TimeUntil(() => !CoverCamera.IsCoverOn()), 0.06f);

            // When the input is free the window is still open; it closes by itself within the next
            // four seconds.
            Assert.Equal((isWon, true), (Part<Dictionary<BattleType, SceneObject>>("goDgWins")[mode].ActiveSelf, Screen.IsDgResultOpen()));
            Assert.Equal(returns ? change + 1 : change, BattleHandler.ChangeNumber);
            Assert.False(Part<XemPpToast>("toastCenter", Main).IsOpen());
            Pass(4);
            Assert.False(Screen.IsDgResultOpen());
        }
    }

    [Fact]
    public void A_closed_result_does_not_take_the_next_one_along()
    {
        Fight(BattleType.Tower);
        Screen.SetTowerResultUISet(true);
        // The input is free after 2 seconds, but the first result's own closing is still to come
        // when it is closed by hand.
        Pass(2.5f);
        Screen.CloseDgResult();
        Screen.SetDiaDgResultUISet(1, true);
        // This is 6.5 seconds after the first result, which would have closed itself by 6. If that
        // closing were still under way, it would shut the second window.
        Pass(4);
        Assert.True(Screen.IsDgResultOpen());
    }

    [Theory]
    [InlineData(BattleType.Tower)]
    [InlineData(BattleType.GoldDg)]
    [InlineData(BattleType.DiaDg)]
    [InlineData(BattleType.EquipDg)]
    [InlineData(BattleType.SoulDg)]
    [InlineData(BattleType.ProteinDg)]
    [InlineData(BattleType.RelicDg)]
    [InlineData(BattleType.ThemeDg)]
    [InlineData(BattleType.PVP)]
    public void Every_battle_that_runs_out_of_time_leads_back_to_the_road(BattleType mode)
    {
        Fight(mode);
        // Replaces the 9 seconds from Fight, so that the time is as good as over.
        BattleHandler.SetBattleTime(0.01f, false);
        BattleHandler.ControlBattleTime();
        Pass(8);
        // Being on the road is not enough: the change must be finished and the cover released, or
        // the player could do nothing there.
        Assert.True(BattleHandler.IsOnRoad && !Battle.onChangeStage && !CoverCamera.IsCoverOn());
        Assert.False(Part<SceneObject>("skipScreen").ActiveSelf);
    }

    /// <summary>
    /// The mode comes first, then the time, so that the test's clock holds whatever time the change
    /// of mode may set.
    /// </summary>
    static void Fight(BattleType mode)
    {
        SetMode(mode);
        BattleHandler.SetBattleTime(9, false);
    }

    /// <summary>
    /// Does not call the base method, so no cartoon plays and the test decides when it ends.
    /// </summary>
    sealed class Cartoons : CartoonManager
    {
        public int Opened { get; private set; }

        public override void OpenCartoon(dCartoon? cartoondata, bool bauto) => Opened++;
    }

    /// <summary>
    /// Counts openings in place of showing the window, so a second one would be noticed.
    /// </summary>
    sealed class Duels : PvpManager
    {
        public int Opened { get; private set; }

        public override void OpenPvpResult() => Opened++;
    }

    /// <summary>
    /// Keeps only the last pose asked for and plays nothing, so the heroes of the duel need no
    /// animator.
    /// </summary>
    sealed class Poser : Ostrel
    {
        public int Pose { get; private set; }

        public override void ChangeAnimState(int nextAnimNum) => Pose = nextAnimNum;
    }
}
