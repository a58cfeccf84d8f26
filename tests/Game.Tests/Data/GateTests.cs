namespace SpiltInk.Tests;

public class GateTests : HubTest
{
    [Theory]
    [InlineData(0, 0, true, false, false, false)]
    [InlineData(1, 0, true, true, false, false)]
    [InlineData(4, 0, true, true, true, false)]
    [InlineData(9, 20, true, true, true, false)]
    [InlineData(9, 21, true, true, true, true)]
    public void ButtonsOpenAlongTheStageRoad(int clearStage, int tutorial, bool monsters, bool autoBattle, bool shop, bool offline)
    {
        (DataHandler.PlayData.clearStage, DataHandler.PlayData.tutorial) = (clearStage, tutorial);

        Assert.Equal(
            (monsters, autoBattle, shop, offline),
            (DataHandler.IsOpenMonsterBtn(), DataHandler.IsOpenAutoBattleBtn(), DataHandler.IsOpenShopBtn(), DataHandler.IsOpenOfflineReward()));
    }

    [Fact]
    public void SomeGatesAskForARankOrASwitchBesides()
    {
        DataHandler.PlayData.clearArea = 9;
        DataHandler.SoulDg = new dSoulDg { openArea = 5, openPeerage = 202003 };
        DataHandler.Const.partyOpenPeerages = [0, 202003, 202004];
        Assert.False(DataHandler.IsOpenDungeon(BattleType.SoulDg));

        DataHandler.PlayData.peerage = 202003;
        Assert.True(DataHandler.IsOpenDungeon(BattleType.SoulDg));
        Assert.Equal([true, true, false, false], Enumerable.Range(0, 4).Select(DataHandler.IsOpenComrade));
        Assert.Equal([true, true, true, true, false], Enumerable.Range(0, 5).Select(DataHandler.IsOpenGacha));
        Assert.Equal((false, true), (DataHandler.IsOpenThemeDgBtn(), DataHandler.IsOpenJustThemeDg()));
    }
}
