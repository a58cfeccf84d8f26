namespace SpiltInk;

/// <summary>Results of bosses and duels, with their texts and cartoons.</summary>
public partial class BattleUIManager
{
    public void SetEpicStageResultUISet(bool win, bool bclearalready)
    {
    }

    public void SetBossStageResultUIFade(bool win, bool bclearalready)
    {
    }

    public void NextBossTextClear()
    {
    }

    public void ShowCartoon()
    {
    }

    /// <summary>The cartoon that a boss or a new area opened has ended.</summary>
    public void EndCartoon()
    {
    }

    public bool IsDgResultOpen() => false;

    public void BtnDgExit()
    {
    }

    public void SetPvpResultUISet(eBattleResult battleresult)
    {
    }
}
