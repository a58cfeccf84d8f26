namespace SpiltInk;

/// <summary>
/// Talks to the game server. Each request ends in exactly one of its two callbacks, unless a fatal stop comes first.
/// </summary>
public partial class SvConnectManager : LastingSingleton<SvConnectManager>
{
    public static string DeviceID { get; set; } = "";
    public static string UserAgent { get; set; } = "";

    /// <summary>Requests under way that change the player's data.</summary>
    public static int DataSavingCount { get; set; }

    /// <summary>A fatal stop has come: every new request is ignored.</summary>
    public bool StopConnect { get; set; }

    public void Init()
    {
    }

    public void ResetAll()
    {
    }

    public string GetUserAgent() => "";

    /// <summary>Ends every request and frees the input; only a restart or a logout lets new ones through.</summary>
    public void StopConnection()
    {
    }

    /// <summary>Gets a text. The cover is held while a request runs if <paramref name="bcover"/> is set.</summary>
    public void RequestSvString(bool bcover, int iretry, string strurl, Action<string> actionsucc, Action<SvError>? actionfail)
    {
    }

    /// <summary>Gets a record. <paramref name="bdatasave"/>: the player's data change, so such requests wait for each other.</summary>
    public void RequestSvGet<TReply>(bool bcover, int iretry, string strurl, Action<TReply> actionsucc, Action<SvError>? actionfail, bool bdatasave, bool blogin)
        where TReply : class, new()
    {
    }

    /// <summary>Posts a record; both callbacks get it back.</summary>
    public void RequestSvPost<TReply, TBody>(bool bcover, int iretry, string strurl, Action<TReply, TBody> actionsucc, Action<SvError, TBody>? actionfail, TBody parameter, bool bdatasave, bool blogin)
        where TReply : class, new()
        where TBody : class
    {
    }
}
