namespace SpiltInk;

/// <summary>The party that the player puts together. Nobody else hears of it before it is saved.</summary>
public partial class ComradeUIManager
{
    [Scene] readonly JoinPlace[] places = [];

    pComradePresetSave presetData = new();

    /// <summary>The chosen friend is lifted: the next touch on a place puts him there.</summary>
    public bool IsJoining { get; private set; }

    /// <summary>The place of a friend in the party on the screen, or -1.</summary>
    public int PlaceOf(int id) => Array.IndexOf(presetData.party, id);

    /// <summary>A touch on a place: shows who stands there, or puts the lifted friend there. An empty one takes who is in view and still at home.</summary>
    public void ChangeParty(int slotindex)
    {
        if (!DataHandler.IsOpenComrade(slotindex))
        {
            Tell(FormatString.PlaceCondition(slotindex));
        }
        else if (PresetComradeUIIndex != MainParty || MayChangeBattle())
        {
            if (IsJoining || (presetData.party[slotindex] <= 0 && DataHandler.GetComradeHave(Chosen) && PlaceOf(Chosen) < 0))
            {
                Join(slotindex);
            }
            else if (presetData.party[slotindex] > 0)
            {
                Choose(presetData.party[slotindex]);
            }
        }
    }

    public void ResetPartyOfOne(int slotindex)
    {
        if (IsBossThere)
        {
            Tell(FormatString.Text("msg_presetbossnow"));
            return;
        }
        SfxManager.Present?.BtnComradeSFXStart();
        presetData.party[slotindex] = IdPreset.None;
        IsJoining = false;
        Refresh();
    }

    /// <summary>Who trains his friend puts nobody into the party.</summary>
    public void EndJoining()
    {
        if (IsJoining)
        {
            IsJoining = false;
            Refresh();
        }
    }

    /// <summary>He leaves the place where he stood before.</summary>
    void Join(int slot)
    {
        SfxManager.Present?.BtnComradeSFXStart();
        presetData.party = [.. presetData.party.Select((id, place) => place == slot ? Chosen : id == Chosen ? IdPreset.None : id)];
        IsJoining = false;
        Refresh();
    }

    void ShowPlaces()
    {
        var isSomebodyFree = Array.Exists(DataHandler.Comrades, row => DataHandler.GetComradeHave(row.id) && PlaceOf(row.id) < 0);
        for (var slot = 0; slot < places.Length; slot++)
        {
            places[slot].Show(slot, presetData.party[slot], Chosen, IsJoining, isSomebodyFree);
        }
        goUnsaved.SetActive(IsChanged);
        btnSave.Interactable = IsChanged;
    }
}
