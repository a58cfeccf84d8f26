using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace SpiltInk.Server;

/// <summary>The game server. It runs inside the game or alone.</summary>
public sealed partial class GameServer : IAsyncDisposable
{
    /// <summary>Room for the largest record that a game sends, several times over.</summary>
    const int MostBodyBytes = 64 * 1024;

    /// <summary>Answers take milliseconds; a request that hasn't arrived whole by then never will.</summary>
    static readonly TimeSpan Ending = TimeSpan.FromSeconds(2);

    readonly Lines lines;
    readonly RequestHandler requests;
    readonly WebApplication web;
    readonly IDisposable claim;

    GameServer(ServerOptions options)
    {
        Options = options;
        SignIns = new SignInRates(options);
        Texts = new TextFiles(options.ContentFolder);
        Assets = new AssetFiles(options, Texts);

        lines = new Lines(this);
        requests = new RequestHandler(this);
        claim = FolderClaim.Take(options.DataFolder, "server");
        try
        {
            // Both take their time the first time, and somebody is waiting for the game.
            var data = Task.Run(OpenData);
            web = MakeWeb();
            MapPaths();
            data.GetAwaiter().GetResult();
            Listen();
            Address = web.Urls.First();
        }
        catch
        {
            _ = lines.CloseAll();
            Database?.Dispose();
            claim.Dispose();
            throw;
        }
    }

    /// <summary>Address of the server, without a trailing "/".</summary>
    public string Address { get; }

    /// <summary>Address of the files that the game downloads, with a trailing "/".</summary>
    public string AssetAddress => Address + AssetFiles.Root;

    internal ServerOptions Options { get; }

    internal Database Database { get; private set; } = null!;

    internal TextFiles Texts { get; }

    internal AssetFiles Assets { get; }

    internal SignInKeys SignInKeys { get; private set; } = null!;

    internal SignInRates SignIns { get; }

    internal Tables Tables { get; } = new();

    internal Rooms Rooms => lines.Rooms;

    internal Chat Chat => lines.Chat;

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
        _ = Task.Run(server.Database.RenewCopy);
        return server;
    }

    /// <summary>The static tables that every game gets, for tools that look at content without a server.</summary>
    public static dSystemData MakeTables() => new Tables().System;

    /// <summary>Lets running requests end, then stops.</summary>
    public async ValueTask DisposeAsync()
    {
        await lines.CloseAll();
        using (var patience = new CancellationTokenSource(Ending))
        {
            await web.StopAsync(patience.Token);
        }

        await lines.DisposeAsync();
        await web.DisposeAsync();
        Database.Dispose();
        claim.Dispose();
    }

    WebApplication MakeWeb()
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().UseUrls(Options.Urls).ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = MostBodyBytes;
        });
        builder.Services.AddRoutingCore();
        LargeReplies.AddTo(builder.Services);
        builder.Services.AddSingleton<IConnectionListenerFactory>(services =>
            new Doors(ActivatorUtilities.CreateInstance<SocketTransportFactory>(services), OpenFiles.RoomForConnections));
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        return builder.Build();
    }

    void OpenData()
    {
        Database = Database.Open(Options);
        Operate(work =>
        {
            SignInKeys = SignInKeys.Of(work);
            Maintenance = Maintenance.FromText(Settings.Find(work, MaintenanceSetting) ?? "");
        });
    }

    void MapPaths()
    {
        // Behind a proxy on this machine players come from where it says.
        web.UseForwardedHeaders(new ForwardedHeadersOptions { ForwardedHeaders = ForwardedHeaders.XForwardedFor });
        web.UseResponseCompression();
        lines.Map(web);
        new GameApi().Map(web, requests.Handle);
        web.Map(AssetFiles.Root + "{**name}", http => requests.HandleFile(http, (string?)http.Request.RouteValues["name"] ?? ""));
    }

    void Listen()
    {
        Database.AccessChanged += requests.ForgetAccess;
        lines.Watch();
        try
        {
            web.StartAsync().GetAwaiter().GetResult();
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException)
        {
            // A port that there isn't, or a protocol that isn't spoken here.
            throw new FormatException($"it can't listen on {Options.Urls}.", error);
        }
    }

    /// <summary>Leaves the signals of the process, such as the one to end, to the program around the server.</summary>
    sealed class NoLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
