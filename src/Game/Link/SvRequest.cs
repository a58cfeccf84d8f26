namespace SpiltInk;

/// <summary>A request on its way through the link, with the input cover and the turn that it holds.</summary>
sealed class SvRequest(string address)
{
    bool holdsCover;
    bool holdsTurn;

    public string Address { get; } = address;

    /// <summary>The address without the server's, which may be another one at the next start.</summary>
    public string Path => Address.StartsWith(UrlApi.PreUrl, StringComparison.Ordinal) ? Address[UrlApi.PreUrl.Length..] : Address;

    /// <summary>What it is about; none for what changes nothing and so waits for nobody.</summary>
    public Errand? Errand { get; init; }

    /// <summary>Further tries after the first, of a request that changes nothing.</summary>
    public int Retries { get; init; }

    public bool WantsCover { get; init; }

    /// <summary>The player plays on at once, and is told all the same when no answer comes.</summary>
    public bool IsMissed { get; init; }

    public bool NeedsLogin { get; init; }

    /// <summary>A file of texts: the server says nothing about why it refuses one.</summary>
    public bool IsFile { get; init; }

    /// <summary>The record to post.</summary>
    public object? Record { get; init; }

    /// <summary>By this the server knows a repetition.</summary>
    public string Key { get; init; } = RequestKey.New();

    /// <summary>What goes out, the same with each try.</summary>
    public byte[]? Body { get; private set; }

    /// <summary>Reads the reply; none when it holds nothing.</summary>
    public required Func<Transfer, object?> Read { get; init; }

    /// <summary>The reply's record has fields.</summary>
    public bool WantsContent { get; init; }

    /// <summary>Gets the reply with the record that it answers.</summary>
    public required Action<object, object?> Succeed { get; init; }

    public Action<SvError, object?>? Fail { get; init; }

    /// <summary>The player goes on without the answer.</summary>
    public Action? Late { get; init; }

    /// <summary>An earlier run of the game has sent it, and may have had it done.</summary>
    public bool IsOfEarlierRun { get; init; }

    /// <summary>It is tried, or was: what it says is settled.</summary>
    public bool HasTurn { get; private set; }

    /// <summary>The player no longer waits for the answer.</summary>
    public bool IsOverdue { get; set; }

    public bool IsEnded { get; set; }

    /// <summary>Whole replies that held something else than was asked for.</summary>
    public int Misfits { get; set; }

    /// <summary>Whoever has stopped waiting for what he had asked for must not get it by surprise: it is only asked about.</summary>
    public bool IsOnlyAskedAbout => Errand == SpiltInk.Errand.Ask && (IsOverdue || IsOfEarlierRun);

    /// <summary>Only this device knows of it, or counts the gold that it brings.</summary>
    public bool OutlastsGame =>
        IsOfEarlierRun || Errand == SpiltInk.Errand.Keep || (Errand == SpiltInk.Errand.Ask && Record is pGetGoodsData { goldGet.Sign: > 0 });

    public void HoldCover()
    {
        if (WantsCover && !holdsCover)
        {
            holdsCover = true;
            CoverCamera.HoldForAnswer();
        }
    }

    public void ReleaseCover()
    {
        if (holdsCover && !CoverCamera.IsNull())
        {
            CoverCamera.ReleaseForAnswer();
        }
        holdsCover = false;
    }

    /// <summary>Settles what goes out.</summary>
    public void Pack() => Body = Record == null ? null : Record as byte[] ?? AsteriskCode.EncodeJson(Record);

    /// <summary>An answer may have brought gold since the record was made: the server shall hear of the gold of now.</summary>
    public void TakeTurn()
    {
        HasTurn = holdsTurn = true;
        SvConnectManager.DataSavingCount++;
        GoldOfNow.Write(Record);
        Pack();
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
