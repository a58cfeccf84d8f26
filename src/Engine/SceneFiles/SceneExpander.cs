/*
 * Turns the nodes of a scene file into a tree of SceneElement in which includes, repeats,
 * conditions and template uses are worked out. File starts at the root; Element and Expand then
 * call each other down the tree, and ExpandOnce decides whether a node gives slot content, an
 * included file, a template's body or a plain element. The scope carries parameters and slot
 * content, the library gives styles and templates. Nodes are only read, since a template's nodes
 * serve each of its uses. What is wrong goes to the faults, and the rest is still expanded.
 */
using System.Globalization;

namespace Inkwell;

/// <summary>Works includes, templates, repeats and styles into the elements of a file.</summary>
sealed class SceneExpander(SceneSources sources, SceneFaults faults)
{
    /// <summary>
    /// Bounds templates within templates and styles built on styles, so that a circle ends in a
    /// fault instead of a stack overflow.
    /// </summary>
    const int DeepestNesting = 40;

    /// <summary>
    /// The files being expanded right now. A file leaves when it is done, so it may be included
    /// twice side by side, but not within itself.
    /// </summary>
    readonly HashSet<string> open = [];

    public List<SceneElement> File(string file)
    {
        var source = sources.Get(file);
        faults.Add(source.Faults.All);
        if (source.Root is not { } root)
        {
            return [];
        }
        open.Add(file);
        // The scope is fresh, so an included file sees none of the parameters around its include.
        var element = Element(root, new SceneScope(), source.Library);
        open.Remove(file);
        return [element];
    }

    void Expand(SceneNode node, SceneScope scope, SceneLibrary library, List<SceneElement> into)
    {
        if (node["repeat"] is not { } repeat)
        {
            ExpandOnce(node, scope, library, into);
            return;
        }
        var times = Fill(repeat, node, scope);
        // A count or a list of words: "3" gives three copies with i and it both 0, 1, 2, while
        // "red blue" gives two with i as 0, 1 and it as red, blue. Only bare digits make a count,
        // so "-1" is a single word; "0" or an empty text gives no copy.
        var values = int.TryParse(times, NumberStyles.None, CultureInfo.InvariantCulture, out var count)
            ? Enumerable.Range(0, count).Select(i => i.ToString(CultureInfo.InvariantCulture)).ToArray()
            : times.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < values.Length; i++)
        {
            var inner = new SceneScope(scope);
            inner.Set("i", i.ToString(CultureInfo.InvariantCulture));
            inner.Set("it", values[i]);
            ExpandOnce(node, inner, library, into);
        }
    }

    void ExpandOnce(SceneNode node, SceneScope scope, SceneLibrary library, List<SceneElement> into)
    {
        // Judged after the repeat has set i and it, so each copy can decide by its own values.
        if (node["if"] is { } condition && !Holds(Fill(condition, node, scope)))
        {
            return;
        }
        switch (node.Name)
        {
            case "slot":
                into.AddRange(scope.Slot ?? []);
                // Emptied once used, or Template would append the same children again.
                scope.Slot = null;
                break;
            case "include":
                Include(node, into);
                break;
            case "style" or "template" or "color":
                break;
            default:
                into.Add(library.Template(node.Name) is { } template
                    ? Template(template, node, scope, library)
                    : Element(node, scope, library));
                break;
        }
    }

    void Include(SceneNode node, List<SceneElement> into)
    {
        if (node["file"] is not { } file)
        {
            faults.Add(node, "an include needs a file");
        }
        else if (!sources.Exists(file))
        {
            faults.Add(node, $"there is no file '{file}.xml'");
        }
        else if (open.Contains(file))
        {
            faults.Add(node, $"'{file}' would include itself");
        }
        else
        {
            // SceneFiles.Unused goes by this mark to find screens that no scene includes.
            sources.MarkIncluded(file);
            into.AddRange(File(file));
        }
    }

    SceneElement Element(SceneNode node, SceneScope scope, SceneLibrary library)
    {
        var element = new SceneElement(node, library, scope.UsedBy);
        // The order matters: defaults, then named styles, then the node's own attributes, each
        // laid over the ones before.
        foreach (var entry in library.Defaults(node.Name))
        {
            Style(entry, element, library);
        }
        Apply(node, scope, element, library);
        foreach (var child in node.Children)
        {
            Expand(child, scope, library, element.Children);
        }
        return element;
    }

    /// <summary>
    /// Builds the body in a scope of its own that starts with the parameters alone, while the
    /// attributes and children of the use are worked out in the scope around it.
    /// </summary>
    SceneElement Template(SceneNode template, SceneNode use, SceneScope scope, SceneLibrary library)
    {
        var inner = new SceneScope { UsedBy = scope.UsedBy ?? $"{use.File}:{use.Line}", Depth = scope.Depth + 1 };
        foreach (var parameter in template.Attributes)
        {
            if (parameter.Name == "name")
            {
                continue;
            }
            var given = use[parameter.Name];
            // A "*" marks a parameter that the use must give. Other defaults are set as written,
            // without being filled.
            if (given == null && parameter.Value == "*")
            {
                faults.Add(use, $"<{use.Name}> needs '{parameter.Name}'");
            }
            inner.Set(parameter.Name, given == null ? parameter.Value : Fill(given, use, scope));
        }
        if (inner.Depth > DeepestNesting)
        {
            faults.Add(template, $"template '{use.Name}' uses itself");
            return new SceneElement(use, library, scope.UsedBy);
        }
        var content = new List<SceneElement>();
        foreach (var child in use.Children)
        {
            Expand(child, scope, library, content);
        }
        inner.Slot = content;

        // There is exactly one child here, as SceneLibrary.Template hands out no other templates.
        var body = template.Children[0];
        var root = library.Template(body.Name) is { } deeper
            ? Template(deeper, body, inner, library)
            : Element(body, inner, library);
        // Children that no slot took are put after the body's own.
        if (inner.Slot is { Count: > 0 } rest)
        {
            root.Children.AddRange(rest);
        }
        // Comes last, so that attributes of the use lie over those of the body.
        Apply(use, scope, root, library, template);
        return root;
    }

    /// <summary>Lays a node's styles and then its own attributes over what the element has; parameters of a template are not for its element.</summary>
    void Apply(SceneNode node, SceneScope scope, SceneElement element, SceneLibrary library, SceneNode? template = null)
    {
        // Where the template declares style as a parameter, its value has gone into the inner
        // scope and is not applied here.
        if (node["style"] is { } styles && template?["style"] == null)
        {
            Styles(Fill(styles, node, scope), node, element, library);
        }
        foreach (var attribute in node.Attributes)
        {
            // The name attribute of a template is its own and no parameter, so a name given at the
            // use still reaches the element.
            if (attribute.Name is "style" or "repeat" or "if" || (template != null && attribute.Name != "name" && template[attribute.Name] != null))
            {
                continue;
            }
            var value = Fill(attribute.Value, node, scope);
            // An empty parameter must not wipe out what a style gave: width="{w}" with an empty w
            // sets nothing, while a plainly written width="" does.
            if (value.Length > 0 || !attribute.Value.StartsWith('{'))
            {
                element.Attributes.Set(attribute with { Value = value });
            }
        }
    }

    void Styles(string names, SceneNode user, SceneElement element, SceneLibrary library)
    {
        foreach (var name in names.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (library.Style(name) is { } style)
            {
                Style(style, element, library);
            }
            else
            {
                faults.Add(user, $"there is no style '{name}'");
            }
        }
    }

    void Style(SceneNode style, SceneElement element, SceneLibrary library, int depth = 0)
    {
        // Bases go first, so that this style's own attributes lie over them. They are looked up
        // from the using file's library, where a file's own style comes before a shared one.
        if (style["style"] is { } bases)
        {
            foreach (var name in bases.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (library.Style(name) is not { } below || depth > DeepestNesting)
                {
                    faults.Add(style, $"there is no style '{name}' to build on");
                }
                else
                {
                    Style(below, element, library, depth + 1);
                }
            }
        }
        foreach (var attribute in style.Attributes)
        {
            if (attribute.Name is not ("name" or "for" or "style"))
            {
                element.Attributes.Set(attribute);
            }
        }
    }

    string Fill(string text, SceneNode node, SceneScope scope) =>
        scope.Fill(text, name => faults.Add(node, $"nothing here is called '{{{name}}}'"));

    /// <summary>
    /// Empty, "false" and "0" do not hold, other texts do, and a leading "!" turns this round: "!0"
    /// leaves the value "0", which does not hold, just as wanted, so the result is true.
    /// </summary>
    static bool Holds(string condition)
    {
        var wanted = !condition.StartsWith('!');
        var value = condition.TrimStart('!');
        return (value.Length > 0 && value is not ("false" or "0")) == wanted;
    }
}
