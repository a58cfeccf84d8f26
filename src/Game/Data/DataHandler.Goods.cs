namespace SpiltInk;

/// <summary>Balances, their setters and the saves of the player's core records.</summary>
public static partial class DataHandler
{
    public static BigInteger Gold { get => PlayGoods.gold; set => PlayGoods.gold = value; }
    public static BigInteger GoldUsed { get => PlayGoods.goldUsed; set => PlayGoods.goldUsed = value; }

    /// <summary>Paid and free diamonds together.</summary>
    public static long Dia => PlayGoods.diaPaid + PlayGoods.diaFree;
    public static long DiaP { get => PlayGoods.diaPaid; set => PlayGoods.diaPaid = value; }
    public static long DiaF { get => PlayGoods.diaFree; set => PlayGoods.diaFree = value; }
    public static long DiaPUsed { get => PlayGoods.diaPaidUsed; set => PlayGoods.diaPaidUsed = value; }
    public static long DiaFUsed { get => PlayGoods.diaFreeUsed; set => PlayGoods.diaFreeUsed = value; }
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

    public static void SetSoulStone(long curvalue, long usedvalue) => SetBalance(eGoods.SoulStone, curvalue, usedvalue);

    public static void SubSoulStone(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.SoulStone, curvalue, usedvalue);

    public static void AddSoulStone(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.SoulStone, curvalue);

    public static void SubSoulStone(eGoodsUse type, long subvalue) => SpendBalance(eGoods.SoulStone, subvalue);

    public static void SetRelicStone(long curvalue, long usedvalue) => SetBalance(eGoods.RelicStone, curvalue, usedvalue);

    public static void SubRelicStone(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.RelicStone, curvalue, usedvalue);

    public static void AddRelicStone(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.RelicStone, curvalue);

    public static void SubRelicStone(eGoodsUse type, long subvalue) => SpendBalance(eGoods.RelicStone, subvalue);

    public static void SetProtein(long curvalue, long usedvalue) => SetBalance(eGoods.Protein, curvalue, usedvalue);

    public static void SubProtein(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.Protein, curvalue, usedvalue);

    public static void AddProtein(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.Protein, curvalue);

    public static void SubProtein(eGoodsUse type, long subvalue) => SpendBalance(eGoods.Protein, subvalue);

    public static void SetDgTicket(long curvalue, long usedvalue) => SetBalance(eGoods.DgTicket, curvalue, usedvalue);

    public static void SubDgTicket(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.DgTicket, curvalue, usedvalue);

    public static void AddDgTicket(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.DgTicket, curvalue);

    public static void SubDgTicket(eGoodsUse type, long subvalue) => SpendBalance(eGoods.DgTicket, subvalue);

    public static void SetBattleTicket(long curvalue, long usedvalue) => SetBalance(eGoods.BattleTicket, curvalue, usedvalue);

    public static void SubBattleTicket(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.BattleTicket, curvalue, usedvalue);

    public static void AddBattleTicket(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.BattleTicket, curvalue);

    public static void SubBattleTicket(eGoodsUse type, long subvalue) => SpendBalance(eGoods.BattleTicket, subvalue);

    public static void SetBattleCoin(long curvalue, long usedvalue) => SetBalance(eGoods.BattleCoin, curvalue, usedvalue);

    public static void SubBattleCoin(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.BattleCoin, curvalue, usedvalue);

    public static void AddBattleCoin(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.BattleCoin, curvalue);

    public static void SubBattleCoin(eGoodsUse type, long subvalue) => SpendBalance(eGoods.BattleCoin, subvalue);

    public static void SetRing(long curvalue, long usedvalue) => SetBalance(eGoods.Ring, curvalue, usedvalue);

    public static void SubRing(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.Ring, curvalue, usedvalue);

    public static void AddRing(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.Ring, curvalue);

    public static void SubRing(eGoodsUse type, long subvalue) => SpendBalance(eGoods.Ring, subvalue);

    public static void SetCrystal(long curvalue, long usedvalue) => SetBalance(eGoods.Crystal, curvalue, usedvalue);

    public static void SubCrystal(eGoodsUse type, long subvalue, long curvalue, long usedvalue) => SetBalance(eGoods.Crystal, curvalue, usedvalue);

    public static void AddCrystal(eGoodsGet type, long addvalue, long curvalue) => SetBalance(eGoods.Crystal, curvalue);

    public static void SubCrystal(eGoodsUse type, long subvalue) => SpendBalance(eGoods.Crystal, subvalue);

    public static void SavePlayData() => PlayData?.Save();

    public static void SavePlayGoods() => PlayGoods?.Save();

    public static void SavePlayRecord()
    {
        PlayRecordDaily?.Save();
        PlayRecordWeekly?.Save();
        PlayRecordTotal?.Save();
    }

    private static void SetBalance(eGoods kind, long held, long? spent = null)
    {
        var purse = new Purse(PlayGoods, kind);
        purse.Held = held;
        purse.Spent = spent ?? purse.Spent;
        ShowAndSave(kind);
    }

    private static void SpendBalance(eGoods kind, long amount)
    {
        new Purse(PlayGoods, kind).Spend(amount);
        ShowAndSave(kind);
    }

    private static void ShowAndSave(eGoods kind)
    {
        ShowBalance(kind);
        SavePlayGoods();
    }

    /// <summary>Refreshes the currency bar, which has no place for the rarer kinds.</summary>
    private static void ShowBalance(eGoods kind)
    {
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
    private static void ShowGold()
    {
        MainUIManager.Present?.UpdateGold(Gold);
        ReinforceUIManager.Present?.UpdateReinforceItem();
        EquipUIManager.Present?.UpdateWeaponUIItem();
        EquipUIManager.Present?.UpdateClothesUIItem();
    }
}
