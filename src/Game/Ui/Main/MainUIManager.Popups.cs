namespace SpiltInk;

/// <summary>Message boxes and toasts.</summary>
public partial class MainUIManager
{
    public void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true, float time = 0)
    {
    }

    public void OpenPopup2Button(string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true, int igoods = -1)
    {
    }

    public void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true, int igoods = -1)
    {
    }

    /// <summary>Answers an open question with no.</summary>
    public void ClosePopup2ButtonNotice()
    {
    }

    public void OpenPopupGoodsGet(List<cGoods> goods, string strmsg, string strdesc = "", string stryes = "", Action? actionyes = null)
    {
    }

    public void OpenPopupItemsInfo(dItemCount[] items, string strtitle = "")
    {
    }

    /// <summary>Place of the topmost open box of a kind, or -1.</summary>
    public int GetOpenPopup1Button() => -1;

    public int GetOpenPopup2Button() => -1;

    public int GetOpenPopup2ButtonNotice() => -1;

    public int GetOpenPopupGoodsGet() => -1;

    public int GetOpenPopupItemsInfo() => -1;

    public void OpenToastTop(string strmsg, float ftime)
    {
    }

    public void OpenToastCenter(string strmsg, float ftime)
    {
    }

    public void OpenToastBottom(string strmsg, float ftime)
    {
    }

    /// <summary>Switches the popups' canvas off when nothing is open on it.</summary>
    public void CheckCanvas_9()
    {
    }

    /// <summary>Ways in which something pops when it is touched or shown.</summary>
    public void PointerClickButton(SceneObject rect)
    {
    }

    public void PointerClickButtonVer_2(SceneObject rect)
    {
    }

    public void PointerClickButtonVer_3(SceneObject rect)
    {
    }

    public void PointerClickButtonVer_4(SceneObject rect)
    {
    }

    public void PointerClickButtonVer_5(SceneObject rect)
    {
    }
}
