namespace Inkwell;

/// <summary>Reads texts line by line; a fault is told with its file and line.</summary>
static class Lines
{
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
