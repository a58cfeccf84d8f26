namespace XemDataFormat;

/// <summary>A weapon.</summary>
public class dWeapon : GearRow
{
    public static dWeapon[] LocalDatas() =>
        [.. Enumerable.Range(1, 50).Select(n => new dWeapon
        {
            id = IdPreset.Weapon + n,
            name = $"w{n:000}_name",
            path = $"w{n:000}",
            attack = 1000000 + 200000 * n,
            attackInc = 20000 * n,
            costType1 = eGoods.Gold,
            costValue1 = 1000 * n,
            costInc1 = 100 * n,
            costValue2 = 100,
        })];
}
