using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http.Connections;
using Microsoft.AspNetCore.SignalR;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.DependencyInjection.Extensions;

namespace SpiltInk.Server;

/// <summary>The lines that stay open between games and server: lets players in, and closes the lines of those who may no longer play.</summary>
internal sealed class Lines(GameServer server)
{
    static readonly TimeSpan MaintenanceCheck = TimeSpan.FromSeconds(1);

    readonly ConcurrentDictionary<Line, bool> open = [];
    Timer? maintenanceCheck;
    volatile bool isEnding;

    public void AddTo(IServiceCollection services)
    {
        services.AddSingleton(server);
        services.AddSignalR(hub =>
        {
            hub.MaximumReceiveMessageSize = LineApi.LongestMessage;
            hub.KeepAliveInterval = LineApi.SignOfLife;
            hub.ClientTimeoutInterval = hub.HandshakeTimeout = LineApi.Patience;
        }).AddJsonProtocol(json => json.PayloadSerializerOptions = RecordJson.Options);
        services.Replace(ServiceDescriptor.Singleton<IHubProtocolResolver, StrictProtocols>());
        services.AddSingleton<Rooms>();
        services.AddSingleton<Chat>();
    }

    public void Open(WebApplication web)
    {
        web.Use(Admit);
        web.MapHub<RoomHub>(LineApi.Rooms, Configure);
        web.MapHub<ChatHub>(LineApi.Chat, Configure);
        server.Database.AccessChanged += account => _ = Task.Run(() => Check(line => line.Owner.Account == account));
        maintenanceCheck = new Timer(CheckMaintenance, null, MaintenanceCheck, MaintenanceCheck);
    }

    /// <summary>Closes all lines at the server's end; games come back should it do so.</summary>
    public Task CloseAll()
    {
        isEnding = true;
        maintenanceCheck?.Dispose();
        return Task.WhenAll(open.Keys.Select(line => line.Close(canComeBack: true)));
    }

    /// <summary>A game that doesn't take what it is sent is cut off before it fills the memory.</summary>
    static void Configure(HttpConnectionDispatcherOptions line)
    {
        line.Transports = HttpTransportType.WebSockets;
        line.TransportSendTimeout = LineApi.Patience;
        line.WebSockets.CloseTimeout = TimeSpan.FromSeconds(0.2);
    }

    static Task Close(IEnumerable<Line> lines) => Task.WhenAll(lines.Select(line => line.Close(canComeBack: false)));

    async Task Admit(HttpContext http, RequestDelegate next)
    {
        if (http.GetEndpoint()?.Metadata.GetMetadata<HubMetadata>() == null)
        {
            await next(http);
            return;
        }

        Line line;
        try
        {
            line = await Recognise(http);
        }
        catch (Refusal)
        {
            http.Response.StatusCode = Refusal.Status;
            return;
        }

        try
        {
            // The former line of a game that comes back may not have noticed yet that it is dead.
            await Close(open.Keys.Where(other => other != line && other.Owner.Player == line.Owner.Player && other.Path == line.Path));

            // A game comes back at once, also when the server is about to end.
            if (isEnding)
            {
                http.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
                return;
            }

            await next(http);
        }
        finally
        {
            open.TryRemove(line, out _);
            line.Ended();
        }
    }

    /// <summary>Finds out whose line it is. It counts as open before anybody can take the right to it away.</summary>
    async Task<Line> Recognise(HttpContext http)
    {
        var headers = http.Request.Headers;
        GameHeaders.Check(headers, server.IsMaintenance);
        var (token, device) = (headers[GameHeaders.Token].ToString(), headers[GameHeaders.Device].ToString());
        using var work = await server.Database.Begin();
        var account = Players.Check(work, device, token);
        var player = Players.Get(work, account).State.playUser;
        var line = new Line(http, new LineOwner(player.playerID, player.playerName, account, token, device));
        http.Features.Set(line);
        open[line] = true;
        return line;
    }

    /// <summary>Closes those of the lines whose players may no longer play.</summary>
    async Task Check(Func<Line, bool> which)
    {
        foreach (var line in open.Keys.Where(which))
        {
            try
            {
                using var work = await server.Database.Begin();
                Players.Check(work, line.Owner.Device, line.Owner.Token);
            }
            catch (Refusal)
            {
                _ = line.Close(canComeBack: false);
            }
        }
    }

    void CheckMaintenance(object? state)
    {
        if (server.IsMaintenance)
        {
            _ = Close(open.Keys);
        }
    }
}
