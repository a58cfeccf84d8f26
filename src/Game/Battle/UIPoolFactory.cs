namespace SpiltInk;

/// <summary>
/// The pools of what floats over the battle: damage, gold and buff texts, and hit-point bars. All are made when the
/// battle is set up; a text or bar gives itself back by being switched off.
/// </summary>
public static class UIPoolFactory
{
    const int DamageTexts = 100;
    const int HpBars = 20;
    const int BuffTexts = 10;
    const int GoldTexts = 10;
    const int MostAmounts = 500;

    /// <summary>Texts that pop begin this small.</summary>
    static readonly Vector3 PopScale = new(0.2f);

    /// <summary>Amounts as they were written lately: a steady battle brings the same ones again and again.</summary>
    static readonly Dictionary<(BigInteger Amount, string Form), string> amounts = [];

    static ObjectPool<Text> damageTextObjectPool = new();
    static ObjectPool<SceneObject> hpBarObjectPool = new();
    static ObjectPool<Text> buffTextObjectPool = new();
    static ObjectPool<Text> getGoldTextObjectPool = new();

    public static void InitPool(SceneObject parent)
    {
        damageTextObjectPool.InitPoolGetParent(parent);
        hpBarObjectPool.InitPoolGetParent(parent);
        buffTextObjectPool.InitPoolGetParent(parent);
        getGoldTextObjectPool.InitPoolGetParent(parent);
    }

    public static void SetDamageTextPoolList(SceneObject template) => Fill(damageTextObjectPool, template, DamageTexts);

    public static void SetHPBarPoolList(SceneObject template) => Fill(hpBarObjectPool, template, HpBars);

    public static void SetBuffTextPoolList(SceneObject template) => Fill(buffTextObjectPool, template, BuffTexts);

    public static void SetGetGoldTextPoolList(SceneObject template) => Fill(getGoldTextObjectPool, template, GoldTexts);

    public static void ResetAll()
    {
        damageTextObjectPool = new();
        hpBarObjectPool = new();
        buffTextObjectPool = new();
        getGoldTextObjectPool = new();
    }

    /// <summary>A damage text, still switched off; none when all are in use, as for all of these.</summary>
    public static SceneObject? PlayDamageTextUI(BigInteger damage, bool bcritical, int skillnum)
    {
        var thing = Pop(damageTextObjectPool);
        if (thing?.Get<Text>() is { } text)
        {
            text.Value = Write(damage, skillnum == 0 ? "{0}" : LocalizationText.GetText("battle_skill"));
            text.Color = Color.White;
        }
        return thing;
    }

    public static SceneObject? PlayGetGoldTextUI(BigInteger gold)
    {
        var thing = Pop(getGoldTextObjectPool);
        if (thing?.Get<Text>() is { } text)
        {
            text.Value = Write(gold, "+{0}");
            text.Color = Color.White;
            thing.Child(0).Get<Image>()!.Color = Color.White;
            Show(thing, PopScale);
        }
        return thing;
    }

    /// <summary>A full bar that can't be seen yet; the battle screen fades it in.</summary>
    public static SceneObject? PlayHPBarUI()
    {
        var thing = Pop(hpBarObjectPool);
        if (thing?.Get<Slider>() is { } bar)
        {
            bar.FillImage!.Color = Color.White.WithAlpha(0);
            thing.Child(0).Get<Image>()!.Color = Color.Black.WithAlpha(0);
            bar.Value = 1;
            Show(thing, Vector3.One);
        }
        return thing;
    }

    public static SceneObject? PlayBuffTextUI(eEffectType buffType)
    {
        var thing = Pop(buffTextObjectPool);
        if (thing?.Get<Text>() is not { } text)
        {
            return null;
        }
        var words = buffType switch
        {
            eEffectType.BossDamage => FormatString.Text("muscle_info6", ""),
            eEffectType.GoldBuff => LocalizationText.GetText("buff_goldup"),
            eEffectType.AtkBuff => LocalizationText.GetText("buff_atkup"),
            _ => null,
        };
        if (words != null)
        {
            text.Value = words;
            text.Color = Color.White;
            thing.LocalScale = PopScale;
        }
        thing.SetActive(true);
        return thing;
    }

    static string Write(BigInteger amount, string form)
    {
        if (!amounts.TryGetValue((amount, form), out var text))
        {
            if (amounts.Count >= MostAmounts)
            {
                amounts.Clear();
            }
            amounts[(amount, form)] = text = FormatString.Fill(form, Global.BigIntString1(amount));
        }
        return text;
    }

    static void Fill<T>(ObjectPool<T> pool, SceneObject template, int count)
        where T : notnull
    {
        for (var i = 0; i < count; i++)
        {
            pool.PoolReady(template);
        }
    }

    static SceneObject? Pop<T>(ObjectPool<T> pool)
        where T : notnull => pool.ObjectPop(Vector3.Zero, Vector3.Zero, isActive: false);

    static void Show(SceneObject thing, Vector3 scale)
    {
        thing.LocalScale = scale;
        thing.LocalPosition = Vector3.Zero;
        thing.SetActive(true);
    }
}
