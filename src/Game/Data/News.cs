namespace SpiltInk;

/// <summary>Counts what has changed. Whoever changes something tells it here and knows nobody who shows it; a <see cref="Follower"/> sees the count move.</summary>
public static class News
{
    static readonly int[] changes = new int[Enum.GetValues<Topic>().Length];

    public static void Tell(Topic topic) => changes[(int)topic]++;

    /// <summary>Changes of all these topics together.</summary>
    public static int CountOf(Topic[] topics)
    {
        var count = 0;
        foreach (var topic in topics)
        {
            count += changes[(int)topic];
        }
        return count;
    }
}
