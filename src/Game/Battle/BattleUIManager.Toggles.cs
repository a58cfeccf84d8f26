namespace SpiltInk;

/// <summary>Automatic battle, companions, fever and boss challenge: what runs, and what the player chose.</summary>
public partial class BattleUIManager
{
    public bool bAutoBattle { get; set; }
    public bool bAutoFever { get; set; }
    public bool bAutoComradeBattle { get; set; }
    public bool bAutoBossBattle { get; set; }

    /// <summary>Charge of the boss challenge, from 0 to 10.</summary>
    public int iAutoBossCount { get; set; }

    public void OnOffAutoBattle()
    {
    }

    public void OnAutoBattle()
    {
    }

    public void RestoreAutoBattle()
    {
    }

    public void OffAutoBattle()
    {
    }

    public bool GetAutoBattleSetting() => bAutoBattle;

    public void OnOffAutoComradeBattle()
    {
    }

    public void OnAutoComradeBattle()
    {
    }

    public void RestoreAutoComradeBattle()
    {
    }

    public void OffAutoComradeBattle()
    {
    }

    public bool GetComradeAutoBattleSetting() => bAutoComradeBattle;

    public void OnOffAutoFever()
    {
    }

    public bool GetAutoFeverSetting() => bAutoFever;

    public void OnOffBossAutoToggle()
    {
    }

    /// <summary>Holds the boss challenge while a screen covers the battle.</summary>
    public void PauseBossAuto()
    {
    }

    public void RestoreBossAuto()
    {
    }

    public void OffBossAutoToggle()
    {
    }

    public void AddAutoBossCount()
    {
    }

    public void ResetiAutoBossCount()
    {
    }

    public int GetAutoBossCount() => iAutoBossCount;

    public bool GetAutoBossBattle() => bAutoBossBattle;
}
