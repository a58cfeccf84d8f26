namespace XemDataFormat;

/// <summary>The four quest lists.</summary>
public enum eQuestType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Achieve = 3,
    Mission = 4,
}

/// <summary>Sender of a mail.</summary>
public enum eMailType
{
    System = 0,
    GM = 1,
}

/// <summary>The passes.</summary>
public enum ePassType
{
    None = 0,
    Monster = 123001,
    Dungeon = 123002,
    Pve = 123003,
    Gold = 123004,
    Pvp = 123005,
}
