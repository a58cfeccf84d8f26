using System.Net.Http.Headers;
using System.Net.Sockets;
using System.Reflection;
using System.Text;
using XemDataFormat;

namespace Server.Tests;

public class FaultTests
{
    static readonly string[] Garbage = ["", "null", "[]", "7", "{\"", "\"text\"", new string('[', 5000)];

    static readonly string Huge = new('9', 200);

    /// <summary>Records in which one value is impossible.</summary>
    static readonly (string path, string body)[] Impossible =
    [
        (UrlApi.SaveGold, """{"_gold":"7a"}"""),
        (UrlApi.SaveGold, """{"_gold":7}"""),
        (UrlApi.SaveGold, """{"_gold":"-5"}"""),
        (UrlApi.SaveGold, $$"""{"_gold":"{{Huge}}"}"""),
        (UrlApi.SaveData, """{"playUser":[]}"""),
        (UrlApi.SaveData, """{"playUser":{"_lastTime":"soon"}}"""),
        (UrlApi.SaveData, """{"playRecordTotal":{"killMonster":-1}}"""),
        (UrlApi.SaveData, $$"""{"playRecordTotal":{"_stageGold":"{{Huge}}"} }"""),
        (UrlApi.NameSave, """{"playerName":"\ud800abc"}"""),
        (UrlApi.NameSave, """{"playerName":"Zoë"}"""),
        (PlatformApi.Link, """{"kind":1,"name":"\ud800","secret":"0123456789abcdef"}"""),
        (UrlApi.SkillRein, """{"id":7}"""),
        (UrlApi.SkillOpen, """{"skillId":1e99}"""),
        (UrlApi.QuestReward, """{"questType":4,"befLevels":[99]}"""),
        (UrlApi.QuestReward, """{"questType":4,"befLevels":[-1]}"""),
        (UrlApi.QuestReward, """{"questType":1,"ids":[410001],"befLevels":[1]}"""),
        (UrlApi.QuestReward, """{"questType":3,"ids":[430001],"befLevels":[-2147483648],"aftLevels":[2147483647],"aftConds":[0]}"""),
        (UrlApi.RankBattlePower, """{"rankType":9}"""),
    ];

    /// <summary>Every path of the game, also with an id behind it.</summary>
    static IEnumerable<string> Paths => typeof(UrlApi).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(path => path.IsLiteral).Select(path => string.Format((string)path.GetValue(null)!, 1)).Distinct();

    /// <summary>The server itself must not stumble: its log stays empty, which is looked at when it ends.</summary>
    [Fact]
    public async Task GarbageIsRefusedOnEveryPath()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var before = RecordJson.WriteText(await player.Get<dPlayData>(UrlApi.Play));

        foreach (var path in Paths)
        {
            foreach (var body in Garbage)
            {
                Assert.NotEqual(eErrorCode.NONE, await Refusal(path, body));
            }
        }

        foreach (var (path, body) in Impossible)
        {
            Assert.NotEqual(eErrorCode.NONE, await Refusal(path, body));
        }

        var text = player.Request(HttpMethod.Post, UrlApi.SaveData, "{}"u8.ToArray());
        text.Content!.Headers.ContentType = new MediaTypeHeaderValue("text/plain");
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Send<pSaveReturn>(text)));
        var tooLong = player.Request(HttpMethod.Post, UrlApi.SaveData, Encoding.UTF8.GetBytes("{}" + new string(' ', 70000)));
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Send<pSaveReturn>(tooLong)));
        Assert.Equal(before, RecordJson.WriteText(await player.Get<dPlayData>(UrlApi.Play)));

        // Letters with accents become bytes that are no UTF-8.
        Task<eErrorCode> Refusal(string path, string body) =>
            Refusals.CodeOf(player.Send<jBody>(player.Request(HttpMethod.Post, path, Encoding.Latin1.GetBytes(body))));
    }

    [Fact]
    public async Task BodyThatIsCutOffChangesNothing()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var place = new Uri(server.Server.Address);
        using (var connection = new TcpClient(place.Host, place.Port))
        {
            var head = $"POST {UrlApi.SaveGold} HTTP/1.1\r\nHost: x\r\nContent-Type: application/json\r\nContent-Length: 50\r\nOS-Type: Google\r\nGame-Version: 109\r\nDevice-ID: G1\r\nAccess-Token: {player.Token}\r\n\r\n";
            var stream = connection.GetStream();
            stream.Write(Encoding.ASCII.GetBytes(head + "{\"_gold\":\"7\"}"));
            connection.Client.Shutdown(SocketShutdown.Send);
            try
            {
                stream.CopyTo(Stream.Null);
            }
            catch (IOException)
            {
                // The server may also answer half a request by breaking the connection.
            }
        }

        Assert.Equal(100, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
    }

    [Fact]
    public async Task RequestsOfOnePlayerAtOncePayOnce()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var claim = new pQuestRewardData { questType = eQuestType.Mission, befLevels = [8], aftGold = 100 };

        var claims = await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => player.Post<pQuestRewardReturn>(UrlApi.QuestReward, claim)));
        await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => player.Get<pAttendReturn>(UrlApi.Attend)));

        Assert.All(claims, reply => Assert.Equal((9, 100L), (reply.missionLevel, reply.playCurrency!.diaFree)));
        Assert.Equal(300L, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.diaFree);
    }

    [Fact]
    public async Task FullDiskRefusesAndLosesNothing()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.Database.Run($"pragma max_page_count = 1");
        var (device, code) = (1, eErrorCode.NONE);
        while (code == eErrorCode.NONE)
        {
            code = await Refusals.Outcome(GameClient.LogIn(server.Http, server.Server.Address, $"G{++device}"));
        }

        // The log tells of it once.
        Assert.Equal((eErrorCode.TOO_FAST, eErrorCode.TOO_FAST), (code, await Refusals.Outcome(server.LogIn($"G{device}"))));
        Assert.Equal(100, (await player.Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
        server.Server.Database.Run($"pragma max_page_count = 1000000");
        await server.LogIn($"G{device}");
        await player.Post<pChangeGoodsReturn>(UrlApi.SaveGold, new pGoldSave { gold = 7 });
        await server.Restart();
        Assert.Equal(7, (await (await server.LogIn()).Get<dPlayData>(UrlApi.Play)).playCurrency!.gold);
        Assert.Contains("full", Assert.Single(server.Errors));
        server.Errors.Clear();
    }

    [Fact]
    public async Task FloodOfRequestsIsHeldBack()
    {
        await using var server = new TestServer(options => options.RequestsPerSecond = 1);
        var player = await server.LogIn();

        var codes = new List<eErrorCode>();
        for (var i = 0; i < 20; i++)
        {
            codes.Add(await Refusals.Outcome(player.Get<dTime>(UrlApi.GetTime)));
        }

        Assert.Equal((eErrorCode.NONE, eErrorCode.TOO_FAST), (codes[0], codes[^1]));
    }
}
