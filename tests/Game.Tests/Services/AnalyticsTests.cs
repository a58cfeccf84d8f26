using System.Globalization;

namespace SpiltInk.Tests;

public sealed class AnalyticsTests : HubTest
{
    readonly EventList events = new();

    public AnalyticsTests()
    {
        DataHandler.LoadArea([new dArea { area = 3, themeArea = 1 }, new dArea { area = 4, themeArea = 2 }]);
        (DataHandler.PlayData.peerage, DataHandler.PlayRecordTotal.playTime) = (202005, 90);
        AnalyticsMgr.OnAppAnalyticsReady();
    }

    public override void Dispose()
    {
        events.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Stages_10_and_20_are_told_by_area_and_by_theme()
    {
        Assert.Empty(events.After(() => AnalyticsMgr.EventFirstClearStage(3, 15)));
        Assert.Equal(
            [
                "engine FirstClearStage3-20",
                "app FirstClearStage3-20 peerage=202005",
                "app stage03_20 peerage=202005",
                "attribution FirstClearStage3-20 area=3 stage=20",
                "attribution stage03_20 area=3 stage=20",
            ],
            events.After(() => AnalyticsMgr.EventFirstClearStage(3, 20)));
        Assert.Contains("attribution hell01_10 area=4 stage=10", events.After(() => AnalyticsMgr.EventFirstClearStage(4, 10)));
    }

    [Fact]
    public void Only_milestones_are_told()
    {
        Assert.Equal(
            ["engine atk_pow_100", "attribution atk_pow_100 playtime=90", "engine atk_pow_200", "attribution atk_pow_200 playtime=90"],
            events.After(() => AnalyticsMgr.EventSkillUp(201001, 95, 205)));
        Assert.Empty(events.After(() => AnalyticsMgr.EventSkillUp(201001, 5400, 5600)));
        Assert.Empty(events.After(() => AnalyticsMgr.EventSkillUp(201003, 95, 205)));
        Assert.Empty(events.After(() => AnalyticsMgr.EventCompAdsCount(25)));
        Assert.Equal(["app ad_reward30", "attribution ad_reward30"], events.After(() => AnalyticsMgr.EventCompAdsCount(30)));
        Assert.Equal(3, events.After(() => AnalyticsMgr.EventAttend(0, 10)).Length);
        Assert.Empty(events.After(() => AnalyticsMgr.EventAttend(0, 11)));
        Assert.Empty(events.After(() => AnalyticsMgr.EventAttend(1, 1)));
        Assert.Empty(events.After(() => AnalyticsMgr.EventClearDungeon(BattleType.EquipDg, 3)));
        Assert.Equal("engine ClearTowerDg3", events.After(() => AnalyticsMgr.EventClearDungeon(BattleType.Tower, 3))[0]);
    }

    [Theory]
    [InlineData("qz_110013", "app pack_ beginner|attribution pack_ beginner product_id=qz_110013")]
    [InlineData("qz_pre_registration", "attribution pre_registration_G use_name=qz_pre_registration")]
    [InlineData("qz_999", "attribution cash_qz_qz_999 use_name=qz_999")]
    public void Products_are_told_under_the_names_that_the_services_know(string product, string told) =>
        Assert.Equal(told.Split('|'), events.After(() => AnalyticsMgr.EventBuyProduct(product)));

    /// <summary>Iran counts other years, and sets another mark before a fraction.</summary>
    [Fact]
    public void The_event_file_is_the_same_on_all_systems()
    {
        var folder = Directory.CreateTempSubdirectory("events").FullName;
        var culture = CultureInfo.CurrentCulture;
        try
        {
            Storage.Open(folder);
            CultureInfo.CurrentCulture = new CultureInfo("fa-IR");
            new EventFile("app").Send("boss", new Dictionary<string, object> { ["share"] = 0.5 });
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
            Storage.Open(null);
        }
        var line = File.ReadAllText(Path.Combine(folder, "events.log"));
        Directory.Delete(folder, true);
        Assert.StartsWith($"{DateTime.UtcNow.Year}-", line);
        Assert.EndsWith(" app boss share=0.5", line.TrimEnd());
    }
}
