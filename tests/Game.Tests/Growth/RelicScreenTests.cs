/*
 * Raises relics by chance or for stones and breaks copies into stones, then compares the relic
 * data with the requests sent and the replies given. The constructor sets up three relics, of
 * which the first two are owned, fixes the prices and opens the relic screen with no stones. Tests
 * give a relic its copies with Own, act through its Card and read the outcome with State. The
 * third relic, Second + 1, serves wherever one is needed that is still to be found.
 */
namespace SpiltInk.Tests;

/// <summary>Relics in the running game scene, against a server that the test plays. A level costs 5 stones at level 1 and 10 at level 2.</summary>
public sealed class RelicScreenTests : GrowthScreenTest
{
    const int First = IdPreset.Relic + 1;
    const int Second = IdPreset.Relic + 2;

    public RelicScreenTests()
    {
        // maxLv 4 bounds the holds below: from level 1 a relic can gain three levels at most.
        DataHandler.LoadRelic([.. Enumerable.Range(1, 3).Select(i => new dRelic
        {
            id = IdPreset.Relic + i, name = $"r{i}", path = $"r{i:000}", group = 1, maxLv = 4, abilityId = eEffectType.AtkBuff, initValue = 1100000, incValue = 50000,
        })]);
        DataHandler.RelicPlay = new cRelicPlay([.. Enumerable.Range(1, 3).Select(i => new cRelicPlaySub(IdPreset.Relic + i, have: i < 3, count: 0, level: 1))]);
        Index(DataHandler.RelicIds, DataHandler.Relics.Select(row => row.id));
        // With 5 as the lowest price and 5 more for each level, level 3 costs 15, the price that a
        // test reads from the button.
        var constants = DataHandler.Const;
        (constants.relicLevelUpPrice3Min, constants.relicLevelUpPrice3Up, constants.relicLevelUpPrice3Min2, constants.relicLevelUpPrice3Up2, constants.relicLevelUpPrice3Max) = (5, 5, 250, 10, 750);
        OpenGame();
        DataHandler.SetRelicStone(0, 0);
        MainUIManager.Instance.RelicOnOff(true);
        Run(1);
    }

    [Theory]
    [InlineData(0, 4, 0, 4)]
    [InlineData(dConst.RateMax - 1, 1, 7, 0)]
    public void Tries_go_on_while_there_are_copies_and_levels(int dice, int level, int fails, int left)
    {
        (DataHandler.Const.relicRateBase, DataHandler.Const.relicFailRateMax) = (dConst.RateMax / 2, 0);
        // At a rate of one half, 0 makes the tries succeed and RateMax - 1 makes them fail.
        Draw(dice);
        Own(First, 7);
        HoldPart(Card(First), "btnReinforceUpgrade", 2);
        // A try uses up one copy either way. Three successes reach level 4 and leave 7 - 3 = 4
        // copies; seven failures use up all 7 and leave the level at 1.
        Assert.Equal((level, fails, left), State(First));
        Input.Release();
        Run(1);
        var sent = Assert.Single(Sent<pRelicReinData>(UrlApi.RelicRein1));
        Assert.Equal((1, level, fails, 7, left), (sent.befLevel, sent.aftLevel, sent.aftFailCount, sent.befCount, sent.aftCount));
    }

    [Fact]
    public void Certain_levels_cost_more_each_time_and_clear_the_failures()
    {
        Own(First, 9);
        DataHandler.GetRelicPlay(First)!.failCount = 3;
        // 5 + 10 stones pay for levels 2 and 3. The 14 left are one short of the next price, 15,
        // so the hold stops at level 3 with 9 - 2 = 7 copies.
        DataHandler.SetRelicStone(29, 0);
        Server.Reply(UrlApi.RelicRein2, new pRelicReinReturn { id = First, level = 3, count = 7, playCurrency = new() { relicStone = 14, relicStoneUsed = 15 } });
        HoldPart(Card(First), "btnReinforceUpgrade2", 1);
        Input.Release();
        Run(1);
        var sent = Assert.Single(Sent<pRelicReinData>(UrlApi.RelicRein2));
        Assert.Equal((3, 15, 14), (sent.aftLevel, sent.useRelicStone, sent.aftRelicStone));
        Assert.Equal(((3, 0, 7), 14), (State(First), DataHandler.RelicStone));
        Assert.Equal("15", Part(Part(Card(First), "btnReinforceUpgrade2").Get<HoldButton>()!, "txtPrice").Get<Text>()!.Value);
    }

    [Fact]
    public void Refused_levels_return_their_cost_and_leave_what_came_in_meanwhile()
    {
        // The reply is held back, so that stones and a copy can come in between the request and
        // its refusal.
        var answers = Server.Hold(UrlApi.RelicRein2);
        Own(First, 2);
        DataHandler.SetRelicStone(5, 1);
        Card(First).PointDownRelicRein2Btn();
        Card(First).Release();
        // The level is paid at once: one of 2 copies and all 5 stones are gone before the server
        // has said anything.
        Assert.Equal(((2, 0, 1), 0), (State(First), DataHandler.RelicStone));
        // The request has to be on its way before Refuse, which fails the test with "nobody asks"
        // when none is waiting.
        Run(0.1);
        DataHandler.SetRelicStone(DataHandler.RelicStone + 40, DataHandler.RelicStoneUsed);
        DataHandler.AddRelic([First]);
        answers.Refuse();
        Run(0.2);
        // One copy left, one found and one returned make 3. Stones are 0 + 40 + 5 = 45, and the
        // used ones fall back to 1.
        Assert.Equal(((1, 0, 3), 45, 1), (State(First), DataHandler.RelicStone, DataHandler.RelicStoneUsed));
    }

    [Fact]
    public void One_button_at_a_time_and_none_for_what_is_still_to_be_found()
    {
        Own(First, 9);
        DataHandler.SetRelicStone(1000, 0);
        Draw(dConst.RateMax - 1);
        Card(First).PointDownRelicReinBtn();
        // Pressed while the first button is still down, so it must neither send a request nor take
        // any of the 1000 stones.
        Card(First).PointDownRelicRein2Btn();
        Card(First).Release();
        // This relic isn't owned. Its press adds nothing to the one request that the first relic
        // has sent.
        Card(Second + 1).PointDownRelicReinBtn();
        Run(1);
        Assert.Equal((1, 0, 1000), (Server.Count(UrlApi.RelicRein1), Server.Count(UrlApi.RelicRein2), DataHandler.RelicStone));
        Assert.True(Part(Card(Second + 1), "cover").ActiveInScene);
    }

    [Fact]
    public void The_badge_goes_when_the_relics_are_opened()
    {
        MainUIManager.Instance.RelicOnOff(false);
        DataHandler.AddRelic([Second + 1]);
        RelicUIManager.Instance.SetBadge();
        Assert.True(IsBadgeOn());
        // The badge was lit with the screen closed, and opening the screen is enough to put it
        // out.
        Run(0.5);
        MainUIManager.Instance.RelicOnOff(true);
        Assert.False(IsBadgeOn());
    }

    [Theory]
    [InlineData(1, 20)]
    [InlineData(2, 40)]
    public void Copies_break_into_stones_which_an_event_doubles(int factor, int stones)
    {
        Own(First, 12);
        DataHandler.EventValues[eEventType.RelicReward] = factor;
        Server.Reply(UrlApi.RelicDecompose, new pRelicDecomposeReturn { id = First, count = 8, playCurrency = new() { relicStone = 77 } });
        Card(First).DecomposeRelic();
        var picker = Find<CountPicker>("picker");
        picker.Hold(10);
        picker.Hold(-1);
        picker.Hold(-10);
        // The three single steps end at 4 copies, so the step of -10 has left the picker at 1. At
        // 5 stones a copy that makes 20, or 40 when the event doubles them.
        Array.ForEach([1, 1, 1], picker.Hold);
        picker.Release();
        Assert.Equal($"{stones}", Find<Text>("txtDecomposeStone").Value);
        Find<RelicDecompose>("decompose").Confirm();
        Run(0.5);
        // The 77 stones come from the reply and not from the sum shown, so the server's number is
        // the one that stays.
        Assert.Equal((4, 8, 77), (Assert.Single(Sent<pRelicDecomposeData>(UrlApi.RelicDecompose)).count, DataHandler.GetRelicCount(First), DataHandler.RelicStone));
        Assert.True(IsShown("goDecomposeResult"));
        Run(2);
        Assert.False(IsShown("decompose"));
    }

    [Fact]
    public void A_refused_break_leaves_the_window_open_and_the_back_key_closes_it()
    {
        Own(First, 2);
        Server.Refuse(UrlApi.RelicDecompose, eErrorCode.NOT_MATCHED_USERDATA);
        Card(First).DecomposeRelic();
        Find<RelicDecompose>("decompose").Confirm();
        Run(1);
        // The boxes that the refusal may bring up are closed first, so that the back key reaches
        // the window below them.
        foreach (var box in Boxes())
        {
            box.BtnYesPressed();
        }
        Run(1);
        Assert.Equal((2, true), (DataHandler.GetRelicCount(First), IsShown("goDecomposePanel")));
        Input.PressBack();
        Run(0.5);
        // One press of the key closes just the window; the relic screen behind it stays open.
        Assert.Equal((false, true), (IsShown("decompose"), MainUIManager.Instance.IsRelicOpen()));
    }

    static bool IsBadgeOn() => Scenes.Current!.Roots.SelectMany(Below).First(thing => thing.Name == "RelicUIManager.goBadge").ActiveSelf;

    static void Own(int relic, int copies)
    {
        // Writes the number of copies straight into the relic's record, so it replaces what was
        // there and doesn't add to it.
        DataHandler.GetRelicPlay(relic)!.count = copies;
        DataHandler.SaveRelicPlay();
        Run(0.1);
    }

    /// <summary>
    /// Reads the game's data and not the labels on the card.
    /// </summary>
    static (int Level, int Fails, int Copies) State(int relic) =>
        (DataHandler.GetRelicLevel(relic), DataHandler.GetRelicPlay(relic)!.failCount, DataHandler.GetRelicCount(relic));

    /// <summary>
    /// Cards exist for relics still to be found too, so Second + 1 can be asked for.
    /// </summary>
    static RelicUIItem Card(int relic) => Scenes.Find("relicShelf")!.GetAllBelow<RelicUIItem>().Single(card => card.Key == relic);
}
