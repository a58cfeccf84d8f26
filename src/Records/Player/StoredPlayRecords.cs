namespace XemDataFormat;

/// <summary>A play record that the device keeps.</summary>
public abstract class StoredPlayRecord : cPlayRecord
{
    public const string FilePath = "ppd";

    public int Version = LatestVersion;

    protected void Save(string key)
    {
        lastTime = RecordHost.Now;
        StoredRecord.Save(this, FilePath, key);
    }
}

/// <summary>The play record of the current day.</summary>
public class cPlayRecordDaily : StoredPlayRecord
{
    public const string PrefsKey = "PlayRecordDaily";

    public void Save() => Save(PrefsKey);

    public static cPlayRecordDaily Load() => StoredRecord.Load<cPlayRecordDaily>(FilePath, PrefsKey);
}

/// <summary>The play record of the current week.</summary>
public class cPlayRecordWeekly : StoredPlayRecord
{
    public const string PrefsKey = "PlayRecordWeekly";

    public void Save() => Save(PrefsKey);

    public static cPlayRecordWeekly Load() => StoredRecord.Load<cPlayRecordWeekly>(FilePath, PrefsKey);
}

/// <summary>The play record of all time.</summary>
public class cPlayRecordTotal : StoredPlayRecord
{
    public const string PrefsKey = "PlayRecordTotal";

    public void Save() => Save(PrefsKey);

    public static cPlayRecordTotal Load() => StoredRecord.Load<cPlayRecordTotal>(FilePath, PrefsKey);
}
