/*
 * Finishes a change of battle when the transition calls back. Most callbacks go through Complete,
 * which asks for the mode's background and then clears onChangeStage; the others only clear that
 * flag.
 */
namespace SpiltInk;

/// <summary>What the transitions call while the screen is dark.</summary>
public partial class BattleHandler
{
    /// <summary>
    /// Both monster pools are set again here, since the stage road may have moved on to another
    /// area; the boss callback below leaves them alone.
    /// </summary>
    public void StageChangeFunc()
    {
        CreatureHandler.SetStageMonsterPool();
        CreatureHandler.SetBossStageMonsterPool();
        Main?.UpdateStageNumText();
        Complete(DataHandler.GetAreaBg(0));
    }

    public void StageReturnFunc() => StageChangeFunc();

    public void EpicStageChangeFunc()
    {
        Main?.UpdateBossStageNumText();
        Complete(DataHandler.GetAreaBg(0));
    }

    public void BossStageChangeFunc() => EpicStageChangeFunc();

    public void TowerStageChangeFunc() => Complete(DataHandler.Tower.bgId);

    public void GoldDgStageChangeFunc() => Complete(DataHandler.GoldDg.bgId);

    public void DiaDgStageChangeFunc() => Complete(DataHandler.DiaDg.bgId);

    public void EquipDgStageChangeFunc() => Complete(DataHandler.EquipDg.bgId);

    public void SoulDgStageChangeFunc() => Complete(DataHandler.SoulDg.bgId);

    public void ProteinDgStageChangeFunc() => Complete(DataHandler.ProteinDg.bgId);

    public void RelicDgStageChangeFunc() => Complete(DataHandler.RelicDg.bgId);

    /// <summary>The background is set by the screen that starts it.</summary>
    public void ThemeDgStageChangeFunc() => onChangeStage = false;

    public void PvpStageChangeFunc() => onChangeStage = false;

    public void PveStageChangeFunc() => onChangeStage = false;

    /// <summary>
    /// ChangeBackground may only start a load and return, so the flag can fall before the new
    /// strips are on screen. Asking again for the background wanted last loads nothing.
    /// </summary>
    void Complete(int background)
    {
        ChangeBackground(background);
        onChangeStage = false;
    }
}
