/*
 * Checks that upgrades, merges and changes of weapon show their effect locally, send the right
 * request, and are confirmed or undone by the answer. xUnit builds the class anew for each test,
 * so the constructor gives every test the same start: twelve weapons, empty balances, and the
 * first weapon owned and worn with the list open. A test then prepares the server's answer,
 * presses a button on a card, runs frames so that requests and answers can pass, and compares
 * DataHandler, the recorded requests and the texts on the card. The helpers at the end find cards
 * by weapon id.
 */
namespace SpiltInk.Tests;

/// <summary>The screens of weapons and costumes in the running game scene, against a server that the test plays.</summary>
public sealed class GearScreenTests : GrowthScreenTest
{
    const int First = IdPreset.Weapon + 1;
    const int Second = IdPreset.Weapon + 2;
    const int Last = IdPreset.Weapon + 12;

    public GearScreenTests()
    {
        // Attack rises with the id, from 1100000 for the first weapon to 2200000 for the last, so
        // a higher id is the better weapon. From level 1 the next level costs 100 gold or 50
        // diamonds, and 10 or 5 more with every level.
        DataHandler.LoadWeapon([.. Enumerable.Range(1, 12).Select(i => new dWeapon
        {
            id = IdPreset.Weapon + i, name = $"w{i}", path = $"w{i:000}", grade = 1, star = i,
            attack = 1000000 + 100000 * i, attackInc = 10000, costValue1 = 100, costInc1 = 10, costValue2 = 50, costInc2 = 5,
        })]);
        DataHandler.LoadCostume([new dCostume { id = IdPreset.Costume + 1, name = "c1", path = "c001", grade = 1, star = 1, attack = 1100000, bonusGold = 50000 }]);
        Storage.Saves.Set(Global.SAVE_TutoMerge, true);
        OpenGame();
        // Balances are emptied once the game is open, so a test can spend only what it grants
        // itself.
        DataHandler.SetGold(0, 0);
        DataHandler.SetDia(0, 0, 0, 0);
        Own(First);
        DataHandler.ChangeWeapon(First);
        Open();
    }

    /// <summary>
    /// Looked up afresh on every use. A closed list throws here with a clear message instead of
    /// failing later on a missing card.
    /// </summary>
    static RecycledList Rows => MainUIManager.Instance.IsWeaponOpen()
        ? Scenes.Find("weapons")!.GetAllBelow<RecycledList>().Single()
        : throw new InvalidOperationException("the weapons are closed");

    [Fact]
    public void All_tries_of_a_hold_are_paid_at_once_and_confirmed_by_one_request()
    {
        // With this draw every try succeeds. Levels 1 to 4 cost 100 + 110 + 120 = 330, so 345 gold
        // leaves 15, too little for the next 130, and the used gold goes from 7 to 337.
        Draw(0);
        Server.Reply(UrlApi.WeaponRein1, new pEquipReinReturn { id = First, level = 4 });
        DataHandler.SetGold(345, 7);
        Hold(First, "btnGold", 1);
        // Checked before the button is released: level and gold change during the hold, without
        // waiting for it to end.
        Assert.Equal((4, 15, 337), (DataHandler.GetWeaponLevel(First), DataHandler.Gold, DataHandler.GoldUsed));
        Input.Release();
        Run(1);

        var sent = Assert.Single(Sent<pEquipReinData>(UrlApi.WeaponRein1));
        Assert.Equal((1, 4, 330, 15, 337), (sent.befLevel, sent.aftLevel, sent.goldUsed, sent.aftGold, sent.aftGoldUsed));
        Assert.Equal("Lv.4", Text(First, "txtLevel"));
    }

    [Fact]
    public void The_way_back_leads_out_of_both_tabs()
    {
        var main = MainUIManager.Instance;
        main.ClothesOnOff(true);
        Run(1);
        Assert.Equal((false, true), (main.IsWeaponOpen(), main.IsClothesOpen()));
        // A single step back has to close the whole screen, not return from the costumes to the
        // weapons.
        Overlay.LeaveTopMost();
        Assert.Equal((false, false), (main.IsWeaponOpen(), main.IsClothesOpen()));
    }

    [Fact]
    public void Refused_tries_return_what_they_cost_and_leave_what_was_earned_meanwhile()
    {
        // The highest draw makes the try fail, so the level stays at 10 while the fail count rises
        // to 1. The price at level 10 is 100 + 9 * 10 = 190, which leaves 810 of 1000.
        Draw(dConst.RateMax - 1);
        DataHandler.GetWeaponPlay(First)!.level = 10;
        var answers = Server.Hold(UrlApi.WeaponRein1);
        DataHandler.SetGold(1000, 0);
        Card(First).PointClickReinforceBtn();
        Assert.Equal((10, 1, 810), (DataHandler.GetWeaponLevel(First), DataHandler.GetWeaponPlay(First)!.failCount, DataHandler.Gold));
        Run(0.1);
        // Gold earned while the answer is held back must survive the refusal: 810 + 500 + 190
        // returned = 1500. Restoring the old balance of 1000 would lose it.
        DataHandler.AddGold(eGoodsGet.None, 500);
        answers.Refuse();
        Run(0.2);
        Assert.Equal((10, 0, 1500, 0), (DataHandler.GetWeaponLevel(First), DataHandler.GetWeaponPlay(First)!.failCount, DataHandler.Gold, DataHandler.GoldUsed));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Free_diamonds_pay_first_and_an_answer_without_a_wallet_is_a_refusal(bool hasWallet)
    {
        // Without playCurrency the answer still names level 2, yet the level has to go back to 1
        // and the diamonds to 100 paid and 30 free.
        Server.Reply(UrlApi.WeaponRein2, new pEquipReinReturn { id = First, level = 2, playCurrency = hasWallet ? new() { diaPaid = 80, diaFreeUsed = 30, diaPaidUsed = 20 } : null });
        // The price of 50 takes all 30 free diamonds and then 20 of the 100 paid ones, leaving 80
        // and 0.
        DataHandler.SetDia(100, 30, 0, 0);
        Hold(First, "btnDiamonds", 0.05);
        Assert.Equal((80, 0), (DataHandler.DiaP, DataHandler.DiaF));
        // Gold is pressed while the diamond button is still held; the last check demands that no
        // gold request comes of it.
        Card(First).PressGold();
        Input.Release();
        Run(1);

        var sent = Assert.Single(Sent<pEquipReinData>(UrlApi.WeaponRein2));
        Assert.Equal((50, 80, 20, 0, 30), (sent.diaUsed, sent.aftDiaPaid, sent.aftDiaPaidUsed, sent.aftDiaFree, sent.aftDiaFreeUsed));
        Assert.Equal(hasWallet ? (2, 80, 0) : (1, 100, 30), (DataHandler.GetWeaponLevel(First), DataHandler.DiaP, DataHandler.DiaF));
        Assert.Equal(0, Server.Count(UrlApi.WeaponRein1));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Copies_make_an_item_that_was_still_to_be_found(bool isAccepted)
    {
        if (!isAccepted)
        {
            Server.Refuse(UrlApi.WeaponCompose, eErrorCode.NOT_MATCHED_USERDATA);
        }
        // The first weapon is owned already, so all 12 count as copies. Five make one of the next:
        // two merges use 10 and leave 2.
        DataHandler.AddWeapon([.. Enumerable.Repeat(First, 12)]);
        Run(0.1);
        Assert.True(IsShown(Second, "cover"));
        Hold(First, "btnMerge", 1);
        Input.Release();
        Run(1);

        var sent = Assert.Single(Sent<pEquipComposeData>(UrlApi.WeaponCompose));
        // The request reports both new pieces as aftNextCount 2. Locally one of them becomes the
        // owned item, so an accepted merge shows a count of 1; a refused one restores 12 copies
        // and the cover.
        Assert.Equal((2, Second, 12, 2, false, 2), (sent.composeCount, sent.nextId, sent.befCount, sent.aftCount, sent.befNextHave, sent.aftNextCount));
        Assert.Equal(isAccepted ? (2, true, 1) : (12, false, 0), (DataHandler.GetWeaponCount(First), DataHandler.GetWeaponHave(Second), DataHandler.GetWeaponCount(Second)));
        Assert.Equal(!isAccepted, IsShown(Second, "cover"));
    }

    [Fact]
    public void Copies_of_the_last_item_stay_and_a_message_says_why()
    {
        // The last weapon is not owned yet, so the first of the seven makes it owned and six
        // remain as copies, enough for a merge if there were a next item.
        DataHandler.AddWeapon([.. Enumerable.Repeat(Last, 7)]);
        // Only rows in view have a card, so the list has to be moved before the last weapon can be
        // pressed.
        Rows.JumpTo(Last);
        Hold(Last, "btnMerge", 0.5);
        Input.Release();
        Run(0.5);
        Assert.Equal((6, "msg_maxgrade", 0), (DataHandler.GetWeaponCount(Last), Messages().Single(), Server.Count(UrlApi.WeaponCompose)));
    }

    [Fact]
    public void Merging_all_takes_over_every_row()
    {
        // With no copies at hand the press must not reach the server.
        Click("btnMergeAll");
        Assert.Equal(0, Server.Count(UrlApi.WeaponComposeAll));

        DataHandler.AddWeapon([.. Enumerable.Repeat(First, 6)]);
        Run(0.1);
        // The rows in the answer replace the local ones, even for the last weapon, which had no
        // copies to merge. This is how it becomes owned with 9 copies and the best weapon.
        Server.Reply(UrlApi.WeaponComposeAll, new pEquipComposeAllReturn
        {
            result = [new() { id = First, have = true, count = 1 }, new() { id = Second, have = true }, new() { id = Last, have = true, count = 9 }],
            playRecordTotal = new() { composeWeapon = 3 },
        });
        Click("btnMergeAll");
        Assert.Equal((1, true, 9, Last), (DataHandler.GetWeaponCount(First), DataHandler.GetWeaponHave(Second), DataHandler.GetWeaponCount(Last), DataHandler.GetBestWeaponID()));
        Assert.Equal((3, "msg_composeall"), (DataHandler.PlayRecordTotal.composeWeapon, Messages().Single()));

        // The last item has nothing to become.
        Assert.False(Find<Button>("btnMergeAll").Interactable);
    }

    [Fact]
    public void One_item_is_put_on_at_a_time_and_the_look_follows_it()
    {
        Own(Second);
        Own(Last);
        var answers = Server.Hold(UrlApi.WeaponSet + Second);
        Card(Second).PointClickApplyBtn();
        // Pressed while the first request is still open. It must not win over it: once the answer
        // arrives, both weapon and look are the second one.
        Card(First).PointClickViewBtn();
        Run(0.1);
        Assert.Equal(First, DataHandler.CurWeapon());
        answers.Answer(new pEquipSetViewDataReturn { id = Second });
        Run(0.5);
        Assert.Equal((Second, Second), (DataHandler.CurWeapon(), DataHandler.CurWeaponView()));
        Assert.Equal((true, false), (IsShown(Second, "goApplied"), IsShown(First, "goApplied")));
        // Attack 1100000 against the worn 1200000 is about 8.3% less, written without decimals.
        Assert.Equal("▼ 8%", Text(First, "txtChange"));

        // With no request open, the same button changes the look alone and leaves the worn weapon
        // as it is.
        Card(First).PointClickViewBtn();
        Run(0.2);
        Assert.Equal((Second, First), (DataHandler.CurWeapon(), DataHandler.CurWeaponView()));
    }

    [Fact]
    public void While_an_answer_is_overdue_another_press_on_an_item_waits_for_it()
    {
        Own(Second);
        // The request gets no answer; after two seconds a box is up, and its yes button is pressed
        // before the server answers again.
        Server.Lose(UrlApi.WeaponSet + Second);
        Card(Second).PointClickApplyBtn();
        Run(2);
        Boxes()[0].BtnYesPressed();

        Server.Anew(UrlApi.WeaponSet + Second).Reply(UrlApi.WeaponSet + Second, new pEquipSetViewDataReturn { id = Second });
        Card(Second).PointClickApplyBtn();
        Run(1);
        Assert.Equal((Second, Second), (DataHandler.CurWeapon(), DataHandler.CurWeaponView()));
    }

    [Fact]
    public void A_row_that_is_used_again_shows_nothing_of_the_item_before()
    {
        DataHandler.SetGold(100000, 0);
        DataHandler.SetDia(0, 100000, 0, 0);
        // At the highest level the price gives way to END and both buttons are blocked, which a
        // row used again could carry over to another weapon.
        DataHandler.GetWeaponPlay(First)!.level = DataHandler.Const.weaponMaxLv;
        Own(Last);
        Run(0.1);
        Assert.Equal(("END", false, false), (Text(First, "txtPrice"), IsUsable(First, "btnGold"), IsUsable(First, "btnDiamonds")));

        Rows.JumpTo(Last);
        Run(0.1);
        Assert.Equal(("100", true, true), (Text(Last, "txtPrice"), IsUsable(Last, "btnGold"), IsUsable(Last, "btnDiamonds")));
        // The first weapon is owned too and has no cover, so this also demands that its row is out
        // of view after the jump.
        Assert.All(Rows.Cells.Cast<GearCard>(), card => Assert.Equal(card.Key != Last, IsShown(card.Key, "cover")));
        Assert.False(IsUsable(Last, "btnMerge"));
    }

    [Fact]
    public void A_price_is_written_like_the_balance_that_pays_it_and_changes_colour_when_that_is_too_small()
    {
        var row = DataHandler.GetWeapon(First)!;
        (row.costInc1, row.costInc2, DataHandler.GetWeaponPlay(First)!.level) = (48100, 48150, 2);
        DataHandler.SetDia(0, 48200, 0, 0);
        Run(0.1);
        var (gold, diamonds) = (PriceOn("btnGold"), PriceOn("btnDiamonds"));
        Assert.Equal(("48.2A", "48,200"), (gold.Value, diamonds.Value));
        Assert.Equal((false, true), (gold.Color == Color.White, diamonds.Color == Color.White));

        static Text PriceOn(string button) => Part(Part(First, button).Get<HoldButton>()!, "txtPrice").Get<Text>()!;
    }

    [Fact]
    public void The_badge_tells_of_a_better_item_until_the_list_was_opened_at_it()
    {
        MainUIManager.Instance.WeaponOnOff(false);
        Run(0.5);
        // Of the two new weapons the tenth is the better, so the list has to open with its row in
        // view.
        DataHandler.AddWeapon([IdPreset.Weapon + 4, Last - 2]);
        Run(0.1);
        Assert.True(IsBadgeOn());
        Open();
        Assert.Contains(Rows.Cells.Cast<GearCard>(), card => card.Key == Last - 2);
        MainUIManager.Instance.WeaponOnOff(false);
        Run(0.5);
        Assert.False(IsBadgeOn());
    }

    /// <summary>The rows follow the gold, which changes with every kill.</summary>
    [Fact]
    public void Rows_that_show_the_same_make_no_new_texts()
    {
        Own(Second);
        DataHandler.SetGold(100000, 0);
        // The frames before let the rows write their current texts, so the measured refresh finds
        // nothing changed.
        Run(0.2);
        Assert.True(GarbageOf(Rows.Refresh) < 200);
    }

    [Theory]
    [InlineData(true, Second)]
    [InlineData(false, First)]
    public void The_tutorial_puts_on_what_it_has_drawn(bool hasDrawn, int worn)
    {
        if (hasDrawn)
        {
            Own(Second);
        }
        EquipUIManager.Instance.SetOstWeaponTutorial();
        Run(0.5);
        // One request is expected even when nothing was drawn and the first weapon is worn
        // already.
        Assert.Equal(1, Server.Count(UrlApi.WeaponSet + worn));
        Assert.Equal(worn, DataHandler.CurWeapon());
    }

    /// <summary>The tile is still locked here, and hides it.</summary>
    static bool IsBadgeOn() => Scenes.Current!.Roots.SelectMany(Below).First(thing => thing.Name == "EquipUIManager.goBadgeWeapon").ActiveSelf;

    static void Open()
    {
        MainUIManager.Instance.WeaponOnOff(true);
        Run(1);
    }

    /// <summary>
    /// Adds the weapon only if it is missing, since adding an owned one would raise its count of
    /// copies.
    /// </summary>
    static void Own(int weapon) => DataHandler.AddWeapon(DataHandler.GetWeaponHave(weapon) ? [] : [weapon]);

    static void Buy(int weapon)
    {
        Card(weapon).PressDiamonds();
        Card(weapon).Release();
        Run(0.1);
    }

    /// <summary>
    /// Throws if the weapon has no row in view; use Rows.JumpTo first for one further down.
    /// </summary>
    static GearCard Card(int weapon) => Rows.Cells.Cast<GearCard>().Single(card => card.Key == weapon);

    static SceneObject Part(int weapon, string name) => Part(Card(weapon), name);

    static string Text(int weapon, string name) => Part(weapon, name).Get<Text>()!.Value;

    static bool IsShown(int weapon, string name) => Part(weapon, name).ActiveInScene;

    static bool IsUsable(int weapon, string name) => Part(weapon, name).Get<Button>()!.IsUsable;

    static void Hold(int weapon, string button, double seconds) => HoldPart(Card(weapon), button, seconds);

    static void Click(string button)
    {
        Input.Tap(Scenes.Find(button)!);
        Run(0.5);
    }
}
