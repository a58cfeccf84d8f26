/*
 * Describes upgrades of the hero by their cost and by the state before and after them. The bef and
 * aft values are carried as they were set, since no method here works one out from another. Only
 * pSkillReinData spends gold, a BigInteger, so only it converts numbers to and from text twins.
 */
namespace XemDataFormat;

/// <summary>Raises a skill of the hero.</summary>
public class pSkillReinData : SerializationBase
{
    public int id;
    public int befLevel;
    public int aftLevel;
    public BigInteger goldUsed;
    public string? _goldUsed;
    public BigInteger befGold;
    public string? _befGold;
    public BigInteger befGoldUsed;
    public string? _befGoldUsed;
    public BigInteger aftGold;
    public string? _aftGold;
    public BigInteger aftGoldUsed;
    public string? _aftGoldUsed;
    /// <summary>
    /// Protein is a long and travels as a number, so it has no twin and no part in the two methods
    /// below.
    /// </summary>
    public long proteinUsed;
    public long befProtein;
    public long befProteinUsed;
    public long aftProtein;
    public long aftProteinUsed;

    public override void SerializeString()
    {
        _goldUsed = Twin.Write(goldUsed);
        _befGold = Twin.Write(befGold);
        _befGoldUsed = Twin.Write(befGoldUsed);
        _aftGold = Twin.Write(aftGold);
        _aftGoldUsed = Twin.Write(aftGoldUsed);
    }

    /// <summary>
    /// A new BigInteger needs a line here and one in SerializeString, or its number and text no
    /// longer follow each other.
    /// </summary>
    public override void DeserializeString()
    {
        goldUsed = Twin.ReadBig(ref _goldUsed, this);
        befGold = Twin.ReadBig(ref _befGold, this);
        befGoldUsed = Twin.ReadBig(ref _befGoldUsed, this);
        aftGold = Twin.ReadBig(ref _aftGold, this);
        aftGoldUsed = Twin.ReadBig(ref _aftGoldUsed, this);
    }
}

/// <summary>Unlocks a skill of the hero.</summary>
public class pSkillOpenData
{
    public int skillId;
}

/// <summary>Trains a muscle.</summary>
public class pMuscleReinData
{
    public int id;
    public int befLevel;
    public int aftLevel;
    public long proteinUsed;
    public long befProtein;
    public long befProteinUsed;
    public long aftProtein;
    public long aftProteinUsed;
}
