/*
 * Carries the player's progress and gold to be saved. pSaveData bundles whole records, each of
 * which may be null, while pGoldSave and pStageClearData hold a few values of their own. The
 * latter two turn gold into text in SerializeString and back in DeserializeString.
 */
namespace XemDataFormat;

/// <summary>The periodic save of the player's state.</summary>
public class pSaveData
{
    public dRankSave? rankBattlePower;
    public cPlayGoods? playCurrency;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
    public cPlay? playUser;
}

/// <summary>Gold held and spent in total after an offline reward.</summary>
public class pGoldSave : SerializationBase
{
    /// <summary>
    /// The twins have to stay fields, because DeserializeString passes them by ref and C# does not
    /// allow that for a property.
    /// </summary>
    public string? _gold;
    public string? _goldUsed;

    public BigInteger gold { get; set; }

    /// <summary>
    /// This is the running total spent, unlike goldUsed in pSkillReinData, which stands beside
    /// separate befGoldUsed and aftGoldUsed totals.
    /// </summary>
    public BigInteger goldUsed { get; set; }

    public override void SerializeString()
    {
        _gold = Twin.Write(gold);
        _goldUsed = Twin.Write(goldUsed);
    }

    public override void DeserializeString()
    {
        gold = Twin.ReadBig(ref _gold, this);
        goldUsed = Twin.ReadBig(ref _goldUsed, this);
    }
}

/// <summary>A cleared stage, with the progress and gold after it.</summary>
public class pStageClearData : SerializationBase
{
    public bool bossClear;
    public int area;
    public int stage;
    public int clearArea;
    public int clearStage;
    public int tutorial;
    public BigInteger gold;
    public string? _gold;
    public BigInteger goldUsed;
    public string? _goldUsed;

    public override void SerializeString()
    {
        _gold = Twin.Write(gold);
        _goldUsed = Twin.Write(goldUsed);
    }

    public override void DeserializeString()
    {
        gold = Twin.ReadBig(ref _gold, this);
        goldUsed = Twin.ReadBig(ref _goldUsed, this);
    }
}
