namespace SpiltInk.Server;

/// <summary>A time in UTC during which nobody can play.</summary>
public sealed record Maintenance(DateTime Start, DateTime End)
{
    public bool Holds(DateTime now) => now >= Start && now < End;
}
