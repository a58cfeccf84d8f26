namespace XemDataFormat;

/// <summary>What a report of goods says of one balance: the gain, and the balance before and after. Gold, a big integer, stands in fields of its own.</summary>
public readonly ref struct Gain
{
    public readonly ref long Amount;
    public readonly ref long Before;
    public readonly ref long After;

    public Gain(pGetGoodsData report, eGoods kind)
    {
        switch (kind)
        {
            case eGoods.Dia or eGoods.DiaF or eGoods.DiaP: Amount = ref report.diaGet; Before = ref report.befDiaFree; After = ref report.aftDiaFree; break;
            case eGoods.SoulStone: Amount = ref report.soulStoneGet; Before = ref report.befSoulStone; After = ref report.aftSoulStone; break;
            case eGoods.RelicStone: Amount = ref report.relicStoneGet; Before = ref report.befRelicStone; After = ref report.aftRelicStone; break;
            case eGoods.Protein: Amount = ref report.proteinGet; Before = ref report.befProtein; After = ref report.aftProtein; break;
            case eGoods.DgTicket: Amount = ref report.dgTicketGet; Before = ref report.befDgTicket; After = ref report.aftDgTicket; break;
            case eGoods.BattleTicket: Amount = ref report.battleTicketGet; Before = ref report.befBattleTicket; After = ref report.aftBattleTicket; break;
            case eGoods.BattleCoin: Amount = ref report.battleCoinGet; Before = ref report.befBattleCoin; After = ref report.aftBattleCoin; break;
            case eGoods.Ring: Amount = ref report.ringGet; Before = ref report.befRing; After = ref report.aftRing; break;
            case eGoods.Crystal: Amount = ref report.crystalGet; Before = ref report.befCrystal; After = ref report.aftCrystal; break;
            default: throw new ArgumentOutOfRangeException(nameof(kind), kind, "no balance of the report");
        }
    }
}
