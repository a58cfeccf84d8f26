using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Text;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

/// <summary>What anybody can do to a server that he reaches.</summary>
public class StrangerTests
{
    const int OpenFiles = 400;
    const eErrorCode TooMany = (eErrorCode)PlatformCode.TooManyTries;

    /// <summary>Those who play go on, and the others get in once there is room.</summary>
    [Fact]
    public async Task MoreConnectionsThanOpenFilesHarmNobody()
    {
        var folder = Directory.CreateTempSubdirectory("crowd").FullName;
        using var process = Start(folder, OpenFiles);
        try
        {
            var address = new Uri((await process.StandardOutput.ReadLineAsync())!.Split(' ')[^1]);
            using var http = new HttpClient();
            var player = await GameClient.LogIn(http, address.OriginalString, "G1");
            var crowd = Enumerable.Range(0, OpenFiles).Select(_ => new TcpClient(address.Host, address.Port)).ToArray();
            await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 });

            Array.ForEach(crowd, stranger => stranger.Dispose());
            using var later = new HttpClient();
            var end = Stopwatch.StartNew();
            var refusal = await TryLogIn(later);
            while (refusal != null && end.Elapsed < TimeSpan.FromSeconds(10))
            {
                await Task.Delay(50);
                refusal = await TryLogIn(later);
            }

            Assert.True(refusal == null, $"{refusal}");
            Assert.False(process.HasExited);

            Task<Exception?> TryLogIn(HttpClient http) => Record.ExceptionAsync(() => GameClient.LogIn(http, address.OriginalString, "G2"));
        }
        finally
        {
            process.Kill();
            await process.WaitForExitAsync();
            Directory.Delete(folder, true);
        }
    }

    /// <summary>A request can take its time on the way; what happened since then counts.</summary>
    [Fact]
    public async Task RequestsThatArriveTooLateChangeNothing()
    {
        await using var server = new TestServer();
        var home = await server.LogIn();
        var ann = new SignIn { kind = SignInKind.Google, name = "ann", secret = "blue door" };
        await home.Enter<LinkList>(PlatformApi.Link, ann);
        using var late = new HalfRequest(server, home.Token, UrlApi.SaveGold, """{"_gold":"7"}""");
        var away = new GameClient(server.Http, server.Server.Address, "G2");
        away.Token = (await away.Enter<Member>(PlatformApi.Login, ann)).token;
        await away.Post<pLoginReturn>(UrlApi.Login, new pLoginData(away.Token));
        Assert.Contains($"{(int)eErrorCode.MULTI_CONNECTION}", await late.Finish());
        Assert.Equal(100, (await away.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);

        var bob = new SignIn { kind = SignInKind.Google, name = "bob", secret = new string('A', SignInSalt.Characters) };
        using var link = new HalfRequest(server, home.Token, PlatformApi.Link, RecordJson.WriteText(bob));
        await away.Post<jBody>(PlatformApi.Delete, new jBody(""));
        Assert.Contains($"{(int)eErrorCode.UNAUTHORIZED_ACCESS_TOKEN}", await link.Finish());
        bob.mustExist = true;
        Assert.Equal(PlatformCode.UnknownName, (PlatformCode)await Refusals.CodeOf(away.Enter<Member>(PlatformApi.Login, bob)));
    }

    [Fact]
    public async Task OneGuestCannotFillTheDisk()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await LogInOn(new string('G', 65)));
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = "qz_110012", attemptId = new string('7', 65) })));

        var codes = new List<eErrorCode>();
        for (var i = 0; i < 40; i++)
        {
            codes.Add(await LogInOn($"H{i}"));
        }

        Assert.Equal((eErrorCode.NONE, TooMany), (codes[0], codes[^1]));
        for (var i = 0; i < 120; i++)
        {
            // Who plays on one device stays in while he signs in on another.
            server.Now = server.Now.AddMinutes(1);
            var next = await server.LogIn();
            await player.Get<dTime>(UrlApi.GetTime);
            player = next;
        }

        using var work = await server.Server.Database.Begin();
        Assert.Equal(1, work.Number($"select count(*) from device"));
        Assert.InRange(work.Number($"select count(*) from token"), 1, 100);

        Task<eErrorCode> LogInOn(string device) =>
            Refusals.Outcome(new GameClient(server.Http, server.Server.Address, device).Post<pLoginReturn>(UrlApi.Login, new pLoginData(player.Token)));
    }

    /// <summary>All that the shop has can be bought on one evening, but nobody's box grows without end.</summary>
    [Fact]
    public async Task OneAccountCannotOrderForEver()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        for (var i = 0; i < 100; i++)
        {
            Assert.Equal(eErrorCode.NONE, await Order($"{i}"));
        }

        Assert.Equal((TooMany, eErrorCode.NONE), (await Order("new"), await Order("0")));
        server.Now = server.Now.AddMinutes(1);
        Assert.Equal((eErrorCode.NONE, TooMany), (await Order("new"), await Order("newer")));

        // Each brings two letters, and the game hands in none of them.
        for (var i = 101; i < 250; i++)
        {
            server.Now = server.Now.AddMinutes(1);
            Assert.Equal(eErrorCode.NONE, await Order($"{i}"));
        }

        server.Now = server.Now.AddMinutes(5);
        Assert.Equal((TooMany, eErrorCode.NONE), (await Order("newer"), await Order("0")));
        await player.Post<pSaveReturn>(UrlApi.SaveData, new pSaveData());
        await player.Post<pMailGetReturn>(UrlApi.MailGetAll, new pMailGetData());
        Assert.Equal(eErrorCode.NONE, await Order("newer"));

        Task<eErrorCode> Order(string attempt) =>
            Refusals.Outcome(player.Post<StoreReceipt>(PlatformApi.Order, new StoreOrder { productId = "qz_110002", attemptId = attempt }));
    }

    [Fact]
    public async Task OneAccountCannotTakeAnyNumberOfNames()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        for (var i = 1; i < 100; i++)
        {
            Assert.Equal(eErrorCode.NONE, await Link(player, i));
        }

        Assert.Equal((TooMany, eErrorCode.NONE), (await Link(player, 100), await Link(player, 99)));
        Assert.Equal(eErrorCode.NONE, await Link(await server.LogIn("G2"), 100));

        static Task<eErrorCode> Link(GameClient player, int name) => Refusals.Outcome(player.Post<LinkList>(
            PlatformApi.Link, new SignIn { kind = SignInKind.Google, name = $"ann {name}", secret = new string('A', SignInSalt.Characters) }));
    }

    /// <summary>Thousands at once would keep all others waiting. Whoever has no name can't be blocked, so nobody hears him.</summary>
    [Fact]
    public async Task OneAccountCannotOpenAnyNumberOfLines()
    {
        await using var server = new TestServer();
        var (player, other) = (await server.LogIn(), await server.LogIn("G2"));
        Assert.False(await IsLetIn(other));
        server.Server.Change(player => player.playUser.playerName = "Anna");
        for (var i = 0; i < 20; i++)
        {
            Assert.True(await IsLetIn(player));
        }

        Assert.False(await IsLetIn(player));
        Assert.True(await IsLetIn(other));
        server.Now = server.Now.AddSeconds(1);
        Assert.True(await IsLetIn(player));

        // It isn't the request of a line, but nobody looks at that before.
        async Task<bool> IsLetIn(GameClient player)
        {
            using var answer = await server.Http.SendAsync(player.Request(HttpMethod.Get, LineApi.Chat, null));
            return answer.StatusCode != HttpStatusCode.PaymentRequired;
        }
    }

    /// <summary>A school may stand behind one address: its pupils get in one by one.</summary>
    [Fact]
    public async Task OnePlaceCannotOpenAnyNumberOfAccounts()
    {
        await using var server = new TestServer();
        for (var i = 0; i < server.Options.NewAccountsAtOnce; i++)
        {
            Assert.Equal(eErrorCode.NONE, await SignIn(i));
        }

        Assert.Equal(TooMany, await SignIn(300));
        Assert.Equal(eErrorCode.NONE, await SignIn(299));
        using (var work = await server.Server.Database.Begin())
        {
            Assert.Equal(300, work.Number($"select count(*) from account"));
        }

        server.Now = server.Now.AddMinutes(1);
        Assert.Equal((eErrorCode.NONE, TooMany), (await SignIn(300), await SignIn(301)));

        // A proxy on the same machine says that somebody comes from elsewhere.
        server.Http.DefaultRequestHeaders.Add("X-Forwarded-For", "192.0.2.7");
        Assert.Equal(eErrorCode.NONE, await SignIn(301));

        Task<eErrorCode> SignIn(int guest) => Refusals.Outcome(new GameClient(server.Http, server.Server.Address, "G")
            .Post<Member>(PlatformApi.Login, new SignIn { kind = SignInKind.Guest, name = $"G{guest}", secret = "a secret that is long" }));
    }

    [Fact]
    public async Task HalfARequestDoesntKeepTheServerFromItsEnd()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        using var half = new HalfRequest(server, player.Token, UrlApi.SaveGold, """{"_gold":"7"}""");
        await player.Get<dTime>(UrlApi.GetTime);

        var time = Stopwatch.StartNew();
        await server.Restart();

        Assert.True(time.Elapsed < TimeSpan.FromSeconds(10), $"{time.Elapsed}");
    }

    [Fact]
    public async Task ServerThatNobodyCouldUseDoesntStart()
    {
        await using var server = new TestServer();
        var options = server.Options;
        Refuses($"another server is running with the data in {options.DataFolder}", options);
        var folder = Path.Combine(options.DataFolder, "other");
        Refuses("99999", new ServerOptions { Urls = "http://127.0.0.1:99999", DataFolder = folder, ContentFolder = options.ContentFolder });
        Refuses("no texts", new ServerOptions { DataFolder = folder, ContentFolder = folder });

        static void Refuses(string reason, ServerOptions options) =>
            Assert.Contains(reason, Assert.Throws<IOException>(() => GameServer.Start(options)).Message);
    }

    static Process Start(string folder, int openFiles)
    {
        var command = $"ulimit -n {openFiles}; exec dotnet \"$@\"";
        string[] arguments = ["-c", command, "sh", Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--urls", "http://127.0.0.1:0", "--data", folder, "--content", TestServer.ContentFolder];
        return Process.Start(new ProcessStartInfo("sh", arguments) { RedirectStandardOutput = true })!;
    }

    /// <summary>A request that the server has begun to read, and whose last byte comes later.</summary>
    sealed class HalfRequest : IDisposable
    {
        readonly TcpClient connection;
        readonly byte[] body;

        public HalfRequest(TestServer server, string token, string path, string json)
        {
            var place = new Uri(server.Server.Address);
            connection = new TcpClient(place.Host, place.Port);
            body = Encoding.UTF8.GetBytes(json);
            var head = $"POST {path} HTTP/1.1\r\nHost: x\r\nConnection: close\r\nExpect: 100-continue\r\nContent-Type: application/json\r\nContent-Length: {body.Length}\r\nOS-Type: Google\r\nGame-Version: 109\r\nDevice-ID: G1\r\nAccess-Token: {token}\r\n\r\n";
            connection.GetStream().Write(Encoding.ASCII.GetBytes(head));

            // The server asks for the body once it has looked at who sends it.
            var answer = new byte[100];
            var length = connection.GetStream().Read(answer);
            Assert.StartsWith("HTTP/1.1 100", Encoding.ASCII.GetString(answer, 0, length), StringComparison.Ordinal);
            connection.GetStream().Write(body.AsSpan(0, 1));
        }

        public async Task<string> Finish()
        {
            var stream = connection.GetStream();
            await stream.WriteAsync(body.AsMemory(1));
            return await new StreamReader(stream).ReadToEndAsync();
        }

        public void Dispose() => connection.Dispose();
    }
}
