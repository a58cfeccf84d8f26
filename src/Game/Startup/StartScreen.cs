namespace SpiltInk;

/// <summary>Message boxes, a toast and the back key, for the scenes in which nobody plays.</summary>
public abstract class StartScreen<T> : Singleton<T>
    where T : StartScreen<T>
{
    const float BackPause = 0.15f;
    const float BlinkTime = 0.9f;
    const float ToastFade = 1;

    [Scene] readonly XemPp1Button[] arPopup1Button = null!;
    [Scene] readonly XemPp2Button[] arPopup2Button = null!;
    [Scene] readonly CanvasGroup cvgToast = null!;
    [Scene] readonly Text txtToast = null!;

    Sequence? sqToast;
    float fBackTick = 1;

    /// <summary>The question that waits for an answer.</summary>
    protected virtual XemPp2Button? TopQuestion => arPopup2Button.Top();

    public void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true) =>
        arPopup1Button.Free()?.Open(strmsg, stryes.Or(Global.STR_OK), actionyes, bclose, 0);

    public void OpenPopup2Button(string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true) =>
        arPopup2Button.Free()?.Open(strmsg, stryes.Or(Global.STR_YES), strno.Or(Global.STR_NO), actionyes, actionno, bclose, -1);

    /// <summary>Place of the topmost open box of a kind, or -1.</summary>
    public int GetOpenPopup1Button() => arPopup1Button.TopPlace();

    public bool IsPopup1ButtonOpen(string strmsg) => Array.Exists(arPopup1Button, box => box.Shows(strmsg));

    public int GetOpenPopup2Button() => arPopup2Button.TopPlace();

    public void OpenToast(string strmsg, float ftime)
    {
        sqToast?.Kill();
        cvgToast.Object.SetActive(true);
        cvgToast.Alpha = 1;
        txtToast.Value = strmsg;
        sqToast = new Sequence(this).Wait(ftime).Append(cvgToast.Fade(0, ToastFade)).Call(() => cvgToast.Object.SetActive(false));
    }

    /// <summary>Lets something blink until the sequence is ended.</summary>
    public Sequence FadeImage(Visual image) => new Sequence(this)
        .Append(image.Fade(0, BlinkTime).Ease(Ease.InSine))
        .Append(image.Fade(1, BlinkTime).Ease(Ease.InSine))
        .Loops(-1);

    protected override void EveryFrame()
    {
        if (fBackTick > 0)
        {
            fBackTick -= Time.UnscaledDelta;
        }
        if (Input.BackPressed && fBackTick <= 0 && !CoverCamera.IsCoverOn())
        {
            fBackTick = BackPause;
            Answer(() => TopQuestion?.BtnNoPressed());
        }
        else if (Input.EnterPressed && !CoverCamera.IsCoverOn())
        {
            Answer(Confirm);
        }
    }

    /// <summary>Enter was pressed, and no message is open.</summary>
    protected virtual void Confirm()
    {
    }

    /// <summary>A message goes first, by either key.</summary>
    void Answer(Action otherwise)
    {
        if (arPopup1Button.Top() is { } message)
        {
            message.BtnYesPressed();
        }
        else
        {
            otherwise();
        }
    }
}
