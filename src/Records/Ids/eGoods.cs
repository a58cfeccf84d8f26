namespace XemDataFormat;

/// <summary>Kinds of goods. A price or reward names either one of these or an item id.</summary>
public enum eGoods
{
    Empty = -1,
    None = 0,

    /// <summary>Diamonds, paid and free together; prices, rewards and lists name only this one.</summary>
    Dia = 100001,
    DiaP = 100002,
    DiaF = 100003,

    /// <summary>Gold as a rate of the best stage's gold; a grant turns it into <see cref="Gold"/>.</summary>
    GoldRate = 100010,
    Gold = 100011,
    SoulStone = 100012,
    RelicStone = 100013,
    Protein = 100014,
    DgTicket = 100015,

    /// <summary>A relic as goods; it has no balance.</summary>
    Relic = 100016,
    BattleTicket = 100031,
    BattleCoin = 100032,
    Ring = 100041,
    Crystal = 100042,
    Event1 = 100101,
    Event2 = 100102,
    Event3 = 100103,

    /// <summary>Real money.</summary>
    Cash = 100201,

    /// <summary>Package that removes all advertisements.</summary>
    AdsC = 100202,
    AdsB = 100203,
    AdsA = 100204,
}
