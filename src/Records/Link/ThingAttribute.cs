using System.Reflection;

namespace XemDataFormat;

/// <summary>
/// Marks the fields of a request that say what is bought or claimed. When such a request gets no answer, the next one
/// for the same thing takes its place; requests without marked fields, such as reports and saves, are new each time.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ThingAttribute : Attribute
{
    /// <summary>The thing that a request is for; none when it is new each time.</summary>
    public static string? Of(object request)
    {
        var marked = request.GetType().GetFields().Where(field => field.IsDefined(typeof(ThingAttribute))).ToArray();
        return marked.Length == 0 ? null : string.Join(' ', marked.Select(field => Text(field.GetValue(request))));
    }

    static string Text(object? value) => value is Array items ? $"[{string.Join(',', items.Cast<object>())}]" : $"{value}";
}
