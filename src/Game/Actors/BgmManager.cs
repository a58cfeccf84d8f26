namespace SpiltInk;

/// <summary>The music.</summary>
public class BgmManager : Singleton<BgmManager>
{
    public void AreaBGMStart()
    {
    }

    public void AreaBossBGMStart()
    {
    }

    public void DungeonBGMStart()
    {
    }

    public void DungeonBattleBGMStart()
    {
    }

    public void RaidBGMStart()
    {
    }

    public void PvpBGMStart()
    {
    }

    /// <summary>Follows the stored volume: plays on, or falls silent.</summary>
    public void BGMStart()
    {
    }

    public void BGMStop()
    {
    }
}
