using System.Collections;
using System.Numerics;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Dungeons: all free entries of the day, and those that tickets pay for, at the highest level that he can win.</summary>
sealed partial class Bot
{
    static readonly BattleType[] dungeons =
        [BattleType.Tower, BattleType.GoldDg, BattleType.DiaDg, BattleType.EquipDg, BattleType.SoulDg, BattleType.ProteinDg, BattleType.RelicDg];

    /// <summary>Five friends, each as much stronger than the first as he comes later.</summary>
    const int SoulRounds = 1 + 2 + 3 + 4 + 5;

    static Dungeon? FindDungeon() => dungeons.Select(DungeonManager.Instance.Of).FirstOrDefault(dungeon =>
        DataHandler.IsOpenDungeon(dungeon.Mode) && DataHandler.AvailDgJoin(dungeon.Mode) > 0 && HasGrown(dungeon.Mode) && BestLevel(dungeon) > 0);

    /// <summary>The highest level that he can win; 0 when there is none, so that it is better to come back later.</summary>
    static int BestLevel(Dungeon dungeon) => dungeon.Mode == BattleType.Tower
        ? CanWin(dungeon.Mode, dungeon.Level) ? dungeon.Level : 0
        : Enumerable.Range(1, dungeon.Highest).LastOrDefault(level => CanWin(dungeon.Mode, level));

    static bool CanWin(BattleType mode, int level) => mode switch
    {
        BattleType.Tower => CanBeat(DataHandler.GetTowerHp(level), DataHandler.Tower.timeOut),
        BattleType.GoldDg => DataHandler.GetGoldDgDiff(level) is { } row && CanBeat((row.monsterCount - 1) * row.hpNormal + row.hpBoss, DataHandler.GoldDg.timeOut),
        BattleType.DiaDg => CanBeat(DataHandler.GetDiaDgDiff(level)!.hpBoss, DataHandler.DiaDg.timeOut),
        BattleType.EquipDg => CanBeat(WholeArea(DataHandler.GetEquipDgDiff(level)!), DataHandler.EquipDg.timeOut),
        BattleType.SoulDg => CanBeat(SoulRounds * DataHandler.GetSoulDgDiff(level)!.baseHp, DataHandler.SoulDg.timeOut),
        BattleType.ProteinDg => CanBeat(DataHandler.GetProteinDgDiff(level)!.hpBoss, DataHandler.ProteinDg.timeOut),
        _ => CanBeat(DataHandler.GetRelicDgDiff(level)!.hpBoss, DataHandler.RelicDg.timeOut),
    };

    /// <summary>The monsters of all stages of an area.</summary>
    static BigInteger WholeArea(dEquipDgDiff level) => level.monsterCount
        * Enumerable.Range(1, DataHandler.Const.maxStage).Aggregate(BigInteger.Zero, (sum, stage) => sum + DataHandler.GetEquipDgHp(level.diff, stage));

    static IEnumerator Fight(Dungeon dungeon)
    {
        Main.DungeonOnOff(true);
        yield return new WaitForSeconds(OpeningTime);
        DungeonManager.Instance.OpenPanel(dungeon.Mode);
        yield return new WaitForSeconds(OpeningTime);
        var level = BestLevel(dungeon);
        if (dungeon.Mode != BattleType.Tower)
        {
            yield return Choose(level);
        }
        if (dungeon.HasSkip && dungeon.CanSkip && level <= dungeon.Play.clearDiff)
        {
            DungeonManager.Instance.Skip();
        }
        else
        {
            DungeonManager.Instance.Try();
        }
        var lost = dungeon.Play.failCount;
        yield return ComeHome(() => DungeonManager.Instance.IsReporting);
        if (dungeon.Play.failCount > lost)
        {
            Remember(dungeon.Mode);
        }
    }

    /// <summary>Holds the arrow that leads to a level.</summary>
    static IEnumerator Choose(int level)
    {
        if (Scenes.Find<LevelPicker>() is not { } picker || picker.Level == level)
        {
            yield break;
        }
        picker.Run(Math.Sign(level - picker.Level));
        yield return new WaitUntil(() => picker.Level == level || !picker.IsActive);
        picker.Stop();
    }
}
