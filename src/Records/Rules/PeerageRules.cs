namespace XemDataFormat;

/// <summary>Ranks by experience, lowest first, and the effects they add up to.</summary>
public static class PeerageRules
{
    const long NoSpan = -1;

    /// <summary>Index of the highest rank that the experience reaches; 0 when it reaches none.</summary>
    public static int IndexOf(dPeerage[] ranks, long experience) =>
        Math.Max(0, Array.FindLastIndex(ranks, rank => rank.minExp <= experience));

    /// <summary>Experience gained within the rank; -1 at the last rank.</summary>
    public static long Gained(dPeerage[] ranks, int index, long experience) =>
        HasNext(ranks, index) ? experience - ranks[index].minExp : NoSpan;

    /// <summary>Experience that the next rank still asks for; -1 at the last rank.</summary>
    public static long Missing(dPeerage[] ranks, int index, long experience) =>
        HasNext(ranks, index) ? ranks[index + 1].minExp - experience : NoSpan;

    /// <summary>Experience from the rank to the next one; -1 at the last rank.</summary>
    public static long Span(dPeerage[] ranks, int index) =>
        HasNext(ranks, index) ? ranks[index + 1].minExp - ranks[index].minExp : NoSpan;

    /// <summary>Effects of all ranks up to and including the given one.</summary>
    public static Dictionary<eEffectType, long> Effects(dPeerage[] ranks, int index)
    {
        var effects = new Dictionary<eEffectType, long>();
        if (index < 0 || index >= ranks.Length)
        {
            return effects;
        }

        foreach (var rank in ranks.AsSpan(0, index + 1))
        {
            effects[rank.abilityId] = effects.GetValueOrDefault(rank.abilityId) + rank.value;
        }

        return effects;
    }

    static bool HasNext(dPeerage[] ranks, int index) => index >= 0 && index < ranks.Length - 1;
}
