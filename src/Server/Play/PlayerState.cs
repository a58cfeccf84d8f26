using System.Runtime.CompilerServices;

namespace SpiltInk.Server;

/// <summary>All that the server keeps of one player, the records that the game loads, and a few of the server's own. It knows which of them were used: only those can have changed.</summary>
internal sealed class PlayerState
{
    /// <summary>No device has this id.</summary>
    public const string NoDevice = "-";

    readonly HashSet<string> used = [];

    /// <summary>The records are only read, whoever uses them.</summary>
    bool isShown;

    public cPlay playUser { get => Used(field); set => field = Used(value); } = new() { playerName = "" };
    public cPlayGoods playCurrency { get => Used(field); set => field = Used(value); } = new();
    public cPlayAttend playAttend { get => Used(field); set => field = Used(value); } = new();
    public cPlayAd playAd { get => Used(field); set => field = Used(value); } = new();
    public cPlayRecordDaily playRecordDaily { get => Used(field); set => field = Used(value); } = new();
    public cPlayRecordWeekly playRecordWeekly { get => Used(field); set => field = Used(value); } = new();
    public cPlayRecordTotal playRecordTotal { get => Used(field); set => field = Used(value); } = new();
    public cSkillPlay playSkill { get => Used(field); set => field = Used(value); } = new();
    public cMusclePlay playMuscle { get => Used(field); set => field = Used(value); } = new();
    public cWeaponPlay playWeapon { get => Used(field); set => field = Used(value); } = new();
    public cCostumePlay playCostume { get => Used(field); set => field = Used(value); } = new();
    public cComradePlay playComrade { get => Used(field); set => field = Used(value); } = new();
    public cRelicPlay playRelic { get => Used(field); set => field = Used(value); } = new();
    public cSkinPlay playSkin { get => Used(field); set => field = Used(value); } = new();
    public pComradePresetPlay[] playComradePreset { get => Used(field); set => field = Used(value); } = [];
    public cTowerPlay playDgPisa { get => Used(field); set => field = Used(value); } = new();
    public cGoldDgPlay playDgGold { get => Used(field); set => field = Used(value); } = new();
    public cDiaDgPlay playDgDia { get => Used(field); set => field = Used(value); } = new();
    public cEquipDgPlay playDgGear { get => Used(field); set => field = Used(value); } = new();
    public cSoulDgPlay playDgSoulStone { get => Used(field); set => field = Used(value); } = new();
    public cProteinDgPlay playDgProtein { get => Used(field); set => field = Used(value); } = new();
    public cRelicDgPlay playDgRelic { get => Used(field); set => field = Used(value); } = new();
    public cQuestPlay playQuestDaily { get => Used(field); set => field = Used(value); } = new();
    public cQuestPlay playQuestWeekly { get => Used(field); set => field = Used(value); } = new();
    public cQuestPlay playQuestAchieve { get => Used(field); set => field = Used(value); } = new();
    public cShopPlaySub[] playShop { get => Used(field); set => field = Used(value); } = [];
    public cShopPlayLimitSub[] playShopLimit { get => Used(field); set => field = Used(value); } = [];

    /// <summary>The last theme dungeons in which the player has fought.</summary>
    public cThemeDgPlay[] playThemeDg { get => Used(field); set => field = Used(value); } = [];
    public cPvePlay playRaid { get => Used(field); set => field = Used(value); } = new();
    public cPvpRecord playPvpRecord { get => Used(field); set => field = Used(value); } = new();
    public cBridgeRecord playBridge { get => Used(field); set => field = Used(value); } = new();
    public DuelState duels { get => Used(field); set => field = Used(value); } = new();

    /// <summary>The passes that the player bought or took rewards from.</summary>
    public cPassPlay[] playPass { get => Used(field); set => field = Used(value); } = [];

    /// <summary>Battle power at the last save, by which players are ranked.</summary>
    public dRankSave rankBattlePower { get => Used(field); set => field = Used(value); } = new();

    /// <summary>When the daily records last began anew, and the weekly ones.</summary>
    public ResetTimes resets { get => Used(field); set => field = Used(value); } = new();

    /// <summary>The device whose save came last; empty when that isn't known.</summary>
    public string savedBy { get => Used(field); set => field = Used(value); } = "";

    public string Id => playUser.playerID;

    /// <summary>The play records of all three periods, for what counts in each.</summary>
    public IEnumerable<cPlayRecord> Records => [playRecordDaily, playRecordWeekly, playRecordTotal];

    /// <summary>The tower and the six dungeons.</summary>
    public IEnumerable<cDgPlay> Dungeons => [playDgPisa, playDgGold, playDgDia, playDgGear, playDgSoulStone, playDgProtein, playDgRelic];

    public IEnumerable<cDgPlay> AllDungeons => Dungeons.Concat(playThemeDg);

    /// <summary>What the device holds is older than the last save, whatever its clock says.</summary>
    public bool IsSavedElsewhere(string device) => savedBy.Length > 0 && savedBy != device;

    /// <summary>Adds to a count of the day, the week and the whole time.</summary>
    public void Count(FieldOf<cPlayRecord, int> counter, int more)
    {
        foreach (var record in Records)
        {
            counter(record) += more;
        }
    }

    /// <summary>The state as the game loads it.</summary>
    public dPlayData ForGame()
    {
        isShown = true;
        var state = Show();
        isShown = false;
        return state;
    }

    /// <summary>Names of the records that were used since the last time.</summary>
    public string[] TakeUsed()
    {
        var names = used.ToArray();
        used.Clear();
        return names;
    }

    T Used<T>(T record, [CallerMemberName] string name = "")
    {
        if (!isShown)
        {
            used.Add(name);
        }

        return record;
    }

    dPlayData Show() => new()
    {
        playUser = playUser,
        playCurrency = playCurrency,
        playAttend = playAttend,
        playAd = playAd,
        playRecordDaily = playRecordDaily,
        playRecordWeekly = playRecordWeekly,
        playRecordTotal = playRecordTotal,
        playSkill = [.. playSkill.datas.Values],
        playMuscle = [.. playMuscle.datas.Values],
        playWeapon = [.. playWeapon.datas.Values],
        playCostume = [.. playCostume.datas.Values],
        playComrade = [.. playComrade.datas.Values],
        playRelic = [.. playRelic.datas.Values],
        playSkin = [.. playSkin.datas.Values],
        playComradePreset = playComradePreset,
        playDgPisa = playDgPisa,
        playDgGold = playDgGold,
        playDgDia = playDgDia,
        playDgGear = playDgGear,
        playDgSoulStone = playDgSoulStone,
        playDgProtein = playDgProtein,
        playDgRelic = playDgRelic,
        playQuestDaily = [.. playQuestDaily.datas.Values],
        playQuestWeekly = [.. playQuestWeekly.datas.Values],
        playQuestAchieve = [.. playQuestAchieve.datas.Values],
        playShop = playShop,
        playShopLimit = playShopLimit,
        playRaid = playRaid,
        playPvpRecord = playPvpRecord,
        playBridge = playBridge,
    };
}

/// <summary>When the daily records last began anew, and the weekly ones.</summary>
internal sealed class ResetTimes : SerializationBase
{
    public DateTime daily;
    public string? _daily;
    public DateTime weekly;
    public string? _weekly;

    public override void SerializeString()
    {
        _daily = Twin.Write(daily);
        _weekly = Twin.Write(weekly);
    }

    public override void DeserializeString()
    {
        Twin.ReadDate(ref _daily, ref daily, this);
        Twin.ReadDate(ref _weekly, ref weekly, this);
    }
}
