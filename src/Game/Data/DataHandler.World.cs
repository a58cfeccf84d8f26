namespace SpiltInk;

/// <summary>Look-ups of areas, stages, backgrounds, monsters and cartoons.</summary>
public static partial class DataHandler
{
    public static string GetAreaName(int iarea) => "";

    public static string GetStageName(int iarea, int istage, bool bboss) => "";

    public static string GetBossDesc(int iarea, int istage) => "";

    public static string[] GetBossDescs(int iarea, int istage) => [];

    public static string[] GetBossClears(int iarea, int istage) => [];

    public static string GetMonsterName(int key) => "";

    public static string GetMonsterDesc(int key) => "";

    public static string GetMonsterPath(int key) => "";

    /// <summary>Background id of an area; 0 asks for the current one.</summary>
    public static int GetAreaBg(int iarea) => 0;

    /// <summary>Draws the size of a wave.</summary>
    public static int GetAreaMonsterCount(int iarea) => 0;

    public static int GetAreaMapTheme(int iarea) => 0;

    /// <summary>Number of areas in the area's theme.</summary>
    public static int GetAreaMapThemeStageCount(int iarea) => 0;

    public static int GetMapThemePreviousStageCount(int itheme) => 0;

    public static (int theme, int num) GetThemeArea(int iarea) => default;

    public static int GetAreaByThemeNum(int itheme, int inum) => 0;

    /// <summary>A stage row; here the stage counts from 0.</summary>
    public static dStage? GetStage(int area, int stage) => null;

    /// <summary>The stage after the best cleared one.</summary>
    public static (int area, int stage) GetBestAreaStage() => default;

    public static BigInteger GetMonsterHp(bool bboss) => 0;

    public static BigInteger GetMonsterHp(int iarea, int istage, bool bboss) => 0;

    public static BigInteger GetMonsterGold(bool bboss) => 0;

    public static BigInteger GetMonsterGold(int iarea, int istage, bool bboss) => 0;

    public static int GetMonsterKey(bool bboss) => 0;

    public static int GetMonsterKey(int iarea, int istage, bool bboss) => 0;

    public static dBackground[] GetBgs() => Bgs;

    public static dBackground? GetBgByIndex(int index) => null;

    public static dBackground GetBg(int key) => null!;

    public static string GetBgPath(int key) => "";

    /// <summary>Asset address of a background.</summary>
    public static string GetBgSTO(int key) => "";

    public static void LoadCartoon(dCartoon[]? datas)
    {
    }

    public static int GetCartoonCount(int itheme) => 0;

    public static dCartoon? GetCartoonByThemeIndex(int itheme, int index) => null;

    public static dCartoon? GetCartoonByThemeNum(int itheme, int inum) => null;

    public static dCartoon? GetCartoonByArea(int iarea) => null;
}
