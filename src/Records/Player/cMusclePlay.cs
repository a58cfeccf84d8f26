/*
 * Keeps the hero's muscles as id and level pairs in a collection that reads ids through IIdEntry.
 * Save and Load must share the same path and key, or a stored record is not found again.
 */
namespace XemDataFormat;

/// <summary>One muscle of the hero.</summary>
public class cMusclePlaySub : IIdEntry
{
    public int muscleId = IdPreset.None;
    public int level = 1;

    public cMusclePlaySub()
    {
    }

    /// <summary>
    /// The level stays at the initialiser's 1.
    /// </summary>
    public cMusclePlaySub(int muscleId) => this.muscleId = muscleId;

    public cMusclePlaySub(int muscleId, int level)
    {
        this.muscleId = muscleId;
        this.level = level;
    }

    /// <summary>
    /// Implemented explicitly, so the id is serialised only as muscleId.
    /// </summary>
    int IIdEntry.Id => muscleId;
}

/// <summary>The hero's muscles.</summary>
public class cMusclePlay : StoredIdCollection<cMusclePlaySub>
{
    public const string PrefsKey = "PlayMuscle";
    public const string FilePath = "sp";

    public cMusclePlay()
    {
    }

    public cMusclePlay(cMusclePlaySub[] entries)
        : base(entries)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cMusclePlay Load() => StoredRecord.Load<cMusclePlay>(FilePath, PrefsKey);
}
