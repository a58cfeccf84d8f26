namespace XemDataFormat;

/// <summary>A successful sign-in.</summary>
public class pLoginReturn
{
    /// <summary>Another device saved the player last: what this one holds is old.</summary>
    public bool isPlayedElsewhere;
}

/// <summary>Mails waiting and the server's clock after a save.</summary>
public class pSaveReturn : SerializationBase
{
    public int mailCount;
    public DateTime serverTime;
    public string? _serverTime;

    public override void SerializeString() => _serverTime = Twin.Write(serverTime);

    public override void DeserializeString() => Twin.ReadDate(ref _serverTime, ref serverTime, this);
}

/// <summary>The balances after a change.</summary>
public class pChangeGoodsReturn
{
    public cPlayGoods? playCurrency;
}

/// <summary>The records that a new day refreshes; the two flags say which play records start anew.</summary>
public class pAttendReturn
{
    public bool playRecordDaily;
    public bool playRecordWeekly;
    public cPlayGoods? playCurrency;
    public cPlayAd? playAd;
    public cTowerPlay? playDgPisa;
    public cGoldDgPlay? playDgGold;
    public cDiaDgPlay? playDgDia;
    public cEquipDgPlay? playDgGear;
    public cSoulDgPlay? playDgSoulStone;
    public cProteinDgPlay? playDgProtein;
    public cRelicDgPlay? playDgRelic;
    public cPvePlay? playRaid;
    public dEvent[]? sysEvent;
}

/// <summary>The play records after a cleared stage.</summary>
public class pStageClearReturn
{
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>The pre-registration reward's state.</summary>
public class pPreorderReturn
{
    /// <summary>There was nothing to grant.</summary>
    public const int None = 0;
    public const int GrantedEarlier = 1;
    public const int GrantedNow = 2;

    public int preorder;
}
