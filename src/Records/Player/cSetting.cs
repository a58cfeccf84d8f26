/*
 * Holds four switches that start on and stores them through StoredRecord. Plain booleans need no
 * text twins, so the serialisation hooks are not overridden here.
 */
namespace XemDataFormat;

/// <summary>Sound and notification settings.</summary>
public class cSetting : SerializationBase
{
    public const string PrefsKey = "SettingData";
    public const string FilePath = "setting";
    public const int LatestVersion = 1;

    public int Version = LatestVersion;
    public bool bgmOn = true;
    public bool seOn = true;
    public bool voiceOn = true;
    public bool pushOn = true;

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cSetting Load() => StoredRecord.Load<cSetting>(FilePath, PrefsKey);
}
