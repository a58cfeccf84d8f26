namespace SpiltInk;

/// <summary>The roots of all screens. A screen is open while its root is active; one that no scene file holds can't be opened yet.</summary>
public partial class MainUIManager
{
    [Scene(Optional = true)] readonly SceneObject? goReinforceMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? goWeaponMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? goClothesMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? goRelicMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? goComradeMainUI = null;

    [Scene(Optional = true)] readonly SceneObject? goGachaMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? goGachaSkeleton = null;
    [Scene(Optional = true)] readonly SceneObject? GachaRateUI = null;
    [Scene(Optional = true)] readonly SceneObject? PunchUI = null;
    [Scene(Optional = true)] readonly SceneObject? GoodsUI = null;

    [Scene(Optional = true)] readonly SceneObject? goShopMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? goSkinMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? PassUI = null;
    [Scene(Optional = true)] readonly SceneObject? QuestUI = null;
    [Scene(Optional = true)] readonly SceneObject? MailUI = null;
    [Scene(Optional = true)] readonly SceneObject? RankUI = null;
    [Scene(Optional = true)] readonly SceneObject? goSettingPanel = null;
    [Scene(Optional = true)] readonly SceneObject? goPnOfflineReward = null;

    [Scene(Optional = true)] readonly SceneObject? goMapMainUI = null;
    [Scene(Optional = true)] readonly SceneObject? MapStageUI = null;
    [Scene(Optional = true)] readonly SceneObject? MonsterUI = null;

    [Scene(Optional = true)] readonly SceneObject? DungeonSelectUI = null;
    [Scene(Optional = true)] readonly SceneObject? DiaDgPercentageUI = null;

    /// <summary>The entry screens and the results of the tower and the dungeons.</summary>
    [Scene(Optional = true)] readonly Dictionary<BattleType, SceneObject> DgUI = [];
    [Scene(Optional = true)] readonly Dictionary<BattleType, SceneObject> ResultUI = [];
    [Scene(Optional = true)] readonly SceneObject? goDgResult = null;

    /// <summary>What a mode shows over its battle: gauges, and the buttons that leave it.</summary>
    [Scene(Optional = true)] readonly SceneObject? BossUI = null;
    [Scene(Optional = true)] readonly SceneObject? BossSurrenderBtn = null;
    [Scene(Optional = true)] readonly SceneObject? groupProteinDg = null;
    [Scene(Optional = true)] readonly SceneObject? btnDgExit = null;
    [Scene(Optional = true)] readonly SceneObject? ThemeBattleUI = null;
    [Scene(Optional = true)] readonly SceneObject? PvpBattleUI = null;
    [Scene(Optional = true)] readonly SceneObject? PvpWaitUI = null;

    public bool HasMap => goMapMainUI != null;

    public bool IsReinforceOpen() => IsOpen(goReinforceMainUI);

    public bool IsClothesOpen() => IsOpen(goClothesMainUI);

    public bool IsWeaponOpen() => IsOpen(goWeaponMainUI);

    public bool IsRelicOpen() => IsOpen(goRelicMainUI);

    public bool IsShopOpen() => IsOpen(goShopMainUI);

    public bool IsGachaOpen() => IsOpen(goGachaMainUI);

    /// <summary>True while anything but the bare battle is open.</summary>
    public bool AnyUIOpenCheck() =>
        CartoonManager.Instance.ActiveSelf()
        || AttendUIManager.Instance.ActiveSelf()
        || ShopManager.Instance.ActiveSelf()
        || PvpManager.Instance.ActiveSelf()
        || ChatUIManager.Instance.ActiveSelf()
        || PveManager.Instance.ActiveSelf()
        || ThemeDgManager.Instance.ActiveSelf()
        || SubUIManager.Instance.ActiveSelf()
        || EventUIManager.Instance.ActiveSelf()
        || IsOpenPeerageInfo()
        || ResultUI.Values.Any(IsOpen)
        || (IsOpen(BossUI) && IsOpen(BossSurrenderBtn))
        || Array.Exists<SceneObject?>(
            [
                GachaRateUI, goComradeMainUI, goShopMainUI, PassUI, QuestUI, RankUI, goSkinMainUI, MailUI, goSettingPanel, goPnOfflineReward,
                MapStageUI, goMapMainUI, MonsterUI, ThemeBattleUI, PvpBattleUI, PvpWaitUI, PunchUI, GoodsUI, goReinforceMainUI, goClothesMainUI,
                goWeaponMainUI, goRelicMainUI, goGachaMainUI, DungeonSelectUI,
            ],
            IsOpen);

    static bool IsOpen(SceneObject? root) => root is { ActiveSelf: true };
}
