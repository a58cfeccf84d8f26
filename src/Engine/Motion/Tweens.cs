namespace Inkwell;

/// <summary>All running tweens: the update that moves them, and the ways to end them by target or id.</summary>
public static class Tweens
{
    static readonly List<Tween> All = [];

    static Tweens() => Engine.AddSystem(Phase.Tweens, Update);

    public static int Count => All.Count;

    /// <summary>Ends the tweens of a target or id where they stand, without callbacks. Parts of sequences belong to their sequence.</summary>
    public static void Kill(object targetOrId)
    {
        for (var i = 0; i < All.Count; i++)
        {
            if (Matches(All[i], targetOrId))
            {
                All[i].Kill();
            }
        }
    }

    /// <summary>Brings the tweens of a target or id to their final state at once.</summary>
    public static void Complete(object targetOrId)
    {
        for (var i = All.Count - 1; i >= 0; i--)
        {
            if (i < All.Count && Matches(All[i], targetOrId))
            {
                All[i].Complete();
            }
        }
    }

    /// <summary>Tweens any number: reads it when the tween begins, writes it every frame.</summary>
    public static ValueTween Value(Func<float> read, Action<float> write, float to, float seconds) =>
        new ValueTween(
            new Access(read, write),
            static access => new Vector4(((Access)access).Read()),
            static (access, value) => ((Access)access).Write(value.X),
            new Vector4(to),
            seconds).For(write.Target as Component ?? (object)write);

    internal static void Add(Tween tween) => All.Add(tween);

    internal static void AddAgain(Tween tween)
    {
        if (!All.Contains(tween))
        {
            All.Add(tween);
        }
    }

    internal static void Clear()
    {
        All.Clear();
        Sequence.Trace = null;
    }

    static bool Matches(Tween tween, object targetOrId) =>
        tween is { IsOver: false, Owner: null } && (targetOrId.Equals(tween.Tag) || ReferenceEquals(targetOrId, tween.Target));

    static void Update(float unscaled)
    {
        var count = All.Count;
        for (var i = 0; i < count && i < All.Count; i++)
        {
            var tween = All[i];
            if (tween.Owner != null || tween.IsOver)
            {
                continue;
            }
            if (tween.HasLostTarget())
            {
                tween.Kill();
                continue;
            }
            var seconds = (tween.IsUnscaled ? unscaled : Time.Delta) * tween.TimeScale;
            if (tween.IsPlaying && seconds > 0)
            {
                Advance(tween, seconds);
            }
        }
        All.RemoveAll(static tween => tween.IsOver || tween.Owner != null);
    }

    static void Advance(Tween tween, float seconds)
    {
        try
        {
            tween.Advance(seconds);
        }
        catch (Exception error)
        {
            tween.Kill();
            Log.Error($"tween of {tween.Target}", error);
        }
    }

    sealed record Access(Func<float> Read, Action<float> Write);
}
