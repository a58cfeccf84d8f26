/*
 * Applies the attributes of an element to its object and components, which must exist by then.
 * SetAttributes skips what building and placing read, offers the rest to Listen as events, and
 * passes what is left to Set, which looks for the first component with such a member. Plain values
 * are written at once, while references and the targets of events wait in the later queue, which
 * Finish works off when all objects stand and the bound fields are filled. A bad attribute becomes
 * a fault and the next one is still tried.
 */
using System.Reflection;

namespace Inkwell;

/// <summary>Attributes: properties, references to other parts, and events.</summary>
sealed partial class SceneBuilder
{
    /// <summary>
    /// ListenersOf looks names up here and otherwise takes the attribute's name as it is, so an
    /// Action property can also be addressed by its own name.
    /// </summary>
    static readonly Dictionary<string, string> Events = new()
    {
        ["click"] = nameof(PressArea.Clicked),
        ["press"] = nameof(PressArea.Pressed),
        ["release"] = nameof(PressArea.Released),
        ["leave"] = nameof(PressArea.Left),
        ["change"] = nameof(Toggle.Changed),
        ["submit"] = nameof(InputField.Submitted),
        ["end"] = nameof(InputField.Ended),
    };

    void SetAttributes(SceneElement element, SceneObject thing, List<Component> components, SceneRegion? region)
    {
        foreach (var attribute in element.Attributes)
        {
            var name = attribute.Name;
            // These aren't members of components: id, name, owner and add are read while building,
            // type by MakeManagers, and placement by Place.
            if (name is "id" or "name" or "owner" or "add" or "type" or "outside" || ScenePlacement.IsPlacement(name))
            {
                continue;
            }
            if (name == "active")
            {
                // Only the spelling is checked here. BuildObject has already hidden the object if
                // the value is "false"; any other text counts as shown.
                if (attribute.Value is not ("true" or "false"))
                {
                    Fault(element, attribute, "active is true or false");
                }
                continue;
            }
            if (Listen(element, attribute, thing, components, region))
            {
                continue;
            }
            Set(element, attribute, thing, components);
        }
    }

    /// <summary>
    /// Components are asked in list order and the first that knows the member gets the value.
    /// "Image.color" asks only a component whose type is named Image, for "color"; without a dot
    /// the index is -1, so the slice below takes the whole name.
    /// </summary>
    void Set(SceneElement element, ElementAttribute attribute, SceneObject thing, List<Component> components)
    {
        var name = attribute.Name;
        var dot = name.IndexOf('.');
        foreach (var component in components)
        {
            if (dot > 0 && component.GetType().Name != name[..dot])
            {
                continue;
            }
            var member = name[(dot + 1)..];
            if (SceneShorthands.TrySet(component, member, attribute.Value, element.Library, out var problem))
            {
                // The shorthand knew the name but refused the value, so no other component is
                // asked.
                if (problem.Length > 0)
                {
                    Fault(element, attribute, problem);
                }
                return;
            }
            if (SceneTypes.Member(component.GetType(), member) is { } found)
            {
                Set(element, attribute, thing, component, found);
                return;
            }
        }
        var known = components.SelectMany(component => SceneTypes.MemberNames(component.GetType()).Concat(SceneShorthands.Names(component.GetType())));
        Fault(element, attribute, $"<{element.Name}> has no '{name}'{SceneTypes.Near(name, known)}");
    }

    void Set(SceneElement element, ElementAttribute attribute, SceneObject thing, Component component, MemberInfo member)
    {
        var type = member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;
        // Marked before the value is read, so FillAll won't overwrite the field, and an unreadable
        // value isn't reported a second time as a missing field.
        if (member is FieldInfo field && field.IsDefined(typeof(SceneAttribute)))
        {
            bindings.MarkSet(component, field);
        }
        // The object referred to may stand further down in the file and not exist yet, so the
        // search waits until everything is built.
        if (type == typeof(SceneObject) || type == typeof(UiRect) || typeof(Component).IsAssignableFrom(type))
        {
            later.Add(() => Refer(element, attribute, thing, component, member, type));
            return;
        }
        if (!SceneValues.TryRead(type, attribute.Value, element.Library, out var value, out var problem))
        {
            Fault(element, attribute, $"{attribute.Name}: {problem}");
        }
        else
        {
            Write(element, attribute, member, component, value);
        }
    }

    /// <summary>Points a property at the nearest object of that name.</summary>
    void Refer(SceneElement element, ElementAttribute attribute, SceneObject thing, Component component, MemberInfo member, Type type)
    {
        SceneObject? found = null;
        // The search widens step by step: below the object itself, then below its parent, and so
        // on to the top. An object without a parent is never found, since only children are
        // compared.
        for (var at = thing; at != null && found == null; at = at.Parent)
        {
            found = FindBelow(at, attribute.Value);
        }
        object? value = found == null ? null
            : type == typeof(SceneObject) ? found
            : type == typeof(UiRect) ? found.Rect
            : found.Components.FirstOrDefault(type.IsInstanceOfType);
        // The nearest object of that name decides. If it lacks the wanted component, the search
        // doesn't go on to another of the same name.
        if (value == null)
        {
            Fault(element, attribute, found == null ? $"nothing near is called '{attribute.Value}'" : $"'{attribute.Value}' has no {type.Name}");
            return;
        }
        Write(element, attribute, member, component, value);
    }

    /// <summary>
    /// Direct children are compared before any deeper level, so a near one wins over one nested in
    /// an earlier sibling. Below that, each child's whole branch is searched before the next
    /// child's.
    /// </summary>
    static SceneObject? FindBelow(SceneObject thing, string name)
    {
        foreach (var child in thing.Children)
        {
            if (child.Name == name)
            {
                return child;
            }
        }
        foreach (var child in thing.Children)
        {
            if (FindBelow(child, name) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    void Write(SceneElement element, ElementAttribute attribute, MemberInfo member, Component component, object? value)
    {
        // Reflection wraps what a property setter throws, so the setter's own message is taken
        // from the inner exception and shown as a fault of the attribute.
        try
        {
            if (member is PropertyInfo property)
            {
                property.SetValue(component, value);
            }
            else
            {
                ((FieldInfo)member).SetValue(component, value);
            }
        }
        catch (TargetInvocationException refusal)
        {
            Fault(element, attribute, $"{attribute.Name}: {refusal.InnerException!.Message}");
        }
    }

    /// <summary>False when the attribute is no event. What happens to the pointer can be heard on every part of the interface.</summary>
    bool Listen(SceneElement element, ElementAttribute attribute, SceneObject thing, List<Component> components, SceneRegion? region)
    {
        var source = components.Find(component => ListenersOf(component, attribute.Name) != null);
        if (source == null)
        {
            // With no listener among the components, a PressArea is added, but only for a listed
            // event that it offers and on an object with a rect. Otherwise the attribute goes on
            // to Set.
            if (!Events.ContainsKey(attribute.Name) || ListenersOf(typeof(PressArea), attribute.Name) == null || thing.Rect == null)
            {
                return false;
            }
            // Added to the caller's list too, so the next event attribute of this element finds
            // this PressArea instead of making another.
            components.Add(source = MakeComponent(typeof(PressArea), thing, element));
        }
        var listeners = ListenersOf(source, attribute.Name)!;
        // The call is hooked up empty now and gets its operations in Connect, because their
        // targets may not be built yet.
        var call = new SceneCall();
        thing.Add(call);
        var valueType = listeners.PropertyType.IsGenericType ? listeners.PropertyType.GetGenericArguments()[0] : null;
        // A plain Action takes the Run without parameters. An Action<float> takes the generic Run
        // closed over float, so the event's value reaches the call.
        var run = valueType == null
            ? Delegate.CreateDelegate(typeof(Action), call, typeof(SceneCall).GetMethod(nameof(SceneCall.Run), 0, [])!)
            : Delegate.CreateDelegate(listeners.PropertyType, call, typeof(SceneCall).GetMethods().Single(method => method is { Name: nameof(SceneCall.Run), IsGenericMethod: true }).MakeGenericMethod(valueType));
        // Combining keeps the listeners that the property already has.
        listeners.SetValue(source, Delegate.Combine((Delegate?)listeners.GetValue(source), run));
        later.Add(() => Connect(element, attribute, call, valueType, region));
        return true;
    }

    /// <summary>
    /// Finds target and method for each operation in the text. A named class goes through Reach,
    /// starting at the call's object; without a class the owner of the region is the target. An
    /// operation that fails is reported and left out, while the others still run.
    /// </summary>
    void Connect(SceneElement element, ElementAttribute attribute, SceneCall call, Type? valueType, SceneRegion? region)
    {
        if (SceneOperationText.ReadAll(attribute.Value) is not { } operations)
        {
            Fault(element, attribute, $"{attribute.Name} wants Class.Operation(constants), several parted by ';'");
            return;
        }
        var calls = new List<(Component, SceneOperation)>();
        foreach (var text in operations)
        {
            var type = text.Class == null ? null : FindType(text.Class, element);
            var target = text.Class == null ? region?.Owner : type == null ? null : Reach(type, region, call.Object);
            if (target == null)
            {
                // An unknown class was already reported by FindType, so that case stays silent
                // here.
                if (text.Class == null || type != null)
                {
                    Fault(element, attribute, text.Class == null ? $"'{text.Name}' belongs to nobody: name its class" : $"there is no {text.Class} in this scene");
                }
                continue;
            }
            if (FindOperation(target.GetType(), text, valueType, out var problem) is { } operation)
            {
                calls.Add((target, operation));
            }
            else
            {
                Fault(element, attribute, problem);
            }
        }
        call.Set(calls);
    }

    /// <summary>
    /// Returns null with the problem filled in when nothing fits; on success the problem text is
    /// set as well and means nothing. Property accessors are left out as special names.
    /// </summary>
    static SceneOperation? FindOperation(Type type, SceneOperationText text, Type? valueType, out string problem)
    {
        var methods = type.GetMethods(BindingFlags.Instance | BindingFlags.Public).Where(method => !method.IsSpecialName).ToArray();
        var alike = methods.Where(method => method.Name == text.Name).ToArray();
        problem = alike.Length == 0
            ? $"{type.Name} has no operation '{text.Name}'{SceneTypes.Near(text.Name, methods.Select(method => method.Name))}"
            : $"{type.Name}.{text.Name} doesn't take ({string.Join(", ", text.Arguments)})";
        // For an event with a value and an operation written without arguments, a method with one
        // parameter that accepts the value comes first. An Action<float> with "SetVolume()" thus
        // calls SetVolume(float) with the event's value, marked by true.
        if (text.Arguments.Length == 0 && valueType != null
            && Array.Find(alike, method => method.GetParameters() is [var only] && only.ParameterType.IsAssignableFrom(valueType)) is { } listener)
        {
            return new SceneOperation(listener, [], true);
        }
        // Shorter overloads are tried first, and the first whose arguments can all be read wins.
        // "3" goes to Give(int) before Give(int, bool = false).
        foreach (var method in alike.OrderBy(method => method.GetParameters().Length))
        {
            var parameters = method.GetParameters();
            // Skips methods with too few parameters, and those where a parameter without a written
            // argument has no default.
            if (text.Arguments.Length > parameters.Length || parameters.Skip(text.Arguments.Length).Any(parameter => !parameter.HasDefaultValue))
            {
                continue;
            }
            var values = new object?[parameters.Length];
            var fits = true;
            for (var i = 0; i < parameters.Length && fits; i++)
            {
                if (i < text.Arguments.Length)
                {
                    fits = SceneValues.TryRead(parameters[i].ParameterType, text.Arguments[i], null, out values[i], out _);
                }
                else
                {
                    values[i] = parameters[i].DefaultValue;
                }
            }
            if (fits)
            {
                return new SceneOperation(method, values, false);
            }
        }
        return null;
    }

    static PropertyInfo? ListenersOf(Component component, string name) => ListenersOf(component.GetType(), name);

    /// <summary>The property that an attribute fills with operations: an Action, with or without a value.</summary>
    static PropertyInfo? ListenersOf(Type type, string name) =>
        SceneTypes.Member(type, Events.GetValueOrDefault(name, name)) is PropertyInfo property && IsAction(property.PropertyType) ? property : null;

    /// <summary>
    /// Only Action and the Action with one type parameter count, as a call can pass on one value at
    /// most.
    /// </summary>
    static bool IsAction(Type type) => type == typeof(Action) || (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Action<>));
}
