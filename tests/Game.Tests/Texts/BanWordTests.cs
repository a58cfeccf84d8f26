namespace SpiltInk.Tests;

public sealed class BanWordTests
{
    public BanWordTests() => BanWordFilter.CreateContent("""<?xml version="1.0" encoding="utf-8"?><BanWord><Word>grolf</Word><Word>Grolfig</Word><Word>igloop</Word><Word> mib</Word><Word></Word></BanWord>""");

    [Theory]
    [InlineData("a GROLFIG!", "a *******!")]
    [InlineData("grolfigloop", "*******loop")]
    [InlineData("agrolfgrolf", "a**********")]
    [InlineData("g rolf", "g rolf")]
    [InlineData("mib, amib mib", "***, amib****")]
    [InlineData("", "")]
    public void The_longest_forbidden_word_is_starred_out(string text, string filtered)
    {
        Assert.Equal(filtered, BanWordFilter.Filter(text));
        Assert.Equal(text != filtered, BanWordFilter.ContainBanWord(text));
    }

    [Theory]
    [InlineData("fuck Shit xArschloch putain MIERDA 씨발 死ね 操你妈 Хуй нахуй", "namemsg_banword")]
    [InlineData("Scunthorpe Yamashita Ignazio Marschall Diputado Dickens Therapist 다시보지마 ぱちんこ やくそく Застрахуй Колебать", null)]
    public void Strong_words_are_no_names_but_names_that_hold_one_by_chance_are(string names, string? fault)
    {
        BanWordFilter.CreateContent(TextSheets.JoinBanWords(Path.Combine(Tools.FindRoot(), "content", "texts")));
        Assert.All(names.Split(' '), name => Assert.Equal((name, fault), (name, NameEntry.FaultOf(name))));
    }
}
