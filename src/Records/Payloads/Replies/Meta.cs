namespace XemDataFormat;

/// <summary>The quest lists, records and balances after claiming rewards.</summary>
public class pQuestRewardReturn
{
    public int missionLevel;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
    public cQuestPlaySub[]? playQuestDaily;
    public cQuestPlaySub[]? playQuestWeekly;
    public cQuestPlaySub[]? playQuestAchieve;
    public cPlayGoods? playCurrency;
}

/// <summary>The purchases, peerage and balances after buying.</summary>
public class pShopBuyReturn
{
    public int peerage;
    public long peerageExp;
    public cShopPlaySub? playShop;
    public cShopPlayLimitSub? playShopLimit;
    public cPlayGoods? playCurrency;
}

/// <summary>Whether a real-money purchase may go on, and its id.</summary>
public class pIapTryReturn
{
    public string playIapId = "";
    public bool avail;
}

/// <summary>A failed purchase was noted.</summary>
public class pIapFailReturn;

/// <summary>What a pass level's reward gave.</summary>
public class pPassRewardReturn
{
    public cPassPlay? playPass;
    public cPlayGoods? playCurrency;
    public dItemCount[]? result;
}

/// <summary>The mails waiting.</summary>
public class pMailRefreshReturn
{
    public int mailCount;
    public dMail[]? playMail;
}

/// <summary>What taking mails gave, and the mails left.</summary>
public class pMailGetReturn
{
    public int mailCount;
    public dMail[]? playMail;
    public cPlayGoods? playCurrency;
    public dItemCount[]? result;
}
