namespace SpiltInk;

/// <summary>Takes over the player's state, the server's copy or the device's.</summary>
public static partial class DataHandler
{
    public static void LoadSkillPlay(cSkillPlaySub[]? datas)
    {
    }

    public static void LoadWeaponPlay(cWeaponPlaySub[]? datas)
    {
    }

    public static void LoadCostumePlay(cCostumePlaySub[]? datas)
    {
    }

    public static void LoadComradePlay(cComradePlaySub[]? datas)
    {
    }

    public static void LoadRelicPlay(cRelicPlaySub[]? datas)
    {
    }

    public static void LoadMusclePlay(cMusclePlaySub[]? datas)
    {
    }

    public static void LoadSkinPlay(cSkinPlaySub[]? datas)
    {
    }

    public static void LoadPlayData(cPlay? data, cPlayRecordDaily? dailydata, cPlayRecordWeekly? weeklydata, cPlayRecordTotal? totaldata)
    {
    }

    public static void LoadPlayGoods(cPlayGoods? goodsdata)
    {
    }

    public static void LoadPlayAd(cPlayAd? data)
    {
    }

    public static void LoadTowerPlay(cTowerPlay? data)
    {
    }

    public static void LoadGoldDgPlay(cGoldDgPlay? data)
    {
    }

    public static void LoadDiaDgPlay(cDiaDgPlay? data)
    {
    }

    public static void LoadEquipDgPlay(cEquipDgPlay? data)
    {
    }

    public static void LoadSoulDgPlay(cSoulDgPlay? data)
    {
    }

    public static void LoadProteinDgPlay(cProteinDgPlay? data)
    {
    }

    public static void LoadRelicDgPlay(cRelicDgPlay? data)
    {
    }

    public static void LoadQuestPlay(cQuestPlaySub[]? dailys, cQuestPlaySub[]? weeklys, cQuestPlaySub[]? achieves)
    {
    }

    public static void LoadMail(dMail[]? mails, bool bserver)
    {
    }

    public static void LoadShopPlay(cShopPlaySub[]? playdatas, cShopPlayLimitSub[]? limitdatas)
    {
    }

    /// <summary>Completes every record that the server did not send from the device's copy.</summary>
    public static void InitPlayData()
    {
    }
}
