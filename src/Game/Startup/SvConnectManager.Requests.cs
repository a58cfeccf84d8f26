using System.Collections;

namespace SpiltInk;

/// <summary>Requests: they wait for the network, for their turn and for a login, and are tried again when nothing comes back.</summary>
public partial class SvConnectManager
{
    const float ShortPoll = 0.2f;

    /// <summary>A bar that is gone sooner would only flicker.</summary>
    const float BarDelay = 1;

    static readonly WaitForRealSeconds TurnPoll = new(0.5f);
    static readonly WaitForRealSeconds RetryPause = new(5);

    /// <summary>Requests that change the player's data and wait for their turn, the earliest first.</summary>
    readonly List<SvRequest> waiting = [];

    static bool IsLoggedIn => SingleManager.UserState == eUserState.Login && !string.IsNullOrEmpty(SingleManager.UserToken);

    /// <summary>Gets a text. The cover is held while a request runs if <paramref name="bcover"/> is set.</summary>
    public void RequestSvString(bool bcover, int iretry, string strurl, Action<string> actionsucc, Action<SvError>? actionfail) =>
        Request(nameof(RequestSvString), new SvRequest(strurl)
        {
            WantsCover = bcover,
            Retries = iretry,
            IsFile = true,
            Read = text => text,
            Succeed = text => actionsucc((string)text),
            Fail = actionfail,
        });

    /// <summary>Gets a record. <paramref name="bdatasave"/>: the player's data change, so such requests wait for each other.</summary>
    public void RequestSvGet<TReply>(bool bcover, int iretry, string strurl, Action<TReply> actionsucc, Action<SvError>? actionfail, bool bdatasave, bool blogin)
        where TReply : class, new() =>
        Request(nameof(RequestSvGet), new SvRequest(strurl)
        {
            WantsCover = bcover,
            Retries = iretry,
            IsDataSaving = bdatasave,
            NeedsLogin = blogin,
            Read = AsteriskCode.DecodeJson<TReply>,
            Succeed = reply => actionsucc((TReply)reply),
            Fail = actionfail,
        });

    /// <summary>Posts a record; both callbacks get it back.</summary>
    public void RequestSvPost<TReply, TBody>(bool bcover, int iretry, string strurl, Action<TReply, TBody> actionsucc, Action<SvError, TBody>? actionfail, TBody parameter, bool bdatasave, bool blogin)
        where TReply : class, new()
        where TBody : class =>
        Request(nameof(RequestSvPost), new SvRequest(strurl)
        {
            WantsCover = bcover,
            Retries = iretry,
            IsDataSaving = bdatasave,
            NeedsLogin = blogin,
            Encode = () => AsteriskCode.EncodeJson(parameter),
            Read = AsteriskCode.DecodeJson<TReply>,
            Succeed = reply => actionsucc((TReply)reply, parameter),
            Fail = error => actionfail?.Invoke(error, parameter),
        });

    void Request(string kind, SvRequest request)
    {
        if (StopConnect)
        {
            return;
        }
        Log.Info($"{kind} : {request.Address}");
        request.HoldCover();
        StartRoutine(Exchange(request));
    }

    IEnumerator Exchange(SvRequest request)
    {
        try
        {
            yield return null;
            var body = request.Encode?.Invoke();
            if (request.IsDataSaving)
            {
                yield return WaitForTurn(request);
            }
            yield return WaitForNetwork(request);
            while (request.NeedsLogin && SingleManager.UserState == eUserState.Refreshing)
            {
                yield return YieldInstructionCache.WaitForSeconds(ShortPoll);
            }
            for (var attempt = 0; ; attempt++)
            {
                if (attempt > 0)
                {
                    yield return RetryPause;
                }
                var isLast = attempt >= request.Retries;
                if (request.NeedsLogin && !IsLoggedIn)
                {
                    if (isLast)
                    {
                        Inform("error_user");
                        Fail(request, new SvError(eErrorCode.INVALID_USER));
                        yield break;
                    }
                    if (SingleManager.UserState is eUserState.Logout or eUserState.Login)
                    {
                        SingleManager.Instance.LoginRefresh();
                    }
                    yield return RetryPause;
                    continue;
                }

                var transfer = Transfer.Start(MakeMessage(request, body));
                yield return request.Address.EndsWith(UrlApi.System, StringComparison.Ordinal) ? ShowProgress(transfer) : transfer;
                if (transfer.Body.Length > 0)
                {
                    if (TryFinish(request, transfer, isLast))
                    {
                        yield break;
                    }
                    continue;
                }
                Log.Warning($"Error: RecvDataFromServer : {transfer.Fault}");
                if (isLast)
                {
                    Inform("error_unstablenetwork");
                    Fail(request, new SvError(eErrorCode.INVALID_USER));
                    yield break;
                }
                yield return RetryPause;
            }
        }
        finally
        {
            // Also when the request is stopped: else the next one waits for ever, and the player under the cover.
            request.GiveTurn();
            request.ReleaseCover();
        }
    }

    IEnumerator WaitForTurn(SvRequest request)
    {
        waiting.Add(request);
        try
        {
            while (DataSavingCount > 0 || waiting[0] != request)
            {
                if (!HasNetwork)
                {
                    // The turn is held by one that waits for the network, too: the player must reach the message.
                    request.ReleaseCover();
                }
                yield return TurnPoll;
            }
            request.TakeTurn();
        }
        finally
        {
            waiting.Remove(request);
        }
    }

    IEnumerator WaitForNetwork(SvRequest? request = null)
    {
        CheckNetwork();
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
