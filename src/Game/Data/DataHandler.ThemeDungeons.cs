namespace SpiltInk;

/// <summary>Theme dungeons and raid stages.</summary>
public static partial class DataHandler
{
    public static void LoadThemeDg(dThemeDg[]? datas, cThemeDgPlay[]? playdatas)
    {
    }

    public static void UpdateThemeDgPlay(cThemeDgPlay playdata)
    {
    }

    public static dThemeDg[] GetThemeDgs() => ThemeDgs;

    public static dThemeDg? GetThemeDg(int key) => null;

    public static dThemeDg? GetThemeDgByIndex(int index) => null;

    public static cThemeDgPlay? GetThemeDgPlay(int key) => null;

    public static cThemeDgPlay? GetThemeDgPlayByIndex(int index) => null;

    public static void SetThemeDgRewardGet(int key, int rewindex, bool bget)
    {
    }

    public static void LoadRaidStage(dPveDiff[]? datas)
    {
    }

    public static void LoadRaidPlay(cPvePlay? data)
    {
    }

    public static dPveDiff[] GetRaidDiffs() => RaidDiff;

    public static dPveDiff? GetRaidDiff(int diff) => null;

    public static dPveDiff? GetRaidDiffByIndex(int index) => null;

    public static int GetRaidBoss(int diff) => 0;

    public static int GetRaidBossByIndex(int index) => 0;

    public static int GetRaidStageMaxCount() => 0;
}
