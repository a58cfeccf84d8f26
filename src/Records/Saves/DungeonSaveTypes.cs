using XemDataFormat;

namespace SaveTypes;

/// <summary>What all dungeon records keep.</summary>
public abstract class DungeonSaveType<TRecord> : RecordSaveType<TRecord>
    where TRecord : StoredDgPlay, new()
{
    protected DungeonSaveType() => Add(r => ref r.Version);

    protected void AddRuns()
    {
        Add(r => ref r.join);
        Add(r => ref r.dailyTry);
        Add(r => ref r.weeklyTry);
        Add(r => ref r.tryCount);
        Add(r => ref r.dailyClear);
        Add(r => ref r.weeklyClear);
        Add(r => ref r.clearCount);
        Add(r => ref r.dailySkip);
        Add(r => ref r.weeklySkip);
        Add(r => ref r.skipCount);
        Add(r => ref r.dailyFail);
        Add(r => ref r.weeklyFail);
        Add(r => ref r.failCount);
    }
}

/// <summary>Keeps the diamond dungeon's record.</summary>
public class UserType_cDiaDgPlay : DungeonSaveType<cDiaDgPlay>
{
    public UserType_cDiaDgPlay()
    {
        Add(r => ref r.clearDiff);
        Add(r => ref r.clearRate);
        Add(r => ref r.clearRewardMax);
        AddRuns();
    }
}

/// <summary>The diamond dungeon's save type under its other name.</summary>
public sealed class SaveUserType_cDiaDgPlay : UserType_cDiaDgPlay;

/// <summary>Keeps the protein dungeon's record.</summary>
public sealed class SaveUserType_cProteinDgPlay : DungeonSaveType<cProteinDgPlay>
{
    public SaveUserType_cProteinDgPlay()
    {
        Add(r => ref r.clearDiff);
        Add(r => ref r.clearRate);
        AddRuns();
    }
}

/// <summary>Keeps the equipment dungeon's record.</summary>
public class UserType_cEquipDgPlay : DungeonSaveType<cEquipDgPlay>
{
    public UserType_cEquipDgPlay()
    {
        Add(r => ref r.clearDiff);
        Add(r => ref r.clearStage);
        AddRuns();
    }
}

/// <summary>The equipment dungeon's save type under its other name.</summary>
public sealed class SaveUserType_cEquipDgPlay : UserType_cEquipDgPlay;

/// <summary>Keeps the relic dungeon's record.</summary>
public sealed class SaveUserType_cRelicDgPlay : DungeonSaveType<cRelicDgPlay>
{
    public SaveUserType_cRelicDgPlay()
    {
        Add(r => ref r.clearDiff);
        AddRuns();
    }
}

/// <summary>Keeps the gold dungeon's record.</summary>
public sealed class UserType_cGoldDgPlay : DungeonSaveType<cGoldDgPlay>
{
    public UserType_cGoldDgPlay()
    {
        Add(r => ref r.clearDiff);
        AddRuns();
    }
}

/// <summary>Keeps the tower's record.</summary>
public sealed class UserType_cTowerPlay : DungeonSaveType<cTowerPlay>
{
    public UserType_cTowerPlay()
    {
        Add(r => ref r.clearDiff);
        AddRuns();
    }
}

/// <summary>Keeps the soul-stone dungeon's record.</summary>
public sealed class UserType_cSoulDgPlay : DungeonSaveType<cSoulDgPlay>
{
    public UserType_cSoulDgPlay() => AddRuns();
}
