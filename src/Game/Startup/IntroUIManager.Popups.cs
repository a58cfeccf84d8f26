namespace SpiltInk;

/// <summary>Message boxes, toasts, the loading bar and the back key of the start screen.</summary>
public partial class IntroUIManager
{
    const float BackPause = 0.15f;
    const float ToastFade = 1;

    [Scene] readonly XemPp1Button[] arPopup1Button = null!;
    [Scene] readonly XemPp2Button[] arPopup2Button = null!;
    [Scene] readonly XemPp2ButtonNotice[] arPopup2ButtonNotice = null!;
    [Scene] readonly CanvasGroup cvgToast = null!;
    [Scene] readonly Text txtToast = null!;
    [Scene] readonly SceneObject loadingBar = null!;
    [Scene] readonly Image loadingFill = null!;
    [Scene] readonly Text loadingPercent = null!;

    Sequence? sqToast;
    float fBackTick = 1;

    XemPp2Button? TopQuestion => arPopup2Button.Top() ?? arPopup2ButtonNotice.Top();

    public void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true) =>
        arPopup1Button.Free()?.Open(strmsg, stryes.Or(Global.STR_OK), actionyes, bclose, 0);

    public void OpenPopup2Button(string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true) =>
        arPopup2Button.Free()?.Open(strmsg, stryes.Or(Global.STR_YES), strno.Or(Global.STR_NO), actionyes, actionno, bclose, -1);

    public void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true) =>
        arPopup2ButtonNotice.Free()?.Open(strmsg, strnotice, stryes.Or(Global.STR_YES), strno.Or(Global.STR_NO), actionyes, actionno, bclose, -1);

    /// <summary>Place of the topmost open box of a kind, or -1.</summary>
    public int GetOpenPopup1Button() => arPopup1Button.TopPlace();

    public bool IsPopup1ButtonOpen(string strmsg) => Array.Exists(arPopup1Button, box => box.Shows(strmsg));

    public int GetOpenPopup2Button() => arPopup2Button.TopPlace();

    public int GetOpenPopup2ButtonNotice() => arPopup2ButtonNotice.TopPlace();

    public void OpenToast(string strmsg, float ftime)
    {
        sqToast?.Kill();
        cvgToast.Object.SetActive(true);
        cvgToast.Alpha = 1;
        txtToast.Value = strmsg;
        sqToast = new Sequence(this).Wait(ftime).Append(cvgToast.Fade(0, ToastFade)).Call(() => cvgToast.Object.SetActive(false));
    }

    public void SetBundleDownloadBar(float value) => UpdateLoadingBar(value);

    public void SetLoadingBar(bool on)
    {
        loadingBar.SetActive(on);
        UpdateLoadingBar(0);
    }

    public void UpdateLoadingBar(float value)
    {
        loadingFill.FillAmount = value;
        loadingPercent.Value = FormatString.Percent(MathF.Round(value * 100));
    }

    protected override void EveryFrame()
    {
        if (fBackTick > 0)
        {
            fBackTick -= Time.UnscaledDelta;
        }
        if (Input.BackPressed && fBackTick <= 0 && !CoverCamera.IsCoverOn())
        {
            fBackTick = BackPause;
            GoBack();
        }
        else if (Input.EnterPressed && !CoverCamera.IsCoverOn())
        {
            Confirm();
        }
    }

    /// <summary>Enter answers a message, else the name, else it opens the book.</summary>
    void Confirm()
    {
        if (arPopup1Button.Top() is { } message)
        {
            message.BtnYesPressed();
        }
        else if (goPnName.ActiveSelf && TopQuestion == null)
        {
            ConfirmPlayerName();
        }
        else if (goStart.ActiveSelf && TopQuestion == null)
        {
            NextScene();
        }
    }

    void GoBack()
    {
        if (arPopup1Button.Top() is { } message)
        {
            message.BtnYesPressed();
        }
        else
        {
            TopQuestion?.BtnNoPressed();
        }
    }
}
