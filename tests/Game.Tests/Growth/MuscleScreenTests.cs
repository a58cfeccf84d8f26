/*
 * Checks training and awakening from the press on a card to the server's answer. The constructor
 * loads seven muscles and five awakenings, opens the game, then sets the opening limits, the
 * player's progress and an empty protein balance, and shows the muscle tab. Tests grant protein or
 * levels, press a card, run frames, and compare levels, protein, battle power and the requests
 * sent. Levels and protein change at the press, so several tests hold back, refuse or lose the
 * answer to see what is undone and what is kept.
 */
namespace SpiltInk.Tests;

/// <summary>Muscles and awakenings in the running game scene, against a server that the test plays. A muscle costs 10 protein, and one more with every level.</summary>
public sealed class MuscleScreenTests : GrowthScreenTest
{
    const int Biceps = IdPreset.Muscle + 1;
    const int Forearms = IdPreset.Muscle + 2;
    const int Spark = IdPreset.Awaken + 1;

    /// <summary>
    /// The position decides the muscle's id and, in the constructor, its start value and increase.
    /// A new order would change which form each numbered muscle shows.
    /// </summary>
    static readonly eEffectType[] Effects =
        [eEffectType.AtkBuff, eEffectType.BaseAtk, eEffectType.GoldBuff, eEffectType.CriticalPower, eEffectType.NormalDamage, eEffectType.BossDamage, eEffectType.DgDamage];

    public MuscleScreenTests()
    {
        DataHandler.LoadMuscle([.. Effects.Select((effect, i) => new dMuscle
        {
            id = Biceps + i, name = $"muscle{i + 1}", abilityId = effect, maxLv = 10, costValue = 10, costInc = 1,
            initValue = i is 1 or 2 or 3 ? 0 : dConst.RateMax, incValue = i == 1 ? 10 : 10000,
        })]);
        DataHandler.MusclePlay = new cMusclePlay();
        DataHandler.SetOpenMuscleReinforceBuff();
        // Each factor is the total reached, not the step: from 2 to 6 is a step of 3. Muscle
        // levels asked for are 8, 18, 28 and so on, and areas 5, 6, 7.
        DataHandler.LoadAwaken([.. new[] { 2, 6, 24, 120, 720 }.Select((factor, i) => new dAwaken
        {
            id = Spark + i, name = $"awaken{i + 1}", abilityId = eEffectType.AtkBuff, abilityValue = factor * dConst.RateMax, muscleValue = 8 + (10 * i), openArea = 5 + i,
        })]);
        OpenGame();
        (DataHandler.Const.muscleOpenArea, DataHandler.Const.awakeOpenArea, DataHandler.Const.maxStage) = (5, 5, 20);
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage, DataHandler.PlayData.area) = (4, 20, 5);
        DataHandler.PlayData.awake = IdPreset.Awaken;
        DataHandler.SetProtein(0, 0);
        MainUIManager.Instance.ReinforceOnOff(true);
        ReinforceUIManager.Instance.OpenMuscleReinforceUI();
        Run(1);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(1000)]
    public void A_tap_trains_one_level(int protein)
    {
        // A balance of exactly 10 is enough and ends at zero; with 1000 a single tap still buys no
        // more than one level.
        DataHandler.SetProtein(protein, 5);
        var power = BuffManager.Instance.GetBattlePower();
        Card(Biceps).PointClickMuscleReinforceBtn();
        // No frame has run since the press, so the battle power must rise at once, ahead of the
        // answer.
        Assert.True(BuffManager.Instance.GetBattlePower() > power);
        Run(1);
        var sent = Assert.Single(Sent<pMuscleReinData>(UrlApi.MuscleRein));
        Assert.Equal((1, 2, 10, protein - 10, 15), (sent.befLevel, sent.aftLevel, sent.proteinUsed, sent.aftProtein, sent.aftProteinUsed));
    }

    [Fact]
    public void A_hold_trains_as_far_as_the_protein_goes()
    {
        // Levels 2 and 3 cost 10 + 11 = 21, leaving 11, one short of the 12 for level 4, so the
        // hold stops there by itself.
        DataHandler.SetProtein(32, 0);
        HoldPart(Card(Biceps), "btnReinforceUpgrade", 1);
        Assert.Equal((3, 11), (DataHandler.GetMuscleReinLevel(Biceps), DataHandler.Protein));
        Input.Release();
        Run(1);
        Assert.Equal(3, Assert.Single(Sent<pMuscleReinData>(UrlApi.MuscleRein)).aftLevel);
    }

    [Fact]
    public void A_card_that_gives_way_is_back_in_its_place_however_it_was_left()
    {
        DataHandler.SetProtein(1000, 0);
        var card = Part(Card(Forearms), "rtrfMainFrame").Rect!;
        var place = card.AnchoredPosition;
        Card(Forearms).PointClickMuscleReinforceBtn();
        // Short frames catch the card while it is still pushed down; closing the screen at that
        // moment must not leave it there.
        Run(0.05, 0.01f);
        Assert.True(card.AnchoredPosition.Y < place.Y);
        MainUIManager.Instance.ReinforceOnOff(false);
        Run(1);
        Assert.Equal(place, card.AnchoredPosition);
    }

    [Fact]
    public void Refused_levels_return_their_protein_and_leave_what_came_in_meanwhile()
    {
        var answers = Server.Hold(UrlApi.MuscleRein);
        DataHandler.SetProtein(35, 7);
        var power = BuffManager.Instance.GetBattlePower();
        // Three taps cost 10 + 11 + 12 = 33 of the 35 and reach level 4 with 2 left.
        for (var click = 0; click < 3; click++)
        {
            Card(Biceps).PointClickMuscleReinforceBtn();
            Run(0.1);
        }
        Assert.Equal((4, 2), (DataHandler.GetMuscleReinLevel(Biceps), DataHandler.Protein));
        // Another 100 arrives while the answers are held, so the refund has to be added to the
        // current balance: 102 + 33 = 135.
        DataHandler.SetProtein(DataHandler.Protein + 100, DataHandler.ProteinUsed);
        answers.Refuse();
        Run(0.2);
        // A second refusal follows after some frames, and only then are level, protein, used
        // protein and battle power compared with the start.
        answers.Refuse();
        Run(0.2);
        Assert.Equal((1, 135, 7, power), (DataHandler.GetMuscleReinLevel(Biceps), DataHandler.Protein, DataHandler.ProteinUsed, BuffManager.Instance.GetBattlePower()));
    }

    [Fact]
    public void Protein_that_the_server_has_yet_to_charge_for_is_spent_on_nothing_else()
    {
        Server.Lose(UrlApi.MuscleRein);
        DataHandler.SetProtein(25, 0);
        Card(Biceps).PointClickMuscleReinforceBtn();
        Run(12);
        Assert.Equal(["error_unstablenetwork"], Messages());
        // The 15 protein left would pay the 10 for this muscle, but the first charge is
        // unconfirmed, so the press must change nothing.
        Card(Forearms).PointClickMuscleReinforceBtn();
        Assert.Equal((15, 2, 1), (DataHandler.Protein, DataHandler.GetMuscleReinLevel(Biceps), DataHandler.GetMuscleReinLevel(Forearms)));

        // Once the server confirms level 2 and the balance of 15, the same press works and leaves
        // 5.
        Server.Anew(UrlApi.MuscleRein).Reply(UrlApi.MuscleRein, new pMuscleReinReturn { playMuscle = new(Biceps, 2), playCurrency = new() { protein = 15, proteinUsed = 10 } });
        Run(1);
        Card(Forearms).PointClickMuscleReinforceBtn();
        Assert.Equal((5, 2), (DataHandler.Protein, DataHandler.GetMuscleReinLevel(Forearms)));
        // Read before another frame runs, so the last press is not among the requests yet; all
        // those sent so far concern the first muscle.
        Assert.Equal(Biceps, Assert.Single(Sent<pMuscleReinData>(UrlApi.MuscleRein).Select(levels => levels.id).Distinct()));
    }

    [Theory]
    [InlineData(1, 1, "100.0% → 101.0%")]
    [InlineData(2, 3, "+20 → +30")]
    [InlineData(3, 2, "+1.0% → +2.0%")]
    [InlineData(4, 10, "+9.0%")]
    [InlineData(6, 10, "109.0%")]
    public void Each_muscle_shows_its_value_in_its_own_form(int number, int level, string shown)
    {
        DataHandler.LevelUpMuscle(IdPreset.Muscle + number, level);
        Run(0.2);
        var card = Card(IdPreset.Muscle + number);
        // Tags are stripped so that only the visible text is compared. The value is start + (level
        // - 1) * increase: muscle 2 at level 3 shows 20 and then 30. At level 10, the highest,
        // there is no next value and the price reads END.
        Assert.Equal(shown, System.Text.RegularExpressions.Regex.Replace(Part(card, "txtReinforceNextValue").Get<Text>()!.Value, "<.*?>", ""));
        Assert.Equal(level == 10, Part(card, "txtPrice").Get<Text>()!.Value == "END");
    }

    /// <summary>The first asks for 8 muscle levels and area 5, the second for 18 and area 6.</summary>
    [Theory]
    [InlineData(0, 1, 5, 4, "goWaiting", "goLockFrame")]
    [InlineData(0, 2, 5, 4, "goAwakenBtn", "goLockFrame")]
    [InlineData(0, 10, 6, 5, "goAwakenBtn", "goWaiting")]
    [InlineData(1, 10, 5, 4, "goAwakened", "goLockFrame")]
    [InlineData(1, 10, 5, 5, "goAwakened", "goLockFrame")]
    [InlineData(1, 10, 6, 5, "goAwakened", "goWaiting")]
    [InlineData(1, 12, 6, 5, "goAwakened", "goAwakenBtn")]
    [InlineData(2, 12, 1, 6, "goAwakened", "goAwakened")]
    public void Awakenings_tell_what_they_wait_for(int reached, int biceps, int area, int clearArea, string first, string second)
    {
        DataHandler.PlayData.awake = IdPreset.Awaken + reached;
        (DataHandler.PlayData.area, DataHandler.PlayData.clearArea) = (area, clearArea);
        // The other six muscles stand at level 1, so the sum is this level plus 6: 1 gives 7 and
        // must wait, 2 gives the 8 asked for, 10 gives 16 and 12 gives 18.
        DataHandler.LevelUpMuscle(Biceps, biceps);
        ReinforceUIManager.Instance.OpenAwakenUI();
        string[] states = ["goAwakened", "goAwakenBtn", "goWaiting", "goLockFrame"];
        // Single also demands that each card shows exactly one of the four states. With area 5
        // cleared but the player still in it, the second card stays locked.
        Assert.Equal([first, second], ReinforceUIManager.Instance.AwakenCards.Take(2).Select(card => states.Single(state => Part(card, state).ActiveInScene)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_awakening_shows_its_own_factor_and_leads_back_to_the_tab(bool byKey)
    {
        Server.Reply(UrlApi.Awaken, new cPlay { awake = Spark + 1 });
        DataHandler.PlayData.awake = Spark;
        DataHandler.PlayData.area = 6;
        DataHandler.LevelUpMuscle(Biceps, 12);
        // Cleared beforehand, so the power on the result screen cannot be a value left from before
        // the awakening.
        BuffManager.Instance.biBattlePower = 0;
        ReinforceUIManager.Instance.OpenAwakenUI();
        HoldPart(ReinforceUIManager.Instance.AwakenCards[1], "goAwakenBtn", 0.05);
        Input.Release();
        Run(3);
        Assert.Equal(("1", "2"), (Find<Text>("txtBefAwakenLevel").Value, Find<Text>("txtAftAwakenLevel").Value));
        // The factor shown is the step from the one before, 6 / 2 = 3, not the total of 6.
        Assert.Equal(3, FormatString.AwakenTimes(Spark + 1));
        Assert.Equal(Global.BigIntString1(BuffManager.Instance.GetBattlePower()), Find<Text>("txtAftBattlePower").Value);

        if (byKey)
        {
            Input.PressBack();
        }
        else
        {
            Find<Overlay>("awakenResult").Leave();
        }
        Run(1);
        // Both ways out must close the result, return to the awakening tab and keep the new
        // awakening.
        Assert.Equal((false, true, Spark + 1), (IsShown("awakenResult"), IsShown("goAwakenPanel"), DataHandler.PlayData.awake));
    }

    [Fact]
    public void A_refused_awakening_changes_nothing()
    {
        Server.Refuse(UrlApi.Awaken, eErrorCode.BAD_REQUEST_VALIDATION);
        // Level 2 brings the sum to 8, so the awakening is ready and the press does reach the
        // server, which then refuses it.
        DataHandler.LevelUpMuscle(Biceps, 2);
        ReinforceUIManager.Instance.OpenAwakenUI();
        ReinforceUIManager.Instance.AwakenCards[0].PointClickAwakenOnBtn();
        Run(1);
        Assert.Equal((1, false, IdPreset.Awaken), (Server.Count(UrlApi.Awaken), IsShown("awakenResult"), DataHandler.PlayData.awake));
    }

    static OstrelMuscleUIItem Card(int muscle) => ReinforceUIManager.Instance.MuscleCards.Single(card => card.Key == muscle);
}
