namespace SpiltInk.Server;

/// <summary>Charges a player's wallet, and takes over the gold that the game counts.</summary>
internal static class Goods
{
    static readonly BigInteger Most = BigInteger.Pow(10, 100);

    /// <summary>Takes from a balance, of diamonds the free ones first. Refuses what the player doesn't have.</summary>
    public static void Charge(cPlayGoods wallet, eGoods kind, BigInteger amount)
    {
        switch (kind)
        {
            case eGoods.Gold:
                Require(amount, wallet.gold);
                wallet.gold -= amount;
                wallet.goldUsed += amount;
                break;
            case eGoods.Dia or eGoods.DiaF or eGoods.DiaP:
                Require(amount, (BigInteger)wallet.diaFree + wallet.diaPaid);
                var (free, paid) = Purse.Diamonds(wallet, (long)amount);
                new Purse(wallet, eGoods.DiaF).Spend(free);
                new Purse(wallet, eGoods.DiaP).Spend(paid);
                break;
            default:
                var purse = new Purse(wallet, kind);
                Require(amount, purse.Held);
                purse.Spend((long)amount);
                break;
        }
    }

    /// <summary>Stores the gold that the game reports: it alone knows what the kills of the last moments paid.</summary>
    public static void TakeGold(cPlayGoods wallet, BigInteger gold, BigInteger? goldUsed = null)
    {
        wallet.gold = Possible(gold);
        wallet.goldUsed = Possible(goldUsed ?? wallet.goldUsed);
    }

    /// <summary>
    /// Takes the gold of a claim, a run or levels. What a device tells so late that another one has saved since holds
    /// an old count: only what it brought or cost is new.
    /// </summary>
    public static void TakeGold(PlayerCall call, BigInteger before, BigInteger after, BigInteger? goldUsed = null)
    {
        if (call.Player.IsSavedElsewhere(call.Caller.Device))
        {
            TakeGold(call.Wallet, BigInteger.Max(0, call.Wallet.gold + after - before));
        }
        else
        {
            TakeGold(call.Wallet, after, goldUsed);
        }
    }

    /// <summary>A number that the game reports, unless nobody can ever reach it.</summary>
    public static BigInteger Possible(BigInteger value)
    {
        Refusal.Unless(IsPossible(value), "an impossible number");
        return value;
    }

    public static bool IsPossible(BigInteger value) => value.Sign >= 0 && value < Most;

    static void Require(BigInteger amount, BigInteger held) =>
        Refusal.Unless(amount.Sign >= 0 && amount <= held, eErrorCode.NOT_ENOUGH_CURRENCY, "balance too small");
}
