namespace SpiltInk;

/// <summary>Changes of gold, diamonds and any other balance: each is shown and saved at once.</summary>
public static partial class DataHandler
{
    public static void SetGold(BigInteger curvalue, BigInteger usedvalue)
    {
        (Gold, GoldUsed) = (curvalue, usedvalue);
        ShowGold();
        SavePlayGoods();
    }

    public static void SetDia(long curvaluep, long curvaluef, long usedvaluep, long usedvaluef)
    {
        (DiaPUsed, DiaFUsed) = (usedvaluep, usedvaluef);
        AddDia(eGoodsGet.None, 0, curvaluep, curvaluef);
    }

    public static void SubDia(eGoodsUse type, long subvalue, long curvaluep, long curvaluef, long usedvaluep, long usedvaluef) =>
        SetDia(curvaluep, curvaluef, usedvaluep, usedvaluef);

    public static void AddDia(eGoodsGet type, long addvalue, long curvaluep, long curvaluef)
    {
        (DiaP, DiaF) = (curvaluep, curvaluef);
        ShowAndSave(eGoods.Dia);
    }

    static void SetBalance(eGoods kind, long held, long? spent = null)
    {
        var purse = new Purse(PlayGoods, kind);
        purse.Held = held;
        purse.Spent = spent ?? purse.Spent;
        ShowAndSave(kind);
    }

    static void SpendBalance(eGoods kind, long amount)
    {
        new Purse(PlayGoods, kind).Spend(amount);
        ShowAndSave(kind);
    }

    static void ShowAndSave(eGoods kind)
    {
        ShowBalance(kind);
        SavePlayGoods();
    }

    /// <summary>Refreshes the currency bar, which has no place for the rarer kinds.</summary>
    static void ShowBalance(eGoods kind)
    {
        News.Tell(Topic.Goods);
        var screen = MainUIManager.Present;
        switch (kind)
        {
            case eGoods.Dia or eGoods.DiaP or eGoods.DiaF:
                screen?.UpdateDia(Dia);
                break;
            case eGoods.SoulStone:
                screen?.UpdateSoulStone(SoulStone);
                break;
            case eGoods.RelicStone:
                screen?.UpdateRelicStone(RelicStone);
                break;
            case eGoods.Protein:
                screen?.UpdateProtein(Protein);
                break;
            case eGoods.DgTicket:
                screen?.UpdateDgTicket(DgTicket);
                break;
        }
    }

    /// <summary>Refreshes the gold and every list whose prices it pays.</summary>
    static void ShowGold()
    {
        News.Tell(Topic.Gold);
        MainUIManager.Present?.UpdateGold(Gold);
        ReinforceUIManager.Present?.UpdateReinforceItem();
        EquipUIManager.Present?.UpdateWeaponUIItem();
        EquipUIManager.Present?.UpdateClothesUIItem();
    }
}
