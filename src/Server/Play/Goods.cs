namespace SpiltInk.Server;

/// <summary>Grants and charges on a player's wallet.</summary>
internal static class Goods
{
    static readonly BigInteger Most = BigInteger.Pow(10, 100);

    /// <summary>Adds to a balance; diamonds are free ones unless they were paid for.</summary>
    public static void Grant(cPlayGoods wallet, eGoods kind, long amount)
    {
        var purse = new Purse(wallet, kind);
        purse.Held = checked(purse.Held + amount);
    }

    /// <summary>Takes from a balance, of diamonds the free ones first. Refuses what the player doesn't have.</summary>
    public static void Charge(cPlayGoods wallet, eGoods kind, long amount)
    {
        if (kind is eGoods.Dia or eGoods.DiaF or eGoods.DiaP)
        {
            var (free, paid) = Purse.Diamonds(wallet, amount);
            Spend(new Purse(wallet, eGoods.DiaP), paid);
            Spend(new Purse(wallet, eGoods.DiaF), free);
        }
        else
        {
            Spend(new Purse(wallet, kind), amount);
        }
    }

    /// <summary>Stores the gold that the game reports: it alone knows what the kills of the last moments paid.</summary>
    public static void TakeGold(cPlayGoods wallet, BigInteger gold, BigInteger? goldUsed = null)
    {
        wallet.gold = Possible(gold);
        wallet.goldUsed = Possible(goldUsed ?? wallet.goldUsed);
    }

    /// <summary>A number that the game reports, unless nobody can ever reach it.</summary>
    public static BigInteger Possible(BigInteger value)
    {
        Refusal.Unless(value.Sign >= 0 && value < Most, "an impossible number");
        return value;
    }

    static void Spend(Purse purse, long amount)
    {
        Refusal.Unless(amount >= 0 && amount <= purse.Held, eErrorCode.NOT_ENOUGH_CURRENCY, "balance too small");
        purse.Spend(amount);
    }
}
