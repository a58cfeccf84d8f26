using System.Globalization;

namespace Inkwell;

/// <summary>One line a message on the error stream; errors are counted so that a run can end with their number.</summary>
public static class Log
{
    static readonly Lock Gate = new();

    public static int Errors { get; private set; }

    /// <summary>Receives every line as well; tests listen here.</summary>
    public static event Action<string>? Written;

    public static void Info(string text) => Write("info", text);

    public static void Warning(string text) => Write("warn", text);

    public static void Error(string text, Exception? cause = null)
    {
        lock (Gate)
        {
            Errors++;
        }
        Write("ERROR", cause == null ? text : $"{text}: {Describe(cause)}");
    }

    static string Describe(Exception cause)
    {
        var place = cause.StackTrace?.Split('\n').FirstOrDefault()?.Trim() ?? "no place";
        return $"{cause.GetType().Name} {cause.Message.ReplaceLineEndings(" ")} {place}";
    }

    static void Write(string kind, string text)
    {
        var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {kind} {text}");
        lock (Gate)
        {
            Console.Error.WriteLine(line);
        }
        Written?.Invoke(line);
    }
}
