/*
 * Describes what is done to weapons, costumes and relics: reinforcing, composing, putting on and
 * breaking up. The reinforcing types list level, fail count and balances before and after the try,
 * while the lighter ones name the item and some counts. Gold in pEquipReinData is the one
 * BigInteger cost, so that type alone overrides the text conversion.
 */
namespace XemDataFormat;

/// <summary>A try to reinforce a weapon or costume.</summary>
public class pEquipReinData : SerializationBase
{
    public int id;
    public int befLevel;
    public int aftLevel;
    public int befFailCount;
    public int aftFailCount;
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
    /// One amount covers the whole diamond cost, while the balances are split into paid and free.
    /// What each part gave has to be taken from its own bef and aft values.
    /// </summary>
    public long diaUsed;
    public long befDiaPaid;
    public long befDiaFree;
    public long befDiaPaidUsed;
    public long befDiaFreeUsed;
    public long aftDiaPaid;
    public long aftDiaFree;
    public long aftDiaPaidUsed;
    public long aftDiaFreeUsed;

    public override void SerializeString()
    {
        _goldUsed = Twin.Write(goldUsed);
        _befGold = Twin.Write(befGold);
        _befGoldUsed = Twin.Write(befGoldUsed);
        _aftGold = Twin.Write(aftGold);
        _aftGoldUsed = Twin.Write(aftGoldUsed);
    }

    public override void DeserializeString()
    {
        goldUsed = Twin.ReadBig(ref _goldUsed, this);
        befGold = Twin.ReadBig(ref _befGold, this);
        befGoldUsed = Twin.ReadBig(ref _befGoldUsed, this);
        aftGold = Twin.ReadBig(ref _aftGold, this);
        aftGoldUsed = Twin.ReadBig(ref _aftGoldUsed, this);
    }
}

/// <summary>Composes copies of a weapon or costume into the next one.</summary>
public class pEquipComposeData
{
    public int id;
    public int befCount;
    public int aftCount;
    /// <summary>
    /// The next item has both a flag and a count, as GearPlaySub keeps owning an item apart from
    /// its spare copies.
    /// </summary>
    public int nextId;
    public bool befNextHave;
    public bool aftNextHave;
    public int befNextCount;
    public int aftNextCount;
    public int composeCount;
}

/// <summary>The item that is put on or shown; request and reply alike.</summary>
public class pEquipSetViewDataReturn
{
    public int id;
}

/// <summary>A try to reinforce a relic.</summary>
public class pRelicReinData : SerializationBase
{
    public int id;
    public int befLevel;
    public int aftLevel;
    public int befFailCount;
    public int aftFailCount;
    public int befCount;
    public int aftCount;
    /// <summary>
    /// Relic stones are long values, so the type overrides neither conversion method of its base.
    /// </summary>
    public long useRelicStone;
    public long befRelicStone;
    public long befRelicStoneUsed;
    public long aftRelicStone;
    public long aftRelicStoneUsed;
}

/// <summary>Breaks copies of a relic into relic stones.</summary>
public class pRelicDecomposeData
{
    public int id;
    /// <summary>
    /// Only the number of copies is sent; the stones gained and the balances are not part of this
    /// request.
    /// </summary>
    public int count;
}
