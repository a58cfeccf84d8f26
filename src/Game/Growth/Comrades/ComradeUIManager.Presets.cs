namespace SpiltInk;

/// <summary>The choice among the parties, their names, and what happens to changes that aren't saved.</summary>
public partial class ComradeUIManager
{
    [Scene] readonly Dropdown drdComradePreset = null!;
    [Scene] readonly InputField ipfdComradePresetName = null!;
    [Scene] readonly Sprite sprDiaIcon = null!;
    [Scene] readonly Sprite sprLockIcon = null!;
    [Scene] readonly Button btnSave = null!;
    [Scene] readonly SceneObject goUnsaved = null!;

    /// <summary>Place of the party on the screen.</summary>
    public int PresetComradeUIIndex { get; private set; }

    /// <summary>The party on the screen isn't as the server has it.</summary>
    public bool IsChanged => DataHandler.ComradePresetPlay.At(PresetComradeUIIndex) is { } kept
        && (kept.name != presetData.name || !kept.party.SequenceEqual(presetData.party));

    /// <summary>The way out of the screen.</summary>
    public void ComradeOff() => SettleChanges(screen.GoBack);

    /// <summary>The player chooses another party, or one that he can buy.</summary>
    public void OnDropdownComradeUIEvent(int index)
    {
        ShowPartyName();
        if (DataHandler.ComradePresetPlay[index].isEnabled)
        {
            SettleChanges(() => Edit(index));
        }
        else if (DataHandler.ComradePresetPlay[index - 1].isEnabled)
        {
            OfferParty(index + 1);
        }
    }

    /// <summary>The name is typed where it stands, beginning with the present one.</summary>
    public void InputFieldOn()
    {
        ipfdComradePresetName.SetWithoutEvent(FormatString.PartyName(presetData.name, PresetComradeUIIndex));
        ipfdComradePresetName.Object.SetActive(true);
        ipfdComradePresetName.Focus();
    }

    public void OnInputFieldEvent(string data)
    {
        presetData.name = data.Trim();
        ShowPartyName();
        ShowPlaces();
    }

    public void CloseNameField() => ipfdComradePresetName.Object.SetActive(false);

    /// <summary>Goes on as soon as changes are saved or given up. When they can't be saved, the player stays where he is.</summary>
    void SettleChanges(Action next)
    {
        if (!IsChanged)
        {
            next();
        }
        else if (Main.GetOpenPopup2Button() < 0)
        {
            Main.OpenPopup2Button(FormatString.Text("msg_presetnotsave"), () => Save(next), GiveUp, FormatString.Text("all_save"), FormatString.Text("all_cancel"));
        }

        void GiveUp()
        {
            Edit(PresetComradeUIIndex);
            next();
        }
    }

    /// <summary>Takes a party to the screen as the server has it.</summary>
    void Edit(int index)
    {
        var kept = DataHandler.ComradePresetPlay.At(index) ?? new pComradePresetPlay { order = index + 1 };
        PresetComradeUIIndex = index;
        presetData = new() { name = kept.name, order = kept.order, isEnabled = kept.isEnabled, party = [.. kept.party] };
        IsJoining = false;
        ShowParties();
        Refresh();
    }

    void ShowParties()
    {
        ShowMainChoice();
        drdComradePreset.SetOptions(DataHandler.ComradePresetPlay.Select(OptionOf));
        ShowPartyName();
    }

    void ShowPartyName()
    {
        drdComradePreset.SetWithoutEvent(PresetComradeUIIndex);
        drdComradePreset.Caption!.Value = FormatString.PartyName(presetData.name, PresetComradeUIIndex);
    }

    DropdownOption OptionOf(pComradePresetPlay preset, int index) =>
        preset.isEnabled ? new(FormatString.PartyName(index))
        : DataHandler.ComradePresetPlay[index - 1].isEnabled ? new(FormatString.Fill("{0:#,0}", PriceOf(preset.order)), sprDiaIcon)
        : new(FormatString.Text("all_lock"), sprLockIcon);
}
