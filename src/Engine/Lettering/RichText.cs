namespace Inkwell;

/// <summary>The tags of rich texts: &lt;color=#RRGGBB[AA]&gt;, &lt;link="id"&gt;, &lt;sprite=Sheet[name]&gt; and the closing ones.</summary>
public static class RichText
{
    const char Invisible = '\u200B';

    internal static bool IsInvisible(int letter) => letter is Invisible or 0xFEFF or 0xFE0F;

    /// <summary>Reads the tag that begins at a place; false when it is none, and is then shown as it stands.</summary>
    internal static bool TryRead(string text, int at, out Tag tag)
    {
        tag = default;
        var rest = text.AsSpan(at);
        if (rest.StartsWith("<link=\"", StringComparison.Ordinal))
        {
            var end = rest.IndexOf("\">", StringComparison.Ordinal);
            if (end < 0)
            {
                return false;
            }
            tag = new Tag(TagKind.Link, end + 2, rest[7..Math.Max(7, end)].ToString());
            return true;
        }
        var close = rest.IndexOf('>');
        if (close < 0)
        {
            return false;
        }
        var body = rest[1..close];
        var kind = body switch
        {
            "/color" => TagKind.ColorEnd,
            "/link" => TagKind.LinkEnd,
            _ when body.StartsWith("color=") => TagKind.Color,
            _ when body.StartsWith("link=") => TagKind.Link,
            _ when body.StartsWith("sprite=") => TagKind.Sprite,
            _ => TagKind.None,
        };
        if (kind == TagKind.None)
        {
            return false;
        }
        var value = kind is TagKind.ColorEnd or TagKind.LinkEnd ? "" : body[(body.IndexOf('=') + 1)..].Trim('"').ToString();
        if (kind == TagKind.Color && !Color.TryParse(value, out _))
        {
            return false;
        }
        tag = new Tag(kind, close + 1, value);
        return true;
    }

    internal enum TagKind
    {
        None,
        Color,
        ColorEnd,
        Link,
        LinkEnd,
        Sprite,
    }

    internal readonly record struct Tag(TagKind Kind, int Length, string Value);
}
