namespace XemDataFormat;

/// <summary>Counts that are kept for the day, the week and the whole time.</summary>
public static class Tally
{
    /// <summary>Counts something that has happened once.</summary>
    public static void Add(ref int daily, ref int weekly, ref int total)
    {
        daily++;
        weekly++;
        total++;
    }
}
