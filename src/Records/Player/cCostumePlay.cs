namespace XemDataFormat;

/// <summary>One costume of the player.</summary>
public class cCostumePlaySub : IIdEntry
{
    public int costumeId = IdPreset.None;

    /// <summary>The costume is owned.</summary>
    public bool have;

    /// <summary>Copies held.</summary>
    public int count;
    public int level = 1;

    /// <summary>Failed reinforcements, which raise the next one's rate.</summary>
    public int failCount;

    public cCostumePlaySub()
    {
    }

    public cCostumePlaySub(int costumeId) => this.costumeId = costumeId;

    public cCostumePlaySub(int costumeId, bool have, int count, int level)
    {
        this.costumeId = costumeId;
        this.have = have;
        this.count = count;
        this.level = level;
    }

    int IIdEntry.Id => costumeId;
}

/// <summary>The player's costumes.</summary>
public class cCostumePlay : StoredIdCollection<cCostumePlaySub>
{
    public const string PrefsKey = "PlayCostume";
    public const string FilePath = "cp";

    public cCostumePlay()
    {
    }

    public cCostumePlay(cCostumePlaySub[] entries)
        : base(entries)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cCostumePlay Load() => StoredRecord.Load<cCostumePlay>(FilePath, PrefsKey);
}
