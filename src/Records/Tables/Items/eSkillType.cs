namespace XemDataFormat;

/// <summary>Whether a companion's skill is cast or always at work.</summary>
public enum eSkillType
{
    Active = 1,
    Passive = 2,
}
