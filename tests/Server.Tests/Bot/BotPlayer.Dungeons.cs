using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Bot;

/// <content>The daily entries of the tower and the dungeons, at the highest level that can be won.</content>
internal sealed partial class BotPlayer
{
    const double Run = 30;

    /// <summary>The pass that pays for each dungeon of a day.</summary>
    static readonly dPass DungeonPass = Array.Find(Passes.All(), pass => pass.condType == eCondition.DgSucc)!;

    readonly bool[] isDungeonDone = new bool[7];
    int dungeonsToday;
    int towerLevel;

    void VisitDungeons()
    {
        var (tower, goldDg, diamond, gear) = (System.sysDgPisa!, System.sysDgGold!, System.sysDgDia!, System.sysDgGear!);
        var (soul, target, relic) = (System.sysDgSoulStone!, System.sysDgProtein!, System.sysDgRelic!);
        Visit(0, tower, ClimbTower);
        Visit(1, goldDg, () => gold += StageGold * Best(goldDg.diffs, level => 2 * level.hpNormal + level.hpBoss, goldDg.timeOut)?.rewardScale ?? 0);
        Visit(2, diamond, () => diamonds += (double)(Best(diamond.diffs, level => level.hpBoss, diamond.timeOut)?.rewardValue ?? 0));
        Visit(3, gear, TakeGear);
        Visit(4, soul, () => soulStones += Best(soul.diffs, level => 15 * level.baseHp, soul.timeOut)?.rewardValue ?? 0);
        Visit(5, target, () => protein += DungeonRules.ProteinReward(target, LevelsInOneRun(target), dConst.RateMax));
        Visit(6, relic, () => relicStones += Best(relic.diffs, level => level.hpBoss, relic.timeOut)?.rewardValue ?? 0);
    }

    void Visit(int number, DungeonHeader dungeon, Action run)
    {
        if (isDungeonDone[number] || !IsReached(dungeon.openArea, 1))
        {
            return;
        }

        isDungeonDone[number] = true;
        for (var entry = 0; entry < dungeon.joinFree; entry++)
        {
            run();
            Pass(Run);
            diamonds += dungeonsToday < DungeonPass.rewards.Length ? (double)DungeonPass.rewards[dungeonsToday++].freeRewardValue : 0;
        }

        Spend();
    }

    void ClimbTower()
    {
        var levels = System.sysDgPisa!.diffs;
        if (towerLevel < levels.Length && IsWon(levels[towerLevel].hpBoss, System.sysDgPisa.timeOut))
        {
            diamonds += (double)levels[towerLevel].rewardValue;
            towerLevel++;
        }
    }

    /// <summary>One run goes on from target to target until the time is up.</summary>
    int LevelsInOneRun(dProteinDg dungeon)
    {
        var sum = BigInteger.Zero;
        return dungeon.diffs.TakeWhile(level => IsWon(sum += level.hpBoss, dungeon.timeOut)).Count();
    }

    /// <summary>Fights through the stages of an area: the highest one in which he wins them all.</summary>
    void TakeGear()
    {
        var dungeon = System.sysDgGear!;
        var level = Array.FindLast(dungeon.diffs, level => IsWon(level.monsterCount * StagesHp(level.monsterArea), dungeon.timeOut)) ?? dungeon.diffs[0];
        for (var i = 0; i < Constants.maxStage; i++)
        {
            var item = DrawRules.DrawDungeonGear(level, System.sysWeapon!, System.sysCostume!, random);
            (item is dWeapon ? weapons : costumes).Add(item.id);
        }
    }

    static BigInteger StagesHp(int area) => System.sysStage!.Where(row => row.area == area).Aggregate(BigInteger.Zero, (sum, row) => sum + row.hpNormal);

    T? Best<T>(T[] levels, Func<T, BigInteger> hp, double seconds) => Array.FindLast(levels, level => IsWon(hp(level), seconds));

    bool IsWon(BigInteger hp, double seconds) => (double)hp <= DamageASecond(eEffectType.DgDamage) * seconds;
}
