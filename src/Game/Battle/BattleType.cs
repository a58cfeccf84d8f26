namespace SpiltInk;

/// <summary>The mode of a battle.</summary>
public enum BattleType
{
    /// <summary>The stage road: waves of the current stage's monsters, without end.</summary>
    Stage = 0,

    /// <summary>The boss of a stage below the area's last one.</summary>
    EpicStage = 1,

    /// <summary>The area boss, fought at the area's last stage.</summary>
    BossStage = 2,
    Tower = 3,
    GoldDg = 4,
    DiaDg = 5,
    EquipDg = 6,
    SoulDg = 7,
    ProteinDg = 8,
    RelicDg = 9,

    /// <summary>A change of mode is running.</summary>
    Ready = 10,

    /// <summary>The raid room, before the fight.</summary>
    PVE = 11,

    /// <summary>The raid's fight.</summary>
    PVEBattle = 12,

    /// <summary>A duel against another player's stored hero.</summary>
    PVP = 13,
    ThemeDg = 14,
}
