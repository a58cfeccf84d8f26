namespace SpiltInk;

/// <summary>A place in the tree of forbidden words: the letters that may follow, and whether a word ends here.</summary>
sealed class BanWordNode
{
    readonly Dictionary<char, BanWordNode> children = [];

    public bool IsLeafNode { get; set; }

    public BanWordNode AddChild(char letter)
    {
        if (!children.TryGetValue(letter, out var child))
        {
            children.Add(letter, child = new BanWordNode());
        }
        return child;
    }

    public BanWordNode? FindChild(char letter) => children.GetValueOrDefault(letter);
}
