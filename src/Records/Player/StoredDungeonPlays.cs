namespace XemDataFormat;

/// <summary>The player's runs in the tower.</summary>
public class cTowerPlay : cDgPlay
{
    public const string PrefsKey = "PlayTower";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    public cTowerPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cTowerPlay Load() => StoredRecord.Load<cTowerPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the gold dungeon.</summary>
public class cGoldDgPlay : cDgPlay
{
    public const string PrefsKey = "PlayGoldDg";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    public cGoldDgPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cGoldDgPlay Load() => StoredRecord.Load<cGoldDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the diamond dungeon.</summary>
public class cDiaDgPlay : cDgPlay
{
    public const string PrefsKey = "PlayDiaDg";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    /// <summary>Rate reached at the highest difficulty, in millionths; 1000000 is a full clear.</summary>
    public int clearRate;

    /// <summary>Largest reward reached.</summary>
    public int clearRewardMax;

    public cDiaDgPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cDiaDgPlay Load() => StoredRecord.Load<cDiaDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the equipment dungeon.</summary>
public class cEquipDgPlay : cDgPlay
{
    public const string PrefsKey = "PlayEquipDg";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    /// <summary>Highest stage cleared.</summary>
    public int clearStage;

    public cEquipDgPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cEquipDgPlay Load() => StoredRecord.Load<cEquipDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the soul-stone dungeon.</summary>
public class cSoulDgPlay : cDgPlay
{
    public const string PrefsKey = "PlaySoulDg";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    public cSoulDgPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cSoulDgPlay Load() => StoredRecord.Load<cSoulDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the protein dungeon.</summary>
public class cProteinDgPlay : cDgPlay
{
    public const string PrefsKey = "PlayProteinDg";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    /// <summary>Rate reached at the highest difficulty, in millionths; 1000000 is a full clear.</summary>
    public int clearRate;

    public cProteinDgPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cProteinDgPlay Load() => StoredRecord.Load<cProteinDgPlay>(FilePath, PrefsKey);
}

/// <summary>The player's runs in the relic dungeon.</summary>
public class cRelicDgPlay : cDgPlay
{
    public const string PrefsKey = "PlayRelicDg";
    public const string FilePath = "dgp";

    public int Version = LatestVersion;

    public cRelicDgPlay() => join = 1;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cRelicDgPlay Load() => StoredRecord.Load<cRelicDgPlay>(FilePath, PrefsKey);
}
