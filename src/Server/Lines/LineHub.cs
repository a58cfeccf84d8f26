using Microsoft.AspNetCore.SignalR;

namespace SpiltInk.Server;

/// <summary>What all lines have in common: each belongs to a player, who can ask whether everything has arrived.</summary>
internal abstract class LineHub<TEvents> : Hub<TEvents>
    where TEvents : class, ILineEvents
{
    protected Line Line => Line.Of(Context);

    protected LineOwner Owner => Line.Owner;

    public override Task OnConnectedAsync()
    {
        Line.Opened(Context);
        return Task.CompletedTask;
    }

    public Task Ask(int question) => Clients.Caller.Answered(question);
}
