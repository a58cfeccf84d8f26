namespace SpiltInk;

/// <summary>Rankings.</summary>
public class RankManager : Singleton<RankManager>
{
    [Scene] readonly Text txtMainPower = null!;

    public void Init()
    {
    }

    public void OpenRank() => MainUIManager.NotOpenYet();

    public void CloseRank()
    {
    }

    public void UpdateBattlePower() =>
        txtMainPower.Value = FormatString.Text("all_battlepowerval", Global.BigIntString1(BuffManager.Instance.GetBattlePower()));

    public void SetUpdateFlag(eRankType type)
    {
    }
}
