/*
 * Holds the part that claims have in common: for each kind of goods, the amount gained and the
 * balance before and after. Requests for shop, pass, mail, quest and theme rewards derive from it
 * and add what they claim. Only gold is a BigInteger here and passes through a text twin; the rest
 * are long values.
 */
namespace XemDataFormat;

/// <summary>The goods that a claim gives, with every balance before and after it as the client worked them out.</summary>
public class pGetGoodsData : SerializationBase
{
    public BigInteger goldGet;
    public string? _goldGet;
    public BigInteger befGold;
    public string? _befGold;
    public BigInteger aftGold;
    public string? _aftGold;
    public long diaGet;
    public long befDiaPaid;
    public long befDiaFree;
    public long aftDiaPaid;
    public long aftDiaFree;
    public long soulStoneGet;
    public long befSoulStone;
    public long aftSoulStone;
    public long relicStoneGet;
    public long befRelicStone;
    public long aftRelicStone;
    public long proteinGet;
    public long befProtein;
    public long aftProtein;
    public long dgTicketGet;
    public long befDgTicket;
    public long aftDgTicket;
    public long battleTicketGet;
    public long befBattleTicket;
    public long aftBattleTicket;
    public long battleCoinGet;
    public long befBattleCoin;
    public long aftBattleCoin;
    public long ringGet;
    public long befRing;
    public long aftRing;
    public long crystalGet;
    public long befCrystal;
    public long aftCrystal;

    /// <summary>
    /// A subclass with a BigInteger of its own must call this base method from its override, as
    /// pShopBuyData does, or the three gold texts are not written. The same holds for
    /// DeserializeString.
    /// </summary>
    public override void SerializeString()
    {
        _goldGet = Twin.Write(goldGet);
        _befGold = Twin.Write(befGold);
        _aftGold = Twin.Write(aftGold);
    }

    public override void DeserializeString()
    {
        goldGet = Twin.ReadBig(ref _goldGet, this);
        befGold = Twin.ReadBig(ref _befGold, this);
        aftGold = Twin.ReadBig(ref _aftGold, this);
    }
}
