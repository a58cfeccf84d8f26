using System.Globalization;

namespace Inkwell;

/// <summary>Reads texts line by line, and the numbers in them; a fault is told with its file and line.</summary>
static class Lines
{
    public static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    public static void Read(string[] lines, string path, Action<string> read)
    {
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#')
            {
                continue;
            }
            try
            {
                read(line);
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                throw new FormatException($"{path}({i + 1}): {error.Message}", error);
            }
        }
    }
}
