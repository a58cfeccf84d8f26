namespace SpiltInk.Tests;

/// <summary>Today's events in the running game scene, on a Tuesday.</summary>
public sealed class EventTests : LinkTest
{
    public EventTests()
    {
        OpenGame();
        var words = new[] { "all_evreward", "all_evexp", "all_evratemyth" }.Select(static key => $"<TextKey name=\"{key}\"><EN>{key} {{0}}</EN></TextKey>");
        LocalizationText.CreateContent($"<a><b>{string.Concat(words)}</b></a>");
    }

    static EventUIManager Events => EventUIManager.Instance;

    [Fact]
    public void Menus_and_places_tell_what_is_raised_today_and_no_longer_than_that()
    {
        Publish(Event(eEventType.GoldDgReward, 2), Event(eEventType.GoldDgReward, 3), Event(eEventType.WeaponGachaExp, 5), Event(eEventType.WeaponGachaRate, 1.5));
        Assert.Equal("all_evreward 6", Boost(eEventType.GoldDgReward));
        Assert.Equal("all_evratemyth 1.5", Boost(eEventType.WeaponGachaExp));
        Assert.True(IsMarked(eMoveType.Dungeon) && IsMarked(eMoveType.Gacha) && !IsMarked(eMoveType.Relic));

        Publish(Event(eEventType.GoldDgReward, 2, fDays.Wednesday));
        Assert.False(IsMarked(eMoveType.Dungeon));
    }

    [Fact]
    public void A_banner_leads_to_its_screen_and_back()
    {
        DataHandler.PlayData.clearArea = 9;
        Publish(Event(eEventType.GoldDgReward, 2, target: eMoveType.Dungeon));
        Events.OpenEvent();
        Run(0.3);
        ((EventItem)Scenes.Find("goPnEvent")!.GetAllBelow<RecycledList>().Single().Cells.Single()).BtnBanner();
        Run(0.5);
        Assert.Equal((true, false), (MainUIManager.Instance.IsDungeonOpen(), IsShown("goPnEvent")));
        Overlay.LeaveTopMost();
        Run(0.5);
        Assert.Equal((false, true), (MainUIManager.Instance.IsDungeonOpen(), IsShown("goPnEvent")));
    }

    [Fact]
    public void An_event_for_the_skills_leads_to_their_tab()
    {
        DataHandler.PlayData.clearArea = 9;
        DataHandler.SetPlayQuest(eQuestType.Mission, 0, eQuestRes.Continue, 1, 0);
        MainUIManager.Instance.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenMuscleReinforceUI();
        Events.MoveToEvent(eMoveType.Rein);
        Run(0.3);
        Assert.Equal((true, false), (IsShown("goReinforcePanel"), IsShown("goMuscleReinforcePanel")));
    }

    [Theory]
    [InlineData(eMoveType.Dungeon, "msg_notopencon_01")]
    [InlineData(eMoveType.Stage, "msg_notopencon_01")]
    [InlineData(eMoveType.Pass, "msg_notuse")]
    public void A_refused_way_leaves_the_window_open(eMoveType target, string answer)
    {
        Events.OpenEvent();
        if (target == eMoveType.Pass)
        {
            BattleHandler.type = BattleType.GoldDg;
        }
        Events.MoveToEvent(target);
        Run(0.3);
        Assert.Equal([answer], Messages());
        Assert.True(IsShown("goPnEvent"));
    }

    static void Publish(params dEvent[] events)
    {
        DataHandler.UpdateEvent(events);
        Run(0.2);
    }

    static dEvent Event(eEventType type, double scale, fDays days = fDays.All, eMoveType target = eMoveType.None) => new()
    {
        eventType = type,
        scale = scale,
        repeat = days,
        contentId = target,
        startAt = Noon.AddDays(-1),
        endAt = Noon.AddDays(2),
    };

    static string Boost(eEventType type) => Field<Dictionary<eEventType, Text>>("txtBoosts")[type].Value;

    static bool IsMarked(eMoveType menu) => Field<Dictionary<eMoveType, SceneObject>>("goMarks")[menu].ActiveSelf;

    static T Field<T>(string name) =>
        (T)typeof(EventUIManager).GetField(name, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.GetValue(Events)!;
}
