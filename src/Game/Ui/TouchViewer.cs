namespace SpiltInk;

/// <summary>Shows a burst and a trail where the finger touches.</summary>
public class TouchViewer : Singleton<TouchViewer>
{
    [Scene] readonly SceneObject[] touchEffectPool = null!;
    [Scene] readonly SceneObject touchTrailTranform = null!;
    [Scene] readonly ParticleSystem touchTrailParticle = null!;

    /// <summary>The interface camera of the running scene; while there is none, nothing is shown.</summary>
    public Camera? UICamera { get; set; }

    public void SetCamera(Camera? camera) => UICamera = camera;

    /// <summary>The place on the canvases under a screen point, wherever the camera looks.</summary>
    public Vector3 GetCanvasPosision(Vector2 point) => new(point, 0);

    public void PlayTouchEffect(Vector3 startPos)
    {
        if (Array.Find(touchEffectPool, effect => !effect.ActiveSelf) is { } free)
        {
            free.Position = startPos;
            free.SetActive(true);
        }
    }

    protected override void Created()
    {
        if (Present != this)
        {
            Object.Remove(this);
        }
        else if (Object.Scene != Scenes.Kept)
        {
            Scenes.Keep(Object);
        }
    }

    protected override void EveryFrame()
    {
        if (!Exists(UICamera) || Input.Phase is TouchPhase.None or TouchPhase.Stationary)
        {
            return;
        }
        var point = GetCanvasPosision(Input.Position);
        touchTrailTranform.Position = point;
        switch (Input.Phase)
        {
            case TouchPhase.Began:
                touchTrailParticle.Play();
                PlayTouchEffect(point);
                break;
            case TouchPhase.Ended or TouchPhase.Cancelled:
                touchTrailParticle.Stop();
                break;
        }
    }
}
