namespace XemDataFormat;

/// <summary>The player's runs in a dungeon of which the device keeps a record.</summary>
public abstract class StoredDgPlay : cDgPlay
{
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    protected StoredDgPlay() => join = 1;
}

/// <summary>The player's runs in the tower.</summary>
public class cTowerPlay : StoredDgPlay
{
    public const string PrefsKey = "PlayTower";

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cTowerPlay Load() => StoredRecord.Load<cTowerPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the gold dungeon.</summary>
public class cGoldDgPlay : StoredDgPlay
{
    public const string PrefsKey = "PlayGoldDg";

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cGoldDgPlay Load() => StoredRecord.Load<cGoldDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the diamond dungeon.</summary>
public class cDiaDgPlay : StoredDgPlay
{
    public const string PrefsKey = "PlayDiaDg";

    /// <summary>Rate reached at the highest difficulty, in millionths; 1000000 is a full clear.</summary>
    public int clearRate;

    /// <summary>Largest reward reached.</summary>
    public int clearRewardMax;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cDiaDgPlay Load() => StoredRecord.Load<cDiaDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the equipment dungeon.</summary>
public class cEquipDgPlay : StoredDgPlay
{
    public const string PrefsKey = "PlayEquipDg";

    /// <summary>Highest stage cleared.</summary>
    public int clearStage;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cEquipDgPlay Load() => StoredRecord.Load<cEquipDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the soul-stone dungeon.</summary>
public class cSoulDgPlay : StoredDgPlay
{
    public const string PrefsKey = "PlaySoulDg";

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cSoulDgPlay Load() => StoredRecord.Load<cSoulDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the protein dungeon.</summary>
public class cProteinDgPlay : StoredDgPlay
{
    public const string PrefsKey = "PlayProteinDg";

    /// <summary>Rate reached at the highest difficulty, in millionths; 1000000 is a full clear.</summary>
    public int clearRate;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cProteinDgPlay Load() => StoredRecord.Load<cProteinDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the relic dungeon.</summary>
public class cRelicDgPlay : StoredDgPlay
{
    public const string PrefsKey = "PlayRelicDg";

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cRelicDgPlay Load() => StoredRecord.Load<cRelicDgPlay>(FilePath, PrefsKey);
}
