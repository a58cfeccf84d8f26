namespace SpiltInk;

/// <summary>Looks rows up in tables by their place or id; a row that isn't there is null.</summary>
internal static class TableRows
{
    public static T? At<T>(this T[] rows, int index)
        where T : class => index >= 0 && index < rows.Length ? rows[index] : null;

    /// <summary>The row of an id, by the index that the table's loader made.</summary>
    public static T? Of<T>(this T[] rows, Dictionary<int, int> ids, int key)
        where T : class => ids.TryGetValue(key, out var index) ? rows.At(index) : null;
}
