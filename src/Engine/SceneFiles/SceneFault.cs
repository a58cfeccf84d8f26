namespace Inkwell;

/// <summary>Something wrong in a scene file, with its place.</summary>
public sealed record SceneFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}:{Line}: {Text}";
}

/// <summary>Takes the faults of one load; each is told once.</summary>
sealed class SceneFaults
{
    readonly HashSet<SceneFault> known = [];
    readonly List<SceneFault> all = [];

    public IReadOnlyList<SceneFault> All => all;

    public void Add(SceneNode at, string text) => Add(at.File, at.Line, text);

    public void Add(string file, int line, string text)
    {
        var fault = new SceneFault(file, line, text);
        if (known.Add(fault))
        {
            all.Add(fault);
        }
    }

    public void Add(IEnumerable<SceneFault> faults)
    {
        foreach (var fault in faults)
        {
            Add(fault.File, fault.Line, fault.Text);
        }
    }
}
