/*
 * Gathers objects into trees of slots, one per component and field, and writes the fields by
 * reflection in one go. Add and MarkSet only record; FillAll then turns each slot into an object,
 * component, list or table through Make, and Missing names the fields that nothing was recorded
 * for. So objects added after FillAll reach their fields only when it runs again, which also
 * writes the earlier slots anew. Problems go to the fault callback and the work goes on with the
 * next item.
 */
using System.Collections;
using System.Reflection;

namespace Inkwell;

/// <summary>Gathers which objects belong in which scene fields, and fills the fields when all are known.</summary>
sealed class SceneBindings(Action<SceneElement, ElementAttribute, string> fault)
{
    readonly Dictionary<Component, Dictionary<FieldInfo, Slot>> owners = new(ReferenceEqualityComparer.Instance);

    /// <summary>Takes an id like "txtGold", "txtTabs[Package]" or "blocks[1][2]".</summary>
    public void Add(Component owner, string id, SceneObject thing, SceneElement element, ElementAttribute attribute)
    {
        // "blocks[1][2]" splits into "blocks", "1]" and "2]": the first part names the field, the
        // others become keys once the bracket is trimmed.
        var parts = id.Split('[');
        var field = Array.Find(SceneTypes.BoundFields(owner.GetType()), field => field.Name == parts[0]);
        if (field == null)
        {
            var known = SceneTypes.BoundFields(owner.GetType()).Select(other => other.Name);
            fault(element, attribute, $"{owner.GetType().Name} has no scene field '{parts[0]}'{SceneTypes.Near(parts[0], known)}");
            return;
        }
        var fields = FieldsOf(owner);
        if (!fields.TryGetValue(field, out var slot))
        {
            fields[field] = slot = new Slot();
        }
        // Each index goes one slot deeper, so "blocks[1][2]" ends in slot "2" within slot "1".
        // Without an index the object lands in the field's own slot.
        for (var i = 1; i < parts.Length; i++)
        {
            slot = slot.Inner(parts[i].TrimEnd(']').Trim());
        }
        // The first object keeps its place; a second one is reported together with where the first
        // came from.
        if (slot.Thing != null)
        {
            fault(element, attribute, $"{owner.GetType().Name}.{id} is filled already, by {slot.Element!.Source.File}:{slot.Element.Source.Line}");
            return;
        }
        (slot.Thing, slot.Element, slot.Attribute) = (thing, element, attribute);
    }

    /// <summary>Counts a field as filled that an attribute has set.</summary>
    public void MarkSet(Component owner, FieldInfo field) => FieldsOf(owner)[field] = new Slot { IsSet = true };

    public void FillAll()
    {
        foreach (var (owner, fields) in owners)
        {
            foreach (var (field, slot) in fields)
            {
                // A slot from MarkSet is passed over, so the value its attribute wrote stays. When
                // Make gives null the field is left as it is.
                if (!slot.IsSet && Make(field.FieldType, slot, $"{owner.GetType().Name}.{field.Name}") is { } value)
                {
                    field.SetValue(owner, value);
                }
            }
        }
    }

    /// <summary>The fields of a component that must be filled and aren't.</summary>
    public IEnumerable<string> Missing(Component owner)
    {
        var filled = owners.GetValueOrDefault(owner);
        foreach (var field in SceneTypes.BoundFields(owner.GetType()))
        {
            // Being recorded is enough, even if Make failed, so a field already reported there
            // isn't reported again as missing. An owner with no record at all misses each field
            // that isn't optional.
            if (filled?.ContainsKey(field) != true && !field.GetCustomAttribute<SceneAttribute>()!.Optional)
            {
                yield return field.Name;
            }
        }
    }

    Dictionary<FieldInfo, Slot> FieldsOf(Component owner)
    {
        if (!owners.TryGetValue(owner, out var fields))
        {
            owners[owner] = fields = [];
        }
        return fields;
    }

    /// <summary>
    /// The shape of the slot decides: inner slots make a list or table, whose items come back here
    /// for deeper indexes; a slot without them gives its object, the object's rect, or its first
    /// component that fits the type.
    /// </summary>
    object? Make(Type type, Slot slot, string field)
    {
        if (slot.Items is { } items)
        {
            if (slot.Thing != null)
            {
                Fault(slot, $"{field} is filled both with and without an index");
            }
            return SceneValues.ElementOf(type) is { } element ? MakeList(type, element, items, field) : MakeTable(type, items, field);
        }
        // A slot without inner ones is where an id ended, so Add has given it an object.
        var thing = slot.Thing!;
        object? found = type == typeof(SceneObject) ? thing
            : type == typeof(UiRect) ? thing.Rect
            : thing.Components.FirstOrDefault(type.IsInstanceOfType);
        if (found == null)
        {
            Fault(slot, SceneValues.ElementOf(type) != null || typeof(IDictionary).IsAssignableFrom(type)
                ? $"{field} holds several: write an index, as in {slot.Attribute.Value}[0]"
                : $"{field} wants a {type.Name}, which this <{slot.Element!.Name}> hasn't");
        }
        return found;
    }

    /// <summary>
    /// The keys must be exactly 0 to count - 1, in any order. With "0" and "2" there are 2 items,
    /// so index 2 is out of range and the whole list is refused.
    /// </summary>
    object? MakeList(Type type, Type element, Dictionary<string, Slot> items, string field)
    {
        var values = new object?[items.Count];
        foreach (var (key, slot) in items)
        {
            if (!int.TryParse(key, out var index) || index < 0 || index >= values.Length)
            {
                Fault(slot.First, $"{field} has {items.Count} items, so its last index is {items.Count - 1}, not '{key}'");
                return null;
            }
            values[index] = Make(element, slot, field);
        }
        return SceneValues.MakeList(type, element, values);
    }

    object? MakeTable(Type type, Dictionary<string, Slot> items, string field)
    {
        // The generic test comes first, so that no instance is made of a plain type just to find
        // that it is no table.
        if (!type.IsGenericType || Activator.CreateInstance(type) is not IDictionary table)
        {
            Fault(items.Values.First().First, $"{field} is no list, it takes no index");
            return null;
        }
        var (keyType, valueType) = (type.GetGenericArguments()[0], type.GetGenericArguments()[1]);
        foreach (var (key, slot) in items)
        {
            if (SceneValues.TryRead(keyType, key, null, out var keyValue, out var problem))
            {
                table[keyValue!] = Make(valueType, slot, field);
            }
            else
            {
                Fault(slot.First, $"{field}: {problem}");
            }
        }
        return table;
    }

    void Fault(Slot slot, string text) => fault(slot.Element!, slot.Attribute, text);

    sealed class Slot
    {
        public SceneObject? Thing { get; set; }

        public SceneElement? Element { get; set; }

        public ElementAttribute Attribute { get; set; }

        public bool IsSet { get; init; }

        public Dictionary<string, Slot>? Items { get; private set; }

        /// <summary>
        /// Only slots where an id ended hold an element and attribute, so a fault about a whole
        /// list is placed at the first of these below it.
        /// </summary>
        public Slot First => Items == null ? this : Items.Values.First().First;

        public Slot Inner(string key)
        {
            Items ??= [];
            if (!Items.TryGetValue(key, out var slot))
            {
                Items[key] = slot = new Slot();
            }
            return slot;
        }
    }
}
