namespace SpiltInk;

/// <summary>While this is shown, something else beats like a heart.</summary>
public class Heartbeat : Component
{
    Sequence? beat;

    public SceneObject? Heart { get; set; }

    protected override void Shown()
    {
        if (Heart != null)
        {
            beat = MainUIManager.Beat(Heart, -1);
        }
    }

    protected override void Hidden()
    {
        beat?.Kill();
        if (Heart != null)
        {
            Heart.LocalScale = Vector3.One;
        }
    }
}
