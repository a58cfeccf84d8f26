namespace Inkwell;

/// <summary>The running scene, those that load, and the objects kept over all of them.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Action> Builders = [];
    static Scene kept = new("kept");
    static SceneLoad? loading;

    /// <summary>The scene that new objects belong to.</summary>
    public static Scene? Current { get; private set; }

    public static Scene Kept => kept;

    /// <summary>Names the code that fills a scene: it makes objects, which start to live when all are there.</summary>
    public static void Register(string name, Action build) => Builders[name] = build;

    /// <summary>Loads a scene; the old one ends when the new one takes over.</summary>
    public static SceneLoad Load(string name) => loading = new SceneLoad(name);

    /// <summary>Replaces the running scene by an empty one, at once: for tests and tools.</summary>
    public static Scene StartEmpty(string name = "empty")
    {
        Current?.End();
        Current = new Scene(name);
        Current.Start();
        return Current;
    }

    /// <summary>Fills a scene and lets it take over within this call: for tests and tools.</summary>
    public static Scene LoadNow(string name)
    {
        var scene = Build(name);
        TakeOver(scene);
        return scene;
    }

    /// <summary>Keeps an object when the running scene ends.</summary>
    public static void Keep(SceneObject thing)
    {
        var before = Current;
        Current = kept;
        try
        {
            if (!kept.IsLive)
            {
                kept.Start();
            }
            thing.MoveTo(kept);
        }
        finally
        {
            Current = before;
        }
    }

    /// <summary>The first active component of a kind in the running scene and among the kept objects, also before it was created.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in AllRoots())
        {
            if (FindActive<T>(root) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>The first active object of that name.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in AllRoots())
        {
            if (FindActive(root, name) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    internal static void Advance()
    {
        if (loading is not { } load)
        {
            return;
        }
        if (load.Ready == null)
        {
            load.Ready = BuildAsFarAsItGoes(load.Name);
            load.Progress = 0.9f;
            return;
        }
        if (load.MayActivate)
        {
            loading = null;
            load.Progress = 1;
            TakeOver(load.Ready);
            load.IsDone = true;
        }
    }

    internal static void Clear()
    {
        loading = null;
        Current?.End();
        Current = null;
        kept.End();
        kept = new Scene("kept");
    }

    /// <summary>Fills a scene that doesn't live yet.</summary>
    internal static Scene Build(string name)
    {
        var scene = new Scene(name);
        Fill(scene);
        return scene;
    }

    /// <summary>Whoever waits for a scene that fails on its way must not wait for ever.</summary>
    static Scene BuildAsFarAsItGoes(string name)
    {
        var scene = new Scene(name);
        Engine.Guard(() => Fill(scene), $"scene '{name}'");
        return scene;
    }

    static void Fill(Scene scene)
    {
        if (!Builders.TryGetValue(scene.Name, out var build))
        {
            throw new ArgumentException($"there is no scene '{scene.Name}'");
        }
        var before = Current;
        Current = scene;
        try
        {
            build();
        }
        finally
        {
            Current = before;
        }
    }

    static void TakeOver(Scene scene)
    {
        Current?.End();
        Current = scene;
        scene.Start();
    }

    static IEnumerable<SceneObject> AllRoots()
    {
        for (var i = 0; i < kept.Roots.Count; i++)
        {
            yield return kept.Roots[i];
        }
        for (var i = 0; i < (Current?.Roots.Count ?? 0); i++)
        {
            yield return Current!.Roots[i];
        }
    }

    static T? FindActive<T>(SceneObject at) where T : class
    {
        if (!at.ActiveSelf)
        {
            return null;
        }
        if (at.Get<T>() is { } own)
        {
            return own;
        }
        foreach (var child in at.Children)
        {
            if (FindActive<T>(child) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    static SceneObject? FindActive(SceneObject at, string name)
    {
        if (!at.ActiveSelf || at.Name == name)
        {
            return at.ActiveSelf ? at : null;
        }
        foreach (var child in at.Children)
        {
            if (FindActive(child, name) is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
