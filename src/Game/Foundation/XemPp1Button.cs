namespace SpiltInk;

/// <summary>A message box with one button, or one that closes by itself.</summary>
public class XemPp1Button : Component
{
    public bool IsOpen() => Object.ActiveSelf;

    /// <summary>With a time other than 0 the box shows the message alone and closes after so many seconds.</summary>
    public void Open(string strmsg, string stryes, Action? actionyes, bool bclose, float ftime)
    {
    }

    public void BtnYesPressed()
    {
    }
}
