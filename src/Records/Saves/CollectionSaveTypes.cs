using XemDataFormat;

namespace SaveTypes;

/// <summary>Keeps the quests.</summary>
public sealed class SaveType_cQuestPlay : RecordSaveType<cQuestPlay>
{
    public SaveType_cQuestPlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cQuestPlaySub());
    }
}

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
public sealed class SaveType_cWeaponPlay : RecordSaveType<cWeaponPlay>
{
    public SaveType_cWeaponPlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cWeaponPlaySub());
    }
}

/// <summary>Keeps one weapon.</summary>
public sealed class SaveType_cWeaponPlaySub : RecordSaveType<cWeaponPlaySub>
{
    public SaveType_cWeaponPlaySub()
    {
        Add(r => ref r.weaponId);
        Add(r => ref r.have);
        Add(r => ref r.count);
        Add(r => ref r.level);
        Add(r => ref r.failCount);
    }
}

/// <summary>Keeps the costumes.</summary>
public sealed class SaveType_cCostumePlay : RecordSaveType<cCostumePlay>
{
    public SaveType_cCostumePlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cCostumePlaySub());
    }
}

/// <summary>Keeps one costume.</summary>
public sealed class SaveType_cCostumePlaySub : RecordSaveType<cCostumePlaySub>
{
    public SaveType_cCostumePlaySub()
    {
        Add(r => ref r.costumeId);
        Add(r => ref r.have);
        Add(r => ref r.count);
        Add(r => ref r.level);
        Add(r => ref r.failCount);
    }
}

/// <summary>Keeps the relics.</summary>
public sealed class SaveType_cRelicPlay : RecordSaveType<cRelicPlay>
{
    public SaveType_cRelicPlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cRelicPlaySub());
    }
}

/// <summary>Keeps one relic.</summary>
public sealed class SaveType_cRelicPlaySub : RecordSaveType<cRelicPlaySub>
{
    public SaveType_cRelicPlaySub()
    {
        Add(r => ref r.relicId);
        Add(r => ref r.have);
        Add(r => ref r.count);
        Add(r => ref r.level);
        Add(r => ref r.failCount);
    }
}

/// <summary>Keeps the companions.</summary>
public sealed class SaveType_cComradePlay : RecordSaveType<cComradePlay>
{
    public SaveType_cComradePlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cComradePlaySub());
    }
}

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
        Add(r => ref r.datas, new SaveType_cSkillPlaySub());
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
public sealed class SaveType_cMusclePlay : RecordSaveType<cMusclePlay>
{
    public SaveType_cMusclePlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cMusclePlaySub());
    }
}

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
public sealed class SaveType_cSkinPlay : RecordSaveType<cSkinPlay>
{
    public SaveType_cSkinPlay()
    {
        Add(r => ref r.Version);
        Add(r => ref r.datas, new SaveType_cSkinPlaySub());
    }
}

/// <summary>Keeps one skin.</summary>
public sealed class SaveType_cSkinPlaySub : RecordSaveType<cSkinPlaySub>
{
    public SaveType_cSkinPlaySub()
    {
        Add(r => ref r.skinId);
    }
}
