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
    public int scale;
    public int sortOrder;
    public string? _startAt;
    public string? _endAt;
    private DateTime start;
    private DateTime end;

    public DateTime startAt
    {
        get => start;
        set => start = value;
    }

    public DateTime endAt
    {
        get => end;
        set => end = value;
    }

    public override void SerializeString()
    {
        _startAt = Twin.Write(start);
        _endAt = Twin.Write(end);
    }

    public override void DeserializeString()
    {
        (start, end) = (default, default);
        Twin.ReadDate(ref _startAt, ref start, this);
        Twin.ReadDate(ref _endAt, ref end, this);
    }
}
