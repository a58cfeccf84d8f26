using System.Globalization;

namespace SpiltInk;

/// <summary>The languages of the game by the numbers under which the player's choice is stored.</summary>
public static class TextLanguage
{
    /// <summary>Keeps a number in one line.</summary>
    const string HardSpace = "\u00a0";

    public const int English = 10;
    public const int French = 14;
    public const int German = 15;
    public const int Japanese = 22;
    public const int Korean = 23;
    public const int Russian = 30;
    public const int Spanish = 34;
    public const int ChineseSimplified = 40;
    public const int ChineseTraditional = 41;

    static readonly Dictionary<int, string> Codes = new()
    {
        [English] = "EN",
        [French] = "FR",
        [German] = "DE",
        [Japanese] = "JA",
        [Korean] = "KO",
        [Russian] = "RU",
        [Spanish] = "ES",
        [ChineseSimplified] = "CN",
        [ChineseTraditional] = "TW",
    };

    static readonly Dictionary<string, string[]> Families = new()
    {
        [Codes[Japanese]] = ["Noto Sans CJK JP", "Noto Sans JP", "Yu Gothic UI", "Hiragino Sans"],
        [Codes[ChineseSimplified]] = ["Noto Sans CJK SC", "Noto Sans SC", "Microsoft YaHei UI", "PingFang SC"],
        [Codes[ChineseTraditional]] = ["Noto Sans CJK TC", "Noto Sans TC", "Microsoft JhengHei UI", "PingFang TC"],
    };

    static readonly NumberFormatInfo PointNumbers = NumbersWith(".", ",", "%");

    static readonly Dictionary<string, NumberFormatInfo> Numbers = new()
    {
        [Codes[French]] = NumbersWith(",", HardSpace, HardSpace + "%"),
        [Codes[German]] = NumbersWith(",", ".", HardSpace + "%"),
        [Codes[Russian]] = NumbersWith(",", HardSpace, "%"),
        [Codes[Spanish]] = NumbersWith(",", ".", HardSpace + "%"),
    };

    /// <summary>System fonts that draw the letters which some languages share in the shapes of this one.</summary>
    public static string[] FamiliesOf(string code) => Families.GetValueOrDefault(code, []);

    /// <summary>How the readers of a language write numbers, whatever their system speaks.</summary>
    public static NumberFormatInfo NumbersOf(string code) => Numbers.GetValueOrDefault(code, PointNumbers);

    /// <summary>The code under which the texts know a language; English for a number that none has.</summary>
    public static string CodeOf(int number) => Codes.GetValueOrDefault(number, Codes[English]);

    /// <summary>The number of a code like "DE", or none.</summary>
    public static int? NumberOf(string code) =>
        Codes.FirstOrDefault(entry => entry.Value.Equals(code, StringComparison.OrdinalIgnoreCase)) is { Value: not null } found ? found.Key : null;

    /// <summary>The number of a system's language; English where the game does not speak it.</summary>
    public static int NumberOf(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "fr" => French,
        "de" => German,
        "ja" => Japanese,
        "ko" => Korean,
        "ru" => Russian,
        "es" => Spanish,
        "zh" => IsTraditional(culture) ? ChineseTraditional : ChineseSimplified,
        _ => English,
    };

    static bool IsTraditional(CultureInfo culture) =>
        culture.Name.Contains("Hant", StringComparison.Ordinal) || culture.Name is "zh-TW" or "zh-HK" or "zh-MO";

    static NumberFormatInfo NumbersWith(string point, string group, string percent) => new()
    {
        NumberDecimalSeparator = point,
        NumberGroupSeparator = group,
        PercentSymbol = percent,
    };
}
