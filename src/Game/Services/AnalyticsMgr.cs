namespace SpiltInk;

/// <summary>Tells what players do.</summary>
public static class AnalyticsMgr
{
    public static void Init()
    {
    }

    public static void EventOpenApp()
    {
    }

    public static void EventCheckGameVer()
    {
    }

    public static void EventOpenAppFirst()
    {
    }

    public static void EventTryLoginGuest()
    {
    }

    public static void EventTryLoginApple()
    {
    }

    public static void EventTryLoginGoogle()
    {
    }

    public static void EventFinishLoginGuest()
    {
    }

    public static void EventFinishLoginApple()
    {
    }

    public static void EventFinishLoginGoogle()
    {
    }

    public static void EventCheckUserID(string userid)
    {
    }

    public static void EventAttend(int iclearcount, int iday)
    {
    }

    public static void EventFirstClearStage(int iarea, int istage)
    {
    }

    public static void EventClearStage(int iarea, int istage)
    {
    }

    public static void EventPeerage(int ipeeragelevel)
    {
    }

    public static void EventSkillUp(int skillid, int iprevlevel, int ilevel)
    {
    }

    public static void EventClearDungeon(BattleType dgtype, int idiff)
    {
    }

    public static void EventBuyShop(int shopid)
    {
    }

    public static void EventUseCash(string productId, string strprice, string currency, string signature, string purchaseData, string transactionId)
    {
    }

    public static void EventBuyProduct(string productid)
    {
    }

    public static void EventCompAds()
    {
    }

    public static void EventCompAdsCount(int icount)
    {
    }

    public static void EventClickAds()
    {
    }
}
