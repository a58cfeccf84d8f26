namespace XemDataFormat;

/// <summary>A mail with a reward.</summary>
public class dMail : SerializationBase
{
    public string id = "";
    public string header = "";
    public string title = "";
    public eGoods rewardType;
    public BigInteger rewardValue;
    public string? _rewardValue;
    public DateTime expiredAt;
    public string? _expiredAt;

    public override void SerializeString()
    {
        _rewardValue = Twin.Write(rewardValue);
        _expiredAt = Twin.Write(expiredAt);
    }

    public override void DeserializeString()
    {
        rewardValue = Twin.ReadBig(ref _rewardValue, this);
        Twin.ReadDate(ref _expiredAt, ref expiredAt, this);
    }
}

/// <summary>Sender of a mail.</summary>
public enum eMailType
{
    System = 0,
    GM = 1,
}
