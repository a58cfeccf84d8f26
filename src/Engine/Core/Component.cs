using System.Collections;

namespace Inkwell;

/// <summary>A piece of behaviour on a scene object. Derived classes override the hooks they need.</summary>
public abstract class Component
{
    bool enabled = true;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool IsDestroyed { get; internal set; }

    /// <summary>A disabled component gets no frame hooks; it is apart from the object's activity.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || IsDestroyed)
            {
                return;
            }
            enabled = value;
            if (value)
            {
                Hooks.Show(this);
            }
            else
            {
                Hooks.Hide(this);
            }
        }
    }

    /// <summary>True while the object is active in the scene and the component enabled.</summary>
    public bool IsActive => enabled && Exists(this) && Object.ActiveInScene;

    internal bool WasCreated { get; set; }

    internal bool WasStarted { get; set; }

    internal bool IsShown { get; set; }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Once, when the object is first active in the scene; every other object and field exists by then.</summary>
    protected internal virtual void Created()
    {
    }

    /// <summary>Each time the component becomes active in the scene.</summary>
    protected internal virtual void Shown()
    {
    }

    /// <summary>Once, before the first frame in which the component takes part.</summary>
    protected internal virtual void Started()
    {
    }

    protected internal virtual void EveryFrame()
    {
    }

    /// <summary>Every frame, after routines, tweens and figures have moved.</summary>
    protected internal virtual void AfterFrame()
    {
    }

    protected internal virtual void FixedStep()
    {
    }

    /// <summary>Each time the component stops being active in the scene, also before its end.</summary>
    protected internal virtual void Hidden()
    {
    }

    protected internal virtual void Destroyed()
    {
    }

    /// <summary>The program was minimised or suspended (true), or is back (false).</summary>
    protected internal virtual void Paused(bool paused)
    {
    }

    /// <summary>Called on a fresh copy of a template, for state that must not be shared with the original.</summary>
    protected internal virtual void Copied(CopyMap map)
    {
    }

    /// <summary>Starts a resumable routine; its first stretch runs inside this call. It ends when the object is hidden or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Routines.StopAll(this);

    /// <summary>Calls an operation after scaled seconds, also while the object is hidden.</summary>
    public void CallIn(float seconds, Action operation) => TimedCalls.Add(this, operation, seconds, 0);

    /// <summary>Calls an operation again and again until it is cancelled or the object destroyed.</summary>
    public void CallEvery(float first, float interval, Action operation) => TimedCalls.Add(this, operation, first, interval);

    /// <summary>Cancels every pending call of that operation on this component.</summary>
    public void CancelCalls(Action operation) => TimedCalls.Cancel(this, operation.Method.Name);

    public void CancelCalls() => TimedCalls.Cancel(this, null);

    public bool IsCallPending(Action operation) => TimedCalls.IsPending(this, operation.Method.Name);

    internal Component Twin()
    {
        var twin = (Component)MemberwiseClone();
        twin.WasCreated = false;
        twin.WasStarted = false;
        twin.IsShown = false;
        twin.IsDestroyed = false;
        return twin;
    }
}
