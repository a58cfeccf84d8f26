namespace SpiltInk;

/// <summary>The party presets, and the companions of the one in use.</summary>
public static partial class DataHandler
{
    const int PresetCount = 5;

    /// <summary>The preset in use as the server last confirmed it.</summary>
    static pComradePresetPlay? ConfirmedPreset => Array.FindLast(ComradePresetPlay, preset => preset.order == PlayData.comradePresetOrder);

    public static void LoadComradePresetPlay(pComradePresetPlay[]? datas) => ComradePresetPlay = datas ?? [];

    /// <summary>Makes the editable presets anew from the confirmed ones.</summary>
    public static void LoadComradePresetPlaySub()
    {
        ComradePresetPlaySub = new cComradePresetPlaySub?[PresetCount];
        for (var i = 0; i < Math.Min(PresetCount, ComradePresetPlay.Length); i++)
        {
            var preset = ComradePresetPlay[i];
            ComradePresetPlaySub[i] = new cComradePresetPlaySub
            {
                name = preset.name,
                order = preset.order,
                isEnabled = preset.isEnabled,
                comradeId1 = preset.party[0],
                comradeId2 = preset.party[1],
                comradeId3 = preset.party[2],
            };
        }
    }

    /// <summary>The party as the server last confirmed it; a free place holds -1.</summary>
    public static int[] GetComradeParty() => [.. ConfirmedPreset?.party ?? [IdPreset.None, IdPreset.None, IdPreset.None]];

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

    /// <summary>The companion in place 1, 2 or 3; -1 for none.</summary>
    public static int CurComrade(int islot)
    {
        var preset = Array.Find(ComradePresetPlaySub, preset => preset?.order == PlayData.comradePresetOrder);
        return islot switch
        {
            1 => preset?.comradeId1,
            2 => preset?.comradeId2,
            3 => preset?.comradeId3,
            _ => null,
        } ?? IdPreset.None;
    }

    public static string? CurComradePath(int islot)
    {
        var party = ConfirmedPreset?.party ?? [];
        return islot >= 1 && islot <= party.Length && GetComradeHave(party[islot - 1]) ? GetComradePath(party[islot - 1]) : null;
    }

    public static long GetComradeSlotActive1(int islot) => CurComrade(islot) is >= 0 and var key ? GetComradeActive1(key, 0) : 0;

    public static long GetComradeSlotPassive1(int islot) => CurComrade(islot) is >= 0 and var key ? GetComradePassive1(key, 0) : 0;

    /// <summary>Drawing order of a companion on the battlefield; big and small figures have one of their own.</summary>
    public static int GetComradeLayerOrder(int key, int slotindex) => (key, slotindex) switch
    {
        (IdPreset.Comrade + 5 or IdPreset.Comrade + 29, _) => 30,
        (IdPreset.Comrade + 27, _) => -30,
        (IdPreset.Comrade + 28, _) => 20,
        (_, 0) => -20,
        (_, 1) => -10,
        (_, 2) => 10,
        _ => 0,
    };

    static bool IsOwnedOrNone(int key) => key < 0 || GetComradeHave(key);
}
