namespace SpiltInk;

/// <summary>A short message that fades by itself.</summary>
public class XemPpToast : Component
{
    public bool IsOpen() => Object.ActiveSelf;

    public void Open(string strmsg, float ftime)
    {
    }
}
