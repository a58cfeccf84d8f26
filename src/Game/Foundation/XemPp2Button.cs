namespace SpiltInk;

/// <summary>A question with two buttons and, when it costs something, the icon of the price's kind.</summary>
public class XemPp2Button : XemPp1Button
{
    public void Open(string strmsg, string stryes, string strno, Action? actionyes, Action? actionno, bool bclose, int igoods)
    {
    }

    public void BtnNoPressed()
    {
    }
}
