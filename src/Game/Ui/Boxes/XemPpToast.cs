/*
 * Shows a message for the given seconds, fades it in another 0.3 and then hides it, all in one
 * sequence that a new message or an early close ends.
 */
namespace SpiltInk;

/// <summary>A short message that fades by itself.</summary>
public class XemPpToast : Component
{
    const float FadeTime = 0.3f;

    [Scene] readonly Text txtMsg = null!;
    [Scene] readonly CanvasGroup canvasToast = null!;

    Sequence? seqToast;

    public bool IsOpen() => Object.ActiveSelf;

    public void Open(string strmsg, float ftime)
    {
        // The sequence of an earlier message would otherwise hide this one too soon.
        seqToast?.Kill();
        Object.SetActive(true);
        MainUIManager.Present?.OnOffCanvas_9(true);
        txtMsg.Value = strmsg;
        // An earlier fade may have left this at 0.
        canvasToast.Alpha = 1;
        seqToast = new Sequence(this).Wait(ftime).Append(canvasToast.Fade(0, FadeTime)).Call(Hide);
    }

    public void Close()
    {
        if (IsOpen())
        {
            seqToast?.Kill();
            Hide();
        }
    }

    void Hide()
    {
        Object.SetActive(false);
        MainUIManager.Present?.CheckCanvas_9();
    }
}
