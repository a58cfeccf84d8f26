namespace XemDataFormat;

/// <summary>Side in a battle.</summary>
public enum eTeam
{
    None = 0,
    Friendly = 1,
    Enemy = 2,
    Extra = 3,
}

/// <summary>Outcome of a battle against another player.</summary>
public enum eBattleResult
{
    None = -1,
    Lose = 0,
    Draw = 1,
    Win = 2,
}
