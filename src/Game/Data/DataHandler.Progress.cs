namespace SpiltInk;

/// <summary>The player's place on the stage road, the tutorial step and the companion party.</summary>
public static partial class DataHandler
{
    /// <summary>Records the current stage as cleared and moves to the next one.</summary>
    public static void GoToNextStage()
    {
    }

    public static void GoToStage(int iarea, int istage, int icleararea, int iclearstage)
    {
    }

    public static int GetArea() => 0;

    public static int GetStage() => 0;

    public static int GetClearArea() => 0;

    public static int GetClearStage() => 0;

    /// <summary>Number of areas in the themes before the area's own.</summary>
    public static int GetAreaMapThemePreviousStageCount(int iarea) => 0;

    /// <summary>Place of the current area within its theme, from 1.</summary>
    public static int GetAreaOnTheme() => 0;

    public static bool IsClearAreaStage(int iarea, int istage) => false;

    /// <summary>True for cleared stages and the one after the furthest cleared.</summary>
    public static bool IsEnterAreaStage(int iarea, int istage) => false;

    public static bool IsClearTheme(int itheme) => false;

    public static bool IsEnterTheme(int itheme) => false;

    public static int GetTutorialGrade() => 0;

    public static void ClearTutorial(int tutorial)
    {
    }

    /// <summary>Three companion ids in slot order; an empty slot holds -1.</summary>
    public static int[] GetComradeParty() => [];

    public static int[] GetComradeParty(int index) => [];

    public static bool IsComradePartyIn(int key) => false;

    public static bool SetComradeParty(int key, int slotindex) => false;
}
