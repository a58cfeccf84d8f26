namespace SpiltInk;

/// <summary>The companions of the preset in use. A place holds a companion's id, or -1 when it is free.</summary>
public static partial class DataHandler
{
    /// <summary>The party as the server last confirmed it.</summary>
    public static int[] GetComradeParty() =>
        Array.FindLast(ComradePresetPlay, preset => preset.order == PlayData.comradePresetOrder) is { } preset
            ? [.. preset.party]
            : [IdPreset.None, IdPreset.None, IdPreset.None];

    public static int[] GetComradeParty(int index) => [.. ComradePresetPlay[index].party];

    public static bool IsComradePartyIn(int key) => IsOwnedOrNone(key) && Array.IndexOf(GetComradeParty(), key) >= 0;

    /// <summary>Puts a companion, or none, into a place of the preset being edited.</summary>
    public static bool SetComradeParty(int key, int slotindex)
    {
        if (!IsOwnedOrNone(key))
        {
            return false;
        }

        foreach (var preset in ComradePresetPlaySub)
        {
            if (preset?.order == PlayData.comradePresetOrder)
            {
                switch (slotindex)
                {
                    case 0: preset.comradeId1 = key; break;
                    case 1: preset.comradeId2 = key; break;
                    case 2: preset.comradeId3 = key; break;
                }
            }
        }

        SavePlayData();
        return true;
    }

    private static bool IsOwnedOrNone(int key) => key < 0 || GetComradeHave(key);
}
