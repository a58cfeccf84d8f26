namespace Inkwell;

/// <summary>A scene on its way: built whole at the end of a frame, then held until it may take over.</summary>
public sealed class SceneLoad(string name) : IPending
{
    public string Name { get; } = name;

    /// <summary>From 0 to 1; stays at 0.9 while the scene is ready and not yet allowed to take over.</summary>
    public float Progress { get; internal set; }

    /// <summary>False holds the ready scene back.</summary>
    public bool MayActivate { get; set; } = true;

    public bool IsDone { get; internal set; }

    internal Scene? Ready { get; set; }
}
