namespace SpiltInk.Desktop;

/// <summary>What has to be there before a screen can be opened.</summary>
enum Ground
{
    /// <summary>The screen is a scene of its own name.</summary>
    Alone,

    /// <summary>The start screen, before the login.</summary>
    Start,

    /// <summary>A new player's battle on the first stage.</summary>
    Road,

    /// <summary>The battle of a player who has come far.</summary>
    FarRoad,

    /// <summary>The same on the last stage of his area.</summary>
    AreaEnd,
}

/// <summary>A screen as the tour shows it: what opens it, and the seconds until it is worth a picture.</summary>
sealed record GameScreen(string Name, Ground Ground, float Wait, Action? Open = null);
