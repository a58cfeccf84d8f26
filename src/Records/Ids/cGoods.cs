/*
 * Pairs a kind of goods with a big amount, which JSON carries only as text in _goodsCnt; reading
 * empties that twin, and a missing text gives 0.
 */
namespace XemDataFormat;

/// <summary>An amount of one kind of goods.</summary>
public class cGoods : SerializationBase
{
    public eGoods goodsType;
    public BigInteger goodsCnt;
    public string? _goodsCnt;

    public cGoods()
    {
    }

    public cGoods(eGoods goodsType, BigInteger goodsCnt)
    {
        this.goodsType = goodsType;
        this.goodsCnt = goodsCnt;
    }

    public override void SerializeString() => _goodsCnt = Twin.Write(goodsCnt);

    public override void DeserializeString() => goodsCnt = Twin.ReadBig(ref _goodsCnt, this);
}
