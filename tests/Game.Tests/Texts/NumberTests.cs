using System.Globalization;

namespace SpiltInk.Tests;

public sealed class NumberTests
{
    [Theory]
    [InlineData("0", "0")]
    [InlineData("999", "999")]
    [InlineData("1000", "1.0A")]
    [InlineData("1049", "1.0A")]
    [InlineData("1050", "1.1A")]
    [InlineData("9949", "9.9A")]
    [InlineData("9950", "10.0A")]
    [InlineData("12345", "12.3A")]
    [InlineData("99999", "100.0A")]
    [InlineData("123456", "123.4A")]
    [InlineData("999999", "999.9A")]
    [InlineData("1000000", "1.0B")]
    [InlineData("1234567", "1.2B")]
    [InlineData("9999999", "10.0B")]
    [InlineData("18446744073709551616", "18.4F")]
    [InlineData("1e78", "1.0Z")]
    [InlineData("1e80", "100.0Z")]
    [InlineData("1e81", "1,000Z")]
    [InlineData("1234567e78", "1,234,567Z")]
    [InlineData("-999", "-999")]
    [InlineData("-1000", "-1.0A")]
    [InlineData("-1050", "-1.1A")]
    [InlineData("-12345", "-12.3A")]
    public void The_usual_short_form_rounds_four_digits_to_one_decimal(string value, string text) =>
        Assert.Equal(text, Global.BigIntString1(Parse(value)));

    [Theory]
    [InlineData("9999", "9,999", "9.999A")]
    [InlineData("1000", "1,000", "1.000A")]
    [InlineData("12345", "1.2345A", "12.34A")]
    [InlineData("123456", "12.345A", "123.4A")]
    [InlineData("1234567", "123.45A", "1.234B")]
    [InlineData("12345678", "1,234.5A", "12.34B")]
    [InlineData("123456789", "1.2345B", "123.4B")]
    [InlineData("100000000", "1.0000B", "100.0B")]
    [InlineData("-1234567", "-1,234,567", "-1,234,567")]
    public void The_exact_forms_show_every_leading_digit(string value, string inTenThousands, string inThousands)
    {
        Assert.Equal(inTenThousands, Global.BigIntString2(Parse(value)));
        Assert.Equal(inThousands, Global.BigIntString3(Parse(value)));
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("Ostrel09", true)]
    [InlineData("ÀÄßñøÿŒœŸẞ", true)]
    [InlineData("ЖяЁё", true)]
    [InlineData("×", false)]
    [InlineData("÷", false)]
    [InlineData("한글かなカナ漢字々〆〇", true)]
    [InlineData("two words", false)]
    [InlineData("<b>", false)]
    [InlineData("a😀", false)]
    public void Names_are_made_of_letters_and_digits(string name, bool isAllowed) =>
        Assert.Equal(isAllowed, Global.IsAvailName(name));

    [Fact]
    public void Held_buttons_speed_up()
    {
        Assert.Equal([0.2f, 0.2f, 0.15f, 0.15f, 0.1f, 0.1f, 0.06f], Enumerable.Range(0, 7).Select(Global.GetWaitSecond));
        Assert.Equal(0.06f, Global.GetWaitSecond(1000));
    }

    [Fact]
    public void Whole_powers_wrap()
    {
        Assert.Equal(int.MinValue, Global.IntPow(2, 31));
        Assert.Equal(1, Global.IntPow(7, 0));
        Assert.Equal(-27, Global.IntPow(-3, 3));
    }

    static BigInteger Parse(string value) => BigInteger.Parse(value, NumberStyles.Float, CultureInfo.InvariantCulture);
}
