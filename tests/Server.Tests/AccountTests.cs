/*
 * Plays guests and named sign-ins against a test server of each test's own, and checks who gets
 * which player, token or refusal. A client first gets a token from the platform's login and then
 * opens the game with it; Refusals.CodeOf turns an expected refusal into its code, which is cast
 * where the platform's own codes are meant. One test leaves the server out and drives the limit on
 * tries with a clock of its own.
 */
using System.Net;
using System.Net.Sockets;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class AccountTests
{
    /// <summary>
    /// Shared by the tests, so they build a new SignIn for a variant instead of changing this one.
    /// </summary>
    static readonly SignIn Ann = new() { kind = SignInKind.Google, name = "Ann", secret = "blue door" };

    [Fact]
    public async Task LinkedGuestKeepsHisPlayerOnOtherDevices()
    {
        await using var server = new TestServer();
        var home = await server.LogIn("G1");
        await home.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ostrel"));

        // The name comes back in capitals, which is why another spelling of it, such as "ann",
        // meets the same account further down.
        Assert.Equal("ANN", (await home.Enter<LinkList>(PlatformApi.Link, Ann)).links.Single().name);
        var away = new GameClient(server.Http, server.Server.Address, "G2");
        // Signing in only yields the token; the game login after it is what takes the player over
        // and makes the first device's next call fail with MULTI_CONNECTION.
        away.Token = (await away.Enter<Member>(PlatformApi.Login, Ann)).token;
        await away.Post<pLoginReturn>(UrlApi.Login, new pLoginData(away.Token));

        Assert.Equal("Ostrel", (await away.Get<dPlayData>(UrlApi.Play)).playUser!.playerName);
        Assert.Equal(eErrorCode.MULTI_CONNECTION, await Refusals.CodeOf(home.Get<dTime>(UrlApi.GetTime)));
        // A name belongs to one player at a time, so a third guest can't link it while it is
        // taken.
        Assert.Equal(PlatformCode.LinkRefused, (PlatformCode)await Refusals.CodeOf((await server.LogIn("G3")).Enter<LinkList>(PlatformApi.Link, Ann)));
        Assert.Empty((await away.Post<LinkList>(PlatformApi.Unlink, Ann)).links);
        // The guest sign-in itself can't be unlinked, even when no other link is left.
        Assert.Equal(PlatformCode.LinkRefused, (PlatformCode)await Refusals.CodeOf(away.Post<LinkList>(PlatformApi.Unlink, new SignIn { kind = SignInKind.Guest })));
    }

    /// <summary>Whoever got no answer links the name once more, and may have chosen another password.</summary>
    [Fact]
    public async Task NameThatIsLinkedAgainHasTheLastPassword()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var other = new SignIn { kind = Ann.kind, name = Ann.name, secret = "red door" };
        await player.Enter<LinkList>(PlatformApi.Link, Ann);
        // Linking again replaces the password and adds no second link.
        Assert.Single((await player.Enter<LinkList>(PlatformApi.Link, other)).links);

        Assert.Equal(PlatformCode.WrongSecret, (PlatformCode)await Refusals.CodeOf(player.Enter<Member>(PlatformApi.Login, Ann)));
        player.Token = (await player.Enter<Member>(PlatformApi.Login, other)).token;
        await player.Get<dPlayData>(UrlApi.Play);
    }

    [Fact]
    public async Task StrangersGuessInVainAndDontLockTheOwnerOut()
    {
        await using var server = new TestServer();
        var client = new GameClient(server.Http, server.Server.Address, "G1");
        var account = (await client.Enter<Member>(PlatformApi.Login, Ann)).id;
        // As many logins as the stranger makes below, but with the right password: they must not
        // use up the owner's tries.
        for (var i = 0; i < 12; i++)
        {
            Assert.Equal(account, (await client.Enter<Member>(PlatformApi.Login, Ann)).id);
        }

        // Gives the stranger another loopback address, because the server has to tell him from the
        // owner by where he comes from.
        using var elsewhere = new HttpClient(new SocketsHttpHandler { ConnectCallback = (context, end) => ConnectFrom("127.0.0.2", context.DnsEndPoint, end) });
        var stranger = new GameClient(elsewhere, server.Server.Address, "G2");
        var codes = new List<PlatformCode>();
        for (var i = 0; i < 12; i++)
        {
            codes.Add((PlatformCode)await Refusals.CodeOf(stranger.Enter<Member>(PlatformApi.Login, new SignIn { kind = Ann.kind, name = "ann", secret = $"door {i}" })));
        }

        // Only the first and the last code are fixed; the test leaves open at which try the limit
        // sets in.
        Assert.Equal((PlatformCode.WrongSecret, PlatformCode.TooManyTries), (codes[0], codes[^1]));
        // Past the limit even the right password is refused, so the answer doesn't tell a guesser
        // that he has hit it. The owner still gets in from his own address.
        Assert.Equal(PlatformCode.TooManyTries, (PlatformCode)await Refusals.CodeOf(stranger.Enter<Member>(PlatformApi.Login, Ann)));
        Assert.Equal(account, (await client.Enter<Member>(PlatformApi.Login, Ann)).id);
    }

    [Fact]
    public async Task UnknownNameOpensNoAccountThatMustExist()
    {
        await using var server = new TestServer();
        var client = new GameClient(server.Http, server.Server.Address, "G1");
        var careful = new SignIn { kind = Ann.kind, name = Ann.name, secret = Ann.secret, mustExist = true };
        // With mustExist a mistyped name is refused; without it, the same login opens a new
        // account.
        Assert.Equal(PlatformCode.UnknownName, (PlatformCode)await Refusals.CodeOf(client.Enter<Member>(PlatformApi.Login, careful)));
        var account = (await client.Enter<Member>(PlatformApi.Login, Ann)).id;
        Assert.Equal(account, (await client.Enter<Member>(PlatformApi.Login, careful)).id);
    }

    [Fact]
    public void TriesWithManyNamesDontFreeOne()
    {
        var now = DateTime.UnixEpoch;
        // The lambda reads the local variable now, so setting it moves the clock. One try at once
        // and 0.2 a second mean that a used try is back after 1 / 0.2 = 5 seconds.
        var tries = new TryRates(() => new RequestRate(() => now, perSecond: 0.2, atOnce: 1));

        Assert.True(tries.Take("ann"));
        // A flood of other names must not push out the memory that "ann" has used her try.
        Assert.All(Enumerable.Range(0, 30_000), i => Assert.True(tries.Take($"{i}")));
        Assert.False(tries.Take("ann"));
        now = now.AddSeconds(5);
        Assert.All(Enumerable.Range(0, 30_000), i => Assert.True(tries.Take($"new {i}")));
        Assert.True(tries.Take("ann"));
        Assert.False(tries.Take("ann"));
    }

    [Fact]
    public async Task LogoutEndsTheTokenAndDeletionEverything()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        // A second client with the same token shows that the server itself ends it, not just the
        // client that logs out.
        var old = new GameClient(server.Http, server.Server.Address, "G1") { Token = player.Token };
        await player.Post<cPlayGoods>(UrlApi.NameSave, new pNameData("Ostrel"));
        await player.Post<jBody>(PlatformApi.Logout, new jBody(""));
        Assert.Equal(eErrorCode.FORBIDDEN_ACCESS_TOKEN, await Refusals.CodeOf(old.Get<dTime>(UrlApi.GetTime)));

        player = await server.LogIn();
        Assert.Equal("Ostrel", (await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerName);
        // Leaves a row in purchase_attempt, so that the count after the deletion proves something.
        // The server is fresh, so no other player's rows can disturb it.
        await player.Post<pIapTryReturn>(UrlApi.ShopTry, new pIapTryData { shopId = IdPreset.Shop + 2 });
        await player.Post<jBody>(PlatformApi.Delete, new jBody(""));
        using (var work = await server.Server.Database.Begin())
        {
            Assert.Equal(0, work.Number($"select count(*) from purchase_attempt"));
        }

        Assert.Equal(eErrorCode.UNAUTHORIZED_ACCESS_TOKEN, await Refusals.CodeOf(player.Get<dTime>(UrlApi.GetTime)));

        player = await server.LogIn();
        // The same guest now gets a new player without a name, and the old name is free again.
        Assert.Equal("", (await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerName);
        await player.Post<jBody>(UrlApi.NameCheck, new pNameData("Ostrel"));
    }

    static async ValueTask<Stream> ConnectFrom(string address, DnsEndPoint server, CancellationToken end)
    {
        var socket = new Socket(SocketType.Stream, ProtocolType.Tcp);
        // Port 0 lets the system choose a free port; only the address matters. The stream owns the
        // socket, so closing the stream closes it too.
        socket.Bind(new IPEndPoint(IPAddress.Parse(address), 0));
        await socket.ConnectAsync(server, end);
        return new NetworkStream(socket, ownsSocket: true);
    }
}
