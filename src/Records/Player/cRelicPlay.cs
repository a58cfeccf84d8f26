/*
 * Keeps the player's relics, each an id on top of the shared gear state of ownership, count and
 * level. Entries show their id to the collection through IIdEntry, and StoredRecord saves and
 * loads the whole collection.
 */
using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>One relic of the player.</summary>
public class cRelicPlaySub : GearPlaySub, IIdEntry
{
    /// <summary>
    /// Puts the id before the inherited fields, whose order is 0 by default.
    /// </summary>
    [JsonPropertyOrder(-1)]
    public int relicId = IdPreset.None;

    public cRelicPlaySub()
    {
    }

    public cRelicPlaySub(int relicId) => this.relicId = relicId;

    /// <summary>
    /// The base constructor sets the gear state first, then the id is assigned.
    /// </summary>
    public cRelicPlaySub(int relicId, bool have, int count, int level)
        : base(have, count, level) => this.relicId = relicId;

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
