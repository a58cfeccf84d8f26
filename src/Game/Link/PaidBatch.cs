namespace SpiltInk;

enum PaidState
{
    /// <summary>The hold that makes the steps goes on.</summary>
    Open,

    /// <summary>Earlier steps of the same thing aren't answered yet.</summary>
    Waiting,
    Sent,

    /// <summary>No answer will come any more.</summary>
    Lost,
}

/// <summary>Paid steps that reach the server together, and never change again once they were sent.</summary>
sealed class PaidBatch(PaidSteps kind, object body)
{
    public PaidSteps Kind { get; } = kind;

    public object Body { get; } = body;

    /// <summary>By this the server knows a repetition.</summary>
    public string Key { get; init; } = RequestKey.New();

    public int Thing => Kind.ThingOf(Body);

    public PaidState State { get; set; }

    public bool IsSealed { get; set; }
}
