/*
 * Stages the start and the result of a duel as timelines of tweens and callbacks.
 * PvpChangeFadeInAndOut has SetDuel put the screen, the camera and both heroes into their starting
 * state at once, then queues the cards, the letters, the ready and fight signs and, last, the
 * release of the controls. The tweens name only where they end, so the values that SetDuel leaves
 * are where they start. SetPvpResultUISet builds the closing timeline, in which both heroes pose
 * before the result screen opens.
 */
namespace SpiltInk;

/// <summary>How a duel begins and ends.</summary>
public partial class BattleUIManager
{
    /// <summary>
    /// Each hero's distance from the middle: the player's stands at x = -3.1, the enemy's at x =
    /// 3.1.
    /// </summary>
    const float DuelPlace = 3.1f;
    const float DuelClose = 3.5f;
    const float DuelView = 5.7f;
    /// <summary>
    /// The first of two neighbouring animation states, as is LoserPose: DrawPose adds 0 or 1, so a
    /// winner gets 10 or 11 and a loser 12 or 13.
    /// </summary>
    const int WinnerPose = 10;
    const int LoserPose = 12;

    static readonly Vector2 cardPlace = new(0, -335);
    /// <summary>
    /// Taken from cardPlace for the player and added for the enemy: the cards wait at x = -1000 and
    /// x = 1000, and each leaves by the side it came from.
    /// </summary>
    static readonly Vector2 cardAside = new(1000, 0);
    /// <summary>
    /// V drops from y = 1322 to 82 while S rises from -1328 to -168, so the letters close in from
    /// opposite sides.
    /// </summary>
    static readonly (Vector2 From, Vector2 To) letterV = (new(-126, 1322), new(-126, 82));
    static readonly (Vector2 From, Vector2 To) letterS = (new(72, -1328), new(72, -168));

    [Scene] readonly Slider sldBattleDamageRate = null!;
    [Scene] readonly SceneObject rtrfBattleDamageSword = null!;
    [Scene] readonly Text txtMyOstPercent = null!;
    [Scene] readonly Text txtEnemyOstPercent = null!;

    /// <summary>Both players' cards, the letters between them, and what flies about.</summary>
    [Scene] readonly SceneObject goPnPvpWait = null!;
    [Scene] readonly CanvasGroup groupPvpWaitMy = null!;
    [Scene] readonly CanvasGroup groupPvpWaitEnemy = null!;
    [Scene] readonly SceneObject rtrfPvpWaitV = null!;
    [Scene] readonly SceneObject rtrfPvpWaitS = null!;
    [Scene] readonly SceneObject rtrfPvpWaitLine = null!;
    [Scene] readonly Image rtrfPvpWaitBg = null!;
    [Scene] readonly ParticleSystem ptcPvpWaitVS = null!;

    [Scene] readonly SceneObject rtrfBattleReady = null!;
    [Scene] readonly SceneObject rtrfBattleFight = null!;
    [Scene] readonly ParticleSystem ptcPvpWin = null!;
    [Scene] readonly ParticleSystem ptcPvpDraw = null!;

    public void PvpChangeFadeInAndOut()
    {
        GameManager.Present?.DoCoverFadeIn(2);
        var entry = BeginEntry(BattleType.PVP);
        Main.UICamMove(false);
        SetDuel();
        entry
            .Change(Battle.PvpStageChangeFunc)
            .Change(() =>
            {
                Main.BossStageBtnOnOff(false);
                Battle.PlayWholeBgReset();
                Main.ComradeBtnOnOff(false);
                Main.ResetComradeTransform();
                Main.LeftTopPanel(false);
                Main.LeftBottomPanel(false);
                Main.RightTopPanel(false);
                Main.RightBottomPanel(false);
                Main.AutoAndBuffPanel(false);
            }, "the duel's field")
            .Wait(2)
            .Then(MoveCard(groupPvpWaitMy, cardPlace), MoveCard(groupPvpWaitEnemy, cardPlace), groupPvpWaitMy.Fade(1, 0.2f), groupPvpWaitEnemy.Fade(1, 0.2f))
            .Wait(0.1f)
            .Step(() => ptcPvpWaitVS.Play())
            .Then(
                rtrfPvpWaitV.MoveAnchored(letterV.To, 0.2f).Ease(Ease.Linear),
                rtrfPvpWaitS.MoveAnchored(letterS.To, 0.2f).Ease(Ease.Linear))
            .Step(() => rtrfPvpWaitLine.SetActive(true))
            .Step(() => AttackUIEffect(1))
            .Then(rtrfPvpWaitLine.ScaleTo(1, 0.2f))
            .Step(() => AttackUIEffect(1))
            .Then(rtrfPvpWaitBg.Tint(Color.White, 0.5f))
            .Wait(1)
            .Then(
                MoveCard(groupPvpWaitMy, cardPlace - cardAside), MoveCard(groupPvpWaitEnemy, cardPlace + cardAside),
                groupPvpWaitMy.Fade(0, 0.2f), groupPvpWaitEnemy.Fade(0, 0.2f))
            .Step(() => goPnPvpWait.SetActive(false))
            .Wait(0.2f)
            .Step(() => rtrfBattleReady.SetActive(true))
            .Change(() => mainCamera.Zoom(DuelView, 0.5f))
            .Then(rtrfBattleReady.ScaleTo(1, 0.5f))
            .Wait(1.5f)
            .Step(() => rtrfBattleReady.SetActive(false))
            .Step(() => rtrfBattleFight.SetActive(true))
            .Then(rtrfBattleFight.ScaleTo(1, 0.2f))
            .Wait(0.3f)
            .Step(() => rtrfBattleFight.SetActive(false))
            .Arrive(BattleType.PVP, () =>
            {
                // SetDuel has locked the exit button, and it opens only here, so it can't be
                // pressed while the entry plays.
                OnAutoBattle();
                btnBattleExit.Interactable = true;
            }, "the duel");
    }

    /// <summary>Lets both heroes pose; then the duels' own screen shows the numbers.</summary>
    public void SetPvpResultUISet(eBattleResult battleresult)
    {
        var exit = BeginExit(BattleType.PVP);
        Show(true, ptcPvpWin, ptcPvpDraw);
        ptcPvpWin.Stop();
        ptcPvpDraw.Stop();
        // Without a result there are no poses and no result screen; the exit has begun and both
        // effects are stopped, but nothing more is queued here.
        if (battleresult == eBattleResult.None)
        {
            return;
        }
        // Both poses are drawn now, not when the steps run. In a draw neither side counts as the
        // winner, so each gets a loser's pose, drawn separately.
        var pose = DrawPose(battleresult == eBattleResult.Win);
        var enemyPose = DrawPose(battleresult == eBattleResult.Lose);
        exit
            .Wait(1)
            .Change(() => CreatureHandler.ost?.ChangeAnimState(pose))
            .Change(() => CreatureHandler.ostEnemy?.ChangeAnimState(enemyPose))
            .Wait(1)
            .Step(PvpManager.Instance.OpenPvpResult)
            .Step(() => (battleresult switch { eBattleResult.Win => ptcPvpWin, eBattleResult.Draw => ptcPvpDraw, _ => null })?.Play())
            .Wait(1);
    }

    void SetDuel()
    {
        sldBattleDamageRate.Value = 0.5f;
        // Only the sideways position is reset, to match the even bar; the sword keeps its height.
        rtrfBattleDamageSword.Rect!.AnchoredPosition = rtrfBattleDamageSword.Rect.AnchoredPosition with { X = 0 };
        txtMyOstPercent.Value = txtEnemyOstPercent.Value = FormatString.Percent(50);
        btnBattleExit.Interactable = false;
        goPanelPvp.SetActive(true);
        goPnPvpWait.SetActive(true);
        rtrfBattleReady.SetActive(false);
        rtrfBattleFight.SetActive(false);
        // The ready sign grows to 1 from almost nothing, while the fight sign and the line shrink
        // to 1 from 3 and 2.
        rtrfBattleReady.LocalScale = new Vector3(0.01f);
        rtrfBattleFight.LocalScale = new Vector3(3);
        groupPvpWaitMy.Alpha = groupPvpWaitEnemy.Alpha = 0;
        groupPvpWaitMy.Object.Rect!.AnchoredPosition = cardPlace - cardAside;
        groupPvpWaitEnemy.Object.Rect!.AnchoredPosition = cardPlace + cardAside;
        rtrfPvpWaitV.Rect!.AnchoredPosition = letterV.From;
        rtrfPvpWaitS.Rect!.AnchoredPosition = letterS.From;
        rtrfPvpWaitLine.LocalScale = new Vector3(2);
        rtrfPvpWaitLine.SetActive(false);
        rtrfPvpWaitBg.Alpha = 0;
        ptcPvpWaitVS.Stop();
        ControlCam(Vector3.Zero, DuelClose, 0);
        CreatureHandler.SetOstPos(new Vector3(-DuelPlace, 17, 0));
        CreatureHandler.SetOstEnemyPos(new Vector3(DuelPlace, 17, 0));
        Battle.PlayWholeBgReset();
    }

    /// <summary>
    /// Takes 0.2 seconds, as long as the cards' fades, so that moving and fading end together.
    /// </summary>
    static ValueTween MoveCard(CanvasGroup card, Vector2 to) => card.Object.MoveAnchored(to, 0.2f);

    static int DrawPose(bool isWinner) => (isWinner ? WinnerPose : LoserPose) + Time.Random.Next(2);
}
