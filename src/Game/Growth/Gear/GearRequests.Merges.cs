namespace SpiltInk;

/// <summary>Merges: so many copies of an item become the next one of the table.</summary>
public sealed partial class GearRequests
{
    /// <summary>Merges that were on their way when the server merged all: its counts hold whatever became of them.</summary>
    readonly HashSet<pEquipComposeData> settled = [];

    public PaidSteps<pEquipComposeData, pEquipComposeReturn> Merges { get; }

    /// <summary>Merges that the copies of all items allow; those of the last one have nothing to become.</summary>
    public int MergesPossible => Gear.Compositions - GearRules.Compositions(Gear.Kind, Gear.Play(Gear.Table[^1].id)?.count ?? 0);

    /// <summary>Sends a hold. Copies of the last item have nothing to become, and whoever tries it hears why.</summary>
    public void SendMerge(pEquipComposeData merge)
    {
        if (merge.composeCount > 0)
        {
            Merges.Send(merge);
        }
        else if (merge.nextId == IdPreset.None)
        {
            MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_maxgrade"));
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
        outbox.SendAgain();
        SvConnectManager.Instance.RequestSvGet<pEquipComposeAllReturn>(
            true, 0, UrlApi.GetUrl(names.MergeAll), TakeAllMerged, static _ => { }, bdatasave: true, blogin: true);
    }

    /// <summary>Each merge may build on copies that the ones before have made, so all of them go in their order.</summary>
    PaidSteps<pEquipComposeData, pEquipComposeReturn> MakeMerges() => new(outbox, names.Merge)
    {
        Thing = _ => names.Kind,
        Confirmed = (result, merge) =>
        {
            settled.Remove(merge);
            DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
            DataHandler.AddPlayRecord(names.Merged, result.nextCount - merge.befNextCount);
        },
        Again = static _ => { },
        Back = merge =>
        {
            if (!settled.Remove(merge))
            {
                Gear.Uncompose(merge.id, merge.nextId, merge.composeCount);
            }
        },
    };

    void TakeAllMerged(pEquipComposeAllReturn result)
    {
        if (result.result == null)
        {
            return;
        }
        settled.UnionWith(outbox.Unconfirmed.OfType<pEquipComposeData>().Where(merge => IdPreset.KindOf(merge.id) == names.Kind));
        var before = ConditionRules.Count(names.Merged, eQuestType.Achieve, DataHandler.PlayRecordTotal);
        DataHandler.ReloadPlayRecord(result.playRecordDaily, result.playRecordWeekly, result.playRecordTotal);
        DataHandler.AddPlayRecord(names.Merged, ConditionRules.Count(names.Merged, eQuestType.Achieve, DataHandler.PlayRecordTotal) - before);
        Gear.SetAllComposed(result.result);
        MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_composeall"));
    }
}
