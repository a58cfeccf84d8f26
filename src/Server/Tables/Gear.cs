namespace SpiltInk.Server;

/// <summary>Weapons and costumes: six grades of ten stars, weakest first.</summary>
internal static class Gear
{
    const int Grades = 6;
    const int Stars = 10;

    /// <summary>For each grade: attack factor of its first weapon and the step a star, the same of its costumes, and the first prices in gold and diamonds.</summary>
    static readonly (double weapon, double weaponStep, double costume, double costumeStep, double gold, int diamonds)[] GradeRows =
    [
        (1.20, 1.05, 1.10, 1.04, 50, 20),
        (1.95, 1.08, 1.63, 1.06, 500, 30),
        (4.2, 1.15, 2.9, 1.11, 5e4, 50),
        (17, 1.22, 8.3, 1.16, 1e8, 80),
        (125, 1.30, 36, 1.22, 1e12, 120),
        (1700, 1.40, 265, 1.30, 1e16, 200),
    ];

    public static dWeapon[] Weapons() => [.. Enumerable.Range(0, Grades * Stars).Select(i =>
    {
        var row = GradeRows[i / Stars];
        return Fill(new dWeapon(), i, IdPreset.Weapon, 'w', row.weapon * Math.Pow(row.weaponStep, i % Stars));
    })];

    public static dCostume[] Costumes() => [.. Enumerable.Range(0, Grades * Stars).Select(i =>
    {
        var row = GradeRows[i / Stars];
        var costume = Fill(new dCostume(), i, IdPreset.Costume, 'c', row.costume * Math.Pow(row.costumeStep, i % Stars));
        costume.bonusGold = 50000 * (i + 1);
        costume.bonusGoldInc = costume.bonusGold / 50;
        return costume;
    })];

    static T Fill<T>(T gear, int i, int firstId, char letter, double attack)
        where T : GearRow
    {
        var row = GradeRows[i / Stars];
        var gold = Curve.Round(row.gold * Math.Pow(1.5, i % Stars));
        gear.id = firstId + i + 1;
        gear.name = $"{letter}{i + 1:000}_name";
        gear.path = $"{letter}{i + 1:000}";
        gear.grade = i / Stars + 1;
        gear.star = i % Stars + 1;
        gear.attack = (long)Math.Round(attack * dConst.RateMax);
        gear.attackInc = gear.attack / 25;
        gear.costType1 = eGoods.Gold;
        gear.costValue1 = gold;
        gear.costInc1 = gold / 5;
        gear.costType2 = eGoods.Dia;
        gear.costValue2 = row.diamonds;
        gear.costInc2 = row.diamonds / 10;
        return gear;
    }
}
