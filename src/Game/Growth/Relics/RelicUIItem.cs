namespace SpiltInk;

/// <summary>The row of a relic: it is raised with its copies, by chance or for certain, and its copies can be broken up.</summary>
/// <remarks>Levels, copies and stones change at once; the server hears of all steps of one press together.</remarks>
public partial class RelicUIItem : GrowRow
{
    HeldBatch<pRelicReinData> trying = null!;
    HeldBatch<pRelicReinData> buying = null!;
    dRelic row = null!;

    static RelicUIManager Manager => RelicUIManager.Instance;

    cRelicPlaySub Relic => DataHandler.GetRelicPlay(Key)!;

    public void SetData(dRelic data)
    {
        row = data;
        ShowItem(data.id, data.name);
        RefreshCellView();
    }

    /// <summary>Tries with copies, which may fail.</summary>
    public void PointDownRelicReinBtn() => Press(trying);

    /// <summary>Certain levels, for copies and stones.</summary>
    public void PointDownRelicRein2Btn() => Press(buying);

    public void DecomposeRelic()
    {
        if (DataHandler.GetRelicCount(Key) > 0)
        {
            Manager.OpenDecomposeRelic(Key);
        }
    }

    protected override void Created()
    {
        base.Created();
        trying = new(this) { Begin = NewLevels, CanStep = CanTry, Step = Try, Send = levels => RelicUIManager.Present?.Tries.Send(levels) };
        buying = new(this) { Begin = NewLevels, CanStep = CanBuy, Step = Buy, Send = levels => RelicUIManager.Present?.CertainLevels.Send(levels) };
        Hold(btnReinforceUpgrade, trying);
        Hold(btnReinforceUpgrade2, buying);
    }

    pRelicReinData NewLevels() => new()
    {
        id = Key,
        befLevel = Relic.level,
        aftLevel = Relic.level,
        befFailCount = Relic.failCount,
        aftFailCount = Relic.failCount,
        befCount = Relic.count,
        aftCount = Relic.count,
        befRelicStone = DataHandler.RelicStone,
        aftRelicStone = DataHandler.RelicStone,
        befRelicStoneUsed = DataHandler.RelicStoneUsed,
        aftRelicStoneUsed = DataHandler.RelicStoneUsed,
    };

    bool CanTry(pRelicReinData levels) =>
        levels.aftLevel < row.maxLv && Relic.count >= DataHandler.Const.relicLevelUpPrice1 && Manager.Tries.Accepts(levels);

    void Try(pRelicReinData levels)
    {
        var isRaised = DataHandler.LevelUpRelic1(Key);
        (levels.aftLevel, levels.aftFailCount) = (Relic.level, Relic.failCount);
        levels.aftCount -= DataHandler.Const.relicLevelUpPrice1;
        Manager.Tries.Keep(levels);
        Answer(btnReinforceUpgrade, isRaised);
    }

    bool CanBuy(pRelicReinData levels) =>
        levels.aftLevel < row.maxLv && Relic.count >= DataHandler.Const.relicLevelUpPrice2
        && levels.aftRelicStone >= DataHandler.GetRelicLvUpPrice3(Key, levels.aftLevel) && Manager.CertainLevels.Accepts(levels);

    void Buy(pRelicReinData levels)
    {
        var (copies, stones) = (DataHandler.Const.relicLevelUpPrice2, DataHandler.GetRelicLvUpPrice3(Key, levels.aftLevel));
        DataHandler.LevelUpRelic(Key, ++levels.aftLevel, levels.aftFailCount = 0, Relic.count - copies);
        levels.aftCount -= copies;
        levels.useRelicStone += stones;
        levels.aftRelicStone -= stones;
        levels.aftRelicStoneUsed += stones;
        Manager.CertainLevels.Keep(levels);
        DataHandler.SubRelicStone(eGoodsUse.RelicLevel, stones);
        Answer(btnReinforceUpgrade2, isRaised: true);
    }
}
