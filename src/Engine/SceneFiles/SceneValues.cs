/*
 * Turns attribute text into typed values, with the invariant culture so that a file reads the same
 * on every machine. TryRead picks the way by type: lists are cut up and each item goes through
 * TryRead again, enums go by name, other value types go to Simple, and remaining classes are taken
 * as names of assets and go to Load. The problem is often filled before the outcome is known, so
 * it counts only when the result is false.
 */
using System.Globalization;

namespace Inkwell;

/// <summary>Reads attribute values as the types that fields, properties and operations want.</summary>
static class SceneValues
{
    static readonly Dictionary<Type, Func<string, object?>> Loaders = [];

    /// <summary>
    /// "1.5" is read and "1,5" is not. A failed parse leaves 0 in the number.
    /// </summary>
    public static bool TryNumber(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);

    /// <summary>Reads numbers parted by blanks.</summary>
    public static bool TryNumbers(string text, Span<float> numbers)
    {
        var count = 0;
        foreach (var range in text.AsSpan().Split(' '))
        {
            var part = text.AsSpan(range);
            if (part.IsEmpty)
            {
                continue;
            }
            // The count is checked first, so one number too many fails instead of writing past the
            // span. After a failure the span may be partly filled.
            if (count == numbers.Length || !float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[count]))
            {
                return false;
            }
            count++;
        }
        return count == numbers.Length;
    }

    /// <summary>Reads a value; when that fails, the problem says what was wanted.</summary>
    public static bool TryRead(Type type, string text, SceneLibrary? library, out object? value, out string problem)
    {
        problem = "";
        value = null;
        // A nullable type is read as the type inside it, so no text stands for null.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
        {
            value = text;
            return true;
        }
        if (ElementOf(type) is { } element)
        {
            return TryList(type, element, text, library, out value, out problem);
        }
        if (type.IsEnum)
        {
            problem = $"'{text}' is none of {string.Join(", ", Enum.GetNames(type).Take(12))}";
            // Hyphens and case don't matter: "sprite-swap" reads as SpriteSwap. Enum.TryParse
            // takes bare numbers too, and IsDefined turns away those that belong to no member.
            return text.Length > 0 && Enum.TryParse(type, text.Replace("-", "", StringComparison.Ordinal), true, out value) && Enum.IsDefined(type, value);
        }
        if (type.IsValueType)
        {
            value = Simple(type, text, library);
            problem = $"'{text}' is no {NameOf(type)}";
            return value != null;
        }
        // Neither has a text form; without this they would reach Load and be looked up as assets.
        if (typeof(Delegate).IsAssignableFrom(type) || type == typeof(object))
        {
            problem = "can't be set here";
            return false;
        }
        value = Load(type, text);
        problem = $"there is no {type.Name.ToLowerInvariant()} '{text}'";
        return value != null;
    }

    /// <summary>The type of the items of an array or list, or none.</summary>
    public static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() is var generic
            && (generic == typeof(List<>) || generic == typeof(IReadOnlyList<>) || generic == typeof(IList<>))
            ? type.GetGenericArguments()[0]
            : null;

    /// <summary>An array or list of the type with these items; gaps hold nothing.</summary>
    public static object MakeList(Type type, Type element, IReadOnlyList<object?> items)
    {
        var array = Array.CreateInstance(element, items.Count);
        for (var i = 0; i < items.Count; i++)
        {
            // Null leaves an item of a value type at its default.
            array.SetValue(items[i], i);
        }
        // A List serves for the interfaces that ElementOf accepts as well. As the variable is
        // typed Array, it is passed as one constructor argument and not spread out.
        return type.IsArray ? array : Activator.CreateInstance(typeof(List<>).MakeGenericType(element), array)!;
    }

    static bool TryList(Type type, Type element, string text, SceneLibrary? library, out object? value, out string problem)
    {
        value = null;
        problem = "";
        var items = new List<object?>();
        // Blanks part the items unless there is a semicolon. "1 2; 3 4" gives two Vector2 items,
        // and a single one is written "1 2;", as the empty rest is dropped. Empty text gives an
        // empty list.
        foreach (var part in text.Split(text.Contains(';') ? ';' : ' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            if (!TryRead(element, part, library, out var item, out problem))
            {
                return false;
            }
            items.Add(item);
        }
        value = MakeList(type, element, items);
        return true;
    }

    /// <summary>
    /// Null means either unreadable text or a type that has no case here; TryRead reports both
    /// alike.
    /// </summary>
    static object? Simple(Type type, string text, SceneLibrary? library)
    {
        var culture = CultureInfo.InvariantCulture;
        if (type == typeof(float))
        {
            return TryNumber(text, out var number) ? number : null;
        }
        if (type == typeof(int))
        {
            // Takes no blanks, decimals or numbers out of range: "1.0" and "3000000000" both give
            // null.
            return int.TryParse(text, NumberStyles.AllowLeadingSign, culture, out var number) ? number : null;
        }
        if (type == typeof(bool))
        {
            return text switch { "true" => true, "false" => false, _ => null };
        }
        if (type == typeof(Color))
        {
            Color color;
            // With a library its answer is final; without one the left side is null and
            // Color.TryParse decides.
            return (library?.TryColor(text, out color) ?? Color.TryParse(text, out color)) ? color : null;
        }
        if (type == typeof(Vector2))
        {
            Span<float> parts = stackalloc float[2];
            return TryNumbers(text, parts) ? new Vector2(parts[0], parts[1]) : null;
        }
        if (type == typeof(Vector3))
        {
            Span<float> parts = stackalloc float[3];
            return TryNumbers(text, parts) ? new Vector3(parts[0], parts[1], parts[2]) : null;
        }
        if (type == typeof(Edges))
        {
            Span<float> parts = stackalloc float[4];
            // "8" fails as four numbers and then gives 8 on all sides; two or three numbers give
            // null.
            return TryNumbers(text, parts) ? new Edges(parts[0], parts[1], parts[2], parts[3])
                : TryNumber(text, out var all) ? new Edges(all, all, all, all)
                : null;
        }
        if (type == typeof(double))
        {
            return double.TryParse(text, NumberStyles.Float, culture, out var number) ? number : null;
        }
        if (type == typeof(long))
        {
            return long.TryParse(text, NumberStyles.AllowLeadingSign, culture, out var number) ? number : null;
        }
        if (type == typeof(BigInteger))
        {
            return BigInteger.TryParse(text, NumberStyles.AllowLeadingSign, culture, out var number) ? number : null;
        }
        return null;
    }

    static object? Load(Type type, string address)
    {
        if (!Loaders.TryGetValue(type, out var load))
        {
            // The type is known only at run time, so the generic methods are bound by reflection,
            // once for each type. TryRead keeps value types away from here, which the second
            // delegate relies on: only a reference can be returned as object without boxing.
            var has = typeof(Assets).GetMethod(nameof(Assets.Has))!.MakeGenericMethod(type).CreateDelegate<Func<string, bool>>();
            var get = typeof(Assets).GetMethod(nameof(Assets.Get))!.MakeGenericMethod(type).CreateDelegate<Func<string, object?>>();
            // Asking first makes an unknown name give null, which TryRead turns into a problem.
            Loaders[type] = load = known => has(known) ? get(known) : null;
        }
        return load(address);
    }

    /// <summary>
    /// Words the problem in TryRead; a type without a phrase goes by its own name.
    /// </summary>
    static string NameOf(Type type) =>
        type == typeof(float) || type == typeof(double) ? "number"
        : type == typeof(int) || type == typeof(long) ? "whole number"
        : type == typeof(bool) ? "true or false"
        : type == typeof(Vector2) ? "pair of numbers"
        : type == typeof(Edges) ? "four numbers (left top right bottom)"
        : type == typeof(Color) ? "colour: a name from the styles or #RRGGBB[AA]"
        : type.Name;
}
