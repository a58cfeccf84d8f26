namespace SpiltInk.Server;

/// <summary>A time in UTC during which nobody can play.</summary>
public sealed record Maintenance(DateTime Start, DateTime End)
{
    const string Separator = " - ";

    public bool Holds(DateTime now) => now >= Start && now < End;

    internal static Maintenance? FromText(string text)
    {
        var times = text.Split(Separator);
        return times.Length == 2 ? new Maintenance(Time(times[0]), Time(times[1])) : null;
    }

    internal string ToText() => Twin.Write(Start) + Separator + Twin.Write(End);

    static DateTime Time(string text) => DateTime.ParseExact(text, Twin.DateForm, CultureInfo.InvariantCulture);
}
