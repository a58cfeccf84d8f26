namespace XemDataFormat;

/// <summary>Attendance in the current cycle of 28 days.</summary>
public class cPlayAttend : SerializationBase
{
    public int day;

    /// <summary>Cycles completed.</summary>
    public int clearCount;
    public DateTime lastAttend;
    public string? _lastAttend;

    public override void SerializeString() => _lastAttend = Twin.Write(lastAttend);

    public override void DeserializeString() => Twin.ReadDate(ref _lastAttend, ref lastAttend, this);
}
