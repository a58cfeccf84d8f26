namespace SpiltInk;

/// <summary>The pools of what floats over the battle: damage, gold and buff texts, and hit-point bars.</summary>
public static class UIPoolFactory
{
    public static void InitPool(SceneObject parent)
    {
    }

    public static void SetDamageTextPoolList(SceneObject template)
    {
    }

    public static void SetHPBarPoolList(SceneObject template)
    {
    }

    public static void SetBuffTextPoolList(SceneObject template)
    {
    }

    public static void SetGetGoldTextPoolList(SceneObject template)
    {
    }

    public static void ResetAll()
    {
    }

    /// <summary>A damage text, still switched off; none when all are in use, as for all of these.</summary>
    public static SceneObject? PlayDamageTextUI(BigInteger damage, bool bcritical, int skillnum) => null;

    public static SceneObject? PlayGetGoldTextUI(BigInteger gold) => null;

    public static SceneObject? PlayHPBarUI() => null;

    public static SceneObject? PlayBuffTextUI(eEffectType buffType) => null;
}
