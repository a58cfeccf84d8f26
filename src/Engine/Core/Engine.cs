namespace Inkwell;

/// <summary>Moments of a frame at which parts of the engine do their work, in this order.</summary>
public enum Phase
{
    Input,
    Tweens,
    Figures,
    Particles,
    Layout,
}

/// <summary>The frame loop: one thread, one call of <see cref="Step"/> a frame, with or without a window.</summary>
public static class Engine
{
    static readonly Lock PostGate = new();
    static readonly List<Action<float>>[] Systems = [.. Enum.GetValues<Phase>().Select(_ => new List<Action<float>>())];
    static List<Action> posted = [];
    static List<Action> running = [];
    static float fixedRest;

    public static bool Paused { get; private set; }

    /// <summary>Set by the game when it wants to end; the window or the headless loop looks at it.</summary>
    public static bool QuitAsked { get; private set; }

    /// <summary>Runs a work item on the main thread at the start of the next frame, in the order of the calls.</summary>
    public static void Post(Action work)
    {
        lock (PostGate)
        {
            posted.Add(work);
        }
    }

    /// <summary>Registers a part of the engine that works in a phase of every frame; it gets the unscaled seconds.</summary>
    public static void AddSystem(Phase phase, Action<float> work)
    {
        if (!Systems[(int)phase].Contains(work))
        {
            Systems[(int)phase].Add(work);
        }
    }

    public static void Quit() => QuitAsked = true;

    /// <summary>Does one frame of the given length in seconds.</summary>
    public static void Step(float seconds)
    {
        Time.Frame++;
        Time.UnscaledDelta = seconds;
        Time.Delta = seconds * Time.Scale;
        Time.UnscaledNow += seconds;
        Time.Now += Time.Delta;

        Hooks.RunStarts();
        RunPosted();
        Run(Phase.Input);
        Hooks.RunStarts();
        FixedSteps();
        TimedCalls.Run();
        Hooks.RunStarts();
        Hooks.RunEveryFrame();
        Routines.Run(Routines.Moment.Frame);
        Run(Phase.Tweens);
        Run(Phase.Figures);
        Run(Phase.Particles);
        Hooks.RunAfterFrame();
        Run(Phase.Layout);
        Routines.Run(Routines.Moment.EndOfFrame);
        SceneObject.DestroyMarked();
        Scenes.Advance();
    }

    /// <summary>Tells every component that the machine sleeps or the program ends (true), or that it goes on (false).</summary>
    public static void SetPaused(bool paused)
    {
        if (Paused == paused)
        {
            return;
        }
        Paused = paused;
        if (paused)
        {
            Input.Cancel();
        }
        Hooks.RunPaused(paused);
    }

    /// <summary>Forgets every scene, object, touch and pending work: for tests, between two runs in one process.</summary>
    public static void Reset()
    {
        Scenes.Clear();
        Tweens.Clear();
        TimedCalls.Clear();
        Routines.Clear();
        Hooks.Clear();
        Input.Clear();
        lock (PostGate)
        {
            posted.Clear();
        }
        fixedRest = 0;
        Paused = false;
        QuitAsked = false;
        Time.Reset();
    }

    /// <summary>Runs a piece of foreign work; what it throws is logged and ends only that piece.</summary>
    public static void Guard(Action work, string place)
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Log.Error(place, error);
        }
    }

    static void RunPosted()
    {
        lock (PostGate)
        {
            (posted, running) = (running, posted);
        }
        foreach (var work in running)
        {
            Guard(work, "completion");
        }
        running.Clear();
    }

    static void Run(Phase phase)
    {
        var systems = Systems[(int)phase];
        // A part that joins now, because its first component was just made, works from this frame on.
        for (var i = 0; i < systems.Count; i++)
        {
            try
            {
                systems[i](Time.UnscaledDelta);
            }
            catch (Exception error)
            {
                Log.Error(phase.ToString(), error);
            }
        }
    }

    static void FixedSteps()
    {
        fixedRest += Time.Delta;
        while (fixedRest >= Time.FixedStep - 1e-6f)
        {
            fixedRest -= Time.FixedStep;
            Hooks.RunFixedStep();
            Routines.Run(Routines.Moment.FixedStep);
        }
    }
}
