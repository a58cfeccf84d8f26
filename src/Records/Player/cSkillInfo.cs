namespace XemDataFormat;

/// <summary>States of the hero's animation; the values are those of its controller.</summary>
public enum OstAnimState
{
    Idle = 0,
    NormalAttack = 1,
    Fever = 2,
    Move = 3,
    Skill1 = 4,
    Skill2 = 5,
    Skill3 = 6,
    Skill4 = 7,
    Skill5 = 8,
}

/// <summary>One attack in the hero's list of usable attacks.</summary>
public class cSkillInfo
{
    public const int FullRate = 1000000;

    public OstAnimState SkillType;
    public int Key;
    public int Count;

    /// <summary>Trigger rate in millionths.</summary>
    public int Rate;
    public BigInteger Value;

    /// <summary>Place in the list when the value was given as a 64-bit integer.</summary>
    public long SortOrder;

    /// <summary>Place in the list when the value was given as a big integer.</summary>
    public BigInteger biSortOrder;

    public cSkillInfo()
    {
    }

    public cSkillInfo(OstAnimState type, int key, int count, long value, int rate)
        : this(type, key, count, rate)
    {
        Value = value;
        SortOrder = value;
    }

    public cSkillInfo(OstAnimState type, int key, int count, BigInteger value, int rate)
        : this(type, key, count, rate)
    {
        Value = value;
        biSortOrder = value;
    }

    cSkillInfo(OstAnimState type, int key, int count, int rate)
    {
        SkillType = type;
        Key = key;
        Count = count;
        Rate = rate;
    }

    public void ChangeValue(long value)
    {
        Value = value;
        SortOrder = value;
    }

    public void ChangeRate(int rate) => Rate = rate;

    /// <summary>Draws whether the attack triggers.</summary>
    public bool IsWithInBound() => RecordHost.Dice().Next(FullRate) < Rate;
}
