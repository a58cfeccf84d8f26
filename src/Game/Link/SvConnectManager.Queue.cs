using System.Collections;
using System.Text;

namespace SpiltInk;

/// <summary>
/// The queue: what changes the player goes out in its order, one at a time, and is repeated with its key until it is
/// answered. After ten seconds he plays on; until the answer is there, nothing begins that costs or claims something.
/// </summary>
public partial class SvConnectManager
{
    /// <summary>Tries for which the player waits under the cover; with their pauses they take ten seconds.</summary>
    const int QuickTries = 3;

    /// <summary>Whole replies with another record than the one wanted: so many mean that the server won't do it.</summary>
    const int MostMisfits = 20;

    /// <summary>Seconds that the player waits for his turn, or for an overdue answer.</summary>
    const double LongestWait = 10;

    const float QuickPause = 0.5f;
    const float LongPause = 5;

    static readonly WaitForRealSeconds Beat = new(0.1f);

    static readonly TimeSpan QuickPatience = TimeSpan.FromSeconds(3);

    /// <summary>A slow line isn't a dead one.</summary>
    static readonly TimeSpan LongPatience = TimeSpan.FromSeconds(10);

    readonly List<SvRequest> queue = [];

    /// <summary>Numbers of the last try that began, and of the last one that brought no answer.</summary>
    int begunTry, vainTry;

    /// <summary>An answer is overdue: nobody knows what the server has done.</summary>
    public bool IsOverdue => queue.Exists(static request => request.IsOverdue);

    /// <summary>Steps of buttons that are held: they join the queue when those are let go.</summary>
    internal List<SvRequest> Held { get; } = [];

    /// <summary>Nothing is in the queue, nor about to be: game and server know the same.</summary>
    public bool IsSettled => queue.Count == 0 && Held.Count == 0;

    /// <summary>The records of this kind that the server hasn't answered.</summary>
    public IEnumerable<TBody> Unanswered<TBody>() => queue.Select(static request => request.Record).OfType<TBody>();

    /// <summary>
    /// Gets a record; the player's data change. Exactly one of the first two callbacks ends it, also after
    /// <paramref name="late"/>, which tells that the player goes on without the answer.
    /// </summary>
    public void Send<TReply>(Errand errand, string path, Action<TReply> answered, Action<SvError>? refused = null, Action? late = null, bool cover = true)
        where TReply : class, new() =>
        Enqueue(Make<TReply>(errand, UrlApi.GetUrl(path), null, (reply, _) => answered(reply), (error, _) => refused?.Invoke(error), late, cover));

    /// <summary>The same with a record to post, which the callbacks get back.</summary>
    public void Send<TReply, TBody>(Errand errand, string path, TBody body, Action<TReply, TBody> answered, Action<SvError, TBody>? refused = null, Action? late = null, bool cover = true)
        where TReply : class, new()
        where TBody : class =>
        Enqueue(Make<TReply>(errand, UrlApi.GetUrl(path), body, (reply, sent) => answered(reply, (TBody)sent!), (error, sent) => refused?.Invoke(error, (TBody)sent!), late, cover));

    /// <summary>
    /// Tells the server what only this device knew at the end of an earlier run, and goes on when all of it is answered:
    /// the player's state, loaded next, then holds it.
    /// </summary>
    public void RequestKept(Action next)
    {
        if (KeptRequests.All is not [var kept, ..])
        {
            next();
            return;
        }
        Enqueue(new SvRequest(UrlApi.GetUrl(kept.path))
        {
            Errand = kept.isAsk ? Errand.Ask : Errand.Keep,
            IsOfEarlierRun = true,
            WantsCover = true,
            NeedsLogin = true,
            Key = kept.key,
            Record = kept.body == null ? null : Encoding.UTF8.GetBytes(kept.body),
            // Which record it was doesn't matter any more, only that a server of records has sent it.
            Read = static transfer => IsWhole(transfer) ? transfer.Text : null,
            Succeed = (_, _) => GoOn(kept.Gold),
            Fail = (_, _) => GoOn(0),
        });

        void GoOn(BigInteger gold)
        {
            DataHandler.GoldOfLostAnswers += gold;
            RequestKept(next);
        }
    }

    internal void Enqueue(SvRequest request, string kind = nameof(Send))
    {
        if (request.OutlastsGame)
        {
            // It may never get its turn in this run.
            GoldOfNow.Write(request.Record);
            KeptRequests.Set(request);
        }
        if (StopConnect)
        {
            return;
        }
        Log.Info($"{kind} : {request.Address}");
        StartRoutine(Deliver(request));
    }

    IEnumerator Deliver(SvRequest request)
    {
        queue.Add(request);
        try
        {
            if (IsOverdue && request.Errand is Errand.Ask or Errand.Try)
            {
                yield return CatchUpFor(request);
            }
            else
            {
                request.HoldCover();
                yield return null;
            }
            yield return WaitForTurn(request);
            if (!request.IsEnded)
            {
                request.TakeTurn();
                if (request.OutlastsGame)
                {
                    KeptRequests.Set(request);
                }
                yield return TryUntilAnswered(request);
            }
        }
        finally
        {
            // Also when the request is stopped: else the next one waits for ever, and the player under the cover.
            queue.Remove(request);
            request.GiveTurn();
            request.ReleaseCover();
        }
    }

    IEnumerator WaitForTurn(SvRequest request)
    {
        var since = Time.UnscaledNow;
        while (!request.IsEnded && (DataSavingCount > 0 || queue[0] != request))
        {
            if (IsOverdue)
            {
                request.ReleaseCover();
            }
            else
            {
                request.HoldCover();
            }
            if (request.Errand is Errand.Ask or Errand.Try ? IsOverdue || HasWaited(since) : !request.IsOverdue && HasWaited(since))
            {
                GoOnWithout(request);
            }
            else
            {
                yield return null;
            }
        }
    }

    IEnumerator TryUntilAnswered(SvRequest request)
    {
        var since = Time.UnscaledNow;
        if (!request.IsOverdue)
        {
            // An overdue answer before it may have kept the cover away.
            request.HoldCover();
        }
        for (var tries = 1; !request.IsEnded; tries++)
        {
            if (HasNetwork && !IsLoggedIn && SingleManager.UserState is eUserState.Logout or eUserState.Login)
            {
                SingleManager.Instance.LoginRefresh();
            }
            while (SingleManager.UserState == eUserState.Refreshing && (request.IsOverdue || !HasWaited(since)))
            {
                yield return null;
            }
            var number = ++begunTry;
            if (HasNetwork && IsLoggedIn)
            {
                var transfer = Transfer.Start(MakeMessage(request), limit: request.IsOverdue ? LongPatience : QuickPatience);
                yield return transfer;
                TakeReply(request, transfer);
            }
            if (request.IsEnded || StopConnect)
            {
                yield break;
            }
            vainTry = number;
            if (!request.IsOverdue && (tries >= QuickTries || HasWaited(since)))
            {
                GoOnWithout(request);
            }
            yield return Rest(request);
        }
    }

    /// <summary>The pause between two tries; it takes a frame at least.</summary>
    IEnumerator Rest(SvRequest request)
    {
        var (end, hadNetwork) = (Time.UnscaledNow + (request.IsOverdue ? LongPause : QuickPause), HasNetwork);
        do
        {
            yield return Beat;
        }
        while (!request.IsEnded && Time.UnscaledNow < end && !(request.IsOverdue && (isAwaited || (!hadNetwork && HasNetwork))));
    }

    /// <summary>The player has waited long enough. What he had asked for and hasn't gone out yet never does.</summary>
    void GoOnWithout(SvRequest request)
    {
        if (request.Errand == Errand.Try || (request.Errand == Errand.Ask && !request.HasTurn))
        {
            TellOfSilence(request.WantsCover);
            GiveUp(request);
            return;
        }
        request.IsOverdue = true;
        request.ReleaseCover();
        TellOfSilence(request.HasTurn && (request.WantsCover || request.IsMissed));
        if (request.Late is { } late)
        {
            Engine.Guard(late, request.Address);
        }
    }

    void GiveUp(SvRequest request)
    {
        KeptRequests.Remove(request.Key);
        End(request, () => request.Fail?.Invoke(new SvError(eErrorCode.INVALID_USER), request.Record));
    }

    static bool HasWaited(double since) => Time.UnscaledNow - since >= LongestWait;

    static void TellOfSilence(bool isAwaited)
    {
        if (isAwaited)
        {
            Inform(HasNetwork ? "error_unstablenetwork" : "error_checknetwork");
        }
    }
}
