namespace SpiltInk;

/// <summary>Levels of skills and muscles, and what awakenings ask for and give.</summary>
public static partial class FormatString
{
    const string LevelColor = "<color=#FFDE27>";
    const string MissingColor = "<color=#FF5050>";
    const string ReachedColor = "<color=#C3C3C3>";
    const string EffectColor = "<color=#C3FF50>";
    const string OpenColor = "<color=#FFE66F>";
    const string ColorEnd = "</color>";

    public static string GetSkillLv(int key, int level) => NameWithLevel(DataHandler.GetSkillName(key), $"Lv.{level}");

    public static string GetSkillLvColor(int key, int level) =>
        NameWithLevel(DataHandler.GetSkillName(key), $"{LevelColor}Lv.{level}{ColorEnd}");

    public static string GetMuscleLv(int key, int level) => NameWithLevel(DataHandler.GetMuscleName(key), $"Lv.{level}");

    public static string GetMuscleLvColor(int key, int level) =>
        NameWithLevel(DataHandler.GetMuscleName(key), $"{LevelColor}Lv.{level}{ColorEnd}");

    /// <summary>What a muscle gives at the level, and what it will give at the next one.</summary>
    public static string GetMuscleValueColor(dMuscle row, int level)
    {
        var now = MuscleValue(row, level);
        return level < row.maxLv ? $"{now} → <color={Tints.Next}>{MuscleValue(row, level + 1)}{ColorEnd}" : now;
    }

    /// <summary>The muscle levels that an awakening asks for, and how many are reached.</summary>
    public static string GetAwakenWantMuscleColor(int key)
    {
        var wanted = DataHandler.GetAwankenWantMuscleValue(key);
        var reached = Math.Min(wanted, DataHandler.GetAllMuscleLevel());
        var color = reached < wanted ? MissingColor : ReachedColor;
        return $"{LocalizationText.GetText("rein_musclereinforce")}\n{color}Lv. {reached}/{wanted}{ColorEnd}";
    }

    /// <summary>How many times the attack of the awakening before it this one gives.</summary>
    public static string GetAwakenMuscleEffectColor(int key)
    {
        if (DataHandler.GetAwankenAbilityType(key) != eEffectType.AtkBuff)
        {
            return EffectColor + ColorEnd;
        }

        return EffectColor + Text("awake_effect", AwakenTimes(key)) + ColorEnd;
    }

    /// <summary>By what an awakening multiplies the attack that the one before it has left.</summary>
    public static BigInteger AwakenTimes(int key)
    {
        var times = DataHandler.GetAwankenAbilityValue(key) / dConst.RateMax;
        return key > IdPreset.Awaken_Awaken1 ? times / BigInteger.Max(1, DataHandler.GetAwankenAbilityValue(key - 1) / dConst.RateMax) : times;
    }

    /// <summary>The map and the area within it that open an awakening.</summary>
    public static string GetAwakenOpenColor(int key)
    {
        var area = DataHandler.GetAwankenOpenArea(key);
        var theme = DataHandler.GetAreaMapTheme(area);
        var place = theme > 1 ? area - DataHandler.GetAreaMapThemePreviousStageCount(area) : area;
        return OpenColor + Text("awake_unlock", MapName(theme), place) + ColorEnd;
    }

    /// <summary>The names of a group's relics, one a line.</summary>
    public static string GetRelicListByGroup(int igroup) =>
        string.Join('\n', DataHandler.Relics.Where(row => row.group == igroup).Select(row => LocalizationText.GetText(row.name)));

    /// <summary>Factors as percents, bonuses with a sign.</summary>
    static string MuscleValue(dMuscle row, int level)
    {
        var value = MuscleRules.Value(row, level);
        return row.abilityId switch
        {
            eEffectType.BaseAtk => Fill("+{0:#,0}", value),
            eEffectType.GoldBuff or eEffectType.CriticalPower => $"+{ToFloatPer1(value)}",
            _ => ToFloatPer1(value),
        };
    }

    static string NameWithLevel(string? name, string level) =>
        name == null ? "" : $"{LocalizationText.GetText(name)} {level}";
}
