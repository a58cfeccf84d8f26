/*
 * Carries a component through its life: Create, then Show, which enters it in the lists of the
 * hooks it overrides and queues it for Started, and at last Hide, which takes it out again. Create
 * must come first, since Show ignores a component that wasn't created. RunStarts empties the
 * queue, and the other Run methods walk one list each. Hooks go through Call, so an exception is
 * logged and the next component still gets its turn.
 */
using System.Reflection;

namespace Inkwell;

/// <summary>Calls the hooks of components at their moments; only components that override a hook stand in its list.</summary>
static class Hooks
{
    static readonly HookList Frame = new(nameof(Component.EveryFrame));
    static readonly HookList After = new(nameof(Component.AfterFrame));
    static readonly HookList Fixed = new(nameof(Component.FixedStep));
    static readonly HookList Pausing = new(nameof(Component.Paused));
    static readonly HookList[] All = [Frame, After, Fixed, Pausing];
    /// <summary>
    /// The lists for each component type, kept because finding overrides needs reflection.
    /// </summary>
    static readonly Dictionary<Type, HookList[]> Known = [];
    static readonly List<Component> Starts = [];

    public static void Create(Component component)
    {
        if (!component.WasCreated && !component.IsDestroyed)
        {
            // Set before the call, so that a Created hook leading back here doesn't run twice.
            component.WasCreated = true;
            Call(component, static c => c.Created(), nameof(Component.Created));
        }
    }

    /// <summary>Shows a component if it is active; whoever is switched on before its creation is shown right after it.</summary>
    public static void Show(Component component)
    {
        if (component.IsShown || !component.WasCreated || !component.IsActive)
        {
            return;
        }
        // Set before Shown is called: a component that disables itself in that hook is then
        // properly hidden again. It still enters Starts below, but RunStarts passes over it.
        component.IsShown = true;
        foreach (var list in ListsOf(component.GetType()))
        {
            list.Add(component);
        }
        Call(component, static c => c.Shown(), nameof(Component.Shown));
        if (!component.WasStarted)
        {
            Starts.Add(component);
        }
    }

    public static void Hide(Component component)
    {
        if (!component.IsShown)
        {
            return;
        }
        component.IsShown = false;
        if (component is TouchControl control)
        {
            Input.Release(control);
        }
        // Leaving the lists before Hidden runs means that a walk in progress no longer reaches
        // this component.
        foreach (var list in ListsOf(component.GetType()))
        {
            list.Remove(component);
        }
        Call(component, static c => c.Hidden(), nameof(Component.Hidden));
    }

    public static void RunStarts()
    {
        // Started may show further components, which join the end of the list; counting by index
        // starts them in this same pass, where a foreach would throw.
        for (var i = 0; i < Starts.Count; i++)
        {
            // A component shown, hidden and shown again stands here twice but starts once. One
            // that is hidden now is dropped, and its next Show queues it again.
            if (Starts[i] is { WasStarted: false, IsShown: true } component)
            {
                component.WasStarted = true;
                Call(component, static c => c.Started(), nameof(Component.Started));
            }
        }
        Starts.Clear();
    }

    public static void RunEveryFrame() => Frame.Run(static c => c.EveryFrame());

    public static void RunAfterFrame() => After.Run(static c => c.AfterFrame());

    public static void RunFixedStep() => Fixed.Run(static c => c.FixedStep());

    public static void RunPaused(bool paused) => Pausing.Run(c => c.Paused(paused));

    public static void Clear()
    {
        foreach (var list in All)
        {
            list.Clear();
        }
        Starts.Clear();
    }

    /// <summary>Calls one hook; what it throws is logged and ends nothing else.</summary>
    public static void Call(Component component, Action<Component> hook, string name)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            Report(component, name, error);
        }
    }

    public static void Report(Component component, string hook, Exception error) =>
        Log.Error($"{component.GetType().Name}.{hook} on '{component.Object?.Name}'", error);

    static HookList[] ListsOf(Type type) => Known.TryGetValue(type, out var lists) ? lists : Known[type] = FindLists(type);

    static HookList[] FindLists(Type type) => [.. All.Where(list => Overrides(type, list.Hook))];

    /// <summary>
    /// Reflection finds the most derived version of the hook, so any class between this type and
    /// Component that overrides it counts.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    /// <summary>A list that may change while it is being walked: the removed leave a gap, the added wait for the next walk.</summary>
    sealed class HookList(string hook)
    {
        readonly List<Component?> items = [];
        /// <summary>
        /// The index of each component in items, which lets Remove work without a search; it must
        /// be kept in step whenever items move.
        /// </summary>
        readonly Dictionary<Component, int> places = [];
        int gaps;
        /// <summary>
        /// A count and not a flag, because a hook may set off another walk of the same list.
        /// </summary>
        int walking;

        public string Hook => hook;

        public void Add(Component component)
        {
            // Has to come before items.Count is read, or the place noted for the new component
            // could be out of date.
            CloseGaps();
            if (places.TryAdd(component, items.Count))
            {
                items.Add(component);
            }
        }

        public void Remove(Component component)
        {
            if (places.Remove(component, out var place))
            {
                // Leaves a gap so that the others keep their places and a running walk neither
                // skips nor repeats one.
                items[place] = null;
                gaps++;
            }
        }

        public void Clear()
        {
            items.Clear();
            places.Clear();
            gaps = 0;
        }

        public void Run(Action<Component> call)
        {
            walking++;
            var count = items.Count;
            // The fixed count keeps newcomers out of this walk; the second test ends it if Clear
            // empties the list meanwhile.
            for (var i = 0; i < count && i < items.Count; i++)
            {
                if (items[i] is { } component)
                {
                    Call(component, call, hook);
                }
            }
            walking--;
            CloseGaps();
        }

        void CloseGaps()
        {
            // Closing is put off until it pays: of 40 items, 20 gaps stay, but the 21st leads to a
            // list of 19. It never happens during a walk, whose index would then point at the
            // wrong item.
            if (walking > 0 || gaps <= 16 || gaps * 2 <= items.Count)
            {
                return;
            }
            items.RemoveAll(static item => item == null);
            for (var i = 0; i < items.Count; i++)
            {
                places[items[i]!] = i;
            }
            gaps = 0;
        }
    }
}
