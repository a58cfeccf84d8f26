namespace SpiltInk;

/// <summary>Gives out hit effects and takes them back when their last particle is gone.</summary>
public static class EffectHandler
{
    public static void SetEffectFactory(Dictionary<EffectTemplateKey, SceneObject> templates)
    {
    }

    /// <summary>An effect at a place, still switched off; none when all of the kind are in use.</summary>
    public static SceneObject? GetEffectObj(EffectTemplateKey key, Vector2 startPos) => null;

    /// <summary>Shows an effect given out before.</summary>
    public static void Start(SceneObject effect)
    {
        effect.SetActive(true);
        effect.Get<ParticleSystem>()!.Play();
    }

    public static void UpdateFunc()
    {
    }

    public static void ResetAll()
    {
    }
}
