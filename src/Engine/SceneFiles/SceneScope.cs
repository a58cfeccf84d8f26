using System.Globalization;
using System.Text;

namespace Inkwell;

/// <summary>The values that "{name}" stands for inside a template or a repeated element.</summary>
sealed class SceneScope(SceneScope? outer = null)
{
    readonly Dictionary<string, string> values = [];

    /// <summary>The elements written inside the use of a template; they go where its slot is.</summary>
    public List<SceneElement>? Slot { get; set; } = outer?.Slot;

    /// <summary>The place that uses the template, for faults.</summary>
    public string? UsedBy { get; init; } = outer?.UsedBy;

    /// <summary>Names the templates being worked in, so that one that uses itself is found.</summary>
    public int Depth { get; init; } = outer?.Depth ?? 0;

    public void Set(string name, string value) => values[name] = value;

    public string? Get(string name) => values.TryGetValue(name, out var value) ? value : outer?.Get(name);

    /// <summary>Fills in every "{name}" or "{i*120+40}"; a brace before a digit is left as it is.</summary>
    public string Fill(string text, Action<string> unknown)
    {
        var open = text.IndexOf('{');
        if (open < 0)
        {
            return text;
        }
        var filled = new StringBuilder();
        var done = 0;
        for (; open >= 0; open = text.IndexOf('{', done))
        {
            var close = text.IndexOf('}', open);
            if (close < 0)
            {
                break;
            }
            var inside = text[(open + 1)..close];
            filled.Append(text, done, open - done);
            if (Value(inside) is { } value)
            {
                filled.Append(value);
            }
            else if (inside.Length == 0 || char.IsAsciiDigit(inside[0]))
            {
                filled.Append(text, open, close - open + 1);
            }
            else
            {
                unknown(inside);
            }
            done = close + 1;
        }
        return filled.Append(text, done, text.Length - done).ToString();
    }

    string? Value(string expression)
    {
        var end = expression.IndexOfAny(['+', '-', '*', '/']);
        if (Get(expression) is { } whole)
        {
            return whole;
        }
        if (end <= 0 || !TryOperand(expression[..end], out var result))
        {
            return null;
        }
        while (end < expression.Length)
        {
            var sign = expression[end];
            var next = expression.IndexOfAny(['+', '-', '*', '/'], end + 1);
            next = next < 0 ? expression.Length : next;
            if (!TryOperand(expression[(end + 1)..next], out var number))
            {
                return null;
            }
            result = sign switch
            {
                '+' => result + number,
                '-' => result - number,
                '*' => result * number,
                _ => result / number,
            };
            end = next;
        }
        return result.ToString("0.###", CultureInfo.InvariantCulture);
    }

    bool TryOperand(string text, out float number) => SceneValues.TryNumber(Get(text) ?? text, out number);
}
