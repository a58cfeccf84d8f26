namespace SpiltInk;

/// <summary>
/// The names by which everybody opens (true) and closes the screens. Each screen's own scene file fills its root and says
/// what happens then.
/// </summary>
public partial class MainUIManager
{
    [Scene] readonly Overlay goReinforceMainUI = null!;
    [Scene] readonly Overlay goWeaponMainUI = null!;
    [Scene] readonly Overlay goClothesMainUI = null!;
    [Scene] readonly Overlay goRelicMainUI = null!;
    [Scene] readonly Overlay goComradeMainUI = null!;
    [Scene] readonly Overlay goGachaMainUI = null!;
    [Scene] readonly Overlay DungeonSelectUI = null!;
    [Scene] readonly Overlay goMapMainUI = null!;
    [Scene] readonly Overlay MonsterUI = null!;
    [Scene] readonly Overlay goSettingPanel = null!;
    [Scene] readonly Overlay goPnOfflineReward = null!;
    [Scene] readonly Overlay QuestUI = null!;
    [Scene] readonly Overlay RankUI = null!;
    [Scene] readonly Overlay MailUI = null!;

    public void ReinforceOnOff(bool onoff) => Turn(goReinforceMainUI, onoff);

    public void WeaponOnOff(bool onoff) => Turn(goWeaponMainUI, onoff);

    public void ClothesOnOff(bool onoff) => Turn(goClothesMainUI, onoff);

    public void RelicOnOff(bool onoff) => Turn(goRelicMainUI, onoff);

    public void ComradeOnOff(bool onoff) => Turn(goComradeMainUI, onoff);

    public void GachaOnOff(bool onoff) => Turn(goGachaMainUI, onoff);

    public void DungeonOnOff(bool onoff) => Turn(DungeonSelectUI, onoff);

    public void MapMoveOnOff(bool onoff) => Turn(goMapMainUI, onoff);

    public void MonsterOnOff(bool onoff) => Turn(MonsterUI, onoff);

    public void OfflineOnOff(bool onoff) => Turn(goPnOfflineReward, onoff);

    public void QuestOnOff(bool onoff) => Turn(QuestUI, onoff);

    public void RankOnOff(bool onoff) => Turn(RankUI, onoff);

    public void OpenMail() => Turn(MailUI, true);

    /// <summary>The settings lead back to the menu.</summary>
    public void SettingOnOff(bool onoff)
    {
        if (Turn(goSettingPanel, onoff) && !onoff)
        {
            MenuPanelOnOff(true);
        }
    }

    public bool IsReinforceOpen() => goReinforceMainUI.IsOpen;

    public bool IsClothesOpen() => goClothesMainUI.IsOpen;

    public bool IsWeaponOpen() => goWeaponMainUI.IsOpen;

    public bool IsRelicOpen() => goRelicMainUI.IsOpen;

    public bool IsGachaOpen() => goGachaMainUI.IsOpen;

    public bool IsDungeonOpen() => DungeonSelectUI.IsOpen;

    /// <summary>True while anything but the bare battle is open.</summary>
    public bool AnyUIOpenCheck() => Overlay.IsAnyOpen;

    /// <summary>The map's view of a new area, within the transition that leads there.</summary>
    public void MapAreaChange()
    {
        OnOffCanvas_6(true);
        goMapMainUI.Object.SetActive(true);
        MapUIManager.Instance.OpenAreaChange();
    }

    public void CloseMap() => goMapMainUI.Drop();

    /// <summary>False when the screen could neither open nor close now.</summary>
    static bool Turn(Overlay screen, bool onoff) => onoff ? screen.Open() : screen.Close();
}
