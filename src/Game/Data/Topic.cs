namespace SpiltInk;

/// <summary>What <see cref="News"/> can be about.</summary>
public enum Topic
{
    Gold,

    /// <summary>Every balance but the gold.</summary>
    Goods,
    Skills,
    Weapons,
    Costumes,
    Companions,
    Relics,
    Quests,
    Mails,
    Events,
    Dungeons,
    Duels,
    Raids,
    Passes,
    Shop,
    Rank,

    /// <summary>The stage, and all that is unlocked by stages.</summary>
    Road,

    /// <summary>A second, a minute or a day has passed: for times that are shown.</summary>
    Second,
    Minute,
    Day,
}
