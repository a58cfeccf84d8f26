namespace SpiltInk;

/// <summary>Gives out hit effects and takes them back when their last particle is gone.</summary>
public static class EffectHandler
{
    /// <summary>Blows on one spot don't cover each other.</summary>
    const float Jitter = 0.1f;

    static readonly List<SceneObject> playing = [];

    public static void SetEffectFactory(Dictionary<EffectTemplateKey, SceneObject> templates)
    {
        EffectFactory.Init(templates);
        EffectFactory.SetPoolParentName();
        EffectFactory.SetEffectPoolList();
    }

    /// <summary>An effect at a place, still switched off: the caller shows it at once. None when all of the kind are in use.</summary>
    public static SceneObject? GetEffectObj(EffectTemplateKey key, Vector2 startPos)
    {
        var place = new Vector3(startPos.X + Scatter(Jitter), startPos.Y + Scatter(Jitter), 0);
        var effect = EffectFactory.PlayEffect(key, place);
        if (effect != null)
        {
            playing.Add(effect);
        }
        return effect;
    }

    /// <summary>Shows an effect that was given out.</summary>
    public static void Start(SceneObject effect)
    {
        effect.SetActive(true);
        effect.Get<ParticleSystem>()!.Play();
    }

    /// <summary>A random way off, at most as far as the reach.</summary>
    public static float Scatter(float reach) => (Time.Random.NextSingle() * 2 - 1) * reach;

    /// <summary>Takes back what has died out; run every frame.</summary>
    public static void UpdateFunc()
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].Get<ParticleSystem>() is not { } particles || !particles.IsAlive())
            {
                playing[i].SetActive(false);
                playing.RemoveAt(i);
            }
        }
    }

    public static void ResetAll() => playing.Clear();
}
