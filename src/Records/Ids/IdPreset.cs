/*
 * Numbers ids so that the kind can be worked out from the id itself. Each base opens a block, and
 * named ids such as skills, tiers and muscles lie inside the block of their kind. KindOf rounds an
 * id down to a multiple of IdDivide, so it recovers just those bases that are such multiples.
 * Constants are compiled into the assemblies that use them, so a changed value takes effect there
 * only after a rebuild.
 */
namespace XemDataFormat;

/// <summary>Bases of the id kinds, and the ids that the program names. An id is its kind's base plus a positive index.</summary>
public static class IdPreset
{
    /// <summary>No id at all.</summary>
    public const int None = -1;

    /// <summary>Divisor that yields the kind of an item id.</summary>
    public const int IdDivide = 10000;
    public const int Shop = 110000;
    /// <summary>
    /// The bases from here to Awaken lie closer together than IdDivide, so KindOf can't tell them
    /// apart: 201110 and 203010 both give 200000.
    /// </summary>
    public const int Skill = 201000;
    public const int Peerage = 202000;
    public const int Tier = 203000;
    public const int Muscle = 206000;
    public const int Awaken = 207000;
    public const int Skin = 220000;
    public const int Ability = 300000;
    /// <summary>
    /// A multiple of IdDivide, so KindOf finds it again: 310005 / 10000 is 31, and 31 * 10000 is
    /// 310000.
    /// </summary>
    public const int Weapon = 310000;
    public const int Costume = 320000;
    public const int Relic = 330000;
    public const int Comrade = 340000;
    /// <summary>
    /// Lies within the ten thousand of Comrade, so KindOf(341001) gives 340000.
    /// </summary>
    public const int ComradeSkill = 341000;
    /// <summary>
    /// The values of eCondition from 400001 upwards lie in this block.
    /// </summary>
    public const int Condition = 400000;
    public const int QuestDaily = 410000;
    public const int QuestWeekly = 420000;
    public const int QuestAchieve = 430000;
    public const int QuestMission = 440000;
    public const int Monster = 700000;
    public const int Bg = 790000;
    public const int Dungeon = 900000;
    /// <summary>
    /// KindOf gives 900000, the value of Dungeon, for ids of this and the following dungeon bases.
    /// </summary>
    public const int DungeonTower = 901000;
    public const int DungeonGold = 902000;
    public const int DungeonDia = 903000;
    public const int DungeonEquip = 904000;
    public const int DungeonSoul = 905000;
    public const int DungeonProtein = 906000;
    public const int DungeonRelic = 907000;

    public const int Skill_CharAtk = 201001;
    public const int Skill_CharSpd = 201002;

    public const int Skill_SkillStart = 201100;
    /// <summary>
    /// Skills stand 10 apart, which leaves room for the rate and power offsets before the next
    /// skill begins.
    /// </summary>
    public const int Skill_Skill1 = 201110;
    public const int Skill_Skill2 = 201120;
    public const int Skill_Skill3 = 201130;
    public const int Skill_Skill4 = 201140;
    public const int Skill_Skill5 = 201150;

    /// <summary>Added to a skill id: the skill's trigger rate.</summary>
    public const int Skill_SkillRateMod = 1;

    /// <summary>Added to a skill id: the skill's power.</summary>
    public const int Skill_SkillAtkMod = 2;

    /// <summary>
    /// For the first skill the rate is 201110 + 1 = 201111 and the power 201110 + 2 = 201112.
    /// </summary>
    public const int Skill_Skill1Rate = Skill_Skill1 + Skill_SkillRateMod;
    public const int Skill_Skill2Rate = Skill_Skill2 + Skill_SkillRateMod;
    public const int Skill_Skill3Rate = Skill_Skill3 + Skill_SkillRateMod;
    public const int Skill_Skill4Rate = Skill_Skill4 + Skill_SkillRateMod;
    public const int Skill_Skill5Rate = Skill_Skill5 + Skill_SkillRateMod;
    public const int Skill_Skill1Atk = Skill_Skill1 + Skill_SkillAtkMod;
    public const int Skill_Skill2Atk = Skill_Skill2 + Skill_SkillAtkMod;
    public const int Skill_Skill3Atk = Skill_Skill3 + Skill_SkillAtkMod;
    public const int Skill_Skill4Atk = Skill_Skill4 + Skill_SkillAtkMod;
    public const int Skill_Skill5Atk = Skill_Skill5 + Skill_SkillAtkMod;

    /// <summary>
    /// Tiers rise in steps of 10, so a higher tier has the higher id.
    /// </summary>
    public const int Tier_Stone = 203010;
    public const int Tier_Iron = 203020;
    public const int Tier_Bronze = 203030;
    public const int Tier_Silver = 203040;
    public const int Tier_Gold = 203050;
    public const int Tier_Platinum = 203060;
    public const int Tier_Dia = 203070;
    public const int Tier_Master = 203080;
    public const int Tier_Challenger = 203090;
    public const int Tier_General = 203100;
    public const int Tier_Lord = 203110;

    public const int Muscle_Muscle1 = 206001;
    public const int Muscle_Muscle2 = 206002;
    public const int Muscle_Muscle3 = 206003;
    public const int Muscle_Muscle4 = 206004;
    public const int Muscle_Muscle5 = 206005;
    public const int Muscle_Muscle6 = 206006;
    public const int Muscle_Muscle7 = 206007;

    public const int Awaken_Awaken1 = 207001;
    public const int Awaken_Awaken2 = 207002;
    public const int Awaken_Awaken3 = 207003;
    public const int Awaken_Awaken4 = 207004;
    public const int Awaken_Awaken5 = 207005;

    /// <summary>Kind of an id that may name an item; a goods kind falls in no item kind.</summary>
    public static int KindOf(int id) => id / IdDivide * IdDivide;
}
