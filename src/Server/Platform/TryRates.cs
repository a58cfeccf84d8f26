namespace SpiltInk.Server;

/// <summary>How often each name may be tried. Anybody can bring any number of names, so those that have rested are forgotten.</summary>
internal sealed class TryRates(Func<RequestRate> newRate)
{
    const int Few = 10_000;

    readonly Lock guard = new();
    readonly Dictionary<string, RequestRate> rates = [];
    int many = Few;

    public bool Take(string name)
    {
        lock (guard)
        {
            if (!rates.TryGetValue(name, out var rate))
            {
                ForgetRested();
                rates[name] = rate = newRate();
            }

            return rate.Take();
        }
    }

    /// <summary>Makes a try uncounted.</summary>
    public void GiveBack(string name)
    {
        lock (guard)
        {
            rates.GetValueOrDefault(name)?.GiveBack();
        }
    }

    void ForgetRested()
    {
        if (rates.Count < many)
        {
            return;
        }

        foreach (var (name, _) in rates.Where(rate => rate.Value.IsRested).ToArray())
        {
            rates.Remove(name);
        }

        many = Math.Max(Few, 2 * rates.Count);
    }
}
