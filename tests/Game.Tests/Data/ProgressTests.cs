namespace SpiltInk.Tests;

public sealed class ProgressTests : HubTest
{
    [Theory]
    [InlineData(3, 10, 3, 9, 4, 1, 3, 10)]
    [InlineData(2, 5, 3, 4, 2, 6, 3, 4)]
    [InlineData(1, 1, 1, 0, 1, 2, 1, 1)]
    [InlineData(4, 10, 4, 9, 4, 10, 4, 10)]
    public void A_won_stage_leads_to_the_next(int area, int stage, int clearArea, int clearStage, int nextArea, int nextStage, int nextClearArea, int nextClearStage)
    {
        DataHandler.Const.maxArea = 4;
        DataHandler.GoToStage(area, stage, clearArea, clearStage);
        DataHandler.GoToNextStage();
        Assert.Equal(
            (nextArea, nextStage, nextClearArea, nextClearStage),
            (DataHandler.GetArea(), DataHandler.GetStage(), DataHandler.GetClearArea(), DataHandler.GetClearStage()));
    }

    [Fact]
    public void The_very_last_stage_is_cleared_and_saved_once()
    {
        DataHandler.GoToStage(2, 10, 2, 9);
        DataHandler.GoToNextStage();
        TimeUtils.AddNowSec(5);
        DataHandler.GoToNextStage();
        Assert.Equal(Noon, cPlay.Load().lastTime);
    }

    [Fact]
    public void Themes_open_with_their_first_area_and_close_with_their_last()
    {
        int[] themes = [1, 1, 2, 3];
        DataHandler.LoadArea([.. themes.Select((theme, i) => new dArea { area = i + 1, themeArea = theme })]);
        DataHandler.GoToStage(3, 1, 2, 10);

        Assert.Equal([0, 0, 2, 3, 0], Enumerable.Range(1, 5).Select(DataHandler.GetAreaMapThemePreviousStageCount));
        Assert.Equal(1, DataHandler.GetAreaOnTheme());
        Assert.Equal([true, true, false, false], Enumerable.Range(1, 4).Select(DataHandler.IsEnterTheme));
        Assert.Equal([true, false, false, false], Enumerable.Range(1, 4).Select(DataHandler.IsClearTheme));
    }

    [Fact]
    public void The_party_is_that_of_the_preset_in_use()
    {
        Assert.Equal([-1, -1, -1], DataHandler.GetComradeParty());

        DataHandler.ComradePlay = new cComradePlay([new cComradePlaySub(340001) { have = true }, new cComradePlaySub(340002)]);
        DataHandler.ComradePresetPlay = [Preset(1, 340001, -1, 340003), Preset(2, 340002, -1, -1)];
        DataHandler.ComradePresetPlaySub = [new cComradePresetPlaySub { order = 1 }, null, new cComradePresetPlaySub { order = 2 }];

        Assert.True(DataHandler.IsComradePartyIn(340001));
        Assert.True(DataHandler.IsComradePartyIn(-1));
        Assert.False(DataHandler.IsComradePartyIn(340003));

        DataHandler.PlayData.comradePresetOrder = 2;
        Assert.Equal([340002, -1, -1], DataHandler.GetComradeParty());
        Assert.False(DataHandler.SetComradeParty(340002, 0));
        Assert.True(DataHandler.SetComradeParty(340001, 2));
        Assert.True(DataHandler.SetComradeParty(340001, 3));
        Assert.Equal([-1, 340001], DataHandler.ComradePresetPlaySub.OfType<cComradePresetPlaySub>().Select(preset => preset.comradeId3));
    }

    static pComradePresetPlay Preset(int order, params int[] party) => new() { order = order, party = party };
}
