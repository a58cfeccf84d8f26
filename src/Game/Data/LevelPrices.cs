using System.Runtime.InteropServices;

namespace SpiltInk;

/// <summary>
/// Remembers the price last worked out for each row of a table: screens and badges ask for the same ones over and
/// over, and big prices are costly to work out.
/// </summary>
internal sealed class LevelPrices<TRow>(Func<TRow, int, BigInteger> priceOf)
    where TRow : class
{
    readonly Dictionary<int, (TRow row, int level, BigInteger price)> last = [];

    public BigInteger Of(int key, TRow row, int level)
    {
        ref var entry = ref CollectionsMarshal.GetValueRefOrAddDefault(last, key, out _);
        if (entry.row != row || entry.level != level)
        {
            entry = (row, level, priceOf(row, level));
        }

        return entry.price;
    }
}
