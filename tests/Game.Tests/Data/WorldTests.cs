namespace SpiltInk.Tests;

public class WorldTests : HubTest
{
    public WorldTests()
    {
        for (var area = 1; area <= 40; area++)
        {
            DataHandler.Areas[area] = new dArea { area = area, themeArea = area <= 10 ? 1 : area <= 25 ? 2 : 3 };
        }

        DataHandler.AreaTheme.AddRange([10, 25, 40]);
    }

    [Theory]
    [InlineData(7, 1, 7)]
    [InlineData(10, 1, 10)]
    [InlineData(11, 2, 1)]
    [InlineData(40, 3, 15)]
    [InlineData(41, 0, 41)]
    public void AreaHasAPlaceInItsTheme(int area, int theme, int place)
    {
        Assert.Equal((theme, place), DataHandler.GetThemeArea(area));
        Assert.Equal(area, DataHandler.GetAreaByThemeNum(theme, place));
    }

    [Theory]
    [InlineData(4, 1, 0)]
    [InlineData(-1, 1, 0)]
    [InlineData(2, 0, 0)]
    [InlineData(1, 30, 30)]
    public void UnknownPlaceHasNoArea(int theme, int place, int area) =>
        Assert.Equal(area, DataHandler.GetAreaByThemeNum(theme, place));

    [Theory]
    [InlineData(1, 10, 0)]
    [InlineData(2, 15, 10)]
    [InlineData(3, 15, 25)]
    public void ThemesCountTheirAreas(int theme, int areas, int before)
    {
        Assert.Equal(areas, DataHandler.GetAreaMapThemeStageCount(before + 1));
        Assert.Equal(before, DataHandler.GetMapThemePreviousStageCount(theme));
    }

    [Fact]
    public void StagesAnswerWithTheirMonstersOrWithFixedValues()
    {
        DataHandler.Stages[5] = new()
        {
            [1] = new dStage { monsterNormal = 700003, monsterBoss = 700004, hpNormal = 10, hpBoss = 20, rewardsNormal = [new() { value = 7 }] },
        };
        DataHandler.Monsters[700009] = new dMonster { id = 700009, name = "unwritten_name", path = "m009" };
        (DataHandler.PlayData.area, DataHandler.PlayData.stage) = (5, 1);

        Assert.Equal((10, 20, 999999999), (DataHandler.GetMonsterHp(false), DataHandler.GetMonsterHp(5, 1, true), DataHandler.GetMonsterHp(5, 2, true)));
        Assert.Equal((7, 0, 0), (DataHandler.GetMonsterGold(5, 0, false), DataHandler.GetMonsterGold(true), DataHandler.GetMonsterGold(9, 1, true)));
        Assert.Equal((700004, 700001), (DataHandler.GetMonsterKey(true), DataHandler.GetMonsterKey(6, 1, true)));
        Assert.Equal(("m009", "unwritten_desc"), (DataHandler.GetMonsterPath(700003), DataHandler.GetMonsterDesc(700003)));
        Assert.Same(DataHandler.Stages[5][1], DataHandler.GetStage(5, 0));
        Assert.Null(DataHandler.GetStage(5, 1));
    }

    [Fact]
    public void CartoonsBelongToAreas()
    {
        dCartoon late = new() { theme = 2, num = 3, name = "late" };
        DataHandler.LoadCartoon([new() { theme = -1, num = 1 }, new() { theme = 2, num = 3 }, new() { theme = 2, num = 1 }, late]);

        Assert.Same(late, DataHandler.GetCartoonByArea(13));
        Assert.NotSame(late, DataHandler.GetCartoonByThemeNum(2, 3));
        Assert.Null(DataHandler.GetCartoonByArea(12));
        Assert.Equal((3, 0), (DataHandler.GetCartoonCount(2), DataHandler.GetCartoonCount(1)));
        Assert.Null(DataHandler.GetCartoonByThemeIndex(2, 3));
    }
}
