namespace SpiltInk.Tests;

public sealed class NavigationTests : MainScreenTest
{
    [Theory]
    [InlineData(BattleType.BossStage, BattleType.BossStage)]
    [InlineData(BattleType.Stage, BattleType.Ready)]
    public void No_screen_opens_or_closes_away_from_the_road(BattleType mode, BattleType now)
    {
        var window = Window("goWeaponMainUI");
        (BattleHandler.type, BattleHandler.TypeNow) = (mode, now);
        Main.WeaponOnOff(true);
        Assert.False(window.ActiveSelf);
        Assert.Equal(LocalizationText.GetText("msg_notuse"), TopMessage());
    }

    [Fact]
    public void A_growth_screen_covers_the_battle_and_gives_it_back()
    {
        var window = Window("goReinforceMainUI");
        Main.ReinforceOnOff(true);
        Assert.True(window.ActiveInScene && Main.GetEnableCanvas_3() && Main.IsReinforceOpen() && Main.AnyUIOpenCheck());
        Assert.True(Part<Dictionary<eGoods, Button>>("btnGoods", Main)[eGoods.Protein].Object.ActiveInScene);
        Assert.All(Part<SceneObject[]>("goBattleParts", Main), part => Assert.False(part.ActiveInScene));
        Assert.False(Part<Camera>("camDefault", Main).Enabled);

        PressBack();
        Assert.False(window.ActiveSelf || Main.GetEnableCanvas_3() || Main.AnyUIOpenCheck());
        Assert.All(Part<SceneObject[]>("goBattleParts", Main), part => Assert.True(part.ActiveInScene));
        Assert.True(Part<Camera>("camDefault", Main).Enabled);
    }

    [Fact]
    public void Back_closes_the_innermost_thing_first()
    {
        var shop = Window("goShopMainUI");
        Main.ShopOnOff(true);
        Main.OpenPopup1Button("over the shop");

        Input.PressBack();
        Pass(0.02f);
        Assert.True(Main.GetOpenPopup1Button() < 0 && shop.ActiveSelf);
        Input.PressBack();
        Pass(0.02f);
        Assert.True(shop.ActiveSelf, "a second press comes too soon");
        PressBack();
        Assert.False(shop.ActiveSelf);
        Assert.Equal(-1, Main.GetOpenPopup2Button());
        PressBack();
        Assert.Equal(0, Main.GetOpenPopup2Button());
    }

    [Fact]
    public void A_click_beside_the_menu_closes_it_and_one_on_its_ground_does_not()
    {
        var menu = Part<SceneObject>("goMenuPanel", Main);
        Main.MenuPanelOnOff(true);
        Tap(750, 440);
        Assert.True(menu.ActiveSelf);
        Tap(-300, 0);
        Assert.False(menu.ActiveSelf);
    }

    [Fact]
    public void Nothing_is_heard_under_the_cover()
    {
        CoverCamera.CoverHold();
        PressBack();
        Assert.Equal(-1, Main.GetOpenPopup2Button());
        CoverCamera.CoverRelease();
        PressBack();
        Assert.Equal(0, Main.GetOpenPopup2Button());
    }

    /// <summary>The clock has run out or the boss has fallen: the result decides, not the key.</summary>
    [Theory]
    [InlineData(BattleType.Stage, BattleType.Stage)]
    [InlineData(BattleType.BossStage, BattleType.Ready)]
    public void Back_neither_loses_nor_leaves_while_a_boss_comes_or_goes(BattleType mode, BattleType now)
    {
        Part<SceneObject>("BossUI", Main).SetActive(true);
        Part<SceneObject>("BossSurrenderBtn", Main).SetActive(true);
        (BattleHandler.type, BattleHandler.TypeNow, BattleHandler.fBattleTick) = (mode, now, 0);
        PressBack();
        Assert.Equal((-1, -1, -1), (Main.GetOpenPopup1Button(), Main.GetOpenPopup2Button(), Main.GetOpenPopup2ButtonNotice()));
        Assert.Equal(now, BattleHandler.TypeNow);
    }

    [Fact]
    public void Back_asks_nothing_under_the_card_of_a_fight_that_begins()
    {
        (BattleHandler.TypeNow, BattleHandler.TypeChange) = (BattleType.Ready, BattleType.EpicStage);
        PressBack();
        Assert.Equal(-1, Main.GetOpenPopup2Button());
    }

    [Fact]
    public void Back_leads_from_a_field_in_the_settings_over_the_menu_to_the_battle()
    {
        var (settings, menu) = (Part<Overlay>("goSettingPanel", Main).Object, Part<SceneObject>("goMenuPanel", Main));
        Main.SettingOnOff(true);
        SettingManager.Instance.OpenPlayerName();
        PressBack();
        Assert.Equal((true, false), (settings.ActiveInScene, Part<Overlay>("goPnName", SettingManager.Instance).IsOpen));
        PressBack();
        Assert.Equal((false, true), (settings.ActiveSelf, menu.ActiveInScene));
        PressBack();
        Assert.Equal((false, -1), (menu.ActiveSelf, Main.GetOpenPopup2Button()));
    }

    [Fact]
    public void The_shop_leads_back_to_the_raid_that_sent_the_player()
    {
        var raid = new SceneObject("raid");
        PveManager.Instance.Object.SetActive(false);
        PveManager.RemoveInstance();
        raid.Add<Raid>();
        Window("goShopMainUI");
        SetMode(BattleType.PVE);

        Assert.True(Main.GoToShop(eShopType.Dia, eMoveType.Raid));
        Main.ShopOnOff(false);
        Main.ShopOnOff(true);
        Main.ShopOnOff(false);
        Assert.Equal(1, raid.Get<Raid>()!.Opened);
        PveManager.RemoveInstance();
    }

    [Fact]
    public void The_way_back_passes_over_a_screen_that_could_not_close_in_the_raid()
    {
        Main.ReinforceOnOff(true);
        Main.ShopOnOff(true);
        SetMode(BattleType.PVE);
        PressBack();
        Assert.False(Main.AnyUIOpenCheck());
    }

    [Fact]
    public void Screens_that_lead_to_each_other_in_a_circle_let_the_player_out()
    {
        Action<bool>[][] circles =
        [
            [Main.WeaponOnOff, Main.GachaOnOff, Main.ShopOnOff, Main.WeaponOnOff],

            // Weapons and costumes are tabs of one screen.
            [Main.ClothesOnOff, Main.GachaOnOff, Main.WeaponOnOff, Main.ClothesOnOff, Main.ShopOnOff],
        ];
        foreach (var circle in circles)
        {
            Array.ForEach(circle, static open => open(true));
            Assert.True(Main.AnyUIOpenCheck());
            for (var i = 0; i < circle.Length && Main.AnyUIOpenCheck(); i++)
            {
                PressBack();
            }
            Assert.False(Main.AnyUIOpenCheck());
        }
    }

    /// <summary>As a dungeon's does to the list of all dungeons.</summary>
    [Fact]
    public void A_way_back_that_always_leads_to_the_same_screen_is_taken_once()
    {
        Part<Overlay>("goGachaMainUI", Main).Back = () => Main.DungeonOnOff(true);
        Main.GachaOnOff(true);
        Main.ShopOnOff(true);
        Main.DungeonOnOff(true);
        for (var i = 0; i < 4; i++)
        {
            PressBack();
        }
        Assert.False(Main.AnyUIOpenCheck());
    }

    [Fact]
    public void The_shop_leads_back_to_the_duels_once()
    {
        (DataHandler.Const.isOpenPvp, DataHandler.Const.pvpOpenArea, DataHandler.Const.pvpOpenStage) = (true, 1, 1);
        var (duels, opened) = (Part<Overlay>("goPnMain", PvpManager.Instance), 0);
        (duels.Opened, duels.Closed, duels.Refresh) = (() => opened++, null, null);
        PvpManager.Instance.OpenMain();
        PvpManager.Instance.ShopBattleCoin();
        PressBack();
        Assert.Equal((2, true, false), (opened, duels.IsOpen, Main.IsShopOpen()));
    }

    [Fact]
    public void The_duels_lead_back_to_where_the_player_came_from_also_after_one()
    {
        (DataHandler.Const.isOpenPvp, DataHandler.Const.pvpOpenArea, DataHandler.Const.pvpOpenStage) = (true, 1, 1);
        var duels = Part<Overlay>("goPnMain", PvpManager.Instance);
        (duels.Opened, duels.Closed, duels.Refresh) = (null, null, null);
        Main.QuestOnOff(true);
        PvpManager.Instance.OpenMain();
        Main.ShowBattle();
        PvpManager.Instance.CloseResult();
        Assert.True(duels.IsOpen);
        PressBack();
        Assert.True(Window("QuestUI").ActiveInScene);
    }

    [Fact]
    public void An_unknown_page_of_the_shop_opens_nothing()
    {
        var shop = Window("goShopMainUI");
        Assert.False(Main.GoToShop(eShopType.TaxBox, eMoveType.None));
        Assert.False(shop.ActiveSelf);
    }

    sealed class Raid : PveManager
    {
        public int Opened { get; private set; }

        public override void OpenMain() => Opened++;
    }
}
