namespace XemDataFormat;

/// <summary>The player's raids.</summary>
public class cPvePlay : SerializationBase
{
    /// <summary>Entries available.</summary>
    public int join;
    public int dailyJoin;
    public int weeklyJoin;
    public int joinCount;

    /// <summary>Rooms that may still be opened.</summary>
    public int spawn;
    public int spawnPaid;
    public int dailySpawn;
    public int weeklySpawn;
    public int spawnCount;
    public int dailyClear;
    public int weeklyClear;
    public int clearCount;
    public int dailyFail;
    public int weeklyFail;
    public int failCount;
}

/// <summary>Reply of opening a raid room.</summary>
public class cPveOpenReturn
{
    /// <summary>Code by which others find the room.</summary>
    public string code = "000000";
}
