namespace Inkwell;

/// <summary>Plays a figure's clips by name on tracks, later tracks above earlier ones. Shown again, every track starts anew.</summary>
public sealed class FigureAnimation : Component
{
    static readonly MovingList<FigureAnimation> Running = new(static (animation, seconds) => animation.Update(seconds));

    readonly List<(ClipRun Run, bool IsPlaying)> tracks = [];
    Figure? figure;
    ClipCalls? calls;

    static FigureAnimation() => Engine.AddSystem(Phase.Figures, static _ => Running.Run(Time.Delta));

    /// <summary>A factor on the pace of all tracks.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Played again and again from the start, for a figure that nobody leads.</summary>
    public string Clip { get; set; } = "";

    /// <summary>Plays a clip from its start, also when it is running already; false when the figure has none of that name.</summary>
    public bool SetAnimation(int track, string name, bool loop)
    {
        if (Get<Skeleton>()?.Figure?.Clips.GetValueOrDefault(name) is not { } clip)
        {
            return false;
        }
        while (tracks.Count <= track)
        {
            tracks.Add(default);
        }
        Follow();
        tracks[track] = (new ClipRun(clip, loop), true);
        if (IsActive)
        {
            Pose(0);
        }
        return true;
    }

    /// <summary>The clip on a track, or none.</summary>
    public string? GetAnimation(int track) => track < tracks.Count && tracks[track].IsPlaying ? tracks[track].Run.Clip.Name : null;

    public void ClearTracks() => tracks.Clear();

    protected internal override void Created()
    {
        if (Clip.Length > 0)
        {
            SetAnimation(0, Clip, true);
        }
    }

    protected internal override void Shown()
    {
        Running.Add(this);
        // Whoever takes the calls may have come since the last time.
        calls = null;
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i].IsPlaying)
            {
                tracks[i] = (new ClipRun(tracks[i].Run.Clip, tracks[i].Run.IsLooped), true);
            }
        }
        Follow();
        Get<Skeleton>()?.Pose?.Still();
        Pose(0);
    }

    protected internal override void Hidden() => Running.Remove(this);

    protected internal override void Copied(CopyMap map) => calls = null;

    /// <summary>After a change of the whole skeleton the tracks go on with its clips of the same names.</summary>
    void Follow()
    {
        var now = Get<Skeleton>()?.Figure;
        if (now == figure)
        {
            return;
        }
        figure = now;
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i].IsPlaying)
            {
                var clip = now?.Clips.GetValueOrDefault(tracks[i].Run.Clip.Name);
                tracks[i] = clip == null ? default : (new ClipRun(clip, tracks[i].Run.IsLooped), true);
            }
        }
    }

    void Update(float seconds)
    {
        Follow();
        seconds *= TimeScale;
        for (var i = 0; i < tracks.Count; i++)
        {
            var (run, isPlaying) = tracks[i];
            if (isPlaying)
            {
                run.Advance(seconds);
                tracks[i] = (run, true);
            }
        }
        Pose(seconds);
        for (var i = 0; i < tracks.Count && IsActive; i++)
        {
            var (run, isPlaying) = tracks[i];
            while (isPlaying && run.TryTakeEvent(out var call))
            {
                // Stored first: the call may start another clip on this very track.
                tracks[i] = (run, true);
                (calls ??= new ClipCalls(this)).Run(call);
                isPlaying = IsActive && i < tracks.Count && tracks[i].Run.Clip == run.Clip && tracks[i].Run.Time >= run.Time;
            }
            if (isPlaying)
            {
                tracks[i] = (run, true);
            }
        }
    }

    void Pose(float seconds)
    {
        if (Get<Skeleton>()?.Pose is not { } pose)
        {
            return;
        }
        pose.Rest();
        foreach (var (run, isPlaying) in tracks)
        {
            if (isPlaying)
            {
                pose.Apply(run.Clip, run.Time);
            }
        }
        pose.Solve(seconds);
    }
}
