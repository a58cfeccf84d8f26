namespace SpiltInk;

/// <summary>What effects give, each in its own unit.</summary>
public static partial class FormatString
{
    public static string EffectText(eEffectType efctype, long value)
    {
        if (efctype == eEffectType.None)
        {
            return "";
        }

        var (_, whole, part) = EffectForm(efctype, value);
        return Text($"efc_{(int)efctype:000000}", whole, part);
    }

    /// <summary>The value alone, as what the next level gives.</summary>
    public static string EffectTextNextValueOnly(eEffectType efctype, long value)
    {
        if (efctype == eEffectType.None)
        {
            return "";
        }

        var (format, whole, part) = EffectForm(efctype, value);
        return "→ " + Fill(format, whole, part);
    }

    /// <summary>A line for each effect that gives something; "-" without any.</summary>
    public static string EffectPeerage(Dictionary<eEffectType, long> dic)
    {
        var lines = string.Join('\n', dic.Select(static entry => EffectText(entry.Key, entry.Value)).Where(static line => line.Length > 0));
        return lines.Length > 0 ? lines : "-";
    }

    /// <summary>An effect's name and its value; in every language the value ends the text.</summary>
    public static (string Name, string Value) EffectParts(eEffectType efctype, long value)
    {
        var text = LocalizationText.GetText($"efc_{(int)efctype:000000}");
        var (_, whole, part) = EffectForm(efctype, value);
        var sign = text.IndexOf('{') - 1;
        return sign > 0 ? (text[..sign].TrimEnd(), Fill(text[sign..], whole, part)) : (text, "");
    }

    /// <summary>Most effects are percents: factors as they stand, bonuses with a sign, and small ones with decimals.</summary>
    static (string format, long whole, long part) EffectForm(eEffectType type, long value)
    {
        var percent = value / dConst.RateDivideInt;
        var rest = value % dConst.RateDivideInt;
        return type switch
        {
            eEffectType.AtkBuff
                or (>= eEffectType.Skill1Power and <= eEffectType.Skill5Power)
                or (>= eEffectType.BossDamage and <= eEffectType.DgDamage)
                or eEffectType.SkillAllPower => ("x{0}%", percent, 0),
            eEffectType.CriticalRate or eEffectType.AtkSpeed => ("+{0}.{1:00}%", percent, rest / dConst.RateDivideInt2),
            eEffectType.FeverMaxDec => ("-{0}.{1:0}%", percent, rest / dConst.RateDivideInt1),
            eEffectType.FeverUpInc => ("+{0}.{1:0}%", percent, rest / dConst.RateDivideInt1),
            eEffectType.BaseAtk => ("+{0}", value, 0),
            eEffectType.OfflineReward => ("+{0}", value / HourSeconds, 0),
            _ => ("+{0}%", percent, 0),
        };
    }
}
