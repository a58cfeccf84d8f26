namespace XemDataFormat;

/// <summary>One balance of a wallet with the total spent of it. Gold, a big integer, has none.</summary>
public readonly ref struct Purse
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

    /// <summary>Whether the kind has a balance here.</summary>
    public static bool Has(eGoods kind) => kind is >= eGoods.Dia and <= eGoods.DiaF or >= eGoods.SoulStone and <= eGoods.DgTicket
        or eGoods.BattleTicket or eGoods.BattleCoin or eGoods.Ring or eGoods.Crystal;

    /// <summary>Moves an amount from the balance to the total spent; whether it is there is the caller's question.</summary>
    public void Spend(long amount)
    {
        Held -= amount;
        Spent += amount;
    }

    /// <summary>How a price in diamonds is paid: free ones first.</summary>
    public static (long free, long paid) Diamonds(cPlayGoods wallet, long amount)
    {
        var free = Math.Min(amount, Math.Max(0, wallet.diaFree));
        return (free, amount - free);
    }
}
