namespace XemDataFormat;

/// <summary>One weapon of the player.</summary>
public class cWeaponPlaySub : IIdEntry
{
    public int weaponId = IdPreset.None;

    /// <summary>The weapon is owned.</summary>
    public bool have;

    /// <summary>Copies held.</summary>
    public int count;
    public int level = 1;

    /// <summary>Failed reinforcements, which raise the next one's rate.</summary>
    public int failCount;

    public cWeaponPlaySub()
    {
    }

    public cWeaponPlaySub(int weaponId) => this.weaponId = weaponId;

    public cWeaponPlaySub(int weaponId, bool have, int count, int level)
    {
        this.weaponId = weaponId;
        this.have = have;
        this.count = count;
        this.level = level;
    }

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
