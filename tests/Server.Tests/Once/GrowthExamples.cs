using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class GrowthExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.SkillRein, new pSkillReinData { id = IdPreset.Skill_CharAtk, befLevel = 1, aftLevel = 2, goldUsed = 10, aftGold = 90, aftGoldUsed = 10 }, Before: player => player.playSkill.datas[IdPreset.Skill_CharAtk].level = 1),
        new(UrlApi.ComradeRein, new pComradeReinData { id = IdPreset.Comrade + 1, befLevel = 1, aftLevel = 2, soulUsed = 20 }, Before: player =>
            (player.playCurrency.soulStone, player.playComrade.datas[IdPreset.Comrade + 1]) = (100, new(IdPreset.Comrade + 1, have: true, level: 1, curExp: 0))),
        new(UrlApi.ComradePresetBuy, Before: player => player.playCurrency.diaFree = 10_000),
        new(UrlApi.MuscleRein, new pMuscleReinData { id = IdPreset.Muscle + 1, befLevel = 1, aftLevel = 3 }, Before: player => player.playMuscle.datas[IdPreset.Muscle + 1].level = 1),
        new(UrlApi.Awaken, Before: player =>
        {
            player.playUser.awake = IdPreset.Awaken;
            player.playMuscle.datas[IdPreset.Muscle + 1].level = 400;
        }),
        new(UrlApi.RelicRein1, new pRelicReinData { id = IdPreset.Relic + 1, befLevel = 1, aftLevel = 2, befCount = 9, aftCount = 7 }, Before: OwnRelic),
        new(UrlApi.RelicRein2, new pRelicReinData { id = IdPreset.Relic + 1, befLevel = 1, aftLevel = 2 }, Before: OwnRelic),
        new(UrlApi.RelicDecompose, new pRelicDecomposeData { id = IdPreset.Relic + 1, count = 4 }, Before: OwnRelic),
    ];

    static void OwnRelic(PlayerState player) => player.playRelic.datas[IdPreset.Relic + 1] = new cRelicPlaySub(IdPreset.Relic + 1, have: true, count: 9, level: 1);
}
