namespace XemDataFormat;

/// <summary>Announces a real-money purchase.</summary>
public class pIapTryData
{
    public int shopId;
    public string store = "";
}

/// <summary>Reports that a real-money purchase came to nothing.</summary>
public class pIapFailData
{
    public int shopId;
    public string playIapId = "";
    public int errorCode;
}

/// <summary>Hands in the receipt of a real-money purchase.</summary>
public class pIapConfirmData
{
    public string productId = "";
    public int shopId;
    public string playIapId = "";
    public string pondexOrderId = "";
    public string signature = "";
    public string json = "";
}
