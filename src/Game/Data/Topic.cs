namespace SpiltInk;

/// <summary>What <see cref="News"/> can be about.</summary>
public enum Topic
{
    Gold,

    /// <summary>Every balance but the gold.</summary>
    Goods,
    Rank,

    /// <summary>The player's place on the stage road, and how far he has come.</summary>
    Road,
    Skills,
    Muscles,
    Weapons,
    Costumes,
    Skins,
    Companions,
    Relics,
    Dungeons,

    /// <summary>The season of the duels, and the player's records of duels and raids.</summary>
    Versus,

    /// <summary>The theme dungeons that are open, and the player's records of them.</summary>
    Themes,
    Quests,
    Mission,
    Mails,
    Events,

    /// <summary>What the shop sells, and how much of it was bought.</summary>
    Shop,

    /// <summary>The boards on which players find their places.</summary>
    Boards,

    /// <summary>The counts of rewards for watched videos.</summary>
    Videos,

    /// <summary>Time that is shown has passed.</summary>
    Second,
    Minute,

    /// <summary>A new day has begun: lists of the old one are out of date.</summary>
    Day,

    /// <summary>The server has answered the first request of a new day, or will be asked again later.</summary>
    Attendance,
}
