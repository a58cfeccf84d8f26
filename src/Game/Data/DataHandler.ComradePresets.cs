namespace SpiltInk;

/// <summary>The party presets, and the companions of the one in use.</summary>
public static partial class DataHandler
{
    public static void LoadComradePresetPlay(pComradePresetPlay[]? datas)
    {
    }

    public static void LoadComradePresetPlaySub()
    {
    }

    /// <summary>The companion in place 1, 2 or 3; -1 for none.</summary>
    public static int CurComrade(int islot) => 0;

    public static string? CurComradePath(int islot) => null;

    public static long GetComradeSlotActive1(int islot) => 0;

    public static long GetComradeSlotPassive1(int islot) => 0;

    /// <summary>Drawing order of a companion on the battlefield.</summary>
    public static int GetComradeLayerOrder(int key, int slotindex) => 0;
}
