namespace SpiltInk;

/// <summary>
/// One kind of paid step. Each is paid and counted at once; the server hears of a whole hold when it ends, and of all
/// holds in their order.
/// </summary>
public sealed class PaidSteps<TBody, TReply>(string path)
    where TBody : class
    where TReply : class, new()
{
    SvRequest? last;

    /// <summary>Paid on the device alone: such steps are always possible, and outlast the game's end.</summary>
    public bool IsForGold { get; init; }

    /// <summary>Takes over the levels and balances of a reply. One to earlier steps is passed over: what the player has done since is missing in it.</summary>
    public Action<TReply>? TakeOver { get; init; }

    /// <summary>What else follows from steps that the server has accepted.</summary>
    public Action<TReply, TBody>? Confirmed { get; init; }

    /// <summary>Returns what refused steps have cost, and takes off what they have raised. What builds on them is refused after them.</summary>
    public required Action<TBody> Back { get; init; }

    /// <summary>Adds later steps to earlier ones that still wait for their turn, if they go on where those have ended.</summary>
    public Func<TBody, TBody, bool>? TryJoin { get; init; }

    /// <summary>Asked before each step that isn't paid with gold: nothing new begins while an answer is overdue.</summary>
    public bool Accepts(TBody body) => Find(body) != null || SvConnectManager.Instance.MayBegin();

    /// <summary>To be told after each step.</summary>
    public void Keep(TBody body)
    {
        if (Find(body) is not { } request)
        {
            request = SvConnectManager.Make<TReply>(
                IsForGold ? Errand.Keep : Errand.Tell, UrlApi.GetUrl(path), body, (reply, _) => Take(reply, body), (_, _) => Back(body), cover: false, isMissed: true);
            SvConnectManager.Instance.Held.Add(request);
        }
        if (IsForGold)
        {
            KeptRequests.Set(request);
        }
    }

    /// <summary>Sends the steps when the hold is over; one without any says nothing.</summary>
    public void Send(TBody body)
    {
        // Of a hold that the end of the game has cut off, what was paid in gold is written down.
        if (Find(body) is not { } request || DataHandler.PlayData == null)
        {
            return;
        }
        SvConnectManager.Instance.Held.Remove(request);
        if (last is { HasTurn: false, IsEnded: false, Record: TBody earlier } && TryJoin?.Invoke(earlier, body) == true)
        {
            if (IsForGold)
            {
                // In this order: told twice they count once, but levels of which nobody tells are lost.
                KeptRequests.Set(last);
                KeptRequests.Remove(request.Key);
            }
        }
        else
        {
            last = request;
            SvConnectManager.Instance.Enqueue(request);
        }
    }

    void Take(TReply reply, TBody body)
    {
        if (SvConnectManager.Instance.IsSettled)
        {
            TakeOver?.Invoke(reply);
        }
        Confirmed?.Invoke(reply, body);
    }

    /// <summary>What will tell of a hold that goes on.</summary>
    static SvRequest? Find(TBody body) => SvConnectManager.Instance.Held.Find(request => request.Record == body);
}
