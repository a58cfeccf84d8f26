namespace Inkwell;

/// <summary>An element with its styles and templates worked in: what an object is built from.</summary>
sealed class SceneElement(SceneNode source, SceneLibrary library, string? usedBy)
{
    public string Name => source.Name;

    public SceneNode Source => source;

    /// <summary>Knows the colours that the element may name.</summary>
    public SceneLibrary Library => library;

    /// <summary>The place that uses the template which this element stands in.</summary>
    public string? UsedBy => usedBy;

    public ElementAttributes Attributes { get; } = [];

    public List<SceneElement> Children { get; } = [];

    /// <summary>True when the element says that it may be drawn beyond its canvas.</summary>
    public bool IsOutside => this["outside"] == "true";

    public string? this[string name] => Attributes[name];
}
