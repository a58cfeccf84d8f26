namespace SpiltInk.Server;

/// <summary>The chances in force at a moment, events included, and what is drawn by them.</summary>
internal sealed class DrawRoll(dSystemData tables, DateTime now)
{
    readonly dGachaRateReturn rates = InForce(tables.sysEvent!, now);

    public dGachaRateReturn Rates => rates;

    /// <summary>Draws items of a kind at a level of that kind.</summary>
    public int[] Draw(DrawKind kind, int level, int count, Random random)
    {
        Func<int> item = kind.Items switch
        {
            IdPreset.Weapon => () => DrawRules.DrawGear(tables.sysWeapon!, At(rates.weaponRateLevels!, level), random),
            IdPreset.Costume => () => DrawRules.DrawGear(tables.sysCostume!, At(rates.costumeRateLevels!, level), random),
            IdPreset.Comrade => () => DrawRules.DrawComrade(tables.sysComrade!, At(rates.comradeRateLevels!, level), random),
            _ => () => DrawRules.DrawRelic(tables.sysRelic!, rates.relicRate!, random),
        };
        return [.. Enumerable.Range(0, count).Select(_ => item())];
    }

    static T At<T>(T[] levels, int level) => levels[Math.Clamp(level, 1, levels.Length) - 1];

    static dGachaRateReturn InForce(dEvent[] events, DateTime now)
    {
        var rates = Draws.Rates();
        Array.ForEach(rates.weaponRateLevels!, level => level.rateGrades = Raise(level.rateGrades, eEventType.WeaponGachaRate));
        Array.ForEach(rates.costumeRateLevels!, level => level.rateGrades = Raise(level.rateGrades, eEventType.CostumeGachaRate));
        Array.ForEach(rates.comradeRateLevels!, level => level.rateGrades = Raise(level.rateGrades, eEventType.ComradeGachaRate));
        return rates;

        int[] Raise(int[] grades, eEventType type) => DrawRules.WithEvent(grades, EventRules.Factor(events, type, now));
    }
}
