using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;

namespace SpiltInk.Server;

/// <summary>The lines that stay open between games and server: lets players in, and closes the lines of those who may no longer play.</summary>
internal sealed class Lines(GameServer server) : IAsyncDisposable
{
    static readonly TimeSpan MaintenanceCheck = TimeSpan.FromSeconds(1);

    readonly ConcurrentDictionary<Line, bool> open = [];

    /// <summary>Each line closes the player's former ones, however many there are. A game needs one of a kind, and another when that breaks.</summary>
    readonly TryRates openings = new(() => new RequestRate(server.Options.Clock, perSecond: 1, atOnce: 20));
    Lazy<LineServices> services = null!;
    Timer? maintenanceCheck;
    volatile bool isEnding;

    public Rooms Rooms => services.Value.Rooms;

    public Chat Chat => services.Value.Chat;

    public void Map(WebApplication web)
    {
        services = new Lazy<LineServices>(() => new LineServices(server, web.Lifetime));
        foreach (var path in (string[])[LineApi.Rooms, LineApi.Chat])
        {
            web.Map(path, http => Admit(http, path));
        }
    }

    /// <summary>Begins to look after those who may no longer play.</summary>
    public void Watch()
    {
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

    public ValueTask DisposeAsync() => services is { IsValueCreated: true } ? services.Value.DisposeAsync() : default;

    static Task Close(IEnumerable<Line> lines) => Task.WhenAll(lines.Select(line => line.Close(canComeBack: false)));

    async Task Admit(HttpContext http, string path)
    {
        Line line;
        try
        {
            line = await Recognise(http, path);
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

            await services.Value.Handle(http);
        }
        finally
        {
            open.TryRemove(line, out _);
            line.Ended();
        }
    }

    /// <summary>Finds out whose line it is. It counts as open before anybody can take the right to it away.</summary>
    async Task<Line> Recognise(HttpContext http, string path)
    {
        var headers = http.Request.Headers;
        GameHeaders.Check(headers, server.IsMaintenance);
        var (token, device) = (headers[GameHeaders.Token].ToString(), headers[GameHeaders.Device].ToString());
        using var work = await server.Database.Begin();
        var account = Players.Check(work, device, token);
        Refusal.Unless(openings.Take(account), eErrorCode.TOO_FAST, "too many lines");
        var player = Players.Get(work, account).State.playUser;
        Refusal.Unless(player.playerName.Length > 0, "nobody could block a player without a name");
        work.Commit();
        var line = new Line(http, path, new LineOwner(player.playerID, player.playerName, account, token, device));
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
