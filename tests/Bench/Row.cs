namespace Bench;

/// <summary>One figure: what it is, its unit, the most it may be (or, for speeds, the least), and how to get it.</summary>
public sealed record Row(string Name, string Unit, Func<double?> Measure, double? Most = null, double? Least = null);

/// <summary>Prints rows as they are measured.</summary>
public sealed class Table(TextWriter target)
{
    public bool IsWithinLimits { get; private set; } = true;

    public void Print(Row row)
    {
        var value = row.Measure();
        var isGood = value == null || (value <= (row.Most ?? double.MaxValue) && value >= (row.Least ?? double.MinValue));
        IsWithinLimits &= isGood;
        var limit = row.Most != null ? $"at most {row.Most:0.###}" : row.Least != null ? $"at least {row.Least:0.###}" : "";
        var figure = value == null ? "not here" : $"{value:0.###} {row.Unit}";
        target.WriteLine($"{row.Name,-52} {figure,18}   {limit,-16} {(isGood ? "" : "MISSED")}".TrimEnd());
    }
}
