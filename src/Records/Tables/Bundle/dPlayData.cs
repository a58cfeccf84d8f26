/*
 * Groups the player's records and lists into one object without any logic. No field has an initial
 * value, so a part that wasn't filled in is null, and readers must tell that from an empty array.
 * The class doesn't derive from SerializationBase and has no conversion step of its own for the
 * parts it holds.
 */
namespace XemDataFormat;

/// <summary>The player's whole state as the server keeps it.</summary>
public class dPlayData
{
    public cPlay? playUser;
    public cPlayGoods? playCurrency;
    public cPlayAttend? playAttend;
    public cPlayAd? playAd;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
    public cSkillPlaySub[]? playSkill;
    public cMusclePlaySub[]? playMuscle;
    public cWeaponPlaySub[]? playWeapon;
    public cCostumePlaySub[]? playCostume;
    public cComradePlaySub[]? playComrade;
    public cRelicPlaySub[]? playRelic;
    public pComradePresetPlay[]? playComradePreset;
    public cSkinPlaySub[]? playSkin;
    public cTowerPlay? playDgPisa;
    public cGoldDgPlay? playDgGold;
    public cDiaDgPlay? playDgDia;
    public cEquipDgPlay? playDgGear;
    public cSoulDgPlay? playDgSoulStone;
    public cProteinDgPlay? playDgProtein;
    public cRelicDgPlay? playDgRelic;
    /// <summary>
    /// The three quest lists share one entry type, so the field an entry stands in tells which list
    /// it belongs to.
    /// </summary>
    public cQuestPlaySub[]? playQuestDaily;
    public cQuestPlaySub[]? playQuestWeekly;
    public cQuestPlaySub[]? playQuestAchieve;
    public cShopPlaySub[]? playShop;
    public cShopPlayLimitSub[]? playShopLimit;
    public cPvePlay? playRaid;
    public cPvpRecord? playPvpRecord;
    public cBridgeRecord? playBridge;
}
