namespace SpiltInk.Tests;

public class DungeonTests : HubTest
{
    public DungeonTests()
    {
        (DataHandler.Tower, DataHandler.TowerPlay) = (dTower.LocalData(), new cTowerPlay());
        (DataHandler.GoldDg, DataHandler.GoldDgPlay) = (dGoldDg.LocalData(), new cGoldDgPlay());
        (DataHandler.DiaDg, DataHandler.DiaDgPlay) = (dDiaDg.LocalData(), new cDiaDgPlay());
        (DataHandler.EquipDg, DataHandler.EquipDgPlay) = (dEquipDg.LocalData(), new cEquipDgPlay());
        (DataHandler.SoulDg, DataHandler.SoulDgPlay) = (dSoulDg.LocalData(), new cSoulDgPlay());
        (DataHandler.ProteinDg, DataHandler.ProteinDgPlay) = (dProteinDg.LocalData(), new cProteinDgPlay());
        (DataHandler.RelicDg, DataHandler.RelicDgPlay) = (dRelicDg.LocalData(), new cRelicDgPlay());
    }

    [Theory]
    [InlineData(1, 1, 1, 1, true, 0, 12)]
    [InlineData(0, 3, 10, 2, true, 0, 2)]
    [InlineData(0, 4, -1, -1, false, 0, 12)]
    public void EntryTakesAFreeTryOrElseTickets(int join, int cleared, int need, int avail, bool isOpen, int joinLeft, int ticketsLeft)
    {
        (DataHandler.GoldDg.joinMax, DataHandler.GoldDg.joinFree, DataHandler.GoldDg.joinIncTicket) = (4, 2, 5);
        (DataHandler.GoldDgPlay.join, DataHandler.GoldDgPlay.dailyClear, DataHandler.DgTicket) = (join, cleared, 12);

        Assert.Equal((need, avail), (DataHandler.NeedDgJoin(BattleType.GoldDg), DataHandler.AvailDgJoin(BattleType.GoldDg)));
        Assert.Equal(isOpen, DataHandler.UseDgJoin(BattleType.GoldDg));
        Assert.Equal((joinLeft, ticketsLeft), (DataHandler.GoldDgPlay.join, DataHandler.DgTicket));

        (DataHandler.GoldDg.joinMax, DataHandler.GoldDg.joinFree) = (0, -1);
        Assert.Equal((0, 1), (DataHandler.NeedDgJoin(BattleType.GoldDg), DataHandler.AvailDgJoin(BattleType.GoldDg)));
        Assert.True(DataHandler.UseDgJoin(BattleType.GoldDg));
        Assert.Equal((joinLeft, ticketsLeft), (DataHandler.GoldDgPlay.join, DataHandler.DgTicket));
    }

    [Fact]
    public void OnlyTheTowerAndTheDungeonsHaveEntries()
    {
        foreach (var type in Enum.GetValues<BattleType>())
        {
            var hasEntries = type is >= BattleType.Tower and <= BattleType.RelicDg;
            Assert.Equal(hasEntries, DataHandler.UseDgJoin(type));
            Assert.Equal(hasEntries, DataHandler.NeedDgJoin(type) >= 0);
        }
    }

    [Fact]
    public void DifficultiesOutsideTheTableAnswerWithFixedValues()
    {
        DataHandler.Monsters[700002] = new dMonster { id = 700002, path = "m002" };

        Assert.Equal((100000, 999999999999), (DataHandler.GetTowerHp(10), DataHandler.GetTowerHp(11)));
        Assert.Equal((200000, 999999999999), (DataHandler.GetGoldDgHp(10, true), DataHandler.GetGoldDgHp(0, true)));
        Assert.Equal((60000, 60000), (DataHandler.GetSoulDgBaseHp(0), DataHandler.GetSoulDgBaseHp(11)));
        Assert.Equal((99999999, 99999999), (DataHandler.GetEquipDgHp(11, 1), DataHandler.GetProteinDgHp(0)));
        Assert.Same(DataHandler.ProteinDg.diffs[0], DataHandler.GetProteinDgDiff(0));
        Assert.Null(DataHandler.GetDiaDgDiff(11));
        Assert.Equal((700002, "m002"), (DataHandler.GetTowerMonsterKey(11), DataHandler.GetTowerMonsterPath(1)));
    }

    [Fact]
    public void ThemeDungeonThatIsGoneIsNoOtherOne()
    {
        cThemeDgPlay first = new(1, 2);
        DataHandler.LoadThemeDg([new() { id = 1 }, new() { id = 2 }], [first, new(2, 2)]);

        DataHandler.UpdateThemeDgPlay(new(3, 2));
        DataHandler.SetThemeDgRewardGet(2, 1, true);
        DataHandler.SetThemeDgRewardGet(3, 0, true);
        DataHandler.SetThemeDgRewardGet(2, 2, true);

        Assert.Equal(2, DataHandler.GetThemeDg(2)!.id);
        Assert.Equal((null, null), (DataHandler.GetThemeDg(3), DataHandler.GetThemeDgPlay(3)));
        Assert.Equal([false, true], DataHandler.GetThemeDgPlay(2)!.rewardGet!);
        Assert.Equal([false, false], first.rewardGet!);
    }
}
