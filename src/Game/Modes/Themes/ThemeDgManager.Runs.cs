namespace SpiltInk;

/// <summary>
/// A fight in a theme dungeon, and its end: the report to the server and the battle's last pictures run side by side, and
/// whichever ends last leads on, to the result or back to the road.
/// </summary>
public partial class ThemeDgManager
{
    const int Monsters = 5;

    /// <summary>The report whose answer the player awaits.</summary>
    pThemeDgFinishData? finishData;

    /// <summary>What the answer leads to.</summary>
    Action? next;

    /// <summary>The battle's last pictures are over.</summary>
    bool isSeen;

    static MainUIManager Main => MainUIManager.Instance;

    public bool IsReporting => finishData != null;

    public void BtnThemeDgTry()
    {
        if (finishData == null && Chosen is { } theme && ChosenPlay is { join: > 0 } && ThemeRules.IsOpen(theme, TimeUtils.DT_Now)
            && goPnDetail.MayTurn() && SvConnectManager.Instance.MayBegin())
        {
            Enter(theme);
        }
    }

    void Enter(dThemeDg theme)
    {
        var level = theme.diffs[Level - 1];
        BgmManager.Present?.DungeonBattleBGMStart();
        GameManager.Present?.DoCoverFadeIn(2);
        goPnDetail.Drop();
        Main.ShowBattle();
        BattleHandler.Instance.ChangeBackground(theme.bgId);
        CreatureHandler.SetThemeDgMonsterPool(Monsters, level.monster, level.hp);
        BattleHandler.Instance.ThemeDgStageChange(Monsters);
        CreatureHandler.CheckOstrelMonster();
        ComradeUIManager.Instance.ChangeMainPresetSettingOnly(party.Preset, false);
    }

    public void StartBattle() => CreatureHandler.RepositionHpBar();

    public virtual void FinishBattle(bool bwin)
    {
        if (finishData != null)
        {
            return;
        }
        (next, isSeen) = (null, false);
        var run = finishData = new pThemeDgFinishData(chosenId, Level, party.Preset + 1, bwin);
        SvConnectManager.Instance.Send<pThemeDgFinishReturn, pThemeDgFinishData>(
            Errand.Keep, UrlApi.ThemeDgResult, run, ActionThemeResult, (_, _) => ActionThemeResultFail(run), () => LeadTo(run, ReturnToDetail));
        BattleUIManager.Instance.OffAutoBattle();
        BattleUIManager.Instance.OffAutoComradeBattle();
        Main.ClosePopup2ButtonNotice();
        BattleUIManager.Instance.SetThemeDgResultUISet(bwin);
    }

    /// <summary>The battle's last pictures are over.</summary>
    public void OpenResult()
    {
        isSeen = true;
        GoOn();
    }

    public void BtnBattleExit()
    {
        if (BattleHandler.type == BattleType.ThemeDg)
        {
            BattleHandler.AskToGiveUp(ActionBattleExit);
        }
    }

    /// <summary>The answer may come when the fight is over.</summary>
    void ActionBattleExit()
    {
        if (BattleHandler.type == BattleType.ThemeDg)
        {
            FinishBattle(false);
        }
    }

    void ActionThemeResult(pThemeDgFinishReturn reply, pThemeDgFinishData run)
    {
        if (reply.playThemeDg == null)
        {
            ActionThemeResultFail(run);
            return;
        }
        DataHandler.UpdateThemeDgPlay(reply.playThemeDg);
        LeadTo(run, () => ShowResult(run));
    }

    /// <summary>The player has been told why. The server knows something else of the adventure than the game.</summary>
    void ActionThemeResultFail(pThemeDgFinishData run)
    {
        bUpdateList = true;
        LeadTo(run, ReturnToDetail);
    }

    /// <summary>Nothing more is shown of a run whose answer the player doesn't await any longer.</summary>
    void LeadTo(pThemeDgFinishData run, Action end)
    {
        if (finishData == run)
        {
            (finishData, next) = (null, end);
            GoOn();
        }
    }

    void GoOn()
    {
        if (isSeen && next is { } end)
        {
            next = null;
            end();
        }
    }

    /// <summary>Ends the battle, however its result was left.</summary>
    public void ReturnToRoad()
    {
        BattleHandler.Present?.ReturnStage();
        BgmManager.Present?.AreaBGMStart();
        ComradeUIManager.Present?.ChangeMainPresetSettingOnly(DataHandler.PlayData.comradePresetOrder - 1, true);
    }

    /// <summary>The road first: its bars would cover the panel.</summary>
    void ReturnToDetail()
    {
        ReturnToRoad();
        OpenPanelBehind();
    }

    void OpenPanelBehind() => (Chosen == null ? goPnList : goPnDetail).OpenBehind();
}
