namespace SpiltInk;

/// <summary>The bridge: how far does the hero get?</summary>
public class BridgeManager : Singleton<BridgeManager>
{
    public void Init()
    {
    }

    public void OpenMain() => MainUIManager.NotOpenYet();

    public void CloseMain()
    {
    }
}
