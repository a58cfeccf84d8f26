namespace SpiltInk;

/// <summary>
/// The battle's rules. This file holds its state and changes between the stage road and its bosses. A change stops
/// what ran and starts a transition; in the dark the transition calls the mode's completion, and at its end it puts
/// the mode in force.
/// </summary>
public partial class BattleHandler : SerializedSingleton<BattleHandler>
{
    /// <summary>Time limit of the battle in seconds.</summary>
    public static float fBattleTime { get; set; }

    /// <summary>Seconds left; 0 or less while the clock stands.</summary>
    public static float fBattleTick { get; set; }

    /// <summary>The mode whose rules are in force.</summary>
    public static BattleType type { get; set; }

    /// <summary>The mode as screens, input and buffs see it: <see cref="BattleType.Ready"/> while a change runs.</summary>
    public static BattleType TypeNow { get; set; }

    /// <summary>Where the last change leads.</summary>
    public static BattleType TypeChange { get; set; }

    /// <summary>Number of the last change. A transition that finds another one than at its start has been overtaken.</summary>
    public static int ChangeNumber { get; private set; }

    /// <summary>True while the stage road is walked and nothing is on its way: only then may a boss be challenged.</summary>
    public static bool IsOnRoad => (type, TypeNow, TypeChange) == (BattleType.Stage, BattleType.Stage, BattleType.Stage);

    /// <summary>From the start of a change to its completion.</summary>
    public bool onChangeStage { get; set; }

    /// <summary>The running change follows a cleared stage or a jump.</summary>
    public bool onStageClear { get; set; }

    /// <summary>Step of the equipment dungeon, or level of the protein dungeon, from 0.</summary>
    public int iBattleStep { get; set; }
    public int iBattleStepTotal { get; set; } = 1;

    /// <summary>Monsters left in the wave; in the protein dungeon punches left in this second.</summary>
    public int iBattleCount { get; set; }
    public int iBattleCountTotal { get; set; } = 1;

    static BattleUIManager? Screen => BattleUIManager.Present;

    static MainUIManager? Main => MainUIManager.Present;

    /// <summary>Puts back what outlives scenes: a new start finds the quiet road.</summary>
    public static void ResetAll()
    {
        type = TypeNow = TypeChange = BattleType.Stage;
        fBattleTime = fBattleTick = 0;
    }

    /// <summary>On to the next stage, at the end of a won boss's result; back to the boss when the server has refused the win meanwhile.</summary>
    public void StageChange()
    {
        if (shownWin.Report == null)
        {
            CountWin();
        }
        var (report, refusal, then) = shownWin;
        shownWin = default;
        if (refusal != null)
        {
            ActionStageClearFail(refusal, report!);
            return;
        }
        BeginRoadChange();
        DataHandler.GoToNextStage();
        CreatureHandler.SetActiveOffAllMonster(BattleType.BossStage);
        iBattleCount = 0;
        CalcHero();
        Screen?.StageChangeFadeInAndOut();
        FreeRoadButtons();
        then?.Invoke();
    }

    /// <summary>Back to the present stage, after any other battle.</summary>
    public void ReturnStage()
    {
        var isFromBoss = TypeNow is BattleType.EpicStage or BattleType.BossStage;
        BeginChange(BattleType.Stage, BattleType.Stage, false);
        type = BattleType.Stage;
        foreach (var mode in modesWithMonsters)
        {
            CreatureHandler.SetActiveOffAllMonster(mode);
        }
        iBattleCount = 0;
        if (!isFromBoss)
        {
            StopComrades();
        }
        CalcHero();
        Screen?.StageReturn();
        FreeRoadButtons();
    }

    /// <summary>Jumps to a stage chosen on the map.</summary>
    public void GoToWantArea(int iarea, int istage, int icleararea, int iclearstage)
    {
        BeginRoadChange();
        StopFeverMode();
        var before = StagePlace.Of(DataHandler.PlayData);
        DataHandler.GoToStage(iarea, istage, icleararea, iclearstage);
        ReportStage(false, before, StagePlace.Of(DataHandler.PlayData));
        CalcHero();
        iBattleCount = 0;
        Screen?.GoToStageChangeFadeInAndOut();
        Main?.BossStageBtnOnOff(true);
        Main?.OnOffAllBottomBtn(true);
    }

    /// <summary>Challenges the stage's boss, or the area's at its last stage.</summary>
    public void BossStageChange()
    {
        if (onChangeStage || !IsOnRoad)
        {
            return;
        }
        if (DataHandler.GetStage() < DataHandler.Const.maxStage)
        {
            EpicStageChange();
            return;
        }
        BgmManager.Present?.AreaBossBGMStart();
        ChangeToBoss(BattleType.BossStage);
        Screen?.BossStageChangeFade();
        LockMenus();
    }

    public void EpicStageChange()
    {
        ChangeToBoss(BattleType.EpicStage);
        Screen?.EpicStageChangeFadeInAndOut();
        LockMenus();
    }

    /// <summary>Puts the mode of a transition in force at its end; false when another change has overtaken it.</summary>
    public static bool Arrive(BattleType mode, int changeNumber)
    {
        if (changeNumber != ChangeNumber)
        {
            return false;
        }
        type = TypeNow = mode;
        return true;
    }

    void ChangeToBoss(BattleType target)
    {
        SfxManager.Present?.BossTrySFXStart();
        BeginChange(target, BattleType.Ready, false);
        StartClock(BuffManager.Instance.CalcAllBossTime(CreatureHandler.bossdata.fLimitTime));
        StopFeverMode();
        if (target == BattleType.BossStage)
        {
            Screen?.ResetiAutoBossCount();
        }
        StopAutomatics();
        Main?.FeverBtnOnOff(false);
        Main?.AllOffCanvasEnable();
        Main?.UICamMove(false);
        Main?.OpenMainUI();
        CalcHero();
        CreatureHandler.SetActiveOffAllMonster(BattleType.Stage);
    }

    void BeginChange(BattleType target, BattleType now, bool isStageClear)
    {
        ChangeNumber++;
        shownWin = default;
        onChangeStage = true;
        onStageClear = isStageClear;
        TypeNow = now;
        TypeChange = target;
    }

    void BeginRoadChange()
    {
        BeginChange(BattleType.Stage, BattleType.Ready, true);
        type = BattleType.Stage;
        ForgetShopOffer();
    }

    static void StartClock(float seconds)
    {
        fBattleTime = seconds;
        SetBattleTime(seconds, false);
    }

    static void StopAutomatics()
    {
        Screen?.OffAutoBattle();
        Screen?.OffAutoComradeBattle();
    }

    static void StopComrades()
    {
        Main?.StopAllActiveSkill();
        BuffManager.Instance.ResetComradeBuffActive();
    }

    static void CalcHero()
    {
        CreatureHandler.CalcOstAttack();
        CreatureHandler.CalcOstSpeed();
    }

    static void LockMenus()
    {
        Main?.OnOffAllBottomBtn(false);
        Main?.OnOffAllTopBtn(false);
    }

    static void FreeRoadButtons()
    {
        Main?.BossStageBtnOnOff(true);
        Main?.OnOffAllBottomBtn(true);
        Main?.OnOffAllTopBtn(true);
        Main?.ShopBtnOnOff();
        QuestManager.Present?.UpdateMissionUI();
    }

    static readonly BattleType[] modesWithMonsters =
    [
        BattleType.BossStage, BattleType.Tower, BattleType.GoldDg, BattleType.DiaDg, BattleType.EquipDg, BattleType.SoulDg,
        BattleType.ProteinDg, BattleType.RelicDg, BattleType.ThemeDg, BattleType.PVE, BattleType.PVP,
    ];
}
