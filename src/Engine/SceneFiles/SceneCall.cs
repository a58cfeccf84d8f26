using System.Reflection;

namespace Inkwell;

/// <summary>One operation to call; without arguments of its own it gets the event's value when it wants one.</summary>
sealed record SceneOperation(MethodInfo Method, object?[] Arguments, bool TakesValue);

/// <summary>Runs the operations that a scene file names for one event of its object.</summary>
/// <remarks>A component, so that copies of a template call the operations of their own parts.</remarks>
sealed class SceneCall : Component
{
    Component[] targets = [];
    SceneOperation[] operations = [];

    public void Set(IReadOnlyList<(Component Target, SceneOperation Operation)> calls)
    {
        targets = [.. calls.Select(call => call.Target)];
        operations = [.. calls.Select(call => call.Operation)];
    }

    public void Run() => Run<object?>(null);

    public void Run<T>(T value)
    {
        for (var i = 0; i < operations.Length; i++)
        {
            if (Exists(targets[i]))
            {
                var operation = operations[i];
                var arguments = operation.TakesValue ? [value] : operation.Arguments;
                operation.Method.Invoke(targets[i], BindingFlags.DoNotWrapExceptions, null, arguments, null);
            }
        }
    }
}
