namespace SpiltInk.Tests;

/// <summary>The passes in the running game scene, against a server that the test plays.</summary>
public sealed class PassTests : LinkTest
{
    const int Monsters = (int)ePassType.Monster;
    const int Dungeons = (int)ePassType.Dungeon;

    public PassTests()
    {
        DataHandler.PlayRecordTotal.killMonster = 0;
        Server.Reply(UrlApi.PassRefresh, new dPassData
        {
            sysPass = [Ladder(Monsters, eCondition.MonsterKill, PassRules.WholeRun), Ladder(Dungeons, eCondition.DgSucc, 0)],
            playPass = [new cPassPlay(Monsters)],
        });
        OpenGame();
        DataHandler.PlayRecordTotal.killMonster = 0;
    }

    static PassManager Passes => PassManager.Instance;

    /// <summary>What waits is what is reached, not taken, and, if it is paid for, owned. Marks that are missing are not taken.</summary>
    [Theory]
    [InlineData(9, 0, false, "")]
    [InlineData(20, 0, false, "1f 2f")]
    [InlineData(20, 0, true, "1f 1p 2f 2p")]
    [InlineData(30, 1, false, "2f 3f")]
    [InlineData(30, 2, true, "1p 2p 3f 3p")]
    public void What_can_be_claimed(int kills, int taken, bool isBought, string expected)
    {
        DataHandler.AddPlayRecord(eCondition.MonsterKill, kills);
        DataHandler.UpdatePassPlay(new cPassPlay(Monsters)
        {
            isPaidPass = isBought,
            rewards = taken == 0 ? null : [.. Enumerable.Range(1, taken).Select(level => new cPassPlaySub { level = level, freePass = PassRules.Taken })],
        });
        Passes.OpenReward();
        Run(0.3);

        var cards = Find<RecycledList>("ladder").Cells.Cast<PassRewardItem>().OrderBy(card => card.Index);
        Assert.Equal(expected, string.Join(' ', cards.SelectMany(card => Waiting(card))));
        Assert.Equal(expected.Length > 0, Find<Button>("btnRewardGet").Interactable);
    }

    [Fact]
    public void The_dot_goes_out_when_midnight_takes_the_reward_away()
    {
        DataHandler.GoldDgPlay.dailyClear = 10;
        News.Tell(Topic.Minute);
        Run(0.1);
        Assert.True(IsShown("PassManager.goBadge"));
        DataHandler.GoldDgPlay.dailyClear = 0;
        News.Tell(Topic.Day);
        Run(1);
        Assert.False(IsShown("PassManager.goBadge"));
    }

    [Fact]
    public void A_list_that_does_not_come_is_asked_for_at_the_next_look()
    {
        Server.Anew(UrlApi.PassRefresh).Lose(UrlApi.PassRefresh);
        Passes.CheckList(true, false);
        Passes.OpenReward();
        Run(1);
        Assert.True(Server.Count(UrlApi.PassRefresh) == 1 && IsShown("ladder"));
        Passes.TabPassType(ePassType.Dungeon);
        Run(1);
        Assert.Equal(2, Server.Count(UrlApi.PassRefresh));
    }

    [Fact]
    public void Nobody_buys_a_pass_before_he_sees_it()
    {
        Passes.OpenReward();
        Run(0.3);
        Assert.True(IsShown("goRewardPaidBuy"));
        Passes.TabPassType(ePassType.Gold);
        Passes.BtnBuyPass();
        Assert.Equal((false, null), (IsShown("goRewardPaidBuy"), ShopManager.Instance.Buying));
    }

    static IEnumerable<string> Waiting(PassRewardItem card)
    {
        foreach (var (name, sign) in new[] { ("btnGetFree", 'f'), ("btnGetPaid", 'p') })
        {
            if (card.Object.GetAllBelow<Button>().First(button => button.Object.Name == name).Interactable)
            {
                yield return $"{card.Index + 1}{sign}";
            }
        }
    }

    static dPass Ladder(int id, eCondition condition, int period) => new()
    {
        id = id,
        condType = condition,
        passType = period,
        rewards = [.. Enumerable.Range(1, 3).Select(level => new dPassReward { level = level, condValue = 10 * level, freeRewardType = eGoods.Dia, freeRewardValue = 50, paidRewardType = eGoods.Dia, paidRewardValue = 200 })],
    };
}
