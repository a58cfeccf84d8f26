namespace SpiltInk;

/// <summary>Lets the player drag the hero about the raid room.</summary>
public class ObjectDrag : Component
{
    /// <summary>The field in which heroes may stand, in world units.</summary>
    static readonly Vector2 FieldMin = new(-5.1f, 14.2f);
    static readonly Vector2 FieldMax = new(2.1f, 18.2f);

    /// <summary>In front of everybody else, while held.</summary>
    const float HeldDepth = -1;

    [Scene] readonly Camera camMain = null!;
    [Scene] readonly SceneObject trfDragWrapper = null!;

    Vector3 v3Init;
    Vector3 v3Offset;
    float fTotalTime;
    bool bTouch;

    /// <summary>Seconds of movement after which a touch counts as a drag.</summary>
    public float fClickTimeMax { get; set; } = 0.3f;

    public bool bDrag { get; private set; }

    public static Vector3 ClampWorldPos(Vector3 v3worldpos) => AtDepth(Vector2.Clamp(new(v3worldpos.X, v3worldpos.Y), FieldMin, FieldMax));

    public static Vector3 RandomWorldPos() =>
        AtDepth(FieldMin + (FieldMax - FieldMin) * new Vector2(Time.Random.NextSingle(), Time.Random.NextSingle()));

    /// <summary>Ends a running drag and puts the hero back where it began.</summary>
    public void TouchCancel()
    {
        if (bTouch)
        {
            trfDragWrapper.Position = v3Init;
            Forget();
        }
    }

    public void OnTouchBegin()
    {
        // What lies over the field takes the touch first.
        if (bTouch || Input.IsOverInterface(Input.Position) || TouchBox.Hit(camMain, Input.Position) == null)
        {
            return;
        }
        v3Init = trfDragWrapper.Position;
        v3Offset = v3Init - camMain.ScreenToWorld(Input.Position);
        fTotalTime = 0;
        (bTouch, bDrag) = (true, false);
        Hold();
    }

    public void OnTouchContinue()
    {
        if (!bTouch)
        {
            return;
        }
        Hold();
        if (!bDrag)
        {
            fTotalTime += Time.UnscaledDelta;
            bDrag = fTotalTime >= fClickTimeMax;
        }
    }

    public void OnTouchFinish()
    {
        if (!bTouch)
        {
            return;
        }
        var dropped = UnderFinger();
        trfDragWrapper.Position = PveManager.Present?.UpdateCharPosition(dropped) == true ? dropped : v3Init;
        Forget();
    }

    protected override void EveryFrame()
    {
        switch (Input.Phase)
        {
            case TouchPhase.Began:
                OnTouchBegin();
                break;
            case TouchPhase.Moved:
                OnTouchContinue();
                break;
            case TouchPhase.Ended or TouchPhase.Cancelled:
                OnTouchFinish();
                break;
        }
    }

    /// <summary>Who stands higher on the field is drawn behind those below.</summary>
    static Vector3 AtDepth(Vector2 place) => new(place, (place.Y - 16.5f) / 100);

    Vector3 UnderFinger() => ClampWorldPos(camMain.ScreenToWorld(Input.Position) + v3Offset);

    void Hold() => trfDragWrapper.Position = UnderFinger() with { Z = HeldDepth };

    void Forget()
    {
        (bTouch, bDrag) = (false, false);
        v3Offset = default;
        fTotalTime = 0;
    }
}
