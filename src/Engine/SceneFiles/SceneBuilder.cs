/*
 * Turns element trees into objects with components, in phases. Run makes the managers of all
 * elements, then builds each tree, and Finish fills bound fields, works off what was deferred,
 * reports what is missing and shows what was held back. Building fills the queues that Finish
 * empties, whereas made, named, firsts and the bindings stay, so that Patch can later work on the
 * same scene. Mistakes in the files are gathered as faults.
 */
namespace Inkwell;

/// <summary>Who owns the ids and operations of a part of a scene file.</summary>
sealed record SceneRegion(Component Owner, SceneRegion? Outer);

/// <summary>What was made from an element: the object and owner that its children stand under.</summary>
readonly record struct Made(SceneObject? Thing, SceneRegion? Region, bool IsObject);

/// <summary>Makes the objects and components of a scene file and ties them together.</summary>
sealed partial class SceneBuilder
{
    readonly SceneBindings bindings;
    /// <summary>
    /// The first component made of each exact type: the last place where Reach looks, and the one
    /// that owner attributes and managers use again.
    /// </summary>
    readonly Dictionary<Type, Component> firsts = [];
    readonly List<(Component Owner, SceneElement Element)> owners = [];
    readonly List<Action> beforeBinding = [];
    readonly List<Action> later = [];
    readonly Dictionary<string, SceneObject> named = [];
    /// <summary>
    /// Objects that Make has hidden and Finish shows.
    /// </summary>
    readonly List<SceneObject> heldBack = [];
    /// <summary>
    /// Keyed by the element itself and not its content. Elements without an object of their own are
    /// held too, with the parent their children go to.
    /// </summary>
    readonly Dictionary<SceneElement, Made> made = new(ReferenceEqualityComparer.Instance);
    SceneFaults faults;
    Dictionary<SceneObject, SceneElement>? origins;
    SceneObject? managers;
    SceneObject? root;
    bool isLive;

    public SceneBuilder(SceneFaults faults)
    {
        this.faults = faults;
        // Fault reads the faults field when it is called, so the bindings also report to the list
        // that Patch puts there.
        bindings = new SceneBindings(Fault);
    }

    /// <summary>Builds everything, connects what refers to other parts, and only then lets it live.</summary>
    public void Run(List<SceneElement> elements, SceneObject? parent)
    {
        root = parent;
        isLive = parent?.ActiveInScene ?? Scenes.Current is { IsLive: true };
        // Managers of all elements come first, so that an owner attribute anywhere finds the
        // declared one instead of making its own.
        foreach (var element in elements)
        {
            MakeManagers(element);
        }
        foreach (var element in elements)
        {
            Build(element, parent, null);
        }
        Finish();
    }

    /// <summary>The element that an object was made from.</summary>
    public SceneElement? OriginOf(SceneObject thing)
    {
        // Scenes, screens and intos are left out: they carry their parent's object, which would
        // give the same key twice.
        origins ??= made.Where(pair => pair.Value.IsObject).ToDictionary(pair => pair.Value.Thing!, pair => pair.Key);
        return origins.GetValueOrDefault(thing);
    }

    /// <summary>
    /// The order matters. Ids with a class, in beforeBinding, must reach the bindings before
    /// FillAll; references and events follow when the fields are filled. Objects are shown last, so
    /// none appears half connected.
    /// </summary>
    void Finish()
    {
        foreach (var work in beforeBinding)
        {
            work();
        }
        bindings.FillAll();
        foreach (var work in later)
        {
            work();
        }
        foreach (var (owner, element) in owners)
        {
            // In a preview the managers are made up or have no game behind them, so their empty
            // fields are no fault.
            foreach (var field in IsPreview && owner.Object.Parent == managers ? [] : bindings.Missing(owner))
            {
                Fault(element, $"{owner.GetType().Name}.{field} is filled by no id");
            }
        }
        ChooseShown();
        foreach (var thing in heldBack)
        {
            thing.SetActive(true);
        }
        beforeBinding.Clear();
        later.Clear();
        owners.Clear();
        heldBack.Clear();
        origins = null;
    }

    void MakeManagers(SceneElement element)
    {
        if (element.Name == "manager")
        {
            if (element["type"] is { } name && FindType(name, element) is { } type)
            {
                // A second element of the same type makes no new manager, it only sets its
                // attributes on the first.
                var manager = firsts.GetValueOrDefault(type) ?? MakeManager(type, element);
                // Reached only with a known type; FindType reports an unknown one, so the branch
                // below is left for an absent type.
                SetAttributes(element, manager.Object, [manager], null);
            }
            else if (element["type"] == null)
            {
                Fault(element, "a manager needs a type");
            }
        }
        foreach (var child in element.Children)
        {
            MakeManagers(child);
        }
    }

    Component MakeManager(Type type, SceneElement element)
    {
        managers ??= Make("Managers", null);
        var thing = Make(type.Name, managers);
        return MakeComponent(type, thing, element);
    }

    void Build(SceneElement element, SceneObject? parent, SceneRegion? region)
    {
        if (element["owner"] is { } owner && FindType(owner, element) is { } ownerType)
        {
            // Only components made so far are found. If there is none, a manager is made, and a
            // component of that type further down then counts as a fault in MakeComponent.
            region = new SceneRegion(firsts.GetValueOrDefault(ownerType) ?? MakeManager(ownerType, element), region);
        }
        switch (element.Name)
        {
            // MakeManagers has dealt with these already, and they get no entry in made.
            case "manager":
                return;
            case "scene" or "screen":
                OnlyKnows(element, "owner", "name");
                break;
            case "into":
                OnlyKnows(element, "owner", "name");
                // The name must belong to something built earlier, or to a canvas made up for a
                // preview. Otherwise this element and its children are skipped.
                if (!named.TryGetValue(element["name"] ?? "", out parent) && !TryStandIn(element["name"], out parent))
                {
                    Fault(element, $"nothing above is called '{element["name"]}'{SceneTypes.Near(element["name"] ?? "", named.Keys)}");
                    return;
                }
                break;
            default:
                (parent, region) = BuildObject(element, parent, region);
                break;
        }
        made[element] = new Made(parent, region, element.Name is not ("scene" or "screen" or "into"));
        foreach (var child in element.Children)
        {
            Build(child, parent, region);
        }
    }

    (SceneObject Thing, SceneRegion? Inside) BuildObject(SceneElement element, SceneObject? parent, SceneRegion? region)
    {
        var ids = (element["id"] ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The name falls back on the first id, then on the element: id="txtGold txtSum" without a
        // name gives "txtGold".
        var thing = Make(element["name"] ?? (ids.Length > 0 ? ids[0] : element.Name), parent);
        if (element["name"] is { } name)
        {
            named[name] = thing;
        }
        // Taken off the held-back list, or Finish would show it after all.
        if (element["active"] is "false")
        {
            thing.SetActive(false);
            heldBack.Remove(thing);
        }
        var isCanvas = element.Name is "canvas" or "Canvas";
        // The rect must be there before the components and attributes, since both look at it to
        // decide whether an Image or a PressArea may be added.
        if (parent?.Rect != null || isCanvas)
        {
            thing.UseRect();
        }
        var components = MakeComponents(element, thing);
        SetAttributes(element, thing, components, region);
        // Comes after the attributes, because placing uses the size of the sprite that they may
        // have set.
        Place(element, thing);
        foreach (var id in ids)
        {
            Bind(id, thing, element, region);
        }
        // Components with scene fields become owners for the children only; the ids of the element
        // itself went to the region around it. With several such components the last one is the
        // nearest owner.
        var inside = region;
        foreach (var component in components)
        {
            if (SceneTypes.BoundFields(component.GetType()).Length > 0)
            {
                inside = new SceneRegion(component, inside);
            }
        }
        return (thing, inside);
    }

    void Place(SceneElement element, SceneObject thing)
    {
        if (thing.Rect == null)
        {
            // Without a rect the object is placed in the world. A rect under no other rect takes
            // the whole reference size, and its placement attributes aren't read.
            ScenePlacement.PlaceInWorld(element, thing, (at, text) => Fault(element, at, text));
        }
        else if (thing.Parent?.Rect == null)
        {
            thing.Rect.Size = Canvas.Reference;
        }
        else
        {
            ScenePlacement.Place(element, thing, thing.Get<Image>()?.Sprite?.Size, (at, text) => Fault(element, at, text));
        }
    }

    List<Component> MakeComponents(SceneElement element, SceneObject thing)
    {
        var components = new List<Component>();
        var main = element.Name == "group" ? null : FindType(element.Name, element);
        var added = (element["add"] ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var isPainted = (element["sprite"] ?? element["color"]) != null;
        // An Image is added only where a sprite or color is given and the main component has
        // neither member to take it.
        if (isPainted && thing.Rect != null && (main == null || (SceneTypes.Member(main, "sprite") ?? SceneTypes.Member(main, "color")) == null))
        {
            components.Add(MakeComponent(typeof(Image), thing, element));
        }
        if (main != null)
        {
            // Made after the Image but put in front of it in the list, so that Set offers
            // attributes to the main component first.
            components.Insert(0, MakeComponent(main, thing, element));
        }
        foreach (var name in added)
        {
            if (FindType(name, element) is { } type)
            {
                components.Add(MakeComponent(type, thing, element));
            }
        }
        return components;
    }

    Component MakeComponent(Type type, SceneObject thing, SceneElement element)
    {
        var component = (Component)Activator.CreateInstance(type)!;
        PutToSleep(component);
        thing.Add(component);
        // Several components of a type are fine and the first stays registered. It's a fault only
        // if that first one is a manager, since ids and operations may then be tied to the manager
        // instead of this one.
        if (!firsts.TryAdd(type, component) && managers != null && firsts[type].Object.Parent == managers)
        {
            Fault(element, $"there is a {type.Name} already, made for an owner or by <manager>");
        }
        if (SceneTypes.BoundFields(type).Length > 0)
        {
            owners.Add((component, element));
        }
        return component;
    }

    /// <summary>
    /// "txtGold" goes to the owner of the region at once. "Shop.txtGold" names its owner's type, so
    /// it is looked up only when everything is built.
    /// </summary>
    void Bind(string id, SceneObject thing, SceneElement element, SceneRegion? region)
    {
        var attribute = element.Attributes.Find(attribute => attribute.Name == "id");
        var dot = id.IndexOf('.');
        if (dot < 0)
        {
            if (region == null)
            {
                Fault(element, attribute, $"'{id}' belongs to nobody: name an owner on an element above");
                return;
            }
            bindings.Add(region.Owner, id, thing, element, attribute);
            return;
        }
        if (FindType(id[..dot], element) is not { } type)
        {
            return;
        }
        beforeBinding.Add(() =>
        {
            if (Reach(type, region, thing) is { } owner)
            {
                bindings.Add(owner, id[(dot + 1)..], thing, element, attribute);
            }
            else
            {
                Fault(element, attribute, $"there is no {type.Name} in this scene");
            }
        });
    }

    /// <summary>The nearest component of a type: on the object itself or one above, among the owners around it, then anywhere in the scene.</summary>
    Component? Reach(Type type, SceneRegion? region, SceneObject thing)
    {
        for (var at = thing; at != null; at = at.Parent)
        {
            if (at.Components.FirstOrDefault(type.IsInstanceOfType) is { } near)
            {
                return near;
            }
        }
        for (var at = region; at != null; at = at.Outer)
        {
            if (type.IsInstanceOfType(at.Owner))
            {
                return at.Owner;
            }
        }
        // This table goes by exact type, whereas the two walks above also accept derived ones.
        // Only a preview makes up a component when there is none.
        return firsts.GetValueOrDefault(type) ?? StandIn(type);
    }

    /// <summary>
    /// Reports an unknown name itself, so callers just skip on null.
    /// </summary>
    Type? FindType(string name, SceneElement element)
    {
        var type = SceneTypes.Find(name, out var problem);
        if (type == null)
        {
            Fault(element, problem);
        }
        return type;
    }

    void OnlyKnows(SceneElement element, params ReadOnlySpan<string> names)
    {
        foreach (var attribute in element.Attributes)
        {
            if (!names.Contains(attribute.Name))
            {
                Fault(element, attribute, $"<{element.Name}> has no '{attribute.Name}'");
            }
        }
    }

    SceneObject Make(string name, SceneObject? parent)
    {
        var thing = SceneObject.Make(name, parent);
        // In a live scene only the objects directly under root are hidden; what is built below
        // them is hidden with them until Finish.
        if (isLive && parent == root)
        {
            thing.SetActive(false);
            heldBack.Add(thing);
        }
        return thing;
    }

    void Fault(SceneElement element, string text) => faults.Add(element.Source.File, element.Source.Line, WithUse(element, text));

    void Fault(SceneElement element, string attribute, string text) =>
        Fault(element, element.Attributes.Find(known => known.Name == attribute), text);

    void Fault(SceneElement element, ElementAttribute attribute, string text)
    {
        // Find gives an empty attribute when the element has none of that name, so the fault falls
        // back on the place of the element.
        if (attribute.File == null)
        {
            Fault(element, text);
            return;
        }
        faults.Add(attribute.File, attribute.Line, WithUse(element, text));
    }

    /// <summary>
    /// For an element used from elsewhere, such as out of a template, the place of use is added,
    /// unless it is the element's own place.
    /// </summary>
    static string WithUse(SceneElement element, string text) =>
        element.UsedBy == null || element.UsedBy == $"{element.Source.File}:{element.Source.Line}" ? text : $"{text} (used by {element.UsedBy})";
}
