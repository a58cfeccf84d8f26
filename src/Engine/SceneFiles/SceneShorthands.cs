/*
 * Maps short attribute names to setters for certain widget types. TrySet takes the first row of
 * All whose name matches and whose type fits the component, and runs its setter. Setters come from
 * For, which reads the text as a type first, from Named, which hands on the name of an asset, or
 * are SetKey, which looks up a text.
 */
namespace Inkwell;

/// <summary>Attributes that say more shortly, or in another way, what properties of the engine's widgets say.</summary>
static class SceneShorthands
{
    delegate bool Setter(Component component, string value, SceneLibrary library, out string problem);

    /// <summary>
    /// A name may stand in several rows, as "source" does; the component's type then decides. An
    /// "outline" of 0 turns the outline off.
    /// </summary>
    static readonly (string Name, Type Type, Setter Set)[] All =
    [
        ("text", typeof(Text), SetKey),
        ("literal", typeof(Text), For<string>((component, value) => ((Text)component).Value = value)),
        ("fontSize", typeof(Text), For<float>((component, value) => ((Text)component).Size = value)),
        ("outline", typeof(Text), For<float>((component, value) =>
        {
            ((Text)component).OutlineOn = value > 0;
            ((Text)component).OutlineWidth = value;
        })),
        ("source", typeof(Skeleton), Named<Figure>((component, value) => ((Skeleton)component).Source = value)),
        ("source", typeof(ParticleSystem), Named<Effect>((component, value) => ((ParticleSystem)component).Source = value)),
        ("pressedSprite", typeof(Control), For<Sprite>((component, value) =>
        {
            var control = (Control)component;
            // Assigning a changed copy keeps the other sprites, so the two sprite attributes can
            // come in either order.
            control.Sprites = control.Sprites with { Pressed = value };
            control.Transition = Transition.SpriteSwap;
        })),
        ("disabledSprite", typeof(Control), For<Sprite>((component, value) =>
        {
            var control = (Control)component;
            control.Sprites = control.Sprites with { Disabled = value };
            control.Transition = Transition.SpriteSwap;
        })),
    ];

    public static IEnumerable<string> Names(Type type) => All.Where(entry => entry.Type.IsAssignableFrom(type)).Select(entry => entry.Name);

    /// <summary>False when no such attribute is known for the component; a problem tells of a value that doesn't fit.</summary>
    public static bool TrySet(Component component, string name, string value, SceneLibrary library, out string problem)
    {
        problem = "";
        foreach (var entry in All)
        {
            if (entry.Name == name && entry.Type.IsInstanceOfType(component))
            {
                // The setter's own result is dropped: true means only that the attribute is known,
                // and a bad value shows in the problem.
                entry.Set(component, value, library, out problem);
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// When the text is missing, the key itself is shown in its place and the problem reports it.
    /// </summary>
    static bool SetKey(Component component, string key, SceneLibrary library, out string problem)
    {
        problem = "";
        var text = SceneFiles.TextOf(key);
        if (text == null)
        {
            problem = $"there is no text '{key}'";
        }
        ((Text)component).Value = text ?? key;
        return text != null;
    }

    /// <summary>For names of things that are looked up only when they are needed.</summary>
    static Setter Named<T>(Action<Component, string> set)
        where T : class => (Component component, string name, SceneLibrary library, out string problem) =>
    {
        set(component, name);
        // The name has been set even when no such asset exists; only the problem tells of it.
        problem = Assets.Has<T>(name) ? "" : $"there is no {typeof(T).Name.ToLowerInvariant()} '{name}'";
        return problem.Length == 0;
    };

    static Setter For<T>(Action<Component, T> set) => (Component component, string text, SceneLibrary library, out string problem) =>
    {
        if (!SceneValues.TryRead(typeof(T), text, library, out var value, out problem))
        {
            return false;
        }
        // TryRead can leave a problem behind on success, as it does for numbers, and TrySet hands
        // it out, so it has to be cleared.
        problem = "";
        set(component, (T)value!);
        return true;
    };
}
