using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Routing;

namespace SpiltInk.Server;

/// <summary>The paths of the server, added by one class for each family of them.</summary>
internal sealed class GameApi
{
    /// <summary>Stands for every path that is not open. Who asks for it is checked all the same.</summary>
    static readonly ApiPath Closed = new("", "/{**path}", Audience.Players, Effect.Read)
    {
        Answer = (_, _) => throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "the path is closed"),
    };

    readonly List<ApiPath> paths = [];

    public GameApi()
    {
        AccountPaths.Add(this);
        StorePaths.Add(this);
        StartPaths.Add(this);
        NamePaths.Add(this);
        SavePaths.Add(this);
        DayPaths.Add(this);
        StagePaths.Add(this);
        SkillPaths.Add(this);
        WornPaths.Add(this);
        GearPaths.Add(this);
        ComradePaths.Add(this);
        MusclePaths.Add(this);
        RelicPaths.Add(this);
        DrawPaths.Add(this);
        QuestPaths.Add(this);
        DungeonPaths.Add(this);
        ThemePaths.Add(this);
        PassPaths.Add(this);
        ShopPaths.Add(this);
        MailPaths.Add(this);
        TestPaths.Add(this);
        RankingPaths.Add(this);
        DuelPaths.Add(this);
        RaidPaths.Add(this);
        BridgePaths.Add(this);
    }

    public IReadOnlyList<ApiPath> Paths => paths;

    /// <summary>Has the web framework lead each request to its path.</summary>
    public void Map(IEndpointRouteBuilder web, Func<HttpContext, ApiPath, Task> handle)
    {
        foreach (var path in paths)
        {
            web.MapMethods(path.Pattern, [path.Method], http => handle(http, path));
        }

        web.Map(Closed.Pattern, http => handle(http, Closed));
    }

    /// <summary>Adds a path that players read.</summary>
    public void Read(string path, Func<PlayerCall, object> answer) =>
        Get(path, Effect.Read, answer);

    /// <summary>Adds a path that players read with a record that says what they want to see.</summary>
    public void Read<TBody>(string path, Func<PlayerCall, TBody, object> answer)
        where TBody : class =>
        Post(path, Effect.Read, answer);

    /// <summary>Adds a path that may be done again: it finds nothing left to do then.</summary>
    public void Again(string path, Func<PlayerCall, object> answer) =>
        Get(path, Effect.Again, answer);

    /// <summary>Adds a path that may be done again: its record says how things shall be.</summary>
    public void Again<TBody>(string path, Func<PlayerCall, TBody, object> answer)
        where TBody : class =>
        Post(path, Effect.Again, answer);

    /// <summary>
    /// Adds a path that charges, grants or draws. The reply of <paramref name="answer"/> is kept for a second arrival;
    /// <paramref name="renew"/> writes into it what the player's records don't hold under the same name.
    /// </summary>
    public void Once<TReply>(string path, Func<PlayerCall, TReply> answer, Action<PlayerCall, TReply>? renew = null)
        where TReply : class =>
        paths.Add(new ApiPath(HttpMethods.Get, path, Audience.Players, Effect.Once)
        {
            Answer = (call, _) => answer((PlayerCall)call),
            Recall = reply => RecordJson.Read<TReply>(reply),
            Renew = (call, _, reply) => renew?.Invoke((PlayerCall)call, (TReply)reply),
        });

    /// <summary>Adds a path that charges, grants or draws as a record asks for.</summary>
    public void Once<TBody, TReply>(string path, Func<PlayerCall, TBody, TReply> answer, Action<PlayerCall, TBody, TReply>? renew = null)
        where TBody : class
        where TReply : class =>
        paths.Add(new ApiPath(HttpMethods.Post, path, Audience.Players, Effect.Once)
        {
            Read = Record<TBody>,
            Answer = (call, body) => answer((PlayerCall)call, (TBody)body!),
            Recall = reply => RecordJson.Read<TReply>(reply),
            Renew = (call, body, reply) => renew?.Invoke((PlayerCall)call, (TBody)body!, (TReply)reply),
        });

    /// <summary>Adds a path that is read before there is a player.</summary>
    public void Get(string path, Audience audience, Func<Call, object> answer) =>
        paths.Add(new ApiPath(HttpMethods.Get, path, audience, Effect.Read) { Answer = (call, _) => answer(call) });

    /// <summary>Adds a path that is asked with a record before there is a player.</summary>
    public void Post<TBody>(string path, Audience audience, Func<Call, TBody, object> answer)
        where TBody : class =>
        paths.Add(new ApiPath(HttpMethods.Post, path, audience, Effect.Again)
        {
            Read = Record<TBody>,
            Answer = (call, body) => answer(call, (TBody)body!),
        });

    void Get(string path, Effect effect, Func<PlayerCall, object> answer) =>
        paths.Add(new ApiPath(HttpMethods.Get, path, Audience.Players, effect) { Answer = (call, _) => answer((PlayerCall)call) });

    void Post<TBody>(string path, Effect effect, Func<PlayerCall, TBody, object> answer)
        where TBody : class =>
        paths.Add(new ApiPath(HttpMethods.Post, path, Audience.Players, effect)
        {
            Read = Record<TBody>,
            Answer = (call, body) => answer((PlayerCall)call, (TBody)body!),
        });

    static TBody Record<TBody>(byte[] body)
        where TBody : class =>
        RecordJson.Read<TBody>(body) ?? throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "no body");
}
