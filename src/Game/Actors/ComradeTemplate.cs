/*
 * Builds one inactive object for each figure path and keeps it for later calls. Find answers from
 * the dictionary, or loads the figure and passes Build those of its controller states whose names
 * begin with "Attack". Build puts the Comrade on the root and the skeleton and animator on a
 * child, then chooses class, ray or shot by the number of attack states, the path and the first
 * clip's name.
 */
namespace SpiltInk;

/// <summary>Builds companions, all by one rule, from the figures of their paths: how one fights shows in his clips.</summary>
static class ComradeTemplate
{
    /// <summary>Effects lie above all figures.</summary>
    const int EffectOrder = 100;

    /// <summary>How far before his middle a companion's shots begin.</summary>
    static readonly Vector2 muzzle = new(0.7f, 0.1f);

    /// <summary>Who throws in an arc; everybody else shoots straight.</summary>
    static readonly string[] throwers = ["f047", "f053"];

    /// <summary>Who holds a ray on his target instead of shooting.</summary>
    const string RayHolder = "f008";

    /// <summary>
    /// An entry can outlast its object, so Find also asks whether the object still exists and
    /// otherwise builds and stores a new one.
    /// </summary>
    static readonly Dictionary<string, SceneObject> built = [];

    /// <summary>The template of a companion, made once for a scene; none when he has no figure.</summary>
    public static SceneObject? Find(string path)
    {
        if (!built.TryGetValue(path, out var template) || !Exists(template))
        {
            // A figure without a controller counts as none. Nothing is stored then, so the next
            // call looks again.
            if (Assets.Get<Figure>(path) is not { Controller: { } plan } figure)
            {
                return null;
            }
            built[path] = template = Build(path, figure, Array.FindAll(plan.States, state => state.Name.StartsWith("Attack", StringComparison.Ordinal)));
        }
        return template;
    }

    /// <summary>
    /// Needs at least one attack state, since the first one's clip decides how the companion
    /// fights.
    /// </summary>
    static SceneObject Build(string path, Figure figure, ControllerState[] attacks)
    {
        var root = new SceneObject(path);
        // The root is returned inactive; until it is switched on, Comrade.ChangeAnimState returns
        // without doing anything.
        root.SetActive(false);
        var body = AddPart(root, "figure");
        // Several attack states call for the class that chooses among them; a single one is served
        // by Comrade.
        var comrade = attacks.Length > 1 ? new JangDokV() : new Comrade();
        root.Add(comrade);
        comrade.skeleton = body.Add<Skeleton>();
        comrade.skeleton.Figure = figure;
        comrade.animator = body.Add<FigureController>();
        body.Add<Lunge>();
        comrade.id = Array.Find(DataHandler.Comrades, row => row.path == path)?.id ?? 0;
        comrade.isClose = attacks[0].Clip.Name == "attack";
        // The bone can be asked for only after the figure is set above. Without it, shots begin
        // relative to the root's origin: a middle of (0, 1) puts them at (0.7, 1.1), a missing
        // bone at (0.7, 0.1).
        var middle = comrade.skeleton.TryGetBone("damage", out var place) ? place : Vector2.Zero;
        // The order matters: a companion with several attacks gets hit effects but neither ray nor
        // shot, whatever his path. One who fits no branch hits without any of them.
        if (comrade is JangDokV twin)
        {
            twin.hitParticles = [AddEffect(root, "shot-start", middle + muzzle), AddEffect(root, "hit-steam", middle + muzzle)];
        }
        else if (path == RayHolder)
        {
            comrade.beam = AddRay(root, middle + muzzle);
        }
        else if (attacks[0].Clip.Name == "shoot")
        {
            comrade.bullet = AddShot(root, path, middle + muzzle);
        }
        if (TuneOf(path) is { } tune)
        {
            root.Add(tune);
        }
        return root;
    }

    static ComradeBullet AddShot(SceneObject root, string path, Vector2 place)
    {
        var shot = AddPart(root, "shot");
        // ComradeBullet puts its effects back to its own object's position before each flight, so
        // the muzzle offset belongs on this part and the effects sit at zero.
        shot.LocalPosition = new Vector3(place, 0);
        var bullet = shot.Add<ComradeBullet>();
        bullet.bulletStart = AddEffect(shot, "shot-start", Vector2.Zero);
        // A path's own flight effect goes first, such as "shot-f047"; the common one stands in
        // where there is none.
        bullet.bullet = AddEffect(shot, Assets.Has<Effect>($"shot-{path}") ? $"shot-{path}" : "shot-flight", Vector2.Zero);
        bullet.bulletEnd = AddEffect(shot, "shot-arrival", Vector2.Zero);
        bullet.isParabola = throwers.Contains(path);
        return bullet;
    }

    static Beam AddRay(SceneObject root, Vector2 place)
    {
        var part = AddPart(root, "ray");
        part.LocalPosition = new Vector3(place, 0);
        var ray = new Beam { Sprite = Assets.Sprite("effects[beam]"), Color = new Color(1, 0.85f, 0.45f), Order = EffectOrder, Additive = true };
        part.Add(ray);
        return ray;
    }

    static ComradeTune? TuneOf(string path) => path switch
    {
        "f011" => new F011(),
        "f027" => new F027(),
        "f028" => new F028(),
        "f046" => new F046(),
        "f053" => new F053(),
        _ => null,
    };

    static ParticleSystem AddEffect(SceneObject parent, string source, Vector2 place)
    {
        var part = AddPart(parent, source);
        part.LocalPosition = new Vector3(place, 0);
        var particles = part.Add<ParticleSystem>();
        particles.Source = source;
        particles.Order = EffectOrder;
        return particles;
    }

    static SceneObject AddPart(SceneObject parent, string name)
    {
        var part = new SceneObject(name);
        // Without keeping the world place, so the LocalPosition that callers set afterwards counts
        // from the parent.
        part.SetParent(parent, keepWorld: false);
        return part;
    }
}
