namespace XemDataFormat;

/// <summary>Which rewards of one pass level were taken.</summary>
public class cPassPlaySub
{
    public int level;
    public int freePass;
    public int paidPass;
}

/// <summary>The player's state in one pass.</summary>
public class cPassPlay : SerializationBase
{
    public int passId = IdPreset.None;
    public cPassPlaySub[]? rewards;

    /// <summary>The paid track is bought.</summary>
    public bool isPaidPass;
    public DateTime endAt;
    public string? _endAt;

    public cPassPlay()
    {
    }

    public cPassPlay(int passId) => this.passId = passId;

    public override void SerializeString() => _endAt = Twin.Write(endAt);

    public override void DeserializeString() => Twin.ReadDate(ref _endAt, ref endAt, this);
}
