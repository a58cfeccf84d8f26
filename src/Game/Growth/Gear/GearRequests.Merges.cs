namespace SpiltInk;

/// <summary>Merges: so many copies of an item become the next one of the table.</summary>
public sealed partial class GearRequests
{
    public PaidSteps<pEquipComposeData, pEquipComposeReturn> Merges { get; }

    /// <summary>Merges that the copies of all items allow; those of the last one have nothing to become.</summary>
    public int MergesPossible => Gear.Compositions - GearRules.Compositions(Gear.Kind, Gear.Play(Gear.Table[^1].id)?.count ?? 0);

    /// <summary>Sends a hold. Copies of the last item have nothing to become, and whoever tries it hears why.</summary>
    public void SendMerge(pEquipComposeData merge)
    {
        if (merge.nextId == IdPreset.None)
        {
            MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_maxgrade"));
        }
        else
        {
            Merges.Send(merge);
        }
    }

    /// <summary>Merges whatever can be merged, on the server alone.</summary>
    public void MergeAll()
    {
        if (MergesPossible < 1)
        {
            MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_nomaterial"));
            return;
        }
        SvConnectManager.Instance.Send<pEquipComposeAllReturn>(Errand.Ask, names.MergeAll, TakeAllMerged);
    }

    PaidSteps<pEquipComposeData, pEquipComposeReturn> MakeMerges() => new(names.Merge)
    {
        Confirmed = (result, merge) =>
        {
            DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
            DataHandler.AddPlayRecord(names.Merged, result.nextCount - merge.befNextCount);
        },
        Back = merge => Gear.Uncompose(merge.id, merge.nextId, merge.composeCount),
    };

    void TakeAllMerged(pEquipComposeAllReturn result)
    {
        if (result.result == null)
        {
            return;
        }
        var before = ConditionRules.Count(names.Merged, eQuestType.Achieve, DataHandler.PlayRecordTotal);
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(names.Merged, ConditionRules.Count(names.Merged, eQuestType.Achieve, DataHandler.PlayRecordTotal) - before);
        Gear.SetAllComposed(result.result);
        MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_composeall"));
    }
}
