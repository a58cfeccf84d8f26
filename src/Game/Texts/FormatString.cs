namespace SpiltInk;

/// <summary>Turns values into the texts that the screens show. Rates are millionths.</summary>
public static partial class FormatString
{
    const long Kilo = 1024;
    const long Mega = Kilo * Kilo;
    const long Giga = Kilo * Mega;

    /// <summary>Whole percent, cut.</summary>
    public static string ToIntPer0(long iper) => Percent(iper / dConst.RateDivideInt);

    /// <summary>Percent, rounded to as many decimals as the name says.</summary>
    public static string ToFloatPer0(long iper) => Fill("{0:0%}", Share(iper));

    public static string ToFloatPer1(long iper) => Fill("{0:0.0%}", Share(iper));

    public static string ToFloatPer2(long iper) => Fill("{0:0.00%}", Share(iper));

    public static string ToFloatPer3(long iper) => Fill("{0:0.000%}", Share(iper));

    /// <summary>A number of percent as it stands.</summary>
    public static string Percent(object number) => Fill("{0:#,0}{1}", number, LocalizationText.Numbers.PercentSymbol);

    public static string ToAddSubBracket(int ivalue, int ichange) =>
        Fill(ichange < 0 ? "{0:#,0} ({1:#,0})" : "{0:#,0} (+{1:#,0})", ivalue, ichange);

    /// <summary>A rank grows as its number falls.</summary>
    public static string ToAddSubBracketRank(int ivalue, int ichange) =>
        Text(ichange >= 1 ? "all_ranksub" : "all_rankadd", ivalue, -ichange);

    public static string FileSize(long size) => size switch
    {
        < Mega => $"{size / Kilo}KB",
        < Giga => $"{size / Mega}MB",
        _ => $"{size / Giga}GB",
    };

    public static string FileSizeF1(long size) => size switch
    {
        < Kilo => Fill("{0:#,0}bytes", size),
        < Mega => Fill("{0:#,0.0}KB", (float)size / Kilo),
        < Giga => Fill("{0:#,0.0}MB", (float)size / Mega),
        _ => Fill("{0:#,0.0}GB", (float)size / Giga),
    };

    public static string CombineStringWithBreakLine(string str1, string str2) => str1.Length == 0 ? str2 : $"{str1}\n{str2}";

    /// <summary>Appends so many zeros to a number.</summary>
    public static string CombineStringNumeric(string strnum, int iaddzero) => strnum + new string('0', iaddzero);

    public static string CombineAllString(params string?[] strs) => string.Concat(strs);

    public static string CombineAll(params object?[] objs) => string.Concat(objs);

    public static string CombineAllWithSharp(params object?[] objs) => string.Join('#', objs);

    /// <summary>Cuts a text that is longer than so many characters and ends it with dots.</summary>
    public static string CutEllipsis(string str, int count) => str.Length <= count ? str : $"{str.AsSpan(0, count)}...";

    static float Share(long rate) => rate / dConst.RateDivideFloat;
}
