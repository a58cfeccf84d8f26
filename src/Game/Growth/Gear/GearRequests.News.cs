namespace SpiltInk;

/// <summary>What a red dot calls the player for: a better item than the worn one, copies to merge, or a level that he can pay.</summary>
public sealed partial class GearRequests
{
    readonly Unseen<(Chance, int)> chances;

    enum Chance
    {
        Wear,
        Raise,
        Merge,
    }

    public bool HasNews => chances.Any() || Gear.HasNewBest;

    /// <summary>Whoever comes here has seen what is new.</summary>
    public void Look()
    {
        Gear.HasNewBest = false;
        chances.Look();
    }

    IEnumerable<(Chance, int)> FindChances()
    {
        var (worn, best) = (Gear.Worn, Gear.Worn);
        foreach (var row in Gear.Table)
        {
            if (Gear.Play(row.id) is not { have: true } item)
            {
                continue;
            }
            if (row.nextId != IdPreset.None && item.count >= Gear.Kind.ComposePrice)
            {
                yield return (Chance.Merge, row.id);
            }
            best = Gear.Attack(row.id, 0) > Gear.Attack(best, 0) ? row.id : best;
        }
        if (best != worn)
        {
            yield return (Chance.Wear, best);
        }
        if (Gear.Play(worn) is { } play && play.level < Gear.Kind.MaxLevel && Gear.Price1(worn, play.level) <= DataHandler.Gold)
        {
            yield return (Chance.Raise, worn);
        }
    }
}
