namespace SpiltInk;

/// <summary>
/// What a manager's steps have cost and the server hasn't confirmed. A lost request, a lost reply, or a game that ends in
/// between must cost neither goods nor levels: what was sent is sent again as it was, and later steps of the same thing wait
/// until it is answered.
/// </summary>
/// <param name="owner">The outbox ends with it.</param>
/// <param name="name">Names the record on the device that keeps what was paid there alone.</param>
public sealed partial class Outbox(Component owner, string name)
{
    static readonly List<Outbox> Opened = [];

    readonly Component owner = owner;
    readonly List<PaidSteps> kinds = [];
    readonly List<PaidBatch> batches = [];

    /// <summary>Steps of holds that went on while the server refused what they build on.</summary>
    readonly HashSet<object> takenBack = [];

    /// <summary>Nobody knows whether the server has heard of some steps.</summary>
    public static bool HasLost => Living.Any(outbox => outbox.batches.Exists(batch => batch.State == PaidState.Lost));

    /// <summary>Steps are on their way to the server.</summary>
    public static bool IsBusy => Living.Any(outbox => outbox.batches.Exists(batch => batch.State == PaidState.Sent));

    static IEnumerable<Outbox> Living => Opened.Where(outbox => Exists(outbox.owner));

    /// <summary>The steps, of all kinds, whose effect the server has not confirmed.</summary>
    public IEnumerable<object> Unconfirmed => batches.Select(batch => batch.Body);

    /// <summary>Tells the server again what it may not have heard. Whatever builds on it comes after it.</summary>
    public static void SendAllAgain()
    {
        foreach (var outbox in Living.ToArray())
        {
            outbox.SendAgain();
        }
    }

    /// <summary>The same for the steps of this manager.</summary>
    public void SendAgain()
    {
        foreach (var batch in batches.ToArray())
        {
            if (batch.State is PaidState.Lost or PaidState.Waiting && Of(batch.Thing).First() == batch)
            {
                Post(batch);
            }
        }
    }

    internal void Add(PaidSteps kind)
    {
        kinds.Add(kind);
        if (!Opened.Contains(this))
        {
            Opened.RemoveAll(outbox => !Exists(outbox.owner));
            Opened.Add(this);
        }
    }

    internal bool Accepts(object body) => !takenBack.Contains(body);

    /// <summary>Keeps steps from the first one on, while the hold that makes them goes on.</summary>
    internal void Keep(PaidSteps kind, object body)
    {
        if (!batches.Exists(batch => batch.Body == body))
        {
            batches.Add(new PaidBatch(kind, body));
        }
        Save(kind);
    }

    internal void Send(PaidSteps kind, object body)
    {
        // A hold that the end of the game has cut off: each of its steps was kept already.
        if (takenBack.Remove(body) || DataHandler.PlayData == null)
        {
            return;
        }
        Keep(kind, body);
        var batch = batches.First(batch => batch.Body == body);
        batch.State = PaidState.Waiting;
        var before = Of(batch.Thing).TakeWhile(other => other != batch).LastOrDefault();
        if (before?.State == PaidState.Waiting && before.Kind == kind && kind.TryJoin(before.Body, body))
        {
            batches.Remove(batch);
        }
        SendAgain();
    }

    IEnumerable<PaidBatch> Of(int thing) => batches.Where(batch => batch.Thing == thing);

    void Post(PaidBatch batch)
    {
        if (!batch.IsSealed)
        {
            batch.Kind.Seal(batch.Body);
            batch.IsSealed = true;
        }
        batch.State = PaidState.Sent;
        Save(batch.Kind);
        batch.Kind.Post(batch, reply => Confirm(batch, reply), error => Fail(batch, error));
    }

    void Confirm(PaidBatch batch, object reply)
    {
        if (!Exists(owner))
        {
            return;
        }
        batches.Remove(batch);
        Save(batch.Kind);
        batch.Kind.Confirm(reply, batch.Body);
        foreach (var later in Of(batch.Thing).ToArray())
        {
            later.Kind.Redo(later.Body);
        }
        SendAgain();
    }

    void Fail(PaidBatch batch, SvError error)
    {
        Log.Warning($"{batch.Kind.Path}: the steps of {batch.Thing} were not confirmed: {error.code}");
        if (!error.IsFromServer)
        {
            batch.State = PaidState.Lost;
        }
        else if (Exists(owner))
        {
            TakeBack(batch);
        }
    }

    /// <summary>Takes refused steps back, the latest first, with all that was built on them.</summary>
    void TakeBack(PaidBatch refused)
    {
        foreach (var batch in Of(refused.Thing).SkipWhile(batch => batch != refused).Reverse().ToArray())
        {
            batches.Remove(batch);
            if (batch.State == PaidState.Open)
            {
                takenBack.Add(batch.Body);
            }
            Save(batch.Kind);
            batch.Kind.Undo(batch.Body);
        }
    }
}
