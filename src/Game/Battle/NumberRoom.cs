namespace SpiltInk;

/// <summary>
/// Keeps the damage numbers in sight apart, so that they can be read in a crowd, too. All rise alike: those that begin
/// apart stay apart.
/// </summary>
sealed class NumberRoom
{
    const int Tries = 6;

    /// <summary>How much wider each further try looks around.</summary>
    const float Widening = 0.25f;

    /// <summary>A new number stands still at first; the older ones below it come nearer by so much.</summary>
    const float Leap = 45;

    /// <summary>Width of the side panel's buttons at the right edge, which would cover a number.</summary>
    const float SidePanel = 118;

    /// <summary>The part of a line's height that digits and their ink take.</summary>
    static readonly Vector2 ink = new(1, 0.8f);

    readonly List<Place> taken = [];

    /// <summary>
    /// Takes a place near a hit. In a crowd there may be none, and the player sees enough without that number; but a
    /// critical one takes the room of lesser ones.
    /// </summary>
    public Vector2? Take(Text number, float scale, Vector2 hit, bool isCritical)
    {
        taken.RemoveAll(static place => !place.Number.IsActive);
        var half = number.ShownExtent * ink * scale / 2;
        var edge = number.Object.Parent!.Rect!.Width / 2 - SidePanel;
        var found = Search(hit, half, edge, beatsLesser: false) ?? (isCritical ? Search(hit, half, edge, beatsLesser: true) : null);
        if (found is { } middle)
        {
            foreach (var place in taken)
            {
                if (place.Touches(middle, half))
                {
                    place.Number.Object.SetActive(false);
                }
            }
            taken.Add(new(number, half, isCritical, Time.Now));
        }
        return found;
    }

    Vector2? Search(Vector2 hit, Vector2 half, float edge, bool beatsLesser)
    {
        for (var i = 0; i < Tries; i++)
        {
            var middle = hit + new Vector2(Time.Random.Next(-49, 52), Time.Random.Next(0, 61)) * (1 + i * Widening);
            middle.X = MathF.Min(middle.X, edge - half.X);
            if (IsFree(middle, half, beatsLesser))
            {
                return middle;
            }
        }
        return null;
    }

    bool IsFree(Vector2 middle, Vector2 half, bool beatsLesser)
    {
        foreach (var place in taken)
        {
            if ((place.IsCritical || !beatsLesser) && place.Touches(middle, half))
            {
                return false;
            }
        }
        return true;
    }

    readonly record struct Place(Text Number, Vector2 Half, bool IsCritical, double Since)
    {
        public bool Touches(Vector2 middle, Vector2 half)
        {
            var way = Number.Object.Rect!.AnchoredPosition - middle;
            if (way.Y < 0 && Since < Time.Now)
            {
                way.Y = MathF.Min(way.Y + Leap, 0);
            }
            return Vector2.Abs(way) - Half - half is { X: < 0, Y: < 0 };
        }
    }
}
