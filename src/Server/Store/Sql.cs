using System.Runtime.CompilerServices;
using System.Text;

namespace SpiltInk.Server;

/// <summary>An SQL statement written as an interpolated text, each hole of which becomes a parameter: no value is ever read as SQL.</summary>
[InterpolatedStringHandler]
internal readonly struct Sql
{
    readonly StringBuilder text;
    readonly List<object> values;

    public Sql(int literalLength, int holes)
    {
        text = new StringBuilder(literalLength + 4 * holes);
        values = new List<object>(holes);
    }

    public string Text => text.ToString();

    public IReadOnlyList<object> Values => values;

    public static string Parameter(int index) => "$" + index.ToString(CultureInfo.InvariantCulture);

    public void AppendLiteral(string literal) => text.Append(literal);

    public void AppendFormatted(string? value) => Add(value);

    public void AppendFormatted(byte[]? value) => Add(value);

    public void AppendFormatted(long value) => Add(value);

    public void AppendFormatted(DateTime value) => Add(value.Ticks);

    void Add(object? value)
    {
        text.Append(Parameter(values.Count));
        values.Add(value ?? DBNull.Value);
    }
}
