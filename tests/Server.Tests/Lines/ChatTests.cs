using System.Diagnostics;
using XemDataFormat;

namespace Server.Tests;

public class ChatTests
{
    [Fact]
    public async Task MessagesReachTheirChannelAndItsSender()
    {
        await using var server = new TestServer();
        var (anna, bert, cleo) = (await Enter(server, "Anna", ChatIds.ChannelStage), await Enter(server, "Bert", ChatIds.ChannelStage), await Enter(server, "Cleo", ChatIds.ChannelStageKo));
        var watch = Stopwatch.StartNew();
        anna.Chat.Say(ChatIds.ChannelStage, "one");
        anna.Chat.Say(ChatIds.ChannelStage, "two");
        Assert.Equal(["Anna: one", "Anna: two"], await anna.Wait("Anna: two"));
        Assert.True(watch.ElapsedMilliseconds > 900);
        Assert.Equal(["Anna: one", "Anna: two"], bert.Hear());
        Assert.Empty(cleo.Hear());

        server.Server.Change(player => player.playUser.playerName = player.playUser.playerName.Replace("Anna", "Enna"));
        bert.Chat.Unsubscribe(ChatIds.ChannelStage);
        bert.Hear();
        anna.Chat.Say(ChatIds.ChannelStage, "three");
        Assert.Equal(["Enna: three"], await anna.Wait("Enna: three"));
        Assert.Empty(bert.Hear());
    }

    /// <summary>A player can't speak as somebody else or fill the others' screens.</summary>
    [Fact]
    public async Task PlayersSayOneLineEachInTheirOwnName()
    {
        await using var server = new TestServer();
        var anna = await Enter(server, "Anna", ChatIds.ChannelStage);
        server.Server.Change(player => player.playUser.peerage = IdPreset.Peerage + 4);
        anna.Chat.Say(ChatIds.ChannelStage, new string('a', cChatMessage.LongestText + 1));
        anna.Chat.Say(ChatIds.ChannelStage, "\r\n \t");
        anna.Chat.Say("elsewhere", "hello");
        anna.Chat.Say(ChatIds.ChannelStage, "hi\n[1] Baron");
        anna.Chat.Say(ChatIds.ChannelStage, new string('a', cChatMessage.LongestText));
        Assert.Equal(2, (await anna.Wait($"Anna: {new string('a', cChatMessage.LongestText)}")).Length);
        var line = (await server.Server.Chat.Latest(ChatIds.ChannelStage, 2))[1];
        Assert.Equal((anna.Id, "hi [1] Baron", IdPreset.Peerage + 4, 1), (line.senderId, line.message.message, line.message.peerageId, line.message.rank));

        for (var i = 0; i < 10; i++)
        {
            Assert.True(anna.Chat.Say(ChatIds.ChannelStage, $"{i}"));
        }

        Assert.False(anna.Chat.Say(ChatIds.ChannelStage, "one too many"));
    }

    /// <summary>One stranger can open hundreds of accounts.</summary>
    [Fact]
    public async Task StrangersCannotDrownTheChat()
    {
        await using var server = new TestServer();
        var anna = await Enter(server, "Anna", ChatIds.ChannelStage);
        Assert.InRange(Enumerable.Range(0, 200).Count(_ => server.Server.Chat.Places.AttemptAcquire("127.0.0.1").IsAcquired), 60, 110);
        anna.Chat.Say(ChatIds.ChannelStage, "one of hundreds");
        Assert.Equal(["Anna: one of hundreds"], await anna.Wait("Anna: one of hundreds"));
    }

    [Fact]
    public async Task ChatComesBackWithItsChannelAndItsLastLines()
    {
        await using var server = new TestServer();
        server.Options.Urls = server.Server.Address;
        var anna = await Enter(server, "Anna", ChatIds.ChannelStage);
        for (var i = 0; i < 205; i++)
        {
            await server.Server.Chat.Say(new ChatLine { channel = ChatIds.ChannelStage, senderName = "Bert", message = new cChatMessage { message = $"{i}" } });
        }

        await server.Server.Announce(new cChatMessage { type = eChatType.Notice, message = "kept by nobody" });
        Assert.Equal(206, anna.Hear().Length);
        await server.Restart();
        await anna.Wait("no chat", "chat");
        anna.Chat.Say(ChatIds.ChannelStage, "back");
        await anna.Wait("Anna: back");

        var lines = Array.Empty<ChatLine>();
        anna.Chat.Fetch(ChatIds.ChannelStage, 1000, found => lines = found);
        anna.Hear();
        Assert.Equal((200, "back", "6"), (lines.Length, lines[0].message.message, lines[^1].message.message));
    }

    /// <summary>As when a laptop wakes up: its line is dead by then, and tries to come back.</summary>
    [Fact]
    public async Task ChatThatComesBackHearsThatAnotherDeviceHasLoggedIn()
    {
        await using var server = new TestServer();
        var address = server.Server.Address;
        var anna = await Enter(server, "Anna", ChatIds.ChannelStage);
        await server.Restart();
        await new GameClient(server.Http, server.Server.Address, "G2") { Token = anna.Game.Token }.IsPlayedElsewhere();
        server.Options.Urls = address;
        await server.Restart();
        await anna.Wait("no chat", "chat refused");
    }

    static async Task<BareClient> Enter(TestServer server, string name, string channel)
    {
        var player = await BareClient.Make(server, name);
        player.Chat.Connect();
        Assert.Equal(["chat"], player.Hear());
        Assert.True(player.Chat.Subscribe(channel));
        player.Hear();
        return player;
    }
}
