namespace XemDataFormat;

/// <summary>A companion after taking soul stones.</summary>
public class pComradeReinReturn
{
    public int id;
    public int level;
    public int curExp;
    public cPlayGoods? playCurrency;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>All companion presets after a save.</summary>
public class pComradePresetSaveReturn
{
    public pComradePresetPlay[]? playComradePreset;
}

/// <summary>The companion party was changed.</summary>
public class pComradePartyReturn;

/// <summary>A companion preset with the companion of each party place.</summary>
public class pComradePresetPlay
{
    public string name = "";
    public int order;
    public bool isEnabled;
    public int[] party = [-1, -1, -1];
}
