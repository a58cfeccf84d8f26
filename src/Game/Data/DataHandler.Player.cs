using System.Globalization;

namespace SpiltInk;

/// <summary>
/// Takes over the player's state. The server's copy counts, but for what the game counts by itself: that comes from
/// the device when it was saved there later. Saves the core of it, too.
/// </summary>
public static partial class DataHandler
{
    /// <summary>The device's records are those of this player, or of nobody.</summary>
    static bool isOwnDevice;

    /// <summary>
    /// Another device has saved the player since: the records of this one are old, whatever their stamps say. Each login
    /// says it anew, before the tables come and reset all else.
    /// </summary>
    public static bool IsPlayedElsewhere { get; set; }

    public static void LoadPlayData(cPlay? data, cPlayRecordDaily? dailydata, cPlayRecordWeekly? weeklydata, cPlayRecordTotal? totaldata)
    {
        if (PlayData == null)
        {
            PlayData = ChooseCopy(data, cPlay.Load());
            AwaySince = PlayData.lastTime;
            PlayData.gachaWeaponLevel = Math.Max(1, PlayData.gachaWeaponLevel);
            PlayData.gachaCostumeLevel = Math.Max(1, PlayData.gachaCostumeLevel);
            PlayData.gachaComradeLevel = Math.Max(1, PlayData.gachaComradeLevel);
            PushPlayerStats();
        }

        PlayRecordDaily ??= ChooseCopy(dailydata, cPlayRecordDaily.Load());
        PlayRecordWeekly ??= ChooseCopy(weeklydata, cPlayRecordWeekly.Load());
        PlayRecordTotal ??= ChooseCopy(totaldata, cPlayRecordTotal.Load());
    }

    /// <summary>Gold that was bought in an earlier run and is confirmed only now: the device's own copy lacks it.</summary>
    public static BigInteger GoldOfLostAnswers
    {
        get => BigInteger.Parse(Storage.Saves.Get(LateGoldKey, "0"), CultureInfo.InvariantCulture);
        set => Storage.Saves.Set(LateGoldKey, value.ToString(CultureInfo.InvariantCulture));
    }

    static string LateGoldKey => $"late gold {SingleManager.UserID}";

    /// <summary>The device has taken over the server's count of spent gold: older games had one of their own.</summary>
    static string SharedCountKey => $"shared count {SingleManager.UserID}";

    public static void LoadPlayGoods(cPlayGoods? goodsdata)
    {
        if (goodsdata == null)
        {
            PlayGoods ??= cPlayGoods.Load();
            return;
        }

        // Gold is saved at every kill, the player's record but once a minute: the server may have a copy of the one and not of the other.
        var own = cPlayGoods.Load();
        var late = GoldOfLostAnswers;
        PlayGoods = goodsdata;
        if (isOwnDevice && own.lastTime > DateTime.MinValue && (bLoadLocalData || !SaveRules.IsOlder(own.lastTime, PlayData.lastTime)))
        {
            // What was bought with gold the server knows: after a restored backup the levels are gone, and their price comes back.
            // It knows more than the device when the machine went off before the disk had the last gold that came in.
            // An older game told its own count with each save, within a hold before the levels: told after it, they count twice there.
            var spent = Storage.Saves.Has(SharedCountKey) ? goodsdata.goldUsed : BigInteger.Min(goodsdata.goldUsed, own.goldUsed);
            goodsdata.gold = BigInteger.Max(goodsdata.gold, own.gold + own.goldUsed + late - spent);
            SavePlayGoods();
        }

        // Only now: whoever is cut off before finds all as it was.
        Storage.Saves.Set(SharedCountKey, true);
        if (late > 0)
        {
            GoldOfLostAnswers = 0;
        }
    }

    public static void LoadPlayAd(cPlayAd? data)
    {
        PlayAd = data ?? PlayAd ?? new cPlayAd();
        News.Tell(Topic.Videos);
    }

    public static void LoadTowerPlay(cTowerPlay? data)
    {
        TowerPlay = data ?? TowerPlay ?? cTowerPlay.Load();
        TowerMaxPlay = Math.Min(TowerPlay.clearDiff + 1, Tower.diffs.Length);
    }

    public static void LoadGoldDgPlay(cGoldDgPlay? data) => GoldDgPlay = data ?? GoldDgPlay ?? cGoldDgPlay.Load();

    public static void LoadDiaDgPlay(cDiaDgPlay? data) => DiaDgPlay = data ?? DiaDgPlay ?? cDiaDgPlay.Load();

    public static void LoadEquipDgPlay(cEquipDgPlay? data) => EquipDgPlay = data ?? EquipDgPlay ?? cEquipDgPlay.Load();

    public static void LoadSoulDgPlay(cSoulDgPlay? data) => SoulDgPlay = data ?? SoulDgPlay ?? cSoulDgPlay.Load();

    public static void LoadProteinDgPlay(cProteinDgPlay? data) => ProteinDgPlay = data ?? ProteinDgPlay ?? cProteinDgPlay.Load();

    public static void LoadRelicDgPlay(cRelicDgPlay? data) => RelicDgPlay = data ?? RelicDgPlay ?? cRelicDgPlay.Load();

    /// <summary>Completes every record that the server did not send from the device's copy.</summary>
    public static void InitPlayData()
    {
        LoadSkillPlay(null);
        LoadWeaponPlay(null);
        LoadCostumePlay(null);
        LoadComradePlay(null);
        LoadRelicPlay(null);
        LoadPlayData(null, null, null, null);
        LoadMusclePlay(null);
        LoadPlayGoods(null);
        LoadPlayAd(null);
        LoadTowerPlay(null);
        LoadGoldDgPlay(null);
        LoadDiaDgPlay(null);
        LoadEquipDgPlay(null);
        LoadSoulDgPlay(null);
        LoadProteinDgPlay(null);
        LoadRelicDgPlay(null);
        LoadQuestPlay(null, null, null);
        LoadShopPlay(null, null);
        LoadSkinPlay(null);
        if (PlayData.area > Const.maxArea)
        {
            (PlayData.area, PlayData.stage) = (Const.maxArea, 1);
        }
    }

    public static void SavePlayData() => PlayData?.Save();

    public static void SavePlayGoods() => PlayGoods?.Save();

    public static void SavePlayRecord()
    {
        PlayRecordDaily?.Save();
        PlayRecordWeekly?.Save();
        PlayRecordTotal?.Save();
    }

    /// <summary>A device may hold the records of another player, whose gold and counts must not pass on.</summary>
    static cPlay ChooseCopy(cPlay? server, cPlay own)
    {
        if (server == null)
        {
            return own;
        }

        isOwnDevice = !IsPlayedElsewhere && (own.playerID == server.playerID || own.playerID == cPlay.NoPlayer);
        server.lastTime = Passed(server.lastTime);
        bLoadLocalData = isOwnDevice && own.lastTime > server.lastTime;
        server.lastTime = bLoadLocalData ? Passed(own.lastTime) : server.lastTime;
        return server;
    }

    static T ChooseCopy<T>(T? server, T own)
        where T : cPlayRecord
    {
        if (server == null)
        {
            return own;
        }

        if (bLoadLocalData && own.lastTime > Passed(server.lastTime))
        {
            ConditionRules.KeepOwn(server, own);
            server.lastTime = Passed(own.lastTime);
        }

        return server;
    }

    /// <summary>A clock that was put right leaves stamps that lie ahead; they count as now.</summary>
    static DateTime Passed(DateTime stamp) => SaveRules.Passed(stamp, TimeUtils.DT_Now);

    /// <summary>Hands what the player wears and has reached to the buff manager; an item that no table knows gives nothing.</summary>
    static void PushPlayerStats()
    {
        if (GetWeapon(PlayData.weapon) != null)
        {
            BuffManager.Instance.SetWeaponAtk(GetWeaponAtk(PlayData.weapon, 0));
        }

        if (GetCostume(PlayData.costume) != null)
        {
            BuffManager.Instance.SetCostumeAtk(GetCostumeAtk(PlayData.costume, 0));
            BuffManager.Instance.SetCostumeGold(GetCostumeGoldRate(PlayData.costume, 0));
        }

        SetPeerageBuff();
        BuffManager.Instance.SetAwakenBuff(PlayData.awake);
    }
}
