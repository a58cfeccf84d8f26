using System.Net.Mime;

namespace SpiltInk.Server;

/// <summary>Takes every request in, and answers each in the server's own form whatever happens.</summary>
internal sealed class RequestHandler(GameServer server, GameApi api)
{
    /// <summary>Seconds' worth of requests that may come at once.</summary>
    const double Burst = 5;

    readonly Sessions sessions = new(() => new RequestRate(server.Options.Clock, server.Options.RequestsPerSecond, server.Options.RequestsPerSecond * Burst));

    public async Task Handle(HttpContext http)
    {
        var path = http.Request.Path.Value ?? "";
        try
        {
            if (path.StartsWith(AssetFiles.Root, StringComparison.Ordinal))
            {
                Refusal.Unless(await server.Assets.Send(http, path[AssetFiles.Root.Length..]), "no such file");
            }
            else
            {
                await Send(http, StatusCodes.Status200OK, await Answer(http, path));
            }
        }
        catch (Exception error) when (!http.Response.HasStarted)
        {
            await SendError(http, path, error);
        }
        catch (Exception)
        {
            // Half a reply is on its way: a connection that breaks is the only way left to say that it is wrong.
            http.Abort();
        }
    }

    static async Task Send(HttpContext http, int status, byte[] json)
    {
        http.Response.StatusCode = status;
        http.Response.ContentType = MediaTypeNames.Application.Json;
        http.Response.ContentLength = json.Length;
        await http.Response.Body.WriteAsync(json);
    }

    /// <summary>Tells the game the code; what went wrong in the server itself goes to the log.</summary>
    async Task SendError(HttpContext http, string path, Exception error)
    {
        if (error is not Refusal refusal)
        {
            server.Options.Log($"{path}: {error}");
            refusal = new Refusal(eErrorCode.DEFAULT_INTERNAL_ERROR, "server error");
        }

        await Send(http, Refusal.Status, RecordJson.Write(new SvError { status = Refusal.Status, code = refusal.Code, message = refusal.Message }));
    }

    async Task<byte[]> Answer(HttpContext http, string name)
    {
        var path = api.Find(http.Request.Method, name);
        var headers = http.Request.Headers;
        if (path.Audience is Audience.Games or Audience.Players)
        {
            GameHeaders.Check(headers, server.IsMaintenance);
        }

        var caller = new Caller(headers[GameHeaders.Device].ToString());
        if (path.Audience is Audience.Anybody or Audience.Games)
        {
            return await Answer(path, await ReadBody(path, http.Request), caller);
        }

        caller = await Recognise(path, caller, headers[GameHeaders.Token].ToString());
        var session = caller.Session!;
        Refusal.Unless(session.Rate.Take(), "too many requests");
        var body = await ReadBody(path, http.Request);
        await session.Turn.WaitAsync();
        try
        {
            session.LastDayChange = name == UrlApi.Attend ? session.LastDayChange : null;
            return await Answer(path, body, caller);
        }
        finally
        {
            session.Turn.Release();
        }
    }

    /// <summary>Finds out whose token it is and whether he may play on this device.</summary>
    async Task<Caller> Recognise(ApiPath path, Caller caller, string token)
    {
        using var work = await server.Database.Begin();
        var account = Tokens.Check(work, token);
        if (path.Audience == Audience.Players)
        {
            Refusal.Unless(!Accounts.IsBanned(work, account), eErrorCode.FORBIDDEN_BAN_USER, "blocked account");
            var device = Players.DeviceOf(work, account);
            Refusal.Unless(device != null, eErrorCode.UNAUTHORIZED_ACCESS_TOKEN, "not logged in");
            Refusal.Unless(device == caller.Device, eErrorCode.MULTI_CONNECTION, "another device logged in");
        }

        return caller with { Token = token, Account = account, Session = sessions.Of(account) };
    }

    static async Task<object?> ReadBody(ApiPath path, HttpRequest request)
    {
        if (path.Method != HttpMethods.Post)
        {
            return null;
        }

        Refusal.Unless(request.HasJsonContentType(), "the body is not JSON");
        try
        {
            using var body = new MemoryStream();
            await request.Body.CopyToAsync(body);
            return path.Read(body.ToArray());
        }
        catch (Exception error) when (error is RecordFormatException or IOException)
        {
            // It is too long, was cut off, or holds something else than the record.
            throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "unreadable body");
        }
    }

    /// <summary>Runs the path in a transaction of its own and keeps what it changed.</summary>
    async Task<byte[]> Answer(ApiPath path, object? body, Caller caller)
    {
        using var work = await server.Database.Begin();
        var stored = path.Audience == Audience.Players ? Players.Get(work, caller.Account) : null;
        var call = stored == null
            ? new Call(server, work, server.Now, caller)
            : new PlayerCall(server, work, server.Now, caller, stored.State);
        var answer = path.Answer(call, body);
        var json = answer as byte[] ?? RecordJson.Write(answer);
        if (stored != null)
        {
            Players.Keep(work, stored);
        }

        work.Commit();
        return json;
    }
}
