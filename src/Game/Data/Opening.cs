namespace SpiltInk;

/// <summary>What opens at a place of the road, and is locked on the main screen until then.</summary>
public enum Opening
{
    Switches,
    Weapons,
    Draws,
    Costumes,
    Shop,
    Storm,
    Dungeons,
    Themes,
    Buffs,
    Comrades,
    Duels,
    Relics,
    Raid,
}
