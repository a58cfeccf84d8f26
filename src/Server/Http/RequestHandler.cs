using System.Net.Mime;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Caching.Memory;

namespace SpiltInk.Server;

/// <summary>Takes every request in, and answers each in the server's own form whatever happens.</summary>
internal sealed class RequestHandler(GameServer server)
{
    static readonly MemoryCacheEntryOptions WhileInUse = new() { SlidingExpiration = TimeSpan.FromMinutes(10) };

    readonly Sessions sessions = new(server.Options);

    /// <summary>The accounts of the latest tokens.</summary>
    readonly MemoryCache accounts = new(new MemoryCacheOptions());

    /// <summary>The disk takes nothing at present. The log says so once, for it may lie on the same disk, and all games ask again and again.</summary>
    volatile bool isDiskFull;

    public Task Handle(HttpContext http, ApiPath path) => Guard(http, async () => await Send(http, StatusCodes.Status200OK, await Answer(http, path)));

    public Task HandleFile(HttpContext http, string name) => Guard(http, async () => Refusal.Unless(await server.Assets.Send(http, name), "no such file"));

    /// <summary>Who may play on the account has to be looked up again.</summary>
    public void ForgetAccess(string account) => sessions.Find(account)?.Admitted = null;

    async Task Guard(HttpContext http, Func<Task> answer)
    {
        try
        {
            await answer();
        }
        catch (Exception error) when (!http.Response.HasStarted)
        {
            await SendError(http, error);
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
    async Task SendError(HttpContext http, Exception error)
    {
        if (error is not Refusal refusal)
        {
            var isOfDisk = IsOfDisk(error);
            if (!isOfDisk || !isDiskFull)
            {
                isDiskFull |= isOfDisk;
                server.Options.Log($"{http.Request.Path}: {error}");
            }

            // What a full disk hasn't taken never happened: the game asks again until there is room.
            refusal = new Refusal(isOfDisk ? eErrorCode.TOO_FAST : eErrorCode.DEFAULT_INTERNAL_ERROR, "server error");
        }

        await Send(http, Refusal.Status, RecordJson.Write(new SvError { status = Refusal.Status, code = refusal.Code, message = refusal.Message }));
    }

    static bool IsOfDisk(Exception error) =>
        error is SqliteException { SqliteErrorCode: SQLitePCL.raw.SQLITE_FULL or SQLitePCL.raw.SQLITE_IOERR or SQLitePCL.raw.SQLITE_READONLY or SQLitePCL.raw.SQLITE_CANTOPEN };

    async Task<byte[]> Answer(HttpContext http, ApiPath path)
    {
        var headers = http.Request.Headers;
        if (path.Audience is Audience.Games or Audience.Players)
        {
            GameHeaders.Check(headers, server.IsMaintenance);
        }

        var caller = new Caller(headers[GameHeaders.Device].ToString(), Place: Place.Of(http.Connection.RemoteIpAddress));
        if (path.Audience is Audience.Anybody or Audience.Games)
        {
            return await Answer(path, await ReadBody(path, http.Request), caller);
        }

        caller = await Recognise(path, caller, headers[GameHeaders.Token].ToString());
        var session = caller.Session!;
        Refusal.Unless(session.Rate.Take(), eErrorCode.TOO_FAST, "too many requests");
        var asked = await ReadBody(path, http.Request);
        await session.Turn.WaitAsync();
        try
        {
            return await Answer(path, asked, caller);
        }
        finally
        {
            session.Turn.Release();
        }
    }

    /// <summary>Finds out whose token it is. Whether it still holds is looked at when the request is answered.</summary>
    async Task<Caller> Recognise(ApiPath path, Caller caller, string token)
    {
        if (!accounts.TryGetValue(token, out string? account))
        {
            using var work = await server.Database.Begin();
            account = accounts.Set(token, Check(work, path, caller.Device, token), WhileInUse);
        }

        return caller with { Token = token, Account = account!, Session = sessions.Of(account!) };
    }

    static string Check(Transaction work, ApiPath path, string device, string token) =>
        path.Audience == Audience.Players ? Players.Check(work, device, token) : Tokens.Check(work, token);

    static void Admit(Transaction work, ApiPath path, Caller caller, Session session)
    {
        if (path.Audience != Audience.Players)
        {
            Tokens.Check(work, caller.Token);
        }
        else if (session.Admitted != (caller.Token, caller.Device))
        {
            Players.Check(work, caller.Device, caller.Token);
            session.Admitted = (caller.Token, caller.Device);
        }
    }

    static async Task<Asked> ReadBody(ApiPath path, HttpRequest request)
    {
        if (path.Method != HttpMethods.Post)
        {
            return new Asked(request, null, MarkOf(path, request, []));
        }

        Refusal.Unless(request.HasJsonContentType(), "the body is not JSON");
        try
        {
            using var stream = new MemoryStream();
            await request.Body.CopyToAsync(stream);
            var body = stream.ToArray();
            return new Asked(request, path.Read(body), MarkOf(path, request, body));
        }
        catch (Exception error) when (error is RecordFormatException or IOException or OperationCanceledException)
        {
            // It is too long, was cut off, also by the server's end, or holds something else than the record.
            throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "unreadable body");
        }
    }

    static RequestMark? MarkOf(ApiPath path, HttpRequest request, byte[] body) =>
        path.Effect == Effect.Once ? RequestMark.Of(request, body) : null;

    /// <summary>Runs the path in a transaction of its own and keeps what it changed.</summary>
    async Task<byte[]> Answer(ApiPath path, Asked asked, Caller caller)
    {
        using var work = await server.Database.Begin();
        if (caller.Session != null)
        {
            // Another device may have logged in since the request began, or the account be gone.
            Admit(work, path, caller, caller.Session);
        }

        var route = asked.Request.RouteValues;
        if (path.Audience != Audience.Players)
        {
            var answer = path.Answer(new Call(server, work, server.Now, caller, route), asked.Body);
            work.Commit();
            return RecordJson.Write(answer);
        }

        var stored = Players.Get(work, caller.Account);
        var call = new PlayerCall(server, work, server.Now, caller, stored.State, route);
        var reply = asked.Mark is { } mark ? AnswerOnce(path, call, asked.Body, mark) : path.Answer(call, asked.Body);
        path.Renew?.Invoke(call, asked.Body, reply);
        var json = reply as byte[] ?? RecordJson.Write(RecordsOfNow.Add(reply, call.Player));
        if (path.Effect != Effect.Read)
        {
            stored.Keep(work);
        }

        work.Commit();
        isDiskFull &= path.Effect == Effect.Read;
        return json;
    }

    /// <summary>Does what is asked, or finds the reply that it got when it was done.</summary>
    static object AnswerOnce(ApiPath path, PlayerCall call, object? body, RequestMark mark)
    {
        if (AnsweredRequests.Find(call.Work, call.Player.Id, mark) is { } known)
        {
            return path.Recall(known)!;
        }

        if (mark.IsLate)
        {
            AnsweredRequests.RefuseForGood(call.Work, call.Player.Id, mark);
        }

        var reply = path.Answer(call, body);
        AnsweredRequests.Keep(call.Work, call.Player.Id, mark, RecordJson.Write(reply));
        return reply;
    }

    /// <summary>A request whose body has been read; one that counts once has its mark.</summary>
    sealed record Asked(HttpRequest Request, object? Body, RequestMark? Mark);
}
