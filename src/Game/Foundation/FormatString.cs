namespace SpiltInk;

/// <summary>Turns values into the texts that the screens show. Rates are millionths.</summary>
public static partial class FormatString
{
    public static string ToIntPer0(long iper) => "";

    public static string ToFloatPer0(long iper) => "";

    public static string ToFloatPer1(long iper) => "";

    public static string ToFloatPer2(long iper) => "";

    public static string ToFloatPer3(long iper) => "";

    public static string ToAddSubBracket(int ivalue, int ichange) => "";

    public static string ToAddSubBracketRank(int ivalue, int ichange) => "";

    public static string FileSize(long size) => "";

    public static string FileSizeF1(long size) => "";

    public static string CombineStringWithBreakLine(string str1, string str2) => "";

    public static string CombineStringNumeric(string strnum, int iaddzero) => "";

    public static string CombineAllString(params string?[] strs) => "";

    public static string CombineAll(params object?[] objs) => "";

    public static string CombineAllWithSharp(params object?[] objs) => "";

    /// <summary>Cuts a text that is longer than so many characters and ends it with dots.</summary>
    public static string CutEllipsis(string str, int count) => "";
}
