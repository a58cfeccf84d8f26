namespace SpiltInk.Tests;

/// <summary>The stage map, the stages of its areas, and the way into a new one.</summary>
public sealed class MapTests : MainScreenTest
{
    const int DayAreas = 13;

    public MapTests()
    {
        DataHandler.LoadArea([.. Enumerable.Range(1, 24).Select(area => new dArea { area = area, themeArea = area <= DayAreas ? 1 : 2 })]);
        DataHandler.LoadBg(dBackground.LocalDatas());
        DataHandler.Const.maxArea = 24;
        Map.SetStagesItem();
    }

    static MapUIManager Map => MapUIManager.Instance;

    static StageBook Stages => Part<StageBook>("stageBook", Map);

    static string Label => Part<Text>("txtArea", Stages).Value;

    static SceneObject Hero => Part<SceneObject>("trsMiniOst", Map);

    static MapTheme Land(int theme) => Part<MapTheme[]>("themes", Map)[theme - 1];

    [Fact]
    public void Areas_are_counted_anew_in_each_theme_and_turning_pages_stays_within_it()
    {
        Main.MapMoveOnOff(true);
        Map.OpenMonsterUIOfMap(DayAreas);
        Assert.EndsWith("13", Label);
        Stages.ShowNext();
        Assert.Equal(DayAreas, Stages.Area);

        Stages.ShowTheme(2);
        Assert.Equal(14, Stages.Area);
        Assert.EndsWith(" 1", Label);
        Stages.ShowPrevious();
        Assert.Equal(14, Stages.Area);
        Assert.Null(TopMessage());

        Stages.Show(24);
        Stages.ShowNext();
        Assert.Equal((24, LocalizationText.GetText("monster_text")), (Stages.Area, TopMessage()));
    }

    [Theory]
    [InlineData(3, 5, 3, 6, true)]
    [InlineData(3, 5, 3, 7, false)]
    [InlineData(3, 5, 2, 20, true)]
    [InlineData(3, 20, 4, 1, true)]
    [InlineData(3, 20, 4, 2, false)]
    [InlineData(3, 5, 2, 4, false)]
    public void The_player_may_go_where_he_has_been_and_one_stage_further(int clearArea, int clearStage, int area, int stage, bool isFree)
    {
        DataHandler.GoToStage(2, 4, clearArea, clearStage);
        Main.MapMoveOnOff(true);
        Map.OpenMonsterUIOfMap(area);
        Pass(1);
        Part<RecycleStageListViewController>("list", Stages).Get<RecycledList>()!.JumpTo(stage - 1);
        Pass(0.1f);
        var card = Stages.Object.GetAllBelow<StageUIItem>().Single(card => card.CellIndex == stage - 1);
        Assert.Equal(isFree, Part<SceneObject>("btnMove", card).ActiveInScene);

        card.GoToSelectedStage();
        Assert.Equal(isFree ? (area, stage) : (2, 4), (DataHandler.GetArea(), DataHandler.GetStage()));
        Assert.Equal((!isFree, clearArea, clearStage), (Overlay.IsAnyOpen, DataHandler.GetClearArea(), DataHandler.GetClearStage()));
    }

    [Fact]
    public void The_hero_stays_on_his_own_map_and_the_other_one_shows_its_last_area_where_it_is_shorter()
    {
        DataHandler.GoToStage(DayAreas, 1, DayAreas - 1, 20);
        Main.MapMoveOnOff(true);
        Pass(1);
        var place = Hero.LocalPosition;
        Map.ChangeTheme(2);
        Pass(1);
        Assert.False(Hero.ActiveInScene);
        Assert.Equal(Land(2).PlaceOf(11), Land(2).PlaceOf(DayAreas));

        Map.ChangeTheme(1);
        Assert.True(Hero.ActiveInScene);
        Assert.Equal(place.X, Hero.LocalPosition.X);
    }

    [Theory]
    [InlineData(3, 1, 2, 3)]
    [InlineData(16, 2, 2, 3)]
    [InlineData(14, 2, 1, 1)]
    public void The_journey_leads_into_the_new_area_and_takes_no_input(int area, int theme, int from, int to)
    {
        DataHandler.GoToStage(area, 1, area - 1, 20);
        Main.MapAreaChange();
        Pass(0.8f);
        Assert.True(Land(theme).Object.ActiveInScene);
        Assert.Equal(Land(theme).HeroPlaceOf(from).X, Hero.LocalPosition.X);

        PressBack();
        Tap(Part<SceneObject>("goExitBtn", Map));
        Tap(Land(theme).Object.GetAllBelow<MapArea>().First().Object);
        Assert.Null(TopMessage());
        Assert.True(Map.IsOnJourney && !Stages.Object.ActiveInScene);

        Pass(2.2f);
        Assert.Equal(Land(theme).HeroPlaceOf(to).X, Hero.LocalPosition.X, 0.5f);
        Pass(1);
        Assert.False(Map.IsOnJourney || Overlay.IsAnyOpen);
    }

    [Fact]
    public void A_journey_that_was_cut_short_closes_nothing_later()
    {
        DataHandler.GoToStage(3, 1, 2, 20);
        Main.MapAreaChange();
        Pass(1.5f);
        Main.CloseMap();
        Main.MapMoveOnOff(true);
        Pass(4);
        Assert.True(Overlay.IsAnyOpen);
        PressBack();
        Assert.False(Overlay.IsAnyOpen);
    }
}
