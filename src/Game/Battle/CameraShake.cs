namespace SpiltInk;

/// <summary>Shakes the camera that it lies on. The scene sets how strong each kind of shake is.</summary>
public class CameraShake : Component
{
    static readonly Shake swing = new(28, 60);

    ValueTween?[] shakes = [];

    /// <summary>Strengths in world units, by the number of the shake.</summary>
    public float[] Strengths { get; set; } = [];

    /// <summary>Lengths in seconds, by the number of the shake.</summary>
    public float[] Lengths { get; set; } = [];

    public void Play(int preset)
    {
        if (shakes.Length == 0)
        {
            shakes = new ValueTween?[Strengths.Length];
        }
        if (shakes[preset] is { } again)
        {
            again.Restart();
            return;
        }
        shakes[preset] = Get<Camera>()!.Shake(new Vector2(Strengths[preset]), Lengths[preset], swing);
    }
}
