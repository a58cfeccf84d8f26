namespace SpiltInk.Tests;

public sealed class HudTests : MainScreenTest
{
    static Dictionary<eGoods, Button> Goods => Part<Dictionary<eGoods, Button>>("btnGoods", Main);

    [Fact]
    public void A_locked_button_is_never_let_loose()
    {
        DataHandler.LoadTower(new() { openArea = 2 });
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 4);
        var (weapon, dungeon) = (Part<Button>("btnWeapon", Main), Part<Button>("btnDungeon", Main));
        Main.OnOffAllBottomBtn(true);
        Assert.Equal((true, false), (weapon.Interactable, dungeon.Interactable));
        Assert.Equal((false, true), (IsLockShown(weapon), IsLockShown(dungeon)));

        Main.OnOffAllBottomBtn(false);
        Assert.Equal((false, false), (weapon.Interactable, dungeon.Interactable));
        Assert.Equal((false, true), (IsLockShown(weapon), IsLockShown(dungeon)));

        dungeon.Get<ContentLock>()!.Mark!.GetBelow<Button>()!.Click();
        Assert.Equal($"{LocalizationText.GetText("all_dungeon")}\n{FormatString.Text("msg_notopencon_02", 2)}", TopMessage());
    }

    [Fact]
    public void A_button_that_is_only_dark_during_a_fight_says_so()
    {
        DataHandler.LoadTower(new() { openArea = 2 });
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 4);
        Main.OpenMainUI();
        Main.OnOffAllBottomBtn(false);
        var toast = Part<XemPpToast>("toastCenter", Main);
        Tap(Part<Button>("btnDungeon", Main).Object);
        Assert.False(toast.IsOpen());
        Assert.EndsWith(FormatString.Text("msg_notopencon_02", 2), TopMessage());

        PressBack();
        Pass(Overlay.Unheard);
        Tap(Part<Button>("btnWeapon", Main).Object);
        Assert.Equal(LocalizationText.GetText("msg_afterfight"), Written(toast, "txtMsg"));
        Assert.True(toast.IsOpen());
    }

    [Theory]
    [InlineData(BattleType.Stage, 400, "tutorial_fever_02")]
    [InlineData(BattleType.BossStage, 800, "msg_notuse")]
    [InlineData(BattleType.Stage, 800, null)] // it was called a moment ago
    public void Who_calls_the_storm_in_vain_hears_why(BattleType fight, int gauge, string? answer)
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 19);
        var hero = CreatureHandler.ost = new SceneObject("hero").Add<Ostrel>();
        (hero.feverGauge, hero.maxFeverGauge) = (gauge, 800);
        Main.OpenMainUI();
        Main.InitFeverUI();
        BattleHandler.type = BattleHandler.TypeNow = BattleHandler.TypeChange = fight;
        Tap(Part<Button>("btnFever", Main).Object);
        var toast = Part<XemPpToast>("toastCenter", Main);
        Assert.Equal(answer != null, toast.IsOpen());
        Assert.Equal(answer == null ? "" : LocalizationText.GetText(answer), Written(toast, "txtMsg"));
    }

    [Theory]
    [InlineData("btnWeapon", true)]
    [InlineData("btnPeerage", false)]
    public void What_was_wanted_during_a_fight_opens_after_it_and_lets_the_boss_come_when_nobody_is_there(string tile, bool isRemembered)
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 4);
        Main.OpenMainUI();
        Main.OnOffAllBottomBtn(false);
        Main.OnOffAllTopBtn(false);
        BattleHandler.TypeChange = BattleType.BossStage;
        Tap(Part<Button>(tile, Main).Object);
        Tap(0, 0);
        BattleHandler.TypeChange = BattleType.Stage;
        Main.OnOffAllBottomBtn(true);
        Main.OnOffAllTopBtn(true);
        Pass(0.1f);
        Assert.Equal((isRemembered, isRemembered), (Overlay.IsAnyOpen, Overlay.IsBossHeld));
        Pass(50);
        Input.Wheel(1);
        Pass(50);
        Assert.Equal(isRemembered, Overlay.IsBossHeld);
        Pass(15);
        Assert.False(Overlay.IsBossHeld);
    }

    [Fact]
    public void The_shops_tiles_are_dark_during_a_fight_too()
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 4);
        Button[] tiles = [.. new[] { "btnShop", "btnShopPack", "btnShopFirst" }.Select(name => Part<Button>(name, Main))];
        BattleHandler.TypeChange = BattleType.BossStage;
        Main.OnOffAllBottomBtn(false);
        News.Tell(Topic.Shop);
        Pass(0.1f);
        Assert.DoesNotContain(tiles, static tile => tile.Interactable);
        BattleHandler.TypeChange = BattleType.Stage;
        Main.ShopBtnOnOff();
        Assert.All(tiles, static tile => Assert.True(tile.Interactable));
    }

    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    public void The_area_boss_colours_the_stage(int stage, bool isBoss)
    {
        (DataHandler.PlayData.area, DataHandler.PlayData.stage, DataHandler.Const.maxStage) = (3, stage, 20);
        Main.UpdateStageNumText();
        var text = Part<Text[]>("txtStageNum", Main)[0];
        Assert.Equal(isBoss, text.Color.B > 0.5f);
        Assert.Equal(isBoss, Part<SceneObject[]>("goBossStagePanel", Main)[0].ActiveSelf);

        var normal = text.Value;
        Main.UpdateBossStageNumText();
        Assert.NotEqual(normal, text.Value);
        Assert.Equal(isBoss, text.Color.B > 0.5f);
    }

    [Fact]
    public void Each_screen_shows_its_goods_and_leaves_the_others_alone()
    {
        Main.OnRelicStoneGoodsPanel();
        Main.PanelDgTicketOnOff(true);
        Main.OnSoulStoneGoodsPanel();
        Assert.Equal([eGoods.Gold, eGoods.Dia, eGoods.SoulStone, eGoods.DgTicket], Shown());

        Main.OnRelicStoneGoodsPanel();
        Main.OnlyDiaGoodsPanel();
        Assert.Equal([eGoods.Dia, eGoods.RelicStone], Shown());

        Main.OnAllGoodsPanel();
        Assert.Equal([eGoods.Gold, eGoods.Dia], Shown());

        static IEnumerable<eGoods> Shown() =>
            new[] { eGoods.Gold, eGoods.Dia, eGoods.SoulStone, eGoods.RelicStone, eGoods.Protein, eGoods.DgTicket }.Where(goods => Goods[goods].Object.ActiveSelf);
    }

    [Fact]
    public void Gold_is_told_in_units_and_all_else_in_full()
    {
        DataHandler.SetGold(1234567, 0);
        DataHandler.AddDia(eGoodsGet.None, 0, 1234567, 0);
        Pass(0.01f);
        var texts = Part<Dictionary<eGoods, Text>>("txtGoods", Main);
        Assert.Equal((Global.BigIntString1(1234567), "1,234,567"), (texts[eGoods.Gold].Value, texts[eGoods.Dia].Value));
    }

    [Fact]
    public void Duels_wait_for_the_end_of_a_change()
    {
        (DataHandler.PlayData.clearArea, DataHandler.Const.isOpenPvp) = (50, true);
        BattleHandler.TypeChange = BattleType.Tower;
        Main.UpdateStageNumText();
        Assert.False(Part<Button>("btnPvp", Main).Interactable);
        BattleHandler.TypeChange = BattleType.Stage;
        Main.UpdateStageNumText();
        Assert.True(Part<Button>("btnPvp", Main).Interactable);
    }

    [Fact]
    public void Duels_that_the_server_has_switched_off_are_locked_and_say_so()
    {
        (DataHandler.PlayData.clearArea, DataHandler.Const.pvpOpenArea) = (50, 6);
        Main.OnOffAllBottomBtn(true);
        var duels = Part<Button>("btnPvp", Main);
        Assert.Equal((false, true), (duels.Interactable, IsLockShown(duels)));
        duels.Get<ContentLock>()!.Mark!.GetBelow<Button>()!.Click();
        Assert.EndsWith(LocalizationText.GetText("msg_notopencon_05"), TopMessage());
    }

    static bool IsLockShown(Button button) => button.Get<ContentLock>()!.Mark!.ActiveSelf;
}
