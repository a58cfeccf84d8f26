namespace SpiltInk;

/// <summary>Levels: the cards pay and count them at once, and the server hears of each hold as a whole.</summary>
public sealed partial class GearRequests
{
    /// <summary>Gold lies on the device, so what it has paid for outlasts a restart.</summary>
    public PaidSteps<pEquipReinData, pEquipReinReturn> GoldLevels { get; }

    public PaidSteps<pEquipReinData, pEquipReinReturn> DiamondLevels { get; }

    /// <summary>Sends a hold, unless there was nothing to pay for.</summary>
    public void SendGoldLevels(pEquipReinData levels)
    {
        if (levels.goldUsed.IsZero)
        {
            return;
        }
        GoldLevels.Send(levels);
    }

    public void SendDiamondLevels(pEquipReinData levels)
    {
        if (levels.diaUsed > 0)
        {
            DiamondLevels.Send(levels);
        }
    }

    PaidSteps<pEquipReinData, pEquipReinReturn> MakeGoldLevels() => new(outbox, names.ForGold)
    {
        IsKept = true,
        Thing = static levels => levels.id,
        Join = static (earlier, later) =>
            (earlier.aftLevel, earlier.aftFailCount, earlier.goldUsed) = (later.aftLevel, later.aftFailCount, earlier.goldUsed + later.goldUsed),
        Sending = static levels => (levels.aftGold, levels.aftGoldUsed) = (DataHandler.Gold, DataHandler.GoldUsed),
        Confirmed = (result, levels) => Confirm(result, levels.befLevel),
        Again = SetAgain,
        Back = levels =>
        {
            DataHandler.SetGold(DataHandler.Gold + levels.goldUsed, DataHandler.GoldUsed - levels.goldUsed);
            SetBack(levels);
        },
    };

    PaidSteps<pEquipReinData, pEquipReinReturn> MakeDiamondLevels() => new(outbox, names.ForDiamonds)
    {
        Thing = static levels => levels.id,
        Confirmed = ConfirmDiamonds,
        Again = SetAgain,
        Back = ReturnDiamonds,
    };

    void Confirm(pEquipReinReturn result, int levelBefore)
    {
        Gear.SetLevel(result.id, result.level, result.failCount);
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(names.Raised, result.level - levelBefore);
    }

    void ConfirmDiamonds(pEquipReinReturn result, pEquipReinData levels)
    {
        if (result.playCurrency is not { } wallet)
        {
            ReturnDiamonds(levels);
            return;
        }
        DataHandler.SetDia(wallet.diaPaid, wallet.diaFree, wallet.diaPaidUsed, wallet.diaFreeUsed);

        // The server hasn't charged for later levels yet, and the player must not spend the same diamonds twice.
        if (outbox.Unconfirmed.OfType<pEquipReinData>().Sum(later => later.diaUsed) is > 0 and var spent)
        {
            DataHandler.SubDia(Price, spent);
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

    void SetAgain(pEquipReinData levels)
    {
        if (Gear.Play(levels.id) is { } item && levels.aftLevel >= item.level)
        {
            Gear.SetLevel(levels.id, levels.aftLevel, levels.aftFailCount);
        }
    }

    void SetBack(pEquipReinData levels) => Gear.SetLevel(levels.id, levels.befLevel, levels.befFailCount);
}
