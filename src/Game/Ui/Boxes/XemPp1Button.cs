namespace SpiltInk;

/// <summary>A message box with one button, or one that closes by itself.</summary>
public class XemPp1Button : Component
{
    [Scene] protected readonly Text txtMsg = null!;
    [Scene] protected readonly Text txtBtnYes = null!;
    [Scene(Optional = true)] readonly Image? imgMark = null;

    /// <summary>Seconds in which a player has read a box, or has gone away from it.</summary>
    const int ReadingTime = 10;

    /// <summary>Seconds after which a click can be meant for the box, and not for what it has covered.</summary>
    const float LookTime = 0.6f;

    Action? actionBtnYes;
    Sequence? seqToast;
    Sprite? usualMark;
    double shownAt;

    /// <summary>A press of a button hides the box.</summary>
    protected bool bClose { get; set; } = true;

    /// <summary>What begins by itself may not sweep the open box away: it is still being read, or a button has something to do that would be lost.</summary>
    public bool IsHeld => IsOpen() && (IsAnswerNeeded || Time.UnscaledNow < shownAt + ReadingTime);

    protected virtual bool IsAnswerNeeded => actionBtnYes != null;

    /// <summary>There is nothing to choose: whoever has read it clicks it away wherever he is.</summary>
    protected virtual bool IsClickedAway => actionBtnYes == null;

    public bool IsOpen() => Object.ActiveSelf;

    public bool Shows(string message) => IsOpen() && txtMsg.Value == message;

    /// <summary>With a time other than 0 the box shows the message alone and closes after so many seconds.</summary>
    /// <remarks>The picture says what the message is about.</remarks>
    public void Open(string strmsg, string stryes, Action? actionyes, bool bclose, float ftime, Sprite? picture = null)
    {
        Show(strmsg);
        usualMark ??= imgMark?.Sprite;
        imgMark?.Sprite = picture ?? usualMark;
        if (ftime != 0)
        {
            // What an earlier box left behind must neither run nor keep this one open.
            (actionBtnYes, bClose) = (null, true);
            seqToast = new Sequence(this).Wait(ftime).Call(Hide);
            return;
        }
        SetYes(stryes, actionyes);
        bClose = bclose;
    }

    public void BtnYesPressed() => Press(actionBtnYes);

    /// <summary>A click beside the buttons.</summary>
    public void PressAnywhere()
    {
        if (IsClickedAway && Time.UnscaledNow > shownAt + LookTime)
        {
            BtnYesPressed();
        }
    }

    protected void SetYes(string label, Action? action)
    {
        txtBtnYes.Value = label;
        actionBtnYes = action;
    }

    protected void Show(string message)
    {
        seqToast?.Kill();
        shownAt = Time.UnscaledNow;
        Object.SetActive(true);
        MainUIManager.Present?.EndToasts();
        MainUIManager.Present?.OnOffCanvas_9(true);
        txtMsg.Value = message;
    }

    /// <summary>Hides first, so that the action may open another box.</summary>
    protected void Press(Action? action)
    {
        Input.Rest(Overlay.Unheard);
        if (bClose)
        {
            Hide();
        }
        action?.Invoke();
    }

    protected override void Hidden()
    {
        if (!IsOpen())
        {
            seqToast?.Kill();
        }
    }

    void Hide()
    {
        Object.SetActive(false);
        MainUIManager.Present?.CheckCanvas_9();
        BattleUIManager.Present?.GiveBreath();
    }
}
