namespace SpiltInk.Server;

/// <summary>Grants and charges on a player's wallet.</summary>
internal static class Goods
{
    private static readonly BigInteger MostGold = BigInteger.Pow(10, 100);

    /// <summary>Whether the server keeps the balance of the kind. Gold is the game's own: the server takes it from reports.</summary>
    public static bool IsHeld(eGoods kind) => kind is >= eGoods.Dia and <= eGoods.DiaF or >= eGoods.SoulStone and <= eGoods.DgTicket
        or eGoods.BattleTicket or eGoods.BattleCoin or eGoods.Ring or eGoods.Crystal;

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
            var free = Math.Clamp(amount, 0, wallet.diaFree);
            Spend(wallet, eGoods.DiaP, amount - free);
            Spend(wallet, eGoods.DiaF, free);
        }
        else
        {
            Spend(wallet, kind, amount);
        }
    }

    /// <summary>Stores the gold that the game reports: it alone knows what the kills of the last moments paid.</summary>
    public static void TakeGold(cPlayGoods wallet, BigInteger gold, BigInteger? goldUsed = null)
    {
        var used = goldUsed ?? wallet.goldUsed;
        Refusal.Unless(gold.Sign >= 0 && gold < MostGold && used.Sign >= 0 && used < MostGold, "impossible gold");
        wallet.gold = gold;
        wallet.goldUsed = used;
    }

    private static void Spend(cPlayGoods wallet, eGoods kind, long amount)
    {
        var purse = new Purse(wallet, kind);
        Refusal.Unless(amount >= 0 && amount <= purse.Held, eErrorCode.NOT_ENOUGH_CURRENCY, "balance too small");
        purse.Held -= amount;
        purse.Spent += amount;
    }

    /// <summary>One balance of a wallet with the total spent of it.</summary>
    private readonly ref struct Purse
    {
        public readonly ref long Held;
        public readonly ref long Spent;

        public Purse(cPlayGoods wallet, eGoods kind)
        {
            switch (kind)
            {
                case eGoods.Dia or eGoods.DiaF: Held = ref wallet.diaFree; Spent = ref wallet.diaFreeUsed; break;
                case eGoods.DiaP: Held = ref wallet.diaPaid; Spent = ref wallet.diaPaidUsed; break;
                case eGoods.SoulStone: Held = ref wallet.soulStone; Spent = ref wallet.soulStoneUsed; break;
                case eGoods.RelicStone: Held = ref wallet.relicStone; Spent = ref wallet.relicStoneUsed; break;
                case eGoods.Protein: Held = ref wallet.protein; Spent = ref wallet.proteinUsed; break;
                case eGoods.DgTicket: Held = ref wallet.dgTicket; Spent = ref wallet.dgTicketUsed; break;
                case eGoods.BattleTicket: Held = ref wallet.battleTicket; Spent = ref wallet.battleTicketUsed; break;
                case eGoods.BattleCoin: Held = ref wallet.battleCoin; Spent = ref wallet.battleCoinUsed; break;
                case eGoods.Ring: Held = ref wallet.ring; Spent = ref wallet.ringUsed; break;
                case eGoods.Crystal: Held = ref wallet.crystal; Spent = ref wallet.crystalUsed; break;
                default: throw new ArgumentOutOfRangeException(nameof(kind), kind, "no balance of the wallet");
            }
        }
    }
}
