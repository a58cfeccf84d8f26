namespace XemDataFormat;

/// <summary>One companion preset: who stands in the three party places.</summary>
public class cComradePresetPlaySub
{
    public string name = "";

    /// <summary>Number of the preset, by which the player record names the active one.</summary>
    public int order;

    /// <summary>The preset is bought.</summary>
    public bool isEnabled;
    public int comradeId1 = IdPreset.None;
    public int comradeId2 = IdPreset.None;
    public int comradeId3 = IdPreset.None;
}
