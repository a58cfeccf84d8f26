namespace SpiltInk;

/// <summary>Companions and their parties in words.</summary>
public static partial class FormatString
{
    /// <summary>The player's own name for a party, or its number.</summary>
    public static string PartyName(int index) => PartyName(DataHandler.ComradePresetPlay.At(index)?.name, index);

    public static string PartyName(string? name, int index) => string.IsNullOrWhiteSpace(name) ? Text("all_presetnum", index + 1) : name;

    /// <summary>What opens a place of the party, counted from 0.</summary>
    public static string PlaceCondition(int place)
    {
        var title = DataHandler.GetPeerageName(DataHandler.Const.partyOpenPeerages[place]);
        return Text("party_open", DataHandler.Const.partyOpenAreas[place], title == null ? "" : Text("party_title", title)).Trim();
    }

    /// <summary>What a companion does when he comes, at a level.</summary>
    public static string ComradeTrick(dComrade comrade, int level)
    {
        if (DataHandler.GetComradeSkill(comrade.id) is not { } skill)
        {
            return "";
        }
        var (text, value) = ($"comrade_ability_active_{KindOf(skill)}", ValueOf(comrade, skill, level));
        return skill.abilityId == eEffectType.ComradeAtk
            ? Text(text, value, skill.attackRange, skill.attackRepeat, skill.reuseTime)
            : Text(text, (int)ComradeRules.Duration(comrade, skill, level), value, skill.reuseTime);
    }

    /// <summary>What a companion gives as long as he stands in the party, at a level.</summary>
    public static string ComradeHabit(dComrade comrade, int level) =>
        DataHandler.GetComradePassiveSkill(comrade.id) is { } skill ? Text($"comrade_ability_passive_{KindOf(skill)}", ValueOf(comrade, skill, level)) : "";

    /// <summary>Two digits, by which the texts of a kind of effect are named.</summary>
    static string KindOf(dComradeSkill skill) => Fill("{0:00}", (int)skill.abilityId % 100);

    static long ValueOf(dComrade comrade, dComradeSkill skill, int level) => ComradeRules.Value(comrade, skill, level) / dConst.RateDivideInt;
}
