namespace SpiltInk.Server;

/// <summary>Takes what games send on the line of the chat.</summary>
internal sealed class ChatHub(Chat chat, GameServer server) : LineHub<IChatEvents>, IChatCommands
{
    public async Task Rename()
    {
        using var work = await server.Database.Begin();
        Line.Owner = Owner with { Name = Players.Get(work, Owner.Account).State.playUser.playerName };
    }

    public Task Subscribe(string channel) => ChatIds.IsChannel(channel) ? Groups.AddToGroupAsync(Context.ConnectionId, channel) : Task.CompletedTask;

    public Task Unsubscribe(string channel) => Groups.RemoveFromGroupAsync(Context.ConnectionId, channel);

    public async Task Say(string channel, cChatMessage message)
    {
        if (!ChatIds.IsChannel(channel) || !IsPlayers(channel, message))
        {
            return;
        }

        await chat.Turns.Wait(Owner.Player, Context.ConnectionAborted);
        await chat.Say(new ChatLine { channel = channel, senderId = Owner.Player, senderName = Owner.Name, message = message });
    }

    public async Task Fetch(ChatQuery query) =>
        await Clients.Caller.Fetched(new ChatHistory { question = query.question, lines = await chat.Latest(query.channel, query.count) });

    /// <summary>Whether players may send such a message; all others are the operators'.</summary>
    static bool IsPlayers(string channel, cChatMessage message) =>
        message.message.Length is > 0 and <= cChatMessage.LongestText
        && (message.type == eChatType.Message || (message.type == eChatType.PromotePve && channel == ChatIds.ChannelPve));
}
