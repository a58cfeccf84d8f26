using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

public sealed partial class LostAnswerTests
{
    static ComradeUIManager Friends => ComradeUIManager.Instance;

    static int OpenParties => DataHandler.ComradePresetPlay.Count(party => party.isEnabled);

    /// <summary>The party waits for the answer to the levels, and is never bought when that takes too long.</summary>
    [Theory]
    [MemberData(nameof(Breaks))]
    internal async Task Levels_of_friends_and_a_fourth_party_are_paid_once(LineFault fault, bool isCutOff)
    {
        MeetFriends();
        var (diamonds, level) = (DataHandler.Dia, DataHandler.GetComradeLevel(Friends.Chosen));
        line.Fault = fault;
        TrainFriend(presses: 8);
        TrainFriend(presses: 1);
        BuyParty(4);
        PlayedGame.Run(AllTries);
        Mend(isCutOff);
        if (!isCutOff)
        {
            Assert.True(DataHandler.GetComradeLevel(Friends.Chosen) > level);
            BuyParty(4);
        }

        Assert.Equal(isCutOff ? (3, diamonds) : (4, diamonds - 1000), (OpenParties, DataHandler.Dia));
        Assert.Null(Holdings.FindDifference(await AskServer()));
    }

    /// <summary>A save tells the game of the party whose purchase it never heard of. The next purchase is that of the next one.</summary>
    [Fact]
    public async Task The_fifth_party_is_bought_when_the_answer_for_the_fourth_got_lost()
    {
        MeetFriends();
        var diamonds = DataHandler.Dia;
        line.Fault = LineFault.Lost;
        BuyParty(4);
        PlayedGame.Run(AllTries);
        Mend(isCutOff: false);
        Friends.SaveComradeParty();
        PlayedGame.Run(5);
        Assert.Equal(4, OpenParties);
        BuyParty(5);
        PlayedGame.Run(5);

        Assert.Equal((5, diamonds - 3000), (OpenParties, DataHandler.Dia));
        Assert.Null(Holdings.FindDifference(await AskServer()));
    }

    void MeetFriends()
    {
        server.Options.Begin = new RoadPoint(3, 1);
        Start();
        MainUIManager.Instance.ComradeOnOff(true);
        PlayedGame.Run(1);
    }

    static void TrainFriend(int presses)
    {
        var panel = Scenes.Find<ComradePanel>()!;
        panel.PointDownComradeReinBtn();
        PlayedGame.Run(0.1 * presses);
        panel.PointUpComradeReinBtn();
        PlayedGame.Run(0.2);
    }

    static void BuyParty(int order)
    {
        Friends.OnDropdownComradeUIEvent(order - 1);
        Scenes.Current!.Roots.SelectMany(root => root.GetAllBelow<XemPp2Button>()).Single(box => box.IsOpen()).BtnYesPressed();
        PlayedGame.Run(2);
    }
}
