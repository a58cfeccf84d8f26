namespace SpiltInk;

/// <summary>
/// Transitions of the stage road: to the next stage, to one chosen on the map, and back from other modes.
/// </summary>
public partial class BattleUIManager
{
    /// <summary>The hero runs from as far left of the middle to as far right of it while the cover hides the battle.</summary>
    const float RunnerWay = 290;
    const float RunnerTime = 1.8f;

    [Scene] readonly Image imgStageFade = null!;
    [Scene] readonly CanvasGroup groupStageNum = null!;
    [Scene] readonly Text txtStageNum = null!;
    [Scene] readonly SceneObject stageRunner = null!;

    /// <summary>The furthest area whose arrival has been shown.</summary>
    int maxArea;

    /// <summary>On to the next stage.</summary>
    public void StageChangeFadeInAndOut()
    {
        goBossStagePanel.SetActive(false);
        var cleared = DataHandler.GetClearArea();
        var isArrival = DataHandler.GetStage() == 1 && DataHandler.GetArea() > cleared && maxArea == cleared;
        var change = BeginStage();
        if (isArrival)
        {
            ShowArrival(change);
        }
        else
        {
            ShowStage(change);
        }
    }

    /// <summary>A jump to a stage chosen on the map.</summary>
    public void GoToStageChangeFadeInAndOut() => ShowStage(BeginStage());

    /// <summary>Back from another mode, without a cover.</summary>
    public void StageReturn()
    {
        var change = BeginReturn();
        ReturnToRoad(change).Step(() => EndSkip(change));
    }

    /// <summary>The same under a cover.</summary>
    public void StageReturnFadeInAndOut()
    {
        var change = BeginReturn();
        BeginCover();
        change.Then(imgStageFade.Fade(1, 0.4f), groupStageNum.Fade(1, 0.4f));
        Uncover(ReturnToRoad(change)).Step(() => EndSkip(change));
    }

    /// <summary>Uncovers the battle when the game starts.</summary>
    void GameStartFadeOut()
    {
        txtStageNum.Value = StageTitle();
        ShowCover(1);
        Uncover(new BattleTimeline(this).Wait(0.5f));
    }

    BattleTimeline BeginReturn()
    {
        DropEntries();
        var change = BeginRoad();
        goPanelPvp.SetActive(false);
        HideBossResult();
        HideGauges();
        ShowRoadBars();
        ComradeUIManager.Instance.OnOffMainPreset(DataHandler.IsOpenComradeBtn());
        return change;
    }

    BattleTimeline ReturnToRoad(BattleTimeline change) => change
        .Change(Battle.StageReturnFunc)
        .Wait(0.2f)
        .Change(() =>
        {
            SetField(isAgainstBoss: false);
            Main.ComradeBtnOnOff(true);
            Main.BossStageBtnOnOff(true);
            CreatureHandler.SetOstEnemyPosReset();
            Main.FeverBtnOnOff();
            if (!Overlay.IsHeroResting)
            {
                RestoreAutomatics();
            }
            CreatureHandler.CalcOstAttack();
            CreatureHandler.CalcOstSpeed();
        }, "back on the road");

    void ShowStage(BattleTimeline change)
    {
        change
            .Step(HideGauges)
            .Then(imgStageFade.Fade(1, 0.4f))
            .Step(HideBossResult)
            .Then(groupStageNum.Fade(1, 0.4f))
            .Change(Battle.StageChangeFunc)
            .Wait(0.2f)
            .Change(SetRoad);
        Uncover(change)
            .Step(() => EndSkip(change))
            .Arrive(BattleType.Stage, () =>
            {
                CheckRoadGates();
                bCartoonClear = bCartoonStart = false;
                ResumeRoad();
                TutorialManager.Instance.Arrive();
                Battle.CheckShopPopStage(-1);
            }, "on the next stage");
    }

    /// <summary>What begins every change on the road.</summary>
    BattleTimeline BeginRoad()
    {
        var change = new BattleTimeline(this);
        nextStageSeq = change.Sequence;
        LetSkip(change);
        bCartoonForceShow = false;
        txtStageNum.Value = StageTitle();
        HideExit();
        return change;
    }

    BattleTimeline BeginStage()
    {
        var change = BeginRoad();
        BeginCover();
        Main.RefreshAllLocks();
        return change;
    }

    void BeginCover()
    {
        Main.OnOffCanvas_7(true);
        ShowCover(0);
    }

    void ShowCover(float alpha)
    {
        imgStageFade.Alpha = groupStageNum.Alpha = alpha;
        Show(true, imgStageFade);
        Tweens.Kill(stageRunner);
        stageRunner.Rect!.AnchoredPosition = stageRunner.Rect.AnchoredPosition with { X = -RunnerWay };
        stageRunner.MoveAnchoredX(RunnerWay, RunnerTime).Ease(Ease.Linear);
    }

    BattleTimeline Uncover(BattleTimeline change) => change
        .Then(imgStageFade.Fade(0, 0.4f), groupStageNum.Fade(0, 0.4f))
        .Step(() => Show(false, imgStageFade));

    void SetRoad()
    {
        SetField(isAgainstBoss: false);
        Main.ComradeBtnOnOff(true);
        Main.BossStageBtnOnOff(true);
        ComradeUIManager.Instance.OnOffMainPreset(DataHandler.IsOpenComradeBtn());
        ShowRoadBars();
    }

    /// <summary>What the player may have unlocked by the stage just won.</summary>
    static void CheckRoadGates()
    {
        ComradeUIManager.Instance.SetComradeOpen();
        if (DataHandler.GetClearArea() == 4 && DataHandler.GetClearStage() == DataHandler.Const.maxStage)
        {
            DataHandler.SetOpenMuscleReinforceBuff();
        }
    }

    static void ShowRoadBars()
    {
        Main.RightTopPanel(true);
        Main.LeftBottomPanel(true);
        Main.RightBottomPanel(true);
        Main.AutoAndBuffPanel(true);
    }

    static string StageTitle() => DataHandler.GetStageName(DataHandler.GetAreaOnTheme(), DataHandler.GetStage(), false);
}
