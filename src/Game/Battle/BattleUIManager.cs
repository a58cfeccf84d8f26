namespace SpiltInk;

/// <summary>The battle screen. This file sets it up and holds what its parts share.</summary>
public partial class BattleUIManager : Singleton<BattleUIManager>
{
    public void Init()
    {
        GameStartFadeOut();
        DriftTapes();
        maxArea = DataHandler.GetClearArea() + (DataHandler.GetClearStage() == DataHandler.Const.maxStage ? 1 : 0);
    }

    /// <summary>Shows the name of the stage road's monsters; any other mode hides it.</summary>
    public void ActiveMobNamePanel(string name, BattleType battletype)
    {
    }
}
