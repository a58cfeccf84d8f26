namespace XemDataFormat;

/// <summary>A ranking and the player's own place in it.</summary>
public class pRankListReturn : SerializationBase
{
    public int totalRank;
    public int myRank;
    public int weaponView;
    public int costumeView;
    public BigInteger myBattlePower;
    public string? _myBattlePower;
    public int myTier;
    public int myPoint;
    public dRank[] rankings = [];

    public override void SerializeString() => _myBattlePower = Twin.Write(myBattlePower);

    /// <summary>An item shown as below 0 stands for the one that the player's own hero shows now.</summary>
    public override void DeserializeString()
    {
        if (RecordHost.OwnLooks is { } ownLooks && (weaponView < 0 || costumeView < 0))
        {
            var own = ownLooks();
            weaponView = weaponView < 0 ? own.weaponView : weaponView;
            costumeView = costumeView < 0 ? own.costumeView : costumeView;
        }

        myBattlePower = Twin.ReadBig(ref _myBattlePower, this);
    }
}
