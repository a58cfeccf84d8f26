using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace SpiltInk.Tests;

public sealed class LocalizationTextTests : IDisposable
{
    static readonly Func<XElement> OwnSheet = LocalizationText.BuiltInSheet;

    public void Dispose()
    {
        LocalizationText.BuiltInSheet = OwnSheet;
        LocalizationText.SetLanguage("EN");
        LocalizationText.CreateContent();
    }

    [Fact]
    public void The_language_asked_for_before_any_sheet_comes_with_the_first_one()
    {
        LocalizationText.SetLanguage("KO");
        LocalizationText.CreateContent(Sheet(("hi", "Hello", "안녕"), ("bye", "Bye", "")));

        Assert.Equal("KO", LocalizationText.Language);
        Assert.Equal("안녕", LocalizationText.GetText("hi"));
        Assert.Equal("bye", LocalizationText.GetText("bye"));

        LocalizationText.SetLanguage("XX");
        Assert.Equal("EN", LocalizationText.GetLanguage());
        Assert.Equal("Bye", LocalizationText.GetText("bye"));

        LocalizationText.Language = "KO";
        Assert.Equal("안녕", LocalizationText.GetText("hi"));
    }

    [Fact]
    public void Lines_break_the_first_of_equal_keys_counts_and_missing_keys_show_themselves()
    {
        LocalizationText.CreateContent(Sheet(("two", "a\\nb &amp; c", "x"), ("two", "later", "x")));

        Assert.Equal("a\nb & c", LocalizationText.GetText("two"));
        Assert.Equal("nowhere", LocalizationText.GetText("nowhere"));
        Assert.Equal("", LocalizationText.GetText(""));
    }

    [Fact]
    public void A_downloaded_sheet_replaces_the_built_in_one_unless_it_is_broken()
    {
        LocalizationText.BuiltInSheet = () => XDocument.Parse(Sheet(("old", "built in", "x"))).Root!.Elements().Single();
        LocalizationText.CreateContent();
        var harmful = "<!DOCTYPE t [<!ENTITY e SYSTEM \"file:///etc/hostname\">]><t><s><TextKey name=\"old\"><EN>&e;</EN></TextKey></s></t>";

        Assert.Throws<XmlException>(() => LocalizationText.CreateContent(harmful));
        Assert.ThrowsAny<XmlException>(() => LocalizationText.CreateContent("<t><s>"));
        Assert.Equal("built in", LocalizationText.GetText("old"));

        LocalizationText.CreateContent(Sheet(("new", "downloaded", "x")));
        Assert.Equal("old", LocalizationText.GetText("old"));
        Assert.Equal("downloaded", LocalizationText.GetText("new"));
    }

    [Fact]
    public void The_game_brings_its_own_sheet()
    {
        LocalizationText.CreateContent();
        Assert.Equal("Confirm", LocalizationText.GetText("all_confirm"));
    }

    [Theory]
    [InlineData("EN", "1,234.5 12.3% 7%")]
    [InlineData("JA", "1,234.5 12.3% 7%")]
    [InlineData("DE", "1.234,5 12,3_% 7_%")]
    [InlineData("FR", "1_234,5 12,3_% 7_%")]
    [InlineData("RU", "1_234,5 12,3% 7%")]
    public void Numbers_are_written_as_the_readers_of_the_texts_do_whatever_the_system_speaks(string language, string numbers)
    {
        var system = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo(language == "DE" ? "en-US" : "de-DE");
        LocalizationText.Language = language;

        var written = $"{FormatString.Fill("{0:#,0.0}", 1234.5)} {FormatString.ToFloatPer1(123000)} {FormatString.ToIntPer0(70000)}";
        CultureInfo.CurrentCulture = system;

        Assert.Equal(numbers, written.Replace('\u00a0', '_'));
    }

    static string Sheet(params (string key, string english, string korean)[] texts) =>
        "<?xml version=\"1.0\"?><t><s>" + string.Concat(texts.Select(text =>
            $"<TextKey name=\"{text.key}\"><EN>{text.english}</EN><KO>{text.korean}</KO></TextKey>")) + "</s></t>";
}
