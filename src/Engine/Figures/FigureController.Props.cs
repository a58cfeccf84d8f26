namespace Inkwell;

/// <summary>Scene objects that appear with a clip: a helper who rides in, an effect at a hand.</summary>
public sealed partial class FigureController
{
    readonly Dictionary<string, SceneObject> props = [];

    /// <summary>For clips that end a figure's appearance: deactivates the object that carries the figure.</summary>
    public void HideActor() => (Object.Parent ?? Object).SetActive(false);

    void ShowProps()
    {
        var all = run.Clip.Props;
        for (var i = 0; i < all.Length; i++)
        {
            FindProp(all[i].Name)?.SetActive(run.Time >= all[i].From && run.Time < all[i].To);
        }
    }

    void PutAway()
    {
        if (run.Clip is { Props: { Length: > 0 } all })
        {
            foreach (var prop in all)
            {
                FindProp(prop.Name)?.SetActive(false);
            }
        }
    }

    SceneObject? FindProp(string name)
    {
        if (props.TryGetValue(name, out var known) && Exists(known))
        {
            return known;
        }
        var found = FindBelow(Object.Parent ?? Object, name);
        if (found != null)
        {
            props[name] = found;
        }
        return found;
    }

    static SceneObject? FindBelow(SceneObject above, string name)
    {
        foreach (var child in above.Children)
        {
            if ((child.Name == name ? child : FindBelow(child, name)) is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
