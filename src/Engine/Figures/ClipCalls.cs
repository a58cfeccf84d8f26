using System.Reflection;

namespace Inkwell;

/// <summary>Finds the operations that a figure's clips call, each once: on the nearest object upwards that has it, or on a manager named before a dot.</summary>
sealed class ClipCalls(Component figure)
{
    const BindingFlags Operations = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly HashSet<string> Missed = [];

    readonly Dictionary<ClipEvent, (Component Owner, Action Call)> known = new(ReferenceEqualityComparer.Instance);

    public void Run(ClipEvent call)
    {
        if (!known.TryGetValue(call, out var target) || !Exists(target.Owner))
        {
            if (Find(call) is not { } found)
            {
                if (Missed.Add(call.Operation))
                {
                    Log.Warning($"a clip of '{figure.Object}' calls {call.Operation}, which nothing has");
                }
                found = (figure, static () => { });
            }
            known[call] = target = found;
        }
        try
        {
            target.Call();
        }
        catch (Exception error)
        {
            Log.Error($"{call.Operation} called by a clip of '{figure.Object}'", error);
        }
    }

    (Component Owner, Action Call)? Find(ClipEvent call)
    {
        var dot = call.Operation.LastIndexOf('.');
        if (dot > 0)
        {
            var manager = FindManager(call.Operation[..dot]);
            return manager == null ? null : Bind(manager, call.Operation[(dot + 1)..], call.Argument);
        }
        for (var at = figure.Object; at != null; at = at.Parent)
        {
            foreach (var component in at.Components)
            {
                if (Bind(component, call.Operation, call.Argument) is { } found)
                {
                    return found;
                }
            }
        }
        return null;
    }

    static (Component Owner, Action Call)? Bind(Component owner, string name, int? argument)
    {
        Type[] arguments = argument == null ? [] : [typeof(int)];
        if (owner.GetType().GetMethod(name, Operations, arguments) is not { } method || method.ReturnType != typeof(void))
        {
            return null;
        }
        if (argument is not { } number)
        {
            return (owner, method.CreateDelegate<Action>(owner));
        }
        var call = method.CreateDelegate<Action<int>>(owner);
        return (owner, () => call(number));
    }

    static Component? FindManager(string type)
    {
        foreach (var root in (Scenes.Current?.Roots ?? []).Concat(Scenes.Kept.Roots))
        {
            if (root.GetAllBelow<Component>().Find(component => component.GetType().Name == type) is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
