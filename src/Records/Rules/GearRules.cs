namespace XemDataFormat;

/// <summary>Rates, prices, values and composition of weapons and costumes.</summary>
public static class GearRules
{
    const int LastRateStep = 99;

    /// <summary>Chance of the next reinforcement, in millionths; every failure since the last success raises it.</summary>
    public static int Rate(in GearKind kind, int level, int failCount)
    {
        var steps = Math.Min(level - 1, LastRateStep);
        var rate = kind.RateBase - (long)steps * kind.RateDec + (long)failCount * kind.FailRateUp;
        return (int)Math.Max(Math.Min(rate, kind.FailRateMax), kind.RateMin);
    }

    /// <summary>Attack factor at a level, in millionths.</summary>
    public static long Attack(GearRow row, in GearKind kind, int level) => row.attack + Steps(kind, level) * row.attackInc;

    /// <summary>Gold bonus of a costume at a level, in millionths.</summary>
    public static long GoldBonus(dCostume row, in GearKind kind, int level) => row.bonusGold + Steps(kind, level) * row.bonusGoldInc;

    /// <summary>Price of a try that may fail, paid in gold.</summary>
    public static BigInteger Price1(GearRow row, in GearKind kind, int level) => row.costValue1 + Steps(kind, level) * row.costInc1;

    /// <summary>Price of a certain reinforcement, paid in diamonds.</summary>
    public static int Price2(GearRow row, in GearKind kind, int level) => row.costValue2 + Steps(kind, level) * row.costInc2;

    /// <summary>Whether the item is of a higher grade, or of more stars within the grade.</summary>
    public static bool IsBetter(GearRow row, GearRow than) =>
        row.grade > than.grade || (row.grade == than.grade && row.star > than.star);

    /// <summary>Number of compositions that the spare copies allow.</summary>
    public static int Compositions(in GearKind kind, int count) => count / Math.Max(1, kind.ComposePrice);

    /// <summary>
    /// Composes all spare copies into the next items, from the weakest up and made copies included.
    /// Changes the entries, which stand in table order, and returns the number of compositions.
    /// </summary>
    public static int ComposeAll(dHaveCount[] items, in GearKind kind)
    {
        var all = 0;
        for (var i = 0; i < items.Length - 1; i++)
        {
            var made = Compositions(kind, items[i].count);
            if (made > 0)
            {
                items[i].count -= made * Math.Max(1, kind.ComposePrice);
                AddCopies(ref items[i + 1].have, ref items[i + 1].count, made);
                all += made;
            }
        }

        return all;
    }

    /// <summary>Adds copies to an item; the first one of an item not yet owned is the item itself.</summary>
    public static void AddCopies(ref bool have, ref int count, int copies)
    {
        count = checked(count + (have ? copies : copies - 1));
        have = true;
    }

    static int Steps(in GearKind kind, int level) => Math.Min(level, kind.MaxLevel) - 1;
}
