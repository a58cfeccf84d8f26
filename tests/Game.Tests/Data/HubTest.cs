namespace SpiltInk.Tests;

/// <summary>Gives each test an empty hub on empty save files, at noon of a Tuesday.</summary>
public abstract class HubTest : GameTest
{
    protected static readonly DateTime Noon = TimeUtils.ToUTCTime(new DateTime(2031, 3, 4, 12, 0, 0));

    protected HubTest()
    {
        Storage.Open(null);
        TimeUtils.SetNetworkTime(Noon, true);
        DataHandler.ResetAll();
    }

    public override void Dispose()
    {
        DataHandler.ResetAll();
        Storage.Open(null);
        base.Dispose();
    }
}
