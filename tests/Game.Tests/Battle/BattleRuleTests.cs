/*
 * Checks which mode changes a battle accepts and what it reports when it ends. A test asks Battle
 * for a change or forces a mode with Enter, then feeds in kills, damage or clock time. The outcome
 * is read from Reports, which the result screens of BattleTest fill with one line of text per
 * call. Tests that go on acting after the end do so to show that no second report follows.
 */
namespace SpiltInk.Tests;

public sealed class BattleRuleTests : BattleTest
{
    [Theory]
    [InlineData(19, BattleType.EpicStage)]
    [InlineData(20, BattleType.BossStage)]
    public void The_boss_button_challenges_once(int stage, BattleType boss)
    {
        // The base class sets maxStage to 20, so stage 20 leads to the boss and stage 19 to an
        // epic stage.
        DataHandler.GoToStage(1, stage, 1, stage - 1);
        Battle.BossStageChange();
        Assert.Equal((BattleType.Stage, BattleType.Ready, boss), (BattleHandler.type, BattleHandler.TypeNow, BattleHandler.TypeChange));

        // ChangeNumber must stand still both while the boss change is pending and while a tower is
        // in force, which shows that these further requests were dropped.
        var change = BattleHandler.ChangeNumber;
        Battle.BossStageChange();
        Battle.EpicStageChangeFunc();
        Battle.BossStageChange();
        Enter(BattleType.Tower, 9);
        Battle.BossStageChange();
        Assert.Equal(change, BattleHandler.ChangeNumber);
    }

    [Fact]
    public void An_overtaken_change_puts_no_mode_in_force()
    {
        Battle.TowerStageChange();
        var tower = BattleHandler.ChangeNumber;
        Battle.ReturnStage();

        // The tower's number is out of date once ReturnStage has asked for another change, so its
        // late arrival is refused and the road stays in force.
        Assert.False(BattleHandler.Arrive(BattleType.Tower, tower));
        Assert.True(BattleHandler.IsOnRoad);
    }

    [Theory]
    [InlineData(BattleType.EpicStage, 2000)]
    [InlineData(BattleType.BossStage, 2000)]
    [InlineData(BattleType.GoldDg, 1000)]
    [InlineData(BattleType.PVE, 1000)]
    public void Companions_keep_their_buffs_after_a_boss_only(BattleType mode, int attack)
    {
        Enter(mode, 9);
        // Rates are in millionths: 2000000 doubles an attack of 1000 to 2000. A result of 1000
        // means that the return to the road dropped the buff.
        BuffManager.Instance.AddComradeBuff(eEffectType.AtkBuff, 1, 2000000, 100);
        Battle.ReturnStage();
        BattleHandler.TypeNow = BattleType.Ready;

        Assert.Equal(attack, BuffManager.Instance.CalcAllAtk(1000));
    }

    [Theory]
    [InlineData(BattleType.Tower, "tower False", "tower False")]
    [InlineData(BattleType.GoldDg, "gold False", "gold False")]
    [InlineData(BattleType.DiaDg, "dia 0.75", "dia 0")]
    [InlineData(BattleType.EquipDg, "equip 2", "equip 0")]
    [InlineData(BattleType.SoulDg, "soul False 3", "soul False 5")]
    [InlineData(BattleType.ProteinDg, "protein 2 250000 40 30", "protein 0 0 0 0")]
    [InlineData(BattleType.RelicDg, "relic False 0.75", "relic False 0")]
    [InlineData(BattleType.ThemeDg, "theme False", null)]
    [InlineData(BattleType.PVP, "duel Lose 0", null)]
    public void A_battle_ends_once_by_time_or_by_giving_up(BattleType mode, string timeOut, string? givenUp)
    {
        // Hits of 30, 20 and 10 meet goals of 10, 20 and 40. The first two goals take 10 and 20
        // and the third gets 10 of its 40, hence index 2, rate 250000, sum 40 and best hit 30.
        DataHandler.ProteinDg.diffs = [.. new[] { 10, 20, 40 }.Select(goal => new dProteinDgDiff { hpBoss = goal })];
        Battle.ProteinDgStageChange();
        Enter(BattleType.ProteinDg, 9);
        Battle.GetDamage(30, false);
        Battle.GetDamage(20, false);
        Battle.GetDamage(10, false);
        // One hit point of four is left, so the modes that report a share of damage give 0.75. The
        // counts set next supply the 2 of the equipment report and the 3 enemies left of the soul
        // report.
        Target(hitPoints: 1, of: 4);
        (Battle.iBattleStep, Battle.iBattleCount, Battle.iBattleCountTotal) = (2, 3, 5);

        Enter(mode, 1);
        RunClock(0.9f);
        Assert.Empty(Reports);
        RunClock(2);
        // Giving up after the time has run out must add nothing to the report.
        Battle.ExitBattleNow();
        Assert.Equal([timeOut], Reports);

        if (givenUp != null)
        {
            Reports.Clear();
            // Now the battle is given up first and the clock runs out afterwards. Giving up
            // forfeits the progress: the soul report names all 5 enemies as left, not 3, and the
            // others fall to zero or a plain loss.
            Enter(mode, 1);
            (Battle.iBattleStep, Battle.iBattleCount) = (2, 3);
            Battle.ExitBattleNow();
            RunClock(2);
            Assert.Equal([givenUp], Reports);
        }
    }

    [Theory]
    [InlineData(BattleType.GoldDg, "gold True")]
    [InlineData(BattleType.SoulDg, "soul True 0")]
    [InlineData(BattleType.ThemeDg, "theme True")]
    [InlineData(BattleType.EquipDg, "equip 2")]
    public void A_battle_is_won_by_its_last_monster(BattleType mode, string report)
    {
        Enter(mode, 9);
        (Battle.iBattleStep, Battle.iBattleStepTotal) = (0, 2);
        Battle.iBattleCount = Battle.iBattleCountTotal = 2;
        // The equipment dungeon goes through both steps of two monsters, four kills in all, while
        // the other modes end with the first two.
        var kills = mode == BattleType.EquipDg ? 4 : 2;
        for (var i = 0; i < kills; i++)
        {
            Assert.Empty(Reports);
            // Soul enemies are counted by their place, 0 and then 1; the other modes pass -1.
            Battle.CheckBattleWin(mode == BattleType.SoulDg ? i : -1);
        }
        // Twenty seconds outlast the nine of the battle, so a won battle that still ran its clock
        // would report a second time.
        RunClock(20);

        Assert.Equal([report], Reports);
        Assert.Equal((BattleType.Stage, BattleType.Stage, false), (BattleHandler.type, BattleHandler.TypeNow, BattleHandler.IsOnRoad));
    }

    [Fact]
    public void Soul_enemies_count_only_in_their_places()
    {
        Enter(BattleType.SoulDg, 9);
        Battle.iBattleCount = Battle.iBattleCountTotal = 2;
        // With two enemies the places are 0 and 1, so -1 and 2 lie just outside and leave the
        // count at 2.
        Battle.CheckBattleWin(-1);
        Battle.CheckBattleWin(2);
        Assert.Equal(2, Battle.iBattleCount);
    }

    [Fact]
    public void Protein_goals_take_no_more_than_they_need()
    {
        DataHandler.ProteinDg.diffs = [new() { hpBoss = 100 }, new() { hpBoss = 1000 }];
        (DataHandler.ProteinDg.addDamageMin, DataHandler.ProteinDg.addDamageMax, DataHandler.ProteinDg.addDamagePerSecMax) = (10000, 20000, 2);
        Battle.ProteinDgStageChange();
        // The battle has been asked for but is not yet in force, so this hit and punch must not
        // count towards the goals.
        Battle.GetDamage(70, false);
        Battle.ProteinDgPunch();
        Enter(BattleType.ProteinDg, 9);
        Battle.GetDamage(70, false);
        Battle.GetDamage(70, false);

        // Two punches a second are allowed. The first two use them up, the third finds the count
        // at 0, and after a little more than a second it is back at 2.
        Draw(15000);
        Battle.ProteinDgPunch();
        Battle.ProteinDgPunch();
        Battle.ProteinDgPunch();
        Assert.Equal(0, Battle.iBattleCount);
        RunClock(1.02f);
        Assert.Equal(2, Battle.iBattleCount);
        Battle.GetDamage(2000, false);
        Battle.GetDamage(2000, false);

        // The goals take 100 and 1000 however hard the hits are, which makes 1100, while the best
        // hit keeps its full 2000. The index stays on the last goal, 1, and the second hit of 2000
        // comes too late to report again.
        Assert.Equal(["protein 1 1000000 1100 2000"], Reports);
    }

    [Theory]
    [InlineData(0, 0, "duel Lose 0")]
    [InlineData(494999, 505001, "duel Lose 49")]
    [InlineData(495000, 505000, "duel Draw 50")]
    [InlineData(504999, 495001, "duel Draw 50")]
    [InlineData(505000, 495000, "duel Win 51")]
    [InlineData(7, 0, "duel Win 100")]
    public void A_duel_goes_to_the_greater_share(int mine, int theirs, string report)
    {
        Battle.PvpStageChange(new cPvpSpec(), new cPvpSpec());
        // Damage is filed under the team that suffers it, so the player's own goes under Enemy.
        // The share is rounded to whole percent before it is judged: 494999 of a million gives 49
        // and loses, 495000 gives 50 and draws, 505000 gives 51 and wins. Without any damage the
        // player loses, and the 99 of Extra must not shift the share.
        BattleHandler.SetPvpDamage(eTeam.Enemy, mine);
        BattleHandler.SetPvpDamage(eTeam.Friendly, theirs);
        BattleHandler.SetPvpDamage(eTeam.Extra, 99);
        Enter(BattleType.PVP, 1);
        RunClock(2);

        Enter(BattleType.PVP, 1);
        // Leaving a duel loses it whatever the shares are.
        Battle.ActionExitPvpBattle();
        Battle.ActionExitPvpBattle();

        Assert.Equal(report, Reports[0]);
        Assert.StartsWith("duel Lose", Reports[1], StringComparison.Ordinal);
    }

    /// <summary>
    /// Gives the hero a target with part of its health gone, from which the modes that report a
    /// share of damage take it.
    /// </summary>
    static void Target(int hitPoints, int of)
    {
        var target = new SceneObject("target").Add<Creature>();
        (target.healthPoint, target.maxHealthPoint) = (hitPoints, of);
        CreatureHandler.ost = new SceneObject("hero").Add<Ostrel>();
        CreatureHandler.ost.monoTarget = target;
    }
}
