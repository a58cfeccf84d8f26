using System.Net.Http.Headers;
using System.Numerics;
using XemDataFormat;

namespace Server.Tests;

/// <summary>A refusal as the game sees it.</summary>
public sealed class RefusedException(int httpStatus, SvError error) : Exception($"{error.code}: {error.message}")
{
    public int HttpStatus { get; } = httpStatus;

    public SvError Error { get; } = error;
}

/// <summary>Speaks to the server as the game does, from one device.</summary>
public sealed class GameClient(HttpClient http, string address, string device)
{
    public string Token { get; set; } = "";

    public string OsType { get; set; } = "Google";

    public string GameVersion { get; set; } = "109";

    /// <summary>Signs in as the device's guest and logs in to the game.</summary>
    public static async Task<GameClient> LogIn(HttpClient http, string address, string device)
    {
        var client = new GameClient(http, address, device);
        var member = await client.Post<Member>(PlatformApi.Login, new SignIn { kind = SignInKind.Guest, name = device, secret = $"the long secret of {device}" });
        client.Token = member.token;
        await client.Post<pLoginReturn>(UrlApi.Login, new pLoginData(member.token));
        return client;
    }

    /// <summary>Logs in to the game, and hears whether another device has saved since.</summary>
    public async Task<bool> IsPlayedElsewhere() => (await Post<pLoginReturn>(UrlApi.Login, new pLoginData(Token))).isPlayedElsewhere;

    /// <summary>Saves the player as he is, with other gold and some more kills.</summary>
    public async Task SaveGold(BigInteger gold, int kills = 0)
    {
        var play = await Get<dPlayData>(UrlApi.Play);
        play.playUser!.lastTime = (await Get<dTime>(UrlApi.GetTime)).serverTime;
        play.playCurrency!.gold = gold;
        play.playRecordTotal!.killMonster += kills;
        await Post<pSaveReturn>(UrlApi.SaveData, new pSaveData { playUser = play.playUser, playCurrency = play.playCurrency, playRecordTotal = play.playRecordTotal });
    }

    /// <summary>The same player on another server, or on the same one after a restart.</summary>
    public GameClient At(string other) => new(http, other, device) { Token = Token };

    /// <summary>Sends a way in with a typed secret, to log in or to link it.</summary>
    public async Task<T> Enter<T>(string path, SignIn way)
        where T : class
    {
        var salt = await Post<SignInSalt>(PlatformApi.Salt, new SignIn { kind = way.kind, name = way.name });
        return await Post<T>(path, new SignIn { kind = way.kind, name = way.name, secret = salt.Stretch(way.secret), mustExist = way.mustExist });
    }

    /// <summary>Asks for something new, or again with the key of an earlier request.</summary>
    public Task<T> Get<T>(string path, string? key = null)
        where T : class => Send<T>(Request(HttpMethod.Get, path, null, key));

    public Task<T> Post<T>(string path, object body, string? key = null)
        where T : class => Send<T>(Request(HttpMethod.Post, path, RecordJson.Write(body), key));

    /// <summary>Asks whether an earlier request was done, and keeps it from being done from now on.</summary>
    public Task<T> PostLate<T>(string path, object body, string key)
        where T : class
    {
        var request = Request(HttpMethod.Post, path, RecordJson.Write(body), key);
        request.Headers.Add(RequestKey.LateHeader, "1");
        return Send<T>(request);
    }

    /// <summary>A request with the headers of the game.</summary>
    public HttpRequestMessage Request(HttpMethod method, string path, byte[]? body, string? key = null)
    {
        var request = new HttpRequestMessage(method, address + path);
        if (body != null)
        {
            request.Content = new ByteArrayContent(body);
            request.Content.Headers.ContentType = new MediaTypeHeaderValue("application/json");
        }

        request.Headers.Add("OS-Type", OsType);
        request.Headers.Add("Game-Version", GameVersion);
        request.Headers.Add("Device-ID", device);
        request.Headers.Add("Access-Token", Token);
        request.Headers.Add(RequestKey.Header, key ?? RequestKey.New());
        return request;
    }

    public async Task<T> Send<T>(HttpRequestMessage request)
        where T : class
    {
        using var reply = await http.SendAsync(request);
        var body = await reply.Content.ReadAsByteArrayAsync();
        return reply.IsSuccessStatusCode
            ? RecordJson.Read<T>(body)!
            : throw new RefusedException((int)reply.StatusCode, RecordJson.Read<SvError>(body)!);
    }
}
