using XemDataFormat;

namespace Server.Tests.Bot;

/// <summary>The weapons or the costumes of a bot.</summary>
internal sealed class BotGear(GearRow[] rows, GearKind kind, Random random)
{
    /// <summary>A fresh item is judged by what a few cheap levels will make of it.</summary>
    const int LevelsToExpect = 10;

    readonly dHaveCount[] items = [.. rows.Select((row, i) => new dHaveCount { id = row.id, have = i == 0 })];
    readonly int[] levels = [.. rows.Select(_ => 1)];
    readonly int[] fails = new int[rows.Length];

    /// <summary>Place of the worn item in the table.</summary>
    public int Worn { get; private set; }

    public int Level => levels[Worn];

    public int Composed { get; private set; }

    public int Raised { get; private set; }

    public double Factor => FactorAt(Worn, Level);

    /// <summary>Gold that the next level costs on average, and by how much it raises the factor.</summary>
    public (double price, double gain) NextLevel => Level >= kind.MaxLevel
        ? (double.MaxValue, 1)
        : ((double)GearRules.Price1(rows[Worn], kind, Level) * dConst.RateMax / GearRules.Rate(kind, Level, fails[Worn]), FactorAt(Worn, Level + 1) / Factor);

    public void Add(int id)
    {
        var item = Array.Find(items, item => item.id == id)!;
        GearRules.AddCopies(ref item.have, ref item.count, 1);
    }

    /// <summary>One try, which may fail; gives its price.</summary>
    public double Try()
    {
        var price = (double)GearRules.Price1(rows[Worn], kind, Level);
        var isRaised = random.Next(dConst.RateMax) < GearRules.Rate(kind, Level, fails[Worn]);
        fails[Worn] = isRaised ? 0 : fails[Worn] + 1;
        levels[Worn] += isRaised ? 1 : 0;
        Raised += isRaised ? 1 : 0;
        return price;
    }

    /// <summary>Makes better items of all copies and puts on the best.</summary>
    public void ComposeAndWear()
    {
        Composed += GearRules.ComposeAll(items, kind);
        for (var i = 0; i < rows.Length; i++)
        {
            if (items[i].have && Promise(i) > Promise(Worn))
            {
                Worn = i;
            }
        }
    }

    double Promise(int i) => FactorAt(i, Math.Max(levels[i], LevelsToExpect));

    double FactorAt(int i, int level) => GearRules.Attack(rows[i], kind, level) / (double)dConst.RateMax;
}
