namespace SpiltInk;

/// <summary>Opens (true) and closes the screens. Outside the stage road they neither open nor close.</summary>
public partial class MainUIManager
{
    [Scene(Optional = true)] readonly SceneObject? goBloom = null;

    public void GachaOnOff(bool onoff)
    {
        if (!Turn(GachaUIManager.Instance.HasDraws ? goGachaMainUI : null, onoff))
        {
            return;
        }
        if (onoff)
        {
            goGachaMainUI!.SetActive(true);
            goGachaSkeleton?.SetActive(true);
            OnOffCanvas_3(true);
            OnOffCanvas_5(true);
            LeftTopPanel(true);
            OnlyDiaGoodsPanel();
            OnOffRankPeerage(false);
            var gacha = GachaUIManager.Instance;
            gacha.SetBadge();
            gacha.SetGachaLevel();
            gacha.SetGachaButtonOpen();
            gacha.OpenMainGachaGroup();
            BattleUIManager.Instance.PauseBossAuto();
            SubUIManager.Instance.SetGachaBtn();
            return;
        }
        OnAllGoodsPanel();
        OnOffRankPeerage(true);
        EventUIManager.Instance.CheckOpen();
        BattleUIManager.Instance.OffBossAutoToggle();
        BattleUIManager.Instance.RestoreBossAuto();
    }

    public void ReinforceOnOff(bool onoff)
    {
        if (!Turn(goReinforceMainUI, onoff))
        {
            return;
        }
        goBloom?.SetActive(onoff);
        if (onoff)
        {
            ReinforceUIManager.Instance.OffBadge();
            ReinforceUIManager.Instance.SetLocks();
            OpenGrowth(goReinforceMainUI!, OnProteinGoodsPanel);
            return;
        }
        ReinforceUIManager.Instance.CheckSkillUp();
        CloseGrowth();
    }

    public void ClothesOnOff(bool onoff)
    {
        if (!Turn(goClothesMainUI, onoff))
        {
            return;
        }
        if (onoff)
        {
            EquipUIManager.Instance.OffBadgeCostume();
            OpenGrowth(goClothesMainUI!, OnAllGoodsPanel);
            return;
        }
        CloseGrowth();
    }

    public void WeaponOnOff(bool onoff)
    {
        if (!Turn(goWeaponMainUI, onoff))
        {
            return;
        }
        if (onoff)
        {
            EquipUIManager.Instance.OffBadgeWeapon();
            OpenGrowth(goWeaponMainUI!, OnAllGoodsPanel);
            return;
        }
        CloseGrowth();
    }

    public void RelicOnOff(bool onoff)
    {
        if (!Turn(goRelicMainUI, onoff))
        {
            return;
        }
        if (onoff)
        {
            OpenGrowth(goRelicMainUI!, OnRelicStoneGoodsPanel);
            return;
        }
        CloseGrowth();
    }

    public void ComradeOnOff(bool onoff)
    {
        if (!Turn(goComradeMainUI, onoff))
        {
            return;
        }
        if (onoff)
        {
            var comrades = ComradeUIManager.Instance;
            comrades.SortComradeList(false);
            comrades.SetComradeOpen();
            comrades.OffBadge();
            comrades.OnOpenComrade();
            ShowWindow(goComradeMainUI!);
            OnSoulStoneGoodsPanel();
            TutorialManager.Instance.CheckComradeTuto();
            BattleUIManager.Instance.PauseBossAuto();
            return;
        }
        CloseGrowth();
    }

    public void DungeonOnOff(bool onoff)
    {
        if (!Turn(DungeonSelectUI, onoff))
        {
            return;
        }
        var dungeons = DungeonManager.Instance;
        if (onoff)
        {
            BgmManager.Instance.DungeonBGMStart();
            dungeons.OffBadge();
            OnOffCanvas_5(true);
            LeftTopPanel(true);
            OnAllGoodsPanel();
            dungeons.OpenDungeon();
            BattleUIManager.Instance.PauseBossAuto();
            return;
        }
        BgmManager.Instance.AreaBGMStart();
        dungeons.CheckBadge();
        dungeons.CloseDungeon();
        CloseGrowth();
    }

    public void SettingOnOff(bool onoff)
    {
        if (TurnWindow(goSettingPanel, onoff) && !onoff)
        {
            MenuPanelOnOff(true);
        }
    }

    public void OfflineOnOff(bool onoff) => TurnWindow(goPnOfflineReward, onoff);

    public void MonsterOnOff(bool onoff)
    {
        if (!Turn(MonsterUI, onoff))
        {
            return;
        }
        SetMapCanvases(onoff);
        if (onoff)
        {
            MapUIManager.Instance.OpenMonsterUI();
        }
        else
        {
            MapUIManager.Instance.CloseMonsterUI();
        }
        OnAllGoodsPanel();
        HoldBossAuto(onoff);
    }

    public void MapMoveOnOff(bool onoff)
    {
        SfxManager.Instance.BtnAllSFXStart();
        MapMoveOnOff(onoff, true, true);
    }

    /// <summary>The map, opened from a screen that stays (without <paramref name="bmap"/>), or closed for a jump that starts no boss.</summary>
    public void MapMoveOnOff(bool onoff, bool bmap, bool bcheckboss)
    {
        if (!MayTurn(goMapMainUI))
        {
            return;
        }
        if (bmap)
        {
            AllOffCanvasEnable();
        }
        UICamMove(onoff);
        SetMapCanvases(onoff);
        if (onoff)
        {
            MapUIManager.Instance.OpenMapUI();
            goMapMainUI!.SetActive(true);
        }
        else
        {
            MapUIManager.Instance.CloseMapUI();
        }
        OnAllGoodsPanel();
        if (onoff || bcheckboss)
        {
            HoldBossAuto(onoff);
        }
    }

    /// <summary>The map's view of a new area.</summary>
    public void MapAreaChange()
    {
        OnOffCanvas_6(true);
        goMapMainUI?.SetActive(true);
        MapUIManager.Instance.OpenAreaChange();
    }

    public void CloseMap()
    {
        OnOffCanvas_6(false);
        goMapMainUI?.SetActive(false);
    }

    /// <summary>The show of a draw.</summary>
    public void GachaPunchOnOff(bool onoff)
    {
        goGachaSkeleton?.SetActive(!onoff);
        OnOffCanvas_4(onoff);
    }

    public void QuestOnOff(bool onoff) => TurnForeign(QuestUI, onoff, QuestManager.Instance.OpenQuest, QuestManager.Instance.CloseQuest);

    public void RankOnOff(bool onoff) => TurnForeign(RankUI, onoff, RankManager.Instance.OpenRank, RankManager.Instance.CloseRank);

    public void OpenMail() => TurnForeign(MailUI, true, MailManager.Instance.OpenMail, MailManager.Instance.CloseMail);

    /// <summary>What a button answers whose screen is still to be made.</summary>
    public static void NotOpenYet() => Present?.OpenToastCenter(LocalizationText.GetText("msg_notopencon_01"), 2);

    /// <summary>Clears the view for a screen that opens, or shows the battle again for one that closes; false when that can't be now.</summary>
    bool Turn(SceneObject? root, bool onoff)
    {
        SfxManager.Instance.BtnAllSFXStart();
        if (!MayTurn(root))
        {
            return false;
        }
        AllOffCanvasEnable();
        UICamMove(onoff);
        return true;
    }

    bool MayTurn(SceneObject? root, bool alsoInRaidLobby = false)
    {
        var isAllowed = BattleHandler.type == BattleType.Stage || (alsoInRaidLobby && BattleHandler.type == BattleType.PVE);
        if (!isAllowed || BattleHandler.TypeNow == BattleType.Ready)
        {
            OpenPopup1Button(LocalizationText.GetText("msg_notuse"));
            return false;
        }
        if (root == null)
        {
            NotOpenYet();
            return false;
        }
        return true;
    }

    /// <summary>A window that only has to be shown and hidden.</summary>
    bool TurnWindow(SceneObject? root, bool onoff)
    {
        if (!Turn(root, onoff))
        {
            return false;
        }
        if (onoff)
        {
            ShowWindow(root!);
        }
        else
        {
            OnAllGoodsPanel();
        }
        HoldBossAuto(onoff);
        return true;
    }

    /// <summary>A window whose own manager shows and hides it.</summary>
    void TurnForeign(SceneObject? root, bool onoff, Action open, Action close)
    {
        if (root == null)
        {
            NotOpenYet();
        }
        else if (onoff)
        {
            AllOffCanvasEnable();
            UICamMove(true);
            OnOffCanvas_6(true);
            open();
        }
        else
        {
            close();
            OnOffCanvas_6(false);
            UICamMove(false);
        }
    }

    void ShowWindow(SceneObject root)
    {
        OnOffCanvas_6(true);
        root.SetActive(true);
    }

    void OpenGrowth(SceneObject root, Action showGoods)
    {
        root.SetActive(true);
        OpenMainUIBottomTopOne();
        OnOffCanvas_3(true);
        showGoods();
        BattleUIManager.Instance.PauseBossAuto();
    }

    void CloseGrowth()
    {
        OnAllGoodsPanel();
        EventUIManager.Instance.CheckOpen();
        BattleUIManager.Instance.RestoreBossAuto();
    }

    void SetMapCanvases(bool onoff)
    {
        OnOffCanvas_6(onoff);
        OnOffCanvas_7(onoff);
        OnOffCanvas_8(onoff);
    }

    static void HoldBossAuto(bool isHeld)
    {
        if (isHeld)
        {
            BattleUIManager.Instance.PauseBossAuto();
        }
        else
        {
            BattleUIManager.Instance.RestoreBossAuto();
        }
    }
}
