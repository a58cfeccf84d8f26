namespace SpiltInk;

/// <summary>
/// One kind of paid step. Each is paid and counted at once; the server hears of a whole hold when it ends, and of all
/// holds in their order.
/// </summary>
public sealed class PaidSteps<TBody, TReply>(string path)
    where TBody : class
    where TReply : class, new()
{
    /// <summary>Holds that go on, each with the request that will tell of it.</summary>
    readonly Dictionary<TBody, SvRequest> running = new(ReferenceEqualityComparer.Instance);

    SvRequest? last;

    /// <summary>Paid on the device alone: such steps are always possible, and outlast the game's end.</summary>
    public bool IsForGold { get; init; }

    /// <summary>Takes over what the server has made of the steps. It lowers nothing that was raised since.</summary>
    public required Action<TReply, TBody> Confirmed { get; init; }

    /// <summary>Returns what refused steps have cost, and what they have raised. What builds on them is refused after them.</summary>
    public required Action<TBody> Back { get; init; }

    /// <summary>Adds later steps to earlier ones that still wait for their turn, if they go on where those have ended.</summary>
    public Func<TBody, TBody, bool>? TryJoin { get; init; }

    /// <summary>Asked before each step that isn't paid with gold: nothing new begins while an answer is overdue.</summary>
    public bool Accepts(TBody body) => running.ContainsKey(body) || SvConnectManager.Instance.MayBegin();

    /// <summary>To be told after each step.</summary>
    public void Keep(TBody body)
    {
        if (!running.TryGetValue(body, out var request))
        {
            running[body] = request = SvConnectManager.Make<TReply>(
                IsForGold ? Errand.Keep : Errand.Tell, UrlApi.GetUrl(path), body, (reply, _) => Confirmed(reply, body), (_, _) => Back(body));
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
        if (!running.Remove(body, out var request) || DataHandler.PlayData == null)
        {
            return;
        }
        if (last is { HasTurn: false, IsEnded: false, Record: TBody earlier } && TryJoin?.Invoke(earlier, body) == true)
        {
            // In this order: told twice they count once, but levels of which nobody tells are lost.
            KeptRequests.Set(last);
            KeptRequests.Remove(request.Key);
        }
        else
        {
            last = request;
            SvConnectManager.Instance.Enqueue(request);
        }
    }
}
