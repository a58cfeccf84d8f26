namespace SpiltInk;

/// <summary>One kind of paid step, as its outbox sees it.</summary>
public abstract class PaidSteps(string path)
{
    public string Path => path;

    /// <summary>Paid on the device alone, as gold is: such steps outlast a restart.</summary>
    public bool IsKept { get; init; }

    internal abstract int ThingOf(object body);

    internal abstract void Seal(object body);

    internal abstract bool TryJoin(object earlier, object later);

    internal abstract void Redo(object body);

    internal abstract void Undo(object body);

    internal abstract void Confirm(object reply, object body);

    internal abstract object? Read(string body);

    internal abstract void Post(PaidBatch batch, Action<object> confirmed, Action<SvError> failed);
}

/// <summary>One kind of paid step: where it is sent, and what steps and answers do to the player's things.</summary>
public sealed class PaidSteps<TBody, TReply> : PaidSteps
    where TBody : class, new()
    where TReply : class, new()
{
    readonly Outbox outbox;

    public PaidSteps(Outbox outbox, string path)
        : base(path)
    {
        this.outbox = outbox;
        outbox.Add(this);
    }

    /// <summary>The id of what is raised. All steps of one thing reach the server in their order.</summary>
    public required Func<TBody, int> Thing { get; init; }

    /// <summary>Takes over what the server has made of the steps.</summary>
    public required Action<TReply, TBody> Confirmed { get; init; }

    /// <summary>Gives the thing what the steps have made of it, after an answer to earlier ones or a restart.</summary>
    public required Action<TBody> Again { get; init; }

    /// <summary>Puts the thing back and returns what the steps have cost; what came in meanwhile stays.</summary>
    public required Action<TBody> Back { get; init; }

    /// <summary>Writes what the server shall know of the moment in which the steps are sent.</summary>
    public Action<TBody>? Sending { get; init; }

    /// <summary>Adds later steps to earlier ones that still wait. Without it each hold is sent for itself.</summary>
    public Action<TBody, TBody>? Join { get; init; }

    /// <summary>False when the steps of a hold were taken back while it went on: it has to end.</summary>
    public bool Accepts(TBody body) => outbox.Accepts(body);

    /// <summary>Keeps the steps of a hold that goes on; to be told after each of them.</summary>
    public void Keep(TBody body) => outbox.Keep(this, body);

    /// <summary>Sends the steps when the hold is over.</summary>
    public void Send(TBody body) => outbox.Send(this, body);

    internal override int ThingOf(object body) => Thing((TBody)body);

    internal override void Seal(object body) => Sending?.Invoke((TBody)body);

    internal override bool TryJoin(object earlier, object later)
    {
        Join?.Invoke((TBody)earlier, (TBody)later);
        return Join != null;
    }

    internal override void Redo(object body) => Again((TBody)body);

    internal override void Undo(object body) => Back((TBody)body);

    internal override void Confirm(object reply, object body) => Confirmed((TReply)reply, (TBody)body);

    internal override object? Read(string body) => RecordJson.Read<TBody>(body);

    internal override void Post(PaidBatch batch, Action<object> confirmed, Action<SvError> failed) =>
        SvConnectManager.Instance.RequestSvPost<TReply, TBody>(
            true, 0, UrlApi.GetUrl(Path), (reply, _) => confirmed(reply), (error, _) => failed(error), (TBody)batch.Body, bdatasave: true, blogin: true, key: batch.Key);
}
