using Server.Tests;
using SpiltInk.Server;

namespace SpiltInk.Desktop.Tests;

/// <summary>The whole game on a device of its own, against a real server. The line between them can be made bad.</summary>
public abstract class PlayedGameTest : IAsyncLifetime
{
    /// <summary>The device's folder.</summary>
    protected readonly string data = Directory.CreateTempSubdirectory("player").FullName;
    private protected readonly BadLine line;
    protected readonly TestServer server;
    protected readonly PlayedGame game;
    readonly HttpClient usualLine = Transfer.Http;

    /// <param name="begin">What the device's clock shows at first; the server follows it.</param>
    /// <param name="options">Changes the server's options.</param>
    /// <param name="badPart">Only requests whose address holds this can suffer.</param>
    protected PlayedGameTest(DateTime begin, Action<ServerOptions>? options = null, string badPart = "")
    {
        // What fails once fails again.
        Time.Random = new Random(1);
        line = new BadLine { Part = badPart };
        Transfer.Http = new HttpClient(line);
        server = new TestServer(chosen =>
        {
            chosen.Clock = () => Time.Device().ToUniversalTime();
            options?.Invoke(chosen);
        });
        game = new PlayedGame(server.Server, data, begin);
    }

    protected static DateTime Morning { get; } = new(2024, 5, 15, 6, 0, 0, DateTimeKind.Utc);

    /// <summary>Half an hour before a new day of the game.</summary>
    protected static DateTime Evening { get; } = new(2024, 5, 15, 14, 30, 0, DateTimeKind.Utc);

    public Task InitializeAsync() => Task.CompletedTask;

    public async Task DisposeAsync()
    {
        game.Dispose();
        Transfer.Http = usualLine;
        Directory.Delete(data, true);
        await server.DisposeAsync();
    }
}
