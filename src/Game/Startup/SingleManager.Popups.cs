namespace SpiltInk;

/// <summary>Message boxes for callers that don't know which scene runs.</summary>
public partial class SingleManager
{
    public static void OpenPopup1Button(string strmsg, string stryes = "", Action? actionyes = null, bool bclose = true)
    {
    }

    public static void OpenPopup2Button(string strmsg, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true)
    {
    }

    public static void OpenPopup2ButtonNotice(string strmsg, string strnotice, Action? actionyes, Action? actionno, string stryes = "", string strno = "", bool bclose = true)
    {
    }

    public static void OpenPopupGoodsGet(List<cGoods> goods, string strmsg, string strdesc = "", string stryes = "", Action? actionyes = null)
    {
    }
}
