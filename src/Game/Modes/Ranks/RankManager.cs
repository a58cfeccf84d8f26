namespace SpiltInk;

/// <summary>Rankings: their screen, and the player's places on the main screen.</summary>
public partial class RankManager : Singleton<RankManager>
{
    static readonly eRankType[] Boards = [eRankType.BattlePower, eRankType.PVE, eRankType.PVP];

    [Scene] readonly Text txtMainPower = null!;
    [Scene] readonly Text txtMainRankServer = null!;
    [Scene] readonly Text txtMainRankPvp = null!;
    [Scene] readonly Dictionary<eRankType, SceneObject> goTabsOn = [];
    [Scene] readonly RecycleRankListViewController recycleRankList = null!;
    [Scene] readonly RankUIItem myRow = null!;
    [Scene] readonly SceneObject goListEmpty = null!;

    /// <summary>The board that is shown; it stays when the screen closes.</summary>
    public eRankType RankType { get; private set; } = eRankType.BattlePower;

    public void Init()
    {
        UpdateBattlePower();
        ShowPlaces();
        RefreshRankList(eRankType.BattlePower);
        if (DataHandler.Const.isOpenPvp && DataHandler.IsOpenPvpBtn())
        {
            RefreshRankList(eRankType.PVP);
        }
    }

    public void UpdateBattlePower() =>
        txtMainPower.Value = FormatString.Text("all_battlepowerval", Global.BigIntString1(BuffManager.Instance.GetBattlePower()));

    /// <summary>The screen is open: its board is asked for again when it is out of date.</summary>
    public void OpenRank() => ShowBoard(RankType);

    public void BtnRankNext() => Turn(1);

    public void BtnRankPrev() => Turn(-1);

    public void ShowBoard(eRankType type)
    {
        RankType = type;
        RefreshRankList(type);
        SetRanking();
    }

    /// <summary>The player's places, as far as they are known.</summary>
    public void ShowPlaces()
    {
        txtMainRankServer.Value = Place("all_serverrank", eRankType.BattlePower);
        txtMainRankPvp.Value = Place("all_pvprank", eRankType.PVP);
    }

    /// <summary>Shows the board's rows, and the player's own below them.</summary>
    public void SetRanking()
    {
        goTabsOn.ShowOnly(RankType);
        recycleRankList.Show(RankType);
        goListEmpty.SetActive(DataHandler.GetRanks(RankType).Length == 0);
        myRow.Show(RankType, RankUIItem.MyRow(RankType));
    }

    void Turn(int step) => ShowBoard(Boards[(Array.IndexOf(Boards, RankType) + step + Boards.Length) % Boards.Length]);

    /// <summary>Nothing until the board has come for the first time.</summary>
    static string Place(string key, eRankType type) =>
        DueAt(type) == default ? "" : FormatString.Text(key, DataHandler.GetRankInfo(type) is { myRank: > 0 } board ? board.myRank : "-");
}
