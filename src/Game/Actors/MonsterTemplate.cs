namespace SpiltInk;

/// <summary>Builds monsters, all by one rule, from the figures of their paths.</summary>
internal static class MonsterTemplate
{
    /// <summary>A companion as an enemy; a missing one is stood in for by the first.</summary>
    public static SceneObject? BuildSoul(string path) => Build(path, FindFigure($"soul-{path}", "soul-f001"));

    /// <summary>A monster; one without a figure of its own looks like the first of its kind.</summary>
    public static SceneObject? Build(string path) => Build(path, FindFigure(path, path.Length > 2 ? $"{path[..2]}01" : ""));

    /// <summary>A monster that stands alone against the hero: it charges, bursts and falls in a shower of sparks.</summary>
    public static SceneObject? BuildGreat(string path)
    {
        if (Build(path) is not { } root)
        {
            return null;
        }

        var monster = root.Get<Monster>()!;
        var effects = new SceneObject("effects");
        effects.SetParent(root, keepWorld: false);
        effects.LocalPosition = monster.skeleton.TryGetBone("damage", out var middle) ? new Vector3(middle, 0) : Vector3.Zero;
        monster.psChageEffect = AddEffect(effects, "boss-charge");
        monster.psExplosionEffect = AddEffect(effects, "explosion");
        monster.psDieEffect = AddEffect(effects, "boss-death");
        return root;
    }

    static Figure? FindFigure(string name, string standIn) =>
        Assets.Get<Figure>(name) ?? (Assets.Has<Figure>(standIn) ? Assets.Get<Figure>(standIn) : null);

    static SceneObject? Build(string name, Figure? figure)
    {
        if (figure == null)
        {
            return null;
        }

        var root = new SceneObject(name);
        root.SetActive(false);
        var body = new SceneObject("figure");
        body.SetParent(root, keepWorld: false);
        var skeleton = body.Add<Skeleton>();
        skeleton.Figure = figure;
        var monster = root.Add<Monster>();
        monster.skeleton = skeleton;
        monster.animator = body.Add<FigureController>();
        monster.sortSkeleton = root.Add<SortingGroup>();
        return root;
    }

    static ParticleSystem AddEffect(SceneObject parent, string source)
    {
        var effect = new SceneObject(source);
        effect.SetParent(parent, keepWorld: false);
        var particles = effect.Add<ParticleSystem>();
        particles.Source = source;
        return particles;
    }
}
