namespace SpiltInk;

/// <summary>The player's place on the stage road, and the tutorial step.</summary>
public static partial class DataHandler
{
    /// <summary>Records the current stage as cleared and moves to the next one.</summary>
    public static void GoToNextStage()
    {
        if (StageRules.Clear(PlayData, Const))
        {
            SavePlayData();
            News.Tell(Topic.Road);
        }
    }

    public static void GoToStage(int iarea, int istage, int icleararea, int iclearstage)
    {
        (PlayData.area, PlayData.stage) = (iarea, istage);
        (PlayData.clearArea, PlayData.clearStage) = (icleararea, iclearstage);
        SavePlayData();
        News.Tell(Topic.Road);
    }

    public static int GetArea() => PlayData.area;

    public static int GetStage() => PlayData.stage;

    public static int GetClearArea() => PlayData.clearArea;

    public static int GetClearStage() => PlayData.clearStage;

    /// <summary>Number of areas in the themes before the area's own.</summary>
    public static int GetAreaMapThemePreviousStageCount(int iarea) =>
        AreaOf(iarea) is { } row ? GetMapThemePreviousStageCount(row.themeArea) : 0;

    /// <summary>Place of the current area within its theme, from 1.</summary>
    public static int GetAreaOnTheme() => PlayData.area - GetAreaMapThemePreviousStageCount(PlayData.area);

    public static bool IsClearAreaStage(int iarea, int istage) => StageRules.IsCleared(PlayData, iarea, istage);

    /// <summary>True for cleared stages and the one after the furthest cleared.</summary>
    public static bool IsEnterAreaStage(int iarea, int istage) => StageRules.IsReached(PlayData, Const, iarea, istage);

    public static bool IsClearTheme(int itheme) =>
        itheme >= 1 && itheme <= AreaTheme.Count && IsClearAreaStage(AreaTheme[itheme - 1], Const.maxStage);

    public static bool IsEnterTheme(int itheme) =>
        itheme <= AreaTheme.Count && IsEnterAreaStage(itheme <= 1 ? 1 : AreaTheme[itheme - 2] + 1, 0);

    public static int GetTutorialGrade() => PlayData.tutorial;

    public static void ClearTutorial(int tutorial)
    {
        PlayData.tutorial = tutorial;
        SavePlayData();
    }
}
