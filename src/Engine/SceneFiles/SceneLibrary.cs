/*
 * Sorts style, template and color entries into tables by name and answers look-ups from them. A
 * library may stand on a shared one: styles, templates and colours are sought in its own tables
 * first, so a file can replace a shared entry without a fault. Defaults differ, as the shared and
 * the own one both apply. Add fills the tables, and SceneExpander reads styles and templates from
 * them while it builds elements.
 */
namespace Inkwell;

/// <summary>The styles, templates and colours that a scene file may use: those shared by all, and its own.</summary>
sealed class SceneLibrary(SceneLibrary? shared = null)
{
    readonly Dictionary<string, SceneNode> styles = [];
    readonly Dictionary<string, SceneNode> defaults = [];
    readonly Dictionary<string, SceneNode> templates = [];
    readonly Dictionary<string, Color> colors = [];

    /// <summary>
    /// Add and SceneExpander.ExpandOnce name the same three kinds; a new kind has to go into all
    /// three places.
    /// </summary>
    public static bool IsEntry(SceneNode node) => node.Name is "style" or "template" or "color";

    public void Add(SceneNode entry, SceneFaults faults)
    {
        switch (entry.Name)
        {
            // A style with "for" is filed under the element's name and not its own, so Style can't
            // find it by name.
            case "style" when entry["for"] is { } element:
                Add(defaults, element, entry, faults);
                break;
            case "style":
                Add(styles, entry["name"], entry, faults);
                break;
            case "template":
                Add(templates, entry["name"], entry, faults);
                // The entry stays in the table despite the fault; Template checks the count again
                // and passes over it.
                if (entry.Children.Count != 1)
                {
                    faults.Add(entry, "a template has exactly one element, which may hold others");
                }
                break;
            case "color":
                if (entry["name"] is not { } name || !Color.TryParse(entry["value"], out var color))
                {
                    faults.Add(entry, "a color needs a name and a value like #RRGGBB");
                }
                else
                {
                    // A later colour replaces an earlier one of the same name, whereas for styles
                    // and templates the first one stays.
                    colors[name] = color;
                }
                break;
            default:
                faults.Add(entry, $"<{entry.Name}> is no style, template or color");
                break;
        }
    }

    public SceneNode? Style(string name) => Find(styles, name) ?? shared?.Style(name);

    /// <summary>What every element of a kind starts with.</summary>
    public IEnumerable<SceneNode> Defaults(string element)
    {
        // Shared defaults come first, so that the file's own lie over them.
        foreach (var entry in shared?.Defaults(element) ?? [])
        {
            yield return entry;
        }
        if (Find(defaults, element) is { } own)
        {
            yield return own;
        }
    }

    /// <summary>
    /// An own template without exactly one child counts as missing, so a shared one of that name is
    /// used instead.
    /// </summary>
    public SceneNode? Template(string name) => Find(templates, name) is { Children.Count: 1 } own ? own : shared?.Template(name);

    /// <summary>Reads a colour: a name or #RRGGBB[AA], with "/" a share of its alpha, as in "ink/0.5".</summary>
    public bool TryColor(string text, out Color color)
    {
        var slash = text.IndexOf('/');
        var name = (slash < 0 ? text : text[..slash]).Trim();
        // Names are tried before #RRGGBB, in this library and then in the shared one.
        if (!TryNamed(name, out color) && !(name.StartsWith('#') && Color.TryParse(name, out color)))
        {
            return false;
        }
        if (slash < 0)
        {
            return true;
        }
        var isNumber = SceneValues.TryNumber(text[(slash + 1)..], out var alpha);
        // The share multiplies the alpha that the colour has: "ink/0.5" with an alpha of 0.8 gives
        // 0.4. The colour is set even when the number can't be read, so callers must go by the
        // result.
        color = color.WithAlpha(color.A * alpha);
        return isNumber;
    }

    bool TryNamed(string name, out Color color) =>
        colors.TryGetValue(name, out color) || (shared != null && shared.TryNamed(name, out color));

    static SceneNode? Find(Dictionary<string, SceneNode> entries, string name) => entries.GetValueOrDefault(name);

    static void Add(Dictionary<string, SceneNode> entries, string? name, SceneNode entry, SceneFaults faults)
    {
        if (string.IsNullOrEmpty(name))
        {
            faults.Add(entry, $"a {entry.Name} needs a name");
        }
        else if (!entries.TryAdd(name, entry))
        {
            faults.Add(entry, $"{entry.Name} '{name}' is there already: {entries[name].File}:{entries[name].Line}");
        }
    }
}
