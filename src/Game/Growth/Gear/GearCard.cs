namespace SpiltInk;

/// <summary>The row of a weapon or costume: it is raised for gold or diamonds, merged, put on and shown.</summary>
/// <remarks>Levels, copies and what they cost change at once; the server hears of all steps of one press together.</remarks>
public partial class GearCard : GrowRow
{
    HeldBatch<pEquipReinData> trying = null!;
    HeldBatch<pEquipReinData> buying = null!;
    HeldBatch<pEquipComposeData> merging = null!;
    GearRequests requests = null!;
    GearRow row = null!;

    IGear Gear => requests.Gear;

    GearPlaySub Item => Gear.Play(Key)!;

    public SceneObject WearButton => btnApply.Object;

    public SceneObject RaiseButton => btnGold.Object;

    public void SetData(GearRequests gearrequests, GearRow data)
    {
        (requests, row) = (gearrequests, data);
        ShowItem(data.id, data.name, data.star);
        RefreshCellView();
    }

    public void PressGold() => Press(trying);

    public void PressDiamonds() => Press(buying);

    public void PressMerge() => Press(merging);

    /// <summary>One try, sent at once.</summary>
    public void PointClickReinforceBtn()
    {
        PressGold();
        Release();
    }

    public void PointClickApplyBtn()
    {
        SfxManager.Present?.BtnEquipSFXStart();
        if (requests.Wear(Key))
        {
            MainUIManager.Present?.PointerClickButton(btnApply.Object);
        }
    }

    public void PointClickViewBtn()
    {
        SfxManager.Present?.BtnEquipSFXStart();
        if (requests.Show(Key))
        {
            MainUIManager.Present?.PointerClickButton(btnView.Object);
        }
    }

    protected override void Created()
    {
        base.Created();
        trying = new(this) { Begin = NewLevels, CanStep = CanTry, Step = Try, Send = levels => requests.GoldLevels.Send(levels) };
        buying = new(this) { Begin = NewLevels, CanStep = CanBuy, Step = Buy, Send = levels => requests.DiamondLevels.Send(levels) };
        merging = new(this) { Begin = NewMerge, CanStep = CanMerge, Step = Merge, Send = merge => requests.SendMerge(merge) };
        Hold(btnGold, trying);
        Hold(btnDiamonds, buying);
        Hold(btnMerge, merging);
    }
}
