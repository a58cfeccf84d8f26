/*
 * Carries the outcome of a dungeon run as plain data. In pDgJoinFinishData each BigInteger has a
 * string twin, named with a leading underscore: SerializeString fills the strings from the
 * numbers, and DeserializeString the numbers from the strings. pThemeDgFinishData holds no
 * BigInteger and so has neither step.
 */
namespace XemDataFormat;

/// <summary>The end of a dungeon run: its result, damage and gold.</summary>
public class pDgJoinFinishData : SerializationBase
{
    public bool isClear;
    public bool isSkip;
    public int diff;
    public int stage;
    public int rate;
    public int partyPreset;
    public bool ad;
    public BigInteger goldGet;
    public string? _goldGet;
    public BigInteger befGold;
    public string? _befGold;
    public BigInteger befGoldUsed;
    public string? _befGoldUsed;
    public BigInteger aftGold;
    public string? _aftGold;
    public BigInteger aftGoldUsed;
    public string? _aftGoldUsed;
    public BigInteger damageSum;
    public string? _damageSum;
    public BigInteger damageMax;
    public string? _damageMax;

    /// <summary>
    /// The texts are a snapshot: a number changed after this call keeps its old text until the next
    /// one. An unset number is zero, so it is written too.
    /// </summary>
    public override void SerializeString()
    {
        _goldGet = Twin.Write(goldGet);
        _befGold = Twin.Write(befGold);
        _befGoldUsed = Twin.Write(befGoldUsed);
        _aftGold = Twin.Write(aftGold);
        _aftGoldUsed = Twin.Write(aftGoldUsed);
        _damageSum = Twin.Write(damageSum);
        _damageMax = Twin.Write(damageMax);
    }

    public override void DeserializeString()
    {
        goldGet = Twin.ReadBig(ref _goldGet, this);
        befGold = Twin.ReadBig(ref _befGold, this);
        befGoldUsed = Twin.ReadBig(ref _befGoldUsed, this);
        aftGold = Twin.ReadBig(ref _aftGold, this);
        aftGoldUsed = Twin.ReadBig(ref _aftGoldUsed, this);
        damageSum = Twin.ReadBig(ref _damageSum, this);
        damageMax = Twin.ReadBig(ref _damageMax, this);
    }
}

/// <summary>The end of a theme dungeon run.</summary>
public class pThemeDgFinishData
{
    public int dungeonId;
    public int diff;
    public int partyPreset;
    public bool clear;

    /// <summary>
    /// System.Text.Json builds the object through this public parameterless constructor and then
    /// sets the members; the other one is for callers.
    /// </summary>
    public pThemeDgFinishData()
    {
    }

    public pThemeDgFinishData(int dungeonId, int diff, int partyPreset, bool clear)
    {
        this.dungeonId = dungeonId;
        this.diff = diff;
        this.partyPreset = partyPreset;
        this.clear = clear;
    }
}
