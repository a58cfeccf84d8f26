namespace Inkwell;

/// <summary>A thing in a scene: a name, a place in the tree, an own active flag and components.</summary>
public sealed partial class SceneObject
{
    static readonly List<SceneObject> Marked = [];

    /// <summary>Lists for showing branches, used again: hooks may show others meanwhile.</summary>
    static readonly Stack<List<SceneObject>> Spare = new();

    readonly List<SceneObject> children = [];
    List<Component> components = [];
    bool isMarked;

    public SceneObject(string name = "")
        : this(name, Scenes.Current)
    {
        Scene?.Add(this);
    }

    SceneObject(string name, Scene? scene)
    {
        Name = name;
        Scene = scene;
    }

    public string Name { get; set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    /// <summary>The children as the list itself: walking it costs no memory.</summary>
    internal List<SceneObject> ChildList => children;

    /// <summary>The components as the list itself: walking it costs no memory.</summary>
    internal List<Component> ComponentList => components;

    /// <summary>The scene that ends this object with itself.</summary>
    public Scene? Scene { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own flag: what "is this panel open" asks.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>Own flag and those of all ancestors: what pools, targets and lists of what is seen ask.</summary>
    public bool ActiveInScene { get; private set; }

    public int ChildIndex => Parent?.children.IndexOf(this) ?? -1;

    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDestroyed)
        {
            return;
        }
        ActiveSelf = active;
        UpdateActivity();
    }

    /// <summary>Makes an object that stands under its parent from the start, without being a root for a moment.</summary>
    internal static SceneObject Make(string name, SceneObject? parent)
    {
        if (parent == null)
        {
            return new SceneObject(name);
        }
        var thing = new SceneObject(name, parent.Scene) { Parent = parent };
        parent.children.Add(thing);
        thing.UpdateActivity();
        return thing;
    }

    /// <summary>Puts the object under another one (none: at the scene's root), by default keeping its place in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (IsDestroyed || Parent == parent)
        {
            return;
        }
        for (var above = parent; above != null; above = above.Parent)
        {
            if (above == this)
            {
                throw new InvalidOperationException($"'{Name}' can't hang under its own part '{parent!.Name}'");
            }
        }
        var (position, angles, scale) = keepWorld ? (Position, Angles, WorldScale) : default;
        Detach();
        Parent = parent;
        if (parent == null)
        {
            SetScene(Scenes.Current);
            Scene?.Add(this);
        }
        else
        {
            parent.children.Add(this);
            SetScene(parent.Scene);
        }
        MarkMoved();
        if (keepWorld)
        {
            Position = position;
            Angles = angles;
            WorldScale = scale;
        }
        UpdateActivity();
    }

    /// <summary>Moves a root object or branch into another scene.</summary>
    internal void MoveTo(Scene scene)
    {
        Detach();
        SetScene(scene);
        scene.Add(this);
        UpdateActivity();
    }

    /// <summary>Moves the object among its siblings; later ones are drawn above earlier ones.</summary>
    public void SetChildIndex(int index)
    {
        if (Parent is { } parent)
        {
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(index, 0, parent.children.Count), this);
        }
    }

    public void SetFirst() => SetChildIndex(0);

    public void SetLast() => SetChildIndex(int.MaxValue);

    public SceneObject Child(int index) => children[index];

    /// <summary>Finds a part by names joined with "/", active or not.</summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (var name in path.Split('/'))
        {
            found = found.children.Find(child => child.Name == name);
            if (found == null)
            {
                return null;
            }
        }
        return found;
    }

    public bool IsUnder(SceneObject ancestor)
    {
        for (var at = this; at != null; at = at.Parent)
        {
            if (at == ancestor)
            {
                return true;
            }
        }
        return false;
    }

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public void Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        if (ActiveInScene)
        {
            Hooks.Create(component);
            Hooks.Show(component);
        }
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>The first such component on this object or below it.</summary>
    public T? GetBelow<T>(bool withInactive = true) where T : class
    {
        if (!withInactive && !ActiveSelf)
        {
            return null;
        }
        if (Get<T>() is { } own)
        {
            return own;
        }
        foreach (var child in children)
        {
            if (child.GetBelow<T>(withInactive) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>Every such component on this object and below it, parents first.</summary>
    public List<T> GetAllBelow<T>(bool withInactive = true) where T : class
    {
        var found = new List<T>();
        Collect(found, withInactive);
        return found;
    }

    /// <summary>The nearest such component on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
        {
            if (at.Get<T>() is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>Ends the object and all below it when the frame ends; until then it goes on working.</summary>
    public void Destroy()
    {
        if (!isMarked && !IsDestroyed)
        {
            isMarked = true;
            Marked.Add(this);
        }
    }

    /// <summary>Ends a single component when called; the object stays.</summary>
    public void Remove(Component component)
    {
        if (component.Object == this)
        {
            End(component);
            // A new list: whoever is walking the old one, as hooks are called, must not miss the next component.
            components = components.FindAll(known => known != component);
        }
    }

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";

    internal static void DestroyMarked()
    {
        for (var i = 0; i < Marked.Count; i++)
        {
            Marked[i].End();
        }
        Marked.Clear();
    }

    /// <summary>Ends the object now: for scenes that unload.</summary>
    internal void End()
    {
        if (IsDestroyed)
        {
            return;
        }
        ActiveSelf = false;
        UpdateActivity();
        Detach();
        EndBranch();
    }

    /// <summary>Brings the whole branch in line with its flags: creation first, then what is shown or hidden.</summary>
    internal void UpdateActivity()
    {
        var active = ActiveSelf && (Parent?.ActiveInScene ?? Scene is { IsLive: true });
        if (active == ActiveInScene)
        {
            return;
        }
        if (active)
        {
            var shown = Spare.TryPop(out var spare) ? spare : [];
            MarkActive(shown);
            foreach (var thing in shown)
            {
                var own = thing.components;
                for (var i = 0; i < own.Count; i++)
                {
                    Hooks.Create(own[i]);
                }
            }
            foreach (var thing in shown)
            {
                var own = thing.components;
                for (var i = 0; i < own.Count; i++)
                {
                    Hooks.Show(own[i]);
                }
            }
            shown.Clear();
            Spare.Push(shown);
        }
        else
        {
            MarkInactive();
        }
    }

    void MarkActive(List<SceneObject> shown)
    {
        if (!ActiveSelf || ActiveInScene)
        {
            return;
        }
        ActiveInScene = true;
        shown.Add(this);
        foreach (var child in children)
        {
            child.MarkActive(shown);
        }
    }

    void MarkInactive()
    {
        if (!ActiveInScene)
        {
            return;
        }
        ActiveInScene = false;
        // A hook may show the object again, or take children away: to a pool, say.
        var own = components;
        for (var i = 0; i < own.Count && !ActiveInScene; i++)
        {
            Hooks.Hide(own[i]);
            Routines.StopAll(own[i]);
        }
        for (var i = 0; i < children.Count;)
        {
            var child = children[i];
            child.UpdateActivity();
            if (i < children.Count && children[i] == child)
            {
                i++;
            }
        }
    }

    void Collect<T>(List<T> found, bool withInactive) where T : class
    {
        if (!withInactive && !ActiveSelf)
        {
            return;
        }
        foreach (var component in components)
        {
            if (component is T match)
            {
                found.Add(match);
            }
        }
        foreach (var child in children)
        {
            child.Collect(found, withInactive);
        }
    }

    void Detach()
    {
        if (Parent is { } parent)
        {
            parent.children.Remove(this);
        }
        else
        {
            Scene?.Remove(this);
        }
        Parent = null;
    }

    void SetScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children)
        {
            child.SetScene(scene);
        }
    }

    /// <summary>What a hook takes away meanwhile lives on elsewhere.</summary>
    void EndBranch()
    {
        IsDestroyed = true;
        for (var i = 0; i < children.Count; i++)
        {
            children[i].EndBranch();
        }
        var own = components;
        for (var i = 0; i < own.Count; i++)
        {
            End(own[i]);
        }
    }

    static void End(Component component)
    {
        Hooks.Hide(component);
        Routines.StopAll(component);
        TimedCalls.Cancel(component, null);
        if (component.IsDestroyed)
        {
            return;
        }
        component.IsDestroyed = true;
        if (component.WasCreated)
        {
            Hooks.Call(component, static c => c.Destroyed(), nameof(Component.Destroyed));
        }
    }
}
