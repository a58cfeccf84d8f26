namespace SpiltInk;

/// <summary>Grants and charges of goods and items.</summary>
public static partial class DataHandler
{
    /// <summary>Takes over the server's wallet; with <paramref name="localexclude"/> the device's own gold stays.</summary>
    public static void SetGoods(cPlayGoods playcurrency, bool localexclude)
    {
    }

    /// <summary>Adds gold, with the buffs and events that the reason calls for.</summary>
    public static void AddGold(eGoodsGet type, BigInteger addvalue)
    {
    }

    public static void SubGold(eGoodsUse type, BigInteger subvalue)
    {
    }

    /// <summary>Charges diamonds, free ones first.</summary>
    public static void SubDia(eGoodsUse type, long subvalue)
    {
    }

    public static void AddGoods(eGoodsGet type, eGoods goodstype, BigInteger addvalue)
    {
    }

    public static void SubGoods(eGoodsUse type, eGoods goodstype, BigInteger subvalue)
    {
    }

    /// <summary>Rolls the drops of a boss cleared for the first time.</summary>
    public static void AddBossGoodsP()
    {
    }

    /// <summary>The gold of a gold-rate reward.</summary>
    public static BigInteger GetBestStageGoldIncludeBuff(bool bboss, BigInteger birate) => 0;

    /// <summary>Grants a list of rewards, takes over the server's wallet and returns what a reward box shows.</summary>
    public static List<cGoods> AddGoods(eGoodsGet addtype, bool baddgoods, bool badditem, dItemCount[]? result, pGetGoodsData? getgoods, cPlayGoods? playcurrency, bool blocalexclude) => [];

    public static void AddWeapon(dItemCount item)
    {
    }

    public static void AddCostume(dItemCount item)
    {
    }

    /// <summary>Grants a companion; further copies become soul stones.</summary>
    public static void AddComrade(dItemCount item)
    {
    }

    public static void AddRelic(dItemCount item)
    {
    }

    public static void AddSkin(dItemCount item)
    {
    }
}
