namespace SpiltInk;

/// <summary>The tower. Its floors count from 1.</summary>
public static partial class DataHandler
{
    const long HighestUnknownHp = 999999999999;

    public static void SaveTowerPlay()
    {
        TowerPlay?.Save();
        News.Tell(Topic.Dungeons);
    }

    public static void LoadTower(dTower? data) => Tower = data ?? Tower;

    public static dTowerDiff[] GetTowerDiffs() => Tower.diffs;

    public static dTowerDiff? GetTowerDiff(int diff) => Tower.diffs.At(diff - 1);

    public static dTowerDiff? GetTowerDiffByIndex(int index) => Tower.diffs.At(index);

    public static BigInteger GetTowerHp(int diff) => GetTowerDiff(diff)?.hpBoss ?? HighestUnknownHp;

    public static int GetTowerMonsterKey(int diff) =>
        GetTowerDiff(diff)?.monsterBoss ?? MonsterOrFirst(IdPreset.None)?.id ?? IdPreset.None;

    public static string GetTowerMonsterPath(int diff) => GetMonsterPath(GetTowerMonsterKey(diff));

    public static eGoods GetTowerRewardType(int diff) => GetTowerDiff(diff)?.rewardType ?? eGoods.None;

    public static BigInteger GetTowerReward(int diff) => GetTowerDiff(diff)?.rewardValue ?? 0;
}
