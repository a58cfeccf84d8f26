namespace XemDataFormat;

/// <summary>One relic of the player.</summary>
public class cRelicPlaySub : IIdEntry
{
    public int relicId = IdPreset.None;

    /// <summary>The relic is owned.</summary>
    public bool have;

    /// <summary>Copies held.</summary>
    public int count;
    public int level = 1;

    /// <summary>Failed reinforcements, which raise the next one's rate.</summary>
    public int failCount;

    public cRelicPlaySub()
    {
    }

    public cRelicPlaySub(int relicId) => this.relicId = relicId;

    public cRelicPlaySub(int relicId, bool have, int count, int level)
    {
        this.relicId = relicId;
        this.have = have;
        this.count = count;
        this.level = level;
    }

    int IIdEntry.Id => relicId;
}

/// <summary>The player's relics.</summary>
public class cRelicPlay : StoredIdCollection<cRelicPlaySub>
{
    public const string PrefsKey = "PlayRelic";
    public const string FilePath = "rp";

    public cRelicPlay()
    {
    }

    public cRelicPlay(cRelicPlaySub[] entries)
        : base(entries)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cRelicPlay Load() => StoredRecord.Load<cRelicPlay>(FilePath, PrefsKey);
}
