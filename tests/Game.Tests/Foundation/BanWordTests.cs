namespace SpiltInk.Tests;

public sealed class BanWordTests
{
    public BanWordTests() => BanWordFilter.CreateContent("""<?xml version="1.0" encoding="utf-8"?><BanWord><Word>grolf</Word><Word>Grolfig</Word><Word>igloop</Word><Word></Word></BanWord>""");

    [Theory]
    [InlineData("a GROLFIG!", "a *******!")]
    [InlineData("grolfigloop", "*******loop")]
    [InlineData("agrolfgrolf", "a**********")]
    [InlineData("g rolf", "g rolf")]
    [InlineData("", "")]
    public void The_longest_forbidden_word_is_starred_out(string text, string filtered)
    {
        Assert.Equal(filtered, BanWordFilter.Filter(text));
        Assert.Equal(text != filtered, BanWordFilter.ContainBanWord(text));
    }
}
