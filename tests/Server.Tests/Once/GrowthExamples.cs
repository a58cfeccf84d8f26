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
    ];
}
