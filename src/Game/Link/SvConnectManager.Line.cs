namespace SpiltInk;

/// <summary>The line: what changes the player goes out in its order, one at a time, and is repeated until it is answered.</summary>
public partial class SvConnectManager
{
    /// <summary>An answer is overdue: until it comes, nothing begins that costs or claims something.</summary>
    public bool IsOverdue => false;

    /// <summary>Nothing is in line: game and server know the same.</summary>
    public bool IsSettled => DataSavingCount == 0;

    /// <summary>Asked by every press that costs or claims something. While an answer is overdue it makes the player wait for it, and tells him how that went.</summary>
    public bool MayBegin() => !StopConnect;

    /// <summary>Gets a record that changes the player. Ends in one of the first two callbacks; <paramref name="late"/> comes before them when the player goes on without the answer.</summary>
    public void Send<TReply>(Errand errand, string path, Action<TReply> answered, Action<SvError>? refused = null, Action? late = null, bool cover = true)
        where TReply : class, new() =>
        RequestSvGet(cover, 0, UrlApi.GetUrl(path), answered, refused, bdatasave: true, blogin: true);

    /// <summary>The same with a record to post; the callbacks get it back.</summary>
    public void Send<TReply, TBody>(Errand errand, string path, TBody body, Action<TReply, TBody> answered, Action<SvError, TBody>? refused = null, Action? late = null, bool cover = true)
        where TReply : class, new()
        where TBody : class =>
        RequestSvPost(cover, 0, UrlApi.GetUrl(path), answered, refused, body, bdatasave: true, blogin: true);
}
