namespace SpiltInk;

/// <summary>The levels of relics, paid with copies and relic stones, which the server keeps.</summary>
public partial class RelicUIManager
{
    /// <summary>Tries with copies alone, which may fail.</summary>
    public PaidSteps<pRelicReinData, pRelicReinReturn> Tries { get; private set; } = null!;

    /// <summary>Certain levels, for copies and stones.</summary>
    public PaidSteps<pRelicReinData, pRelicReinReturn> CertainLevels { get; private set; } = null!;

    /// <summary>Breaks copies into stones, which the server alone can do.</summary>
    public static void Decompose(int key, int count, Action<pRelicDecomposeData> done) =>
        SvConnectManager.Instance.Send<pRelicDecomposeReturn, pRelicDecomposeData>(
            Errand.Ask,
            UrlApi.RelicDecompose,
            new pRelicDecomposeData { id = key, count = count },
            (result, request) =>
            {
                if (result.playCurrency is { } wallet)
                {
                    DataHandler.SetGoods(wallet, true);
                }
                DataHandler.DecomposeRelic(result.id, result.count);
                done(request);
            });

    protected override void Created()
    {
        Tries = new(UrlApi.RelicRein1) { Confirmed = Confirm, Back = TakeBack };
        CertainLevels = new(UrlApi.RelicRein2) { Confirmed = ConfirmCertain, Back = TakeBack };
    }

    static void Confirm(pRelicReinReturn result, pRelicReinData levels)
    {
        if (SvConnectManager.Instance.IsSettled)
        {
            DataHandler.LevelUpRelic(result.id, result.level, result.failCount, result.count);
        }
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(eCondition.RelicReinSucc, result.level - levels.befLevel);
    }

    /// <summary>Copies may have come in meanwhile, so only those that the steps have taken are given back.</summary>
    static void TakeBack(pRelicReinData levels)
    {
        DataHandler.SetRelicStone(DataHandler.RelicStone + levels.useRelicStone, DataHandler.RelicStoneUsed - levels.useRelicStone);
        var (level, fails) = (DataHandler.GetRelicLevel(levels.id), DataHandler.GetRelicPlay(levels.id)!.failCount);
        if ((level, fails).CompareTo((levels.befLevel, levels.befFailCount)) > 0)
        {
            (level, fails) = (levels.befLevel, levels.befFailCount);
        }
        DataHandler.LevelUpRelic(levels.id, level, fails, DataHandler.GetRelicCount(levels.id) + levels.befCount - levels.aftCount);
    }

    static void ConfirmCertain(pRelicReinReturn result, pRelicReinData levels)
    {
        if (result.playCurrency is not { } wallet)
        {
            TakeBack(levels);
            return;
        }
        if (SvConnectManager.Instance.IsSettled)
        {
            DataHandler.SetGoods(wallet, true);
        }
        Confirm(result, levels);
        DataHandler.AddPlayRecord(eCondition.RelicReinTry, result.level - levels.befLevel);
    }
}
