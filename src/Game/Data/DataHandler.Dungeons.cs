namespace SpiltInk;

/// <summary>The tower and the six dungeons. Difficulties count from 1.</summary>
public static partial class DataHandler
{
    public static void SaveTowerPlay()
    {
    }

    public static void LoadTower(dTower? data)
    {
    }

    public static dTowerDiff[] GetTowerDiffs() => [];

    public static dTowerDiff? GetTowerDiff(int diff) => null;

    public static BigInteger GetTowerHp(int diff) => 0;

    public static dTowerDiff? GetTowerDiffByIndex(int index) => null;

    public static int GetTowerMonsterKey(int diff) => 0;

    public static string GetTowerMonsterPath(int diff) => "";

    public static eGoods GetTowerRewardType(int diff) => default;

    public static BigInteger GetTowerReward(int diff) => 0;

    public static void SaveGoldDgPlay()
    {
    }

    public static void LoadGoldDg(dGoldDg? data)
    {
    }

    public static dGoldDgDiff[] GetGoldDgDiffs() => [];

    public static dGoldDgDiff? GetGoldDgDiff(int diff) => null;

    public static int GetLastClearGoldDg() => 0;

    public static int GetLastAvailGoldDg() => 0;

    public static BigInteger GetGoldDgHp(int diff, bool bboss) => 0;

    public static void SaveDiaDgPlay()
    {
    }

    public static void LoadDiaDg(dDiaDg? data)
    {
    }

    public static dDiaDgDiff[] GetDiaDgDiffs() => [];

    public static dDiaDgDiff? GetDiaDgDiff(int diff) => null;

    public static int GetLastClearDiaDg() => 0;

    public static int GetLastAvailDiaDg() => 0;

    public static BigInteger GetDiaDgHp(int diff) => 0;

    public static string GetDiaMonsterPath(int key) => "";

    public static void SaveEquipDgPlay()
    {
    }

    public static void LoadEquipDg(dEquipDg? data)
    {
    }

    public static dEquipDgDiff[] GetEquipDgDiffs() => [];

    public static dEquipDgDiff? GetEquipDgDiff(int diff) => null;

    public static int GetLastClearEquipDg() => 0;

    public static int GetLastAvailEquipDg() => 0;

    public static BigInteger GetEquipDgHp(int diff, int istage) => 0;

    public static void SaveSoulDgPlay()
    {
    }

    public static void LoadSoulDg(dSoulDg? data)
    {
    }

    public static dSoulDgDiff[] GetSoulDgDiffs() => [];

    public static dSoulDgDiff? GetSoulDgDiff(int diff) => null;

    public static int GetLastClearSoulDg() => 0;

    public static int GetLastAvailSoulDg() => 0;

    public static BigInteger GetSoulDgBaseHp(int diff) => 0;

    public static dSoulDg GetSoulDg() => SoulDg;

    public static long GetSoulReward(int diff) => 0;

    public static void SaveProteinDgPlay()
    {
    }

    public static void LoadProteinDg(dProteinDg? data)
    {
    }

    public static dProteinDgDiff[] GetProteinDgDiffs() => [];

    public static dProteinDgDiff? GetProteinDgDiff(int diff) => null;

    public static int GetLastClearProteinDg() => 0;

    public static BigInteger GetProteinDgHp(int diff) => 0;

    public static string GetProteinMonsterPath(int key) => "";

    public static void SaveRelicDgPlay()
    {
    }

    public static void LoadRelicDg(dRelicDg? data)
    {
    }

    public static dRelicDgDiff[] GetRelicDgDiffs() => [];

    public static dRelicDgDiff? GetRelicDgDiff(int diff) => null;

    public static int GetLastClearRelicDg() => 0;

    public static int GetLastAvailRelicDg() => 0;

    public static BigInteger GetRelicDgHp(int diff) => 0;

    public static string GetRelicMonsterPath(int key) => "";
}
