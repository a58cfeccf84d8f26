namespace SpiltInk.Tests;

public sealed class GoodsTests : HubTest
{
    public static TheoryData<string> Kinds => new("SoulStone", "RelicStone", "Protein", "DgTicket", "BattleTicket", "BattleCoin", "Ring", "Crystal");

    /// <summary>The eight kinds share four operations under names of their own.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void Balances_are_stored_as_told_and_saved(string kind)
    {
        Call("Set" + kind, 10L, 1L);
        Assert.Equal((10, 1), Balance(kind));
        Call("Add" + kind, eGoodsGet.Shop, 5L, 12L);
        Assert.Equal((12, 1), Balance(kind));
        Call("Sub" + kind, eGoodsUse.Shop, 5L, 2L, 7L);
        Assert.Equal((2, 7), Balance(kind));
        Call("Sub" + kind, eGoodsUse.Shop, 3L);
        Assert.Equal((-1, 10), Balance(kind));

        var others = typeof(cPlayGoods).GetFields().Where(field => field.FieldType == typeof(long)).Sum(field => (long)field.GetValue(DataHandler.PlayGoods)!);
        Assert.Equal(9, others);
        Assert.Equal(Noon, cPlayGoods.Load().lastTime);
    }

    [Fact]
    public void Gold_and_diamonds_have_two_counters_each()
    {
        DataHandler.SetGold(BigInteger.Pow(10, 30), 4);
        DataHandler.SetDia(1, 2, 3, 4);
        DataHandler.AddDia(eGoodsGet.Mail, 99, 5, 6);
        DataHandler.SubDia(eGoodsUse.Shop, 99, 5, 1, 3, 9);

        var saved = cPlayGoods.Load();
        Assert.Equal((BigInteger.Pow(10, 30), 4), (saved.gold, saved.goldUsed));
        Assert.Equal((5, 1, 3, 9), (saved.diaPaid, saved.diaFree, saved.diaPaidUsed, saved.diaFreeUsed));
        Assert.Equal(6, DataHandler.Dia);
    }

    [Fact]
    public void Without_records_there_is_nothing_to_save()
    {
        DataHandler.ResetAll();
        DataHandler.SavePlayRecord();
        DataHandler.SavePlayData();
        DataHandler.PlayRecordWeekly = new cPlayRecordWeekly { playTime = 3 };
        DataHandler.SavePlayRecord();
        Assert.Equal(3, cPlayRecordWeekly.Load().playTime);
    }

    static (long held, long spent) Balance(string kind) =>
        ((long)typeof(DataHandler).GetProperty(kind)!.GetValue(null)!, (long)typeof(DataHandler).GetProperty(kind + "Used")!.GetValue(null)!);

    static void Call(string operation, params object[] arguments) =>
        typeof(DataHandler).GetMethod(operation, [.. arguments.Select(argument => argument.GetType())])!.Invoke(null, arguments);
}
