namespace SpiltInk;

/// <summary>What a mode shows over its battle: gauges, and the buttons that leave it.</summary>
public partial class MainUIManager
{
    [Scene] readonly SceneObject BossUI = null!;
    [Scene] readonly SceneObject BossSurrenderBtn = null!;
    [Scene] readonly SceneObject groupProteinDg = null!;
    [Scene] readonly SceneObject btnDgExit = null!;
    [Scene] readonly SceneObject ThemeBattleUI = null!;
    [Scene] readonly SceneObject PvpBattleUI = null!;
    [Scene] readonly SceneObject PvpWaitUI = null!;
}
