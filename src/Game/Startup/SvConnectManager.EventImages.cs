namespace SpiltInk;

/// <summary>Pictures of events, kept on the device until a newer version is listed.</summary>
public partial class SvConnectManager
{
    public void RequestEventImageList(bool bforce)
    {
    }

    /// <summary>Hands over the picture kept, and a newer one when it has arrived.</summary>
    public void RequestEventImage(string strpath, Action<Sprite> actionfinish)
    {
    }
}
