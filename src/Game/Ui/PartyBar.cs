namespace SpiltInk;

/// <summary>The three friends who come along, and the choice among the player's parties.</summary>
public class PartyBar : Component
{
    [Scene] readonly PartyPlace[] places = [];
    [Scene] readonly Dropdown choice = null!;

    int[] presets = [];
    Action<int>? changed;

    /// <summary>The index of the chosen party.</summary>
    public int Preset { get; private set; }

    /// <summary>Shows a party; the listener hears of every other one that the player chooses.</summary>
    public void Open(int preset, Action<int>? changed = null)
    {
        this.changed = changed;
        Preset = preset;
        Refresh();
    }

    /// <summary>Follows the parties as the player changes them.</summary>
    public void Refresh()
    {
        presets = [.. Enumerable.Range(0, DataHandler.ComradePresetPlay.Length).Where(index => DataHandler.ComradePresetPlay[index].isEnabled)];
        choice.SetOptions(presets.Select(index => new DropdownOption(FormatString.PartyName(index))));
        choice.SetWithoutEvent(Math.Max(0, Array.IndexOf(presets, Preset)));
        Show();
        choice.Interactable = HasOther();
    }

    public void Choose(int line)
    {
        Show();
        changed?.Invoke(Preset);
    }

    /// <summary>Whether there are friends in any other party: else there is nothing to choose.</summary>
    bool HasOther() => presets.Any(preset => preset != Preset && DataHandler.ComradePresetPlay[preset].party.Any(friend => friend > 0));

    void Show()
    {
        Preset = presets.ElementAtOrDefault(choice.Value);
        var party = DataHandler.ComradePresetPlay.At(Preset)?.party ?? [];
        for (var i = 0; i < places.Length; i++)
        {
            places[i].Show(i, party.ElementAtOrDefault(i));
        }
    }
}
