namespace SpiltInk;

/// <summary>
/// The names by which everybody opens (true) and closes the screens. Each screen's own scene file fills its root and says
/// what happens then; a button whose screen has no root yet tells so.
/// </summary>
public partial class MainUIManager
{
    [Scene(Optional = true)] readonly Overlay? goReinforceMainUI = null;
    [Scene(Optional = true)] readonly Overlay? goWeaponMainUI = null;
    [Scene(Optional = true)] readonly Overlay? goClothesMainUI = null;
    [Scene(Optional = true)] readonly Overlay? goRelicMainUI = null;
    [Scene(Optional = true)] readonly Overlay? goComradeMainUI = null;
    [Scene(Optional = true)] readonly Overlay? goGachaMainUI = null;
    [Scene(Optional = true)] readonly Overlay? DungeonSelectUI = null;
    [Scene(Optional = true)] readonly Overlay? goMapMainUI = null;
    [Scene(Optional = true)] readonly Overlay? MonsterUI = null;
    [Scene(Optional = true)] readonly Overlay? goSettingPanel = null;
    [Scene(Optional = true)] readonly Overlay? goPnOfflineReward = null;
    [Scene(Optional = true)] readonly Overlay? QuestUI = null;
    [Scene(Optional = true)] readonly Overlay? RankUI = null;
    [Scene(Optional = true)] readonly Overlay? MailUI = null;

    public bool HasMap => goMapMainUI != null;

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

    public bool IsReinforceOpen() => goReinforceMainUI is { IsOpen: true };

    public bool IsClothesOpen() => goClothesMainUI is { IsOpen: true };

    public bool IsWeaponOpen() => goWeaponMainUI is { IsOpen: true };

    public bool IsRelicOpen() => goRelicMainUI is { IsOpen: true };

    public bool IsGachaOpen() => goGachaMainUI is { IsOpen: true };

    public bool IsDungeonOpen() => DungeonSelectUI is { IsOpen: true };

    /// <summary>True while anything but the bare battle is open.</summary>
    public bool AnyUIOpenCheck() => Overlay.IsAnyOpen;

    /// <summary>The map's view of a new area, within the transition that leads there.</summary>
    public void MapAreaChange()
    {
        OnOffCanvas_6(true);
        goMapMainUI?.Object.SetActive(true);
        MapUIManager.Instance.OpenAreaChange();
    }

    public void CloseMap() => goMapMainUI?.Object.SetActive(false);

    /// <summary>What a button answers whose screen is still to be made.</summary>
    public static void NotOpenYet() => Present?.OpenToastCenter(LocalizationText.GetText("msg_notopencon_01"), 2);

    /// <summary>False when the screen could neither open nor close now.</summary>
    static bool Turn(Overlay? screen, bool onoff)
    {
        if (screen != null)
        {
            return onoff ? screen.Open() : screen.Close();
        }
        NotOpenYet();
        return false;
    }
}
