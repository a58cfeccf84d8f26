namespace SpiltInk;

/// <summary>Limits and rewards of what is for sale.</summary>
public static partial class FormatString
{
    /// <summary>Places of one grade in the tables of weapons and costumes.</summary>
    const int StarsOfGrade = 10;

    static readonly string[] gradeLetters = ["C", "R", "E", "U", "S", "SS"];

    /// <summary>How many were bought of how many, and in what time; nothing for a row without a limit.</summary>
    public static string GetLimit(dShop row, int bought) => row.limitCond switch
    {
        eLimitCond.Times => Text("limitcond_count", bought, row.limitCount),
        eLimitCond.PeriodSec when row.limitValue < MinuteSeconds => Text("limitcond_sec", bought, row.limitCount, row.limitValue),
        eLimitCond.PeriodSec when row.limitValue % HourSeconds == 0 => Text("limitcond_hour", bought, row.limitCount, row.limitValue / HourSeconds),
        eLimitCond.PeriodSec => Text("limitcond_min", bought, row.limitCount, row.limitValue / MinuteSeconds),
        eLimitCond.PeriodDay => Text("limitcond_day", bought, row.limitCount, row.limitValue),
        eLimitCond.Daily => Text("limitcond_daily", bought, row.limitCount),
        eLimitCond.Weekly => Text("limitcond_weekly", bought, row.limitCount),
        eLimitCond.Monthly => Text("limitcond_monthly", bought, row.limitCount),
        _ => "",
    };

    /// <summary>What a reward is called; of weapons and costumes the kind, the grade and the star, which stay on one line.</summary>
    public static string GetRewardName(int id)
    {
        var place = id % IdPreset.IdDivide - 1;
        var key = IdPreset.KindOf(id) switch
        {
            IdPreset.Weapon => "all_weapon",
            IdPreset.Costume => "all_costume",
            _ => "",
        };
        return key.Length > 0 && gradeLetters.ElementAtOrDefault(place / StarsOfGrade) is { } grade
            ? $"{LocalizationText.GetText(key)}\u00A0{grade}\u00A0★{place % StarsOfGrade + 1}"
            : Global.GetGoodsName((eGoods)id);
    }

    /// <summary>How much a reward is so many times over: gold in short, and what a count of monsters pays.</summary>
    public static string GetRewardAmount(dItemCount reward, int times = 1) => (eGoods)reward.rewardType switch
    {
        eGoods.Gold => Global.BigIntString1((BigInteger)reward.rewardValue * times),
        eGoods.GoldRate => Global.BigIntString1(DataHandler.GetBestStageGoldIncludeBuff(false, reward.rewardValue) * times),
        _ => Fill("{0:#,0}", reward.rewardValue * times),
    };
}
