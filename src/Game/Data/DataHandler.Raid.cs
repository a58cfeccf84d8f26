namespace SpiltInk;

/// <summary>The raid's difficulties, which count from 1, and the player's raids.</summary>
public static partial class DataHandler
{
    public static void LoadRaidStage(dPveDiff[]? datas) => RaidDiff = datas ?? [];

    public static void LoadRaidPlay(cPvePlay? data)
    {
        PlayRaid = data ?? PlayRaid;
        News.Tell(Topic.Versus);
    }

    public static dPveDiff[] GetRaidDiffs() => RaidDiff;

    public static dPveDiff? GetRaidDiff(int diff) => RaidDiff.At(diff - 1);

    public static dPveDiff? GetRaidDiffByIndex(int index) => RaidDiff.At(index);

    /// <summary>Monster id of a difficulty's boss; 0 for none.</summary>
    public static int GetRaidBoss(int diff) => GetRaidBossByIndex(diff - 1);

    public static int GetRaidBossByIndex(int index) => RaidDiff.At(index)?.monsterBoss ?? 0;

    public static int GetRaidStageMaxCount() => RaidDiff.Length;
}
