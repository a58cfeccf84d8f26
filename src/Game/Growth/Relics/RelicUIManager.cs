namespace SpiltInk;

/// <summary>Relics: each one works from the moment it is found, and more with every level.</summary>
public partial class RelicUIManager : Singleton<RelicUIManager>
{
    [Scene] readonly RecycleRelicListViewController list = null!;
    [Scene] readonly RelicDecompose decompose = null!;

    /// <summary>On the main screen's button: a relic was gained and not yet looked at.</summary>
    [Scene] readonly SceneObject goBadge = null!;

    public void Init() => SetBadge();

    public void SetRelicItem() => list.Init();

    public void SetBadge() => goBadge.SetActive(DataHandler.bRelicNew);

    /// <summary>Whoever comes here has seen what is new.</summary>
    public void OpenRelics()
    {
        DataHandler.bRelicNew = false;
        SetBadge();
    }

    public void UpdateRelicUIItem() => list.Refresh();

    public void OpenDecomposeRelic(int key) => decompose.Open(key);
}
