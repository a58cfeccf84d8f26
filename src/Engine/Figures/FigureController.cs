namespace Inkwell;

/// <summary>Chooses a figure's clips by named parameters, and calls the operations that the clips name. Shown again, it starts anew at the entry state.</summary>
public sealed partial class FigureController : Component
{
    static readonly MovingList<FigureController> Running = new(static (controller, seconds) => controller.Update(seconds));

    Skeleton? skeleton;
    Figure? figure;
    ControllerPlan? plan;
    float[] values = [];
    ClipCalls? calls;
    ClipRun run;
    int current;
    int entered;
    float fade;
    bool wasLeft;

    static FigureController() => Engine.AddSystem(Phase.Figures, static _ => Running.Run(Time.Delta));

    /// <summary>A factor on the pace of all clips.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The name of the running state; empty without a figure.</summary>
    public string State
    {
        get
        {
            Bind();
            return plan?.States[current].Name ?? "";
        }
    }

    public bool IsInState(string name) => State == name;

    public int GetInt(string name) => (int)Read(name);

    public void SetInt(string name, int value) => Write(name, value);

    public void SetFloat(string name, float value) => Write(name, value);

    /// <summary>Goes to a state at once, whatever the conditions say; an unknown name changes nothing.</summary>
    public void Play(string state)
    {
        Bind();
        for (var i = 0; i < (plan?.States.Length ?? 0); i++)
        {
            if (plan!.States[i].Name == state)
            {
                Enter(i);
                Show(0);
                return;
            }
        }
    }

    protected internal override void Created() => skeleton = Get<Skeleton>();

    protected internal override void Shown()
    {
        Running.Add(this);
        // Whoever takes the calls may have come since the last time.
        calls = null;
        Restart();
    }

    protected internal override void Hidden()
    {
        Running.Remove(this);
        PutAway();
    }

    protected internal override void Copied(CopyMap map)
    {
        calls = null;
        figure = null;
        plan = null;
    }

    void Restart()
    {
        figure = null;
        plan = null;
        Bind();
        if (plan == null)
        {
            return;
        }
        skeleton!.Pose!.Still();
        Enter(0);
        fade = 0;
        Show(0);
    }

    /// <summary>Follows a change of the whole skeleton: parameters and the running state stay by name.</summary>
    void Bind()
    {
        skeleton ??= Get<Skeleton>();
        if (skeleton?.Figure == figure)
        {
            return;
        }
        figure = skeleton?.Figure;
        var (oldPlan, oldValues, state) = (plan, values, plan?.States[current].Name);
        plan = figure?.Controller;
        if (plan == null)
        {
            values = [];
            return;
        }
        values = new float[plan.Parameters.Length];
        for (var i = 0; i < values.Length; i++)
        {
            var old = oldPlan?.FindParameter(plan.Parameters[i].Name) ?? -1;
            values[i] = old >= 0 ? oldValues[old] : plan.Parameters[i].Default;
        }
        var passed = run.Clip == null ? 0 : run.Time;
        for (var i = 0; i < plan.States.Length; i++)
        {
            if (plan.States[i].Name == state)
            {
                Enter(i);
                run.Skip(passed);
                fade = 0;
                return;
            }
        }
        Enter(0);
        fade = 0;
    }

    float Read(string name)
    {
        Bind();
        var index = plan?.FindParameter(name) ?? -1;
        return index < 0 ? 0 : values[index];
    }

    void Write(string name, float value)
    {
        Bind();
        var index = plan?.FindParameter(name) ?? -1;
        if (index >= 0 && values[index] != value)
        {
            values[index] = value;
            wasLeft |= !Hold(plan!.States[current].Entry);
        }
    }

    void Update(float seconds)
    {
        Bind();
        if (plan == null)
        {
            return;
        }
        Change();
        var state = plan.States[current];
        seconds *= Speed * (state.SpeedParameter < 0 ? 1 : values[state.SpeedParameter]);
        run.Advance(seconds);
        Show(seconds);
        var then = entered;
        while (run.TryTakeEvent(out var call))
        {
            (calls ??= new ClipCalls(this)).Run(call);
            // The call may have hidden, shown again, destroyed or redirected the figure.
            if (entered != then || !IsActive)
            {
                return;
            }
        }
        Change();
    }

    void Change()
    {
        var state = plan!.States[current];
        foreach (var exit in state.Exits)
        {
            if ((!exit.AtEnd || run.HasEnded) && Hold(exit.Conditions))
            {
                Enter(exit.State);
                return;
            }
        }
        if (state.Hold == StateHold.Always || (state.Hold == StateHold.UntilEnd && !run.HasEnded))
        {
            return;
        }
        for (var i = 0; i < plan.States.Length; i++)
        {
            var entry = plan.States[i].Entry;
            if (entry.Length > 0 && Hold(entry))
            {
                // A state asked for anew after its clip ran out plays again, even if no frame lay between.
                if (i != current || (wasLeft && run.HasEnded))
                {
                    Enter(i);
                }
                return;
            }
        }
    }

    void Enter(int state)
    {
        skeleton!.Pose!.Keep();
        PutAway();
        current = state;
        entered++;
        wasLeft = false;
        var next = plan!.States[state];
        run = new ClipRun(next.Clip, next.Clip.IsLooped);
        fade = next.Fade;
    }

    void Show(float seconds)
    {
        var pose = skeleton!.Pose!;
        pose.Rest();
        pose.Apply(run.Clip, run.Time);
        var length = plan!.States[current].Fade;
        if (fade > 0)
        {
            fade -= seconds;
            pose.MixKept(Math.Clamp(fade / length, 0, 1));
        }
        pose.Solve(seconds);
        ShowProps();
    }

    bool Hold(ControllerCondition[] conditions)
    {
        for (var i = 0; i < conditions.Length; i++)
        {
            if (!conditions[i].Holds(values[conditions[i].Parameter]))
            {
                return false;
            }
        }
        return true;
    }
}
