namespace SpiltInk;

/// <summary>The battle screen. This file sets it up and holds what its parts share.</summary>
public partial class BattleUIManager : Singleton<BattleUIManager>
{
    [Scene] readonly SceneObject panelMobName = null!;
    [Scene] readonly Text[] txtMobName = [];

    public void Init()
    {
        BattleUIObjectPool();
        SetView(isAgainstBoss: false);
        GameStartFadeOut();
        maxArea = DataHandler.GetClearArea() + (DataHandler.GetClearStage() == DataHandler.Const.maxStage ? 1 : 0);
        LoadToggles();
        DriftTapes();
        HideExit();
    }

    /// <summary>Shows the name of the stage road's monsters; any other mode hides it.</summary>
    public void ActiveMobNamePanel(string name, BattleType battletype)
    {
        var isOnRoad = battletype == BattleType.Stage;
        panelMobName.SetActive(isOnRoad);
        foreach (var text in isOnRoad ? txtMobName : [])
        {
            text.Value = name;
        }
    }
}
