namespace XemDataFormat;

/// <summary>Puts soul stones into a companion.</summary>
public class pComradeReinData : SerializationBase
{
    public int id;
    public int befLevel;
    public int aftLevel;
    public int befExp;
    public int aftExp;
    public long soulUsed;
    public long befSoulStone;
    public long befSoulStoneUsed;
    public long aftSoulStone;
    public long aftSoulStoneUsed;
}

/// <summary>Saves a companion preset; an empty party place is -1.</summary>
public class pComradePresetSave
{
    public string name = "";
    public int order;
    public bool isEnabled;
    public int[] party = [-1, -1, -1];
}
