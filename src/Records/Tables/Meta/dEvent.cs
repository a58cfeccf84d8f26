namespace XemDataFormat;

/// <summary>A time-limited event that scales one value of the game.</summary>
public class dEvent : SerializationBase
{
    public int id;
    public string title = "";
    public string description = "";
    public string path = "";
    public eEventType eventType;
    public eMoveType contentId;
    public fDays repeat;
    public double scale;
    public int sortOrder;
    public DateTime startAt;
    public string? _startAt;
    public DateTime endAt;
    public string? _endAt;

    public override void SerializeString()
    {
        _startAt = Twin.Write(startAt);
        _endAt = Twin.Write(endAt);
    }

    public override void DeserializeString()
    {
        // An event without an end never opens, also when the row is read anew.
        (startAt, endAt) = (default, default);
        Twin.ReadDate(ref _startAt, ref startAt, this);
        Twin.ReadDate(ref _endAt, ref endAt, this);
    }
}
