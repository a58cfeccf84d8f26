/*
 * Keeps the player's weapons, adding an id to the ownership, count and level of GearPlaySub. The
 * collection reaches that id through IIdEntry, and Save and Load hand the whole collection to
 * StoredRecord.
 */
using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>One weapon of the player.</summary>
public class cWeaponPlaySub : GearPlaySub, IIdEntry
{
    /// <summary>
    /// The negative order writes the id first, before the gear fields of the base class.
    /// </summary>
    [JsonPropertyOrder(-1)]
    public int weaponId = IdPreset.None;

    public cWeaponPlaySub()
    {
    }

    /// <summary>
    /// Gear state stays at the base class's defaults.
    /// </summary>
    public cWeaponPlaySub(int weaponId) => this.weaponId = weaponId;

    public cWeaponPlaySub(int weaponId, bool have, int count, int level)
        : base(have, count, level) => this.weaponId = weaponId;

    int IIdEntry.Id => weaponId;
}

/// <summary>The player's weapons.</summary>
public class cWeaponPlay : StoredIdCollection<cWeaponPlaySub>
{
    public const string PrefsKey = "PlayWeapon";
    public const string FilePath = "wp";

    public cWeaponPlay()
    {
    }

    public cWeaponPlay(cWeaponPlaySub[] entries)
        : base(entries)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cWeaponPlay Load() => StoredRecord.Load<cWeaponPlay>(FilePath, PrefsKey);
}
