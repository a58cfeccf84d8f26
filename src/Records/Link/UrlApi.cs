/*
 * Builds the addresses at which the game reaches its server. Each constant begins with "/" and
 * comes in one of three shapes: a complete path, a path ending in "/" that needs an id appended,
 * or a template whose {0} must be filled with string.Format. The caller completes the path first
 * and then passes it to GetUrl, which puts the base address in front. That base is the only state,
 * and it lives in RecordHost, so it must be set before the first address is built. The constants
 * are compiled into the assemblies that use them, so those must be rebuilt when a path changes.
 */
namespace XemDataFormat;

/// <summary>Paths of the game server.</summary>
public static class UrlApi
{
    public const string GameVer = "/api/game/info";
    public const string Login = "/api/game/login";
    public const string System = "/api/game/system";
    public const string Play = "/api/game/play";
    public const string SaveData = "/api/user/data/save";
    public const string Attend = "/api/refresh/attend";
    public const string GetTime = "/api/game/time";
    public const string SaveGold = "/api/user/currency/save";
    public const string NameCheck = "/api/user/player-name/check";
    public const string NameSave = "/api/user/player-name";
    /// <summary>
    /// The same path as NameSave, so the address alone doesn't tell a first naming from a renaming.
    /// The two constants are independent: changing one leaves the other as it was.
    /// </summary>
    public const string NameChange = "/api/user/player-name";
    public const string TutorialSave = "/api/user/tutorial/save";
    public const string StageSave = "/api/user/stage/save";

    public const string ShopRefresh = "/api/shop";
    public const string ShopBuy = "/api/shop/buy";
    public const string ShopTry = "/api/shop/try";
    public const string ShopFail = "/api/shop/fail";
    public const string ShopConfirm = "/api/shop/confirm";
    public const string PreorderGoogle = "/api/shop/preorder/google";
    public const string PreorderApple = "/api/shop/preorder/apple";

    /// <summary>Changes a balance by the amount behind it, where the server allows tests.</summary>
    public static string TestOf(eGoods kind) => $"/api/test/{kind.ToString().ToLowerInvariant()}/";

    /// <summary>
    /// Appends the amount to the path of the kind, which already ends in "/". The invariant culture
    /// keeps the digits and the minus sign the same whatever the device's language: -1500 ends the
    /// path as "/-1500", without group separators.
    /// </summary>
    public static string TestOf(eGoods kind, BigInteger amount) => TestOf(kind) + amount.ToString(CultureInfo.InvariantCulture);

    /// <summary>Takes the skin id behind it.</summary>
    public const string SkinChange = "/api/user/skin/";
    public const string PassRefresh = "/api/pass/info";
    public const string PassReward = "/api/pass/reward";

    public const string GachaRate = "/api/gacha/prob";
    public const string GachaWeapon1 = "/api/gacha/weapon/1";
    public const string GachaWeapon11 = "/api/gacha/weapon/11";
    public const string GachaWeapon55 = "/api/gacha/weapon/55";
    /// <summary>
    /// The path ends in "ad" and carries no count; the 11 stands only in the constant's name. The
    /// comrade and relic counterparts are named with 1 instead.
    /// </summary>
    public const string GachaWeaponAd11 = "/api/gacha/weapon/ad";
    public const string GachaCostume1 = "/api/gacha/costume/1";
    public const string GachaCostume11 = "/api/gacha/costume/11";
    public const string GachaCostume55 = "/api/gacha/costume/55";
    public const string GachaCostumeAd11 = "/api/gacha/costume/ad";
    public const string GachaComrade1 = "/api/gacha/comrade/1";
    public const string GachaComrade11 = "/api/gacha/comrade/11";
    public const string GachaComrade55 = "/api/gacha/comrade/55";
    public const string GachaComradeAd1 = "/api/gacha/comrade/ad";
    public const string GachaRelic1 = "/api/gacha/relic/1";
    public const string GachaRelic11 = "/api/gacha/relic/11";
    public const string GachaRelic55 = "/api/gacha/relic/55";
    public const string GachaRelicAd1 = "/api/gacha/relic/ad";
    public const string TutorialGacha = "/api/gacha/tutorial";

    public const string SkillRein = "/api/skill/up";
    public const string SkillOpen = "/api/skill/open";
    public const string MuscleRein = "/api/muscle/up";
    public const string Awaken = "/api/awake";
    /// <summary>
    /// For weapons and costumes the number in the name picks the currency segment of the path: 1 is
    /// "gold", 2 is "dia". Swapping them would send the request to the other currency's path.
    /// </summary>
    public const string WeaponRein1 = "/api/gear/weapon/gold";
    public const string CostumeRein1 = "/api/gear/costume/gold";
    public const string WeaponRein2 = "/api/gear/weapon/dia";
    public const string CostumeRein2 = "/api/gear/costume/dia";
    public const string WeaponCompose = "/api/gear/weapon/compose";
    public const string CostumeCompose = "/api/gear/costume/compose";
    public const string WeaponComposeAll = "/api/gear/weapon/composeall";
    public const string CostumeComposeAll = "/api/gear/costume/composeall";

    /// <summary>Takes the weapon id behind it.</summary>
    public const string WeaponSet = "/api/user/weapon/";

    /// <summary>Takes the costume id behind it.</summary>
    public const string CostumeSet = "/api/user/costume/";

    /// <summary>Takes the weapon id behind it.</summary>
    public const string WeaponView = "/api/user/weapon/view/";

    /// <summary>Takes the costume id behind it.</summary>
    public const string CostumeView = "/api/user/costume/view/";
    public const string ComradeRein = "/api/comrade/up";
    public const string ComradePresetBuy = "/api/user/comrade/preset-open";
    public const string ComradePresetSave = "/api/user/comrade/preset";
    /// <summary>
    /// Here 1 and 2 stand for "base" and "stone", not for the "gold" and "dia" of the weapon and
    /// costume paths.
    /// </summary>
    public const string RelicRein1 = "/api/relic/base";
    public const string RelicRein2 = "/api/relic/stone";
    public const string RelicDecompose = "/api/relic/decompose";

    /// <summary>
    /// The path segments differ from the names in places: Tower is "pisa", Equip is "gear" and Soul
    /// is "soulstone". Tower, gold, soul and relic dungeons have a clear and a fail path; dia,
    /// equip and protein dungeons have only a clear path, so a fail path can't be assumed for every
    /// kind.
    /// </summary>
    public const string TowerClear = "/api/dungeon/pisa/clear";
    public const string TowerFail = "/api/dungeon/pisa/fail";
    public const string GoldDgClear = "/api/dungeon/gold/clear";
    public const string GoldDgFail = "/api/dungeon/gold/fail";
    public const string DiaDgClear = "/api/dungeon/dia/clear";
    public const string EquipDgClear = "/api/dungeon/gear/clear";
    public const string SoulDgClear = "/api/dungeon/soulstone/clear";
    public const string SoulDgFail = "/api/dungeon/soulstone/fail";
    public const string ProteinDgClear = "/api/dungeon/protein/clear";
    public const string RelicDgClear = "/api/dungeon/relic/clear";
    public const string RelicDgFail = "/api/dungeon/relic/fail";

    public const string ThemeDgInfo = "/api/theme/info";
    public const string ThemeDgReward = "/api/theme/reward";
    public const string ThemeDgResult = "/api/theme/result";
    public const string QuestReward = "/api/quest/reward";
    public const string MailRefresh = "/api/mail";
    public const string MailGet = "/api/mail/reward";
    public const string MailGetAll = "/api/mail/rewardall";

    public const string RankBattlePower = "/api/user/ranking/battle-power";
    /// <summary>
    /// Equal to RankBattlePower, so both names fetch from the same address; a change meant for both
    /// must be made twice.
    /// </summary>
    public const string RankPVE = "/api/user/ranking/battle-power";
    public const string RankPVP = "/api/pvp/ranking";
    public const string RankBridge = "/api/bridge/ranking";
    public const string PvpInfo = "/api/pvp";
    public const string PvpMatchRefreshFree = "/api/pvp/match/refresh/free";
    public const string PvpMatchRefreshPaid = "/api/pvp/match/refresh/paid";
    public const string PvpMatchRefreshBattle = "/api/pvp/match/refresh/free-result";
    public const string PvpBattleStart = "/api/pvp/battle/join";
    public const string PvpBattleFinish = "/api/pvp/battle/result";
    public const string PvpSpec = "/api/pvp/spec";

    /// <summary>{0} is the praise index.</summary>
    public const string PvpPraise = "/api/pvp/praise/{0}";
    public const string PvpReward = "/api/pvp/reward/season";
    public const string RaidRoomOpen = "/api/raid/open";

    /// <summary>{0} is the room name.</summary>
    public const string RaidRoomClose = "/api/raid/close/{0}";
    public const string RaidResult = "/api/raid/result";
    public const string RaidPromote = "/api/raid/promote";
    public const string BridgeInfo = "/api/bridge";
    public const string BridgeStart = "/api/bridge/start";
    public const string BridgeFinish = "/api/bridge/result";

    public const string ChatReport = "/api/chat/report";

    /// <summary>Base address, without a trailing "/".</summary>
    public static string PreUrl
    {
        // Read afresh at each call of GetUrl, so a new base counts for addresses built afterwards,
        // while strings built earlier keep the old one.
        get => RecordHost.ApiAddress;
        set => RecordHost.ApiAddress = value;
    }

    /// <summary>
    /// Joins the two parts as they are, adding no separator and checking nothing. The path's
    /// leading "/" is the only one between them, so a base ending in "/" would give
    /// "//api/game/login" for Login. This is the reverse of UrlAsset, where the base brings the
    /// slash and the paths have none.
    /// </summary>
    public static string GetUrl(string path) => PreUrl + path;
}
