using Microsoft.AspNetCore.Connections.Features;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.SignalR;

namespace SpiltInk.Server;

/// <summary>An open line of a player.</summary>
internal sealed class Line(HttpContext http, string path, LineOwner owner)
{
    /// <summary>A game takes milliseconds to answer a goodbye. At the server's end somebody waits for a window to close.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(3), ShortPatience = TimeSpan.FromSeconds(0.3);

    readonly TaskCompletionSource end = new();

    /// <summary>Outlives the request, unlike the context itself.</summary>
    readonly IHttpRequestLifetimeFeature request = http.Features.GetRequiredFeature<IHttpRequestLifetimeFeature>();
    HubCallerContext? hub;

    public LineOwner Owner { get; } = owner;

    /// <summary>Where it comes from.</summary>
    public string Place { get; } = Server.Place.Of(http.Connection.RemoteIpAddress);

    /// <summary>Where lines of its kind are opened. A request may spell that in many ways.</summary>
    public string Path { get; } = path;

    /// <summary>Completes when nothing comes over the line any more and the player was taken out everywhere.</summary>
    public Task End => end.Task;

    public static Line Of(HubCallerContext hub) => hub.GetHttpContext()!.Features.GetRequiredFeature<Line>();

    /// <summary>The line can be closed with a last word from now on.</summary>
    public void Opened(HubCallerContext hub) => this.hub = hub;

    public void Ended() => end.TrySetResult();

    /// <summary>Says goodbye, for now or for good; a game that doesn't answer soon is cut off.</summary>
    public async Task Close(bool canComeBack)
    {
        if (canComeBack)
        {
            hub?.Features.Get<IConnectionLifetimeNotificationFeature>()?.RequestClose();
        }
        else
        {
            hub?.Abort();
        }

        await Task.WhenAny(End, Task.Delay(canComeBack ? ShortPatience : Patience));
        request.Abort();
    }
}

/// <summary>Whose line it is.</summary>
internal sealed record LineOwner(string Player, string Name, string Account, string Token, string Device);
