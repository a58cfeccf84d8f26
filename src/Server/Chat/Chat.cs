using System.Threading.RateLimiting;
using Microsoft.AspNetCore.SignalR;

namespace SpiltInk.Server;

/// <summary>The channels of the chat and their last lines, which outlast a restart.</summary>
internal sealed class Chat(IHubContext<ChatHub, IChatEvents> hub, GameServer server) : IDisposable
{
    const int MostLines = 200;

    public ChatTurns Turns { get; } = new();

    /// <summary>
    /// Lines from one place: once there are too many, they wait in turn. A school may stand behind it, where a whole class
    /// says hello, or a stranger with hundreds of accounts.
    /// </summary>
    public PartitionedRateLimiter<string> Places { get; } = PartitionedRateLimiter.Create<string, string>(place => RateLimitPartition.GetTokenBucketLimiter(place, _ => new()
    {
        TokenLimit = 100,
        TokensPerPeriod = 1,
        ReplenishmentPeriod = TimeSpan.FromSeconds(0.2),
        QueueLimit = 1000,
    }));

    public async Task Say(ChatLine line)
    {
        using var work = await server.Database.Begin();
        Say(work, line);
        work.Commit();
    }

    public void Dispose() => Places.Dispose();

    /// <summary>Tells the line to everybody in its channel. All hear the lines in the order in which they are kept.</summary>
    public void Say(Transaction work, ChatLine line)
    {
        if (line.message.type is not (eChatType.Notice or eChatType.Execute))
        {
            work.Run($"insert into chat_line (channel, sender, line) values ({line.channel}, {line.senderId}, {RecordJson.Write(line)})");
            work.Run($"delete from chat_line where channel = {line.channel} and id <= (select id from chat_line where channel = {line.channel} order by id desc limit 1 offset {MostLines})");
        }

        _ = hub.Clients.Group(line.channel).Said(line);
    }

    public async Task<ChatLine[]> Latest(string channel, int count)
    {
        using var work = await server.Database.Begin();
        return [.. work.All(
            $"select line from chat_line where channel = {channel} order by id desc limit {Math.Clamp(count, 0, MostLines)}",
            row => RecordJson.Read<ChatLine>(row.GetFieldValue<byte[]>(0))!)];
    }
}
