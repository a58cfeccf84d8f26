namespace SpiltInk;

/// <summary>Levels: the cards pay and count them at once, and the server hears of each hold as a whole.</summary>
public sealed partial class GearRequests
{
    public PaidSteps<pEquipReinData, pEquipReinReturn> GoldLevels { get; }

    public PaidSteps<pEquipReinData, pEquipReinReturn> DiamondLevels { get; }

    PaidSteps<pEquipReinData, pEquipReinReturn> MakeGoldLevels() => new(names.ForGold)
    {
        IsForGold = true,
        TryJoin = static (earlier, later) =>
        {
            if ((later.id, later.befLevel, later.befFailCount) != (earlier.id, earlier.aftLevel, earlier.aftFailCount))
            {
                return false;
            }
            (earlier.aftLevel, earlier.aftFailCount, earlier.goldUsed) = (later.aftLevel, later.aftFailCount, earlier.goldUsed + later.goldUsed);
            return true;
        },
        Confirmed = (result, levels) => Confirm(result, levels.befLevel),
        Back = levels =>
        {
            DataHandler.SetGold(DataHandler.Gold + levels.goldUsed, DataHandler.GoldUsed - levels.goldUsed);
            SetBack(levels);
        },
    };

    PaidSteps<pEquipReinData, pEquipReinReturn> MakeDiamondLevels() => new(names.ForDiamonds)
    {
        TakeOver = static result =>
        {
            if (result.playCurrency is { } wallet)
            {
                DataHandler.SetGoods(wallet, true);
            }
        },
        Confirmed = ConfirmDiamonds,
        Back = ReturnDiamonds,
    };

    void Confirm(pEquipReinReturn result, int levelBefore)
    {
        if (Gear.Play(result.id) is { } item && item.level < result.level)
        {
            Gear.SetLevel(result.id, result.level, result.failCount);
        }
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(names.Raised, result.level - levelBefore);
    }

    void ConfirmDiamonds(pEquipReinReturn result, pEquipReinData levels)
    {
        if (result.playCurrency == null)
        {
            ReturnDiamonds(levels);
            return;
        }
        Confirm(result, levels.befLevel);
        DataHandler.AddPlayRecord(names.Tried, result.level - levels.befLevel);
    }

    void ReturnDiamonds(pEquipReinData levels)
    {
        var (paid, free) = (levels.aftDiaPaidUsed - levels.befDiaPaidUsed, levels.aftDiaFreeUsed - levels.befDiaFreeUsed);
        DataHandler.SetDia(DataHandler.DiaP + paid, DataHandler.DiaF + free, DataHandler.DiaPUsed - paid, DataHandler.DiaFUsed - free);
        SetBack(levels);
    }

    /// <summary>Takes off what these steps have raised: others may have come behind them.</summary>
    void SetBack(pEquipReinData levels)
    {
        if (Gear.Play(levels.id) is { } item)
        {
            Gear.SetLevel(levels.id, item.level - (levels.aftLevel - levels.befLevel), Math.Min(item.failCount, levels.befFailCount));
        }
    }
}
