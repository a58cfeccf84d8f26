using static XemDataFormat.eEffectType;

namespace SpiltInk.Server;

/// <summary>The companions. Each has an active skill, a blow of its own or a buff for the hero, and a passive one.</summary>
internal static class Comrades
{
    const int StrongestRange = 5;

    /// <summary>Passive effects take turns through the table.</summary>
    static readonly eEffectType[] Passives = [AtkBuff, GoldBuff, BossDamage, DgDamage];

    /// <summary>Number and grade with the active skill: the share of battle power in a blow, a factor, or for gold a bonus.</summary>
    static readonly (int number, int grade, eEffectType active, double value)[] Rows =
    [
        (1, 1, ComradeAtk, 0.40),
        (6, 1, ComradeAtk, 0.40),
        (8, 1, ComradeAtk, 0.40),
        (14, 2, ComradeAtk, 0.60),
        (22, 2, ComradeAtk, 0.60),
        (11, 2, GoldBuff, 0.30),
        (46, 3, ComradeAtk, 0.90),
        (47, 3, ComradeAtk, 0.90),
        (51, 3, ComradeAtk, 0.90),
        (53, 4, ComradeAtk, 1.3),
        (5, 4, AtkBuff, 1.3),
        (20, 5, BossDamage, 1.5),
        (27, 5, GoldBuff, 0.80),
        (28, 6, AtkBuff, 1.6),
        (29, 6, ComradeAtk, 2.5),
    ];

    public static int Id(int number) => IdPreset.Comrade + number;

    public static dComrade[] All() => [.. Rows.Select(row => new dComrade
    {
        id = Id(row.number),
        name = $"f{row.number:000}_name",
        path = $"f{row.number:000}",
        grade = row.grade,
        activeSkill = ActiveSkill(row.number),
        activeName = $"cskill{Id(row.number)}",
        passiveSkill = PassiveSkill(row.number),
        passiveName = $"cskill{Id(row.number)}",
        maxLv = 50,
        decomposeSoul = 10 * row.grade,
        putSoul = 10,
        incPutSoul = 2,
        costType1 = eGoods.SoulStone,
        costValue1 = 20,
        incValue1 = 10,
    })];

    public static dComradeSkill[] Skills() =>
        [.. Rows.SelectMany((row, i) => new[] { Active(row), Passive(row.number, Passives[i % Passives.Length]) })];

    static dComradeSkill Active((int number, int grade, eEffectType active, double value) row)
    {
        var value = (long)Math.Round(row.value * dConst.RateMax);
        var skill = new dComradeSkill { id = ActiveSkill(row.number), type = eSkillType.Active, abilityId = row.active, value1 = value };
        if (row.active == ComradeAtk)
        {
            skill.inc1 = value / 50;
            skill.reuseTime = 20;
            skill.attackRepeat = 5;
            skill.attackRange = Math.Min(row.grade, StrongestRange);
        }
        else
        {
            skill.inc1 = 10000;
            skill.duration = 10;
            skill.reuseTime = 30;
            skill.attackRange = 1;

            // The end of the buff sends the companion off, not the number of its blows.
            skill.attackRepeat = 99;
        }

        return skill;
    }

    /// <summary>Gold has a bonus, everything else a factor.</summary>
    static dComradeSkill Passive(int number, eEffectType effect) => new()
    {
        id = PassiveSkill(number),
        type = eSkillType.Passive,
        abilityId = effect,
        value1 = effect == GoldBuff ? 50000 : 1050000,
        inc1 = 5000,
    };

    static int ActiveSkill(int number) => IdPreset.ComradeSkill + 10 * number + 1;

    static int PassiveSkill(int number) => IdPreset.ComradeSkill + 10 * number + 2;
}
