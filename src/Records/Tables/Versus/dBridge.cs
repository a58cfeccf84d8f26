namespace XemDataFormat;

/// <summary>The bridge mode's rules and the player's record in it.</summary>
public class dBridgeData
{
    public dBridgeSystem? sysBridge;
    public cBridgeRecord? playBridge;
}

/// <summary>The bridge mode's entries, prices of its two challenges and rewards.</summary>
public class dBridgeSystem
{
    public int joinMax;
    public int bgId;
    public int[] priceChallenges = [];
    public int[] rewardChallenges = [];
}
