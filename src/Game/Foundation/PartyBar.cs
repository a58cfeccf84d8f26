namespace SpiltInk;

/// <summary>The three friends who come along, and the choice among the player's parties.</summary>
public class PartyBar : Component
{
    [Scene] readonly ItemFace[] friends = null!;
    [Scene] readonly Dropdown choice = null!;

    int[] presets = [];
    Action<int>? changed;

    /// <summary>The index of the chosen party.</summary>
    public int Preset { get; private set; }

    public bool CanChoose { set => choice.Interactable = value; }

    /// <summary>Shows a party; the listener hears of every other one that the player chooses.</summary>
    public void Open(int preset, Action<int>? changed = null)
    {
        this.changed = changed;
        presets = [.. Enumerable.Range(0, DataHandler.ComradePresetPlay.Length).Where(index => DataHandler.ComradePresetPlay[index].isEnabled)];
        choice.SetOptions(presets.Select(index => new DropdownOption(NameOf(index))));
        choice.SetWithoutEvent(Math.Max(0, Array.IndexOf(presets, preset)));
        Show();
    }

    public void Choose(int line)
    {
        Show();
        changed?.Invoke(Preset);
    }

    void Show()
    {
        Preset = presets.ElementAtOrDefault(choice.Value);
        var party = presets.Length == 0 ? [] : DataHandler.GetComradeParty(Preset);
        for (var i = 0; i < friends.Length; i++)
        {
            var friend = party.ElementAtOrDefault(i);
            friends[i].Object.SetActive(friend > 0);
            if (friend > 0)
            {
                friends[i].Show(friend);
            }
        }
    }

    static string NameOf(int index) => DataHandler.ComradePresetPlay[index].name is { Length: > 0 } name
        ? name
        : FormatString.Fill(LocalizationText.GetText("all_presetnum"), index + 1);
}
