namespace XemDataFormat;

/// <summary>The play record of the current day.</summary>
public class cPlayRecordDaily : cPlayRecord
{
    public const string PrefsKey = "PlayRecordDaily";
    public const string FilePath = "ppd";

    public int Version = LatestVersion;

    public void Save()
    {
        lastTime = RecordHost.Now;
        StoredRecord.Save(this, FilePath, PrefsKey);
    }

    public static cPlayRecordDaily Load() => StoredRecord.Load<cPlayRecordDaily>(FilePath, PrefsKey);
}

/// <summary>The play record of the current week.</summary>
public class cPlayRecordWeekly : cPlayRecord
{
    public const string PrefsKey = "PlayRecordWeekly";
    public const string FilePath = "ppd";

    public int Version = LatestVersion;

    public void Save()
    {
        lastTime = RecordHost.Now;
        StoredRecord.Save(this, FilePath, PrefsKey);
    }

    public static cPlayRecordWeekly Load() => StoredRecord.Load<cPlayRecordWeekly>(FilePath, PrefsKey);
}

/// <summary>The play record of all time.</summary>
public class cPlayRecordTotal : cPlayRecord
{
    public const string PrefsKey = "PlayRecordTotal";
    public const string FilePath = "ppd";

    public int Version = LatestVersion;

    public void Save()
    {
        lastTime = RecordHost.Now;
        StoredRecord.Save(this, FilePath, PrefsKey);
    }

    public static cPlayRecordTotal Load() => StoredRecord.Load<cPlayRecordTotal>(FilePath, PrefsKey);
}
