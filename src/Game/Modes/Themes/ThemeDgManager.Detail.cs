namespace SpiltInk;

/// <summary>One theme dungeon: its time, its levels, the friends who bring more points there, and the way into the fight.</summary>
public partial class ThemeDgManager
{
    [Scene] readonly Overlay goPnDetail = null!;
    [Scene] readonly Image imgThemeDgBg = null!;
    [Scene] readonly Text txtDgTitle = null!;
    [Scene] readonly OpponentStand opponent = null!;
    [Scene] readonly Slider sldDgTime = null!;
    [Scene] readonly Text txtDgLimit = null!;
    [Scene] readonly Text txtDgPoint = null!;
    [Scene] readonly SceneObject goDetailRewBadge = null!;
    [Scene] readonly LevelPicker levels = null!;
    [Scene] readonly SceneObject[] goBonusComrades = null!;
    [Scene] readonly ItemFace[] imgBonusComrades = null!;
    [Scene] readonly Text[] txtBonusComrades = null!;
    [Scene] readonly PartyBar party = null!;
    [Scene] readonly Text txtDgBonus = null!;
    [Scene] readonly Button btnDgTry = null!;
    [Scene] readonly Text txtDgTry = null!;
    [Scene] readonly Overlay goPnHelp = null!;

    int chosenId = -1;

    /// <summary>The level that the player has chosen; without a choice it is the highest one that he has cleared.</summary>
    int chosenLevel;

    dThemeDg? Chosen => DataHandler.GetThemeDg(chosenId);

    cThemeDgPlay? ChosenPlay => DataHandler.GetThemeDgPlay(chosenId);

    int Level => chosenLevel > 0 ? chosenLevel : DungeonRules.LastCleared(ChosenPlay?.clearDiff ?? 0, Chosen?.diffs.Length ?? 0);

    public static string PlaceOf(dThemeDg theme) => $"{DataHandler.GetBgPath(theme.bgId)}[wide]";

    public bool IsOpenDetail() => goPnDetail.IsOpen;

    public void OpenThemeDgDetail(int key)
    {
        if (bLoadingList || DataHandler.GetThemeDg(key) == null || DataHandler.GetThemeDgPlay(key) is not { } play || !goPnDetail.MayTurn())
        {
            return;
        }
        (chosenId, chosenLevel) = (key, 0);
        party.Open(Math.Max(play.partyPreset, 1) - 1, _ => ShowBonus());
        goPnDetail.Open();
        GameManager.Present?.DoCoverFadeIn(1);
    }

    /// <summary>Back to the list.</summary>
    public void CloseThemeDgDetail() => goPnList.Open();

    /// <summary>The hero rests while the player chooses.</summary>
    public void Rest()
    {
        BattleUIManager.Instance.OffAutoBattle();
        BattleUIManager.Instance.OffAutoComradeBattle();
        MainUIManager.Instance.StopAllActiveSkill();
    }

    public void Resume()
    {
        if (BattleHandler.TypeChange == BattleType.Stage)
        {
            BattleUIManager.Present?.RestoreAutoBattle();
            BattleUIManager.Present?.RestoreAutoComradeBattle();
        }
    }

    public void ShowDetail()
    {
        if (Chosen is not { } theme || ChosenPlay is not { } play)
        {
            return;
        }
        imgThemeDgBg.Sprite = Assets.Sprite($"{DataHandler.GetBgPath(theme.bgId)}[menu]");
        txtDgTitle.Value = LocalizationText.GetText(theme.name);
        txtDgPoint.Value = FormatString.Fill("{0:#,0}", play.point);
        goDetailRewBadge.SetActive(ThemeRules.Waiting(theme, play).Any());
        for (var i = 0; i < goBonusComrades.Length; i++)
        {
            var friend = DataHandler.GetComrade(theme.bonusComrades.ElementAtOrDefault(i));
            goBonusComrades[i].SetActive(friend != null);
            if (friend != null)
            {
                imgBonusComrades[i].Show(friend.id);
                txtBonusComrades[i].Value = LocalizationText.GetText(friend.name);
            }
        }
        levels.Open(1, theme.diffs.Length, Level, level =>
        {
            chosenLevel = level;
            ShowLevel(theme.diffs[level - 1]);
        });
        CheckDetailTime();
        ShowBonus();
    }

    /// <summary>Shows the time that is left, and whether there is a try.</summary>
    public void CheckDetailTime()
    {
        if (!IsOpenDetail() || Chosen is not { } theme || ChosenPlay is not { } play)
        {
            return;
        }
        var (now, isOpen) = (TimeUtils.DT_Now, ThemeRules.IsOpen(theme, TimeUtils.DT_Now));
        var finished = LocalizationText.GetText("all_finished");
        sldDgTime.Value = isOpen ? (float)((theme.endAt - now) / (theme.endAt - theme.startAt)) : 0;
        txtDgLimit.Value = isOpen ? FormatString.GetTimeStringLeft(theme.endAt) : finished;
        btnDgTry.Interactable = isOpen && play.join > 0;
        txtDgTry.Value = !isOpen ? finished
            : play.join > 0 ? FormatString.Text("themedg_try2", play.join, theme.joinMax)
            : FormatString.GetTimeStringMin(TimeUtils.DT_NextDay);
    }

    public void ShowBonus() => txtDgBonus.Value = FormatString.Text("themedg_curbonus", Bonus);

    public void OpenHelp() => goPnHelp.Open();

    /// <summary>The place of the chosen adventure; 0 without one.</summary>
    public int GetThemeBg() => Chosen?.bgId ?? 0;

    /// <summary>Chooses the adventure's level for the player; its open panel shows it at once.</summary>
    public void SelectThemeDgLevel(int level)
    {
        if (Chosen == null || level == Level)
        {
            return;
        }
        chosenLevel = level;
        if (IsOpenDetail())
        {
            ShowDetail();
        }
    }

    /// <summary>Points that the chosen party brings beside those of the level.</summary>
    int Bonus => Chosen is { } theme && DataHandler.ComradePresetPlay.At(party.Preset) is { } preset
        ? ThemeRules.PartyBonus(theme, DataHandler.Const, preset.party, DataHandler.GetComradeLevel)
        : 0;

    void ShowLevel(dThemeDgDiff level)
    {
        levels.Title = $"{LocalizationText.GetText("dungeon_level")} {level.diff}";
        levels.Line = FormatString.Text("themedg_clearpoint", level.rewardPoint);
        opponent.Show(level.monster, level.hp);
    }
}
