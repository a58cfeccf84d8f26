/*
 * Keeps the player's companions as a stored collection of entries, each known by its comradeId.
 * Save and Load pass the same path and key to StoredRecord, so changing either constant makes Load
 * look elsewhere than earlier saves went.
 */
namespace XemDataFormat;

/// <summary>One companion of the player.</summary>
public class cComradePlaySub : IIdEntry
{
    public int comradeId = IdPreset.None;

    /// <summary>The companion is owned.</summary>
    public bool have;
    public int level = 1;

    /// <summary>Experience toward the next level.</summary>
    public int curExp;

    /// <summary>
    /// Leaves an entry with no companion: the id is IdPreset.None, have is false and level is 1.
    /// </summary>
    public cComradePlaySub()
    {
    }

    public cComradePlaySub(int comradeId) => this.comradeId = comradeId;

    public cComradePlaySub(int comradeId, bool have, int level, int curExp)
    {
        this.comradeId = comradeId;
        this.have = have;
        this.level = level;
        this.curExp = curExp;
    }

    /// <summary>
    /// Implemented explicitly, so it is reachable only through IIdEntry.
    /// </summary>
    int IIdEntry.Id => comradeId;
}

/// <summary>The player's companions.</summary>
public class cComradePlay : StoredIdCollection<cComradePlaySub>
{
    public const string PrefsKey = "PlayComrade";
    public const string FilePath = "mp";

    public cComradePlay()
    {
    }

    public cComradePlay(cComradePlaySub[] entries)
        : base(entries)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cComradePlay Load() => StoredRecord.Load<cComradePlay>(FilePath, PrefsKey);
}
