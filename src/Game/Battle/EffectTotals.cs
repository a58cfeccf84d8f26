namespace SpiltInk;

/// <summary>The totals of the effects that one kind of thing can give, and what each single thing gives to them.</summary>
internal sealed class EffectTotals(params eEffectType[] kinds)
{
    readonly Dictionary<eEffectType, long> totals = kinds.ToDictionary(kind => kind, _ => 0L);
    readonly Dictionary<int, long> given = [];

    public long this[eEffectType kind] => totals.GetValueOrDefault(kind);

    /// <summary>Sets what the thing of a key gives in place of what it gave; false for an effect that isn't kept here.</summary>
    public bool Set(int key, eEffectType kind, long value)
    {
        if (!totals.TryGetValue(kind, out var total))
        {
            return false;
        }

        totals[kind] = total + value - given.GetValueOrDefault(key);
        given[key] = value;
        return true;
    }

    public void Reset()
    {
        given.Clear();
        foreach (var kind in totals.Keys)
        {
            totals[kind] = 0;
        }
    }
}
