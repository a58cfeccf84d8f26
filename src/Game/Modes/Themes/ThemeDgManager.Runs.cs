namespace SpiltInk;

/// <summary>
/// A fight in a theme dungeon, and its end: the report to the server and the battle's last pictures run side by side, and
/// whichever ends last leads on, to the result or back to the road.
/// </summary>
public partial class ThemeDgManager
{
    const int Monsters = 5;

    FightReports<pThemeDgFinishReturn, pThemeDgFinishData> reports = null!;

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
        if (finishData != null || Chosen is not { } theme || ChosenPlay is not { join: > 0 } || !ThemeRules.IsOpen(theme, TimeUtils.DT_Now) || !goPnDetail.MayTurn())
        {
            return;
        }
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
        reports.Send(UrlApi.ThemeDgResult, run, reply => ActionThemeResult(reply, run), ActionThemeResultFail, static reply => TakeOver(reply));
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
        if (TakeOver(reply))
        {
            LeadTo(() => ShowResult(run));
        }
        else
        {
            ActionThemeResultFail();
        }
    }

    static bool TakeOver(pThemeDgFinishReturn reply)
    {
        if (reply.playThemeDg != null)
        {
            DataHandler.UpdateThemeDgPlay(reply.playThemeDg);
        }
        return reply.playThemeDg != null;
    }

    /// <summary>The player has been told why. The server may have counted the run all the same.</summary>
    void ActionThemeResultFail()
    {
        bUpdateList = true;
        LeadTo(ReturnToDetail);
    }

    void LeadTo(Action end)
    {
        (finishData, next) = (null, end);
        GoOn();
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
