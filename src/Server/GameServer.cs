using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace SpiltInk.Server;

/// <summary>The game server. It runs inside the game or alone.</summary>
public sealed partial class GameServer : IAsyncDisposable
{
    /// <summary>Room for the largest record that a game sends, several times over.</summary>
    const int MostBodyBytes = 64 * 1024;

    readonly Lines lines;
    readonly WebApplication web;

    GameServer(ServerOptions options)
    {
        Options = options;
        Texts = new TextFiles(options.ContentFolder);
        Assets = new AssetFiles(options, Texts);

        // Both take their time the first time, and somebody is waiting for the game.
        var opening = Task.Run(() => Database.Open(options));
        lines = new Lines(this);
        web = MakeWeb();
        Database = opening.GetAwaiter().GetResult();
        try
        {
            Listen();
            Address = web.Urls.First();
        }
        catch
        {
            Database.Dispose();
            throw;
        }
    }

    /// <summary>Address of the server, without a trailing "/".</summary>
    public string Address { get; }

    /// <summary>Address of the files that the game downloads, with a trailing "/".</summary>
    public string AssetAddress => Address + AssetFiles.Root;

    internal ServerOptions Options { get; }

    internal Database Database { get; }

    internal TextFiles Texts { get; }

    internal AssetFiles Assets { get; }

    internal Tables Tables { get; } = new();

    internal Rooms Rooms => web.Services.GetRequiredService<Rooms>();

    internal Chat Chat => web.Services.GetRequiredService<Chat>();

    /// <summary>The time in UTC, in whole seconds.</summary>
    internal DateTime Now => new(Options.Clock().Ticks / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond, DateTimeKind.Utc);

    internal bool IsMaintenance => Maintenance?.Holds(Now) ?? false;

    /// <summary>Starts a server and returns once it answers. An <see cref="IOException"/> tells why it can't.</summary>
    public static GameServer Start(ServerOptions options)
    {
        GameServer server;
        try
        {
            server = new GameServer(options);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or SocketException or FormatException or SqliteException)
        {
            throw new IOException($"The server can't start: {error.Message}", error);
        }

        // A game asks for these first, but whoever starts the server need not wait for them.
        _ = Task.Run(() => (server.Texts.Localization, server.Tables.Reply));
        return server;
    }

    /// <summary>The static tables that every game gets, for tools that look at content without a server.</summary>
    public static dSystemData MakeTables() => new Tables().System;

    /// <summary>Lets running requests end, then stops.</summary>
    public async ValueTask DisposeAsync()
    {
        await lines.CloseAll();
        await web.StopAsync();
        await web.DisposeAsync();
        Database.Dispose();
    }

    WebApplication MakeWeb()
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls(Options.Urls).ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = MostBodyBytes;
        });
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        lines.AddTo(builder.Services);
        return builder.Build();
    }

    void Listen()
    {
        byte[] salt = [];
        Operate(work =>
        {
            salt = Settings.Secret(work, "sign-in salt");
            Maintenance = Maintenance.FromText(Settings.Find(work, MaintenanceSetting) ?? "");
        });
        lines.Open(web);
        var requests = new RequestHandler(this, new GameApi(new SignInKeys(salt, Options.Clock)));
        web.Use(next => http => http.GetEndpoint() == null ? requests.Handle(http) : next(http));
        web.StartAsync().GetAwaiter().GetResult();
    }

    /// <summary>Leaves the signals of the process, such as the one to end, to the program around the server.</summary>
    sealed class NoLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
