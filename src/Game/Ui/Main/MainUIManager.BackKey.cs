namespace SpiltInk;

/// <summary>The back key: each press closes the innermost thing that is open, and on the bare battle asks whether to leave.</summary>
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
    }

    /// <summary>The first step that finds something to close ends the press.</summary>
    void GoBack() => _ =
        Close(SleepUIManager.Instance.IsSleeping(), SleepUIManager.Instance.FadeImageTouch)
        || AnswerTopBox()
        || Close(goUpPeerage, ClosePeerageLvUp)
        || CartoonManager.Instance.CheckBackBtn()
        || AttendUIManager.Instance.CheckBackBtn()
        || ShopManager.Instance.CheckBackBtn()
        || PvpManager.Instance.CheckBackBtn()
        || ChatUIManager.Instance.CheckBackBtn()
        || PveManager.Instance.CheckBackBtn()
        || Close(GachaRateUI, () => GachaOnOff(true))
        || CloseDungeonResult()
        || ThemeDgManager.Instance.CheckBackBtn()
        || SubUIManager.Instance.CheckBackBtn()
        || Close(IsOpenPeerageInfo(), ClosePeerageInfo)
        || Close(goComradeMainUI, ComradeUIManager.Instance.ComradeOff)
        || Close(goShopMainUI, () => ShopOnOff(false))
        || Close(PassUI, PassManager.Instance.CloseReward)
        || Close(QuestUI, () => QuestOnOff(false))
        || Close(RankUI, () => RankOnOff(false))
        || Close(goSkinMainUI, () => SkinOnOff(false))
        || Close(MailUI, MailManager.Instance.CloseMail)
        || SettingManager.Instance.CheckBackBtn()
        || Close(goSettingPanel, () => SettingOnOff(false))
        || Close(goPnOfflineReward, OfflineManager.Instance.Leave)
        || EventUIManager.Instance.CheckClose()
        || Close(MapStageUI, () => MapStageUI!.SetActive(false))
        || Close(goMapMainUI, () => MapMoveOnOff(false))
        || Close(MonsterUI, () => MonsterOnOff(false))
        || Close(goMenuPanel, () => MenuPanelOnOff(false))
        || LeaveFight()
        || Close(PunchUI, GachaUIManager.Instance.TouchDirectingGacha)
        || Close(GoodsUI, ReturnToGacha)
        || Close(goReinforceMainUI, () => ReinforceOnOff(false))
        || Close(goClothesMainUI, () => ClothesOnOff(false))
        || Close(goWeaponMainUI, () => WeaponOnOff(false))
        || Close(goRelicMainUI, () => RelicOnOff(false))
        || Close(goGachaMainUI, () => GachaOnOff(false))
        || Close(DungeonSelectUI, LeaveDungeons)
        || BattleHandler.Instance.ExitBattleTry()
        || AskToLeaveGame();

    static bool Close(SceneObject? root, Action close) => Close(IsOpen(root), close);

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
        var box = Boxes.Select(TopBox).FirstOrDefault(static box => box != null);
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

    /// <summary>From a result back to the screen on which the dungeon was chosen.</summary>
    bool CloseDungeonResult()
    {
        foreach (var (type, result) in ResultUI)
        {
            if (result.ActiveSelf)
            {
                result.SetActive(false);
                goDgResult?.SetActive(false);
                if (type != BattleType.Tower)
                {
                    RightBottomPanel(true);
                }
                DungeonManager.Instance.OpenDungeonSimple();
                DungeonManager.Instance.Open(type);
                BattleUIManager.Instance.LoadingSkip();
                return true;
            }
        }
        return false;
    }

    /// <summary>In a fight with a way out of its own. While such a fight begins or ends, presses go nowhere.</summary>
    bool LeaveFight()
    {
        if (IsOpen(BossUI))
        {
            BattleHandler.Instance.ExitBattleTry();
            return true;
        }
        return Close(ThemeBattleUI, ThemeDgManager.Instance.BtnBattleExit)
            || IsOpen(PvpWaitUI)
            || Close(PvpBattleUI, BattleHandler.Instance.ExitPvpBattle)
            || PveManager.Instance.CheckBackBtnBattle();
    }

    void ReturnToGacha()
    {
        goGachaMainUI?.SetActive(true);
        GachaUIManager.Instance.CheckGachaLevel();
        OnAllGoodsPanel();
    }

    void LeaveDungeons()
    {
        if (IsOpen(DiaDgPercentageUI))
        {
            DiaDgPercentageUI!.SetActive(false);
        }
        else if (DgUI.Values.Any(IsOpen))
        {
            DungeonManager.Instance.CloseDgType();
        }
        else
        {
            DungeonOnOff(false);
        }
    }

    bool AskToLeaveGame()
    {
        OpenPopup2Button(LocalizationText.GetText("msg_gameclose"), SingleManager.GameFinishWithSave, null);
        return true;
    }
}
