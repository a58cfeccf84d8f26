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

    /// <summary>
    /// Takes over what gold has come in: the game alone counts that, and the server what is bought with it. What a device
    /// tells so late that another one has saved since holds an old count, and changes gold of which no device knows.
    /// </summary>
    public static void TakeGold(PlayerCall call, BigInteger gold, BigInteger goldUsed)
    {
        var all = Possible(gold) + Possible(goldUsed);
        if (call.Player.IsSavedElsewhere(call.Caller.Device))
        {
            call.Player.savedBy = PlayerState.NoDevice;
        }
        else
        {
            call.Wallet.gold = BigInteger.Max(0, all - call.Wallet.goldUsed);
        }
    }

    /// <summary>Takes over the gold of a claim or a run, with what the device had before.</summary>
    public static void TakeGain(PlayerCall call, BigInteger before, BigInteger after, BigInteger? goldUsed = null)
    {
        TakeGold(call, before, goldUsed ?? call.Wallet.goldUsed);
        call.Wallet.gold = Possible(call.Wallet.gold + after - before);
    }

    /// <summary>Charges levels that are paid on the device. Where another one has saved since, they count only if there is gold left for them.</summary>
    public static void ChargeLevels(PlayerCall call, BigInteger price)
    {
        var wallet = call.Wallet;
        Refusal.UnlessMatched(price <= wallet.gold || !call.Player.IsSavedElsewhere(call.Caller.Device), "the gold was spent elsewhere");
        wallet.gold = BigInteger.Max(0, wallet.gold - price);
        wallet.goldUsed += price;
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
