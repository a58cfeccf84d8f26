namespace XemDataFormat;

/// <summary>A raised skill and the peerage it earned.</summary>
public class pSkillReinReturn
{
    public int id;
    public int level;
    public int peerage;
    public long peerageExp;
    public cPlayGoods? playCurrency;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>A skill was unlocked.</summary>
public class pSkillOpenReturn;

/// <summary>A trained muscle.</summary>
public class pMuscleReinReturn
{
    public cPlayGoods? playCurrency;
    public cMusclePlaySub? playMuscle;
}

/// <summary>A weapon or costume after a try to reinforce it.</summary>
public class pEquipReinReturn
{
    public int id;
    public int level;
    public int failCount;
    public cPlayGoods? playCurrency;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>The two items of a composition after it.</summary>
public class pEquipComposeReturn
{
    public int id;
    public int count;
    public int nextId;
    public int nextCount;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>Every weapon or costume after composing all, in table order.</summary>
public class pEquipComposeAllReturn
{
    public dHaveCount[]? result;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>A relic after a try to reinforce it.</summary>
public class pRelicReinReturn
{
    public int id;
    public int level;
    public int failCount;
    public int count;
    public cPlayGoods? playCurrency;
    public cPlayRecordDaily? playRecordDaily;
    public cPlayRecordWeekly? playRecordWeekly;
    public cPlayRecordTotal? playRecordTotal;
}

/// <summary>A relic after breaking copies of it.</summary>
public class pRelicDecomposeReturn
{
    public int id;
    public int count;
    public cPlayGoods? playCurrency;
}
