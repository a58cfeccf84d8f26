namespace SpiltInk;

/// <summary>Holds copies of every hit effect, made when the game scene starts, so that a fight makes none.</summary>
public static class EffectFactory
{
    const int CopiesOfEach = 70;
    const string PoolName = "Hit Effect Obj Pool";

    static ObjectPool<EffectTemplateKey> effectObjPool = new();

    static Dictionary<EffectTemplateKey, SceneObject> dicEffectTemplate = [];

    public static void Init(Dictionary<EffectTemplateKey, SceneObject> templates)
    {
        effectObjPool.InitPool();
        dicEffectTemplate = templates;
    }

    public static void SetPoolParentName() => effectObjPool.PoolParent!.Name = PoolName;

    /// <summary>Fills the pool.</summary>
    public static void SetEffectPoolList()
    {
        foreach (var (key, template) in dicEffectTemplate)
        {
            for (var i = 0; i < CopiesOfEach; i++)
            {
                effectObjPool.PoolReady(key, template);
            }
        }
    }

    /// <summary>A free effect at a place, still switched off; none when all of its kind are in use.</summary>
    public static SceneObject? PlayEffect(EffectTemplateKey key, Vector3 shotPos) => effectObjPool.ObjectPop(key, shotPos, Vector3.Zero, false);

    public static void ResetAll()
    {
        effectObjPool = new ObjectPool<EffectTemplateKey>();
        dicEffectTemplate = [];
    }
}
