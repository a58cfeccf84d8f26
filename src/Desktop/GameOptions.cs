using System.Globalization;
using Inkwell;
using SpiltInk.Server;

namespace SpiltInk.Desktop;

/// <summary>What may be asked of the game on its command line.</summary>
sealed record GameOptions
{
    public const string Usage = """
        --server URL        plays on that game server instead of the one within the game
        --data FOLDER       keeps the player's data there
        --window 1280x720   opens the window in that size
        --language EN       EN KO JA CN TW FR DE ES RU
        --begin 6-1         lets new players begin at that stage, as strong as if they had played their way there
        --screen NAME       opens that screen, also one that a new player doesn't reach
        --shot FILE         writes a picture of the screen, or of the battle, and ends
        --tour FOLDER       writes a picture of every screen and ends
        --play SECONDS      plays by itself in the window, as fast as it can draw (on another server in real time), and says what happened
        --headless SECONDS  the same without a window
        --days 14           plays so many days without a window, as somebody with little time would, and says how each one went
        """;

    public Uri? Server { get; private init; }

    /// <summary>The folder of the player's data; none takes the usual one, or a passing one for runs without a player.</summary>
    public string? Data { get; private init; }

    public (int Width, int Height)? Window { get; private init; }

    public int? Language { get; private init; }

    public RoadPoint? Begin { get; private init; }

    public GameScreen? Screen { get; private init; }

    public string? Shot { get; private init; }

    public string? Tour { get; private init; }

    public double? PlaySeconds { get; private init; }

    public double? HeadlessSeconds { get; private init; }

    public int? Days { get; private init; }

    /// <summary>Nobody is there to log in.</summary>
    public bool IsUnattended => (Screen, Shot, Tour, PlaySeconds, HeadlessSeconds, Days) is not (null, null, null, null, null, null);

    /// <summary>Screens are to be seen, and no guide before them.</summary>
    public bool IsForPictures => (Screen, Shot, Tour) is not (null, null, null);

    /// <summary>Reads the arguments; throws a <see cref="FormatException"/> that names the one it doesn't understand.</summary>
    public static GameOptions Read(IReadOnlyList<string> arguments)
    {
        var options = new GameOptions();
        for (var i = 0; i < arguments.Count; i += 2)
        {
            var value = ValueAfter(i, arguments);
            options = arguments[i] switch
            {
                "--server" when Uri.TryCreate(value, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" => options with { Server = address },
                "--data" => options with { Data = Path.GetFullPath(value) },
                "--window" when SizeIn(value) is { } size => options with { Window = size },
                "--language" when TextLanguage.NumberOf(value) is { } language => options with { Language = language },
                "--begin" when RoadPoint.Read(value) is { } point => options with { Begin = point },
                "--screen" => options with { Screen = GameScreens.Find(value) ?? throw new FormatException($"--screen {value} is none of {string.Join(", ", GameScreens.All.Select(screen => screen.Name))}") },
                "--shot" => options with { Shot = Path.GetFullPath(value) },
                "--tour" => options with { Tour = Path.GetFullPath(value) },
                "--play" when double.TryParse(value, CultureInfo.InvariantCulture, out var seconds) && seconds > 0 => options with { PlaySeconds = seconds },
                "--headless" when double.TryParse(value, CultureInfo.InvariantCulture, out var seconds) && seconds > 0 => options with { HeadlessSeconds = seconds },
                "--days" when int.TryParse(value, CultureInfo.InvariantCulture, out var days) && days > 0 => options with { Days = days },
                _ => throw new FormatException($"the game doesn't understand {arguments[i]} {value}"),
            };
        }
        if (options is { Days: not null, Server: not null })
        {
            throw new FormatException("--days needs the server within the game, whose clock it can move");
        }
        return options is { Begin: not null, Server: not null }
            ? throw new FormatException("--begin is for the server within the game; another one has to be started with it")
            : options;
    }

    static string ValueAfter(int i, IReadOnlyList<string> arguments)
    {
        if (arguments.ElementAtOrDefault(i + 1) is { Length: > 0 } value && !value.StartsWith("--", StringComparison.Ordinal))
        {
            return value;
        }
        throw new FormatException(Usage.Split('\n').Any(line => line.StartsWith($"{arguments[i]} ", StringComparison.Ordinal))
            ? $"{arguments[i]} needs a value"
            : $"the game doesn't understand {arguments[i]}");
    }

    static (int Width, int Height)? SizeIn(string text) =>
        text.Split('x') is [var first, var second] && int.TryParse(first, out var width) && int.TryParse(second, out var height) && width > 0 && height > 0
            ? (width, height)
            : null;
}
