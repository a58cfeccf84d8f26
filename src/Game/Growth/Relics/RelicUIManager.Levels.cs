namespace SpiltInk;

/// <summary>The levels of relics, paid with copies and relic stones, which the server keeps.</summary>
public partial class RelicUIManager
{
    Outbox outbox = null!;

    /// <summary>Tries with copies alone, which may fail.</summary>
    public PaidSteps<pRelicReinData, pRelicReinReturn> Tries { get; private set; } = null!;

    /// <summary>Certain levels, for copies and stones.</summary>
    public PaidSteps<pRelicReinData, pRelicReinReturn> CertainLevels { get; private set; } = null!;

    IEnumerable<pRelicReinData> Unconfirmed => outbox.Unconfirmed.OfType<pRelicReinData>();

    /// <summary>Breaks copies into stones, which the server alone can do. It has to know of all levels before.</summary>
    public void Decompose(int key, int count, Action<pRelicDecomposeData> done)
    {
        outbox.SendAgain();
        SvConnectManager.Instance.RequestSvPost<pRelicDecomposeReturn, pRelicDecomposeData>(
            true, 0, UrlApi.GetUrl(UrlApi.RelicDecompose), Take, null, new pRelicDecomposeData { id = key, count = count }, bdatasave: true, blogin: true);

        void Take(pRelicDecomposeReturn result, pRelicDecomposeData request)
        {
            TakeStones(result.playCurrency);
            DataHandler.DecomposeRelic(result.id, Math.Max(0, result.count - Unconfirmed.Where(levels => levels.id == result.id).Sum(CopiesOf)));
            done(request);
        }
    }

    protected override void Created()
    {
        outbox = new Outbox(this, "relics");
        Tries = MakeLevels(UrlApi.RelicRein1, Confirm);
        CertainLevels = MakeLevels(UrlApi.RelicRein2, ConfirmCertain);
    }

    static int CopiesOf(pRelicReinData levels) => levels.befCount - levels.aftCount;

    static void Confirm(pRelicReinReturn result, pRelicReinData levels)
    {
        DataHandler.LevelUpRelic(result.id, result.level, result.failCount, result.count);
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(eCondition.RelicReinSucc, result.level - levels.befLevel);
    }

    /// <summary>Copies may have come in meanwhile, so only what the steps have taken is counted off.</summary>
    static void SetAgain(pRelicReinData levels) =>
        DataHandler.LevelUpRelic(levels.id, levels.aftLevel, levels.aftFailCount, DataHandler.GetRelicCount(levels.id) - CopiesOf(levels));

    static void TakeBack(pRelicReinData levels)
    {
        DataHandler.SetRelicStone(DataHandler.RelicStone + levels.useRelicStone, DataHandler.RelicStoneUsed - levels.useRelicStone);
        DataHandler.LevelUpRelic(levels.id, levels.befLevel, levels.befFailCount, DataHandler.GetRelicCount(levels.id) + CopiesOf(levels));
    }

    PaidSteps<pRelicReinData, pRelicReinReturn> MakeLevels(string path, Action<pRelicReinReturn, pRelicReinData> confirmed) => new(outbox, path)
    {
        Thing = static levels => levels.id,
        Confirmed = confirmed,
        Again = SetAgain,
        Back = TakeBack,
    };

    void ConfirmCertain(pRelicReinReturn result, pRelicReinData levels)
    {
        if (result.playCurrency == null)
        {
            TakeBack(levels);
            return;
        }
        TakeStones(result.playCurrency);
        Confirm(result, levels);
        DataHandler.AddPlayRecord(eCondition.RelicReinTry, result.level - levels.befLevel);
    }

    /// <summary>Takes over the server's stones, but for what it hasn't charged yet: the player must not spend that twice.</summary>
    void TakeStones(cPlayGoods? wallet)
    {
        if (wallet != null)
        {
            var spent = Unconfirmed.Sum(static levels => levels.useRelicStone);
            DataHandler.SetRelicStone(wallet.relicStone - spent, wallet.relicStoneUsed + spent);
        }
    }
}
