using System.Collections;

namespace SpiltInk;

/// <summary>Requests: they wait for the network, for their turn and for a login, and are tried again when nothing comes back.</summary>
public partial class SvConnectManager
{
    const float ShortPoll = 0.2f;

    /// <summary>Tries after the first of a request that changes the player's data. He waits under the cover, so they are quick.</summary>
    const int QuickRetries = 2;

    /// <summary>All that such a try may take; with the pauses, three of them take ten seconds.</summary>
    static readonly TimeSpan QuickPatience = TimeSpan.FromSeconds(3);

    static readonly WaitForRealSeconds QuickPause = new(0.25f);
    static readonly WaitForRealSeconds RetryPause = new(5);

    static bool IsLoggedIn => SingleManager.UserState == eUserState.Login && !string.IsNullOrEmpty(SingleManager.UserToken);

    /// <summary>Gets a text. The cover is held while a request runs if <paramref name="bcover"/> is set.</summary>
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

    /// <summary>
    /// Gets a record. <paramref name="bdatasave"/>: the player's data change, so such requests wait for each other, and
    /// the server does each of them once. When there is no answer, the next press on the same thing asks again for what
    /// was bought; a caller who repeats his requests himself gives them a <paramref name="key"/>. What a watched video
    /// has paid for (<paramref name="bvideo"/>), and what brings gold, is even asked for at the next start.
    /// </summary>
    public void RequestSvGet<TReply>(bool bcover, int iretry, string strurl, Action<TReply> actionsucc, Action<SvError>? actionfail, bool bdatasave, bool blogin, string? key = null, bool bvideo = false)
        where TReply : class, new() =>
        Request(nameof(RequestSvGet), new SvRequest(strurl)
        {
            WantsCover = bcover,
            Retries = iretry,
            IsDataSaving = bdatasave,
            NeedsLogin = blogin,
            Key = key,
            OutlastsGame = bvideo,
            Read = transfer => AsteriskCode.DecodeJson<TReply>(transfer.Body),
            WantsContent = typeof(TReply).GetFields().Length > 0,
            Succeed = (reply, _) => actionsucc((TReply)reply),
            Fail = (error, _) => actionfail?.Invoke(error),
        });

    /// <summary>Posts a record; both callbacks get back the one that was answered. For the rest see <see cref="RequestSvGet"/>.</summary>
    public void RequestSvPost<TReply, TBody>(bool bcover, int iretry, string strurl, Action<TReply, TBody> actionsucc, Action<SvError, TBody>? actionfail, TBody parameter, bool bdatasave, bool blogin, string? key = null, bool bvideo = false)
        where TReply : class, new()
        where TBody : class =>
        Request(nameof(RequestSvPost), new SvRequest(strurl)
        {
            WantsCover = bcover,
            Retries = iretry,
            IsDataSaving = bdatasave,
            NeedsLogin = blogin,
            Record = parameter,
            Key = key,
            OutlastsGame = bvideo || parameter is pGetGoodsData { goldGet.Sign: > 0 },
            Read = transfer => AsteriskCode.DecodeJson<TReply>(transfer.Body),
            WantsContent = typeof(TReply).GetFields().Length > 0,
            Succeed = (reply, record) => actionsucc((TReply)reply, (TBody)record!),
            Fail = (error, record) => actionfail?.Invoke(error, (TBody)record!),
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
            request.Parcel = Parcel.Of(request);
            if (request.IsDataSaving)
            {
                yield return WaitForTurn(request);
                Pack(request);
            }
            yield return WaitForNetwork(request);
            var (retries, pause) = request.IsDataSaving ? (QuickRetries, QuickPause) : (request.Retries, RetryPause);
            for (var attempt = 0; ; attempt++)
            {
                if (attempt > 0)
                {
                    yield return pause;
                }
                while (request.NeedsLogin && SingleManager.UserState == eUserState.Refreshing)
                {
                    yield return YieldInstructionCache.WaitForSeconds(ShortPoll);
                }
                var isLast = attempt >= retries;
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
                    yield return pause;
                    continue;
                }

                var transfer = Transfer.Start(MakeMessage(request), limit: request.IsDataSaving ? QuickPatience : null);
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
                yield return pause;
            }
        }
        finally
        {
            // Also when the request is stopped: else the next one waits for ever, and the player under the cover.
            request.GiveTurn();
            request.ReleaseCover();
        }
    }
}
