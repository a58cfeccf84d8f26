namespace SpiltInk;

/// <summary>A request on its way through the link, with the input cover and the turn that it holds.</summary>
sealed class SvRequest(string address)
{
    bool holdsCover;
    bool holdsTurn;

    public string Address { get; } = address;

    public string Path => PathOf(Address);

    /// <summary>Further tries after the first.</summary>
    public int Retries { get; init; }

    public bool WantsCover { get; init; }

    /// <summary>It changes the player's data: such requests go one at a time.</summary>
    public bool IsDataSaving { get; init; }

    public bool NeedsLogin { get; init; }

    /// <summary>A file of texts: the server says nothing about why it refuses one.</summary>
    public bool IsFile { get; init; }

    /// <summary>The record to post.</summary>
    public object? Record { get; init; }

    /// <summary>The caller's own key; he repeats the request himself.</summary>
    public string? Key { get; init; }

    /// <summary>Only this device knows that it is paid for: without an answer it is asked for at the next start.</summary>
    public bool OutlastsGame { get; init; }

    /// <summary>What the player buys, draws or claims; none for requests that are new each time.</summary>
    public string? Thing => IsDataSaving && Key == null ? ThingOf(Address, Record) : null;

    /// <summary>Reads the reply; none when it holds nothing.</summary>
    public required Func<Transfer, object?> Read { get; init; }

    /// <summary>The reply's record has fields.</summary>
    public bool WantsContent { get; init; }

    /// <summary>Gets the reply with the record that it answers.</summary>
    public required Action<object, object?> Succeed { get; init; }

    public Action<SvError, object?>? Fail { get; init; }

    /// <summary>What goes out; settled when the request's turn comes.</summary>
    public Parcel Parcel { get; set; } = new("", null, null);

    /// <summary>The thing that a request to the address with the record is for.</summary>
    public static string? ThingOf(string address, object? record) =>
        record == null ? PathOf(address)
        : ThingAttribute.Of(record) is { } thing ? $"{PathOf(address)} {thing}"
        : null;

    public void HoldCover()
    {
        if (WantsCover && !holdsCover)
        {
            holdsCover = true;
            CoverCamera.CoverHold();
        }
    }

    public void TakeTurn()
    {
        holdsTurn = true;
        SvConnectManager.DataSavingCount++;
    }

    public void ReleaseCover()
    {
        if (holdsCover && !CoverCamera.IsNull())
        {
            CoverCamera.CoverRelease();
        }
        holdsCover = false;
    }

    public void GiveTurn()
    {
        if (holdsTurn)
        {
            SvConnectManager.DataSavingCount = Math.Max(0, SvConnectManager.DataSavingCount - 1);
        }
        holdsTurn = false;
    }

    /// <summary>The address without the server's, which may be another one at the next start.</summary>
    static string PathOf(string address) =>
        address.StartsWith(UrlApi.PreUrl, StringComparison.Ordinal) ? address[UrlApi.PreUrl.Length..] : address;
}
