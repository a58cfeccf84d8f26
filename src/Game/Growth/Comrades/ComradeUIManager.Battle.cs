namespace SpiltInk;

/// <summary>The party in the battle, and the choice of the main one above its three buttons.</summary>
public partial class ComradeUIManager
{
    [Scene] readonly Dropdown drdComradePresetMain = null!;

    /// <summary>Place of the party that fights on the road.</summary>
    static int MainParty => DataHandler.PlayData.comradePresetOrder - 1;

    /// <summary>Changes of the battle lock the choice, and free it again.</summary>
    public void OnOffMainPreset(bool onoff) => drdComradePresetMain.Interactable = onoff;

    /// <summary>Takes the padlocks off the places that the player has opened.</summary>
    public void SetComradeOpen()
    {
        for (var slot = 0; slot < PartySize; slot++)
        {
            Main.SetComradeLockState(slot, !DataHandler.IsOpenComrade(slot));
        }
        if (!DataHandler.IsOpenComrade(0))
        {
            OnOffMainPreset(false);
        }
    }

    /// <summary>Puts a party into the battle without making it the main one; true also frees the choice of that.</summary>
    public void ChangeMainPresetSettingOnly(int index, bool bchage)
    {
        PutIntoBattle(index, bchage);
        drdComradePresetMain.Caption!.Value = FormatString.PartyName(index);
        OnOffMainPreset(bchage);
    }

    /// <summary>The player chooses another main party.</summary>
    public void OnDropdownMainUIEvent(int index)
    {
        if (!MayChangeBattle())
        {
            drdComradePresetMain.SetWithoutEvent(MainParty);
            return;
        }
        DataHandler.PlayData.comradePresetOrder = index + 1;
        DataHandler.SavePlayData();
        PutIntoBattle(index, change: true);

        // The choice has no request of its own, and has to outlive a crash.
        SingleManager.CheckSaveData();
    }

    /// <summary>Nobody is exchanged while he is out, or before a boss.</summary>
    static bool MayChangeBattle()
    {
        var reason = Main.IsActiveAllComrade() ? "msg_presetbattlenow" : IsBossThere ? "msg_presetbossnow" : null;
        if (reason != null)
        {
            Tell(FormatString.Text(reason));
        }
        return reason == null;
    }

    static bool IsBossThere => BattleHandler.TypeNow is BattleType.EpicStage or BattleType.BossStage;

    /// <summary>The same message never lies there twice.</summary>
    static void Tell(string message)
    {
        if (!Main.IsPopup1ButtonOpen(message))
        {
            Main.OpenPopup1Button(message);
        }
    }

    static void PutIntoBattle(int index, bool change)
    {
        var party = DataHandler.ComradePresetPlay.At(index)?.party ?? [];
        for (var slot = 0; slot < PartySize; slot++)
        {
            var id = DataHandler.IsOpenComrade(slot) ? party.ElementAtOrDefault(slot) : IdPreset.None;
            var comrade = Global.GetComradeSTO(id);
            comrade?.id = id;
            CreatureHandler.SetComrade(comrade, slot);
            Main.SetComrade(comrade, slot, change);
        }
    }

    /// <summary>There is nothing to choose before a second party has somebody in it.</summary>
    void ShowMainChoice()
    {
        var parties = DataHandler.ComradePresetPlay.Where(preset => preset.isEnabled).ToArray();
        drdComradePresetMain.SetOptions(parties.Select((_, index) => new DropdownOption(FormatString.PartyName(index))));
        drdComradePresetMain.SetWithoutEvent(MainParty);
        drdComradePresetMain.Object.SetActive(parties.Count(preset => Array.Exists(preset.party, id => id > 0)) > 1);
    }
}
