namespace SpiltInk.Tests;

/// <summary>Every text of the sheet is a short pattern here, so that the numbers filled in can be told.</summary>
public sealed class FormatStringTests : HubTest
{
    public FormatStringTests() => LocalizationText.CreateContent("<t><s>" + string.Concat(
        new[]
        {
            ("all_daycount", "{0}d"), ("time_dhms", "{0}d{1}:{2}:{3}"), ("dtleft_d", "{0}d{1}h"), ("dtleft_h", "{0}h"), ("dtleft_m", "{0}m"),
            ("dtago_d", "{0}d"), ("dtago_h", "{0}h"), ("dtago_m", "{0}m"), ("all_rankadd", "{0} up {1}"), ("all_ranksub", "{0} down {1}"),
            ("all_monday", "Mo"), ("all_sunday", "Su"), ("tier_1", "N"), ("tier_2", "R"), ("gacharate_gradeetc", "many"), ("gacharate_gradeall", "all"),
            ("efc_300001", "atk x{0}%"), ("efc_300003", "crit +{0}.{1:00}%"), ("efc_300021", "-{0}.{1}%"), ("efc_300022", "{0} {1} {2}"),
            ("cond_400004", "{0}-{1}"), ("cond_400711", "{1} of {0}"), ("cond_open_area", "{0} {1}"), ("cond_open_stage", "{0} {1}-{2}"),
            ("cond_open_peerage", "as {0}"), ("map_europe", "day"), ("map_hell", "night"), ("duke", "Duke"), ("awake_effect", "x{0}"), ("awake_unlock", "{0} {1}"),
        }.Select(text => $"<TextKey name=\"{text.Item1}\"><EN>{text.Item2}</EN></TextKey>")) + "</s></t>");

    public override void Dispose()
    {
        LocalizationText.CreateContent();
        base.Dispose();
    }

    [Fact]
    public void RatesArePercents()
    {
        Assert.Equal(["12%", "12%", "12.3%", "12.35%", "12.346%"], Forms(123456));
        Assert.Equal(["99%", "100%"], Forms(999999)[..2]);

        static string[] Forms(long rate) =>
            [FormatString.ToIntPer0(rate), FormatString.ToFloatPer0(rate), FormatString.ToFloatPer1(rate), FormatString.ToFloatPer2(rate), FormatString.ToFloatPer3(rate)];
    }

    [Theory]
    [InlineData(0, "00:00:00", "00:00:00", "00:00", "00:00", "dtleft_comp", "-")]
    [InlineData(30, "00:00:30", "00:00:30", "0:30", "0:00", "0m", "1m")]
    [InlineData(3700, "01:01:40", "01:01:40", "61:40", "1:01", "1h", "1h")]
    [InlineData(86399, "23:59:59", "23:59:59", "1,439:59", "23:59", "23h", "23h")]
    [InlineData(86400, "1d", "1d0:0:0", "1,440:00", "24:00", "1d0h", "1d0h")]
    [InlineData(90061, "2d", "1d1:1:1", "1,501:01", "25:01", "1d1h", "1d1h")]
    public void TimeLeftTakesTheFormOfItsPlace(int seconds, string clock, string day, string minutes, string hours, string left, string narrow)
    {
        var moment = Noon.AddSeconds(seconds);

        Assert.Equal((clock, $"({clock})"), (FormatString.GetTimeString(moment), FormatString.GetTimeStringBracket(moment)));
        Assert.Equal((day, minutes, hours), (FormatString.GetTimeStringDay(moment), FormatString.GetTimeStringSec(moment), FormatString.GetTimeStringMin(moment)));
        Assert.Equal((left, narrow), (FormatString.GetTimeStringLeft(moment), FormatString.LeftTimeDH2Line(moment)));
    }

    [Fact]
    public void EventTellsUntilWhenItRuns()
    {
        var end = Noon.AddDays(9);

        Assert.Equal("~ 2031-03-05 00:00 (UTC+9)", FormatString.GetTerm(fDays.Tuesday, Noon, end));
        Assert.Equal("~ 2031-03-13 12:00 (UTC+9)", FormatString.GetTerm(fDays.Tuesday | fDays.Friday, Noon, end));
        Assert.Equal("all_finished", FormatString.GetTerm(fDays.Friday, Noon, end));
        Assert.Equal("Mo・Su", FormatString.GetDays(fDays.Sunday | fDays.Monday));
    }

    [Theory]
    [InlineData(eEffectType.None, 5, "", "")]
    [InlineData(eEffectType.AtkBuff, 1500000, "atk x150%", "→ x150%")]
    [InlineData(eEffectType.CriticalRate, 5000, "crit +0.50%", "→ +0.50%")]
    [InlineData(eEffectType.FeverMaxDec, 15500, "-1.5%", "→ -1.5%")]
    [InlineData(eEffectType.FeverUpInc, 15500, "{0} {1} {2}", "→ +1.5%")]
    [InlineData(eEffectType.OfflineReward, 7200, "efc_300019", "→ +2")]
    [InlineData(eEffectType.BaseAtk, 1234, "efc_300018", "→ +1234")]
    [InlineData(eEffectType.FeverTime, 50000, "efc_300024", "→ +5%")]
    public void EffectsHaveTheirOwnUnits(eEffectType type, long value, string text, string next) =>
        Assert.Equal((text, next), (FormatString.EffectText(type, value), FormatString.EffectTextNextValueOnly(type, value)));

    [Fact]
    public void ConditionsNameTheirTargets()
    {
        DataHandler.Areas[12] = new dArea { area = 12, themeArea = 2 };
        DataHandler.Peerages = [new() { id = 202001, name = "duke" }];
        DataHandler.PeerageIds[202001] = 0;

        Assert.Equal(("12-3", "10 of 10"), (FormatString.ConditionMissionText(eCondition.StageClear, 1203, 0), FormatString.ConditionMissionText(eCondition.MonsterKill, 10, 25)));
        Assert.Equal("condtitle_400006", FormatString.ConditionTitleText(eQuestType.Daily, eCondition.QuestComplete));
        Assert.Equal(
            ["-", "as Duke", "night 12", "night 12-3\nas Duke"],
            [FormatString.GetOpenCondition(0, 0, 0), FormatString.GetOpenCondition(0, 0, 202001), FormatString.GetOpenCondition(12, 0, 0), FormatString.GetOpenCondition(12, 3, 202001)]);
        Assert.Equal(("5 down -2", "5 up 0"), (FormatString.ToAddSubBracketRank(5, 2), FormatString.ToAddSubBracketRank(5, 0)));
        Assert.Equal(("1,200 (-30)", "5 (+0)"), (FormatString.ToAddSubBracket(1200, -30), FormatString.ToAddSubBracket(5, 0)));
    }

    [Theory]
    [InlineData(fRangeGrade.None, "", "")]
    [InlineData(fRangeGrade.Normal | fRangeGrade.Rare, "N, R", "N / R")]
    [InlineData(fRangeGrade.All, "all", "all")]
    public void GradesAreListed(fRangeGrade grades, string commas, string slashes) =>
        Assert.Equal((commas, slashes, "many"), (FormatString.GradeListComma(grades), FormatString.GradeListSlash(grades), FormatString.GradeListSlash(fRangeGrade.Etc5_1)));

    [Fact]
    public void AwakeningTellsItsGainOverTheOneBefore()
    {
        DataHandler.Awakens = [Row(1, 2000000), Row(2, 6000000), Row(3, 900000), Row(4, 5000000)];
        Index(DataHandler.AwakenIds, DataHandler.Awakens.Select(row => row.id));

        Assert.Equal(
            ["2", "3", "0", "5"],
            DataHandler.Awakens.Select(row => FormatString.GetAwakenMuscleEffectColor(row.id).Replace("<color=#C3FF50>x", "").Replace("</color>", "")));
        Assert.Equal("rein_musclereinforce\n<color=#FF5050>Lv. 0/7</color>", FormatString.GetAwakenWantMuscleColor(IdPreset.Awaken_Awaken1));

        static dAwaken Row(int n, int value) => new() { id = IdPreset.Awaken + n, abilityId = eEffectType.AtkBuff, abilityValue = value, muscleValue = 7 };
    }

    [Fact]
    public void SizesAndJoinedTexts()
    {
        Assert.Equal(["0KB", "1023KB", "1MB", "1GB"], new long[] { 500, 1048575, 1048576, 1073741824 }.Select(FormatString.FileSize));
        Assert.Equal(["1,023bytes", "1.5KB", "1.0MB"], new long[] { 1023, 1536, 1048576 }.Select(FormatString.FileSizeF1));
        Assert.Equal(("0#u1#name", "0##name"), (FormatString.CombineAllWithSharp(0, "u1", "name"), FormatString.CombineAllWithSharp(0, null, "name")));
        Assert.Equal(("abcdef", "abc..."), (FormatString.CutEllipsis("abcdef", 6), FormatString.CutEllipsis("abcdef", 3)));
    }
}
