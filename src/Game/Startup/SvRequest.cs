namespace SpiltInk;

/// <summary>A request on its way through the link, with the input cover and the turn that it holds.</summary>
sealed class SvRequest(string address)
{
    bool holdsCover;
    bool holdsTurn;

    public string Address { get; } = address;

    /// <summary>Further tries after the first.</summary>
    public int Retries { get; init; }

    public bool WantsCover { get; init; }

    /// <summary>It changes the player's data: such requests go one at a time.</summary>
    public bool IsDataSaving { get; init; }

    public bool NeedsLogin { get; init; }

    /// <summary>A file of texts: the server says nothing about why it refuses one.</summary>
    public bool IsFile { get; init; }

    /// <summary>Makes the bytes to post; a request without it only reads.</summary>
    public Func<byte[]>? Encode { get; init; }

    /// <summary>Reads the reply; none when it holds nothing.</summary>
    public required Func<string, object?> Read { get; init; }

    public required Action<object> Succeed { get; init; }

    public Action<SvError>? Fail { get; init; }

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
}
