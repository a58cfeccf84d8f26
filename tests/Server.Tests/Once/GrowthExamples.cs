using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class GrowthExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.SkillRein, new pSkillReinData { id = IdPreset.Skill_CharAtk, befLevel = 1, aftLevel = 2, goldUsed = 10, aftGold = 90, aftGoldUsed = 10 }, Before: player => player.playSkill.datas[IdPreset.Skill_CharAtk].level = 1),
    ];
}
