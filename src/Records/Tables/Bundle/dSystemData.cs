/*
 * Carries the static tables as one plain object, most of them arrays of rows. Nothing is
 * initialised here, so null marks a table that wasn't sent, while an empty array is a table
 * without rows.
 */
namespace XemDataFormat;

/// <summary>All static tables as the server sends them; an absent table is replaced by its built-in one.</summary>
public class dSystemData
{
    public dConst? constValues;
    public dBackground[]? sysBg;
    public dMonster[]? sysMonster;
    public dArea[]? sysArea;
    public dStage[]? sysStage;
    public dCartoon[]? sysCartoon;
    public dLevelCount[]? sysGachaGearCount;
    public dLevelComradeGachaCount[]? sysGachaComradeCount;
    public dWeapon[]? sysWeapon;
    public dCostume[]? sysCostume;
    public dComrade[]? sysComrade;
    public dComradeSkill[]? sysComradeSkill;
    public dRelic[]? sysRelic;
    public dCharAttack[]? sysCharacter;
    public dSkill[]? sysSkill;
    public dMuscle[]? sysMuscle;
    public dAwaken[]? sysAwake;
    public dSkin[]? sysSkin;
    /// <summary>
    /// The dungeon tables are single objects, not arrays. Their names end like the player's state
    /// in dPlayData: sysDgPisa goes with playDgPisa.
    /// </summary>
    public dTower? sysDgPisa;
    public dGoldDg? sysDgGold;
    public dDiaDg? sysDgDia;
    public dEquipDg? sysDgGear;
    public dSoulDg? sysDgSoulStone;
    public dProteinDg? sysDgProtein;
    public dRelicDg? sysDgRelic;
    public dAttend[]? sysAttend;
    public dPeerage[]? sysPeerage;
    public dQuest[]? sysQuestDaily;
    public dQuest[]? sysQuestWeekly;
    public dQuest[]? sysQuestAchieve;
    /// <summary>
    /// Shares dQuest with the three tables above, but dPlayData has no matching quest list for it.
    /// </summary>
    public dQuest[]? sysQuestMission;
    public dShop[]? sysShop;
    public dShopPop[]? sysShopPop;
    public dEvent[]? sysEvent;
    public dPveDiff[]? sysRaidStage;
}
