using System.Xml;

namespace SpiltInk;

/// <summary>
/// Words that names and messages must not hold. They are found anywhere in a text, whatever its case; those with a blank
/// before them only where a word begins.
/// </summary>
public static class BanWordFilter
{
    static readonly BanWordNode Root = new();

    /// <summary>Adds the words of a "BanWord.xml" to those that are known.</summary>
    public static void CreateContent(string xml)
    {
        var document = new XmlDocument();
        document.LoadXml(xml);
        foreach (XmlNode word in document.DocumentElement!.ChildNodes)
        {
            AddBanWord(word.InnerText);
        }
    }

    public static void AddBanWord(string word)
    {
        if (word.Length > 0)
        {
            var node = Root;
            foreach (var letter in word)
            {
                node = node.AddChild(char.ToLowerInvariant(letter));
            }
            node.IsLeafNode = true;
        }
    }

    public static bool ContainBanWord(string text)
    {
        text = $" {text}";
        for (var start = 0; start < text.Length; start++)
        {
            if (Match(text.AsSpan(start)) > 0)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>The text with its forbidden words starred out; where several begin, the longest.</summary>
    public static string Filter(string text)
    {
        text = $" {text}";
        var letters = text.ToCharArray();
        for (var start = 0; start < letters.Length;)
        {
            var length = Match(text.AsSpan(start));
            letters.AsSpan(start, length).Fill('*');
            start += Math.Max(1, length);
        }
        return new string(letters, 1, letters.Length - 1);
    }

    /// <summary>Takes the power over rich text from a player's words.</summary>
    public static string FilterSpChar(string original) => original.Replace('<', '〈').Replace('>', '〉');

    /// <summary>The length of the longest forbidden word that starts the text; 0 for none.</summary>
    static int Match(ReadOnlySpan<char> text)
    {
        var (node, longest) = (Root, 0);
        for (var i = 0; i < text.Length && node.FindChild(char.ToLowerInvariant(text[i])) is { } next; i++)
        {
            node = next;
            longest = node.IsLeafNode ? i + 1 : longest;
        }
        return longest;
    }
}
