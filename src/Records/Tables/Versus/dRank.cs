namespace XemDataFormat;

/// <summary>A row of a ranking.</summary>
public class dRank : SerializationBase
{
    public int rank;
    public int weaponView;
    public int costumeView;
    public string playerName = "";
    public BigInteger battlePower;
    public string? _battlePower;
    public int peerage;
    public int tier;
    public int point;
    public int winCount;
    public int drawCount;
    public int loseCount;

    public override void SerializeString() => _battlePower = Twin.Write(battlePower);

    public override void DeserializeString() => battlePower = Twin.ReadBig(ref _battlePower, this);
}

/// <summary>The battle power that a save reports for the ranking.</summary>
public class dRankSave : SerializationBase
{
    public BigInteger battlePower;
    public string? _battlePower;

    public dRankSave()
    {
    }

    public dRankSave(BigInteger battlePower) => this.battlePower = battlePower;

    public override void SerializeString() => _battlePower = Twin.Write(battlePower);

    public override void DeserializeString() => battlePower = Twin.ReadBig(ref _battlePower, this);
}

/// <summary>The rankings.</summary>
public enum eRankType
{
    None = 0,
    BattlePower = 1,
    PVE = 2,
    PVP = 3,
    Bridge = 4,
}
