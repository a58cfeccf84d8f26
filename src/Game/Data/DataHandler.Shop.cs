namespace SpiltInk;

/// <summary>Shop, passes and events.</summary>
public static partial class DataHandler
{
    public static void UpdateShop(dShop[]? datas, cShopPlaySub[]? playdatas, cShopPlayLimitSub[]? limitdatas)
    {
    }

    public static void UpdateShopPlay(cShopPlaySub? data, cShopPlayLimitSub? limitdata)
    {
    }

    public static List<int>? GetShopKeys(eShopType type) => null;

    public static int GetShopKey(eShopType type, int itemindex) => 0;

    public static dShop[] GetShops() => Shops;

    public static dShop? GetShopByIndex(int index) => null;

    public static dShop? GetShop(int key) => null;

    public static string? GetShopPath(int key) => null;

    public static cShopPlaySub? GetShopPlay(int key) => null;

    public static cShopPlayLimitSub? GetShopPlayLimit(int key) => null;

    public static dShopPop? GetShopPop(eCondition cond, long ivalue) => null;

    public static int GetShopTotalCount(int key) => 0;

    /// <summary>Purchases in the running limit period, or ever for a row without a limit.</summary>
    public static int GetShopBuyCount(int key) => 0;

    /// <summary>Price text of a row sold for real money.</summary>
    public static string GetShopPriceCash(int key) => "";

    public static void UpdatePass(dPass[]? datas, cPassPlay[]? playdatas)
    {
    }

    public static void UpdatePassPlay(cPassPlay playdata)
    {
    }

    public static Dictionary<int, dPass> GetPasses() => Passes;

    public static dPass? GetPass(int key) => null;

    public static Dictionary<int, cPassPlay> GetPassesPlay() => PassPlays;

    public static cPassPlay? GetPassPlay(int key) => null;

    public static BigInteger GetPassCondValue(eCondition cond, bool istotal) => 0;

    public static dEvent[] GetEvents() => Events;

    public static dEvent? GetEventByIndex(int index) => null;

    public static List<dEvent> GetOpenEvents() => EventOpens;

    public static dEvent? GetOpenEventByIndex(int index) => null;

    public static dEvent? GetOpenEvent(eEventType type) => null;

    public static bool IsOpenEvent(DateTime startat, DateTime endat, fDays repeat) => false;
}
