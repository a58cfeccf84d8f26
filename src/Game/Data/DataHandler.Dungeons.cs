/*
 * Gives each of the gold, diamond, equipment, soul, protein and relic dungeons the same services:
 * load the table, look up a difficulty, report progress, give monster health and save the player's
 * record. Difficulty d is row d - 1 of the dungeon's diffs. Progress combines clearDiff from the
 * play record with the length of the table, so both must be in place before it is asked for. The
 * saves share one topic, so a listener learns that some dungeon changed but not which.
 */
namespace SpiltInk;

/// <summary>The six dungeons. Difficulties count from 1.</summary>
public static partial class DataHandler
{
    /// <summary>
    /// Answered for a difficulty without a row, so callers get a huge health instead of null or 0.
    /// The gold dungeon answers with HighestUnknownHp instead.
    /// </summary>
    const int HighUnknownHp = 99999999;

    public static void SaveGoldDgPlay()
    {
        // Without a record nothing is written, yet the listeners are still told.
        GoldDgPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    /// <summary>
    /// Null keeps the present table, unlike LoadCostume, which empties its own.
    /// </summary>
    public static void LoadGoldDg(dGoldDg? data) => GoldDg = data ?? GoldDg;

    public static dGoldDgDiff[] GetGoldDgDiffs() => GoldDg.diffs;

    /// <summary>
    /// Difficulty 1 is row 0 and difficulty 3 is row 2.
    /// </summary>
    public static dGoldDgDiff? GetGoldDgDiff(int diff) => GoldDg.diffs.At(diff - 1);

    public static int GetLastClearGoldDg() => LastCleared(GoldDgPlay, GoldDg.diffs);

    public static int GetLastAvailGoldDg() => LastAvailable(GoldDgPlay, GoldDg.diffs);

    public static BigInteger GetGoldDgHp(int diff, bool bboss) =>
        GetGoldDgDiff(diff) is { } row ? (bboss ? row.hpBoss : row.hpNormal) : HighestUnknownHp;

    public static void SaveDiaDgPlay()
    {
        DiaDgPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    public static void LoadDiaDg(dDiaDg? data) => DiaDg = data ?? DiaDg;

    public static dDiaDgDiff[] GetDiaDgDiffs() => DiaDg.diffs;

    public static dDiaDgDiff? GetDiaDgDiff(int diff) => DiaDg.diffs.At(diff - 1);

    public static int GetLastClearDiaDg() => LastCleared(DiaDgPlay, DiaDg.diffs);

    public static int GetLastAvailDiaDg() => LastAvailable(DiaDgPlay, DiaDg.diffs);

    /// <summary>
    /// A missing row makes the whole expression null, and the fallback then applies. This dungeon
    /// has only boss health, so no flag is needed to choose.
    /// </summary>
    public static BigInteger GetDiaDgHp(int diff) => GetDiaDgDiff(diff)?.hpBoss ?? HighUnknownHp;

    /// <summary>
    /// The key is a monster's, not a difficulty; the shared monster lookup answers it.
    /// </summary>
    public static string GetDiaMonsterPath(int key) => GetMonsterPath(key);

    public static void SaveEquipDgPlay()
    {
        EquipDgPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    public static void LoadEquipDg(dEquipDg? data) => EquipDg = data ?? EquipDg;

    public static dEquipDgDiff[] GetEquipDgDiffs() => EquipDg.diffs;

    public static dEquipDgDiff? GetEquipDgDiff(int diff) => EquipDg.diffs.At(diff - 1);

    public static int GetLastClearEquipDg() => LastCleared(EquipDgPlay, EquipDg.diffs);

    public static int GetLastAvailEquipDg() => LastAvailable(EquipDgPlay, EquipDg.diffs);

    /// <summary>The monsters are those of an area's stages.</summary>
    public static BigInteger GetEquipDgHp(int diff, int istage) =>
        GetEquipDgDiff(diff) is { } row ? GetMonsterHp(row.monsterArea, istage, false) : HighUnknownHp;

    public static void SaveSoulDgPlay()
    {
        SoulDgPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    /// <summary>
    /// The new table needs at least one difficulty, since GetSoulDgBaseHp falls back to its last
    /// row.
    /// </summary>
    public static void LoadSoulDg(dSoulDg? data) => SoulDg = data ?? SoulDg;

    public static dSoulDgDiff[] GetSoulDgDiffs() => SoulDg.diffs;

    public static dSoulDgDiff? GetSoulDgDiff(int diff) => SoulDg.diffs.At(diff - 1);

    public static int GetLastClearSoulDg() => LastCleared(SoulDgPlay, SoulDg.diffs);

    public static int GetLastAvailSoulDg() => LastAvailable(SoulDgPlay, SoulDg.diffs);

    /// <summary>Difficulties outside the table are as hard as its last one.</summary>
    public static BigInteger GetSoulDgBaseHp(int diff) => (GetSoulDgDiff(diff) ?? SoulDg.diffs[^1]).baseHp;

    public static dSoulDg GetSoulDg() => SoulDg;

    /// <summary>
    /// Has no fallback to the last row as the health does: a difficulty outside the table pays 0.
    /// </summary>
    public static long GetSoulReward(int diff) => GetSoulDgDiff(diff)?.rewardValue ?? 0;

    public static void SaveProteinDgPlay()
    {
        ProteinDgPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    public static void LoadProteinDg(dProteinDg? data) => ProteinDg = data ?? ProteinDg;

    public static dProteinDgDiff[] GetProteinDgDiffs() => ProteinDg.diffs;

    /// <summary>
    /// Difficulties below 1 are raised to 1, so 0 and -3 both give the first row.
    /// </summary>
    public static dProteinDgDiff? GetProteinDgDiff(int diff) => ProteinDg.diffs.At(Math.Max(1, diff) - 1);

    public static int GetLastClearProteinDg() => LastCleared(ProteinDgPlay, ProteinDg.diffs);

    /// <summary>
    /// Reads the table directly, because GetProteinDgDiff would turn difficulty 0 into 1 and give
    /// the first row's health.
    /// </summary>
    public static BigInteger GetProteinDgHp(int diff) => ProteinDg.diffs.At(diff - 1)?.hpBoss ?? HighUnknownHp;

    public static string GetProteinMonsterPath(int key) => GetMonsterPath(key);

    public static void SaveRelicDgPlay()
    {
        RelicDgPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    public static void LoadRelicDg(dRelicDg? data) => RelicDg = data ?? RelicDg;

    public static dRelicDgDiff[] GetRelicDgDiffs() => RelicDg.diffs;

    public static dRelicDgDiff? GetRelicDgDiff(int diff) => RelicDg.diffs.At(diff - 1);

    public static int GetLastClearRelicDg() => LastCleared(RelicDgPlay, RelicDg.diffs);

    public static int GetLastAvailRelicDg() => LastAvailable(RelicDgPlay, RelicDg.diffs);

    public static BigInteger GetRelicDgHp(int diff) => GetRelicDgDiff(diff)?.hpBoss ?? HighUnknownHp;

    public static string GetRelicMonsterPath(int key) => GetMonsterPath(key);

    /// <summary>
    /// Typed as Array so that the differing row types of the dungeons fit one helper; only the
    /// length is used.
    /// </summary>
    static int LastCleared(cDgPlay play, Array levels) => DungeonRules.LastCleared(play.clearDiff, levels.Length);

    static int LastAvailable(cDgPlay play, Array levels) => DungeonRules.LastAvailable(play.clearDiff, levels.Length);
}
