namespace SpiltInk;

/// <summary>The battle clock, wins and losses, and the report of cleared stages.</summary>
public partial class BattleHandler
{
    public static void SetBattleTime(float ftick, bool bupdateui)
    {
    }

    /// <summary>One fixed step of the clock.</summary>
    public static void ControlBattleTime()
    {
    }

    /// <summary>A monster has died; in the soul dungeon the one of that place, else -1.</summary>
    public void CheckBattleWin(int index)
    {
    }

    public int SetStageMonsterCount(int i) => 0;

    public int GetStageMonsterCount() => iBattleCount;

    public void CheckShopPopStage(int ivalue)
    {
    }

    /// <summary>Asks the player whether to leave the battle; false when there is nothing to leave.</summary>
    public bool ExitBattleTry() => false;

    public void ExitBattleNow()
    {
    }

    public void ExitPvpBattle()
    {
    }

    public void FailedBossStage()
    {
    }
}
