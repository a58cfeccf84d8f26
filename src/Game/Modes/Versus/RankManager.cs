namespace SpiltInk;

/// <summary>Rankings.</summary>
public class RankManager : Singleton<RankManager>
{
    public void Init()
    {
    }

    public void OpenRank() => MainUIManager.NotOpenYet();

    public void CloseRank()
    {
    }

    public void UpdateBattlePower()
    {
    }

    public void SetUpdateFlag(eRankType type)
    {
    }
}
