namespace SpiltInk;

/// <summary>What the result of a run says: a won one shows the reward, a lost one the explanation.</summary>
public sealed record DungeonNote
{
    public IReadOnlyList<(string Name, string Value)> Lines { get; init; } = [];

    /// <summary>How much was reached, for a bar.</summary>
    public float? Share { get; init; }

    public string Explanation { get; init; } = "";

    public (eGoods Kind, BigInteger Amount) Reward { get; init; }

    /// <summary>What an event multiplies the reward by.</summary>
    public double Times { get; init; } = 1;

    /// <summary>How the target looks after the fight.</summary>
    public string Picture { get; init; } = "";
}
