namespace SpiltInk;

/// <summary>Clocks and gauges of the modes.</summary>
public partial class BattleUIManager
{
    /// <summary>Ends the pulse of the boss's icon, so that the next battle may start one.</summary>
    void StopBossPulse()
    {
    }

    public void SetBattleTimerText(BattleType type, float tick, float ftime)
    {
    }

    public void SetProteinDgBar(int irate)
    {
    }

    public void ResetProteinDgStep(int diff)
    {
    }

    /// <summary>The player's share of a duel's damage, from 0 to 1 and in percent.</summary>
    public void SetPvpDamage(float frate, int irate)
    {
    }
}
