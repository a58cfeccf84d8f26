namespace SpiltInk.Server;

/// <summary>What the server alone keeps of a player's duels.</summary>
internal sealed class DuelState
{
    /// <summary>The season that the points and the rivals belong to; 0 before the first one.</summary>
    public int season;
    public int points;

    /// <summary>New rivals without a price that are left today.</summary>
    public int freeRefreshes;
    public Rival[] rivals = [];

    /// <summary>Whom the player is fighting. He may be gone from the list by the end.</summary>
    public Rival? opponent;
}

/// <summary>Somebody whom the player may fight.</summary>
internal sealed class Rival
{
    public dPvpMatch card = new();

    /// <summary>Strength of a traveller in hundredths of the player's own; 0 for another player.</summary>
    public int strength;

    /// <summary>The values of another player.</summary>
    public cPvpSpec? spec;
}
