namespace SpiltInk;

/// <summary>What the guide announces when it opens, in the order in which it does.</summary>
public enum GuideNews
{
    Adventure,
    Tower,
    Friends,
    Gold,
    Diamonds,
    Muscles,
    Protein,
    Duels,
    Relics,
    Raid,
    SoulDungeon,
    RelicDungeon,
}
