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

    /// <summary>A duel whose entry is paid, but which hasn't begun: the answer came when the player had gone away.</summary>
    (pPvpStartReturn Enemy, pPvpStartData Own)? paidDuel;

    /// <summary>The next duel costs nothing more, whoever is chosen for it.</summary>
    public bool IsDuelPaid => paidDuel != null;

    public void SelectMatchItem(int index)
    {
        if (opponentId != null || DataHandler.PvpMatches?.matches.At(index) is not { } rival)
        {
            return;
        }
        if (IsDuelPaid)
        {
            BeginDuel();
            return;
        }
        if (rival.battleResult == eBattleResult.Win)
        {
            SetMatchList();
            return;
        }
        if (!SvConnectManager.Instance.MayBegin())
        {
            return;
        }
        opponentId = rival.vsUserId;
        var body = new pPvpStartData { vsUserId = rival.vsUserId, pvpSpec = BuffManager.Instance.GetPvpSpecBest(DataHandler.pvpSpec) ?? DataHandler.pvpSpec };
        SvConnectManager.Instance.Send<pPvpStartReturn, pPvpStartData>(
            Errand.Ask, UrlApi.PvpBattleStart, body, ActionBattleStart, (_, _) => opponentId = null, () => opponentId = null);
    }

    void ActionBattleStart(pPvpStartReturn reply, pPvpStartData body)
    {
        opponentId = null;
        if (reply is not { playCurrency: not null, enemySpec: not null } || body.pvpSpec == null)
        {
            return;
        }
        TakeWallet(reply.playCurrency);
        paidDuel = (reply, body);
        if (IsOpenPvpMatch())
        {
            BeginDuel();
        }
    }

    void BeginDuel()
    {
        var (enemy, own) = paidDuel!.Value;
        (opponentId, paidDuel) = (own.vsUserId, null);
        Introduce(enemy);

        // Both screens go; what they held back stays at rest until the duel is over.
        MainUIManager.Instance.ShowBattle();
        BgmManager.Present?.PvpBGMStart();
        BattleHandler.Instance.ChangeBackground(DataHandler.PvpSys?.bgId ?? 0);
        BattleHandler.Instance.PvpStageChange(own.pvpSpec!, enemy.enemySpec!);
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
