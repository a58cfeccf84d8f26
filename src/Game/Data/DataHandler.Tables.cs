namespace SpiltInk;

/// <summary>Takes over the static tables.</summary>
public static partial class DataHandler
{
    public static void LoadConst(dConst? data)
    {
    }

    public static void LoadBg(dBackground[]? datas)
    {
    }

    public static void LoadMonster(dMonster[]? monsterdatas)
    {
    }

    public static void LoadArea(dArea[]? datas)
    {
    }

    public static void LoadStage(dStage[]? stagedatas)
    {
    }

    public static void LoadGachaLevel(dLevelCount[]? datas)
    {
    }

    public static void LoadGachaComradeLevel(dLevelComradeGachaCount[]? datas)
    {
    }

    public static void LoadAwaken(dAwaken[]? datas)
    {
    }

    public static void LoadComradeSkill(dComradeSkill[]? datas)
    {
    }

    public static void LoadPeerage(dPeerage[]? datas)
    {
    }

    public static void LoadQuest(dQuest[]? dailys, dQuest[]? weeklys, dQuest[]? achieves, dQuest[]? missions)
    {
    }

    public static void LoadShop(dShop[]? datas, dShopPop[]? popdatas)
    {
    }

    /// <summary>Replaces the event table and finds the events that are open now.</summary>
    public static void UpdateEvent(dEvent[]? datas)
    {
    }

    /// <summary>Fills every table that is still empty from the built-in ones.</summary>
    public static void InitDataHandler()
    {
    }
}
