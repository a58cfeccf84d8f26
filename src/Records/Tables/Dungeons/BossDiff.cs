namespace XemDataFormat;

/// <summary>A difficulty of a dungeon that is one fight against a boss.</summary>
public abstract class BossDiff : SerializationBase
{
    public int diff;
    public int monsterBoss;
    public BigInteger hpBoss;
    public string? _hpBoss;
    public eGoods rewardType;

    public override void SerializeString() => _hpBoss = Twin.Write(hpBoss);

    public override void DeserializeString() => hpBoss = Twin.ReadBig(ref _hpBoss, this);
}
