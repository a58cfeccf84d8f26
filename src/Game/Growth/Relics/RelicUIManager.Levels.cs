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
        Tries = new(UrlApi.RelicRein1) { TryJoin = TryJoin, TakeOver = TakeOver, Confirmed = Confirm, Back = TakeBack };
        CertainLevels = new(UrlApi.RelicRein2) { TryJoin = TryJoin, TakeOver = TakeOverCertain, Confirmed = ConfirmCertain, Back = TakeBack };
    }

    static bool TryJoin(pRelicReinData earlier, pRelicReinData later)
    {
        if ((later.id, later.befLevel, later.befFailCount, later.befCount) != (earlier.id, earlier.aftLevel, earlier.aftFailCount, earlier.aftCount))
        {
            return false;
        }
        (earlier.aftLevel, earlier.aftFailCount, earlier.aftCount, earlier.useRelicStone) = (later.aftLevel, later.aftFailCount, later.aftCount, earlier.useRelicStone + later.useRelicStone);
        return true;
    }

    static void TakeOver(pRelicReinReturn result) => DataHandler.LevelUpRelic(result.id, result.level, result.failCount, result.count);

    static void TakeOverCertain(pRelicReinReturn result)
    {
        if (result.playCurrency is { } wallet)
        {
            DataHandler.SetGoods(wallet, true);
            TakeOver(result);
        }
    }

    static void Confirm(pRelicReinReturn result, pRelicReinData levels)
    {
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(eCondition.RelicReinSucc, result.level - levels.befLevel);
    }

    /// <summary>Copies may have come in meanwhile, and other steps behind these: only what these have taken and raised is undone.</summary>
    static void TakeBack(pRelicReinData levels)
    {
        DataHandler.SetRelicStone(DataHandler.RelicStone + levels.useRelicStone, DataHandler.RelicStoneUsed - levels.useRelicStone);
        var relic = DataHandler.GetRelicPlay(levels.id)!;
        DataHandler.LevelUpRelic(
            levels.id, relic.level - (levels.aftLevel - levels.befLevel), Math.Min(relic.failCount, levels.befFailCount), relic.count + levels.befCount - levels.aftCount);
    }

    static void ConfirmCertain(pRelicReinReturn result, pRelicReinData levels)
    {
        if (result.playCurrency == null)
        {
            TakeBack(levels);
            return;
        }
        Confirm(result, levels);
        DataHandler.AddPlayRecord(eCondition.RelicReinTry, result.level - levels.befLevel);
    }
}
