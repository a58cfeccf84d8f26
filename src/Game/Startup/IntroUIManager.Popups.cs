/*
 * Holds the start screen's notices with an extra text, its loading bar and its answer to Enter.
 * The download and the scene load both draw on the same bar through UpdateLoadingBar, which
 * expects a share from 0 to 1.
 */
namespace SpiltInk;

/// <summary>Notices and the loading bar of the start screen.</summary>
public partial class IntroUIManager
{
    [Scene] readonly XemPp2ButtonNotice[] arPopup2ButtonNotice = null!;
    [Scene] readonly SceneObject loadingBar = null!;
    [Scene] readonly Image loadingFill = null!;
    [Scene] readonly Text loadingPercent = null!;

    protected override XemPp2Button? TopQuestion => base.TopQuestion ?? arPopup2ButtonNotice.Top();

    /// <summary>
    /// Takes a free notice from the fixed set; when Free gives null, nothing opens and neither
    /// action is called.
    /// </summary>
    public void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true) =>
        arPopup2ButtonNotice.Free()?.Open(strmsg, strnotice, stryes.Or(Global.STR_YES), strno.Or(Global.STR_NO), actionyes, actionno, bclose, -1);

    public int GetOpenPopup2ButtonNotice() => arPopup2ButtonNotice.TopPlace();

    public void SetBundleDownloadBar(float value) => UpdateLoadingBar(value);

    public void SetLoadingBar(bool on)
    {
        loadingBar.SetActive(on);
        // Emptied on showing and on hiding, so no earlier load's share is seen.
        UpdateLoadingBar(0);
    }

    public void UpdateLoadingBar(float value)
    {
        loadingFill.FillAmount = value;
        // A value of 0.456 fills the bar to just that, while the text gets 46.
        loadingPercent.Value = FormatString.Percent(MathF.Round(value * 100));
    }

    /// <summary>Enter is the answer to the name, else it opens the book.</summary>
    protected override void Confirm()
    {
        // An open question keeps Enter from both actions, and the name panel goes before the
        // start.
        if (goPnName.ActiveSelf && TopQuestion == null)
        {
            ConfirmPlayerName();
        }
        else if (goStart.ActiveSelf && TopQuestion == null)
        {
            NextScene();
        }
    }
}
