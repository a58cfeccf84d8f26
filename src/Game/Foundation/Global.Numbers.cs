namespace SpiltInk;

/// <summary>Short forms of big numbers, the rule for names, and the pace of held buttons.</summary>
public static partial class Global
{
    const string Units = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>Powers of ten up to the last unit of every short form.</summary>
    static readonly BigInteger[] Powers = [.. Enumerable.Range(0, 110).Select(exponent => BigInteger.Pow(10, exponent))];

    /// <summary>Four leading digits rounded to one decimal, with a letter for each power of 1000.</summary>
    public static string BigIntString1(BigInteger value) => Shorten(value, 3, 1);

    /// <summary>Five leading digits, cut, with a letter for each power of 10000.</summary>
    public static string BigIntString2(BigInteger value) => value.Sign < 0 ? Whole(value) : Shorten(value, 4);

    /// <summary>Four leading digits, cut, with a letter for each power of 1000.</summary>
    public static string BigIntString3(BigInteger value) => value.Sign < 0 ? Whole(value) : Shorten(value, 3);

    public static bool IsAvailName(string name) => NameRules.HasAllowedCharacters(name);

    /// <summary>Pause before the next step of a button held for so many steps.</summary>
    public static float GetWaitSecond(int count) => count switch
    {
        < 2 => 0.2f,
        < 4 => 0.15f,
        < 6 => 0.1f,
        _ => 0.06f,
    };

    /// <summary>A whole power; it wraps like every product of 32 bits.</summary>
    public static int IntPow(int x, uint pow)
    {
        var result = 1;
        for (; pow != 0; pow >>= 1)
        {
            if ((pow & 1) != 0)
            {
                result = unchecked(result * x);
            }
            x = unchecked(x * x);
        }
        return result;
    }

    /// <summary>One digit more than a unit has, behind it the unit's letter; without a number of decimals all of them show.</summary>
    static string Shorten(BigInteger value, int unitDigits, int? decimals = null)
    {
        var magnitude = BigInteger.Abs(value);
        if (magnitude < Powers[unitDigits])
        {
            return Whole(value);
        }

        var cut = CountDigits(magnitude) - unitDigits - 1;
        var unit = cut / unitDigits;
        if (unit >= Units.Length)
        {
            // No letter follows the last one, so the number before it grows.
            return Whole(value / Powers[unitDigits * Units.Length]) + Units[^1];
        }

        var digits = (int)(magnitude / Powers[cut]);
        var places = unitDigits - cut % unitDigits;
        var number = new decimal(digits, 0, 0, value.Sign < 0, (byte)places);
        Span<char> text = stackalloc char[16];
        number.TryFormat(text, out var length, Format(decimals ?? places), LocalizationText.Numbers);
        text[length] = Units[unit];
        return new string(text[..(length + 1)]);
    }

    static string Whole(BigInteger value) => value.ToString("N0", LocalizationText.Numbers);

    static string Format(int decimals) => decimals switch
    {
        1 => "N1",
        2 => "N2",
        3 => "N3",
        _ => "N4",
    };

    static int CountDigits(BigInteger magnitude)
    {
        const double digitsPerBit = 0.30102999566398120;
        var atLeast = (int)((magnitude.GetBitLength() - 1) * digitsPerBit) + 1;
        return atLeast < Powers.Length && magnitude >= Powers[atLeast] ? atLeast + 1 : atLeast;
    }
}
