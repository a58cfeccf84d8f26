/*
 * Chooses which pooled hit effect is shown: EffectHandler passes a key to EffectFactory, which
 * readies 70 copies for each key with a template and gives none while all of them are in use.
 */
namespace SpiltInk;

/// <summary>The kinds of hit effects.</summary>
public enum EffectTemplateKey
{
    OstPunchHit = 0,
    OstKickHit = 1,
    MobDie = 2,
    BossDie = 3,
    OstSkill1Hit = 4,
    OstSkill4Hit = 5,
    OstSkill5Hit = 6,
    ComradeWarboy = 7,
    StoneHit = 8,
    StoneDie = 9,
    EquipDrop = 10,
    SoulDrop = 11,
    DiaDgHit = 12,
    ProteinDgHit = 13,
    ProteinDgPunch = 14,
    GoldDgHit = 15,
    RelicDgHit = 16,
    ComradeZeus = 17,
    ComradePelathor = 18,
    ComradeWolverine = 19,
    ComradeMagneto = 20,
    ComradeCalvessin = 21,
    ComradeMerrowin = 22,
    ComradeTabrisk = 23,
    ComradeOrsolin = 24,
    ComradeKimchi = 25,
}
