using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>The game as a process of its own: how long a player waits for it, and what it takes of his machine.</summary>
static class ProgramRows
{
    const int Starts = 5;
    const string Hour = "3600";

    public static IEnumerable<Row> All =>
    [
        new("start of the game, up to its first frame", "ms", Start, Most: 3500),
        new("memory after an hour of play without a window", "MB", () => Memory("--headless", Hour), Most: 200),
        new("memory after a look at every screen in a window", "MB", LookAround, Most: 1200),
    ];

    /// <summary>The quickest of a player's later starts, since other work on the machine only slows them down; the first one makes his data.</summary>
    static double? Start()
    {
        var data = Directory.CreateTempSubdirectory("start");
        try
        {
            return Enumerable.Range(0, Starts + 1).Select(_ => Run("--data", data.FullName)?.Milliseconds).Skip(1).Min();
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    static double? LookAround()
    {
        var pictures = Directory.CreateTempSubdirectory("screens");
        try
        {
            return Memory("--tour", pictures.FullName);
        }
        finally
        {
            pictures.Delete(recursive: true);
        }
    }

    static double? Memory(params string[] arguments) => Run(arguments) is { } found ? double.Parse(found.Text, CultureInfo.InvariantCulture) / 1e6 : null;

    /// <summary>What the hook says within the game, and when; none when it has nothing to say.</summary>
    static (double Milliseconds, string Text)? Run(params string[] arguments)
    {
        var clock = Stopwatch.StartNew();
        using var game = Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "SpiltInk"), arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location },
        })!;
        game.BeginErrorReadLine();
        (double, string)? found = null;
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith(StartupHook.Mark, StringComparison.Ordinal))
            {
                found = (clock.Elapsed.TotalMilliseconds, line[StartupHook.Mark.Length..]);
            }
        }
        game.WaitForExit();
        return found;
    }
}
