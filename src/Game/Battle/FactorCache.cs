namespace SpiltInk;

/// <summary>
/// Applies factors in millionths to big numbers. In steady play the same products are asked for again and again, and
/// every big number made becomes garbage, so the latest ones are kept.
/// </summary>
internal sealed class FactorCache
{
    readonly (BigInteger value, long factor, BigInteger product)[] latest = new (BigInteger, long, BigInteger)[16];
    int oldest;

    public BigInteger Times(BigInteger value, long factor)
    {
        foreach (ref readonly var entry in latest.AsSpan())
        {
            if (entry.factor == factor && entry.value == value)
            {
                return entry.product;
            }
        }

        var product = value * factor / BuffManager.Neutral;
        latest[oldest] = (value, factor, product);
        oldest = (oldest + 1) % latest.Length;
        return product;
    }
}
