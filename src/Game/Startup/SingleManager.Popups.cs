namespace SpiltInk;

/// <summary>Message boxes for callers that don't know which scene runs.</summary>
public partial class SingleManager
{
    public static void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true)
    {
        if (MainUIManager.Present is { } screen)
        {
            screen.OpenPopup1Button(strmsg, stryes, actionyes, bclose, 0);
        }
        else
        {
            IntroUIManager.Present?.OpenPopup1Button(strmsg, stryes, actionyes, bclose);
        }
    }

    /// <summary>
    /// Opens a message unless it still stands there: the same words again and again would fill all boxes, and what comes
    /// next would not be told.
    /// </summary>
    public static void OpenPopup1ButtonOnce(string strmsg, string stryes, Action? actionyes = null)
    {
        if ((MainUIManager.Present?.IsPopup1ButtonOpen(strmsg) ?? IntroUIManager.Present?.IsPopup1ButtonOpen(strmsg)) != true)
        {
            OpenPopup1Button(strmsg, stryes, actionyes);
        }
    }

    public static void OpenToast(string strmsg, float ftime)
    {
        if (MainUIManager.Present is { } screen)
        {
            screen.OpenToastBottom(strmsg, ftime);
        }
        else
        {
            IntroUIManager.Present?.OpenToast(strmsg, ftime);
        }
    }

    /// <summary>Tells the player when the platform did not answer, which must not pass for a refusal.</summary>
    static bool TellIfLost(PlatformError error)
    {
        if (error.IsLost)
        {
            OpenPopup1ButtonOnce(error.Message, "OK");
        }
        return error.IsLost;
    }

    public static void OpenPopup2Button(string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true)
    {
        if (MainUIManager.Present is { } screen)
        {
            screen.OpenPopup2Button(strmsg, actionyes, actionno, stryes, strno, bclose, -1);
        }
        else
        {
            IntroUIManager.Present?.OpenPopup2Button(strmsg, actionyes, actionno, stryes, strno, bclose);
        }
    }

    public static void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true)
    {
        if (MainUIManager.Present is { } screen)
        {
            screen.OpenPopup2ButtonNotice(strmsg, strnotice, actionyes, actionno, stryes, strno, bclose, -1);
        }
        else
        {
            IntroUIManager.Present?.OpenPopup2ButtonNotice(strmsg, strnotice, actionyes, actionno, stryes, strno, bclose);
        }
    }

    public static void OpenPopupGoodsGet(List<cGoods> goods, string strmsg, string strdesc = "", string stryes = "", Action? actionyes = null) =>
        MainUIManager.Present?.OpenPopupGoodsGet(goods, strmsg, strdesc, stryes, actionyes);
}
