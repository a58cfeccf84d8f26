namespace XemDataFormat;

/// <summary>How the purchases of a shop row are limited.</summary>
public enum eLimitCond
{
    None = 0,
    Times = 1,
    PeriodSec = 2,
    PeriodDay = 3,
    Daily = 4,
    Weekly = 5,
    Monthly = 6,
}

/// <summary>The tabs of the shop.</summary>
public enum eShopType
{
    None = 0,
    Dia = 121001,
    Item = 121002,
    Package = 121003,
    Pass = 121004,
    Pve = 121005,
    Pvp = 121006,
    Peerage = 121007,
    Comrade = 121008,
    Relic = 121009,
    VelmoraSkin = 122001,
    TaxBox = 122002,
}
