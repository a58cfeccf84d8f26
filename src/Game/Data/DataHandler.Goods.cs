/*
 * Overwrites balances with finished values or spends from one, then lets TellAndSave inform
 * listeners before saving. Gold has its own topic; the others share Topic.Goods.
 */
namespace SpiltInk;

/// <summary>Changes of gold, diamonds and any other balance: each is told and saved at once.</summary>
public static partial class DataHandler
{
    public static void SetGold(BigInteger curvalue, BigInteger usedvalue)
    {
        (Gold, GoldUsed) = (curvalue, usedvalue);
        TellAndSave(Topic.Gold);
    }

    public static void SetDia(long curvaluep, long curvaluef, long usedvaluep, long usedvaluef)
    {
        (DiaPUsed, DiaFUsed) = (usedvaluep, usedvaluef);
        // The amount 0 has no effect: AddDia stores the two balances as given. The spent totals
        // are set first, so its single notice and save cover all four values.
        AddDia(eGoodsGet.None, 0, curvaluep, curvaluef);
    }

    public static void SubDia(eGoodsUse type, long subvalue, long curvaluep, long curvaluef, long usedvaluep, long usedvaluef) =>
        SetDia(curvaluep, curvaluef, usedvaluep, usedvaluef);

    public static void AddDia(eGoodsGet type, long addvalue, long curvaluep, long curvaluef)
    {
        (DiaP, DiaF) = (curvaluep, curvaluef);
        TellAndSave(Topic.Goods);
    }

    static void SetBalance(eGoods kind, long held, long? spent = null)
    {
        var purse = new Purse(PlayGoods, kind);
        purse.Held = held;
        // Without a spent total the present one stays.
        purse.Spent = spent ?? purse.Spent;
        TellAndSave(Topic.Goods);
    }

    static void SpendBalance(eGoods kind, long amount)
    {
        new Purse(PlayGoods, kind).Spend(amount);
        TellAndSave(Topic.Goods);
    }

    static void TellAndSave(Topic topic)
    {
        News.Tell(topic);
        SavePlayGoods();
    }
}
