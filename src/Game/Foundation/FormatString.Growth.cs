/*
 * Declares the texts for skill and muscle levels, effects, conditions, grades and relic groups, as
 * static methods that share no state and don't call one another, so they may be called in any
 * order.
 */
namespace SpiltInk;

/// <summary>Levels, effects, conditions and grades.</summary>
public static partial class FormatString
{
    public static string GetSkillLv(int key, int level) => "";

    public static string GetSkillLvColor(int key, int level) => "";

    public static string GetMuscleLv(int key, int level) => "";

    public static string GetMuscleLvColor(int key, int level) => "";

    public static string GetAwakenWantMuscleColor(int key) => "";

    public static string GetAwakenMuscleEffectColor(int key) => "";

    public static string GetAwakenOpenColor(int key) => "";

    public static string EffectText(eEffectType efctype, long value) => "";

    public static string EffectTextNextValueOnly(eEffectType efctype, long value) => "";

    public static string EffectPeerage(Dictionary<eEffectType, long> dic) => "";

    public static string ConditionTitleText(eQuestType questtype, eCondition condition) => "";

    /// <summary>
    /// Both numbers are ints, so the compiler won't notice them swapped: the condition's value
    /// comes before the current one.
    /// </summary>
    public static string ConditionMissionText(eCondition condition, int condvalue, int curvalue) => "";

    public static string GetOpenCondition(int iarea, int istage, int ipeerage) => "";

    /// <summary>
    /// Takes no stage, unlike GetOpenCondition, so the second number here is the peerage.
    /// </summary>
    public static string GetOpenConditionDg(int iarea, int ipeerage) => "";

    public static string GradeListComma(fRangeGrade grades) => "";

    public static string GradeListSlash(fRangeGrade grades) => "";

    public static string GetRelicListByGroup(int igroup) => "";
}
