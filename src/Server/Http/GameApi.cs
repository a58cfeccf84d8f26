namespace SpiltInk.Server;

/// <summary>Who may ask for a path.</summary>
internal enum Audience
{
    /// <summary>Any game, also an old one or during maintenance.</summary>
    Anybody,

    /// <summary>A current game that has not logged in yet.</summary>
    Games,

    /// <summary>Whoever holds a token.</summary>
    Accounts,

    /// <summary>A player who is logged in.</summary>
    Players,
}

/// <summary>
/// A path of the server. The body is read, and all slow work on it done, before the request's transaction begins.
/// The answer is a record, or JSON that is ready to be sent.
/// </summary>
internal sealed record ApiPath(string Method, Audience Audience, Func<byte[], object?> Read, Func<Call, object?, object> Answer);

/// <summary>The paths of the server, added by one class for each family of them.</summary>
internal sealed class GameApi
{
    /// <summary>Stands for every path that is not open. Who asks for it is checked all the same.</summary>
    static readonly ApiPath Closed = new("", Audience.Players, _ => null, (_, _) => throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "the path is closed"));

    readonly Dictionary<string, ApiPath> paths = [];

    public GameApi(SignInKeys keys)
    {
        AccountPaths.Add(this, keys);
        StorePaths.Add(this);
        StartPaths.Add(this);
        NamePaths.Add(this);
        SavePaths.Add(this);
        DayPaths.Add(this);
        StagePaths.Add(this);
        SkillPaths.Add(this);
        QuestPaths.Add(this);
        PassPaths.Add(this);
        RankingPaths.Add(this);
    }

    public ApiPath Find(string method, string path) =>
        paths.GetValueOrDefault(path) is { } found && found.Method == method ? found : Closed;

    /// <summary>Adds a path that players read.</summary>
    public void Get(string path, Func<PlayerCall, object> answer) =>
        Get(path, Audience.Players, call => answer((PlayerCall)call));

    public void Get(string path, Audience audience, Func<Call, object> answer) =>
        paths.Add(path, new ApiPath(HttpMethods.Get, audience, _ => null, (call, _) => answer(call)));

    /// <summary>Adds a path to which players send a record.</summary>
    public void Post<TBody>(string path, Func<PlayerCall, TBody, object> answer)
        where TBody : class =>
        Post<TBody, TBody>(path, Audience.Players, body => body, (call, body) => answer((PlayerCall)call, body));

    /// <summary>Adds a path whose body is worked on before it is answered.</summary>
    public void Post<TBody, TPrepared>(string path, Audience audience, Func<TBody, TPrepared> prepare, Func<Call, TPrepared, object> answer)
        where TBody : class
        where TPrepared : class =>
        paths.Add(path, new ApiPath(
            HttpMethods.Post,
            audience,
            body => prepare(RecordJson.Read<TBody>(body) ?? throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "no body")),
            (call, prepared) => answer(call, (TPrepared)prepared!)));
}
