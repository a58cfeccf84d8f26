/*
 * Keeps the player's skins as entries that hold just an id, without the ownership flag, count or
 * level that gear has. The collection reads the id through IIdEntry, and StoredRecord does the
 * saving and loading.
 */
namespace XemDataFormat;

/// <summary>A skin that the player owns.</summary>
public class cSkinPlaySub : SerializationBase, IIdEntry
{
    public int skinId = IdPreset.None;

    public cSkinPlaySub()
    {
    }

    public cSkinPlaySub(int skinId) => this.skinId = skinId;

    int IIdEntry.Id => skinId;
}

/// <summary>The player's skins.</summary>
public class cSkinPlay : StoredIdCollection<cSkinPlaySub>
{
    public const string PrefsKey = "PlaySkin";
    public const string FilePath = "wp";

    public cSkinPlay()
    {
    }

    public cSkinPlay(cSkinPlaySub[] entries)
        : base(entries)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cSkinPlay Load() => StoredRecord.Load<cSkinPlay>(FilePath, PrefsKey);
}
