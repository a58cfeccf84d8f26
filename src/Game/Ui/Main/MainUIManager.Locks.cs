/*
 * Decides which main-screen buttons can be pressed, which carry a padlock, and what a locked one
 * tells the player. The refreshing methods ask DataHandler and mostly pass through SetOpen, which
 * sets button and padlock together; the overloads with a bool change only the button, for a
 * passing state. RefreshAllLocks runs the whole set and ends by making the nearest locked goal
 * shine. For the explanation, NameLocked may first store a picture and a name, which the next
 * LockPopupShowPanel uses up.
 */
namespace SpiltInk;

/// <summary>Locks of the buttons: without an argument a button follows what the player has unlocked.</summary>
public partial class MainUIManager
{
    [Scene] readonly Button btnReinforce = null!;
    [Scene] readonly Button btnWeapon = null!;
    [Scene] readonly Button btnClothes = null!;
    [Scene] readonly Button btnComradeUI = null!;
    [Scene] readonly Button btnRelic = null!;
    [Scene] readonly Button btnDungeon = null!;
    [Scene] readonly Button btnThemeDg = null!;
    [Scene] readonly Button btnRaid = null!;
    [Scene] readonly Button btnPvp = null!;
    [Scene] readonly Button btnGacha = null!;
    [Scene] readonly Button btnMonster = null!;
    [Scene] readonly Button btnPass = null!;
    [Scene] readonly Button btnShop = null!;
    [Scene] readonly Button btnShopPack = null!;
    [Scene] readonly Button btnShopFirst = null!;
    [Scene] readonly Button btnRank = null!;
    [Scene] readonly Button btnPeerage = null!;
    [Scene] readonly Button btnMenu = null!;

    [Scene] readonly Button btnAutoBattle = null!;
    [Scene] readonly Button btnAutoComradeBattle = null!;
    [Scene] readonly Button btnAutoFever = null!;
    [Scene] readonly Toggle tgAutoBossChallenge = null!;
    [Scene] readonly Button btnBossStage = null!;

    (Sprite? Picture, string? Name) locked;

    /// <summary>A locked button stays locked.</summary>
    public void OnOffAllBottomBtn(bool onoff)
    {
        // Runs for both values: with true it alone brings the row back, each button by its own
        // lock, and with false the loop below then switches the row off.
        RefreshBottomButtons();
        if (!onoff)
        {
            // The three shop buttons in this list aren't covered by RefreshBottomButtons;
            // ShopBtnOnOff() is what restores them from the player's unlocks.
            foreach (var button in (ReadOnlySpan<Button>)[btnReinforce, btnWeapon, btnClothes, btnComradeUI, btnRelic, btnPvp, btnRaid, btnGacha, btnDungeon, btnThemeDg, btnShop, btnShopPack, btnShopFirst])
            {
                button.Interactable = false;
            }
        }
        // This button has no part in RefreshBottomButtons, so it follows the argument directly,
        // and is left untouched while still locked.
        if (DataHandler.IsOpenMonsterBtn())
        {
            btnMonster.Interactable = onoff;
        }
    }

    public void OnOffAllTopBtn(bool onoff)
    {
        OnOffRankPeerage(onoff);
        SetGoodsButtons(onoff);
    }

    public void PlusShopBtnOff() => SetGoodsButtons(false);

    public void OnOffRankPeerage(bool onoff)
    {
        btnRank.Interactable = onoff;
        btnPeerage.Interactable = onoff;
    }

    public void ReinforceBtnOnOff() => SetOpen(btnReinforce, DataHandler.IsOpenReinforceBtn());

    public void WeaponBtnOnOff() => SetOpen(btnWeapon, DataHandler.IsOpenWeaponBtn());

    public void GachaBtnOnOff() => SetOpen(btnGacha, DataHandler.IsOpenGachaBtn());

    public void CostumeBtnOnOff() => SetOpen(btnClothes, DataHandler.IsOpenCostumeBtn());

    public void PassBtnOnOff() => SetOpen(btnPass, DataHandler.IsOpenPassBtn());

    public void DungeonBtnOnOff() => SetOpen(btnDungeon, DataHandler.IsOpenDungeonBtn());

    public void ThemeDgBtnOnOff() => SetOpen(btnThemeDg, DataHandler.IsOpenThemeDgBtn());

    public void ComradeBtnOnOff() => SetOpen(btnComradeUI, DataHandler.IsOpenComradeBtn());

    public void RelicBtnOnOff() => SetOpen(btnRelic, DataHandler.IsOpenRelicBtn());

    /// <summary>
    /// Either condition failing shows the padlock; WhyLocked tells them apart, naming a place only
    /// if the player hasn't unlocked the raid. Duels work the same way.
    /// </summary>
    public void RaidBtnOnOff() => SetOpen(btnRaid, DataHandler.Const.raidEnable && DataHandler.IsOpenRaidBtn());

    public void PvpBtnOnOff() => SetOpen(btnPvp, DataHandler.Const.isOpenPvp && DataHandler.IsOpenPvpBtn());

    public void AutoBattleBtnOnOff() => SetOpen(btnAutoBattle, DataHandler.IsOpenAutoBattleBtn());

    public void AutoBossChallengeBtnOnOff() => SetOpen(tgAutoBossChallenge, DataHandler.IsOpenAutoBossChallangeBtn());

    public void AutoComradeBattleBtnOnOff() => SetOpen(btnAutoComradeBattle, DataHandler.IsOpenAutoComradeBattleBtn());

    public void FeverBtnOnOff()
    {
        var isOpen = DataHandler.IsOpenFeverBtn();
        SetOpen(btnFever, isOpen);
        SetOpen(btnAutoFever, isOpen);
        // Has to follow SetOpen, which makes the button pressable as soon as it is unlocked. This
        // call narrows that to a full gauge, and the light below reads the result.
        FeverBtnOnOff(isOpen);

        // A gauge that was full before a fight is still full.
        Light(lightFever, btnFever.Interactable);
    }

    public void ShopBtnOnOff()
    {
        if (BattleHandler.TypeChange is BattleType.EpicStage or BattleType.BossStage)
        {
            // A purchase that is confirmed during the fight lights nothing before its end.
            return;
        }
        var isOpen = DataHandler.IsOpenShopBtn();
        SetOpen(btnShop, isOpen);
        SetOpen(btnShopPack, isOpen);
        btnShopFirst.Interactable = isOpen;
        SetGoodsButtons(isOpen);
        // This offer has no padlock to show, so it disappears instead: it is visible only while
        // the shop is open, the product exists and the player may still buy it.
        btnShopFirst.Object.SetActive(isOpen && DataHandler.GetShop(ShopManager.ShopId_FirstBuy) is { } first && DataHandler.MayBuy(first));
    }

    /// <summary>Whether the button can be pressed; here and below its padlock stays as it is.</summary>
    public void ReinforceBtnOnOff(bool onoff) => btnReinforce.Interactable = onoff;

    /// <summary>
    /// The counterpart of CostumeBtnOnOff(), on the same button.
    /// </summary>
    public void ClothesBtnOnOff(bool onoff) => btnClothes.Interactable = onoff;

    public void WeaponBtnOnOff(bool onoff) => btnWeapon.Interactable = onoff;

    /// <summary>
    /// Touches the one shop button, whereas the overload without an argument also sets the pack,
    /// the first offer and the currency cells.
    /// </summary>
    public void ShopBtnOnOff(bool onoff) => btnShop.Interactable = onoff;

    public void PassBtnOnOff(bool onoff) => btnPass.Interactable = onoff;

    public void GachaBtnOnOff(bool onoff) => btnGacha.Interactable = onoff;

    public void PvpBtnOnOff(bool onoff) => btnPvp.Interactable = onoff;

    public void RaidBtnOnOff(bool onoff) => btnRaid.Interactable = onoff;

    /// <summary>
    /// The counterpart of ComradeBtnOnOff() for the bottom button; ComradeBtnOnOff(bool) below acts
    /// on other buttons.
    /// </summary>
    public void ComradeUIBtnOnOff(bool onoff) => btnComradeUI.Interactable = onoff;

    /// <summary>The buttons of the companions' skills.</summary>
    public void ComradeBtnOnOff(bool onoff)
    {
        foreach (var button in btnComrades)
        {
            button.Interactable = onoff;
        }
    }

    /// <summary>
    /// Shows or hides the whole button, where the methods above only make it pressable or not.
    /// </summary>
    public void BossStageBtnOnOff(bool onoff) => btnBossStage.Object.SetActive(onoff);

    public void MenuBtnOnOff() => btnMenu.Interactable = true;

    /// <summary>When the game begins, and with each stage that may have unlocked something.</summary>
    public void RefreshAllLocks()
    {
        ShopBtnOnOff();
        PassBtnOnOff();
        MenuBtnOnOff();
        AutoBattleBtnOnOff();
        AutoBossChallengeBtnOnOff();
        FeverBtnOnOff();
        AutoComradeBattleBtnOnOff();
        // Stays last, because it ends in ShineNextLock, which also reads the padlocks of the shop
        // and fever buttons set above.
        RefreshBottomButtons();
    }

    /// <summary>Says what it is of which the next call tells why it is locked.</summary>
    public void NameLocked(string icon, string text) => locked = (Assets.Sprite(icon), LocalizationText.GetText(text));

    /// <summary>Tells why a button is locked.</summary>
    public void LockPopupShowPanel(int num)
    {
        var (picture, name) = locked;
        // Cleared before the checks, so that a name can't turn up in a later popup when this call
        // opens none.
        locked = default;
        // Outside an ordinary stage, or for a number without a reason, nothing opens.
        if (BattleHandler.TypeNow == BattleType.Stage && WhyLocked(num) is { } reason)
        {
            OpenPopup1Button(name == null ? reason : $"{name}\n{reason}", picture: picture);
        }
    }

    /// <summary>
    /// The order of the arms matters. With 6, a raid the player hasn't unlocked names the place
    /// that opens it; once unlocked, the guard fails and the shared arm further down gives the
    /// general message. The same holds for 7 and 13.
    /// </summary>
    static string? WhyLocked(int num) => num switch
    {
        0 => LocalizationText.GetText("msg_notopencon_04"),
        1 => TellPlace(Opening.Weapons),
        2 => TellPlace(Opening.Costumes),
        3 or 11 => TellPlace(Opening.Comrades),
        4 => TellPlace(Opening.Relics),
        5 => TellPlace(Opening.Dungeons),
        6 when !DataHandler.IsOpenRaidBtn() => TellPlace(Opening.Raid),
        7 when !DataHandler.IsOpenPvpBtn() => TellPlace(Opening.Duels),
        8 => TellPlace(Opening.Storm),
        9 or 14 => TellPlace(Opening.Shop),
        10 => TellPlace(Opening.Switches),
        12 => TellPlace(Opening.Buffs),
        13 when !DataHandler.IsOpenJustThemeDg() => TellPlace(Opening.Themes),
        6 or 7 or 13 or 15 => LocalizationText.GetText("msg_notopencon_05"),
        _ => null,
    };

    /// <summary>Of what opens with an area its first stage isn't worth a word.</summary>
    static string TellPlace(Opening opening)
    {
        var (area, stage) = DataHandler.PlaceOf(opening);
        // Area 4, stage 1 gives the text with the area alone; area 4, stage 7 gives the one with
        // both numbers.
        return stage > 1 ? FormatString.Text("msg_notopencon_03", area, stage) : FormatString.Text("msg_notopencon_02", area);
    }

    static void SetOpen(Control control, bool isOpen)
    {
        control.Interactable = isOpen;
        // A control without a ContentLock is allowed and merely has its Interactable set.
        control.Get<ContentLock>()?.Show(!isOpen);
    }

    void RefreshBottomButtons()
    {
        ReinforceBtnOnOff();
        WeaponBtnOnOff();
        CostumeBtnOnOff();
        ComradeBtnOnOff();
        RelicBtnOnOff();
        PvpBtnOnOff();
        RaidBtnOnOff();
        GachaBtnOnOff();
        DungeonBtnOnOff();
        ThemeDgBtnOnOff();
        // Needs the padlocks above to be up to date, as it picks its goal from those that are
        // still closed.
        ShineNextLock();
    }

    /// <summary>Draws the eye to what the player reaches next.</summary>
    void ShineNextLock()
    {
        (Control Thing, Opening What)[] locks =
        [
            (btnWeapon, Opening.Weapons),
            (btnGacha, Opening.Draws),
            (btnClothes, Opening.Costumes),
            (btnComradeUI, Opening.Comrades),
            (btnRelic, Opening.Relics),
            (btnDungeon, Opening.Dungeons),
            (btnThemeDg, Opening.Themes),
            (btnRaid, Opening.Raid),
            (btnPvp, Opening.Duels),
            (btnShop, Opening.Shop),
            (btnShopPack, Opening.Shop),
            (btnFever, Opening.Storm),
            (btnAutoFever, Opening.Storm),
        ];
        // Goes by the padlock and not by Interactable, so a button that is only switched off for a
        // fight doesn't count as locked.
        var closed = locks.Where(static entry => entry.Thing.Get<ContentLock>() is { IsLocked: true }).ToArray();
        // With nothing locked, Min isn't run on an empty list; the default is then never compared,
        // as the loop has no entries.
        var next = closed.Length == 0 ? default : closed.Min(static entry => DataHandler.PlaceOf(entry.What));
        foreach (var (thing, what) in closed)
        {
            // Each closed lock is told yes or no, so a former goal stops shining. Several can
            // shine at once: the shop and its packs share one opening, hence one place.
            thing.Get<ContentLock>()!.Shine(DataHandler.PlaceOf(what) == next);
        }
    }

    /// <summary>
    /// Affects only pressing; which cells are visible is up to ShowGoods.
    /// </summary>
    void SetGoodsButtons(bool onoff)
    {
        foreach (var button in btnGoods.Values)
        {
            button.Interactable = onoff;
        }
    }
}
