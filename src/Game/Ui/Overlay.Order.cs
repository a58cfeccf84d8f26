namespace SpiltInk;

/// <summary>All that is open. The one that is drawn last lies above the others and gets the back key.</summary>
public partial class Overlay
{
    static readonly List<Overlay> open = [];

    static readonly Comparer<int[]> drawnLast = Comparer<int[]>.Create(static (one, other) => one.AsSpan().SequenceCompareTo(other));

    public static bool IsAnyOpen => open.Count > 0;

    /// <summary>No boss comes and takes away what the player is looking at.</summary>
    public static bool IsBossHeld => open.Exists(static overlay => overlay.isHoldingBoss);

    public static bool IsHeroResting => open.Exists(static overlay => overlay.LetsHeroRest);

    public static Overlay? Top => TopMost(static _ => true);

    public static bool IsAnyOn(Canvas canvas) => open.Exists(overlay => overlay.Object.IsUnder(canvas.Object));

    /// <summary>All of it has opened late, for a press in the fight before: the boss comes once nobody is there any more.</summary>
    public static void HoldBossForSomebody() => open.ForEach(static overlay => overlay.StartRoutine(overlay.LetBossComeToNobody()));

    /// <summary>Gives the back key to the topmost one; false when nothing is open.</summary>
    public static bool LeaveTopMost()
    {
        var top = Top;
        top?.Leave();
        return top != null;
    }

    static Overlay? TopMost(Func<Overlay, bool> counts) => open.Where(counts).MaxBy(static overlay => PlaceOf(overlay.Object), drawnLast);

    /// <summary>The order of the canvas, then the place among the children on each level below it.</summary>
    static int[] PlaceOf(SceneObject thing)
    {
        var place = new List<int>();
        for (var at = thing; at != null; at = at.Parent)
        {
            place.Add(at.Get<Canvas>()?.Order ?? at.ChildIndex);
        }
        place.Reverse();
        return [.. place];
    }
}
