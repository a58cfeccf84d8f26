/*
 * Keeps the player's costumes as entries of id plus the ownership, count and level that
 * GearPlaySub holds. The collection finds an entry's id through IIdEntry, and Save and Load pass
 * it through StoredRecord under one path and key pair.
 */
using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>One costume of the player.</summary>
public class cCostumePlaySub : GearPlaySub, IIdEntry
{
    /// <summary>
    /// Members default to order 0, so -1 writes the id ahead of the inherited gear fields.
    /// </summary>
    [JsonPropertyOrder(-1)]
    public int costumeId = IdPreset.None;

    public cCostumePlaySub()
    {
    }

    /// <summary>
    /// Leaves ownership, count and level at what the base class starts with.
    /// </summary>
    public cCostumePlaySub(int costumeId) => this.costumeId = costumeId;

    public cCostumePlaySub(int costumeId, bool have, int count, int level)
        : base(have, count, level) => this.costumeId = costumeId;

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
