namespace SpiltInk;

/// <summary>Short forms of big numbers, the rule for names, and the pace of held buttons.</summary>
public static partial class Global
{
    /// <summary>Four leading digits rounded to one decimal, with a letter for each power of 1000.</summary>
    public static string BigIntString1(BigInteger value) => value.ToString();

    /// <summary>Five leading digits, cut, with a letter for each power of 10000.</summary>
    public static string BigIntString2(BigInteger value) => value.ToString();

    /// <summary>Four leading digits, cut, with a letter for each power of 1000.</summary>
    public static string BigIntString3(BigInteger value) => value.ToString();

    public static bool IsAvailName(string name) => false;

    /// <summary>Pause before the next step of a button held for so many steps.</summary>
    public static float GetWaitSecond(int count) => 0;

    public static int IntPow(int x, uint pow) => 0;
}
