namespace SpiltInk;

/// <summary>Lets the player drag the hero about the raid room.</summary>
public class ObjectDrag : Component
{
    public static Vector3 ClampWorldPos(Vector3 v3worldpos) => Vector3.Zero;

    public static Vector3 RandomWorldPos() => Vector3.Zero;

    /// <summary>Ends a running drag and puts the hero back where it began.</summary>
    public void TouchCancel()
    {
    }
}
