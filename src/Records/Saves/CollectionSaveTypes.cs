using XemDataFormat;

namespace SaveTypes;

/// <summary>Keeps an id-keyed collection, each entry by the save type of its own.</summary>
public abstract class CollectionSaveType<TCollection, TEntry> : RecordSaveType<TCollection>
    where TCollection : StoredIdCollection<TEntry>, new()
    where TEntry : class, IIdEntry, new()
{
    protected CollectionSaveType()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas);
    }
}

/// <summary>What all gear entries keep behind their id.</summary>
public abstract class GearSaveType<TEntry> : RecordSaveType<TEntry>
    where TEntry : GearPlaySub, new()
{
    protected void AddHolding()
    {
        Add(r => ref r.have);
        Add(r => ref r.count);
        Add(r => ref r.level);
        Add(r => ref r.failCount);
    }
}

/// <summary>Keeps the quests.</summary>
public sealed class SaveType_cQuestPlay : CollectionSaveType<cQuestPlay, cQuestPlaySub>;

/// <summary>Keeps one quest.</summary>
public sealed class SaveType_cQuestPlaySub : RecordSaveType<cQuestPlaySub>
{
    public SaveType_cQuestPlaySub()
    {
        Add(r => ref r.questId);
        Add(r => ref r.cond);
        Add(r => ref r.level);
    }
}

/// <summary>Keeps the weapons.</summary>
public sealed class SaveType_cWeaponPlay : CollectionSaveType<cWeaponPlay, cWeaponPlaySub>;

/// <summary>Keeps one weapon.</summary>
public sealed class SaveType_cWeaponPlaySub : GearSaveType<cWeaponPlaySub>
{
    public SaveType_cWeaponPlaySub()
    {
        Add(r => ref r.weaponId);
        AddHolding();
    }
}

/// <summary>Keeps the costumes.</summary>
public sealed class SaveType_cCostumePlay : CollectionSaveType<cCostumePlay, cCostumePlaySub>;

/// <summary>Keeps one costume.</summary>
public sealed class SaveType_cCostumePlaySub : GearSaveType<cCostumePlaySub>
{
    public SaveType_cCostumePlaySub()
    {
        Add(r => ref r.costumeId);
        AddHolding();
    }
}

/// <summary>Keeps the relics.</summary>
public sealed class SaveType_cRelicPlay : CollectionSaveType<cRelicPlay, cRelicPlaySub>;

/// <summary>Keeps one relic.</summary>
public sealed class SaveType_cRelicPlaySub : GearSaveType<cRelicPlaySub>
{
    public SaveType_cRelicPlaySub()
    {
        Add(r => ref r.relicId);
        AddHolding();
    }
}

/// <summary>Keeps the companions.</summary>
public sealed class SaveType_cComradePlay : CollectionSaveType<cComradePlay, cComradePlaySub>;

/// <summary>Keeps one companion.</summary>
public sealed class SaveType_cComradePlaySub : RecordSaveType<cComradePlaySub>
{
    public SaveType_cComradePlaySub()
    {
        Add(r => ref r.comradeId);
        Add(r => ref r.have);
        Add(r => ref r.level);
        Add(r => ref r.curExp);
    }
}

/// <summary>Keeps the skills.</summary>
public sealed class SaveType_cSkillPlay : RecordSaveType<cSkillPlay>
{
    public SaveType_cSkillPlay()
    {
        Add(r => ref r.datas);
    }
}

/// <summary>Keeps one skill.</summary>
public sealed class SaveType_cSkillPlaySub : RecordSaveType<cSkillPlaySub>
{
    public SaveType_cSkillPlaySub()
    {
        Add(r => ref r.skillId);
        Add(r => ref r.have);
        Add(r => ref r.level);
    }
}

/// <summary>Keeps the muscles.</summary>
public sealed class SaveType_cMusclePlay : CollectionSaveType<cMusclePlay, cMusclePlaySub>;

/// <summary>Keeps one muscle.</summary>
public sealed class SaveType_cMusclePlaySub : RecordSaveType<cMusclePlaySub>
{
    public SaveType_cMusclePlaySub()
    {
        Add(r => ref r.muscleId);
        Add(r => ref r.level);
    }
}

/// <summary>Keeps the skins.</summary>
public sealed class SaveType_cSkinPlay : CollectionSaveType<cSkinPlay, cSkinPlaySub>;

/// <summary>Keeps one skin.</summary>
public sealed class SaveType_cSkinPlaySub : RecordSaveType<cSkinPlaySub>
{
    public SaveType_cSkinPlaySub()
    {
        Add(r => ref r.skinId);
    }
}
