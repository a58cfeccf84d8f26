namespace SpiltInk.Server;

/// <summary>A month of the game, known by its year and number: 202405.</summary>
internal readonly record struct GameMonth(int Id)
{
    const int YearPart = 100;

    /// <summary>Its place in the year.</summary>
    public int Number => Id % YearPart;

    /// <summary>Its first moment in UTC.</summary>
    public DateTime Start => FirstDay - EventRules.DayOffset;

    /// <summary>The first moment in UTC after it.</summary>
    public DateTime End => FirstDay.AddMonths(1) - EventRules.DayOffset;

    DateTime FirstDay => new(Id / YearPart, Number, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The month in which a moment lies.</summary>
    public static GameMonth Of(DateTime utc)
    {
        var day = GameDay.Of(utc);
        return new GameMonth((day.Year * YearPart) + day.Month);
    }
}
