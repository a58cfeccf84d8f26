/*
 * Decides which fields of four play records reach the save file, and in what order. Each
 * constructor passes field references to Add, which takes the stored name from the text of the
 * lambda, so r.tryEpic is kept as tryEpic. The base constructor runs first, so the daily, weekly
 * and total records begin with Version. Reading matches by name: a reordered list still reads
 * older files, but under a new field name the value stored under the old one is skipped.
 */
using XemDataFormat;

namespace SaveTypes;

/// <summary>Keeps a play record that belongs to no period.</summary>
public sealed class SaveUserType_cPlayRecord : RecordSaveType<cPlayRecord>
{
    public SaveUserType_cPlayRecord()
    {
        Add(r => ref r.missionLv);
        Add(r => ref r.missionValue);
        Add(r => ref r.tryEpic);
        Add(r => ref r.tryBoss);
        Add(r => ref r.killMonster);
        Add(r => ref r.killEpic);
        Add(r => ref r.killBoss);
        Add(r => ref r.failWeapon);
        Add(r => ref r.failCostume);
        Add(r => ref r.failRelic);
        Add(r => ref r.reinCharacter);
        Add(r => ref r.reinWeapon);
        Add(r => ref r.reinCostume);
        Add(r => ref r.reinRelic);
        Add(r => ref r.reinComrade);
        Add(r => ref r.reinComradeLv);
        Add(r => ref r.composeWeapon);
        Add(r => ref r.composeCostume);
        Add(r => ref r.gachaWeapon);
        Add(r => ref r.gachaCostume);
        Add(r => ref r.gachaRelic);
        Add(r => ref r.gachaComrade);
        Add(r => ref r.showAds);
        Add(r => ref r.playTime);
        Add(r => ref r.lastTime);
    }
}

/// <summary>What the three stored play records keep: the counts that only the device makes.</summary>
public abstract class StoredPlayRecordSaveType<TRecord> : RecordSaveType<TRecord>
    where TRecord : StoredPlayRecord, new()
{
    protected StoredPlayRecordSaveType() => Add(r => ref r.Version);

    /// <summary>
    /// Called by the derived constructors and not by the one above, so that the total record can
    /// put its mission fields between Version and these counts. A field of the record that no
    /// constructor lists isn't written, and after a read it has the value that construction gave
    /// it.
    /// </summary>
    protected void AddLocalCounts()
    {
        Add(r => ref r.tryEpic);
        Add(r => ref r.tryBoss);
        Add(r => ref r.killMonster);
        Add(r => ref r.killEpic);
        Add(r => ref r.killBoss);
        Add(r => ref r.failWeapon);
        Add(r => ref r.failCostume);
        Add(r => ref r.failRelic);
        Add(r => ref r.playTime);
        Add(r => ref r._stageGold);
        Add(r => ref r._lastTime);
    }
}

/// <summary>Keeps the daily play record.</summary>
public sealed class SaveUserType_cPlayRecordDaily : StoredPlayRecordSaveType<cPlayRecordDaily>
{
    public SaveUserType_cPlayRecordDaily() => AddLocalCounts();
}

/// <summary>Keeps the weekly play record.</summary>
public sealed class SaveUserType_cPlayRecordWeekly : StoredPlayRecordSaveType<cPlayRecordWeekly>
{
    public SaveUserType_cPlayRecordWeekly() => AddLocalCounts();
}

/// <summary>Keeps the total play record with the mission.</summary>
public sealed class SaveUserType_cPlayRecordTotal : StoredPlayRecordSaveType<cPlayRecordTotal>
{
    public SaveUserType_cPlayRecordTotal()
    {
        Add(r => ref r.missionLv);
        Add(r => ref r.missionValue);
        AddLocalCounts();
    }
}
