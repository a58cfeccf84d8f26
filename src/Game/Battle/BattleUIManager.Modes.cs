namespace SpiltInk;

/// <summary>What each mode shows over its battle: its gauges, and the buttons that leave it.</summary>
public partial class BattleUIManager
{
    [Scene] readonly Camera mainCamera = null!;

    /// <summary>The bars at the top of boss battles, of the tower and of most dungeons, and what the other modes have instead.</summary>
    [Scene] readonly SceneObject goBossStage = null!;
    [Scene] readonly SceneObject groupProteinDg = null!;
    [Scene] readonly SceneObject groupThemeDg = null!;
    [Scene] readonly SceneObject goPanelPvp = null!;

    [Scene] readonly Dictionary<BattleType, BattleBar> bars = [];
    [Scene] readonly Dictionary<BattleType, SceneObject> goBarIcons = [];

    /// <summary>Leave a boss, the tower or a dungeon, a theme dungeon, a duel.</summary>
    [Scene] readonly SceneObject goBossRetire = null!;
    [Scene] readonly Button btnDgExit = null!;
    [Scene] readonly Button btnThemeDgExit = null!;
    [Scene] readonly Button btnBattleExit = null!;

    /// <summary>Fills a mode's gauges; they stay hidden until <see cref="ShowGauges"/>.</summary>
    void SetGauges(BattleType mode, string opponent)
    {
        foreach (var icon in goBarIcons.Values)
        {
            icon.SetActive(false);
        }
        goBarIcons.GetValueOrDefault(mode)?.SetActive(true);
        ActiveMobNamePanel(opponent, mode);
        var bar = bars[mode];
        bar.Name = opponent;
        bar.TimeLeft.Value = 1;
        bar.Seconds = (int)MathF.Ceiling(BattleHandler.fBattleTime);
        if (bar.HitPoints is { } hitPoints)
        {
            hitPoints.Value = 1;
        }
    }

    void ShowGauges(BattleType mode)
    {
        HideGauges();
        var bar = bars[mode].Object;
        bar.SetActive(true);
        bar.Parent!.SetActive(true);
    }

    void HideExit()
    {
        btnDgExit.Interactable = false;
        Show(false, btnDgExit);
    }

    void HideGauges()
    {
        foreach (var bar in bars.Values)
        {
            bar.Object.SetActive(false);
        }
        goBossStage.SetActive(false);
        groupProteinDg.SetActive(false);
        groupThemeDg.SetActive(false);
        goBossRetire.SetActive(false);
    }
}
