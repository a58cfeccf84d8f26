/*
 * Leads the player into the tower and the dungeons, with one timeline for each entry. The short
 * public methods choose a title and the callback that changes the stage; EnterDungeon then locks
 * the exit, shows the picture and the title, swaps the field, sends the banner across with
 * CrossBanner and hands over control on arrival. The theme dungeons queue a shorter timeline of
 * their own but share the banner. Direct calls prepare the screen at once, while whatever is
 * queued on the entry waits its turn, so the order of queueing is the order of the show.
 */
namespace SpiltInk;

/// <summary>
/// Entries into the tower and the dungeons: a picture with the level's title, then a banner that crosses the field.
/// </summary>
public partial class BattleUIManager
{
    const float BannerStart = -650;
    /// <summary>
    /// Between -80 and 80 the words take 0.8 seconds, against 0.2 for the dashes before and after,
    /// which leaves time to read them.
    /// </summary>
    const float BannerDrift = 80;
    const float OpponentHeight = 600;

    /// <summary>The title outlives the picture that it stands on.</summary>
    [Scene] readonly SceneObject goDgStart = null!;
    [Scene] readonly SceneObject goDgStartPicture = null!;
    [Scene] readonly Text txtDgInfoName = null!;
    [Scene] readonly Dictionary<BattleType, SceneObject> goDgPictures = [];
    [Scene] readonly Skeleton figDgOpponent = null!;
    [Scene] readonly Image imgTowerChallengePanel = null!;
    [Scene] readonly Text txtTowerChallenge = null!;

    public void TowerChangeFadeInAndOut() => EnterDungeon(BattleType.Tower, CreatureHandler.towerdata.name, Battle.TowerStageChangeFunc);

    /// <summary>
    /// The title comes from the first entry, so golddgdatas must be filled before this call.
    /// </summary>
    public void GoldDgChangeFadeInAndOut() => EnterDungeon(BattleType.GoldDg, CreatureHandler.golddgdatas[0].name, Battle.GoldDgStageChangeFunc);

    public void DiaDgChangeFadeInAndOut()
    {
        // SetMonHPBarValue gives this bar plain hit points and not a share, so it is told the
        // whole amount before the battle.
        bars[BattleType.DiaDg].Get<BossHpBar>()!.Init((float)CreatureHandler.diadgdata.hp);
        EnterDungeon(BattleType.DiaDg, CreatureHandler.diadgdata.name, Battle.DiaDgStageChangeFunc);
    }

    public void EquipDgChangeFadeInAndOut()
    {
        var level = DungeonManager.Instance.GetSelectedEquipDgLevel();
        EnterDungeon(BattleType.EquipDg, FormatString.Text("dungeonlevel_equip", level), Battle.EquipDgStageChangeFunc);
    }

    public void SoulDgChangeFadeInAndOut() => EnterDungeon(BattleType.SoulDg, LocalizationText.GetText("dungeon_soul"), Battle.SoulDgStageChangeFunc);

    public void ProteinDgChangeFadeInAndOut()
    {
        EnterDungeon(BattleType.ProteinDg, FormatString.Text("dungeonlevel_protein", 1), Battle.ProteinDgStageChangeFunc);
        ResetProteinDgStep(1);
        SetProteinDgBar(0);
    }

    public void RelicDgChangeFadeInAndOut() => EnterDungeon(BattleType.RelicDg, CreatureHandler.relicdgdata.name, Battle.RelicDgStageChangeFunc);

    /// <summary>The theme dungeons' own screen has shown what comes: the field is ready at once, and only the banner is left.</summary>
    public void ThemeDgChangeFadeInAndOut()
    {
        var entry = BeginEntry(BattleType.ThemeDg);
        Main.UICamMove(false);
        Main.RightTopPanel(false);
        btnThemeDgExit.Interactable = false;
        SetGauges(BattleType.ThemeDg, "");
        // The gauges are prepared but stay hidden until the arrival shows them, together with the
        // controls.
        HideGauges();
        SetField(isAgainstBoss: false);
        Battle.PlayWholeBgReset();
        entry
            .Change(Battle.ThemeDgStageChangeFunc)
            .Change(() => Main.BossStageBtnOnOff(false))
            .Change(CreatureHandler.FullComradeCooltime)
            .Wait(2.5f);
        CrossBanner(entry)
            .Step(() => Main.OnOffCanvas_7(false))
            .Wait(1)
            .Change(ThemeDgManager.Instance.StartBattle)
            .Arrive(BattleType.ThemeDg, () =>
            {
                Main.ComradeBtnOnOff(true);
                OnAutoBattle();
                RestoreAutoComradeBattle();
                btnThemeDgExit.Interactable = true;
                ShowGauges(BattleType.ThemeDg);
            }, "the theme dungeon");
    }

    void EnterDungeon(BattleType mode, string title, Action complete)
    {
        var isTower = mode == BattleType.Tower;
        var isProtein = mode == BattleType.ProteinDg;
        // In these two modes the companions' preset and buttons are put away, FullComradeCooltime
        // is left out, and the arrival doesn't bring the buttons back.
        var isWithoutComrades = isProtein || mode == BattleType.SoulDg;
        var entry = BeginEntry(mode);
        Main.UICamMove(false);
        btnDgExit.Interactable = false;
        Show(true, btnDgExit);
        if (isWithoutComrades)
        {
            ComradeUIManager.Instance.OnOffMainPreset(false);
            Main.ComradeBtnOnOff(false);
        }
        SetGauges(mode, title);
        SetDungeonPicture(mode, title);
        // Some dungeons make their monster only after the change has begun.
        entry.Step(() => ShowOpponent(mode));
        if (isProtein)
        {
            // The speed stays at 0 until the banner's words have crossed; then the callback given
            // to CrossBanner sets it to 1.
            entry.Step(() => SetTargetSpeed(0));
        }
        entry
            .Then(txtDgInfoName.Fade(1, 0.25f))
            .Change(complete)
            .Change(() => Main.BossStageBtnOnOff(false))
            .Wait(2)
            .Change(() =>
            {
                SetField(isAgainstBoss: isTower);
                Battle.PlayWholeBgReset();
                if (!isWithoutComrades)
                {
                    CreatureHandler.FullComradeCooltime();
                }
                ShowGauges(mode);
                Main.RightTopPanel(false);
            }, "the dungeon's field")
            .Step(() => (isTower ? goDgStart : goDgStartPicture).SetActive(false));
        // For the tower goDgStart has just been switched off; elsewhere only goDgStartPicture has,
        // so that the title can stay until CrossBanner fades it.
        CrossBanner(entry, txtDgInfoName, isProtein ? () => SetTargetSpeed(1) : null)
            .Step(() => goDgStart.SetActive(false))
            .Arrive(mode, () =>
            {
                if (!isWithoutComrades)
                {
                    Main.ComradeBtnOnOff(true);
                }
                OnAutoBattle();
                RestoreAutoComradeBattle();
                btnDgExit.Interactable = true;
            }, "the dungeon's battle");
    }

    void SetDungeonPicture(BattleType mode, string title)
    {
        foreach (var picture in goDgPictures.Values)
        {
            picture.SetActive(false);
        }
        goDgPictures[mode].SetActive(true);
        txtDgInfoName.Value = title;
        // The title starts unseen, because the timeline fades it in.
        txtDgInfoName.Alpha = 0;
        goDgStartPicture.SetActive(true);
        goDgStart.SetActive(true);
    }

    void ShowOpponent(BattleType mode)
    {
        figDgOpponent.Figure = MonsterFactory.FigureOf(mode);
        figDgOpponent.Get<FigureAnimation>()!.SetAnimation(0, "idle", true);
        // Scales the figure to bring its "hpbar" bone to a height of 600, within 1 to 3: a bone at
        // 300 gives 2, one at 150 would give 4 and is held to 3, and one at 900 stays at 1. A
        // figure without that bone keeps 1.
        figDgOpponent.Object.LocalScale = new Vector3(figDgOpponent.TryGetBone("hpbar", out var crown) ? Math.Clamp(OpponentHeight / crown.Y, 1, 3) : 1);
    }

    /// <summary>
    /// Restores the state from which CrossBanner starts. A crossing ends with the panel flattened
    /// to height 0 and the words at x = 650, and CrossBanner doesn't undo that itself, so this has
    /// to run before the next one.
    /// </summary>
    void ResetBanner()
    {
        Show(false, imgTowerChallengePanel, txtTowerChallenge);
        imgTowerChallengePanel.Alpha = txtTowerChallenge.Alpha = 0;
        imgTowerChallengePanel.Object.LocalScale = Vector3.One;
        txtTowerChallenge.Object.Rect!.AnchoredPosition = new Vector2(BannerStart, 0);
    }

    /// <summary>Sends the challenge across the screen; the title goes with it.</summary>
    BattleTimeline CrossBanner(BattleTimeline entry, Text? title = null, Action? whenGone = null)
    {
        var (banner, words) = (imgTowerChallengePanel, txtTowerChallenge);
        entry
            .Step(() => Show(true, banner, words))
            .Then(banner.Fade(1, 0.3f))
            .Then(words.Object.MoveAnchoredX(-BannerDrift, 0.2f).Ease(Ease.Linear), words.Fade(1, 0.25f))
            .Then(words.Object.MoveAnchoredX(BannerDrift, 0.8f).Ease(Ease.InQuart));
        // The moment at which the words begin their last dash, to x = 650. Without a callback the
        // fades are placed here and run alongside it.
        var start = entry.Sequence.Length;
        entry.Then(words.Object.MoveAnchoredX(-BannerStart, 0.2f).Ease(Ease.Linear));
        if (whenGone != null)
        {
            entry.Step(whenGone);
            // With a callback the start moves past the dash, so the panel and the title fade only
            // after the words have left and the callback has had its turn.
            start = entry.Sequence.Length;
        }
        entry.At(start, words.Fade(0, 0.25f), banner.Object.ScaleTo(new Vector3(1, 0, 1), 0.25f), banner.Fade(0, 0.3f));
        if (title != null)
        {
            entry.At(start, title.Fade(0, 0.5f));
        }

        // Another change may have begun meanwhile, and would not look for a challenge that came after it.
        return entry.Step(() => Show(false, banner, words));
    }

    /// <summary>
    /// Does nothing when there is no hero or no target animation.
    /// </summary>
    static void SetTargetSpeed(float speed) => CreatureHandler.ost?.GetMonoTargetAnim()?.SetFloat("Speed", speed);
}
