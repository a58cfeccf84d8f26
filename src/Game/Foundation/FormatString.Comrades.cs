namespace SpiltInk;

/// <summary>Companions and their parties in words.</summary>
public static partial class FormatString
{
    /// <summary>The player's own name for a party, or its number.</summary>
    public static string PartyName(int index) => PartyName(DataHandler.ComradePresetPlay.At(index)?.name, index);

    public static string PartyName(string? name, int index) =>
        string.IsNullOrWhiteSpace(name) ? Fill(LocalizationText.GetText("all_presetnum"), index + 1) : name;
}
