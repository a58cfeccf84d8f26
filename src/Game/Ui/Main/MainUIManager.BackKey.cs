namespace SpiltInk;

/// <summary>The back key: each press leaves what is drawn last, and on the bare battle asks whether to leave the game.</summary>
public partial class MainUIManager
{
    const float FirstBackTick = 1;
    const float NextBackTick = 0.15f;

    /// <summary>Seconds until the key is heard again.</summary>
    float fBackTick = FirstBackTick;

    protected override void EveryFrame()
    {
        if (fBackTick > 0)
        {
            fBackTick -= Time.UnscaledDelta;
        }
        if (Input.BackPressed && fBackTick <= 0 && !CoverCamera.IsCoverOn())
        {
            fBackTick = NextBackTick;
            GoBack();
        }
        else if (Input.EnterPressed && !CoverCamera.IsCoverOn())
        {
            Confirm();
        }
    }

    /// <summary>Enter presses the only answer that there is. A question wants a choice.</summary>
    void Confirm()
    {
        var box = TopBox;
        if (box is not (null or XemPp2Button))
        {
            box.BtnYesPressed();
        }
        else if (box == null && goUpPeerage.IsOpen && groupUpPeerage.Interactable)
        {
            ClosePeerageLvUp();
        }
        else if (box == null && Overlay.Top?.Get<GuideNote>() is { } note)
        {
            note.Overlay.Leave();
        }
    }

    /// <summary>The first step that finds something to leave ends the press.</summary>
    void GoBack() => _ =
        Close(SleepUIManager.Instance.IsSleeping(), SleepUIManager.Instance.FadeImageTouch)
        || AnswerTopBox()
        || Overlay.LeaveTopMost()
        || LeaveFight()
        || BattleHandler.Instance.ExitBattleTry()
        || AskToLeaveGame();

    static bool Close(bool isOpen, Action close)
    {
        if (isOpen)
        {
            close();
        }
        return isOpen;
    }

    bool AnswerTopBox()
    {
        var box = TopBox;
        if (box is XemPp2Button question)
        {
            question.BtnNoPressed();
        }
        else
        {
            box?.BtnYesPressed();
        }
        return box != null;
    }

    /// <summary>In a fight with a way out of its own. While such a fight begins or ends, presses go nowhere.</summary>
    bool LeaveFight()
    {
        if (BattleHandler.TypeNow == BattleType.Ready && BattleHandler.TypeChange != BattleType.Stage)
        {
            return true;
        }
        if (BossSurrenderBtn.ActiveInScene)
        {
            BattleHandler.Instance.AskToLeaveBoss();
            return true;
        }
        if (BossUI.ActiveSelf)
        {
            BattleHandler.Instance.ExitBattleTry();
            return true;
        }
        return Close(ThemeBattleUI.ActiveSelf, ThemeDgManager.Instance.BtnBattleExit)
            || PvpWaitUI.ActiveSelf
            || Close(PvpBattleUI.ActiveSelf, BattleHandler.Instance.ExitPvpBattle)
            || PveManager.Instance.CheckBackBtnBattle();
    }

    bool AskToLeaveGame()
    {
        OpenPopup2Button(LocalizationText.GetText("msg_gameclose"), SingleManager.GameFinishWithSave, null);
        return true;
    }
}
