/*
 * Holds the version bounds, the maintenance window and the server time, with each date kept twice:
 * as a DateTime and as text in the underscored field of the same name. SerializeString fills the
 * texts from the dates and DeserializeString goes the other way, both through Twin. A further date
 * needs a line in both methods.
 */
namespace XemDataFormat;

/// <summary>Client version bounds for each store, the maintenance window and the server's clock.</summary>
public class dGame : SerializationBase
{
    public int aosMin;
    public int aosMax;
    public int iosMin;
    public int iosMax;
    public int oneMin;
    public int oneMax;
    public bool iosCouponEnable;
    public int aosCouponMax;
    public int iosCouponMax;
    public int oneCouponMax;
    public bool isUpdate;
    public DateTime updateStartAt;
    public string? _updateStartAt;
    public DateTime updateEndAt;
    public string? _updateEndAt;
    public string updateMsg = "";
    public int logLevel;
    public DateTime serverTime;
    public string? _serverTime;

    /// <summary>
    /// Changing a date leaves its text as it was until this runs, so it must come before the texts
    /// are used.
    /// </summary>
    public override void SerializeString()
    {
        _updateStartAt = Twin.Write(updateStartAt);
        _updateEndAt = Twin.Write(updateEndAt);
        _serverTime = Twin.Write(serverTime);
    }

    public override void DeserializeString()
    {
        Twin.ReadDate(ref _updateStartAt, ref updateStartAt, this);
        Twin.ReadDate(ref _updateEndAt, ref updateEndAt, this);
        Twin.ReadDate(ref _serverTime, ref serverTime, this);
    }
}
