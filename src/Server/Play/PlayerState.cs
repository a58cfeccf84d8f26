namespace SpiltInk.Server;

/// <summary>All that the server keeps of one player, stored as one text: the records that the game loads, and a few of the server's own.</summary>
internal sealed class PlayerState
{
    public cPlay playUser = new() { playerName = "" };
    public cPlayGoods playCurrency = new();
    public cPlayAttend playAttend = new();
    public cPlayAd playAd = new();
    public cPlayRecordDaily playRecordDaily = new();
    public cPlayRecordWeekly playRecordWeekly = new();
    public cPlayRecordTotal playRecordTotal = new();
    public cSkillPlay playSkill = new();
    public cMusclePlay playMuscle = new();
    public cWeaponPlay playWeapon = new();
    public cCostumePlay playCostume = new();
    public cComradePlay playComrade = new();
    public cRelicPlay playRelic = new();
    public cSkinPlay playSkin = new();
    public pComradePresetPlay[] playComradePreset = [];
    public cTowerPlay playDgPisa = new();
    public cGoldDgPlay playDgGold = new();
    public cDiaDgPlay playDgDia = new();
    public cEquipDgPlay playDgGear = new();
    public cSoulDgPlay playDgSoulStone = new();
    public cProteinDgPlay playDgProtein = new();
    public cRelicDgPlay playDgRelic = new();
    public cQuestPlay playQuestDaily = new();
    public cQuestPlay playQuestWeekly = new();
    public cQuestPlay playQuestAchieve = new();
    public cShopPlaySub[] playShop = [];
    public cShopPlayLimitSub[] playShopLimit = [];

    /// <summary>The theme dungeons in which the player has fought, until a day after their end.</summary>
    public cThemeDgPlay[] playThemeDg = [];
    public cPvePlay playRaid = new();
    public cPvpRecord playPvpRecord = new();
    public cBridgeRecord playBridge = new();
    public DuelState duels = new();

    /// <summary>The passes that the player bought or took rewards from.</summary>
    public cPassPlay[] playPass = [];

    /// <summary>Battle power at the last save, by which players are ranked.</summary>
    public dRankSave rankBattlePower = new();

    /// <summary>When the daily records last began anew, and the weekly ones.</summary>
    public ResetTimes resets = new();

    public string Id => playUser.playerID;

    /// <summary>The play records of all three periods, for what counts in each.</summary>
    public IEnumerable<cPlayRecord> Records => [playRecordDaily, playRecordWeekly, playRecordTotal];

    /// <summary>The tower and the six dungeons.</summary>
    public IEnumerable<cDgPlay> Dungeons => [playDgPisa, playDgGold, playDgDia, playDgGear, playDgSoulStone, playDgProtein, playDgRelic];

    public IEnumerable<cDgPlay> AllDungeons => Dungeons.Concat(playThemeDg);

    /// <summary>The state as the game loads it.</summary>
    public dPlayData ForGame() => new()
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
