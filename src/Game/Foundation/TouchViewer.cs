namespace SpiltInk;

/// <summary>Shows a burst and a trail where the finger touches.</summary>
public class TouchViewer : Singleton<TouchViewer>
{
    public Camera? UICamera { get; set; }

    public void SetCamera(Camera? camera) => UICamera = camera;

    public Vector3 GetCanvasPosision(Vector2 point) => Vector3.Zero;

    public void PlayTouchEffect(Vector3 startPos)
    {
    }
}
