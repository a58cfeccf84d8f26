namespace SpiltInk;

/// <summary>One of the hero's five skills: its ids, the state that plays it and the effect that raises its power.</summary>
/// <param name="Count">Travels with the skill's entry for whoever lists it.</param>
sealed record OstSkill(int Key, OstAnimState State, int Count, eEffectType Power)
{
    /// <summary>In the order of their numbers, from 1.</summary>
    public static readonly OstSkill[] All =
    [
        new(IdPreset.Skill_Skill1, OstAnimState.Skill1, 6, eEffectType.Skill1Power),
        new(IdPreset.Skill_Skill2, OstAnimState.Skill2, 14, eEffectType.Skill2Power),
        new(IdPreset.Skill_Skill3, OstAnimState.Skill3, 22, eEffectType.Skill3Power),
        new(IdPreset.Skill_Skill4, OstAnimState.Skill4, 30, eEffectType.Skill4Power),
        new(IdPreset.Skill_Skill5, OstAnimState.Skill5, 38, eEffectType.Skill5Power),
    ];

    /// <summary>The row that holds its chance.</summary>
    public int RateKey => Key + IdPreset.Skill_SkillRateMod;

    /// <summary>The row that holds its damage, in millionths of the attack.</summary>
    public int PowerKey => Key + IdPreset.Skill_SkillAtkMod;

    public bool IsRaisedBy(eEffectType effect) => effect == Power || effect == eEffectType.SkillAllPower;
}
