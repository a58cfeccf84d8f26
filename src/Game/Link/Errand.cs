namespace SpiltInk;

/// <summary>What a request that changes the player is about, and so what becomes of it when no answer comes.</summary>
public enum Errand
{
    /// <summary>He wants something: draws, purchases, claims. Without an answer it is no longer to be done, only asked about.</summary>
    Ask,

    /// <summary>It has happened, and the server's state shows it: told until it is answered, as long as the game runs.</summary>
    Tell,

    /// <summary>It has happened, and only this device knows: told until it is answered, also at the next start.</summary>
    Keep,

    /// <summary>Nothing is lost without it.</summary>
    Try,
}
