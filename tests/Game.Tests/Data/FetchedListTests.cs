namespace SpiltInk.Tests;

/// <summary>Mails, rankings and the season: what the hub keeps of the server's answers.</summary>
public class FetchedListTests : HubTest
{
    [Theory]
    [InlineData(eRankType.BattlePower)]
    [InlineData(eRankType.PVE)]
    [InlineData(eRankType.PVP)]
    [InlineData(eRankType.Bridge)]
    public void RankingIsDueAgainAfterAWhile(eRankType type)
    {
        DataHandler.LoadRank(type, null);
        Assert.Equal((-1, 0), (DataHandler.GetRankInfo(type)!.myRank, DataHandler.GetRanks(type).Length));
        Assert.Equal(DateTime.MinValue, DueAt());

        DataHandler.LoadRank(type, new() { myRank = 3, rankings = [new() { rank = 1 }] });
        Assert.Equal(1, DataHandler.GetRankByIndex(type, 0)!.rank);
        Assert.Null(DataHandler.GetRankByIndex(type, 1));
        Assert.Equal(Noon.AddMinutes(5), DueAt());

        DateTime DueAt() => type switch
        {
            eRankType.BattlePower => DataHandler.RankBPRefreshTime,
            eRankType.PVE => DataHandler.RankPVERefreshTime,
            eRankType.PVP => DataHandler.RankPVPRefreshTime,
            _ => DataHandler.RankBridgeRefreshTime,
        };
    }

    [Fact]
    public void RankingIsDueAgainAfterADuel()
    {
        DataHandler.LoadRank(eRankType.PVP, new() { rankings = [] });

        DataHandler.UpdateMyPvpRank(totalrank: 1, myrank: 1, mytier: 4, mypoint: 1020, weaponview: 0, costumeview: 0);

        Assert.True(DataHandler.RankPVPRefreshTime <= Noon);
    }

    [Fact]
    public void FirstFittingRowGivesTheSeasonsReward()
    {
        DataHandler.PvpSys = new()
        {
            rankRewards = [Row(1, 2, 100), Row(5, 2, 50), Row(0, 2, 10), Row(3, 2, 70)],
            tier = [new() { id = 4 }, new() { id = 5 }],
        };

        Assert.Equal([100, 50, 10, 10], new[] { 1, 5, 9, 3 }.Select(rank => (int)DataHandler.GetPvpReward(rank, 2)!.goodsCnt));
        Assert.Null(DataHandler.GetPvpReward(1, 3));
        Assert.Equal((5, 4), (DataHandler.GetPvpTier(5).id, DataHandler.GetPvpTier(9).id));

        static dPvpReward Row(int rank, int tier, int value) => new() { rank = rank, tierId = tier, rewardType = eGoods.Dia, rewardValue = value };
    }

    [Theory]
    [InlineData(IdPreset.Tier_Gold, "pvp_tier_50", "203050")]
    [InlineData(IdPreset.None, "pvp_tier_10", "203010")]
    public void TiersAreKnownWithoutASeason(int id, string name, string path)
    {
        DataHandler.PvpSys = null;

        Assert.Equal((name, path), (DataHandler.GetPvpTier(id).name, DataHandler.GetPvpTier(id).path));
    }

    [Fact]
    public void MailListIsDueWhenTheServerCountsAnother()
    {
        DataHandler.Mails = [new() { id = "a", rewardType = eGoods.Empty }, new() { id = "b", rewardType = eGoods.Dia }];
        (DataHandler.MailIds["a"], DataHandler.MailIds["b"]) = (0, 1);

        DataHandler.MailRefreshTime = Noon.AddMinutes(5);

        DataHandler.SetMailCount(2);
        Assert.Equal(Noon.AddMinutes(5), DataHandler.MailRefreshTime);
        DataHandler.SetMailCount(3);
        Assert.Equal(Noon, DataHandler.MailRefreshTime);
        Assert.Equal([false, true, false], new[] { "a", "b", "c" }.Select(DataHandler.ReceiveMailItem));
    }
}
