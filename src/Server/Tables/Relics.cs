using static XemDataFormat.eEffectType;

namespace SpiltInk.Server;

/// <summary>The relics. A relic with a factor starts above one, the others add to a bonus.</summary>
internal static class Relics
{
    const int LongGrowth = 100;
    const int ShortGrowth = 50;

    static readonly (int group, eEffectType effect, double first, double gain, int maxLv)[] Rows =
    [
        (1, GoldBuff, 0.10, 0.02, LongGrowth),
        (1, NormalDamage, 1.05, 0.02, LongGrowth),
        (1, Skill1Power, 1.10, 0.05, LongGrowth),
        (1, Skill2Power, 1.10, 0.05, LongGrowth),
        (1, CriticalPower, 0.10, 0.02, LongGrowth),
        (1, FeverTime, 0.02, 0.01, ShortGrowth),
        (1, FeverUpInc, 0.05, 0.01, ShortGrowth),
        (1, BossTime, 0.02, 0.005, ShortGrowth),
        (2, DgDamage, 1.10, 0.03, LongGrowth),
        (2, Skill3Power, 1.10, 0.05, LongGrowth),
        (2, Skill4Power, 1.10, 0.05, LongGrowth),
        (2, FeverPower, 0.10, 0.05, LongGrowth),
        (2, FeverMaxDec, 0.02, 0.005, ShortGrowth),
        (2, ComradePower, 0.10, 0.03, LongGrowth),
        (2, AtkSpeed, 0.02, 0.005, ShortGrowth),
        (2, BossDamage, 1.10, 0.03, LongGrowth),
        (3, Skill5Power, 1.10, 0.05, LongGrowth),
        (3, CriticalRate, 0.01, 0.002, ShortGrowth),
        (3, SkillAllPower, 1.10, 0.03, LongGrowth),
        (3, AtkBuff, 1.10, 0.03, LongGrowth),
    ];

    public static dRelic[] All() => [.. Rows.Select((row, i) => new dRelic
    {
        id = IdPreset.Relic + i + 1,
        name = $"r{i + 1:000}_name",
        path = $"r{i + 1:000}",
        group = row.group,
        maxLv = row.maxLv,
        abilityId = row.effect,
        initValue = (long)Math.Round(row.first * dConst.RateMax),
        incValue = (long)Math.Round(row.gain * dConst.RateMax),
    })];
}
