using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class ThemeExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.ThemeDgResult, new pThemeDgFinishData(ThemeTests.Month, 21, 1, true)),
        new(UrlApi.ThemeDgReward, new pThemeRewardData { dungeonId = ThemeTests.Month }, Before: player =>
            player.playThemeDg = [new cThemeDgPlay(ThemeTests.Month, 20) { point = 350 }]),
    ];
}
