namespace SpiltInk;

/// <summary>What can be done somewhere, and what of it the player has looked at: a red dot stands for the rest.</summary>
/// <param name="find">Names all that can be done now. What couldn't be done meanwhile is new when it comes back.</param>
public sealed class Unseen<T>(Func<IEnumerable<T>> find)
{
    readonly HashSet<T> seen = [];

    /// <summary>Whether there is something new. Asked regularly, it also notices what is gone.</summary>
    public bool Any()
    {
        var all = find().ToHashSet();
        seen.IntersectWith(all);
        return seen.Count < all.Count;
    }

    /// <summary>The player has it before his eyes.</summary>
    public void Look() => seen.UnionWith(find());

    /// <summary>All of it counts as new again.</summary>
    public void Forget() => seen.Clear();
}
