/*
 * Keeps the lobby screen in step with the chosen boss, the player's balances and the rooms on
 * offer. Changes to roomList pass through RefreshRoomList, which works out the page range, and
 * then UpdateRoomList, which draws the current page; EnterMain resets the pages itself and only
 * draws. The boss picker reports each choice to SetMainBossInfo. iSelectedLevel is shared with the
 * room, which overwrites it, so the lobby later reopens on the level last seen there.
 */
namespace SpiltInk;

/// <content>The lobby: the boss to choose, what rooms cost, and the open rooms in pages.</content>
public partial class PveManager
{
    [Scene] readonly LevelPicker mainBoss = null!;
    [Scene] readonly Skeleton figMainBoss = null!;
    [Scene] readonly FigureAnimation aniMainBoss = null!;
    [Scene] readonly Text txtMainRing = null!;
    [Scene] readonly Text txtMainCrystal = null!;
    [Scene] readonly SceneObject goPnMainRoomPrice = null!;
    [Scene] readonly Text txtMainRoomPrice = null!;
    [Scene] readonly SceneObject goPnMainCodePrice = null!;
    [Scene] readonly Text txtMainCodePrice = null!;
    /// <summary>
    /// The number of rows is the page size. RefreshRoomList divides by it, so the scene must supply
    /// at least one.
    /// </summary>
    [Scene] readonly PveListItem[] arPveListItem = [];
    [Scene] readonly Button btnListPrev = null!;
    [Scene] readonly Button btnListNext = null!;
    [Scene] readonly Text txtListPage = null!;
    [Scene] readonly SceneObject txtListEmpty = null!;
    [Scene] readonly SceneObject goListLoading = null!;
    [Scene] readonly Overlay goPnHelp = null!;
    [Scene] readonly Overlay goPnReward = null!;

    /// <summary>In the order in which they were first listed.</summary>
    readonly List<RoomEntry> roomList = [];
    /// <summary>
    /// Both page numbers count from zero; only the label adds one.
    /// </summary>
    int iRoomListMaxPage;
    int iRoomListCurPage;

    /// <summary>Place of the chosen level in its table; before the first visit of a run there is none.</summary>
    int iSelectedLevel = -1;

    /// <summary>
    /// Without a loaded record this is a fresh, empty one on each read, so anything written to it
    /// would be lost.
    /// </summary>
    static cPvePlay Play => DataHandler.PlayRaid ?? new cPvePlay();

    static int SpawnPrice => RaidRules.SpawnPrice(Play, DataHandler.Const);

    static int JoinPrice => RaidRules.JoinPrice(Play, DataHandler.Const);

    /// <summary>Balances and prices have changed, or a new day has begun.</summary>
    public void SetMainBtn()
    {
        txtMainRing.Value = FormatString.Fill("{0:#,0}", DataHandler.Ring);
        txtMainCrystal.Value = FormatString.Fill("{0:#,0}", DataHandler.Crystal);
        ShowPrice(goPnMainRoomPrice, txtMainRoomPrice, SpawnPrice, Play.spawn);
        ShowPrice(goPnMainCodePrice, txtMainCodePrice, JoinPrice, Play.join);
    }

    public void PrevList() => TurnPage(-1);

    public void NextList() => TurnPage(1);

    public void OpenHelp() => goPnHelp.Open();

    public void OpenReward() => goPnReward.Open();

    void ShowMainBoss()
    {
        if (iSelectedLevel < 0)
        {
            // Levels count from 1 and iSelectedLevel from 0: a strongest level of 4 is stored as
            // 3, and the picker below opens at 4 again.
            iSelectedLevel = RaidRules.StrongestBeaten(DataHandler.RaidDiff, BuffManager.Instance.biBattlePower, DataHandler.Const) - 1;
        }
        mainBoss.Open(1, DataHandler.GetRaidStageMaxCount(), iSelectedLevel + 1, SetMainBossInfo, (0.25f, 0.1f));
    }

    void SetMainBossInfo(int level)
    {
        // The choice is stored even if the table has no row for the level; title and figure then
        // stay as they were.
        iSelectedLevel = level - 1;
        if (DataHandler.GetRaidDiff(level) is { } row)
        {
            mainBoss.Title = $"[Lv {row.diff}]";
            mainBoss.Line = DataHandler.GetMonsterName(row.monsterBoss);
            figMainBoss.Source = DataHandler.GetMonsterPath(row.monsterBoss);
            aniMainBoss.SetAnimation(0, "idle", true);
        }
    }

    /// <summary>Writes what a step costs, or how often it is still free.</summary>
    void ShowPrice(SceneObject ring, Text label, int price, int free)
    {
        // A price of zero hides the ring and shows the number of free turns instead. The buttons
        // inside the room use this method, too.
        ring.SetActive(price > 0);
        label.Value = price > 0 ? $"{price}" : FormatString.Text("all_freecnt", free);
        label.Color = Price.ColorOf(price <= DataHandler.Ring);
    }

    void TurnPage(int step)
    {
        if (iLoading < 1 && IsInLobby && iRoomListCurPage + step >= 0 && iRoomListCurPage + step <= iRoomListMaxPage)
        {
            iRoomListCurPage += step;
            RefreshRoomList();
        }
    }

    void RefreshRoomList()
    {
        // Taking one off before the division keeps a full page from opening an empty one. With 5
        // rows, 10 rooms give 9 / 5 = 1, so two pages, and 11 rooms give three. An empty list
        // still has page 0.
        iRoomListMaxPage = Math.Max(0, roomList.Count - 1) / arPveListItem.Length;
        // Rooms may have vanished while the player was on the last page.
        iRoomListCurPage = Math.Min(iRoomListCurPage, iRoomListMaxPage);
        UpdateRoomList();
    }

    void UpdateRoomList()
    {
        var first = iRoomListCurPage * arPveListItem.Length;
        for (var i = 0; i < arPveListItem.Length; i++)
        {
            // Rows past the end of the list get the default value, so Show has to cope with a row
            // that has no room.
            arPveListItem[i].Show(roomList.ElementAtOrDefault(first + i));
        }
        txtListPage.Value = $"{iRoomListCurPage + 1} / {iRoomListMaxPage + 1}";
        btnListPrev.Interactable = iRoomListCurPage > 0;
        btnListNext.Interactable = iRoomListCurPage < iRoomListMaxPage;
        var isConnecting = Rooms.State is RoomLineState.Disconnected or RoomLineState.Connecting;
        goListLoading.SetActive(isConnecting);
        // An empty list says nothing until the line is up, so the notice waits for that.
        txtListEmpty.SetActive(!isConnecting && roomList.Count == 0);
    }
}
