using System.Runtime.InteropServices;

namespace SpiltInk;

/// <summary>Extensions of lists.</summary>
public static class ExtensionList
{
    public static List<T> Shuffle<T>(this List<T> list)
    {
        Time.Random.Shuffle(CollectionsMarshal.AsSpan(list));
        return list;
    }
}

/// <summary>Throws of the dice.</summary>
public static class ExtensionRange
{
    /// <summary>True with a chance of so many percent.</summary>
    public static bool IsWithInBound(int maxNum) => Time.Random.Next(100) < maxNum;

    /// <summary>True with a chance between 0 and 1.</summary>
    public static bool IsWithInBound(float maxNum) => Time.Random.NextSingle() <= maxNum;
}

/// <summary>Names and number of an enumeration's members.</summary>
public static class ExtensionEnum<T>
    where T : struct, Enum
{
    public static T ParsingString(string str) => Enum.IsDefined(typeof(T), str)
        ? Enum.Parse<T>(str)
        : throw new ArgumentException($"{typeof(T).Name} has no member '{str}'");

    public static int GetLength() => Enum.GetValues<T>().Length;
}
