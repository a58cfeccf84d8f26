using System.Reflection;

namespace Inkwell;

/// <summary>Calls the hooks of components at their moments; only components that override a hook stand in its list.</summary>
static class Hooks
{
    static readonly Dictionary<Type, Uses> Known = [];
    static readonly HookList Frame = new();
    static readonly HookList After = new();
    static readonly HookList Fixed = new();
    static readonly HookList Pausing = new();
    static readonly List<Component> Starts = [];

    [Flags]
    enum Uses
    {
        None = 0,
        Frame = 1,
        After = 2,
        Fixed = 4,
        Paused = 8,
    }

    public static void Create(Component component)
    {
        if (component.WasCreated)
        {
            return;
        }
        component.WasCreated = true;
        try
        {
            component.Created();
        }
        catch (Exception error)
        {
            Report(component, nameof(component.Created), error);
        }
    }

    public static void Show(Component component)
    {
        // Whoever is switched on before its creation is shown right after it.
        if (component.IsShown || component.IsDestroyed || !component.WasCreated)
        {
            return;
        }
        component.IsShown = true;
        var uses = UsesOf(component.GetType());
        if ((uses & Uses.Frame) != 0)
        {
            Frame.Add(component);
        }
        if ((uses & Uses.After) != 0)
        {
            After.Add(component);
        }
        if ((uses & Uses.Fixed) != 0)
        {
            Fixed.Add(component);
        }
        if ((uses & Uses.Paused) != 0)
        {
            Pausing.Add(component);
        }
        try
        {
            component.Shown();
        }
        catch (Exception error)
        {
            Report(component, nameof(component.Shown), error);
        }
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
        Frame.Remove(component);
        After.Remove(component);
        Fixed.Remove(component);
        Pausing.Remove(component);
        try
        {
            component.Hidden();
        }
        catch (Exception error)
        {
            Report(component, nameof(component.Hidden), error);
        }
    }

    public static void RunStarts()
    {
        for (var i = 0; i < Starts.Count; i++)
        {
            var component = Starts[i];
            if (component.WasStarted || !component.IsShown)
            {
                continue;
            }
            component.WasStarted = true;
            try
            {
                component.Started();
            }
            catch (Exception error)
            {
                Report(component, nameof(component.Started), error);
            }
        }
        Starts.Clear();
    }

    public static void RunEveryFrame() => Frame.Run(static c => c.EveryFrame(), nameof(Component.EveryFrame));

    public static void RunAfterFrame() => After.Run(static c => c.AfterFrame(), nameof(Component.AfterFrame));

    public static void RunFixedStep() => Fixed.Run(static c => c.FixedStep(), nameof(Component.FixedStep));

    public static void RunPaused(bool paused)
    {
        if (paused)
        {
            Pausing.Run(static c => c.Paused(true), nameof(Component.Paused));
        }
        else
        {
            Pausing.Run(static c => c.Paused(false), nameof(Component.Paused));
        }
    }

    public static void Clear()
    {
        Frame.Clear();
        After.Clear();
        Fixed.Clear();
        Pausing.Clear();
        Starts.Clear();
    }

    public static void Report(Component component, string hook, Exception error) =>
        Log.Error($"{component.GetType().Name}.{hook} on '{component.Object?.Name}'", error);

    static Uses UsesOf(Type type)
    {
        if (Known.TryGetValue(type, out var uses))
        {
            return uses;
        }
        uses = (Overrides(type, nameof(Component.EveryFrame)) ? Uses.Frame : 0)
            | (Overrides(type, nameof(Component.AfterFrame)) ? Uses.After : 0)
            | (Overrides(type, nameof(Component.FixedStep)) ? Uses.Fixed : 0)
            | (Overrides(type, nameof(Component.Paused)) ? Uses.Paused : 0);
        return Known[type] = uses;
    }

    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    /// <summary>A list that may change while it is being walked: the removed leave a gap, the added wait for the next walk.</summary>
    sealed class HookList
    {
        readonly List<Component?> items = [];
        readonly Dictionary<Component, int> places = [];
        int gaps;
        int walking;

        public void Add(Component component)
        {
            if (places.TryAdd(component, items.Count))
            {
                items.Add(component);
            }
        }

        public void Remove(Component component)
        {
            if (places.Remove(component, out var place))
            {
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

        public void Run(Action<Component> hook, string name)
        {
            walking++;
            var count = items.Count;
            for (var i = 0; i < count && i < items.Count; i++)
            {
                var component = items[i];
                if (component == null)
                {
                    continue;
                }
                try
                {
                    hook(component);
                }
                catch (Exception error)
                {
                    Report(component, name, error);
                }
            }
            walking--;
            if (walking == 0 && gaps > 16 && gaps * 2 > items.Count)
            {
                Compact();
            }
        }

        void Compact()
        {
            items.RemoveAll(static item => item == null);
            for (var i = 0; i < items.Count; i++)
            {
                places[items[i]!] = i;
            }
            gaps = 0;
        }
    }
}
