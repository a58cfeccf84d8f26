namespace SpiltInk;

/// <summary>Entries into boss battles: a card introduces the boss while the field behind it becomes his.</summary>
public partial class BattleUIManager
{
    const float LinePause = 2;
    static readonly Vector2 infoClosed = new(1212, 150);
    static readonly Vector2 infoOpen = new(1212, 300);

    /// <summary>The card: light and tapes behind and before it, the panel with the boss, and the words on it.</summary>
    [Scene] readonly SceneObject goBossStagePanel = null!;
    [Scene] readonly CanvasGroup[] groupBossBackdrop = [];
    [Scene] readonly SceneObject txtBossStageTop = null!;
    [Scene] readonly SceneObject txtBossStageDown = null!;
    [Scene] readonly CanvasGroup groupBossInfo = null!;
    [Scene] readonly SceneObject imgBossInfoPanel = null!;
    [Scene] readonly SceneObject imgBossillust = null!;
    [Scene] readonly Image imgBossillustChild = null!;
    [Scene] readonly CanvasGroup groupBossWords = null!;
    [Scene] readonly Text txtBossInfo = null!;
    [Scene] readonly Text txtBossInfoName = null!;
    [Scene] readonly SceneObject imgBossInfoNext = null!;

    /// <summary>What a boss says, line by line: before his battle, and after it is won.</summary>
    string[] strBossText = [""];
    int iBossText;

    /// <summary>The card's way out, which waits for the boss's last line.</summary>
    Sequence? bossEnterSeq2;

    public void EpicStageChangeFadeInAndOut()
    {
        var entry = BeginEntry(BattleType.EpicStage);
        LetSkip(entry);
        ShowBossCard(entry, BattleType.EpicStage, CreatureHandler.bossdata.desc);
        entry.Wait(2).Change(SetBossField);
        HideBossCard(entry, BattleType.EpicStage, eCondition.EpicTry);
    }

    public void BossStageChangeFade()
    {
        SetBossTexts(DataHandler.GetBossDescs(DataHandler.GetArea(), DataHandler.GetStage()));
        var entry = BeginEntry(BattleType.BossStage);
        var end = new BattleTimeline(this);
        bossEnterSeq2 = end.Sequence;
        bossEnterSeq2.Pause();
        LetSkip(end);
        Main.UICamMove(false);
        ShowBossCard(entry, BattleType.BossStage, strBossText[0]);
        entry
            .Change(() => OfferNextLine(imgBossInfoNext))
            .Step(() => CallIn(LinePause, NextBossText))
            .Wait(0.5f)
            .Change(SetBossField);
        HideBossCard(end, BattleType.BossStage, eCondition.BossTry);
    }

    /// <summary>Shows the boss's next line; after the last one the battle begins.</summary>
    public void NextBossText()
    {
        if (iBossText >= strBossText.Length || !goBossStagePanel.ActiveSelf)
        {
            return;
        }
        CancelCalls(NextBossText);
        iBossText++;
        if (iBossText < strBossText.Length)
        {
            txtBossInfo.Value = strBossText[iBossText];
            CallIn(LinePause, NextBossText);
        }
        else
        {
            bossEnterSeq2?.Play();
        }
    }

    /// <param name="sprite">How he comes.</param>
    /// <param name="thanks">How he looks when his bad mood is gone; only the bosses of areas stay to say so.</param>
    public void SetBossMonsterImg(Sprite? sprite, Sprite? thanks) => (imgBossillustChild.Sprite, imgBossStageIllustChild.Sprite) = (sprite, thanks);

    /// <summary>Lets the tapes of the boss's card drift against each other, whenever they are seen.</summary>
    void DriftTapes() =>
        new Sequence(this)
            .Append(txtBossStageTop.MoveAnchoredX(20, 3.5f).Ease(Ease.Linear))
            .Join(txtBossStageDown.MoveAnchoredX(-20, 3.5f).Ease(Ease.Linear))
            .Loops(-1);

    /// <summary>Begins to tell texts; what is still pending of earlier ones would turn their pages.</summary>
    void SetBossTexts(string[] lines)
    {
        CancelCalls(NextBossText);
        CancelCalls(NextBossTextClear);
        CancelCalls(ShowCartoon);
        CancelCalls(ActionNextOn);
        strBossText = lines;
        iBossText = 0;
    }

    /// <summary>From here on taps turn the boss's pages: the skip button would lie over them, and look like a second way on.</summary>
    void OfferNextLine(SceneObject mark)
    {
        mark.SetActive(true);
        HideSkip();
    }

    void ShowBossCard(BattleTimeline entry, BattleType mode, string line)
    {
        var name = CreatureHandler.bossdata.name;
        SetGauges(mode, name);
        HideExit();
        ComradeUIManager.Instance.OnOffMainPreset(false);
        groupBossBackdrop[0].Alpha = groupBossBackdrop[1].Alpha = groupBossInfo.Alpha = groupBossWords.Alpha = 0;
        imgBossInfoPanel.Rect!.Size = infoClosed;
        imgBossillust.LocalScale = Vector3.Zero;
        imgBossInfoNext.SetActive(false);
        (txtBossInfoName.Value, txtBossInfo.Value) = (name, line);
        goBossStagePanel.SetActive(true);
        entry
            .Then(groupBossBackdrop[0].Fade(1, 0.5f), groupBossBackdrop[1].Fade(1, 0.5f))
            .At(0, groupBossInfo.Fade(1, 0.25f), imgBossInfoPanel.Resize(infoOpen, 0.25f))
            .At(0.1, imgBossillust.ScaleTo(1, 0.25f))
            .Change(Battle.EpicStageChangeFunc)
            .Change(ShowSkip)
            .Then(groupBossWords.Fade(1, 0.25f))
            .Change(() => Main.BossStageBtnOnOff(false));
    }

    void HideBossCard(BattleTimeline end, BattleType mode, eCondition tried) => end
        .Then(groupBossBackdrop[0].Fade(0, 0.3f), groupBossBackdrop[1].Fade(0, 0.3f), groupBossInfo.Fade(0, 0.25f), groupBossWords.Fade(0, 0.25f))
        .Step(() => goBossStagePanel.SetActive(false))
        .Step(() => EndSkip(end))
        .Arrive(mode, () =>
        {
            DataHandler.AddPlayRecord(tried, 1);
            RestoreAutomatics();
        }, "the boss's battle");

    void SetBossField()
    {
        SetField(isAgainstBoss: true);
        Main.ComradeBtnOnOff(true);
        ShowGauges(BattleHandler.TypeChange);
        goBossRetire.SetActive(true);
        Main.RightTopPanel(false);
    }
}
