/*
 * Checks the health bars over monsters and the large bar of a boss or a wave. Small bars come from
 * a pool of twenty below the pool's parent: SetHPBarValue takes or refreshes the creature's bar,
 * OffHpBar and AllResetHPBar send bars back, and Bars lists those that are active. The large bar
 * is driven by SetMonHPBarValue, and what it shows depends on the battle mode.
 */
namespace SpiltInk.Tests;

public sealed class HpBarTests : ScreenTest
{
    public HpBarTests() => Screen.Init();

    [Fact]
    public void Hits_keep_one_bar_in_sight()
    {
        var monster = MakeMonster();
        Screen.SetHPBarValue(monster, 0.8f);
        Pass(0.3f);
        var bar = Bars().Single();
        // The second hit comes 0.3 seconds after the first and must start the time in sight anew:
        // the bar stays full for 0.6 seconds more and is faded out at 0.8.
        Screen.SetHPBarValue(monster, 0.4f);
        for (var i = 0; i < 7; i++)
        {
            Assert.Equal(1, Fill(bar).Alpha, 2);
            Pass(0.1f);
        }

        Assert.Equal((bar, 0.4f), (Bars().Single(), bar.Get<Slider>()!.Value));
        Pass(0.1f);
        Assert.Equal(0, Fill(bar).Alpha, 2);
        // Faded is not given back: the object stays active, ready for the creature's next hit.
        Assert.True(bar.ActiveSelf);
    }

    [Fact]
    public void A_dead_creatures_bar_returns_once_and_serves_the_next()
    {
        // One monster more than there are bars; the last one goes without until a bar is free.
        var monsters = Enumerable.Range(0, 21).Select(_ => MakeMonster()).ToArray();
        foreach (var monster in monsters)
        {
            Screen.SetHPBarValue(monster, 0.5f);
        }
        Assert.Equal(20, Bars().Count());

        // The dead one stays hidden, as in the game: its bar asks to go every frame.
        monsters[3].Object.SetActive(false);
        Screen.OffHpBar(monsters[3]);
        Pass(0.2f);
        // The bar takes its leave slowly: still counted after 0.2 seconds, gone after 0.35.
        Assert.Equal(20, Bars().Count());
        Pass(0.15f);
        Assert.Equal(19, Bars().Count());

        Screen.SetHPBarValue(monsters[20], 0.3f);
        Pass(0.5f);
        var bar = Bars().Single(bar => bar.Get<HPBar>()!.target == monsters[20]);
        // The cast cuts off fractions, so the bar counts as visible only at a full alpha of 1.
        Assert.Equal((20, 1), (Bars().Count(), (int)Fill(bar).Alpha));
        Assert.Equal(0.3f, bar.Get<Slider>()!.Value, 3);
    }

    [Fact]
    public void A_creature_that_lives_again_at_once_gets_a_bar_of_its_own()
    {
        var monster = MakeMonster();
        Screen.SetHPBarValue(monster, 0.1f);
        Screen.OffHpBar(monster);
        Pass(0.1f);
        // The old bar is still leaving when the creature is hit again. Its end must not take the
        // new value along, nor may two bars remain.
        Screen.SetHPBarValue(monster, 0.9f);
        Pass(0.3f);

        Assert.Equal(0.9f, Bars().Single().Get<Slider>()!.Value, 3);
        // A destroyed creature never calls OffHpBar, so the bar has to notice the loss of its
        // target by itself.
        monster.Object.Destroy();
        Pass(0.05f);
        Assert.Empty(Bars());
    }

    [Fact]
    public void The_end_of_the_fever_takes_all_bars()
    {
        for (var i = 0; i < 8; i++)
        {
            Screen.SetHPBarValue(MakeMonster(), 0.5f);
        }
        Screen.AllResetHPBar();
        Pass(0.35f);

        Assert.Empty(Bars());
    }

    /// <summary>
    /// The 1000 points form four layers of 250: 100 left is layer 1 filled to 100 / 250 = 0.4. The
    /// two colours alternate, orange for layer 1 and plum for 2 and 4, and the last layer has
    /// nothing behind it.
    /// </summary>
    [Theory]
    [InlineData(1000, 4, 1, "plum", "orange")]
    [InlineData(500, 2, 1, "plum", "orange")]
    [InlineData(100, 1, 0.4f, "orange", null)]
    [InlineData(0, 0, 0, null, null)]
    public void A_great_target_loses_layer_after_layer(float left, int layers, float share, string? front, string? back)
    {
        var bar = Scenes.Current!.Roots.Select(root => root.GetBelow<BossHpBar>()).First(found => found != null)!;
        bar.hpBarColors = [Picture("orange"), Picture("plum")];
        bar.Init(1000);
        SetMode(BattleType.DiaDg);
        Screen.SetMonHPBarValue(left);

        var (next, now) = (Part<Image>("imgNextHpbar", bar), Part<Image>("imgCurHpbar", bar));
        Assert.Equal((front, back, $"x{layers}"), (now.Sprite?.Address, next.Sprite?.Address, Part<Text>("txtLayers", bar).Value));
        Assert.Equal((share, back == null ? 0 : 1), (now.FillAmount, next.Alpha));
        // Only asks that a total of zero or infinity throws nothing.
        Assert.All([0, float.PositiveInfinity], odd => bar.Init(odd));
    }

    /// <summary>
    /// A boss battle shows the share itself. In the equipment dungeon the counts set below take
    /// part: with a share of 0 the bar stands at 3 / 5 = 0.6.
    /// </summary>
    [Theory]
    [InlineData(BattleType.BossStage, 0.5f, 0.5f)]
    [InlineData(BattleType.EquipDg, 0.5f, 0.5f)]
    [InlineData(BattleType.EquipDg, 0, 0.6f)]
    public void The_great_bar_shows_a_boss_or_what_is_left_of_a_wave(BattleType mode, float share, float shown)
    {
        SetMode(mode);
        (BattleHandler.Instance.iBattleCount, BattleHandler.Instance.iBattleCountTotal) = (3, 5);
        Screen.SetMonHPBarValue(share);
        Pass(0.1f);

        Assert.Equal(shown, Part<Dictionary<BattleType, BattleBar>>("bars")[BattleType.BossStage].HitPoints!.Value, 3);
    }

    static Creature MakeMonster()
    {
        var monster = new SceneObject("monster").Add<Creature>();
        monster.skeleton = monster.Object.Add<Skeleton>();
        return monster;
    }

    /// <summary>
    /// The pool's parent also holds the floating texts, so bars are told apart by their HPBar
    /// component.
    /// </summary>
    static IEnumerable<SceneObject> Bars() =>
        Part<SceneObject>("goObjectPoolParent", Main).Children.Where(thing => thing.ActiveSelf && thing.Get<HPBar>() != null);

    static Image Fill(SceneObject bar) => bar.Get<Slider>()!.FillImage!;
}
