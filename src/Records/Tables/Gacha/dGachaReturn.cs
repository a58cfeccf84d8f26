namespace XemDataFormat;

/// <summary>What a gacha drew, and the records it changed.</summary>
public class dGachaReturn
{
    public bool isFree;
    public int[]? result;
    public cPlayGoods? playCurrency;
    public cPlayAd? playAd;
    public cPlay? playUser;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}
