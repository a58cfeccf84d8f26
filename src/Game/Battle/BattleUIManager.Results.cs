namespace SpiltInk;

/// <summary>Results of boss battles. A stage's boss pays gold; an area's boss has last words, and sometimes a cartoon.</summary>
public partial class BattleUIManager
{
    const float BannerAside = -1650;
    const float TitleHeight = -45;

    /// <summary>Seconds in which a boss fight is still a surprise.</summary>
    const float FirstLook = 3;

    static readonly float[] titleShake = [-10, 10, -10, 10, -10, 10, -8, 8, -6, 6, -4, 0];

    [Scene] readonly CanvasGroup groupBossFail = null!;
    [Scene] readonly Text txtBossFail = null!;
    [Scene] readonly Image imgBossStageSuccessBg = null!;
    [Scene] readonly SceneObject goBossSuccessEffect = null!;

    [Scene] readonly CanvasGroup groupEpicSuccess = null!;
    [Scene] readonly Text txtEpicStageSuccess = null!;
    [Scene] readonly Text txtEpicStageReward = null!;

    [Scene] readonly CanvasGroup groupBossSuccess = null!;
    [Scene] readonly SceneObject imgBossStageIllust = null!;
    [Scene] readonly Image imgBossStageIllustChild = null!;
    [Scene] readonly Text txtBossStageSuccess = null!;
    [Scene] readonly Text txtBossStageReward = null!;

    /// <summary>What an area's first clear pays, below the boss's words.</summary>
    [Scene] readonly SceneObject goBossGoods = null!;
    [Scene] readonly GoodsSimpleItem[] gsiBossGoods = [];
    [Scene] readonly SceneObject imgBossStageNext = null!;
    [Scene] readonly SceneObject goBtnBossCartoon = null!;

    /// <summary>The end of a won area boss, which waits for his last line.</summary>
    Sequence? bossExitSeq2;

    /// <summary>The player may turn to the next line.</summary>
    bool bNext;

    /// <summary>The area's cartoon opens by itself, after the first win.</summary>
    bool bCartoonForceShow;

    /// <summary>The cartoon that plays belongs to a won boss, or to an arrival.</summary>
    bool bCartoonClear;
    bool bCartoonStart;

    public void SetEpicStageResultUISet(bool win, bool bclearalready)
    {
        bCartoonForceShow = false;
        var result = BeginBossResult(BattleType.EpicStage, win);
        LetSkip(result);
        if (!win)
        {
            LoseToBoss(result, eCondition.EpicFail);
            return;
        }
        groupEpicSuccess.Alpha = 0;
        Show(true, groupEpicSuccess);
        txtEpicStageReward.Value = FormatString.Text("all_bossgoldget", Global.BigIntString1(BossGold(bclearalready)));
        result
            .Wait(0.2f)
            .Change(ShowSkip)
            .Then(CoverFallenBoss(), groupEpicSuccess.Fade(1, 0.5f));
        Shake(result, txtEpicStageSuccess, titleShake, TitleHeight);
        result
            .Wait(0.2f)
            .Change(Battle.StageChange)
            .Then(groupEpicSuccess.Fade(0, 0.5f))
            .Step(EndBossResult)
            .Step(() => EndSkip(result));
    }

    public void SetBossStageResultUIFade(bool win) => SetBossStageResultUIFade(win, false);

    public void SetBossStageResultUIFade(bool win, bool bclearalready)
    {
        var play = DataHandler.PlayData;
        bCartoonForceShow = win && !DataHandler.IsClearAreaStage(play.area, play.stage);
        var result = BeginBossResult(BattleType.BossStage, win);
        if (!win)
        {
            LetSkip(result);
            LoseToBoss(result, eCondition.BossFail);
            return;
        }
        groupBossSuccess.Alpha = 0;
        Show(true, groupBossSuccess);
        imgBossStageIllust.LocalScale = Vector3.Zero;
        imgBossStageNext.SetActive(false);
        SetBossTexts(DataHandler.GetBossClears(play.area, play.stage));
        ShowClearLine();
        ShowBossGoods();

        var end = new BattleTimeline(this);
        bossExitSeq2 = end.Sequence;
        bossExitSeq2.Pause();
        LetSkip(end);
        end.Then(groupBossSuccess.Fade(0, 0.5f)).Step(EndBossResult).Change(Battle.StageChange).Step(() => EndSkip(end));

        result
            .Change(ShowSkip)
            .Then(CoverFallenBoss(), groupBossSuccess.Fade(1, 0.5f))
            .Change(() => OfferNextLine(imgBossStageNext))
            .At(0.7, imgBossStageIllust.ScaleTo(1, 0.25f), goBossGoods.ScaleTo(1, 0.25f));
        Shake(result, txtBossStageSuccess, titleShake, TitleHeight);
    }

    /// <summary>Turns to the beaten boss's next line; after the last one the road goes on.</summary>
    public void NextBossTextClear()
    {
        if (!bNext || iBossText >= strBossText.Length)
        {
            return;
        }
        CancelCalls(NextBossTextClear);
        iBossText++;
        if (iBossText < strBossText.Length)
        {
            ShowClearLine();
        }
        else if (bossExitSeq2 is { IsPlaying: false })
        {
            bNext = false;
            bossExitSeq2.Play();
        }
    }

    /// <summary>Opens the area's cartoon from the boss's result.</summary>
    public void ShowCartoon()
    {
        CancelCalls(ShowCartoon);
        CancelCalls(NextBossTextClear);
        bCartoonForceShow = bCartoonStart = false;
        bCartoonClear = true;
        CartoonManager.Instance.OpenCartoon(DataHandler.GetCartoonByArea(DataHandler.GetArea()), true);
        bNext = true;
    }

    /// <summary>The cartoon that a boss or a new area opened has ended.</summary>
    public void EndCartoon()
    {
        if (bCartoonClear)
        {
            bCartoonForceShow = bCartoonClear = bCartoonStart = false;
            CallIn(LinePause, NextBossTextClear);
        }
        if (bCartoonStart)
        {
            bCartoonStart = false;
            ResumeRoad();
        }
    }

    /// <summary>Where the button for giving up appears, there were others: who clicks it at once may have meant one of them.</summary>
    public void BtnDgExit()
    {
        if (BattleHandler.type is BattleType.EpicStage or BattleType.BossStage && BattleHandler.fBattleTime - BattleHandler.fBattleTick < FirstLook)
        {
            Battle.AskToLeaveBoss();
            return;
        }
        Battle.ExitBattleTry();
    }

    /// <summary>Shows the line in turn. The last one offers the area's cartoon, and holds taps back for a moment.</summary>
    void ShowClearLine()
    {
        txtBossStageReward.Value = strBossText[iBossText];
        var offersCartoon = iBossText >= strBossText.Length - 1 && DataHandler.GetCartoonByArea(DataHandler.GetArea()) != null;
        goBtnBossCartoon.SetActive(offersCartoon);
        bNext = !offersCartoon;
        if (offersCartoon)
        {
            CallIn(bCartoonForceShow ? 2.5f : 1.5f, ActionNextOn);
        }
        CallIn(LinePause, offersCartoon && bCartoonForceShow ? ShowCartoon : NextBossTextClear);
    }

    void ActionNextOn() => bNext = true;

    BattleTimeline BeginBossResult(BattleType mode, bool isWon)
    {
        BgmManager.Instance.AreaBGMStart();
        Main.ClosePopup2ButtonNotice();
        var result = BeginExit(mode);
        Show(false, groupEpicSuccess, groupBossSuccess);
        Show(!isWon, groupBossFail);
        Show(isWon, imgBossStageSuccessBg);
        imgBossStageSuccessBg.Alpha = 0;
        if (isWon)
        {
            VoiceManager.Instance.VoiceBossSuccessStart();
            goBossSuccessEffect.SetActive(true);
        }
        Finish(CreatureHandler.stageBossMonster, isWon);
        return result;
    }

    void LoseToBoss(BattleTimeline result, eCondition failed)
    {
        SfxManager.Instance.BossFailSFXStart();
        VoiceManager.Instance.VoiceFailStart();
        KillShakeCamera();
        DataHandler.AddPlayRecord(failed, 1);
        txtBossFail.Value = LocalizationText.GetText(BattleHandler.fBattleTick > 0 ? "all_bosslose" : "all_bosstimeup");
        groupBossFail.Alpha = 1;
        groupBossFail.Object.Rect!.AnchoredPosition = new Vector2(BannerAside, 0);
        result.Then(groupBossFail.Object.MoveAnchored(Vector2.Zero, 0.3f).Ease(Ease.OutBounce)).Change(ShowSkip);
        KnockOff(result)
            .Wait(0.2f)
            .Then(groupBossFail.Fade(0, 0.5f))
            .Step(EndBossResult)
            .Change(Battle.ReturnStage)
            .Step(() => Main.PointToTraining(txtBossFail.Value))
            .Step(() => EndSkip(result));
    }

    void ShowBossGoods()
    {
        var goods = DataHandler.BossGoods;
        goBossGoods.SetActive(goods.Count > 0);
        goBossGoods.LocalScale = Vector3.Zero;
        for (var i = 0; i < gsiBossGoods.Length; i++)
        {
            gsiBossGoods[i].SetGoods(i < goods.Count ? goods[i] : null);
        }
    }

    void EndBossResult()
    {
        Show(false, groupBossFail, groupEpicSuccess, groupBossSuccess);
        goBossSuccessEffect.SetActive(false);
    }

    /// <summary>Slow at first: the player wants to see the boss fall.</summary>
    Tween CoverFallenBoss() => imgBossStageSuccessBg.Fade(1, 0.5f).Ease(Ease.InQuad);

    void HideBossResult() => Show(false, imgBossStageSuccessBg);

    /// <summary>What the fought monster shows at the end: his fall, or his triumph.</summary>
    static void Finish(Creature? fought, bool isWon)
    {
        if (fought is Monster monster)
        {
            monster.psChageEffect?.Clear();
            monster.psChageEffect?.Stop();
            (isWon ? monster.psDieEffect : monster.psExplosionEffect)?.Play();
        }
    }

    /// <summary>Throws the hero off the field; the next change of mode puts him back.</summary>
    static BattleTimeline KnockOff(BattleTimeline result) => result
        .Change(() =>
        {
            if (CreatureHandler.ost?.trfCreature is { } hero)
            {
                hero.Move(new Vector3(-18, 38, 0), 0.2f).Ease(Ease.InSine);
                hero.Turn(new Vector3(0, 0, 150), 0.2f);
                hero.ScaleTo(2, 0.2f);
            }
        }, "the hero's fall")
        .Wait(0.2f);

    /// <summary>Shakes a word from side to side, a tenth of a second to each place.</summary>
    static void Shake(BattleTimeline result, Text word, float[] places, float height)
    {
        for (var i = 0; i < places.Length; i++)
        {
            result.At(0.2 + i * 0.1, word.Object.MoveAnchored(new Vector2(places[i], height), 0.1f));
        }
    }

    /// <summary>What the boss has paid; a repeated win pays a tenth.</summary>
    static BigInteger BossGold(bool isRepeated) => BuffManager.Instance.CalcAllGold(DataHandler.GetMonsterGold(true)) / (isRepeated ? 10 : 1);
}
