/*
 * Describes companions: grade, two skill ids, soul amounts and two level-up prices with their
 * growth. The four price numbers are ints with text twins; SerializeString refreshes the texts
 * before the row is written out, and DeserializeString restores the numbers once the texts are
 * loaded. LocalDatas makes five sample companions.
 */
namespace XemDataFormat;

/// <summary>A companion: its two skills and what its levels cost.</summary>
public class dComrade : SerializationBase
{
    public int id;
    public string name = "";
    public string path = "";
    public int grade;
    public int activeSkill;
    public string activeName = "";
    public int passiveSkill;
    public string passiveName = "";
    public int maxLv;
    public int decomposeSoul;
    public int putSoul;
    public int incPutSoul;
    public eGoods costType1;
    public int costValue1;
    public string? _costValue1;
    public int incValue1;
    public string? _incValue1;
    public eGoods costType2;
    public int costValue2;
    public string? _costValue2;
    public int incValue2;
    public string? _incValue2;

    public override void SerializeString()
    {
        _costValue1 = Twin.Write(costValue1);
        _incValue1 = Twin.Write(incValue1);
        _costValue2 = Twin.Write(costValue2);
        _incValue2 = Twin.Write(incValue2);
    }

    /// <summary>
    /// All four readers return an int, so a price that may outgrow that range needs a wider field
    /// and another reader.
    /// </summary>
    public override void DeserializeString()
    {
        costValue1 = NumberTwin.ReadInt32(ref _costValue1, this);
        incValue1 = NumberTwin.ReadInt32(ref _incValue1, this);
        costValue2 = NumberTwin.ReadInt32(ref _costValue2, this);
        incValue2 = NumberTwin.ReadInt32(ref _incValue2, this);
    }

    /// <summary>
    /// Grade equals n, and skill ids sit in two blocks: companion 2 has active skill 1002 and
    /// passive skill 2002. The second price is left unset, so its type is the enum's zero value and
    /// its amounts are 0.
    /// </summary>
    public static dComrade[] LocalDatas() =>
        [.. Enumerable.Range(1, 5).Select(n => new dComrade
        {
            id = IdPreset.Comrade + n,
            name = $"f{n:000}_name",
            path = $"f{n:000}",
            grade = n,
            activeSkill = 1000 + n,
            activeName = $"cskill{IdPreset.Comrade + n}",
            passiveSkill = 2000 + n,
            passiveName = $"cskill{IdPreset.Comrade + n}",
            maxLv = 100,
            decomposeSoul = 10,
            putSoul = 10,
            incPutSoul = 10,
            costType1 = eGoods.SoulStone,
            costValue1 = 100,
            incValue1 = 10,
        })];
}
