/*
 * Plays the training screen by pressing its cards and compares what the game changes at once, what
 * reaches the test's server, and what is left after an answer or a refusal. The constructor loads
 * three skills, opens the game, takes the gold away and turns the screen on, so a test that trains
 * sets its own gold first. Replies are set before Run lets the time pass in which requests travel.
 * Card, Part and IsShown look the widgets up anew at each call, and Hold presses a button and
 * leaves it pressed.
 */
namespace SpiltInk.Tests;

/// <summary>The training screen in the running game scene, against a server that the test plays.</summary>
public sealed class ReinforcementTests : GrowthScreenTest
{
    const int Attack = IdPreset.Skill_CharAtk;
    const int Power = IdPreset.Skill_Skill1Atk;
    const int Chance = IdPreset.Skill_Skill1Rate;

    public ReinforcementTests()
    {
        // Power asks for Attack at level 3, Chance for that and for Power at level 2. The tests on
        // opening set just these levels.
        DataHandler.LoadSkill([
            new dSkill { id = Attack, name = "attack", maxLv = 40 },
            new dSkill { id = Power, name = "power", maxLv = 9, costValue1 = 100, incCost1Per = dConst.RateMax, openSkill1 = Attack, openSkillLv1 = 3 },
            new dSkill { id = Chance, name = "chance", maxLv = 9, costValue1 = 100, incCost1Per = dConst.RateMax, isProb = true, openSkill1 = Attack, openSkillLv1 = 3, openSkill2 = Power, openSkillLv2 = 2 },
        ]);
        // A level's row holds the price for leaving it: 1 to 2 costs 10, 2 to 3 costs 20, 3 to 4
        // costs 30. The sums of gold in the tests rest on this.
        DataHandler.CharAttacks = [.. Enumerable.Range(1, 40).Select(level => new dCharAttack { attack = 10 * level, costValue1 = 10 * level })];
        OpenGame();
        (DataHandler.PlayGoods.gold, DataHandler.PlayGoods.goldUsed) = (0, 0);
        MainUIManager.Instance.ReinforceOnOff(true);
        Run(1);
    }

    /// <summary>
    /// Looked up at each use and not kept, because the list is no longer found once the muscle or
    /// awakening screen has opened.
    /// </summary>
    static RecycledList Cards => Find<RecycledList>("recycleReinListViewController");

    [Fact]
    public void All_levels_of_a_hold_are_paid_at_once_and_confirmed_by_one_request()
    {
        Server.Reply(UrlApi.SkillRein, new pSkillReinReturn { id = Attack, level = 4, peerage = DataHandler.PlayData.peerage, peerageExp = 3, playCurrency = new() { protein = 5, gold = 999 } });
        // 67 gold pays 10 + 20 + 30 = 60 for levels 2 to 4. The 7 left can't pay the next 40, so
        // the levels stop there although the button stays down.
        DataHandler.SetGold(67, 0);
        Hold(Attack, 1);
        // Level and gold have changed while the button is still down. The one request covers the
        // whole way from 1 to 4.
        Assert.Equal((4, 7, 60), (DataHandler.GetReinLevel(Attack), DataHandler.Gold, DataHandler.GoldUsed));
        Input.Release();
        Run(1);

        var sent = Assert.Single(Sent<pSkillReinData>(UrlApi.SkillRein));
        Assert.Equal((1, 4, 60, 67, 7), (sent.befLevel, sent.aftLevel, sent.goldUsed, sent.befGold, sent.aftGold));
        // Protein and peerageExp come from the reply, but its 999 gold does not replace the 7 that
        // the game has reckoned itself.
        Assert.Equal((4, 7, 5, 3), (DataHandler.GetReinLevel(Attack), DataHandler.Gold, DataHandler.Protein, DataHandler.PlayData.peerageExp));
    }

    [Fact]
    public void A_refused_hold_returns_what_it_cost_and_leaves_what_was_earned_meanwhile()
    {
        Server.Refuse(UrlApi.SkillRein, eErrorCode.NOT_MATCHED_USERDATA);
        // 35 gold pays two levels (10 + 20) and leaves 5. With the 500 earned later that is 505,
        // and the refusal gives back 30, which makes 535. Putting the old 35 back instead would
        // lose the 500.
        DataHandler.SetGold(35, 100);
        // The power is reckoned from the untrained level first, as this is the value to which the
        // refusal has to bring it back.
        BuffManager.Instance.CalcCurSkillExpectValue();
        var power = BuffManager.Instance.GetBattlePower();
        Hold(Attack, 0.1);
        Assert.True(BuffManager.Instance.GetBattlePower() > power);
        Run(0.3);
        Input.Release();
        Engine.Step(0.1f);
        DataHandler.AddGold(eGoodsGet.None, 500);
        Run(1);
        Assert.Equal((1, 535, 100), (DataHandler.GetReinLevel(Attack), DataHandler.Gold, DataHandler.GoldUsed));
        Assert.Equal(power, BuffManager.Instance.GetBattlePower());
    }

    /// <summary>Three cards are in sight together; the first two are open.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 3)]
    [InlineData(5, 5)]
    public void The_list_begins_with_a_skill_that_can_be_opened_unless_the_first_cards_show_it(int open, int first)
    {
        // Attack stands at level 1, so of the skills not yet owned just the one at index open,
        // which asks for level 1, can be opened. The others ask for level 5.
        DataHandler.LoadSkill([.. Enumerable.Range(0, 9).Select(i => new dSkill { id = Attack + i, name = "skill", maxLv = 9, costValue1 = 100, openSkill1 = Attack, openSkillLv1 = i == open ? 1 : 5 })]);
        DataHandler.LoadSkillPlay([.. Enumerable.Range(0, 9).Select(i => new cSkillPlaySub(Attack + i, have: i < 2, level: 1))]);
        // Both tables have changed since the screen came up, so the list is reloaded before the
        // training is opened anew.
        Cards.Reload();
        ReinforceUIManager.Instance.OpenTraining();
        Run(0.1);
        // Index 2 is among the first three cards, so the list stays at 0. Indexes 3 and 5 are out
        // of sight from there, so the list has to begin with them.
        Assert.Equal(first, Cards.Cells.Min(card => card.DataIndex));
    }

    [Fact]
    public void A_power_tells_that_it_waits_for_its_chance()
    {
        (DataHandler.GetSkillPlay(Attack)!.level, DataHandler.GetSkillPlay(Power)!.level) = (3, 2);
        // The levels already allow both skills. The hint is hidden while Power is locked, shown
        // between the two unlocks, and gone when Chance is open too.
        Assert.False(IsShown(Power, "goNoChance"));
        Card(Power).UnlockFrame();
        Assert.True(IsShown(Power, "goNoChance"));
        Card(Chance).UnlockFrame();
        Assert.False(IsShown(Power, "goNoChance"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Training_for_gold_goes_on_without_an_answer_and_reaches_the_server_in_its_order(bool isAccepted)
    {
        // The last reply set is given again and again, so repeated tries are lost as well until
        // Anew.
        Server.Lose(UrlApi.SkillRein);
        DataHandler.SetGold(1000, 100);
        Card(Attack).PointClickReinforceBtn();
        // After twelve seconds without an answer a box is up. The test says yes to it and goes on
        // clicking.
        Run(12);
        Boxes()[0].BtnYesPressed();
        // These two clicks cost 20 + 30 on top of the 10 already spent: 60 in all, so 940 are left
        // and 160 are used.
        Card(Attack).PointClickReinforceBtn();
        Card(Attack).PointClickReinforceBtn();
        Run(1);
        Assert.Equal((4, 940, 160), (DataHandler.GetReinLevel(Attack), DataHandler.Gold, DataHandler.GoldUsed));

        // Drops the lost tries, so that the list compared below holds just what goes out once the
        // server answers.
        Server.Requests.Clear();
        Server.Anew(UrlApi.SkillRein);
        if (isAccepted)
        {
            Server.Reply(UrlApi.SkillRein, new pSkillReinReturn { id = Attack, level = 2 });
            Server.Reply(UrlApi.SkillRein, new pSkillReinReturn { id = Attack, level = 4 });
        }
        else
        {
            Server.Refuse(UrlApi.SkillRein, eErrorCode.NOT_MATCHED_USERDATA);
        }
        Run(6);
        // The second request begins at level 2, where the first one ends, and joins both later
        // clicks: 20 + 30 = 50. When both are refused, 940 + 10 + 50 makes the 1000 from the
        // start.
        Assert.Equal([(1, 2, 10), (2, 4, 50)], Sent<pSkillReinData>(UrlApi.SkillRein).Select(sent => (sent.befLevel, sent.aftLevel, (int)sent.goldUsed)));
        Assert.Equal(isAccepted ? (4, 940, 160) : (1, 1000, 100), (DataHandler.GetReinLevel(Attack), DataHandler.Gold, DataHandler.GoldUsed));
    }

    [Fact]
    public void A_hold_that_builds_on_refused_levels_is_returned_after_them()
    {
        Server.Lose(UrlApi.SkillRein);
        DataHandler.SetGold(100000, 0);
        Card(Attack).PointClickReinforceBtn();
        Run(12);
        // This hold begins at level 2, which the server hasn't confirmed, and is still going on
        // when the first request is refused.
        Card(Attack).PointDownReinforceBtn();
        Run(0.5);
        Server.Anew(UrlApi.SkillRein).Refuse(UrlApi.SkillRein, eErrorCode.NOT_MATCHED_USERDATA);
        Run(6);
        Card(Attack).PointUpReinforceBtn();
        Run(1);
        // Neither the 10 of the click nor what the hold has paid stays spent, and the level falls
        // back to 1, not to the 2 on which the hold was built.
        Assert.Equal((1, 100000, 0), (DataHandler.GetReinLevel(Attack), DataHandler.Gold, DataHandler.GoldUsed));
    }

    [Fact]
    public void Nobody_is_logged_out_whose_levels_the_server_may_not_have()
    {
        Server.Lose(UrlApi.SkillRein);
        DataHandler.SetGold(35, 100);
        Card(Attack).PointClickReinforceBtn();
        Run(1);
        // The request for level 2 was lost, so the automatic logout must not go through: no logout
        // request is sent, and the level is kept.
        SingleManager.Instance.LogoutAuto();
        Run(2);
        Assert.Equal((0, 2), (Server.Count(PlatformApi.Logout), DataHandler.GetReinLevel(Attack)));
    }

    [Fact]
    public void A_window_that_goes_away_during_a_hold_ends_it()
    {
        DataHandler.SetGold(10000, 0);
        Hold(Attack, 0.25);
        // The button is not released here, so the pause has to end the hold. In 0.25 seconds it
        // has gained two levels, 1 to 3, and one request carries both.
        Engine.SetPaused(true);
        Run(2);
        Assert.Equal(3, Assert.Single(Sent<pSkillReinData>(UrlApi.SkillRein)).aftLevel);
    }

    [Fact]
    public void A_screen_closed_during_a_hold_sends_it_once_and_works_when_it_is_opened_again()
    {
        Server.Reply(UrlApi.SkillRein, new pSkillReinReturn { id = Attack, level = 3, peerage = DataHandler.PlayData.peerage });
        DataHandler.SetGold(10000, 0);
        Hold(Attack, 0.25);
        // Back closes the screen with the button still down. The release two seconds later must
        // not send the same hold a second time.
        Input.PressBack();
        Run(2);
        Input.Release();
        Run(1);
        Assert.False(MainUIManager.Instance.IsReinforceOpen());
        Assert.Equal(3, Assert.Single(Sent<pSkillReinData>(UrlApi.SkillRein)).aftLevel);

        MainUIManager.Instance.ReinforceOnOff(true);
        Run(1);
        // A hold that was cut off must not leave the list stuck.
        Assert.True(Cards.Draggable);
        Hold(Attack, 0.1);
        Input.Release();
        Run(1);
        // The new hold goes on from level 3 and sends its one level in a request of its own.
        Assert.Equal([3, 4], Sent<pSkillReinData>(UrlApi.SkillRein).Select(sent => sent.aftLevel));
    }

    [Theory]
    [InlineData(2, 1, false, false)]
    [InlineData(3, 1, true, false)]
    [InlineData(2, 2, false, false)]
    [InlineData(3, 2, true, true)]
    public void A_skill_can_be_opened_when_all_it_asks_for_is_reached(int attack, int power, bool opensPower, bool opensChance)
    {
        (DataHandler.GetSkillPlay(Attack)!.level, DataHandler.GetSkillPlay(Power)!.level) = (attack, power);
        // The levels were written straight into the data, so the cards are told to look again.
        Cards.Refresh();
        // In the row (3, 2) both buttons show at once: Chance asks for the level of Power, not for
        // Power to have been opened.
        Assert.Equal((opensPower, opensChance), (IsShown(Power, "btnUnlock"), IsShown(Chance, "btnUnlock")));
        Assert.Equal((!opensPower, !opensChance), (IsShown(Power, "txtUnlock"), IsShown(Chance, "txtUnlock")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_opened_skill_stays_open_unless_the_server_refuses(bool isAccepted)
    {
        if (!isAccepted)
        {
            Server.Refuse(UrlApi.SkillOpen, eErrorCode.NOT_MATCHED_USERDATA);
        }
        DataHandler.GetSkillPlay(Attack)!.level = 3;
        Card(Power).UnlockFrame();
        // The second press comes before any answer. The skill already counts as open by then, and
        // a single request may go out.
        Card(Power).UnlockFrame();
        Assert.True(DataHandler.GetSkillUnlock(Power));
        Run(1);
        Assert.Equal(Power, Assert.Single(Sent<pSkillOpenData>(UrlApi.SkillOpen)).skillId);
        Assert.Equal(isAccepted, DataHandler.GetSkillUnlock(Power));
        // A refusal locks the skill in the data and also puts the frame back on its card.
        Assert.Equal(!isAccepted, IsShown(Power, "goLockFrame"));
    }

    [Fact]
    public void Nothing_is_trained_beyond_the_highest_level_or_without_gold()
    {
        // The first click meets the 0 gold left by the constructor, the second one plenty of gold
        // but level 40, which is Attack's maxLv.
        Card(Attack).PointClickReinforceBtn();
        DataHandler.SetGold(100000, 0);
        DataHandler.GetSkillPlay(Attack)!.level = 40;
        Card(Attack).PointClickReinforceBtn();
        Run(0.5);
        Assert.Equal((0, 100000), (Server.Count(UrlApi.SkillRein), DataHandler.Gold));
    }

    [Theory]
    [InlineData(19, "rein_muscleawakelock")]
    [InlineData(20, null)]
    public void Muscles_and_awakening_wait_for_their_area(int clearStage, string? message)
    {
        (DataHandler.Const.muscleOpenArea, DataHandler.Const.awakeOpenArea, DataHandler.Const.maxStage) = (5, 5, 20);
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (4, clearStage);
        // An area has 20 stages here. With stage 20 cleared, area 4 is done and area 5, which both
        // screens ask for, is reached; with 19 one stage is missing.
        foreach (var open in new[] { ReinforceUIManager.Instance.OpenMuscleReinforceUI, ReinforceUIManager.Instance.OpenAwakenUI })
        {
            open();
            Assert.Equal(message, Messages().LastOrDefault());
            // A screen that is refused leaves the training list in the scene, and one that opens
            // takes it away.
            Assert.Equal(message != null, Scenes.Find("recycleReinListViewController") != null);
        }
    }

    [Fact]
    public void The_badge_tells_of_levels_that_can_be_paid_and_of_each_new_skill_once()
    {
        var screen = ReinforceUIManager.Instance;
        MainUIManager.Instance.ReinforceOnOff(false);
        screen.CheckSkillUp();
        Assert.False(IsBadgeShown());
        DataHandler.PlayGoods.gold = 10;
        screen.CheckSkillRein();
        Assert.True(IsBadgeShown());
        screen.OffBadge();
        // 12 gold brings nothing new after 10, so the badge stays off once it was put out. 20
        // lights it again.
        DataHandler.PlayGoods.gold = 12;
        screen.CheckSkillRein();
        Assert.False(IsBadgeShown());
        DataHandler.PlayGoods.gold = 20;
        screen.CheckSkillRein();
        Assert.True(IsBadgeShown());
        screen.OffBadge();
        // Falling below the price of 10 starts the telling afresh: at 10 the badge comes back,
        // although it had already been shown for 10 and for 20.
        DataHandler.PlayGoods.gold = 9;
        screen.CheckSkillRein();
        Assert.False(IsBadgeShown());
        DataHandler.PlayGoods.gold = 10;
        screen.CheckSkillRein();
        Assert.True(IsBadgeShown());
        DataHandler.PlayGoods.gold = 9;

        DataHandler.GetSkillPlay(Attack)!.level = 3;
        screen.CheckSkillUp();
        Assert.True(IsBadgeShown());
        // Power can be opened since Attack reached level 3. Once the badge is put out, a second
        // check must not light it for the same skill.
        screen.OffBadge();
        screen.CheckSkillUp();
        Assert.False(IsBadgeShown());
    }

    /// <summary>
    /// Reads the badge's own switch, so the result doesn't depend on whether the things above it
    /// are shown.
    /// </summary>
    static bool IsBadgeShown() => Scenes.Current!.Roots.SelectMany(Below).First(thing => thing.Name == "ReinforceUIManager.goBadge").ActiveSelf;

    /// <summary>
    /// Fails unless exactly one cell carries the skill, so the card has to be among the list's
    /// cells at that moment.
    /// </summary>
    static OstrelReinforceItem Card(int skill) => Cards.Cells.Cast<OstrelReinforceItem>().Single(card => card.Key == skill);

    static SceneObject Part(int skill, string name) => Part(Card(skill), name);

    static bool IsShown(int skill, string name) => Part(skill, name).ActiveInScene;

    /// <summary>Holds a card's button, after the frame in which it follows the gold.</summary>
    static void Hold(int skill, double seconds)
    {
        // The button is still pressed on return. The caller ends the hold with Input.Release, or
        // tests what else ends it, such as a pause or the back key.
        Engine.Step(0.01f);
        Input.Press(Part(skill, "btnReinforceUpgrade"));
        Run(seconds, 0.01f);
    }
}
