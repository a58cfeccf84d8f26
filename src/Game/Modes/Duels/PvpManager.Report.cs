namespace SpiltInk;

/// <summary>
/// The end of a duel. The report to the server and the heroes' poses run side by side; whichever ends last opens the
/// result. A duel that can't be reported ends on the road.
/// </summary>
public partial class PvpManager
{
    /// <summary>The poses are over, and the result waits for the server's answer.</summary>
    bool bOpenResult;

    /// <summary>The report whose answer the player awaits, or whose result he hasn't seen yet.</summary>
    pPvpResult? pvpResultRequest;
    pPvpResultReturn? pvpResultReturn;

    /// <summary>Reports a duel that has ended and shows its result; the share is the player's, in percent.</summary>
    public virtual void FinishBattle(eBattleResult result, BigInteger mydam, BigInteger enemydam, int myrate)
    {
        MainUIManager.Present?.ClosePopup2ButtonNotice();
        (bOpenResult, pvpResultRequest, pvpResultReturn) = (false, null, null);
        if (opponentId is { } opponent && IsRunning)
        {
            var report = pvpResultRequest = new pPvpResult
            {
                vsUserId = opponent,
                battleResult = result,
                damageRatio = myrate,
                vsDamageRatio = 100 - myrate,
                battleDamage = mydam,
                vsBattleDamage = enemydam,
            };
            SvConnectManager.Instance.Send<pPvpResultReturn, pPvpResult>(
                Errand.Keep, UrlApi.PvpBattleFinish, report, ActionBattleFinish, (_, _) => GoOnWithout(report), () => GoOnWithout(report));
        }
        opponentId = null;
        BattleUIManager.Present?.SetPvpResultUISet(result);
    }

    /// <summary>The poses are over.</summary>
    public virtual void OpenPvpResult()
    {
        if (pvpResultRequest != null && pvpResultReturn != null)
        {
            OpenResult(pvpResultRequest, pvpResultReturn);
        }
        else if (pvpResultRequest != null)
        {
            bOpenResult = true;
        }
        else
        {
            ReturnToRoad();
            BgmManager.Present?.AreaBGMStart();
            // What tells that the answer is late stays open.
            MainUIManager.Present?.UICamMove(false);
            CheckMain(true);
            LoadPvpSimple();
        }
    }

    /// <summary>An answer without the player's record says nothing.</summary>
    void ActionBattleFinish(pPvpResultReturn reply, pPvpResult report)
    {
        if (reply.playPvpRecord == null)
        {
            GoOnWithout(report);
            return;
        }
        var before = DataHandler.RankPVP;
        reply.rankAdd = reply.myRank - (before is { myRank: > 0 } ? before.myRank : reply.totalRank);
        reply.tierAdd = before is { myTier: > 0 } ? reply.myTier - before.myTier : 0;
        reply.pointAdd = reply.myPoint - reply.prevPoint;
        Mark(report);
        DataHandler.UpdateMyPvpRank(reply.totalRank, reply.myRank, reply.myTier, reply.myPoint, DataHandler.PlayData.weaponView, DataHandler.PlayData.costumeView);
        DataHandler.UpdatePvpRecord(reply.playPvpRecord);
        TakeWallet(reply.playCurrency);
        var isAwaited = pvpResultRequest == report;
        if (isAwaited)
        {
            pvpResultReturn = reply;
        }
        if (isAwaited && bOpenResult)
        {
            OpenPvpResult();
        }
        CheckMatchRefresh(isAwaited);
    }

    /// <summary>A new day may have brought other rivals meanwhile.</summary>
    static void Mark(pPvpResult report)
    {
        if (Array.Find(DataHandler.PvpMatches?.matches ?? [], match => match.vsUserId == report.vsUserId) is { } rival)
        {
            rival.battleResult = report.battleResult;
        }
    }

    /// <summary>The player goes on without a result.</summary>
    void GoOnWithout(pPvpResult report)
    {
        if (pvpResultRequest != report)
        {
            return;
        }
        pvpResultRequest = null;
        if (bOpenResult)
        {
            bOpenResult = false;
            OpenPvpResult();
        }
    }

    /// <summary>Ends the duel's battle, however its result was left.</summary>
    public void ReturnToRoad()
    {
        BattleHandler.Present?.ReturnStage();
        CreatureHandler.CalcOstAttack();
        CreatureHandler.CalcOstSpeed();
        CreatureHandler.ost?.ChangeAnimState(OstAnimState.Idle);
        CreatureHandler.ostEnemy?.ChangeAnimState(OstAnimState.Idle);
        CreatureHandler.UnloadOstEnemy();
    }
}
