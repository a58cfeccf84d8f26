/*
 * Checks the texts that float up over a battle: damage numbers, gold and buffs. Each test asks
 * Screen for a text, moves the clock with Pass and reads what is active below the pool's parent
 * through Shown. A text that has run its course is inactive there, so it drops out of Shown and
 * can be handed out again. The constructor calls Screen.Init before any text is asked for.
 */
namespace SpiltInk.Tests;

public sealed class FloatingTextTests : ScreenTest
{
    static readonly Vector3 bone = new(4, 18, 0);

    public FloatingTextTests() => Screen.Init();

    [Theory]
    [InlineData(false, 2, 1)]
    [InlineData(true, 2.7f, 1.5f)]
    public void A_number_pops_rises_fades_and_comes_back(bool isCritical, float pop, float size)
    {
        Screen.GetDamageText(500, isCritical, bone, 0, -1);
        var number = Shown("prefabDamageText").Single();
        var start = number.Rect!.AnchoredPosition;
        // The place across varies within about fifty units to either side, so a range is checked,
        // and the climb is measured from the start that was really taken.
        Assert.InRange(start.X, 302 - 49, 303 + 51);

        Pass(0.05f);
        // The pop peaks after 0.05 seconds, at 2 or 2.7, and has settled to 1 or 1.5 at 0.1.
        Assert.Equal(pop, number.LocalScale.X, 3);
        Pass(0.05f);
        Assert.Equal(size, number.LocalScale.X, 3);
        Pass(0.1f);
        Assert.Equal(start.Y + 45, number.Rect.AnchoredPosition.Y, 1);
        Pass(0.35f);
        // At 0.55 seconds the number is partly faded, and at 0.6 it is inactive.
        Assert.InRange(number.Get<Text>()!.Alpha, 0.01f, 0.9f);
        Pass(0.05f);
        Assert.False(number.ActiveSelf);

        // The next hit may take the same text, and finds it whole.
        Screen.GetDamageText(7, false, bone, 0, -1);
        // Comparing the object itself proves the reuse; the alpha must be back at 1 although the
        // last flight ended faded.
        Assert.Equal((number, 1, "7"), (Shown("prefabDamageText").Single(), number.Get<Text>()!.Alpha, number.Get<Text>()!.Value));
        Pass(0.1f);
        Assert.Equal(1, number.LocalScale.X, 3);
    }

    /// <summary>
    /// No hit here is critical, so the exclamation mark comes from the source: only skill 0 with
    /// comrade -1 gives the bare "5".
    /// </summary>
    [Theory]
    [InlineData(0, -1, "NormalDamage", "5")]
    [InlineData(1, 0, "ComradeDamage", "5!")]
    [InlineData(IdPreset.Skill_Skill1, 0, "Skill1Damage", "5!")]
    [InlineData(IdPreset.Skill_Skill5, -1, "Skill5Damage", "5!")]
    public void Each_source_has_its_lettering(int skill, int comrade, string lettering, string words)
    {
        LocalizationText.SetLanguage("EN");
        Screen.GetDamageText(5, false, bone, skill, comrade);

        var text = Shown("prefabDamageText").Single().Get<Text>()!;
        var sample = Part<Text>(lettering);
        Assert.Equal((words, sample.LowerColor, sample.OutlineColor, sample.Size), (text.Value, text.LowerColor, text.OutlineColor, text.Size));
    }

    [Fact]
    public void Nothing_floats_when_all_texts_are_out_or_the_player_wants_none()
    {
        // Five more than the pool gives out: the surplus calls must pass without a text and
        // without an exception.
        for (var i = 0; i < 105; i++)
        {
            Screen.GetDamageText(5, false, bone - new Vector3(i * 5, 0, 0), 0, -1);
        }
        Assert.Equal(100, Shown("prefabDamageText").Count());
        // Longer than the 0.6 seconds a number lives, so the empty lists below are due to the two
        // settings and not to a full pool.
        Pass(0.7f);

        Screen.SetDamageTextShow(false);
        Screen.GetDamageText(5, false, bone, 0, -1);
        Storage.Saves.Set(Global.SAVE_LowSystemMode, true);
        Screen.GetGoldText(5);
        Assert.Empty(Shown("prefabDamageText").Concat(Shown("prefabGetGoldText")));

        Storage.Saves.Set(Global.SAVE_LowSystemMode, false);
        Screen.GetGoldText(5);
        Screen.GetBuffText(eEffectType.AtkBuff);
        // Gold and buff texts live longer than damage: still there at 0.85 seconds, gone at 1.25.
        Pass(0.85f);
        Assert.Equal(("+5", LocalizationText.GetText("buff_atkup")), (Shown("prefabGetGoldText").Single().Get<Text>()!.Value, Shown("prefabBuffText").Single().Get<Text>()!.Value));
        Pass(0.4f);
        Assert.Empty(Shown("prefabGetGoldText").Concat(Shown("prefabBuffText")));
    }

    [Fact]
    public void The_numbers_of_a_crowd_can_be_read()
    {
        const int Blows = 100;
        var (seen, criticals) = (0, 0);
        for (var blow = 0; blow < Blows; blow++)
        {
            for (var monster = 0; monster < 9; monster++)
            {
                // Nine monsters stand in a grid of three by three, x by remainder and y by whole
                // division: monster 5 is at (4, 1). One of them takes a critical hit in each blow,
                // in turn.
                Screen.GetDamageText(51800000000, monster == blow % 9, bone + new Vector3(monster % 3 * 2, monster / 3, 0), 1, 0);
            }
            Pass(0.12f);
            var numbers = Shown("prefabDamageText").Select(number => number.Get<Text>()!).ToList();
            seen += numbers.Count;
            // After 0.12 seconds the pop is over, so only a critical number, settled at 1.5, is
            // larger than 1.4.
            criticals += numbers.Count(number => number.Object.LocalScale.X > 1.4f);
            foreach (var (one, other) in numbers.SelectMany((one, i) => numbers.Skip(i + 1).Select(other => (one, other))))
            {
                // The distance is counted in sizes of the text: 1 across means side by side, while
                // in height 0.6 is enough, so lines may overlap a little.
                var apart = Vector2.Abs(one.Object.Rect!.AnchoredPosition - other.Object.Rect!.AnchoredPosition) / one.ShownExtent;
                Assert.True(apart.X >= 1 || apart.Y > 0.6f, $"{apart}");
            }
        }
        // Whole division: 650 numbers seen in 100 blows count as 6. The lower limit keeps the test
        // from passing because hardly anything is shown.
        Assert.InRange(seen / Blows, 6, 20);
        Assert.InRange(criticals / Blows, 1, 6);
    }

    [Fact]
    public void A_steady_battle_costs_no_memory()
    {
        var monster = new SceneObject("monster").Add<Creature>();
        monster.skeleton = new SceneObject("body").Add<Skeleton>();
        Assert.Equal(0, GarbageOf(Fight));

        void Fight()
        {
            // Six simulated seconds, many times a number's life, so texts are given back and taken
            // again while the garbage is measured.
            for (var i = 0; i < 200; i++)
            {
                Screen.GetDamageText(1234567 + i % 5, i % 3 == 0, bone, 0, -1);
                Screen.GetDamageText(7654321, false, bone, IdPreset.Skill_Skill2, 0);
                Screen.SetHPBarValue(monster, i % 10 / 10f);
                Screen.GetGoldText(50000);
                Engine.Step(0.03f);
            }
        }
    }

    /// <summary>
    /// The query is lazy and looks at the pool anew each time it is run through; it relies on
    /// pooled copies bearing the template's name.
    /// </summary>
    static IEnumerable<SceneObject> Shown(string template) =>
        Part<SceneObject>("goObjectPoolParent", Main).Children.Where(text => text.ActiveSelf && text.Name == template);
}
