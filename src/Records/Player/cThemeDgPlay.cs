using System.Text.Json.Serialization;

namespace XemDataFormat;

/// <summary>The player's state in one theme dungeon.</summary>
public class cThemeDgPlay : cDgPlay
{
    public int dungeonId;

    /// <summary>Companion preset used.</summary>
    public int partyPreset;
    public int point;

    /// <summary>Which reward steps were taken.</summary>
    public bool[]? rewardGet;

    [JsonConstructor]
    cThemeDgPlay()
    {
    }

    public cThemeDgPlay(int dungeonId, int rewardCount)
    {
        this.dungeonId = dungeonId;
        rewardGet = new bool[rewardCount];
    }
}
