namespace SpiltInk;

/// <summary>Message boxes and toasts. Each kind has a few ready boxes; when all are open, a further message is dropped.</summary>
public partial class MainUIManager
{
    [Scene] readonly XemPp1Button[] arPopup1Button = [];
    [Scene] readonly XemPp2Button[] arPopup2Button = [];
    [Scene] readonly XemPp2ButtonNotice[] arPopup2ButtonNotice = [];
    [Scene] readonly XemPpGoodsGet[] arPopupGoodsGet = [];
    [Scene] readonly XemPpItemsInfo[] arPopupItemsInfo = [];
    [Scene] readonly XemPpToast toastTop = null!;
    [Scene] readonly XemPpToast toastCenter = null!;
    [Scene] readonly XemPpToast toastBottom = null!;

    /// <summary>All kinds, in the order in which the back key answers them.</summary>
    XemPp1Button[][] Boxes => [arPopup1Button, arPopup2Button, arPopup2ButtonNotice, arPopupGoodsGet, arPopupItemsInfo];

    /// <summary>The open box that has to be answered next.</summary>
    XemPp1Button? TopBox => Boxes.Select(MessageBoxes.Top).FirstOrDefault(static box => box != null);

    public void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true, float time = 0, Sprite? picture = null) =>
        arPopup1Button.Free()?.Open(strmsg, stryes.Or(Global.STR_OK), actionyes, bclose, time, picture);

    /// <summary>A grave question is one whose yes can't be taken back: no is the answer it offers.</summary>
    public void OpenPopup2Button(
        string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true, int igoods = -1, bool bgrave = false) =>
        arPopup2Button.Free()?.Open(strmsg, stryes.Or(Global.STR_YES), strno.Or(Global.STR_NO), actionyes, actionno, bclose, igoods, bgrave);

    public void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true, int igoods = -1, bool bgrave = false) =>
        arPopup2ButtonNotice.Free()?.Open(strmsg, strnotice, stryes.Or(Global.STR_YES), strno.Or(Global.STR_NO), actionyes, actionno, bclose, igoods, bgrave);

    /// <summary>Answers the topmost open question with no.</summary>
    public void ClosePopup2ButtonNotice() => arPopup2ButtonNotice.Top()?.BtnNoPressed();

    public void OpenPopupGoodsGet(List<cGoods> goods, string strmsg, string strdesc = "", string stryes = "", Action? actionyes = null)
    {
        SfxManager.Present?.RewardSuccessSFXStart();
        arPopupGoodsGet.Free()?.Open(goods, strmsg, strdesc, stryes.Or(Global.STR_OK), actionyes);
    }

    public void OpenPopupItemsInfo(dItemCount[] items, string strtitle = "")
    {
        SfxManager.Present?.RewardSuccessSFXStart();
        arPopupItemsInfo.Free()?.Open(items, strtitle.Or("shop_rewinfo"));
    }

    /// <summary>Place of the topmost open box of a kind, or -1.</summary>
    public int GetOpenPopup1Button() => arPopup1Button.TopPlace();

    public bool IsPopup1ButtonOpen(string strmsg) => Array.Exists(arPopup1Button, box => box.Shows(strmsg));

    public int GetOpenPopup2Button() => arPopup2Button.TopPlace();

    public int GetOpenPopup2ButtonNotice() => arPopup2ButtonNotice.TopPlace();

    public int GetOpenPopupGoodsGet() => arPopupGoodsGet.TopPlace();

    public int GetOpenPopupItemsInfo() => arPopupItemsInfo.TopPlace();

    public void OpenToastTop(string strmsg, float ftime) => toastTop.Open(strmsg, ftime);

    public void OpenToastCenter(string strmsg, float ftime) => toastCenter.Open(strmsg, ftime);

    public void OpenToastBottom(string strmsg, float ftime) => toastBottom.Open(strmsg, ftime);

    /// <summary>Ends the toasts that an opening box or window would lie under. The one at the top stands clear of it.</summary>
    public void EndToasts()
    {
        toastCenter.Close();
        toastBottom.Close();
    }

    public bool IsBoxOpen() => TopBox != null;

    /// <summary>A box needs the player: nothing that begins by itself may sweep it away.</summary>
    public bool IsBoxHeld() => Array.Exists(Boxes, static kind => Array.Exists(kind, static box => box.IsHeld));

    /// <summary>Switches the popups' canvas off when nothing is open on it.</summary>
    public void CheckCanvas_9()
    {
        var isUsed = Overlay.IsAnyOn(cUICanvas[9])
            || IsBoxOpen()
            || toastTop.IsOpen()
            || toastCenter.IsOpen()
            || toastBottom.IsOpen();
        if (!isUsed)
        {
            OnOffCanvas_9(false);
        }
    }
}
