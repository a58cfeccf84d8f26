namespace SpiltInk;

/// <summary>What quests ask for, what opens features, and lists of grades.</summary>
public static partial class FormatString
{
    /// <summary>A stage as a target is its area times this, plus its number.</summary>
    const int AreaFactor = 100;
    const int GradeCount = 6;

    public static string ConditionTitleText(eQuestType questtype, eCondition condition)
    {
        var shown = (condition, questtype) switch
        {
            (eCondition.QuestComplete, eQuestType.Daily) => eCondition.CompDailyQuest,
            (eCondition.QuestComplete, eQuestType.Weekly) => eCondition.CompWeeklyQuest,
            _ => condition,
        };
        return LocalizationText.GetText($"condtitle_{(int)shown:000000}");
    }

    /// <summary>The condition with its target and the progress, which never shows above the target.</summary>
    public static string ConditionMissionText(eCondition condition, int condvalue, int curvalue)
    {
        var key = $"cond_{(int)condition:000000}";
        return condition switch
        {
            eCondition.Peerage => Text(key, DataHandler.GetPeerageName(condvalue)),
            eCondition.StageClear => Text(key, condvalue / AreaFactor, condvalue % AreaFactor),
            _ => Text(key, condvalue, Math.Min(condvalue, curvalue)),
        };
    }

    /// <summary>Where on the stage road and with which rank something opens; what is 0 isn't asked for.</summary>
    public static string GetOpenCondition(int iarea, int istage, int ipeerage)
    {
        var text = "";
        if (iarea > 0)
        {
            var map = MapName(DataHandler.GetAreaMapTheme(iarea));
            text = istage < 1 ? Text("cond_open_area", map, iarea) : Text("cond_open_stage", map, iarea, istage);
        }

        if (ipeerage > 0)
        {
            text = CombineStringWithBreakLine(text, Text("cond_open_peerage", DataHandler.GetPeerageName(ipeerage)));
        }

        return text.Length > 0 ? text : "-";
    }

    public static string GetOpenConditionDg(int iarea, int ipeerage) => ipeerage < 1
        ? Text("dungeon_openarea", iarea)
        : Text("dungeon_open", iarea, DataHandler.GetPeerageName(ipeerage));

    public static string GradeListComma(fRangeGrade grades) =>
        grades == fRangeGrade.All ? LocalizationText.GetText("gacharate_gradeall") : GradeNames(grades, ", ");

    /// <summary>The grades for a narrow place: long lists are told by one word.</summary>
    public static string GradeListSlash(fRangeGrade grades) => grades switch
    {
        fRangeGrade.All => LocalizationText.GetText("gacharate_gradeall"),
        fRangeGrade.Etc4_1 or fRangeGrade.Etc4_2 or fRangeGrade.Etc4_3 or fRangeGrade.Etc5_1 or fRangeGrade.Etc5_2 =>
            LocalizationText.GetText("gacharate_gradeetc"),
        _ => GradeNames(grades, " / "),
    };

    static string GradeNames(fRangeGrade grades, string separator) =>
        string.Join(separator, Enumerable.Range(1, GradeCount)
            .Where(grade => (grades & (fRangeGrade)(1 << (grade - 1))) != 0)
            .Select(grade => LocalizationText.GetText($"tier_{grade}")));

    static string MapName(int theme) => LocalizationText.GetText(theme switch
    {
        2 => "map_hell",
        3 => "map_purgatory",
        _ => "map_europe",
    });
}
