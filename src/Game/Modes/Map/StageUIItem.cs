/*
 * Fills one card of a stage book and lets the player move to its stage. The list hands over book
 * and stage through SetData, and each refresh then runs two steps: SetMonsterInfo for what depends
 * on the stage alone, and SetStageLockCheck for what depends on the player's progress. The first
 * is skipped while the card still shows the same stage, which the field shown remembers; the
 * second runs every time.
 */
namespace SpiltInk;

/// <summary>A stage with its monster and the gold that it pays: the player is here, may go here, or hasn't come so far.</summary>
public class StageUIItem : ListCell, IHandCard
{
    [Scene] readonly SceneObject rtrfMainFrame = null!;
    [Scene] readonly SceneObject goBackMainFrame = null!;
    [Scene] readonly Image imgPlace = null!;
    [Scene] readonly Image imgStageMonster = null!;
    [Scene] readonly Text txtStageMonsterName = null!;
    [Scene] readonly Text txtStage = null!;
    [Scene] readonly Text txtStageReward = null!;
    [Scene] readonly SceneObject btnMove = null!;
    [Scene] readonly SceneObject btnNow = null!;
    [Scene] readonly SceneObject btnLock = null!;

    LoadedPicture monsterPicture = new();
    StageBook book = null!;
    int stage;
    (int Area, int Stage) shown;

    public SceneObject MainFrame => rtrfMainFrame;

    public void SetData(StageBook stagebook, int number)
    {
        (book, stage) = (stagebook, number);
        RefreshCellView();
    }

    public override void RefreshCellView()
    {
        // While the hand animation plays, the frame's visibility is left as it is.
        if (!HandAnimation.isPlaying)
        {
            rtrfMainFrame.SetActive(true);
        }
        SetMonsterInfo();
        SetStageLockCheck();
    }

    /// <summary>
    /// The area is read from the book at the time of the touch; GoToStage checks again whether the
    /// player may enter.
    /// </summary>
    public void GoToSelectedStage() => MapUIManager.Instance.GoToStage(book.Area, stage);

    protected override void Hidden()
    {
        // With the picture released, shown must be reset too, or SetMonsterInfo would take the
        // card for filled and load nothing.
        monsterPicture.Release();
        shown = default;
    }

    /// <summary>
    /// The copy gets its own holder, so that the two cards load and release separately.
    /// </summary>
    protected override void Copied(CopyMap map) => monsterPicture = new();

    void SetMonsterInfo()
    {
        if (shown == (book.Area, stage))
        {
            return;
        }
        shown = (book.Area, stage);
        var key = DataHandler.GetMonsterKey(book.Area, stage, false);
        // Switched off before loading, so that a reused card doesn't keep the previous monster in
        // view.
        imgStageMonster.Enabled = false;
        monsterPicture.Load($"MonsterPicture{book.Area}[{DataHandler.GetMonsterPath(key)}]", imgStageMonster);
        imgPlace.Sprite = Assets.Sprite($"{DataHandler.GetBgPath(DataHandler.GetAreaBg(book.Area))}[mid]");
        txtStageMonsterName.Value = DataHandler.GetMonsterName(key);
        txtStageReward.Value = FormatString.Fill("{0}", DataHandler.GetMonsterGold(book.Area, stage, false));
        txtStage.Value = DataHandler.GetStageName(book.Area, stage, false);
    }

    void SetStageLockCheck()
    {
        var isHere = (book.Area, stage) == (DataHandler.GetArea(), DataHandler.GetStage());
        // The player's own stage counts as open without asking. So just one of the three buttons
        // is active: now, move or lock.
        var isOpen = isHere || DataHandler.IsEnterAreaStage(book.Area, stage);
        btnNow.SetActive(isHere);
        goBackMainFrame.SetActive(isHere);
        btnMove.SetActive(isOpen && !isHere);
        btnLock.SetActive(!isOpen);
        imgStageMonster.Color = isOpen ? Color.White : Color.Black;
    }
}
