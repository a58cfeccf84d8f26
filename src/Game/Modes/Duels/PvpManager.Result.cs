namespace SpiltInk;

/// <summary>The result of a duel: what it changed, and a new league as its great moment.</summary>
public partial class PvpManager
{
    const float CountSeconds = 0.8f;

    [Scene] readonly Overlay goPnResult = null!;
    [Scene] readonly SceneObject rtfPnResult = null!;
    [Scene] readonly SceneObject goResultWin = null!;
    [Scene] readonly SceneObject goResultLose = null!;
    [Scene] readonly SceneObject goResultDraw = null!;
    [Scene] readonly Slider sldResultMyDamage = null!;
    [Scene] readonly Text txtResultMyDamage = null!;
    [Scene] readonly Text txtResultEnemyDamage = null!;
    [Scene] readonly Image imgResultMyGrade = null!;
    [Scene] readonly Text txtResultMyGrade = null!;
    [Scene] readonly Text txtResultRank = null!;
    [Scene] readonly Text txtResultPoint = null!;
    [Scene] readonly Text txtResultGetCoin = null!;
    [Scene] readonly Text txtResultGetCoinXn = null!;
    [Scene] readonly SceneObject goResultRankUp = null!;
    [Scene] readonly SceneObject goResultRankDown = null!;
    [Scene] readonly ParticleSystem ptcResultRankUp = null!;

    public void OpenResult(pPvpResult duel, pPvpResultReturn reply)
    {
        (bOpenResult, pvpResultRequest, pvpResultReturn) = (false, null, null);
        goPnResult.Open();
        MainUIManager.Instance.PointerClickButtonVer_2(rtfPnResult);
        goResultWin.SetActive(duel.battleResult == eBattleResult.Win);
        goResultDraw.SetActive(duel.battleResult == eBattleResult.Draw);
        goResultLose.SetActive(duel.battleResult == eBattleResult.Lose);

        sldResultMyDamage.Value = 0.5f;
        sldResultMyDamage.SlideTo(duel.damageRatio / 100f, CountSeconds);
        txtResultMyDamage.Value = FormatString.Percent(duel.damageRatio);
        txtResultEnemyDamage.Value = FormatString.Percent(100 - duel.damageRatio);

        ShowCoins(duel.battleResult, DataHandler.GetPvpTier(reply.myTier));
        Count(reply.prevPoint, reply.myPoint, point => txtResultPoint.Value = FormatString.ToAddSubBracket(point, reply.pointAdd));
        Count(reply.myRank - reply.rankAdd, reply.myRank, rank => txtResultRank.Value = FormatString.ToAddSubBracketRank(rank, reply.rankAdd));
        ShowTier(DataHandler.GetPvpTier(reply.myTier), reply.tierAdd);
    }

    /// <summary>Back to the duels, and from there to the next rival.</summary>
    public void CloseResult()
    {
        goPnResult.Drop();
        goPnMain.OpenBehind();
        if (IsOpenPvpMain() && HasRivals)
        {
            goPnMatch.Open();
        }
    }

    /// <summary>The server has paid them already.</summary>
    void ShowCoins(eBattleResult result, dPvpTier tier)
    {
        var factor = DataHandler.GetOpenEventValue(eEventType.PvpReward);
        var (coins, bonus) = DuelRules.Coins(DataHandler.PvpSys!, tier, result, Math.Max(1, factor));
        txtResultGetCoin.Value = FormatString.ToAddSubBracket(coins, bonus);
        txtResultGetCoinXn.Object.SetActive(factor >= 1);
        txtResultGetCoinXn.Value = FormatString.Fill("x{0:0.##}", factor);
    }

    void ShowTier(dPvpTier tier, int change)
    {
        imgResultMyGrade.Sprite = Global.GetTierImage(tier.path);
        txtResultMyGrade.Value = LocalizationText.GetText(tier.name);
        goResultRankUp.SetActive(change > 0);
        goResultRankDown.SetActive(change < 0);
        if (change > 0)
        {
            SfxManager.Present?.ContentOpenSFXStart();
            MainUIManager.Instance.PointerClickButtonVer_5(imgResultMyGrade.Object);
            ptcResultRankUp.Play();
        }
    }

    static void Count(int from, int to, Action<int> show)
    {
        float value = from;
        show(from);
        Tweens.Value(() => value, next => show((int)MathF.Round(value = next)), to, CountSeconds);
    }
}
