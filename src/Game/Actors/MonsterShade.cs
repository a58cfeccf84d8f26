namespace SpiltInk;

/// <summary>What the player still sees of a monster that is out of the fight already: a copy of its figure leaves in its own time.</summary>
public class MonsterShade : Component
{
    const float LongestFall = 0.8f;
    const float WalkTime = 0.5f;

    static readonly Vector3 wayOff = new(18, 0, 0);

    /// <summary>The beaten one falls where it stood; that alone pays nothing.</summary>
    public static void Fall(Monster monster)
    {
        var shade = Leave(monster);
        shade.Object.GetBelow<FigureController>()!.SetInt("AnimNum", (int)MobAnimState.Death);
        shade.CallIn(LongestFall, shade.Object.Destroy);
    }

    /// <summary>The winner turns round and trots off.</summary>
    public static void WalkOff(Monster monster)
    {
        var root = Leave(monster).Object;
        root.LocalScale = new Vector3(-1, 1, 1);
        root.Move(root.Position + wayOff, WalkTime).Ease(Ease.InSine).OnComplete(root.Destroy);
    }

    /// <summary>Called by the clip of a fall that ends with the monster's way back to its pool.</summary>
    public void SceneObjectOff() => Object.Destroy();

    static MonsterShade Leave(Monster monster)
    {
        var root = new SceneObject("shade") { Position = monster.trfCreature.Position };
        root.Add<SortingGroup>().Order = monster.sortSkeleton?.Order ?? 0;
        var body = new SceneObject("figure");
        body.SetParent(root, keepWorld: false);
        body.Add<Skeleton>().Figure = monster.skeleton.Figure;
        body.Add<FigureController>();
        return root.Add<MonsterShade>();
    }
}
