namespace SpiltInk;

/// <summary>What the player still sees of a monster that has left the field already: its figure falls, then it is gone.</summary>
public class FallenMonster : Component
{
    const float LongestFall = 0.8f;

    /// <summary>Lets a copy of the monster's figure fall where it stands.</summary>
    public static void Leave(Monster monster)
    {
        var root = new SceneObject("fallen") { Position = monster.trfCreature.Position };
        root.Add<SortingGroup>().Order = monster.sortSkeleton?.Order ?? 0;
        root.Add<FallenMonster>();
        var body = new SceneObject("figure");
        body.SetParent(root, keepWorld: false);
        body.Add<Skeleton>().Figure = monster.skeleton.Figure;
        body.Add<FigureController>().SetInt("AnimNum", (int)MobAnimState.Death);
    }

    /// <summary>Called by the clip, if it ends with the monster's way back to its pool.</summary>
    public void SceneObjectOff() => Object.Destroy();

    protected override void Created() => CallIn(LongestFall, Object.Destroy);
}
