namespace XemDataFormat;

/// <summary>One skill of the hero.</summary>
public class cSkillPlaySub : IIdEntry
{
    public int skillId = IdPreset.None;

    /// <summary>The skill is open.</summary>
    public bool have;
    public int level = 1;

    public cSkillPlaySub()
    {
    }

    public cSkillPlaySub(int skillId) => this.skillId = skillId;

    public cSkillPlaySub(int skillId, bool have, int level)
    {
        this.skillId = skillId;
        this.have = have;
        this.level = level;
    }

    int IIdEntry.Id => skillId;
}

/// <summary>The hero's skills; only the server keeps them.</summary>
public class cSkillPlay : IdCollection<cSkillPlaySub>
{
    public cSkillPlay()
    {
    }

    public cSkillPlay(cSkillPlaySub[] entries)
        : base(entries)
    {
    }
}
