namespace SpiltInk;

/// <summary>Duels against other players' heroes.</summary>
public class PvpManager : Singleton<PvpManager>
{
    public void Init()
    {
    }

    public void OpenMain() => MainUIManager.NotOpenYet();

    public void CheckMain(bool bforce)
    {
    }

    public void CheckPvpTime()
    {
    }

    public void LoadPvpSimple()
    {
    }

    public bool IsOpenPvpMain() => false;

    public bool IsOpenPvpMatch() => false;

    public void OnBadge()
    {
    }

    public void SetRefreshMyInfo()
    {
    }

    public void SetUpdateTopFlag()
    {
    }

    /// <summary>Reports a duel that has ended and shows its result; the share is the player's, in percent.</summary>
    public virtual void FinishBattle(eBattleResult result, BigInteger mydam, BigInteger enemydam, int myrate) =>
        BattleUIManager.Present?.SetPvpResultUISet(result);

    /// <summary>A duel without a result to be shown still ends on the road.</summary>
    public virtual void OpenPvpResult() => BattleHandler.Present?.ReturnStage();

    public void CloseResult()
    {
    }
}
