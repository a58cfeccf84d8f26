using System.Collections;

namespace SpiltInk;

/// <summary>Requests that change nothing: they wait for the network and a login, and are tried again when nothing comes back.</summary>
public partial class SvConnectManager
{
    const float ShortPoll = 0.2f;

    /// <summary>A bar that is gone sooner would only flicker.</summary>
    const float BarDelay = 1;

    static readonly WaitForRealSeconds RetryPause = new(5);

    static bool IsLoggedIn => SingleManager.UserState == eUserState.Login && !string.IsNullOrEmpty(SingleManager.UserToken);

    /// <summary>Gets a text. The cover is held while a request runs if <paramref name="bcover"/> is set; without it a failure opens no message.</summary>
    public void RequestSvString(bool bcover, int iretry, string strurl, Action<string> actionsucc, Action<SvError>? actionfail) =>
        Request(nameof(RequestSvString), new SvRequest(strurl)
        {
            WantsCover = bcover,
            Retries = iretry,
            IsFile = true,
            Read = transfer => transfer.Text,
            Succeed = (text, _) => actionsucc((string)text),
            Fail = (error, _) => actionfail?.Invoke(error),
        });

    /// <summary>Gets a record. What changes the player's data (<paramref name="bdatasave"/>) takes its place in the queue, as <see cref="Send"/> does.</summary>
    public void RequestSvGet<TReply>(bool bcover, int iretry, string strurl, Action<TReply> actionsucc, Action<SvError>? actionfail, bool bdatasave, bool blogin)
        where TReply : class, new() =>
        Request(nameof(RequestSvGet), Make<TReply>(
            bdatasave ? Errand.Ask : null, strurl, null, (reply, _) => actionsucc(reply), (error, _) => actionfail?.Invoke(error), null, bcover, iretry, blogin));

    /// <summary>Posts a record; both callbacks get it back. For the rest see <see cref="RequestSvGet"/>.</summary>
    public void RequestSvPost<TReply, TBody>(bool bcover, int iretry, string strurl, Action<TReply, TBody> actionsucc, Action<SvError, TBody>? actionfail, TBody parameter, bool bdatasave, bool blogin)
        where TReply : class, new()
        where TBody : class =>
        Request(nameof(RequestSvPost), Make<TReply>(
            bdatasave ? Errand.Ask : null, strurl, parameter, (reply, sent) => actionsucc(reply, (TBody)sent!), (error, sent) => actionfail?.Invoke(error, (TBody)sent!), null, bcover, iretry, blogin));

    internal static SvRequest Make<TReply>(
        Errand? errand, string address, object? record, Action<TReply, object?> answered, Action<SvError, object?> refused, Action? late = null, bool cover = true, int retries = 0, bool needsLogin = true, bool isMissed = false)
        where TReply : class, new() => new(address)
        {
            Errand = errand,
            WantsCover = cover,
            IsMissed = isMissed,
            Retries = retries,
            NeedsLogin = needsLogin,
            Record = record,
            Read = static transfer => AsteriskCode.DecodeJson<TReply>(transfer.Body),
            WantsContent = typeof(TReply).GetFields().Length > 0,
            Succeed = (reply, sent) => answered((TReply)reply, sent),
            Fail = refused,
            Late = late,
        };

    void Request(string kind, SvRequest request)
    {
        if (request.Errand != null)
        {
            Enqueue(request, kind);
        }
        else if (!StopConnect)
        {
            Log.Info($"{kind} : {request.Address}");
            request.HoldCover();
            StartRoutine(Exchange(request));
        }
    }

    IEnumerator Exchange(SvRequest request)
    {
        try
        {
            yield return null;
            request.Pack();
            yield return WaitForNetwork(request);
            for (var attempt = 0; !request.IsEnded; attempt++)
            {
                if (attempt > 0)
                {
                    yield return RetryPause;
                }
                while (request.NeedsLogin && SingleManager.UserState == eUserState.Refreshing)
                {
                    yield return YieldInstructionCache.WaitForSeconds(ShortPoll);
                }
                var isLast = attempt >= request.Retries;
                if (request.NeedsLogin && !IsLoggedIn)
                {
                    if (isLast)
                    {
                        Fail(request, eErrorCode.INVALID_USER, "error_user");
                        yield break;
                    }
                    if (SingleManager.UserState is eUserState.Logout or eUserState.Login)
                    {
                        SingleManager.Instance.LoginRefresh();
                    }
                    yield return RetryPause;
                    continue;
                }

                var transfer = Transfer.Start(MakeMessage(request));
                yield return request.Address.EndsWith(UrlApi.System, StringComparison.Ordinal) ? ShowProgress(transfer) : transfer;
                if (transfer.Body.Length > 0)
                {
                    TakeReply(request, transfer, isLast);
                    continue;
                }
                Log.Warning($"Error: RecvDataFromServer : {transfer.Fault}");
                if (isLast)
                {
                    Fail(request, eErrorCode.INVALID_USER, "error_unstablenetwork");
                    yield break;
                }
                yield return RetryPause;
            }
        }
        finally
        {
            request.ReleaseCover();
        }
    }

    IEnumerator WaitForNetwork(SvRequest? request = null)
    {
        if (request is { WantsCover: true })
        {
            CheckNetwork();
        }
        while (!HasNetwork)
        {
            // The player must reach the message.
            request?.ReleaseCover();
            yield return YieldInstructionCache.WaitForSeconds(ShortPoll);
        }
        request?.HoldCover();
    }

    /// <summary>The tables are the one long reply: when they take their time, the start screen shows how much has come.</summary>
    static IEnumerator ShowProgress(Transfer transfer)
    {
        var start = Time.UnscaledNow;
        var isShown = false;
        while (!transfer.IsDone)
        {
            if (!isShown && Time.UnscaledNow - start > BarDelay)
            {
                isShown = true;
                IntroUIManager.Present?.SetLoadingBar(true);
            }
            if (isShown && transfer.Progress > 0)
            {
                IntroUIManager.Present?.UpdateLoadingBar(transfer.Progress);
            }
            yield return null;
        }
        IntroUIManager.Present?.SetLoadingBar(false);
    }
}
