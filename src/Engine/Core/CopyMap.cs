/*
 * Pairs each part of a template with its copy and swaps references in copied components
 * accordingly. Add must have seen the parts before Relink runs, because a part without a pair
 * counts as outside the template and is kept. Relink takes a component's fields, found by
 * reflection, and sends each value through a recursive walk that rebuilds arrays, collections and
 * delegates.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Inkwell;

/// <summary>Leads from the parts of a template to those of its copy, and re-points what the copied fields refer to.</summary>
public sealed class CopyMap
{
    /// <summary>
    /// Found once per component type and shared by all maps, as the reflection walk gives the same
    /// answer each time.
    /// </summary>
    static readonly ConcurrentDictionary<Type, FieldInfo[]> Linked = [];

    /// <summary>
    /// Compares by reference, so two parts that call themselves equal still keep separate copies.
    /// </summary>
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    /// <summary>The copy of a part of the template; anything outside the template is returned as it is.</summary>
    public T Of<T>(T original) where T : class => copies.TryGetValue(original, out var copy) ? (T)copy : original;

    internal void Add(object original, object copy) => copies[original] = copy;

    /// <summary>Re-points every field of a component copied field by field; lists and tables become lists of their own.</summary>
    internal void Relink(Component copy)
    {
        foreach (var field in Linked.GetOrAdd(copy.GetType(), FieldsWithLinks))
        {
            var value = field.GetValue(copy);
            // Behind an interface or object field, only the value itself is exchanged, if it is a
            // part of the template; a list found there stays shared. Fields of the other types go
            // through the full walk.
            var linked = value != null && IsOpen(field.FieldType) ? Of(value) : Relink(value);
            if (!ReferenceEquals(value, linked))
            {
                field.SetValue(copy, linked);
            }
        }
    }

    static FieldInfo[] FieldsWithLinks(Type type)
    {
        var fields = new List<FieldInfo>();
        // Private fields of a base class are not reported for the derived type, so each level is
        // asked for its own. The walk stops before Component, whose own fields must not be
        // re-pointed here.
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
        {
            fields.AddRange(at
                .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => MayLink(field.FieldType)));
        }
        return [.. fields];
    }

    static bool MayLink(Type type) =>
        typeof(Component).IsAssignableFrom(type)
        || type == typeof(SceneObject)
        || type == typeof(UiRect)
        || typeof(Delegate).IsAssignableFrom(type)
        || type.IsArray
        || IsCollection(type)
        || IsOpen(type);

    /// <summary>May hold a part of the template, or a list that belongs to somebody else.</summary>
    static bool IsOpen(Type type) => type.IsInterface || type == typeof(object);

    static bool IsCollection(Type type) => type.IsGenericType && type.Namespace == "System.Collections.Generic" && !type.IsValueType;

    object? Relink(object? value)
    {
        switch (value)
        {
            case null:
                return null;
            case SceneObject or Component or UiRect:
                return Of(value);
            case Delegate call:
                return Relink(call);
            // An array is an IList too, but of fixed size, where Add would throw, so this case
            // must stand before the one for lists.
            case Array array:
                var items = (Array)array.Clone();
                // Primitive items can't refer to anything, so the clone is already complete;
                // arrays of several dimensions also keep their items as cloned, since the loop
                // uses a single index.
                if (!array.GetType().GetElementType()!.IsPrimitive && items.Rank == 1)
                {
                    for (var i = 0; i < items.Length; i++)
                    {
                        items.SetValue(Relink(items.GetValue(i)), i);
                    }
                }
                return items;
            case IDictionary table:
                var tableCopy = (IDictionary)Activator.CreateInstance(value.GetType())!;
                foreach (DictionaryEntry entry in table)
                {
                    tableCopy.Add(Relink(entry.Key)!, Relink(entry.Value));
                }
                return tableCopy;
            case IList list:
                var listCopy = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list)
                {
                    listCopy.Add(Relink(item));
                }
                return listCopy;
            // Sets and queues have no IList to fill, so they are made through their constructor
            // that takes a sequence.
            case IEnumerable others when IsCollection(value.GetType()):
                return Activator.CreateInstance(value.GetType(), CopyItems(others));
            default:
                return value;
        }
    }

    /// <summary>The items of a set or queue, as an array that makes another one.</summary>
    Array CopyItems(IEnumerable others)
    {
        var items = others.Cast<object?>().Select(Relink).ToArray();
        // The constructor wants a sequence of the exact item type, which an array of object is
        // not; CopyTo casts or unboxes each item on the way.
        var typed = Array.CreateInstance(others.GetType().GetGenericArguments()[0], items.Length);
        items.CopyTo(typed, 0);
        return typed;
    }

    Delegate Relink(Delegate call)
    {
        var parts = call.GetInvocationList();
        var changed = false;
        // Each handler is looked at alone: one bound to a template part is bound to its copy,
        // while static ones and those with a target outside the map stay.
        for (var i = 0; i < parts.Length; i++)
        {
            if (parts[i].Target is { } target && copies.TryGetValue(target, out var copy))
            {
                parts[i] = Delegate.CreateDelegate(parts[i].GetType(), copy, parts[i].Method);
                changed = true;
            }
        }
        // Handing back the same delegate when nothing changed lets the caller skip writing the
        // field.
        return changed ? Delegate.Combine(parts)! : call;
    }
}
