namespace SpiltInk;

/// <summary>How a run of the tower or a dungeon ends. A skipped one was never fought.</summary>
public enum DungeonOutcome
{
    Won,
    Lost,
    Skipped,
}

/// <summary>What happens around a result, besides its panel.</summary>
[Flags]
public enum DungeonEndSteps
{
    None = 0,

    /// <summary>The hero is thrown off the field.</summary>
    KnockOff = 1,

    /// <summary>The panel pops as it comes.</summary>
    Pop = 2,

    /// <summary>The companions end their skills.</summary>
    StopSkills = 4,

    /// <summary>The party of the main preset comes back.</summary>
    Party = 8,

    /// <summary>The battle goes back to the stage road.</summary>
    Return = 16,

    Usual = Pop | StopSkills | Party | Return,
}

/// <summary>The course of a result: seconds before its panel, then until the dungeon's own screen opens behind it, then until it goes.</summary>
public readonly record struct DungeonEnd(float Before, float Shown, float Rest, DungeonEndSteps Steps)
{
    const DungeonEndSteps Usual = DungeonEndSteps.Usual;
    const DungeonEndSteps Pop = DungeonEndSteps.Pop;
    const DungeonEndSteps PopAndReturn = DungeonEndSteps.Pop | DungeonEndSteps.Return;

    public static DungeonEnd Of(BattleType mode, DungeonOutcome outcome) => (mode, outcome) switch
    {
        (BattleType.Tower, DungeonOutcome.Lost) => new(0, 1, 3, Usual | DungeonEndSteps.KnockOff),
        (BattleType.Tower, _) => new(0, 2, 3, Usual),
        (BattleType.GoldDg, DungeonOutcome.Skipped) => new(0, 2, 1, Pop),
        (BattleType.GoldDg, DungeonOutcome.Lost) => new(0, 1, 3, (Usual | DungeonEndSteps.KnockOff) & ~Pop),
        (BattleType.GoldDg, _) => new(0, 2, 1, Usual),
        (BattleType.DiaDg, DungeonOutcome.Skipped) => new(0, 2, 3, Pop),
        (BattleType.DiaDg, DungeonOutcome.Lost) => new(0, 2, 3, Usual),
        (BattleType.DiaDg, _) => new(1, 2, 3, Usual),
        (BattleType.ProteinDg, DungeonOutcome.Skipped) => new(0, 1, 3, Pop),
        (BattleType.ProteinDg, _) => new(0, 1, 3, PopAndReturn),
        (BattleType.RelicDg, DungeonOutcome.Skipped) => new(0, 1, 3, Pop | DungeonEndSteps.StopSkills),
        (BattleType.RelicDg, DungeonOutcome.Lost) => new(0, 1, 3, Usual),
        (BattleType.RelicDg, _) => new(2, 1, 3, Usual),
        _ => new(0, 2, 3, PopAndReturn),
    };

    public bool Has(DungeonEndSteps step) => Steps.HasFlag(step);
}
