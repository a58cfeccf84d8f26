namespace Inkwell;

/// <summary>Plays a particle effect at its object's place. It costs nothing but its fields until it is first played.</summary>
public sealed class ParticleSystem : Visual
{
    static readonly MovingList<ParticleSystem> Running = new(static (system, seconds) => system.Update(seconds));

    string source = "";
    Effect? effect;
    EmitterRun[]? runs;
    bool isEmitting;

    /// <summary>Effects are as large on a canvas as in the world at the road's zoom.</summary>
    float unit = 1;

    static ParticleSystem() => Engine.AddSystem(Phase.Particles, static _ => Running.Run(Time.Delta));

    /// <summary>The effect's name.</summary>
    public string Source
    {
        get => source;
        set
        {
            source = value;
            effect = null;
            runs = null;
        }
    }

    /// <summary>Plays by itself each time the object is shown.</summary>
    public bool PlayOnShow { get; set; }

    /// <summary>Seconds until everything is over; endless streams count one life of a particle.</summary>
    public float Duration => (effect ??= Assets.Get<Effect>(source))?.Emitters.Max(emitter => emitter.Delay + emitter.Length + emitter.Life.To) ?? 0;

    /// <summary>True from the start until it is stopped or has nothing more to send out.</summary>
    public bool IsPlaying => isEmitting;

    /// <summary>Starts anew, whatever still flies.</summary>
    public void Play(bool withChildren = true)
    {
        if (withChildren)
        {
            Walk(Object, static system => system.Play(withChildren: false));
            return;
        }
        effect ??= Assets.Get<Effect>(source);
        if (effect == null || !IsActive)
        {
            return;
        }
        runs ??= [.. effect.Emitters.Select(emitter => new EmitterRun(emitter))];
        unit = Object.GetAbove<Canvas>() == null ? 1 : Batch.PixelsPerUnit;
        foreach (var run in runs)
        {
            run.Start();
        }
        isEmitting = true;
        Running.Add(this);
    }

    /// <summary>Sends nothing more out; what flies lives on.</summary>
    public void Stop(bool withChildren = true)
    {
        if (withChildren)
        {
            Walk(Object, static system => system.isEmitting = false);
        }
        isEmitting = false;
    }

    /// <summary>Removes every particle at once.</summary>
    public void Clear(bool withChildren = true)
    {
        if (withChildren)
        {
            Walk(Object, static system => system.Clear(withChildren: false));
            return;
        }
        foreach (var run in runs ?? [])
        {
            run.Clear();
        }
    }

    /// <summary>True until the last particle is gone and no more can come.</summary>
    public bool IsAlive(bool withChildren = true) => withChildren ? IsAnyAlive(Object) : isEmitting || HasParticles();

    public override void Draw(Batch batch)
    {
        if (runs == null)
        {
            return;
        }
        var world = Matrix3x2.CreateScale(unit) * Object.World;
        var ground = Matrix3x2.CreateScale(unit);
        foreach (var run in runs)
        {
            for (var i = 0; i < run.Count; i++)
            {
                if (run[i] is { } part)
                {
                    batch.Draw(part.Sprite, part.Place * (run.Emitter.StaysBehind ? ground : world), part.Color * Color, run.Emitter.IsAdditive);
                }
            }
        }
    }

    protected internal override void Shown()
    {
        if (PlayOnShow)
        {
            Play(withChildren: false);
        }
    }

    protected internal override void Hidden()
    {
        Running.Remove(this);
        isEmitting = false;
        Clear(withChildren: false);
    }

    protected internal override void Copied(CopyMap map)
    {
        runs = null;
        isEmitting = false;
    }

    void Update(float seconds)
    {
        var mayCome = false;
        var ground = Matrix3x2.CreateScale(unit) * Object.World * Matrix3x2.CreateScale(1 / unit);
        foreach (var run in runs ?? [])
        {
            mayCome |= run.Update(seconds, isEmitting, ground);
        }
        isEmitting &= mayCome;
        if (!isEmitting && !HasParticles())
        {
            Running.Remove(this);
        }
    }

    /// <summary>Does something with every system on an object and below it; battles ask all the time, so it makes no list.</summary>
    static void Walk(SceneObject thing, Action<ParticleSystem> work)
    {
        for (var i = 0; i < thing.ComponentList.Count; i++)
        {
            if (thing.ComponentList[i] is ParticleSystem system)
            {
                work(system);
            }
        }
        for (var i = 0; i < thing.ChildList.Count; i++)
        {
            Walk(thing.ChildList[i], work);
        }
    }

    static bool IsAnyAlive(SceneObject thing)
    {
        for (var i = 0; i < thing.ComponentList.Count; i++)
        {
            if (thing.ComponentList[i] is ParticleSystem system && system.IsAlive(withChildren: false))
            {
                return true;
            }
        }
        for (var i = 0; i < thing.ChildList.Count; i++)
        {
            if (IsAnyAlive(thing.ChildList[i]))
            {
                return true;
            }
        }
        return false;
    }

    bool HasParticles()
    {
        foreach (var run in runs ?? [])
        {
            if (run.Count > 0)
            {
                return true;
            }
        }
        return false;
    }
}
