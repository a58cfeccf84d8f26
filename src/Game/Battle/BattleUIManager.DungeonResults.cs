namespace SpiltInk;

/// <summary>Results of the tower and the dungeons, whose own screen opens behind them. Rates are millionths.</summary>
public partial class BattleUIManager
{
    const int EquipSteps = 20;

    /// <summary>Seconds in which nothing is pressed after a result has gone by itself.</summary>
    const float RestAfterResult = 1.5f;

    static readonly float[] wordShake = [-14, 6, -14, 6, -12, 4, -10, 2, -8, -4];

    /// <summary>Holds the result panels, and tells that one is open.</summary>
    [Scene] readonly SceneObject goDgResult = null!;
    [Scene] readonly Dictionary<BattleType, SceneObject> goDgResults = [];
    [Scene] readonly Dictionary<BattleType, SceneObject> goDgWins = [];
    [Scene] readonly Dictionary<BattleType, SceneObject> goDgFails = [];
    [Scene] readonly Dictionary<BattleType, Button> btnDgResults = [];
    [Scene] readonly SceneObject goDgSuccessEffect = null!;

    /// <summary>What lies behind every result, and behind a won one; it stands still while the result pops.</summary>
    [Scene] readonly SceneObject goDgDark = null!;
    [Scene] readonly SceneObject goDgGlare = null!;
    [Scene] readonly Text txtDiaDgResultWin = null!;
    [Scene] readonly Slider sldEquipDgResult = null!;

    /// <summary>The result shown last.</summary>
    BattleTimeline? dgResult;

    public void SetTowerResultUISet(bool win)
    {
        Finish(CreatureHandler.towerMonster, win);
        EndDungeon(BattleType.Tower, win ? DungeonOutcome.Won : DungeonOutcome.Lost);
    }

    public void SetGoldDgResultUISet(bool win, bool bskip) => EndDungeon(BattleType.GoldDg, OutcomeOf(win, bskip));

    public void SetDiaDgResultUISet(int irate, bool bskip)
    {
        var goal = DataHandler.DiaDg.rewardSteps is [var first, ..] ? MathF.Ceiling(first * dConst.RateMax) : 0;
        var outcome = OutcomeOf(irate >= goal, bskip);
        var end = EndDungeon(BattleType.DiaDg, outcome);
        if (outcome != DungeonOutcome.Lost)
        {
            Shake(end, txtDiaDgResultWin, wordShake, 0);
        }
    }

    public void SetEquipDgResultUISet(int istagewin, bool bskip)
    {
        var end = EndDungeon(BattleType.EquipDg, OutcomeOf(istagewin != 0, bskip));
        sldEquipDgResult.Value = 0;
        end.At(0, sldEquipDgResult.SlideTo((float)istagewin / EquipSteps, 1));
    }

    public void SetSoulDgResultUISet(bool bskip, bool bclear) => EndDungeon(BattleType.SoulDg, OutcomeOf(bclear, bskip));

    public void SetProteinDgResultUISet(int irate, bool bskip) => EndDungeon(BattleType.ProteinDg, OutcomeOf(true, bskip));

    public void SetRelicDgResultUISet(int irate, bool bskip) => EndDungeon(BattleType.RelicDg, OutcomeOf(irate >= dConst.RateMax, bskip));

    /// <summary>The theme dungeons' own result opens when the server has answered, too; closing it leads back to the road.</summary>
    public void SetThemeDgResultUISet(bool win)
    {
        CoverCamera.CoverHold();
        var end = BeginExit(BattleType.ThemeDg);
        LetSkip(end);
        btnThemeDgExit.Interactable = false;
        groupThemeDg.SetActive(true);
        if (win)
        {
            end.Wait(1);
        }
        else
        {
            SfxManager.Instance.RewardFailSFXStart();
            KillShakeCamera();
            KnockOff(end).Wait(2);
        }
        end
            .Step(ThemeDgManager.Instance.OpenResult)
            .Step(() =>
            {
                if (win)
                {
                    PlaceMainParty();
                }
                Main.StopAllActiveSkill();
            }, "the party")
            .Step(CoverCamera.CoverRelease)
            .Wait(1)
            .Step(() => EndSkip(end))
            .Step(() => groupThemeDg.SetActive(false));
    }

    public bool IsDgResultOpen() => goDgResult.ActiveSelf;

    /// <summary>The button of a result: back to the dungeon's screen, which is open behind it.</summary>
    public void CloseDgResult()
    {
        HideDgResults();
        LoadingSkip();
    }

    /// <summary>The back key's way: to the dungeon's screen, which may not be open yet.</summary>
    public void LeaveDgResult(BattleType mode)
    {
        HideDgResults();
        if (mode != BattleType.Tower)
        {
            Main.RightBottomPanel(true);
        }
        DungeonManager.Instance.Open(mode);
        LoadingSkip();
    }

    /// <summary>Shows a result. Whatever happens, the input that it holds back is freed once.</summary>
    BattleTimeline EndDungeon(BattleType mode, DungeonOutcome outcome)
    {
        var course = DungeonEnd.Of(mode, outcome);
        var isLost = outcome == DungeonOutcome.Lost;
        CoverCamera.CoverHold();
        var end = BeginExit(mode);
        LetSkip(end);
        btnDgExit.Interactable = btnDgResults[mode].Interactable = false;
        HideDgResults();
        dgResult = end;
        goDgResult.SetActive(true);
        goDgWins[mode].SetActive(!isLost);
        goDgFails.GetValueOrDefault(mode)?.SetActive(isLost);
        if (isLost)
        {
            SfxManager.Instance.RewardFailSFXStart();
        }
        if (course.Has(DungeonEndSteps.KnockOff))
        {
            KillShakeCamera();
            KnockOff(end);
        }
        end
            .Wait(course.Before)
            .Step(() => ShowDgResult(mode, isLost, course), "the result")
            .Wait(course.Shown);
        if (course.Has(DungeonEndSteps.Return))
        {
            end.Change(Battle.ReturnStage);
        }
        return end
            .Step(() => DungeonManager.Instance.Open(mode))
            .Step(() => btnDgResults[mode].Interactable = true)
            .Step(CoverCamera.CoverRelease)
            .Wait(course.Rest)
            .Step(() =>
            {
                // The player may have closed this one, and skipped another run meanwhile.
                if (dgResult == end && IsDgResultOpen())
                {
                    HideDgResults();

                    // Who is on his way to this result's button must not buy another run instead.
                    Input.Rest(RestAfterResult);
                }
            }, "end of the result")
            .Step(() => EndSkip(end));
    }

    void ShowDgResult(BattleType mode, bool isLost, DungeonEnd course)
    {
        groupProteinDg.SetActive(false);
        goDgDark.SetActive(true);
        goDgGlare.SetActive(!isLost);
        goDgResults[mode].SetActive(true);
        goDgSuccessEffect.SetActive(!isLost);
        if (course.Has(DungeonEndSteps.Pop))
        {
            Main.PointerClickButton(goDgResults[mode]);
        }
        if (course.Has(DungeonEndSteps.StopSkills))
        {
            Main.StopAllActiveSkill();
        }
        if (course.Has(DungeonEndSteps.Party))
        {
            PlaceMainParty();
        }
    }

    void HideDgResults()
    {
        if (IsDgResultOpen())
        {
            // The dungeon's own buttons come to light where the result's button was.
            Input.Rest(Overlay.Unheard);
        }
        foreach (var result in goDgResults.Values)
        {
            result.SetActive(false);
        }
        goDgDark.SetActive(false);
        goDgGlare.SetActive(false);
        goDgSuccessEffect.SetActive(false);
        goDgResult.SetActive(false);
    }

    static void PlaceMainParty() =>
        ComradeUIManager.Instance.ChangeMainPresetSettingOnly(DataHandler.PlayData.comradePresetOrder - 1, true);

    static DungeonOutcome OutcomeOf(bool isWon, bool isSkipped) =>
        isSkipped ? DungeonOutcome.Skipped : isWon ? DungeonOutcome.Won : DungeonOutcome.Lost;
}
