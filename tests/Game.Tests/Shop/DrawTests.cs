/*
 * Plays draws from the request through the "intro", where a chest is punched, to the "reveal" with
 * its cards, and checks both the screen and the goods in DataHandler. The constructor loads a
 * small stock and opens the draw screen; a test then queues answers made by Drawn, draws, and
 * moves the time on with Run. DrawAndPunch takes the usual way to the cards, and Press leaves the
 * screen or stops the repetition. Many steps depend on durations, so a change to the animations'
 * timing has to be followed here.
 */
namespace SpiltInk.Tests;

/// <summary>The draws in the running game scene, against a server that the test plays.</summary>
public sealed class DrawTests : LinkTest
{
    /// <summary>
    /// The player already has Glove and Friend, while Claw and Stranger are new. The tests rely on
    /// this difference for marks, counts and soul stones.
    /// </summary>
    const int Glove = IdPreset.Weapon + 1;
    const int Claw = IdPreset.Weapon + 2;
    const int Friend = IdPreset.Comrade + 1;
    const int Stranger = IdPreset.Comrade + 2;
    /// <summary>
    /// The kinds as GachaUIManager takes them. The cards on the screen stand in the same order,
    /// with costumes at 1.
    /// </summary>
    const int Weapons = 0;
    const int Friends = 2;
    const int Relics = 3;

    public DrawTests()
    {
        DataHandler.LoadWeapon([new() { id = Glove, grade = 1, star = 1 }, new() { id = Claw, grade = 3, star = 7 }]);
        DataHandler.LoadWeaponPlay([new(Glove, have: true, count: 0, level: 1)]);
        DataHandler.LoadComrade([new() { id = Friend, grade = 1, decomposeSoul = 10 }, new() { id = Stranger, grade = 1, decomposeSoul = 30 }]);
        DataHandler.LoadComradePlay([new(Friend) { have = true }]);
        DataHandler.LoadRelic([new() { id = IdPreset.Relic + 1, group = 1 }]);
        DataHandler.LoadRelicPlay([]);
        (DataHandler.GachaLevels, DataHandler.GachaComradeLevels) = (dLevelCount.LocalDatas(), dLevelComradeGachaCount.LocalDatas());
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (8, 1);
        DataHandler.PlayAd = new cPlayAd { gachaAdsWeapon = 0, gachaAdsComrade = 0 };
        OpenGame();
        // Exactly the price of eleven weapons; a single one costs 50. Tests that draw more have to
        // raise it.
        DataHandler.PlayGoods.diaFree = 500;
        MainUIManager.Instance.GachaOnOff(true);
    }

    static GachaUIManager Gacha => GachaUIManager.Instance;

    [Fact]
    public void The_chest_is_punched_and_every_copy_of_a_new_weapon_is_marked()
    {
        Server.Reply(UrlApi.GachaWeapon11, Drawn([Claw, Glove, Claw], level: 1, diamonds: 0));
        Gacha.Draw(Weapons, 11);
        // A second call while the first is under way must not send a second request.
        Gacha.Draw(Weapons, 11);
        Run(1);
        Assert.Equal((1, true, false), (Server.Count(UrlApi.GachaWeapon11), IsShown("intro"), IsShown("reveal")));
        // The goods are booked while the chest is still closed. The first Claw gives the weapon
        // and the second counts as a copy, so its count is 1; Glove was there already and goes
        // from 0 to 1.
        Assert.Equal((true, 1, 1, 0), (DataHandler.GetWeaponHave(Claw), DataHandler.GetWeaponCount(Claw), DataHandler.GetWeaponCount(Glove), DataHandler.Dia));

        // Far from the middle, to show that a tap beside the chest punches it too.
        Input.Tap(-700, 300);
        Run(1.5);
        Assert.Equal((false, true), (IsShown("intro"), IsShown("reveal")));
        Run(1);
        // Both Claws are marked as new, though the second is a copy, so the mark must depend on
        // what the player had before the draw.
        Assert.Equal([true, false, true], Cards().Select(card => card.Object.GetAllBelow<Image>().First(image => image.Object.Name == "imgGoodsNew").Object.ActiveInScene));
        Assert.Equal(["7", "1", "7"], Cards().Select(card => card.Object.GetAllBelow<Text>().First(text => text.Object.Name == "txtGoodsStar").Value));
    }

    [Fact]
    public void All_cards_of_a_large_draw_land_where_the_result_shows_them()
    {
        DataHandler.PlayGoods.diaFree = 5000;
        Server.Reply(UrlApi.GachaWeapon55, Drawn([.. Enumerable.Repeat(Glove, 55)]));
        Gacha.Draw(Weapons, 55);
        Run(0.5);
        Gacha.TouchDirectingGacha();
        // Ends just before the change of screens, while the cards of the intro lie at their last
        // places. Short frames keep the moment exact.
        Run(1.34, frame: 0.02f);
        Assert.True(IsShown("intro"));
        // The list is filled at once, so it keeps these places although the intro is gone when
        // they are compared.
        var landed = Places(Scenes.Find("intro")!.GetAllBelow<Image>(withInactive: false).Select(image => image.Object).Where(card => card.Name.StartsWith("cards[", StringComparison.Ordinal)));
        Run(0.06, frame: 0.02f);
        // The cards of both screens must agree in order, place and size, or they would jump at the
        // change. Rounding to whole units and hundredths of the scale forgives small differences.
        Assert.Equal(Places(Cards().Select(card => card.Object)), landed);

        static List<(float, float, float)> Places(IEnumerable<SceneObject> cards) =>
            [.. cards.Select(card => (MathF.Round(card.Position.X), MathF.Round(card.Position.Y), MathF.Round(card.LocalScale.X, 2)))];
    }

    [Fact]
    public void Taps_hurry_the_chest_and_the_cards()
    {
        Server.Reply(UrlApi.GachaWeapon11, Drawn([.. Enumerable.Repeat(Glove, 11)]));
        Gacha.Draw(Weapons, 11);
        Run(1);
        Input.Tap(0, 0);
        Run(0.1);
        // The second tap cuts the punch short: the cards are there 0.15 after the first one,
        // instead of about 1.4.
        Input.Tap(0, 0);
        Run(0.05, frame: 0.01f);
        Assert.True(IsShown("reveal"));
        Assert.False(Find<Button>("btnOk").Interactable);
        // A third tap finishes the laying of the cards, and that is what frees btnOk.
        Input.Tap(0, 300);
        Run(0.1, frame: 0.01f);
        Assert.True(Find<Button>("btnOk").Interactable);
    }

    [Theory]
    [InlineData(499, 0)]
    [InlineData(500, 1)]
    public void A_draw_needs_its_whole_price(int diamonds, int requests)
    {
        DataHandler.PlayGoods.diaFree = diamonds;
        Gacha.Draw(Weapons, 11);
        Run(0.5);
        // A request and the message exclude each other: 499 gives 0 requests and 1 message, 500
        // gives 1 and 0.
        Assert.Equal((requests, 1 - requests), (Server.Count(UrlApi.GachaWeapon11), Messages().Count(text => text == "msg_nogood")));
    }

    /// <summary>Also an answer without the player is none.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_failed_draw_leaves_the_main_view_as_it_was(bool isRefused)
    {
        // With false no reply is set up for the address, which gives the answer that lacks the
        // player.
        if (isRefused)
        {
            Server.Refuse(UrlApi.GachaWeapon1, eErrorCode.NOT_ENOUGH_CURRENCY);
        }
        Gacha.Draw(Weapons, 1);
        Run(1);
        Assert.Equal((true, false, false), (MainUIManager.Instance.IsGachaOpen(), IsShown("intro"), IsShown("reveal")));
        Server.Anew(UrlApi.GachaWeapon1).Reply(UrlApi.GachaWeapon1, Drawn([Glove]));
        // The failed draw must not leave the screen locked against another.
        Gacha.Draw(Weapons, 1);
        Run(1);
        Assert.True(IsShown("intro"));
    }

    [Fact]
    public void A_result_closed_in_the_middle_leaves_nothing_to_the_next_one()
    {
        Server.Reply(UrlApi.GachaWeapon11, Drawn([.. Enumerable.Repeat(Glove, 11)]));
        Server.Reply(UrlApi.GachaWeapon1, Drawn([Claw]));
        DrawAndPunch(11);
        // The cards are still being laid when the back key comes.
        Run(0.1, frame: 0.02f);
        Press("back");
        Run(2);
        Assert.False(IsShown("reveal"));
        Assert.True(MainUIManager.Instance.IsGachaOpen());

        DrawAndPunch(1);
        Run(1);
        // Any card left active from the eleven would be counted here as well.
        Assert.Single(Cards());
        Assert.True(Find<Button>("btnOk").Interactable);
    }

    [Fact]
    public void Several_draws_end_in_one_new_level_and_the_back_key_closes_its_panel()
    {
        (DataHandler.PlayData.gachaWeaponLevel, DataHandler.PlayGoods.diaFree) = (2, 5000);
        // Makes level 2 the one that the panel compares with, as the field was changed behind the
        // screen's back.
        Gacha.RememberLevels();
        foreach (var level in (int[])[2, 3, 4])
        {
            // Replies to the same address queue up, so the three draws bring levels 2, 3 and 4 in
            // turn.
            Server.Reply(UrlApi.GachaWeapon1, Drawn([Glove], level));
        }
        DrawAndPunch(1);
        Run(1);
        Gacha.DrawAgain(1);
        Run(1);
        Gacha.DrawAgain(1);
        Run(1);
        // After Draw the chest still stands there one second later; DrawAgain goes to the cards
        // without it.
        Assert.False(IsShown("intro"));
        // The panel waits for this button, so the rises of all three draws show as one, from 2 to
        // 4.
        Find<Button>("btnOk").Click();
        Run(2);
        Assert.Equal("Lv. 2 → 4", Find<Text>("txtLevels").Value);
        Press("back");
        Assert.Equal((false, true), (IsShown("levelUp"), MainUIManager.Instance.IsGachaOpen()));
    }

    [Fact]
    public void Draws_go_on_by_themselves_until_they_cant_be_paid()
    {
        (DataHandler.PlayGoods.diaFree, var left) = (200, 200);
        for (var i = 0; i < 4; i++)
        {
            // The assignment yields the new value, so the answers leave 150, 100, 50 and 0
            // diamonds.
            Server.Reply(UrlApi.GachaWeapon1, Drawn([Glove], diamonds: left -= 50));
        }
        DrawAndPunch(1);
        Run(1);
        Find<Toggle>("tglRepeat").IsOn = true;
        Run(3);
        // The toggle alone starts nothing; the repetition begins with the next draw by hand.
        Assert.Equal(1, Server.Count(UrlApi.GachaWeapon1));
        Gacha.DrawAgain(1);
        Run(12);
        // The fourth draw empties the wallet. The fifth fails for its price, which switches the
        // toggle off and gives a single message.
        Assert.Equal((4, false), (Server.Count(UrlApi.GachaWeapon1), Find<Toggle>("tglRepeat").IsOn));
        Assert.Equal(["msg_nogood"], Messages());
    }

    /// <summary>Whoever has left the screen finds it in a box.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_draw_whose_answer_got_lost_shows_later_what_it_has_brought(bool hasLeft)
    {
        Server.Lose(UrlApi.GachaWeapon11);
        Gacha.Draw(Weapons, 11);
        // Long enough for the request to be given up for now: the error appears and the cover
        // goes, but the draw stays open and is asked for again later.
        Run(3);
        Assert.Equal(("error_unstablenetwork", false), (Messages().Single(), CoverCamera.IsCoverOn()));
        Boxes()[0].BtnYesPressed();
        MainUIManager.Instance.GachaOnOff(!hasLeft);
        Server.Anew(UrlApi.GachaWeapon11).Reply(UrlApi.GachaWeapon11, Drawn([Glove, Claw, Glove]));
        Run(6);
        Assert.Equal((2, true), (DataHandler.GetWeaponCount(Glove), DataHandler.GetWeaponHave(Claw)));
        // The goods are booked either way. The chest appears if the draw screen is still open,
        // otherwise a box lists them.
        Assert.Equal((!hasLeft, hasLeft ? 1 : 0), (IsShown("intro"), Boxes().OfType<XemPpGoodsGet>().Count()));
    }

    [Theory]
    [InlineData("back")]
    [InlineData("minimise")]
    [InlineData("switch")]
    public void Nothing_is_drawn_behind_the_players_back(string way)
    {
        // With plenty of diamonds, nothing but the player's step can end the repetition.
        DataHandler.PlayGoods.diaFree = 5000;
        Server.Reply(UrlApi.GachaWeapon1, Drawn([Glove], diamonds: 4000));
        DrawAndPunch(1);
        Run(1);
        Find<Toggle>("tglRepeat").IsOn = true;
        Gacha.DrawAgain(1);
        Run(1);
        Press(way);
        Run(5);
        // The first draw and the one by hand; a third would have come during the last Run.
        Assert.Equal(2, Server.Count(UrlApi.GachaWeapon1));
    }

    [Fact]
    public void Known_friends_bring_soul_stones_also_when_the_wallet_holds_them_already()
    {
        var reply = Drawn([Stranger, Friend, Stranger], diamonds: 500);
        (reply.isFree, reply.playAd, reply.playCurrency!.soulStone) = (true, new cPlayAd { gachaAdsComrade = 1 }, 40);
        Server.Reply(UrlApi.GachaComradeAd1, reply);
        // The wallet already holds what the answer will say, so comparing before and after would
        // give 0. The 40 must come from the cards: 10 for the known Friend and 30 for the second
        // Stranger, as the first one is new.
        DataHandler.PlayGoods.soulStone = 40;
        Gacha.DrawFree(Friends);
        Run(1);
        Gacha.TouchDirectingGacha();
        Run(3);
        Assert.Equal(("40", 40, 1), (Find<Text>("txtSouls").Value, DataHandler.SoulStone, DataHandler.PlayAd.gachaAdsComrade));
        // A free draw can't be repeated from its result.
        Assert.False(IsShown("goAgain"));
    }

    /// <summary>The server grants the tutorial's weapon once, however often it is asked for.</summary>
    [Fact]
    public void The_tutorial_gives_its_weapon_without_diamonds()
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage, DataHandler.PlayGoods.diaFree) = (1, 2, 0);
        DataHandler.PlayData.tutorial = 11;
        var reply = Drawn([Claw]);
        reply.isFree = true;
        Server.Reply(UrlApi.TutorialGacha, reply);
        // The second round gets the same weapon again. Its count must stay at 0, as it is the same
        // gift and not another copy.
        for (var i = 0; i < 2; i++)
        {
            Gacha.Draw(Weapons, 1);
            Run(1);
            Gacha.TouchDirectingGacha();
            Run(2);
            Assert.Equal((true, 0), (DataHandler.GetWeaponHave(Claw), DataHandler.GetWeaponCount(Claw)));
            // Closes the draw screen during the tutorial, so it is opened again for the next
            // round.
            Gacha.CheckGachaLevel();
            Assert.False(MainUIManager.Instance.IsGachaOpen());
            MainUIManager.Instance.GachaOnOff(true);
        }
    }

    [Fact]
    public void Chances_are_asked_for_once_and_taken_only_complete()
    {
        var rates = dGachaRateReturn.LocalData();
        // Lacks the rates of two kinds, so it must be thrown away as a whole; the complete answer
        // is queued behind it.
        Server.Reply(UrlApi.GachaRate, new dGachaRateReturn { weaponRateLevels = rates.weaponRateLevels, costumeRateLevels = rates.costumeRateLevels });
        Server.Reply(UrlApi.GachaRate, rates);
        (DataHandler.PlayData.gachaWeaponLevel, DataHandler.PlayData.gachaWeaponExp) = (1, 250);
        DataHandler.GachaRate = null;
        Gacha.OpenHelpGachaRate(Weapons);
        Run(0.5);
        Assert.False(IsShown("chances"));

        Gacha.OpenHelpGachaRate(Weapons);
        Run(0.5);
        var chances = Find<GachaChances>("chances");
        // 250 points fill half of the bar at the player's own level. Bar and goPresent belong to
        // that level and go when another is turned to.
        Assert.Equal((0.5f, true, "63.900%"), (Way(), IsShown("goPresent"), Find<Text>("txtGrades[0]").Value));
        chances.Turn(-1);
        Assert.Equal((0f, false), (Way(), IsShown("goPresent")));
        chances.Turn(1);
        Assert.True(IsShown("goPresent"));
        Press("back");
        Gacha.OpenHelpGachaRate(Relics);
        // No time has passed since the call and the count is still 2, so these rates come from the
        // answer that was kept.
        Assert.Equal((2, "50.0%"), (Server.Count(UrlApi.GachaRate), Find<Text>("txtGroups[0]").Value));

        float Way() => chances.Object.GetAllBelow<Slider>()[0].Value;
    }

    [Fact]
    public void A_kind_opens_with_its_stage_and_its_free_draws_have_their_times()
    {
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (2, 9);
        (DataHandler.Const.gachaAreaRelic, DataHandler.Const.gachaStageRelic) = (2, 11);
        DataHandler.PlayAd = new cPlayAd { gachaAdsWeapon = 1, gachaAdsCostume = 1, gachaAdsCostumeTime = TimeUtils.DT_Now.AddMinutes(5), gachaAdsComrade = 5, gachaAdsRelic = 0 };
        Gacha.ShowCards();
        // Weapons are free; costumes have to wait five more minutes; comrades have had their free
        // draws; relics are closed, as with stage 9 cleared the player stands at 10 and not yet at
        // 11.
        Assert.Equal([(true, true), (true, false), (true, false), (false, false)], States());

        (DataHandler.PlayData.clearStage, DataHandler.PlayAd.gachaAdsCostumeTime) = (10, default);
        Run(1.2);
        // Clearing stage 10 brings the player to 11 and opens the relics, and the costumes' time
        // is over. The cards notice it by themselves, without ShowCards.
        Assert.Equal([(true, true), (true, true), (true, false), (true, true)], States());
        MainUIManager.Instance.GachaOnOff(false);
        Run(1.2);
        Assert.True(HasDot());
        DataHandler.LoadPlayAd(new cPlayAd());
        Run(0.2);
        Assert.False(HasDot());
        // New ad data takes the dot away, and OnBadge brings it back at once.
        Gacha.OnBadge();
        Assert.True(HasDot());

        static bool HasDot() => Scenes.Find("btnGacha")!.GetAllBelow<Image>().First(image => image.Object.Name.EndsWith("goBadge", StringComparison.Ordinal)).Object.ActiveInScene;

        static (bool IsOpen, bool IsFree)[] States() =>
        [
            .. from card in Scenes.Find("canvas3")!.GetAllBelow<GachaCard>()
               let isOpen = !card.Object.GetAllBelow<Text>().First(text => text.Object.Name == "txtOpens").Object.ActiveInScene
               select (isOpen, isOpen && card.Object.GetAllBelow<Button>().First(button => button.Object.Name == "btnFree").Interactable),
        ];
    }

    /// <summary>
    /// An answer as the server gives it: diamonds is the balance after the draw, not the price. The
    /// default of 500 leaves the constructor's balance unchanged.
    /// </summary>
    static dGachaReturn Drawn(int[] items, int level = 1, long diamonds = 500) => new()
    {
        result = items,
        playUser = new cPlay { gachaWeaponLevel = level, gachaComradeLevel = 1 },
        playCurrency = new cPlayGoods { diaFree = diamonds },
    };

    /// <summary>
    /// Gives the answer 0.5 to arrive, since the chest can't be punched before, and stops as the
    /// cards begin to appear. A caller that needs them all laid has to run on.
    /// </summary>
    static void DrawAndPunch(int count)
    {
        Gacha.Draw(Weapons, count);
        Run(0.5);
        Gacha.TouchDirectingGacha();
        Run(1.4, frame: 0.05f);
    }

    static void Press(string way)
    {
        // Minimising is a pause with an immediate return. Any other word switches the repetition
        // off.
        switch (way)
        {
            case "back":
                Input.PressBack();
                break;
            case "minimise":
                Engine.SetPaused(true);
                Engine.SetPaused(false);
                break;
            default:
                Find<Toggle>("tglRepeat").IsOn = false;
                break;
        }
        Run(0.3);
    }

    /// <summary>The cards that lie there, in their order.</summary>
    static List<DrawnCard> Cards() => Scenes.Find("reveal")!.GetAllBelow<DrawnCard>(withInactive: false);
}
