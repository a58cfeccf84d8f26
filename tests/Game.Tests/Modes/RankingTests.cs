namespace SpiltInk.Tests;

public sealed class RankingTests : VersusTest
{
    [Fact]
    public void Board_is_asked_for_once_in_five_minutes_and_the_place_on_the_main_screen_follows()
    {
        Server.Reply(UrlApi.RankBattlePower, Board(3));
        OpenGame();
        Assert.Equal("place 3", Written("RankManager.txtMainRankServer"));

        for (var i = 0; i < 3; i++)
        {
            MainUIManager.Instance.RankOnOff(true);
            Run(1);
            MainUIManager.Instance.RankOnOff(false);
            Run(1);
        }
        Assert.Equal(0, Server.Count(UrlApi.RankBattlePower));

        // Each save sets the clock right: here it loses a second in a minute.
        for (var minute = 0; minute < 60; minute++)
        {
            Away -= 1;
            Run(60, 1);
        }
        Server.Anew(UrlApi.RankBattlePower).Reply(UrlApi.RankBattlePower, Board(2));
        Run(310, 1);
        Assert.InRange(Server.Count(UrlApi.RankBattlePower), 10, 14);
        Assert.Equal("place 2", Written("RankManager.txtMainRankServer"));
    }

    [Theory]
    [InlineData("999999", eOutline.Black)]
    [InlineData("1000000", eOutline.Yellow)]
    [InlineData("999999999999999999999999999999", eOutline.Purple)]
    [InlineData("1000000000000000000000000000000", eOutline.Red)]
    [InlineData("1000000000000000000000000000000000000000000000000", eOutline.Red)]
    public void Frame_tells_the_battle_power(string power, eOutline frame) =>
        Assert.Equal(frame, RankUIItem.FrameOf(BigInteger.Parse(power)));

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 3)]
    [InlineData(2, 3)]
    [InlineData(3, 3)]
    [InlineData(50, 50)]
    public void Empty_places_of_the_first_three_are_shown(int players, int rows)
    {
        Server.Reply(UrlApi.RankBattlePower, Board(1, players));
        OpenGame();
        MainUIManager.Instance.RankOnOff(true);
        Run(1);
        Assert.Equal((rows, players == 0), (Rows(), IsShown("goListEmpty")));
    }

    [Fact]
    public void A_board_that_begins_anew_shows_none_of_its_old_rows()
    {
        Server.Reply(UrlApi.RankBattlePower, Board(1));
        OpenGame();
        MainUIManager.Instance.RankOnOff(true);
        Run(1);
        DataHandler.LoadRank(eRankType.BattlePower, Board(0, players: 0));
        Run(0.2);
        Assert.Equal((0, true), (Rows(), IsShown("goListEmpty")));
    }

    static int Rows()
    {
        var list = Scenes.Find("MainUIManager.RankUI")!.GetAllBelow<RecycledList>().Single();
        return list.Source!.GetNumberOfCells(list);
    }

    static pRankListReturn Board(int mine, int players = 5) => new()
    {
        myRank = mine,
        rankings = [.. Enumerable.Range(1, players).Select(place => new dRank { rank = place, playerName = $"Player{place}", battlePower = 1000 - place })],
    };
}
