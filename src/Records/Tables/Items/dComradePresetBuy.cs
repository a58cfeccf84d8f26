namespace XemDataFormat;

/// <summary>The balances after buying a companion preset.</summary>
public class dComradePresetBuy
{
    public cPlayGoods? playCurrency;
}
