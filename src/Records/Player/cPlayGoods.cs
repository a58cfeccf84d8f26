/*
 * Holds the player's balances beside what was spent of them, and stores them locally. Gold and the
 * save time have text twins: SerializeString fills these from the values and DeserializeString
 * restores the values from them. The plain long balances need no such step.
 */
namespace XemDataFormat;

/// <summary>Balances of the player's goods, each with the total spent.</summary>
public class cPlayGoods : SerializationBase
{
    public const string PrefsKey = "PlayGoods";
    public const string FilePath = "pg";
    public const int LatestVersion = 1;

    public int Version = LatestVersion;
    /// <summary>
    /// A newly built record starts with 100 gold; DeserializeString replaces this with whatever
    /// ReadBig returns.
    /// </summary>
    public BigInteger gold = 100;
    public string? _gold;
    public BigInteger goldUsed;
    public string? _goldUsed;
    public long diaPaid;
    public long diaFree;
    public long diaPaidUsed;
    public long diaFreeUsed;
    public long soulStone;
    public long soulStoneUsed;
    public long relicStone;
    public long relicStoneUsed;
    public long protein;
    public long proteinUsed;
    public long dgTicket;
    public long dgTicketUsed;
    public long battleTicket;
    public long battleTicketUsed;
    public long battleCoin;
    public long battleCoinUsed;
    public long ring;
    public long ringUsed;
    public long crystal;
    public long crystalUsed;

    /// <summary>When the record was last saved locally; the minimum date when never.</summary>
    public DateTime lastTime;
    public string? _lastTime;

    public void Save()
    {
        // Stamped before the call below, so that the stored record carries its own save time.
        lastTime = RecordHost.Now;
        StoredRecord.Save(this, FilePath, PrefsKey);
    }

    public static cPlayGoods Load() => StoredRecord.Load<cPlayGoods>(FilePath, PrefsKey);

    public override void SerializeString()
    {
        _gold = Twin.Write(gold);
        _goldUsed = Twin.Write(goldUsed);
        _lastTime = Twin.Write(lastTime);
    }

    public override void DeserializeString()
    {
        gold = Twin.ReadBig(ref _gold, this);
        goldUsed = Twin.ReadBig(ref _goldUsed, this);
        // The date is passed by ref instead of being assigned from a result as the two amounts
        // are.
        Twin.ReadDate(ref _lastTime, ref lastTime, this);
    }
}
