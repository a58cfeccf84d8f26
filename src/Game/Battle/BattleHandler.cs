namespace SpiltInk;

/// <summary>
/// The battle's rules. This file holds its state and changes between its modes: each change makes ready at once,
/// and the transition that it starts brings the new mode in force through one of the completions.
/// </summary>
public partial class BattleHandler : Singleton<BattleHandler>
{
    /// <summary>Time limit of the battle in seconds.</summary>
    public static float fBattleTime { get; set; }

    /// <summary>Seconds left; 0 or less while the clock stands.</summary>
    public static float fBattleTick { get; set; }

    /// <summary>The mode whose rules are in force.</summary>
    public static BattleType type { get; set; }

    /// <summary>The mode as screens, input and buffs see it: <see cref="BattleType.Ready"/> while a change runs.</summary>
    public static BattleType TypeNow { get; set; }

    /// <summary>Where the last change leads.</summary>
    public static BattleType TypeChange { get; set; }

    /// <summary>From the start of a change to its completion.</summary>
    public bool onChangeStage { get; set; }

    /// <summary>The running change follows a cleared stage or a jump.</summary>
    public bool onStageClear { get; set; }

    /// <summary>Step of the equipment dungeon, or level of the protein dungeon, from 0.</summary>
    public int iBattleStep { get; set; }
    public int iBattleStepTotal { get; set; } = 1;

    /// <summary>Monsters left in the wave; in the protein dungeon punches left in this second.</summary>
    public int iBattleCount { get; set; }
    public int iBattleCountTotal { get; set; } = 1;

    /// <summary>On to the next stage, after a won boss.</summary>
    public void StageChange()
    {
    }

    /// <summary>Back to the present stage, after any other battle.</summary>
    public void ReturnStage()
    {
    }

    /// <summary>Jumps to a stage chosen on the map.</summary>
    public void GoToWantArea(int iarea, int istage, int icleararea, int iclearstage)
    {
    }

    /// <summary>Challenges the stage's boss, or the area's at its last stage.</summary>
    public void BossStageChange()
    {
    }

    public void EpicStageChange()
    {
    }

    public void TowerStageChange()
    {
    }

    public void GoldDgStageChange(int diff)
    {
    }

    public void DiaDgStageChange()
    {
    }

    public void EquipDgStageChange()
    {
    }

    public void SoulDgStageChange(int enemycnt)
    {
    }

    public void ProteinDgStageChange()
    {
    }

    public void RelicDgStageChange()
    {
    }

    public void ThemeDgStageChange(int icount)
    {
    }

    public void PvpStageChange(cPvpSpec specmy, cPvpSpec specenemy)
    {
    }

    public void PveStageRoomChange()
    {
    }

    public void PveBattleChange()
    {
    }
}
