/*
 * Hands everything but the notice to the two-button question it extends, whose Open shows the box,
 * then writes the notice line.
 */
namespace SpiltInk;

/// <summary>A question with a notice line under it.</summary>
public class XemPp2ButtonNotice : XemPp2Button
{
    [Scene] readonly Text txtNotice = null!;

    public void Open(string strmsg, string strnotice, string stryes, string strno, Action? actionyes, Action? actionno, bool bclose, int igoods, bool bgrave = false)
    {
        Open(strmsg, stryes, strno, actionyes, actionno, bclose, igoods, bgrave);
        txtNotice.Value = strnotice;
    }
}
