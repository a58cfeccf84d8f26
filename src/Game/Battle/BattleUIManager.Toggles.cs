namespace SpiltInk;

/// <summary>
/// Automatic battle, companions and fever. The player's choice is kept apart from what runs: changes of mode and
/// screens stop it, and their ends restore it from the choice.
/// </summary>
public partial class BattleUIManager
{
    static readonly Color switchedOff = Color.Grey;

    [Scene] readonly Text txtAutoBattle = null!;
    [Scene] readonly Image imgAutoBattle = null!;
    [Scene] readonly Text txtAutoBattleText = null!;
    [Scene] readonly SceneObject psAutoBattle = null!;
    [Scene] readonly Sprite sprAutoBattle = null!;
    [Scene] readonly Sprite sprAutoBattleOff = null!;

    [Scene] readonly Image imgComradeAutoBattle = null!;
    [Scene] readonly Text txtComradeAutoBattleText = null!;
    [Scene] readonly SceneObject psComradeAutoBattle = null!;
    [Scene] readonly Sprite sprComradeAutoBattle = null!;
    [Scene] readonly Sprite sprComradeAutoBattleOff = null!;

    [Scene] readonly Text txtAutoFever = null!;
    [Scene] readonly Image imgAutoFever = null!;
    [Scene] readonly Text txtAutoFeverText = null!;
    [Scene] readonly SceneObject psAutoFever = null!;

    bool bAutoBattleBefore;
    bool bAutoComradeBattleBefore;

    public bool bAutoBattle { get; set; }
    public bool bAutoComradeBattle { get; set; }

    /// <summary>Lives no longer than automatic battle, and isn't saved.</summary>
    public bool bAutoFever
    {
        get;
        set
        {
            field = value;
            ShowSwitch(value, imgAutoFever, sprAutoBattle, sprAutoBattleOff, txtAutoFeverText, psAutoFever);
        }
    }

    /// <summary>The player's button. During a change of mode it does nothing.</summary>
    public void OnOffAutoBattle()
    {
        if (BattleHandler.TypeNow != BattleType.Ready)
        {
            ChooseAutoBattle(!bAutoBattle);
            Storage.Saves.Set(Global.SAVE_AutoBattle, bAutoBattleBefore);
        }
    }

    public void OnAutoBattle()
    {
        SetAutoBattle(true);
        SetHeroes(BattleHandler.type == BattleType.PVE ? OstAnimState.Idle : OstAnimState.NormalAttack);
    }

    public void RestoreAutoBattle()
    {
        if (bAutoBattleBefore)
        {
            OnAutoBattle();
        }
    }

    public void OffAutoBattle()
    {
        if (bAutoBattle)
        {
            SetAutoBattle(false);
            CreatureHandler.ost?.ChangeAnimState(OstAnimState.Idle);
        }
    }

    public bool GetAutoBattleSetting() => bAutoBattle;

    /// <summary>The player's button.</summary>
    public void OnOffAutoComradeBattle()
    {
        bAutoComradeBattleBefore = !bAutoComradeBattle;
        SetAutoComradeBattle(bAutoComradeBattleBefore);
        Storage.Saves.Set(Global.SAVE_AutoComradeBattle, bAutoComradeBattleBefore);
    }

    public void OnAutoComradeBattle() => SetAutoComradeBattle(true);

    public void RestoreAutoComradeBattle()
    {
        if (bAutoComradeBattleBefore)
        {
            OnAutoComradeBattle();
        }
    }

    public void OffAutoComradeBattle() => SetAutoComradeBattle(false);

    public bool GetComradeAutoBattleSetting() => bAutoComradeBattle;

    public void OnOffAutoFever()
    {
        bAutoFever = !bAutoFever;
        txtAutoFever.Value = bAutoFever ? "자동 피버 On" : "자동 피버 Off";
    }

    public bool GetAutoFeverSetting() => bAutoFever;

    /// <summary>Takes up what the player chose in earlier sessions.</summary>
    void LoadToggles()
    {
        ChooseAutoBattle(Storage.Saves.Get(Global.SAVE_AutoBattle, false));
        bAutoComradeBattleBefore = Storage.Saves.Get(Global.SAVE_AutoComradeBattle, false);
        SetAutoComradeBattle(bAutoComradeBattleBefore);
        bAutoBossBattle = bAutoBossBattleBefore = Storage.Saves.Get(Global.SAVE_AutoBoss, false);
        tgBossAuto.IsOn = bAutoBossBattle;
    }

    void ChooseAutoBattle(bool isOn)
    {
        bAutoBattleBefore = isOn;
        SetAutoBattle(isOn);
        if (isOn)
        {
            CreatureHandler.ost?.ChangeAnimState(OstAnimState.NormalAttack);
            DataHandler.AddPlayRecord(eCondition.AutoBattle, 1);
        }
        ShowSwitch(isOn, imgAutoBattle, sprAutoBattle, sprAutoBattleOff, txtAutoBattleText, psAutoBattle);
    }

    void SetAutoBattle(bool isOn)
    {
        bAutoBattle = isOn;
        txtAutoBattle.Value = isOn ? "자동 전투 On" : "자동 전투 Off";
        if (!isOn)
        {
            bAutoFever = false;
        }
    }

    void SetAutoComradeBattle(bool isOn)
    {
        bAutoComradeBattle = isOn;
        ShowSwitch(isOn, imgComradeAutoBattle, sprComradeAutoBattle, sprComradeAutoBattleOff, txtComradeAutoBattleText, psComradeAutoBattle);
    }

    static void SetHeroes(OstAnimState state)
    {
        CreatureHandler.ost?.ChangeAnimState(state);
        if (BattleHandler.type == BattleType.PVP)
        {
            CreatureHandler.ostEnemy?.ChangeAnimState(state);
        }
    }

    static void ShowSwitch(bool isOn, Image face, Sprite on, Sprite off, Text label, SceneObject mark)
    {
        face.Sprite = isOn ? on : off;
        label.Color = isOn ? Color.White : switchedOff;
        mark.SetActive(isOn);
    }
}
