using System.IO.Compression;
using XemDataFormat;

namespace Server.Tests;

public class StartTests
{
    [Fact]
    public async Task NewPlayerBeginsWithWhatTheGameNeeds()
    {
        await using var server = new TestServer();
        var info = await new GameClient(server.Http, server.Server.Address, "G1") { GameVersion = "1", OsType = "" }.Get<dGame>(UrlApi.GameVer);
        Assert.True(info is { aosMin: 109, aosMax: 109, isUpdate: false } && info.serverTime == server.Now);

        var player = await server.LogIn();
        var play = await player.Get<dPlayData>(UrlApi.Play);

        var user = play.playUser!;
        Assert.Equal(("", 202001, 1, 0, 310001, 320001, 220001, 31), (user.playerName, user.peerage, user.clearArea, user.clearStage, user.weapon, user.costume, user.skin, user.tutorial));
        Assert.Equal(server.Now, user.lastTime);
        Assert.Equal((100, 0L, 8), (play.playCurrency!.gold, play.playCurrency.diaFree, play.playRecordTotal!.missionLv));
        Assert.Equal(default, play.playAttend!.lastAttend);
        Assert.Equal([1, 2, 3, 4, 5], play.playComradePreset!.Select(preset => preset.order));
        Assert.Equal((201001, 310001, 320001, 330001, 220001),
            (play.playSkill!.Single().skillId, play.playWeapon!.Single().weaponId, play.playCostume!.Single().costumeId, play.playRelic!.Single().relicId, play.playSkin!.Single().skinId));
        Assert.Equal((3, 1, 3, 0), (play.playDgPisa!.join, play.playDgGold!.join, play.playRaid!.join, play.playAd!.gachaAdsWeapon));
        Assert.All(typeof(dPlayData).GetFields(), field => Assert.NotNull(field.GetValue(play)));
    }

    [Fact]
    public async Task StaticTablesArriveWhole()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();

        using var packed = player.Request(HttpMethod.Get, UrlApi.System, null);
        packed.Headers.AcceptEncoding.ParseAdd("gzip");
        using var reply = await server.Http.SendAsync(packed);
        var arrived = await reply.Content.ReadAsByteArrayAsync();
        using var unpacked = new MemoryStream();
        new GZipStream(new MemoryStream(arrived), CompressionMode.Decompress).CopyTo(unpacked);
        Assert.Equal($"{unpacked.Length}", reply.Headers.GetValues(FullLength.Header).Single());
        Assert.InRange(arrived.Length, 1, unpacked.Length / 4);
        var system = RecordJson.Read<dSystemData>(unpacked.ToArray())!;

        // A game on the same machine doesn't wait for packing.
        using var plain = player.Request(HttpMethod.Get, UrlApi.System, null);
        plain.Headers.AcceptEncoding.ParseAdd("identity, gzip, deflate, br");
        using var whole = await server.Http.SendAsync(plain);
        Assert.Equal((unpacked.Length, 0), (whole.Content.Headers.ContentLength, whole.Content.Headers.ContentEncoding.Count));

        Assert.All(typeof(dSystemData).GetFields(), field => Assert.NotNull(field.GetValue(system)));
        Assert.Equal(480, system.sysStage!.Length);
    }

    [Theory]
    [InlineData("Apple", "109", "G1", true, eErrorCode.FORBIDDEN_OS)]
    [InlineData("Google", "new", "G1", true, eErrorCode.FORBIDDEN_GAME_VERSION_FORMAT)]
    [InlineData("Google", "108", "G1", true, eErrorCode.FORBIDDEN_GAME_VERSION)]
    [InlineData("Google", "109", "G1", false, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN)]
    [InlineData("Google", "109", "G2", true, eErrorCode.MULTI_CONNECTION)]
    public async Task ForeignCallersAreTurnedAway(string system, string version, string device, bool hasToken, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var other = new GameClient(server.Http, server.Server.Address, device) { OsType = system, GameVersion = version, Token = hasToken ? player.Token : player.Token[..^1] + "?" };

        var refused = await Assert.ThrowsAsync<RefusedException>(() => other.Get<dTime>(UrlApi.GetTime));

        Assert.Equal((402, 402, code), (refused.HttpStatus, refused.Error.status, refused.Error.code));
    }
}
