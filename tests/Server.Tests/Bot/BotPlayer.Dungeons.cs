using System.Numerics;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Bot;

/// <content>The day's entries of the tower and the dungeons, with those that tickets pay for, at the highest level that can be won.</content>
internal sealed partial class BotPlayer
{
    const double Run = 30;

    /// <summary>The pass that pays for each dungeon of a day.</summary>
    static readonly dPass DungeonPass = Array.Find(Passes.All(), pass => pass.condType == eCondition.DgSucc)!;

    readonly int[] entries = new int[7];
    int tickets;
    int towerLevel;

    void VisitDungeons()
    {
        var (tower, goldDg, diamond, gear) = (System.sysDgPisa!, System.sysDgGold!, System.sysDgDia!, System.sysDgGear!);
        var (soul, target, relic) = (System.sysDgSoulStone!, System.sysDgProtein!, System.sysDgRelic!);
        Visit(0, tower, ClimbTower);
        Visit(1, goldDg, () => Earn(ref gold, StageGold * Best(goldDg.diffs, level => 2 * level.hpNormal + level.hpBoss, goldDg.timeOut)?.rewardScale));
        Visit(2, diamond, () => Earn(ref diamonds, (double?)Best(diamond.diffs, level => level.hpBoss, diamond.timeOut)?.rewardValue));
        Visit(3, gear, TakeGear);
        Visit(4, soul, () => Earn(ref soulStones, Best(soul.diffs, level => 15 * level.baseHp, soul.timeOut)?.rewardValue));
        Visit(5, target, () => Earn(ref protein, (double)DungeonRules.ProteinReward(target, LevelsInOneRun(target), dConst.RateMax)));
        Visit(6, relic, () => Earn(ref relicStones, Best(relic.diffs, level => level.hpBoss, relic.timeOut)?.rewardValue));
    }

    /// <summary>Only what is won counts as an entry. Each one after the free ones takes a ticket more than the one before.</summary>
    void Visit(int number, DungeonHeader dungeon, Func<bool> run)
    {
        while (IsReached(dungeon.openArea, 1) && (dungeon.joinMax == 0 || entries[number] < dungeon.joinMax))
        {
            var price = Math.Max(0, dungeon.joinIncTicket * (entries[number] - dungeon.joinFree + 1));
            if (price > tickets || !run())
            {
                break;
            }

            Pass(Run);
            tickets -= price;
            entries[number]++;
            diamonds += !isCollector ? 0 : (double)(DungeonPass.rewards.ElementAtOrDefault(entries.Sum() - 1)?.freeRewardValue ?? 0);
            Spend();
        }
    }

    static bool Earn(ref double balance, double? reward)
    {
        balance += reward ?? 0;
        return reward > 0;
    }

    bool ClimbTower()
    {
        var levels = System.sysDgPisa!.diffs;
        return towerLevel < levels.Length && IsWon(levels[towerLevel].hpBoss, System.sysDgPisa.timeOut)
            && Earn(ref diamonds, (double)levels[towerLevel++].rewardValue);
    }

    /// <summary>One run goes on from target to target until the time is up.</summary>
    int LevelsInOneRun(dProteinDg dungeon)
    {
        var sum = BigInteger.Zero;
        return dungeon.diffs.TakeWhile(level => IsWon(sum += level.hpBoss, dungeon.timeOut)).Count();
    }

    /// <summary>Fights through the stages of an area: the highest one in which he wins them all.</summary>
    bool TakeGear()
    {
        var dungeon = System.sysDgGear!;
        var level = Array.FindLast(dungeon.diffs, level => IsWon(level.monsterCount * StagesHp(level.monsterArea), dungeon.timeOut)) ?? dungeon.diffs[0];
        for (var i = 0; i < Constants.maxStage; i++)
        {
            var item = DrawRules.DrawDungeonGear(level, System.sysWeapon!, System.sysCostume!, random);
            (item is dWeapon ? weapons : costumes).Add(item.id);
        }

        return true;
    }

    static BigInteger StagesHp(int area) => System.sysStage!.Where(row => row.area == area).Aggregate(BigInteger.Zero, (sum, row) => sum + row.hpNormal);

    T? Best<T>(T[] levels, Func<T, BigInteger> hp, double seconds) => Array.FindLast(levels, level => IsWon(hp(level), seconds));

    bool IsWon(BigInteger hp, double seconds) => (double)hp <= DamageASecond(eEffectType.DgDamage) * seconds;
}
