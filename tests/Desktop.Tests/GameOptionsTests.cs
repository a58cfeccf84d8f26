namespace SpiltInk.Desktop.Tests;

public sealed class GameOptionsTests
{
    [Fact]
    public void Options_are_read_in_any_order()
    {
        var options = GameOptions.Read(["--language", "de", "--window", "1280x720", "--server", "https://ink.example/", "--headless", "2.5"]);
        Assert.Equal((TextLanguage.German, (1280, 720), "ink.example", 2.5), (options.Language, options.Window, options.Server!.Host, options.HeadlessSeconds));
    }

    [Theory]
    [InlineData("--server", "file:///etc/passwd")]
    [InlineData("--window", "big")]
    [InlineData("--language", "XX")]
    [InlineData("--screen", "nowhere")]
    [InlineData("--begin", "99-1")]
    [InlineData("--headless", "0")]
    [InlineData("--colour", "red")]
    public void What_the_game_does_not_understand_is_named(string option, string value) =>
        Assert.Contains($"{option} {value}", Assert.Throws<FormatException>(() => GameOptions.Read([option, value])).Message);

    [Theory]
    [InlineData("--data needs a value", "--data")]
    [InlineData("--data needs a value", "--data", "")]
    [InlineData("--shot needs a value", "--shot", "--language", "EN")]
    [InlineData("doesn't understand --help", "--help")]
    public void A_missing_value_is_told_from_an_unknown_option(string fault, params string[] arguments) =>
        Assert.Contains(fault, Assert.Throws<FormatException>(() => GameOptions.Read(arguments)).Message);
}
