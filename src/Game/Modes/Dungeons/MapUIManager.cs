namespace SpiltInk;

/// <summary>The stage map and the monster book.</summary>
public class MapUIManager : Singleton<MapUIManager>
{
    public void Init()
    {
    }

    public void SetStagesItem()
    {
    }

    public void OpenMapUI() => MainUIManager.NotOpenYet();

    public void CloseMapUI()
    {
    }

    public void OpenMonsterUI() => MainUIManager.NotOpenYet();

    public void CloseMonsterUI()
    {
    }

    /// <summary>Shows the way into a new area.</summary>
    public void OpenAreaChange()
    {
    }
}
