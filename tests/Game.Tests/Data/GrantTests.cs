using static XemDataFormat.eGoods;

namespace SpiltInk.Tests;

public sealed class GrantTests : HubTest
{
    public GrantTests()
    {
        DataHandler.InitDataHandler();
        DataHandler.InitPlayData();
        DataHandler.PlayGoods = new cPlayGoods { gold = 0 };
        BuffManager.Instance.ResetAll();
        BuffManager.Instance.iCostumeGold = 500000;
        foreach (var row in DataHandler.Stages[1].Values)
        {
            row.rewardsNormal = [Drop(Gold, 10)];
            row.rewardsBoss = [Drop(Gold, 99), Drop(Dia, 5), Drop(SoulStone, 6), Drop(Protein, 7), Drop(DgTicket, 8, dropRate: 400000)];
        }
    }

    [Theory]
    [InlineData(eGoodsGet.Stage, 3000, true)]
    [InlineData(eGoodsGet.Boss, 3000, true)]
    [InlineData(eGoodsGet.Mail, 1500, false)]
    [InlineData(eGoodsGet.Shop, 1000, false)]
    [InlineData(eGoodsGet.Offline, 1000, false)]
    [InlineData(eGoodsGet.GoldBox, 1000, false)]
    public void Gold_grows_by_buffs_and_events_as_its_source_allows(eGoodsGet source, int gold, bool isCounted)
    {
        DataHandler.EventValues[eEventType.StageGold] = 2;
        DataHandler.AddGold(source, 1000);
        Assert.Equal(gold, cPlayGoods.Load().gold);
        cPlayRecord[] records = [DataHandler.PlayRecordDaily, DataHandler.PlayRecordWeekly, DataHandler.PlayRecordTotal];
        Assert.All(records, record => Assert.Equal(isCounted ? gold : 0, record.stageGold));
    }

    [Theory]
    [InlineData(30, 50, 0, 80, 30, 20)]
    [InlineData(50, 50, 0, 100, 50, 0)]
    [InlineData(60, 50, 10, 100, 50, 0)]
    public void Free_diamonds_are_spent_first(int free, int price, int freeLeft, int paidLeft, int freeUsed, int paidUsed)
    {
        DataHandler.SetDia(100, free, 0, 0);
        DataHandler.SubGoods(eGoodsUse.Shop, Dia, price);
        Assert.Equal((freeLeft, paidLeft, freeUsed, paidUsed), (DataHandler.DiaF, DataHandler.DiaP, DataHandler.DiaFUsed, DataHandler.DiaPUsed));
    }

    [Fact]
    public void One_kind_is_granted_to_its_own_balance_or_not_at_all()
    {
        DataHandler.AddGoods(eGoodsGet.Mail, Dia, 3);
        DataHandler.AddGoods(eGoodsGet.Mail, DiaP, 4);
        DataHandler.AddGoods(eGoodsGet.Mail, Ring, 5);
        DataHandler.AddGoods(eGoodsGet.Mail, GoldRate, 6);
        DataHandler.SubGoods(eGoodsUse.Shop, Ring, 2);
        Assert.Throws<OverflowException>(() => DataHandler.AddGoods(eGoodsGet.Mail, Ring, BigInteger.Pow(10, 20)));
        Assert.Equal((3, 4, 3, 0), (DataHandler.DiaF, DataHandler.DiaP, DataHandler.Ring, DataHandler.Gold));
    }

    [Fact]
    public void Without_a_report_a_reward_list_shows_its_goods_and_grants_its_items()
    {
        var (weapon, relic) = (DataHandler.Weapons[2].id, DataHandler.Relics[1].id);
        var shown = DataHandler.AddGoods(
            eGoodsGet.Shop, true, true, [Item(SoulStone, 2), Item(DiaP, 3), Item(SoulStone, 4), Item(DiaF, 5), Item(Cash, 9), Item(GoldRate, 2), Item(weapon, 3), Item(relic, 1)], null, null, true);

        Assert.Equal([(SoulStone, 6), (Dia, 8), (Gold, 30), ((eGoods)weapon, 3), ((eGoods)relic, 1)], Lines(shown));
        Assert.Equal((30, 0, 0), (DataHandler.Gold, DataHandler.SoulStone, DataHandler.Dia));
        Assert.Equal((true, 2), (DataHandler.GetWeaponHave(weapon), DataHandler.GetWeaponCount(weapon)));
        Assert.Equal((true, 0), (DataHandler.GetRelicHave(relic), DataHandler.GetRelicCount(relic)));
    }

    /// <summary>The report was made when the request left; kills paid gold since.</summary>
    [Fact]
    public void A_reply_adds_the_reported_gold_to_what_the_player_has_now()
    {
        DataHandler.SetGold(100, 7);
        var report = new pGetGoodsData { goldGet = 40, befGold = 100, aftGold = 140, proteinGet = 2 };
        DataHandler.AddGold(eGoodsGet.None, 1000);
        var shown = DataHandler.AddGoods(
            eGoodsGet.Mail, true, true, [Item(Gold, 40), Item(GoldRate, 2), Item(Event1, 1)], report, new cPlayGoods { gold = 1, protein = 22 }, true);

        Assert.Equal([(Gold, 40), (Protein, 2), (Event1, 1)], Lines(shown));
        Assert.Equal((1140, 7, 22), (DataHandler.Gold, DataHandler.GoldUsed, DataHandler.Protein));
        Assert.Equal(1140, cPlayGoods.Load().gold);
    }

    [Fact]
    public void A_claim_reports_every_balance_before_and_after_it()
    {
        DataHandler.PlayGoods = new cPlayGoods { gold = 100, diaPaid = 3, diaFree = 4, crystal = 5 };
        var report = new pMailGetData { id = "7" }.WithGoods([Item(DiaP, 2), Item(Gold, 1), Item(GoldRate, 2), Item(Crystal, 3), Item(DataHandler.Weapons[2].id, 1)], times: 2);

        Assert.Equal((62, 100, 162), (report.goldGet, report.befGold, report.aftGold));
        Assert.Equal((4, 3, 3, 4, 8), (report.diaGet, report.befDiaPaid, report.aftDiaPaid, report.befDiaFree, report.aftDiaFree));
        Assert.Equal((6, 5, 11, 0), (report.crystalGet, report.befCrystal, report.aftCrystal, report.aftRing));
    }

    [Fact]
    public void Further_copies_of_a_companion_become_soul_stones()
    {
        var row = DataHandler.Comrades[3];
        row.decomposeSoul = 5;
        DataHandler.AddComrade(Item(row.id, 1));
        Assert.Equal((0, true, 1), (DataHandler.SoulStone, DataHandler.bComradeNew, DataHandler.ComradeTotalLevel));
        DataHandler.AddComrade(Item(row.id, 2));
        Assert.Equal(10, DataHandler.SoulStone);
    }

    /// <summary>One moves in, and for each other come soul stones.</summary>
    [Fact]
    public void A_reward_box_shows_of_a_companion_what_comes()
    {
        var row = DataHandler.Comrades[3];
        row.decomposeSoul = 5;
        Assert.Equal([((eGoods)row.id, 1), (SoulStone, 10)], Granted(3));
        Assert.Equal([(SoulStone, 5)], Granted(1));

        IEnumerable<(eGoods, BigInteger)> Granted(int copies) => Lines(DataHandler.AddGoods(eGoodsGet.Shop, true, true, [Item(row.id, copies)], null, null, true));
    }

    [Theory]
    [InlineData(10, 1, 9, 5, 6)]
    [InlineData(9, 1, 9, 0, 0)]
    [InlineData(10, 1, 10, 0, 0)]
    [InlineData(10, 2, 1, 0, 0)]
    public void An_areas_last_boss_drops_goods_once(int stage, int clearArea, int clearStage, int diamonds, int souls)
    {
        DataHandler.GoToStage(1, stage, clearArea, clearStage);
        Draw(500000);
        DataHandler.AddBossGoodsP();
        Assert.Equal((diamonds, souls, 0, 0), (DataHandler.DiaF, DataHandler.SoulStone, DataHandler.Protein, DataHandler.DgTicket));
    }

    static IEnumerable<(eGoods, BigInteger)> Lines(List<cGoods> shown) => shown.Select(line => (line.goodsType, line.goodsCnt));

    static dItemCount Item(eGoods kind, long amount) => Item((int)kind, amount);

    static dItemCount Item(int kind, long amount) => new(kind, amount);

    static dStageReward Drop(eGoods kind, int amount, int dropRate = 1000000) =>
        new() { type = (int)kind, iValue = amount, value = amount, dropRate = dropRate };
}
