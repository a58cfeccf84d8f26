namespace SpiltInk.Server;

/// <summary>Changes balances for those who build and test the game; closed unless the server's options open it.</summary>
internal static class TestPaths
{
    public static readonly eGoods[] Kinds =
    [
        eGoods.Dia, eGoods.Protein, eGoods.SoulStone, eGoods.RelicStone, eGoods.DgTicket, eGoods.BattleTicket, eGoods.BattleCoin, eGoods.Ring, eGoods.Crystal,
    ];

    public static void Add(GameApi api)
    {
        foreach (var kind in Kinds)
        {
            api.Once(UrlApi.TestOf(kind) + "{amount:long}", call => Change(call, kind));
        }
    }

    static cPlayGoods Change(PlayerCall call, eGoods kind)
    {
        Refusal.Unless(call.Server.Options.AllowsTests, "the path is closed");
        var amount = long.Parse(call.Part("amount"), NumberStyles.Integer, CultureInfo.InvariantCulture);
        if (amount < 0)
        {
            Goods.Charge(call.Wallet, kind, -(BigInteger)amount);
        }
        else
        {
            Rewards.Give(call, kind, amount);
        }

        return call.Wallet;
    }
}
