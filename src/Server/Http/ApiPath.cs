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

/// <summary>What a request leaves behind, and so what a second arrival of it may do.</summary>
internal enum Effect
{
    /// <summary>It changes nothing.</summary>
    Read,

    /// <summary>It says how things shall be, or finds nothing left to do: it is done again and answered anew.</summary>
    Again,

    /// <summary>It charges, grants or draws: a second arrival changes nothing and gets the result of the first.</summary>
    Once,
}

/// <summary>
/// A path of the server; its pattern may hold ids. The body is read before the request's transaction begins.
/// </summary>
internal sealed record ApiPath(string Method, string Pattern, Audience Audience, Effect Effect)
{
    /// <summary>Reads the body.</summary>
    public Func<byte[], object?> Read { get; init; } = _ => null;

    /// <summary>Does what is asked, and gives the reply or JSON that is ready to be sent.</summary>
    public required Func<Call, object?, object> Answer { get; init; }

    /// <summary>Reads a reply that was kept for a second arrival.</summary>
    public Func<byte[], object?> Recall { get; init; } = _ => null;

    /// <summary>Writes into a reply, also into one that was kept, what holds at this moment.</summary>
    public Action<Call, object?, object>? Renew { get; init; }
}
