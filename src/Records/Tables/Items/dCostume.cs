/*
 * Describes costumes, which extend GearRow with a gold bonus and its growth. Both conversion
 * methods let the base handle attack and prices, then convert the two bonus numbers.
 */
namespace XemDataFormat;

/// <summary>A costume; besides attack it raises the gold that the hero earns.</summary>
public class dCostume : GearRow
{
    public long bonusGold;
    public string? _bonusGold;
    public long bonusGoldInc;
    /// <summary>
    /// Text twin of bonusGoldInc, though its name lacks the "bonus" part.
    /// </summary>
    public string? _goldInc;

    public override void SerializeString()
    {
        base.SerializeString();
        _bonusGold = Twin.Write(bonusGold);
        _goldInc = Twin.Write(bonusGoldInc);
    }

    public override void DeserializeString()
    {
        base.DeserializeString();
        bonusGold = NumberTwin.ReadInt64(ref _bonusGold, this);
        bonusGoldInc = NumberTwin.ReadInt64(ref _goldInc, this);
    }

    /// <summary>
    /// Costume 1 starts at 1100000 attack and gold bonus, costume 50 at 6000000. The second price
    /// of 100 equals what GearRow passes as the value for empty text.
    /// </summary>
    public static dCostume[] LocalDatas() =>
        [.. Enumerable.Range(1, 50).Select(n => new dCostume
        {
            id = IdPreset.Costume + n,
            name = $"c{n:000}_name",
            path = $"c{n:000}",
            attack = 1000000 + 100000 * n,
            attackInc = 10000 * n,
            bonusGold = 1000000 + 100000 * n,
            bonusGoldInc = 10000 * n,
            costType1 = eGoods.Gold,
            costValue1 = 1000 * n,
            costInc1 = 100 * n,
            costValue2 = 100,
        })];
}
