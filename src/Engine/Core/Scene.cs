namespace Inkwell;

/// <summary>A set of objects that live and end together.</summary>
public sealed class Scene(string name)
{
    readonly List<SceneObject> roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>True from its activation to its end.</summary>
    public bool IsLive { get; private set; }

    internal void Add(SceneObject thing)
    {
        if (!roots.Contains(thing))
        {
            roots.Add(thing);
            if (IsLive)
            {
                thing.UpdateActivity();
            }
        }
    }

    internal void Remove(SceneObject thing) => roots.Remove(thing);

    internal void Start()
    {
        IsLive = true;
        foreach (var thing in roots.ToArray())
        {
            thing.UpdateActivity();
        }
    }

    internal void End()
    {
        // First, so that what the last hooks make doesn't outlive the scene.
        IsLive = false;
        foreach (var thing in roots.ToArray())
        {
            thing.End();
        }
    }
}
