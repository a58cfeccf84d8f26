using Microsoft.AspNetCore.SignalR;

namespace SpiltInk.Server;

/// <summary>Takes what games send on the line of the chat.</summary>
internal sealed class ChatHub(Chat chat, GameServer server) : LineHub<IChatEvents>, IChatCommands
{
    public Task Subscribe(string channel) => ChatIds.IsChannel(channel) ? Groups.AddToGroupAsync(Context.ConnectionId, channel) : Task.CompletedTask;

    public Task Unsubscribe(string channel) => Groups.RemoveFromGroupAsync(Context.ConnectionId, channel);

    public async Task Say(string channel, string text)
    {
        if (!ChatIds.IsChannel(channel) || Speaker.LineOf(text) is not { } line)
        {
            return;
        }

        await chat.Turns.Wait(Owner.Player, Context.ConnectionAborted);
        using var turn = await chat.Places.AcquireAsync(Line.Place, cancellationToken: Context.ConnectionAborted);
        if (!turn.IsAcquired)
        {
            // Nothing gets lost: a game says again what has failed.
            throw new HubException("too many lines from one place");
        }

        using var work = await server.Database.Begin();
        var speaker = Speaker.Of(work, Players.Get(work, Owner.Account).State.playUser);
        chat.Say(work, speaker.Say(channel, new cChatMessage { message = line }));
        work.Commit();
    }

    public async Task Fetch(ChatQuery query) =>
        await Clients.Caller.Fetched(new ChatHistory { question = query.question, lines = await chat.Latest(query.channel, query.count) });
}
