namespace SpiltInk;

/// <summary>Look-ups of areas, stages, backgrounds and monsters.</summary>
public static partial class DataHandler
{
    const int UnknownHp = 999999999;
    const int UnknownMonster = IdPreset.Monster + 1;

    public static string GetAreaName(int iarea) => LocalizationText.GetText($"area{iarea:000}");

    public static string GetStageName(int iarea, int istage, bool bboss) =>
        FormatString.Text(bboss ? "stage_boss" : "stage_name", iarea, istage);

    public static string GetBossDesc(int iarea, int istage) => LocalizationText.GetText($"bossdesc{iarea:000}_{istage:00}");

    public static string[] GetBossDescs(int iarea, int istage) => GetBossDesc(iarea, istage).Split('\n');

    public static string[] GetBossClears(int iarea, int istage) =>
        LocalizationText.GetText($"bossclear{iarea:000}_{istage:00}").Split('\n');

    public static string GetMonsterName(int key) => MonsterOrFirst(key) is { } row ? LocalizationText.GetText(row.name) : "";

    public static string GetMonsterDesc(int key) =>
        MonsterOrFirst(key) is { } row ? LocalizationText.GetText(row.name.Replace("_name", "_desc")) : "";

    public static string GetMonsterPath(int key) => MonsterOrFirst(key)?.path ?? "";

    /// <summary>Background id of an area; 0 asks for the current one.</summary>
    public static int GetAreaBg(int iarea) => AreaOf(iarea == 0 ? PlayData.area : iarea)?.bgId ?? 0;

    /// <summary>Draws the size of a wave.</summary>
    public static int GetAreaMonsterCount(int iarea) => AreaOf(iarea) is { } row ? StageRules.DrawWaveSize(row, Time.Random) : 1;

    public static int GetAreaMapTheme(int iarea) => AreaOf(iarea)?.themeArea ?? 1;

    /// <summary>Number of areas in the area's theme.</summary>
    public static int GetAreaMapThemeStageCount(int iarea)
    {
        var count = 0;
        if (AreaOf(iarea) is { } area)
        {
            foreach (var other in Areas.Values)
            {
                count += other.themeArea == area.themeArea ? 1 : 0;
            }
        }

        return count;
    }

    /// <summary>Number of areas before the theme.</summary>
    public static int GetMapThemePreviousStageCount(int itheme)
    {
        var count = 0;
        while (count < Areas.Count && GetAreaMapTheme(count + 1) < itheme)
        {
            count++;
        }

        return count;
    }

    /// <summary>An area's theme and its place in it; an area past the last theme has theme 0.</summary>
    public static (int theme, int num) GetThemeArea(int iarea)
    {
        var previousLast = 0;
        for (var i = 0; i < AreaTheme.Count; i++)
        {
            if (AreaTheme[i] >= iarea)
            {
                return (i + 1, iarea - previousLast);
            }

            previousLast = AreaTheme[i];
        }

        return (0, iarea);
    }

    public static int GetAreaByThemeNum(int itheme, int inum)
    {
        if (itheme < 0 || inum <= 0 || itheme > AreaTheme.Count)
        {
            return 0;
        }

        return itheme <= 1 ? inum : inum + AreaTheme[itheme - 2];
    }

    /// <summary>A stage row; here the stage counts from 0.</summary>
    public static dStage? GetStage(int area, int stage) => StageOf(area, stage + 1);

    /// <summary>The stage after the best cleared one.</summary>
    public static (int area, int stage) GetBestAreaStage() => StageRules.Best(PlayData, Const);

    public static BigInteger GetMonsterHp(bool bboss) => GetMonsterHp(PlayData.area, PlayData.stage, bboss);

    public static BigInteger GetMonsterHp(int iarea, int istage, bool bboss) =>
        StageOf(iarea, istage) is { } row ? (bboss ? row.hpBoss : row.hpNormal) : UnknownHp;

    public static BigInteger GetMonsterGold(bool bboss) => GetMonsterGold(PlayData.area, PlayData.stage, bboss);

    public static BigInteger GetMonsterGold(int iarea, int istage, bool bboss)
    {
        var row = StageOf(Math.Max(1, iarea), Math.Max(1, istage));
        var rewards = bboss ? row?.rewardsBoss : row?.rewardsNormal;
        return rewards?.At(0)?.value ?? 0;
    }

    public static int GetMonsterKey(bool bboss) => GetMonsterKey(PlayData.area, PlayData.stage, bboss);

    public static int GetMonsterKey(int iarea, int istage, bool bboss) =>
        StageOf(iarea, istage) is { } row ? (bboss ? row.monsterBoss : row.monsterNormal) : UnknownMonster;

    public static dBackground[] GetBgs() => Bgs;

    public static dBackground? GetBgByIndex(int index) => Bgs.At(index);

    /// <summary>The background of an id, or the first one.</summary>
    public static dBackground GetBg(int key) => Bgs.Of(BgIds, key) ?? Bgs[0];

    public static string GetBgPath(int key) => GetBg(key).path;

    /// <summary>Asset address of a background.</summary>
    public static string GetBgSTO(int key) => $"BG/{GetBgPath(key)}";

    static dArea? AreaOf(int area) => Areas.GetValueOrDefault(area);

    static dStage? StageOf(int area, int stage) => Stages.GetValueOrDefault(area)?.GetValueOrDefault(stage);

    static dMonster? MonsterOrFirst(int key)
    {
        if (Monsters.TryGetValue(key, out var row))
        {
            return row;
        }

        foreach (var first in Monsters.Values)
        {
            return first;
        }

        return null;
    }
}
