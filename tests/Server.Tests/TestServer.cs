using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SpiltInk.Server;

namespace Server.Tests;

/// <summary>A server with an empty data folder and a clock that stands until it is moved.</summary>
public sealed class TestServer : IAsyncDisposable
{
    readonly HttpClient http = new();
    readonly string folder = Directory.CreateTempSubdirectory("server").FullName;
    GameServer server;

    public TestServer(Action<ServerOptions>? change = null)
    {
        Options = new ServerOptions { DataFolder = folder, ContentFolder = ContentFolder, Clock = () => Now, Log = Errors.Enqueue, RequestsPerSecond = 1000, BeginsRich = true };
        Options.SkipGuide();
        change?.Invoke(Options);
        server = GameServer.Start(Options);
    }

    public static string ContentFolder { get; } = Path.Combine(SourceFolder(), "..", "..", "content");

    public ServerOptions Options { get; }

    /// <summary>Noon of a Wednesday in the game.</summary>
    public DateTime Now { get; set; } = new(2024, 5, 15, 3, 0, 0, DateTimeKind.Utc);

    /// <summary>What the server wrote to its log: only faults of its own.</summary>
    public ConcurrentQueue<string> Errors { get; } = [];

    public GameServer Server => server;

    public HttpClient Http => http;

    public Task<GameClient> LogIn(string device = "G1") => GameClient.LogIn(http, server.Address, device);

    public async Task Restart()
    {
        await server.DisposeAsync();
        server = GameServer.Start(Options);
    }

    public async ValueTask DisposeAsync()
    {
        await server.DisposeAsync();
        http.Dispose();
        Directory.Delete(folder, true);
        Assert.Empty(Errors);
    }

    static string SourceFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
