namespace SpiltInk;

/// <summary>The way into a duel: the server takes the entry and names the opponent's values.</summary>
public partial class PvpManager
{
    [Scene] readonly Text txtBattleMyName = null!;
    [Scene] readonly Text txtBattleEnemyName = null!;
    [Scene] readonly Image imgWaitMyTier = null!;
    [Scene] readonly Text txtWaitMyName = null!;
    [Scene] readonly Text txtWaitMyPoint = null!;
    [Scene] readonly Text txtWaitMyRecord = null!;
    [Scene] readonly Image imgWaitEnemyTier = null!;
    [Scene] readonly Text txtWaitEnemyName = null!;
    [Scene] readonly Text txtWaitEnemyPoint = null!;
    [Scene] readonly Text txtWaitEnemyRecord = null!;

    /// <summary>Whom the player fights, from the press on: the list may be another one when the duel ends.</summary>
    string? opponentId;

    public void SelectMatchItem(int index)
    {
        if (opponentId != null || iLoading > 0 || DataHandler.PvpMatches?.matches.At(index) is not { } rival)
        {
            return;
        }
        if (rival.battleResult == eBattleResult.Win)
        {
            SetMatchList();
            return;
        }
        opponentId = rival.vsUserId;
        var body = new pPvpStartData { vsUserId = rival.vsUserId, pvpSpec = BuffManager.Instance.GetPvpSpecBest(DataHandler.pvpSpec) ?? DataHandler.pvpSpec };
        SvConnectManager.Instance.RequestSvPost<pPvpStartReturn, pPvpStartData>(
            true, 0, UrlApi.GetUrl(UrlApi.PvpBattleStart), ActionBattleStart, (_, _) => opponentId = null, body, bdatasave: true, blogin: true);
    }

    void ActionBattleStart(pPvpStartReturn reply, pPvpStartData body)
    {
        if (reply is not { playCurrency: not null, enemySpec: { } enemy } || body.pvpSpec is not { } own)
        {
            opponentId = null;
            return;
        }
        opponentId = body.vsUserId;
        TakeWallet(reply.playCurrency);
        Introduce(reply);

        // Both screens go; what they held back stays at rest until the duel is over.
        MainUIManager.Instance.ShowBattle();
        BgmManager.Present?.PvpBGMStart();
        BattleHandler.Instance.ChangeBackground(DataHandler.PvpSys?.bgId ?? 0);
        BattleHandler.Instance.PvpStageChange(own, enemy);
    }

    void Introduce(pPvpStartReturn enemy)
    {
        var (point, _, tier) = MyPlace();
        txtBattleMyName.Value = txtWaitMyName.Value = DataHandler.PlayData.playerName;
        txtBattleEnemyName.Value = txtWaitEnemyName.Value = enemy.enemyName;
        imgWaitMyTier.Sprite = Global.GetTierImage(tier.path);
        txtWaitMyPoint.Value = point;
        txtWaitMyRecord.Value = MyRecord();
        imgWaitEnemyTier.Sprite = Global.GetTierImage(enemy.enemyTier);
        txtWaitEnemyPoint.Value = FormatString.Text("all_formatrp", enemy.enemyPoint);
        txtWaitEnemyRecord.Value = Record(enemy.enemyWin, enemy.enemyDraw, enemy.enemyLose);
    }
}
