/*
 * Keeps two flags each for automatic battle and companions: bAutoBattle and bAutoComradeBattle say
 * what runs, the ones ending in Before what the player chose. The buttons write both and save the
 * choice, the On and Off methods change only what runs, and the Restore methods start it again if
 * the choice is on. LoadToggles fills the flags from the saves. SetAutoBattle and
 * SetAutoComradeBattle change the running flags together with what the screen shows.
 */
namespace SpiltInk;

/// <summary>
/// Automatic battle, companions and fever. The player's choice is kept apart from what runs: changes of mode and
/// screens stop it, and their ends restore it from the choice.
/// </summary>
public partial class BattleUIManager
{
    [Scene] readonly AutoSwitch imgAutoBattle = null!;
    [Scene] readonly AutoSwitch imgComradeAutoBattle = null!;
    [Scene] readonly AutoSwitch imgAutoFever = null!;

    /// <summary>The same in words.</summary>
    [Scene] readonly Text txtAutoBattle = null!;
    [Scene] readonly Text txtAutoFever = null!;

    bool bAutoBattleBefore;
    bool bAutoComradeBattleBefore;

    /// <summary>
    /// Assigning these two directly leaves the label and the switch as they were; the Set methods
    /// below update them as well.
    /// </summary>
    public bool bAutoBattle { get; set; }
    public bool bAutoComradeBattle { get; set; }

    /// <summary>The player's choice alone. It goes with his choice of automatic battle, and isn't saved.</summary>
    public bool bAutoFever
    {
        get;
        set
        {
            field = value;
            imgAutoFever.Show(value);
        }
    }

    /// <summary>The player's button. During a change of mode it does nothing.</summary>
    public void OnOffAutoBattle()
    {
        if (BattleHandler.TypeNow != BattleType.Ready)
        {
            // Turns the remembered choice round, not what runs: if the choice is on while a screen
            // has stopped the battle, a press turns the choice off. The call updates
            // bAutoBattleBefore, so the save has to follow it.
            ChooseAutoBattle(!bAutoBattleBefore);
            Storage.Saves.Set(Global.SAVE_AutoBattle, bAutoBattleBefore);
        }
    }

    public void OnAutoBattle()
    {
        SetAutoBattle(true);
        // In PVE the heroes wait in Idle although automatic battle is on.
        SetHeroes(BattleHandler.type == BattleType.PVE ? OstAnimState.Idle : OstAnimState.NormalAttack);
    }

    public void RestoreAutoBattle()
    {
        // With the choice off nothing happens; a battle that already runs by itself isn't stopped
        // here.
        if (bAutoBattleBefore)
        {
            OnAutoBattle();
        }
    }

    public void OffAutoBattle()
    {
        // The check keeps a repeated call from throwing the hero back into Idle when automatic
        // battle is already off. The choice stays, so RestoreAutoBattle can undo this.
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
        // Starts from what runs, unlike the battle button: if companions were stopped while
        // chosen, a press starts them again and the choice stays on.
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
        // Set after both flags, so whatever answers to the toggle finds them already loaded.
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
        else
        {
            // Fever goes off with the battle, and turning the battle on again doesn't bring it
            // back.
            bAutoFever = false;
        }
        // The switch shows the choice, while the label set in SetAutoBattle follows what runs; the
        // two can differ while a screen holds the battle.
        imgAutoBattle.Show(isOn);
    }

    void SetAutoBattle(bool isOn)
    {
        bAutoBattle = isOn;
        txtAutoBattle.Value = isOn ? "자동 전투 On" : "자동 전투 Off";
    }

    void SetAutoComradeBattle(bool isOn)
    {
        bAutoComradeBattle = isOn;
        imgComradeAutoBattle.Show(isOn);
    }

    static void SetHeroes(OstAnimState state)
    {
        CreatureHandler.ost?.ChangeAnimState(state);
        // Only a duel has an opposing hero to set in step with the player's own; a hero that is
        // null is passed over.
        if (BattleHandler.type == BattleType.PVP)
        {
            CreatureHandler.ostEnemy?.ChangeAnimState(state);
        }
    }
}
