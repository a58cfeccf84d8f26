namespace SpiltInk;

/// <summary>What all transitions and results share: which of them runs, and how the player speeds it up.</summary>
public partial class BattleUIManager
{
    const float SkipSpeed = 10;
    const float RoadView = 7.14f;
    const float BossView = 9.2f;

    /// <summary>The road is seen from a little lower than a boss, so that the bars below cover nobody who fights on it.</summary>
    static readonly Vector3 roadPlace = new(0, -1.25f, 0);

    [Scene] readonly SceneObject skipScreen = null!;

    /// <summary>The last way into each mode, and out of it.</summary>
    readonly Dictionary<BattleType, Sequence> enterSeqs = [];
    readonly Dictionary<BattleType, Sequence> exitSeqs = [];
    Sequence? nextStageSeq;

    /// <summary>The last one that covered the screen with the skip button.</summary>
    Sequence? skipSeq;

    /// <summary>The last mode's way in runs, not its way out.</summary>
    bool isEnter;

    static BattleHandler Battle => BattleHandler.Instance;

    static MainUIManager Main => MainUIManager.Instance;

    /// <summary>Plays what is left of the running transition or result ten times faster. Every step still runs.</summary>
    public void LoadingSkip()
    {
        var mode = BattleHandler.TypeChange;
        var running = mode is BattleType.Stage or BattleType.Ready or BattleType.PVE or BattleType.PVEBattle
            ? nextStageSeq
            : (isEnter ? enterSeqs : exitSeqs).GetValueOrDefault(mode);
        Hurry(running);
        Hurry(skipSeq);
        HideSkip();
    }

    static void Hurry(Sequence? sequence)
    {
        if (sequence != null)
        {
            sequence.TimeScale = SkipSpeed;
        }
    }

    void LetSkip(BattleTimeline timeline)
    {
        skipSeq = timeline.Sequence;
        ShowSkip();
    }

    void ShowSkip() => skipScreen.SetActive(true);

    void HideSkip() => skipScreen.SetActive(false);

    /// <summary>Takes the skip button away at the end of what it speeds up, unless another transition has it by now.</summary>
    void EndSkip(BattleTimeline timeline)
    {
        if (skipSeq == timeline.Sequence)
        {
            HideSkip();
        }
    }

    BattleTimeline BeginEntry(BattleType mode)
    {
        DropEntries();
        StopBossPulse();
        var entry = new BattleTimeline(this);
        enterSeqs[mode] = entry.Sequence;
        isEnter = true;
        Main.OnOffCanvas_7(true);
        return entry;
    }

    /// <summary>Ends entries that were overtaken and still play: they would lie over what comes now, or take its card away.</summary>
    void DropEntries()
    {
        foreach (var entry in enterSeqs.Values)
        {
            entry.Kill();
        }
        bossEnterSeq2?.Kill();
        HideSkip();
        goBossStagePanel.SetActive(false);
        goDgStart.SetActive(false);
        goPnPvpWait.SetActive(false);
        rtrfBattleReady.SetActive(false);
        rtrfBattleFight.SetActive(false);
        ResetBanner();
    }

    /// <summary>From the first moment of a result no rule of the ended battle holds.</summary>
    BattleTimeline BeginExit(BattleType mode)
    {
        var exit = new BattleTimeline(this);
        exitSeqs[mode] = exit.Sequence;
        isEnter = false;
        BattleHandler.type = BattleType.Stage;
        StopBossPulse();
        Main.OnOffCanvas_7(true);
        return exit;
    }

    void RestoreAutomatics()
    {
        RestoreAutoBattle();
        RestoreAutoComradeBattle();
    }

    /// <summary>Places camera, companions and hero for a mode that is about to be seen.</summary>
    void SetField(bool isAgainstBoss)
    {
        SetView(isAgainstBoss);
        Main.ResetComradeTransform();
        CreatureHandler.SetOstPosReset();
        CreatureHandler.SetOstSize(isAgainstBoss, false);
    }

    void SetView(bool isAgainstBoss) =>
        ControlCam(isAgainstBoss ? Vector3.Zero : roadPlace, isAgainstBoss ? BossView : RoadView, 0);

    static void Show(bool isShown, params ReadOnlySpan<Component> parts)
    {
        foreach (var part in parts)
        {
            part.Object.SetActive(isShown);
        }
    }
}
