/*
 * Finds component types by name and tells what can be set on them, all by reflection. Find asks
 * Look, which scans newly loaded assemblies only when the exact name isn't known yet. Member and
 * BoundFields work out the members of a type at the first request. The answers stay in static
 * dictionaries, so the costly work is done once for each assembly or type. Near uses Distance to
 * add a suggestion to a fault.
 */
using System.Reflection;

namespace Inkwell;

/// <summary>The components that scene files can name, and what can be set on each.</summary>
static class SceneTypes
{
    static readonly Dictionary<string, List<Type>> ByName = [];
    /// <summary>
    /// Holds assemblies without components too, so that they aren't examined again at the next
    /// scan.
    /// </summary>
    static readonly HashSet<Assembly> Seen = [];
    static readonly Dictionary<Type, Dictionary<string, MemberInfo>> Members = [];
    static readonly Dictionary<Type, FieldInfo[]> Bound = [];

    /// <summary>The component of that name, as written or with a capital letter; the problem tells of none or several.</summary>
    public static Type? Find(string name, out string problem)
    {
        problem = "";
        if (Look(name) is not { } found)
        {
            problem = $"there is no component '{name}'{Near(name, ByName.Keys)}";
            return null;
        }
        if (found.Count > 1)
        {
            problem = $"several components are called '{name}': {string.Join(", ", found)}";
            return null;
        }
        return found[0];
    }

    /// <summary>What an attribute of that name sets on a component, or none.</summary>
    public static MemberInfo? Member(Type type, string name)
    {
        if (!Members.TryGetValue(type, out var members))
        {
            Members[type] = members = MembersOf(type);
        }
        return members.GetValueOrDefault(name) ?? members.GetValueOrDefault(Capital(name));
    }

    public static IEnumerable<string> MemberNames(Type type)
    {
        // Called only to fill the cache. The empty name matches no member, and Capital lets it
        // through unchanged.
        _ = Member(type, "");
        return Members[type].Keys;
    }

    /// <summary>The fields of a component that a scene file fills.</summary>
    public static FieldInfo[] BoundFields(Type type)
    {
        if (!Bound.TryGetValue(type, out var fields))
        {
            Bound[type] = fields = [.. AllFields(type).Where(field => field.IsDefined(typeof(SceneAttribute)))];
        }
        return fields;
    }

    /// <summary>" (did you mean 'x'?)" when something alike is known.</summary>
    public static string Near(string name, IEnumerable<string> known)
    {
        var best = known.Select(other => (Name: other, Distance: Distance(name, other))).OrderBy(pair => pair.Distance).FirstOrDefault();
        // Allows one edit, or a third of the name's length when that is more. For "buton" the
        // limit is 1 and "Button" is 1 away, so it is suggested. When nothing is known, the best
        // is a default pair whose Name is null.
        return best.Name != null && best.Distance <= Math.Max(1, name.Length / 3) ? $" (did you mean '{best.Name}'?)" : "";
    }

    static List<Type>? Look(string name)
    {
        if (ByName.GetValueOrDefault(name) is { } exact)
        {
            return exact;
        }
        Scan();
        // The exact spelling goes first; "button" finds "Button" only when no component is called
        // "button".
        return ByName.GetValueOrDefault(name) ?? ByName.GetValueOrDefault(Capital(name));
    }

    /// <summary>Takes in the components of the assemblies that were loaded since the last time.</summary>
    static void Scan()
    {
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (!Seen.Add(assembly) || !Uses(assembly))
            {
                continue;
            }
            foreach (var type in assembly.GetTypes())
            {
                // Abstract classes and open generics can't be created, so a scene has no use for
                // their names.
                if (!type.IsAbstract && !type.IsGenericTypeDefinition && typeof(Component).IsAssignableFrom(type))
                {
                    // The key lacks the namespace, so types of the same name share a list, and
                    // Find reports them as several.
                    if (!ByName.TryGetValue(type.Name, out var types))
                    {
                        ByName[type.Name] = types = [];
                    }
                    types.Add(type);
                }
            }
        }
    }

    /// <summary>
    /// A type can derive from Component only where its assembly is referenced, so others are passed
    /// over before their types are loaded.
    /// </summary>
    static bool Uses(Assembly assembly) =>
        assembly == typeof(Component).Assembly
        || (!assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(name => name.Name == typeof(Component).Assembly.GetName().Name));

    static Dictionary<string, MemberInfo> MembersOf(Type type)
    {
        var members = new Dictionary<string, MemberInfo>();
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            if (property.SetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
            {
                // TryAdd keeps the first, and properties come before fields, so a property hides a
                // field of the same name.
                members.TryAdd(property.Name, property);
            }
        }
        foreach (var field in AllFields(type))
        {
            // The attribute also lets in fields that are private or readonly.
            if ((field.IsPublic && !field.IsInitOnly) || field.IsDefined(typeof(SceneAttribute)))
            {
                members.TryAdd(field.Name, field);
            }
        }
        return members;
    }

    /// <summary>
    /// GetFields leaves out private fields of base classes, so each class is asked for its own,
    /// from the type upward. A derived field thus comes before a base field of the same name. The
    /// walk stops short of Component, whose fields are left out.
    /// </summary>
    static IEnumerable<FieldInfo> AllFields(Type type)
    {
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
        {
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                yield return field;
            }
        }
    }

    static string Capital(string name) => name.Length == 0 ? name : char.ToUpperInvariant(name[0]) + name[1..];

    /// <summary>
    /// Counts the insertions, deletions and changes of single letters that turn one name into the
    /// other, ignoring case. Only one row of the table is kept.
    /// </summary>
    static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            // Holds the value above and to the left, which row[j - 1] has already overwritten when
            // row[j] needs it.
            var corner = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var change = char.ToUpperInvariant(a[i - 1]) == char.ToUpperInvariant(b[j - 1]) ? 0 : 1;
                (corner, row[j]) = (row[j], Math.Min(corner + change, Math.Min(row[j], row[j - 1]) + 1));
            }
        }
        return row[b.Length];
    }
}
