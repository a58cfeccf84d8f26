namespace SpiltInk;

/// <summary>
/// Carries a figure to its creature's target and back, so that blows are seen to land; the creature itself stays where
/// it stands. The figure's clips say how far it is on its way, by the place of the bone "lunge": x from 0 to 100 leads
/// to the target, y from 0 to 100 only to the ground that it stands on.
/// </summary>
public class Lunge : Component
{
    const float FullWay = 100;

    /// <summary>How far arms and legs reach before the figure's middle.</summary>
    const float Reach = 2;

    /// <summary>Half of a usual creature's width, by its height.</summary>
    const float Girth = 0.3f;

    /// <summary>The striker stands a little nearer to the viewer.</summary>
    const float Nearer = 0.25f;

    Creature? creature;
    Skeleton? skeleton;
    Vector3 home;

    /// <summary>Chosen once for each lunge: whom the blow fells is no longer the target when the figure goes back.</summary>
    Vector3? way;

    protected override void Created()
    {
        creature = Object.GetAbove<Creature>();
        skeleton = Get<Skeleton>();
        home = Object.LocalPosition;
    }

    protected override void AfterFrame()
    {
        var share = ShareOf(skeleton!);
        if (share == Vector2.Zero)
        {
            way = null;
            Object.LocalPosition = home;
            return;
        }
        way ??= FindWay();
        // Two heroes who run at each other meet half-way.
        var his = creature?.monoTarget is Ostrel rival && rival.monoTarget == creature ? ShareOf(rival.skeleton).X : 0;
        Object.LocalPosition = home + (way ?? Vector3.Zero) * new Vector3(share.X / MathF.Max(1, share.X + his), MathF.Min(1, share.X - share.Y), 0);
    }

    protected override void Hidden()
    {
        way = null;
        Object.LocalPosition = home;
    }

    static Vector2 ShareOf(Skeleton figure) => figure.TryGetBone("lunge", out var share) ? share / (figure.Figure!.Scale * FullWay) : Vector2.Zero;

    /// <summary>From where the figure stands, as long as there is a target; called while it is at home.</summary>
    Vector3? FindWay()
    {
        if (creature?.monoTarget is not { } target || !Exists(target))
        {
            return null;
        }
        var now = target.trfCreature.Position;
        var height = target.GetBoneWorldPosByBoneName("hpbar") is { onSucces: true } top ? top.vec.Y - now.Y : 0;
        // Who is still on his way in is met where he will stand.
        var to = CreatureHandler.dicMonsterEndPos.GetValueOrDefault(target, now);
        var from = Object.Position;
        var side = MathF.Sign(to.X - from.X);
        var scale = creature.Object.WorldScale;
        var gap = Reach * MathF.Abs(scale.X) + Girth * height;
        return new Vector3(side * MathF.Max(0, MathF.Abs(to.X - from.X) - gap) / scale.X, (to.Y - from.Y - Nearer) / scale.Y, 0);
    }
}
