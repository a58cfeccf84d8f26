/*
 * Checks the pools that lend the floating texts and health bars of a battle. The constructor
 * builds a canvas with one template for each of the four kinds and registers them by child index,
 * so the order in the markup must match the calls. The pools are static, and Dispose empties them
 * for the next test.
 */
namespace SpiltInk.Tests;

public sealed class BattleTextTests : KitTest
{
    public BattleTextTests()
    {
        var canvas = Make<Canvas>("<damageText/><buffText/><goldText/><hpBar/>").Object;
        UIPoolFactory.InitPool(canvas);
        UIPoolFactory.SetDamageTextPoolList(canvas.Child(0));
        UIPoolFactory.SetBuffTextPoolList(canvas.Child(1));
        UIPoolFactory.SetGetGoldTextPoolList(canvas.Child(2));
        UIPoolFactory.SetHPBarPoolList(canvas.Child(3));
    }

    public override void Dispose()
    {
        UIPoolFactory.ResetAll();
        base.Dispose();
    }

    [Fact]
    public void EachPoolLendsWhatItHasAndNoMore()
    {
        Assert.Equal(100, Count(() => UIPoolFactory.PlayDamageTextUI(5, false, 0)));
        Assert.Equal(20, Count(UIPoolFactory.PlayHPBarUI));
        Assert.Equal(10, Count(() => UIPoolFactory.PlayBuffTextUI(eEffectType.GoldBuff)));
        var coins = Enumerable.Range(0, 11).Select(_ => UIPoolFactory.PlayGetGoldTextUI(5)).ToArray();
        // Gold texts come out of the pool already in use, so the eleventh of ten is null without
        // any SetActive here. Switching one off gives it back, and it is the next to be lent.
        Assert.Null(coins[10]);
        coins[7]!.SetActive(false);
        Assert.Same(coins[7], UIPoolFactory.PlayGetGoldTextUI(5));
    }

    [Fact]
    public void TextsSayWhatHappened()
    {
        var damage = UIPoolFactory.PlayDamageTextUI(1234567, true, 0)!;
        // A damage text is lent switched off, and its amount is shortened: 1234567 reads 1.2B.
        Assert.Equal((false, "1.2B"), (damage.ActiveSelf, damage.Get<Text>()!.Value));
        Assert.Equal(FormatString.Text("battle_skill", "1.2B"), UIPoolFactory.PlayDamageTextUI(1234567, false, 4)!.Get<Text>()!.Value);
        Assert.Equal("+500", UIPoolFactory.PlayGetGoldTextUI(500)!.Get<Text>()!.Value);

        var buff = UIPoolFactory.PlayBuffTextUI(eEffectType.AtkBuff)!;
        Assert.Equal(LocalizationText.GetText("buff_atkup"), buff.Get<Text>()!.Value);
        buff.LocalScale = Vector3.One;
        buff.SetActive(false);
        // The pool does not wipe what it lends again: CriticalRate sets no text here, so the old
        // words and the changed scale remain.
        Assert.Same(buff, UIPoolFactory.PlayBuffTextUI(eEffectType.CriticalRate));
        Assert.Equal((Vector3.One, LocalizationText.GetText("buff_atkup")), (buff.LocalScale, buff.Get<Text>()!.Value));

        var bar = UIPoolFactory.PlayHPBarUI()!;
        Assert.Equal(1, bar.Get<Slider>()!.Value);
        // A new bar is full but invisible, as its images start with an alpha of 0.
        Assert.All(bar.GetAllBelow<Image>(), part => Assert.Equal(0, part.Alpha));
    }

    /// <summary>
    /// Takes from a pool until it yields null. What is taken has to be switched on, or the pool
    /// would lend the same object again and the loop would not end.
    /// </summary>
    static int Count(Func<SceneObject?> take)
    {
        var count = 0;
        while (take() is { } taken)
        {
            taken.SetActive(true);
            count++;
        }
        return count;
    }
}
