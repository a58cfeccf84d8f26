namespace SpiltInk;

/// <summary>The name that a player writes: checked here, then free at the server, then stored there.</summary>
/// <param name="field">Where it is written.</param>
/// <param name="help">Says what is wrong with it, or that it can be had.</param>
/// <param name="changed">Lets the buttons follow.</param>
/// <param name="startOver">Called when a request fails for a reason that isn't the name's.</param>
public sealed class NameEntry(InputField field, Text help, Action changed, Action startOver)
{
    /// <summary>A request is under way.</summary>
    public bool bChecking { get; private set; }

    /// <summary>The name in the field is free.</summary>
    public bool bNameChecked { get; private set; }

    /// <summary>The name in the field was never asked for.</summary>
    public bool IsNew { get; private set; }

    /// <summary>Tells how long a name may be.</summary>
    public static string Rule() => FormatString.Text("setname_con2", NameRules.MinLength, NameRules.MaxLength);

    /// <summary>The text that says why a name can't be had; none for a good one.</summary>
    public static string? FaultOf(string name) => name switch
    {
        "" => "namemsg_input",
        { Length: < NameRules.MinLength } => "namemsg_short",
        { Length: > NameRules.MaxLength } => "namemsg_long",
        _ when !Global.IsAvailName(name) => "namemsg_invalid",
        _ when BanWordFilter.ContainBanWord(name) => "namemsg_banword",
        _ => null,
    };

    /// <summary>Begins anew, ready for typing.</summary>
    public void Clear()
    {
        field.SetWithoutEvent("");
        field.Focus();
        Set("namemsg_input", isFree: false, isNew: false);
    }

    public void Typed() => Set("namemsg_check", isFree: false, isNew: true);

    /// <summary>Asks the server whether the name is free.</summary>
    public void Check()
    {
        if (TryBegin())
        {
            SvConnectManager.Instance.RequestSvPost<jBody, pNameData>(
                true, 0, UrlApi.GetUrl(UrlApi.NameCheck), TakeFree, Fail, new pNameData(field.Value), bdatasave: false, blogin: true);
        }
    }

    /// <summary>Has the server store the name. The answer counts also when the player has typed on, or left, without it.</summary>
    public void Save<TReply>(Action<TReply, string> done)
        where TReply : class, new()
    {
        if (TryBegin())
        {
            SvConnectManager.Instance.Send<TReply, pNameData>(Errand.Ask, UrlApi.NameSave, new pNameData(field.Value), Take, Fail, () => bChecking = false);
        }

        void Take(TReply reply, pNameData sent)
        {
            bChecking = false;
            done(reply, sent.playerName);
        }
    }

    bool TryBegin()
    {
        if (!SvConnectManager.Instance.MayBegin() || bChecking)
        {
            return false;
        }
        if (FaultOf(field.Value) is { } fault)
        {
            Refuse(fault);
            return false;
        }
        return bChecking = true;
    }

    void TakeFree(jBody reply, pNameData sent)
    {
        bChecking = false;

        // Whoever typed on while the answer was on its way has another name now.
        if (sent.playerName == field.Value)
        {
            Set("namemsg_avail", isFree: true, isNew: false);
        }
    }

    void Fail(SvError error, pNameData sent)
    {
        var isAwaited = bChecking;
        bChecking = false;
        if (!isAwaited || !error.IsFromServer)
        {
            // Nothing has happened: he types on, or presses again.
            return;
        }
        var fault = error.code switch
        {
            eErrorCode.DUPLICATED_NAME or eErrorCode.DUPLICATED_NAME_UPDATE => "namemsg_duplicate",
            eErrorCode.FORBIDDEN_NAME => "namemsg_invalid",
            _ => null,
        };
        if (fault == null)
        {
            startOver();
        }
        else
        {
            Refuse(fault);
        }
    }

    /// <summary>Says why, and lets the player type another name at once.</summary>
    void Refuse(string fault)
    {
        help.Value = LocalizationText.GetText(fault);
        field.Focus();
    }

    void Set(string message, bool isFree, bool isNew)
    {
        help.Value = LocalizationText.GetText(message);
        (bNameChecked, IsNew) = (isFree, isNew);
        changed();
    }
}
