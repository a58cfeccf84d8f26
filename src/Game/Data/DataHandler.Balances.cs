/*
 * Gives the player's currencies names and passes their changes on to SetBalance and SpendBalance.
 * The properties are plain windows onto PlayGoods, with no copy kept here, so a reader sees the
 * stored value at once. For the eight kinds with methods, the number of arguments decides what Sub
 * does: two arguments charge an amount through SpendBalance, four store finished totals through
 * SetBalance. Gold and diamonds have only properties here.
 */
namespace SpiltInk;

/// <summary>
/// The balances by their names. Eight kinds work alike: Set, Add and the long form of Sub store what the server says,
/// the short form of Sub charges here.
/// </summary>
public static partial class DataHandler
{
    /// <summary>
    /// Gold is a BigInteger and so can outgrow the long that the other balances use.
    /// </summary>
    public static BigInteger Gold { get => PlayGoods.gold; set => PlayGoods.gold = value; }
    public static BigInteger GoldUsed { get => PlayGoods.goldUsed; set => PlayGoods.goldUsed = value; }

    /// <summary>Paid and free diamonds together.</summary>
    public static long Dia => PlayGoods.diaPaid + PlayGoods.diaFree;
    /// <summary>
    /// Paid and free diamonds are kept apart, each with its own used total, so a charge must be
    /// split between them by whoever makes it.
    /// </summary>
    public static long DiaP { get => PlayGoods.diaPaid; set => PlayGoods.diaPaid = value; }
    public static long DiaF { get => PlayGoods.diaFree; set => PlayGoods.diaFree = value; }
    public static long DiaPUsed { get => PlayGoods.diaPaidUsed; set => PlayGoods.diaPaidUsed = value; }
    public static long DiaFUsed { get => PlayGoods.diaFreeUsed; set => PlayGoods.diaFreeUsed = value; }
    /// <summary>
    /// This setter and those below write the field alone; they do not pass through SetBalance as
    /// the methods do.
    /// </summary>
    public static long SoulStone { get => PlayGoods.soulStone; set => PlayGoods.soulStone = value; }
    public static long SoulStoneUsed { get => PlayGoods.soulStoneUsed; set => PlayGoods.soulStoneUsed = value; }
    public static long RelicStone { get => PlayGoods.relicStone; set => PlayGoods.relicStone = value; }
    public static long RelicStoneUsed { get => PlayGoods.relicStoneUsed; set => PlayGoods.relicStoneUsed = value; }
    public static long Protein { get => PlayGoods.protein; set => PlayGoods.protein = value; }
    public static long ProteinUsed { get => PlayGoods.proteinUsed; set => PlayGoods.proteinUsed = value; }
    public static long DgTicket { get => PlayGoods.dgTicket; set => PlayGoods.dgTicket = value; }
    public static long DgTicketUsed { get => PlayGoods.dgTicketUsed; set => PlayGoods.dgTicketUsed = value; }
    public static long BattleTicket { get => PlayGoods.battleTicket; set => PlayGoods.battleTicket = value; }
    public static long BattleTicketUsed { get => PlayGoods.battleTicketUsed; set => PlayGoods.battleTicketUsed = value; }
    public static long BattleCoin { get => PlayGoods.battleCoin; set => PlayGoods.battleCoin = value; }
    public static long BattleCoinUsed { get => PlayGoods.battleCoinUsed; set => PlayGoods.battleCoinUsed = value; }
    public static long Ring { get => PlayGoods.ring; set => PlayGoods.ring = value; }
    public static long RingUsed { get => PlayGoods.ringUsed; set => PlayGoods.ringUsed = value; }
    public static long Crystal { get => PlayGoods.crystal; set => PlayGoods.crystal = value; }
    public static long CrystalUsed { get => PlayGoods.crystalUsed; set => PlayGoods.crystalUsed = value; }

    /// <summary>
    /// Both numbers are totals that replace the stored ones, not differences.
    /// </summary>
    public static void SetSoulStone(long curvalue, long usedvalue) => SetBalance(eGoods.SoulStone, curvalue, usedvalue);

    /// <summary>
    /// Only curvalue and usedvalue count; type and subvalue are not read. With 100 stones and 30
    /// spent, the caller passes 70 as curvalue, not 30.
    /// </summary>
    public static void SubSoulStone(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.SoulStone, curvalue, usedvalue);

    /// <summary>
    /// curvalue is the balance after the gain. AddComrade shows the pattern: holding 100 and
    /// gaining 30, it passes 30 and 130, and only the 130 is stored. No used total is handed over,
    /// as a gain spends nothing.
    /// </summary>
    public static void AddSoulStone(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.SoulStone, curvalue);

    /// <summary>
    /// Here subvalue is the amount itself and SpendBalance does the charging. Nothing is returned,
    /// so the caller can't learn the outcome from this call.
    /// </summary>
    public static void SubSoulStone(eGoodsUse type, long subvalue) => SpendBalance(eGoods.SoulStone, subvalue);

    public static void SetRelicStone(long curvalue, long usedvalue) => SetBalance(eGoods.RelicStone, curvalue, usedvalue);

    /// <summary>
    /// Dropping the last two arguments would still compile, but would pick the charging form and
    /// take subvalue off instead of storing totals.
    /// </summary>
    public static void SubRelicStone(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.RelicStone, curvalue, usedvalue);

    public static void AddRelicStone(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.RelicStone, curvalue);

    public static void SubRelicStone(eGoodsUse type, long subvalue) => SpendBalance(eGoods.RelicStone, subvalue);

    public static void SetProtein(long curvalue, long usedvalue) => SetBalance(eGoods.Protein, curvalue, usedvalue);

    public static void SubProtein(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.Protein, curvalue, usedvalue);

    /// <summary>
    /// Passing the gain as curvalue would replace the whole balance with it.
    /// </summary>
    public static void AddProtein(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.Protein, curvalue);

    public static void SubProtein(eGoodsUse type, long subvalue) => SpendBalance(eGoods.Protein, subvalue);

    public static void SetDgTicket(long curvalue, long usedvalue) => SetBalance(eGoods.DgTicket, curvalue, usedvalue);

    /// <summary>
    /// The caller must have both new totals at hand; neither is worked out from subvalue.
    /// </summary>
    public static void SubDgTicket(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.DgTicket, curvalue, usedvalue);

    public static void AddDgTicket(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.DgTicket, curvalue);

    public static void SubDgTicket(eGoodsUse type, long subvalue) => SpendBalance(eGoods.DgTicket, subvalue);

    public static void SetBattleTicket(long curvalue, long usedvalue) => SetBalance(eGoods.BattleTicket, curvalue, usedvalue);

    /// <summary>
    /// The eGoods value alone decides which balance changes, so it must match the method's name;
    /// tickets and coins of battle are separate kinds.
    /// </summary>
    public static void SubBattleTicket(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.BattleTicket, curvalue, usedvalue);

    public static void AddBattleTicket(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.BattleTicket, curvalue);

    public static void SubBattleTicket(eGoodsUse type, long subvalue) => SpendBalance(eGoods.BattleTicket, subvalue);

    public static void SetBattleCoin(long curvalue, long usedvalue) => SetBalance(eGoods.BattleCoin, curvalue, usedvalue);

    public static void SubBattleCoin(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.BattleCoin, curvalue, usedvalue);

    public static void AddBattleCoin(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.BattleCoin, curvalue);

    /// <summary>
    /// As in the other short forms, type is not passed on to SpendBalance.
    /// </summary>
    public static void SubBattleCoin(eGoodsUse type, long subvalue) => SpendBalance(eGoods.BattleCoin, subvalue);

    public static void SetRing(long curvalue, long usedvalue) => SetBalance(eGoods.Ring, curvalue, usedvalue);

    public static void SubRing(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.Ring, curvalue, usedvalue);

    /// <summary>
    /// The new total is stored as given and is not checked against addvalue.
    /// </summary>
    public static void AddRing(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.Ring, curvalue);

    public static void SubRing(eGoodsUse type, long subvalue) => SpendBalance(eGoods.Ring, subvalue);

    public static void SetCrystal(long curvalue, long usedvalue) => SetBalance(eGoods.Crystal, curvalue, usedvalue);

    public static void SubCrystal(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.Crystal, curvalue, usedvalue);

    public static void AddCrystal(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.Crystal, curvalue);

    /// <summary>
    /// A new kind needs the same four methods, each with its own eGoods value.
    /// </summary>
    public static void SubCrystal(eGoodsUse type, long subvalue) => SpendBalance(eGoods.Crystal, subvalue);
}
