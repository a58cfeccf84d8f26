/*
 * Parses the short calls that are written as text in an attribute. ReadAll cuts the text at
 * semicolons, takes each part apart into class, name and arguments, and cuts the arguments at
 * commas. Both cuts go through Split, which leaves separators inside single quotes alone. One
 * unreadable part makes the whole result null, so a caller never gets half a list.
 */
namespace Inkwell;

/// <summary>An operation as written: "Class.Operation(constant, constant)"; without a class it is the owner's.</summary>
readonly record struct SceneOperationText(string? Class, string Name, string[] Arguments)
{
    /// <summary>Reads operations parted by semicolons; none when one of them can't be read.</summary>
    public static List<SceneOperationText>? ReadAll(string text)
    {
        var operations = new List<SceneOperationText>();
        foreach (var part in Split(text, ';'))
        {
            if (part.Length == 0)
            {
                continue;
            }
            var open = part.IndexOf('(');
            if (open >= 0 && !part.EndsWith(')'))
            {
                return null;
            }
            var path = (open < 0 ? part : part[..open]).Trim();
            var inside = open < 0 ? "" : part[(open + 1)..^1].Trim();
            // The last dot parts class from name: "Game.Shop.Buy" gives class "Game.Shop" and name
            // "Buy".
            var dot = path.LastIndexOf('.');
            var name = path[(dot + 1)..];
            if (name.Length == 0 || !name.All(letter => char.IsLetterOrDigit(letter) || letter == '_'))
            {
                return null;
            }
            // Split returns one empty part for empty text, so "Buy()" needs its own case to end up
            // without arguments.
            string[] arguments = inside.Length == 0 ? [] : [.. Split(inside, ',').Select(Unquote)];
            operations.Add(new SceneOperationText(dot < 0 ? null : path[..dot], name, arguments));
        }
        return operations;
    }

    static List<string> Split(string text, char separator)
    {
        var parts = new List<string>();
        var start = 0;
        var isQuoted = false;
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\'')
            {
                isQuoted = !isQuoted;
            }
            else if (text[i] == separator && !isQuoted)
            {
                parts.Add(text[start..i].Trim());
                start = i + 1;
            }
        }
        parts.Add(text[start..].Trim());
        return parts;
    }

    /// <summary>
    /// The pattern needs two quotes, so a lone quote stays as it is.
    /// </summary>
    static string Unquote(string text) => text is ['\'', .., '\''] ? text[1..^1] : text;
}
