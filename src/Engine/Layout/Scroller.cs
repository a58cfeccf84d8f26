namespace Inkwell;

public enum ScrollDirection
{
    Down,
    Right,
}

/// <summary>Moves its content below the finger or the wheel, within the content's ends.</summary>
public class Scroller : TouchControl
{
    const float WheelStep = 140;
    const float GlideSpeed = 16;

    /// <summary>Cells at the edge keep their outline.</summary>
    const float InkWidth = 5;

    const float ShortestThumb = 56;

    /// <summary>The share of its speed that a thrown content still has after a second.</summary>
    const float Slowing = 0.09f;

    /// <summary>Seconds; a finger that rested longer before it let go throws nothing.</summary>
    const double LongestRest = 0.1;

    SceneObject? content;
    float position;
    float glide;
    double draggedAt;
    bool isDragged;

    public ScrollDirection Direction { get; set; }

    /// <summary>The object that moves; made when the scene file gives none.</summary>
    public SceneObject Content
    {
        get => content ??= Hold(SceneObject.Make("content", Object), 0);
        set => content = Hold(value, AlongOf(value.UseRect().Size));
    }

    /// <summary>False: neither finger nor wheel moves the content.</summary>
    public bool Draggable { get; set; } = true;

    /// <summary>Shows how far the content has moved: it slides and stretches within its parent.</summary>
    public SceneObject? Thumb { get; set; }

    /// <summary>Canvas pixels a second.</summary>
    public float Velocity { get; set; }

    /// <summary>How far the content has moved, from 0 to the part that doesn't fit.</summary>
    public virtual float Position
    {
        get => position;
        set
        {
            glide = 0;
            MoveTo(value);
        }
    }

    public virtual float Length => AlongOf(Content.UseRect().Size);

    public float ViewLength => AlongOf(Object.UseRect().Size);

    public float MaxPosition => MathF.Max(0, Length - ViewLength);

    protected internal override Touches Takes => Draggable ? Touches.Drag | Touches.Wheel : Touches.None;

    protected float AlongOf(Vector2 size) => Direction == ScrollDirection.Down ? size.Y : size.X;

    /// <summary>Stops every movement.</summary>
    public void Stop()
    {
        Velocity = 0;
        glide = 0;
    }

    protected internal override void Created()
    {
        _ = Content;
        if (Get<Mask>() == null)
        {
            Object.Add<Mask>().Bleed = InkWidth;
        }
        if (Get<Graphic>() == null)
        {
            Object.Add<Image>().Color = Color.Clear;
        }
    }

    protected internal override void OnHold() => Stop();

    protected internal override void OnDragStart(Vector2 point) => isDragged = true;

    protected internal override void OnDrag(Vector2 point, Vector2 delta)
    {
        var moved = Direction == ScrollDirection.Down ? delta.Y : -delta.X;
        MoveTo(position + moved);
        Velocity = Time.UnscaledDelta > 0 ? float.Lerp(Velocity, moved / Time.UnscaledDelta, 0.6f) : 0;
        draggedAt = Time.UnscaledNow;
    }

    protected internal override void OnDragEnd()
    {
        isDragged = false;
        if (Time.UnscaledNow - draggedAt > LongestRest)
        {
            Velocity = 0;
        }
    }

    protected internal override void OnWheel(float notches)
    {
        Velocity = 0;
        glide = Math.Clamp(WheelTarget(position + glide, notches), 0, MaxPosition) - position;
    }

    /// <summary>Where the wheel leads from a place.</summary>
    protected virtual float WheelTarget(float from, float notches) => from - notches * WheelStep;

    protected internal override void EveryFrame()
    {
        var seconds = Time.UnscaledDelta;
        if (glide != 0)
        {
            var step = MathF.Abs(glide) < 0.5f ? glide : glide * (1 - MathF.Exp(-GlideSpeed * seconds));
            glide -= step;
            MoveTo(position + step);
        }
        else if (Velocity != 0 && !isDragged)
        {
            var before = position;
            MoveTo(position + Velocity * seconds);
            Velocity = MathF.Abs(Velocity) < 12 || position == before ? 0 : Velocity * MathF.Pow(Slowing, seconds);
        }
    }

    protected internal override void AfterFrame()
    {
        if (position > MaxPosition)
        {
            MoveTo(position);
        }
        ShowThumb();
    }

    /// <summary>Called after each movement.</summary>
    protected virtual void Moved()
    {
    }

    protected void MoveTo(float value)
    {
        position = Math.Clamp(value, 0, MaxPosition);
        var rect = Content.UseRect();
        var place = rect.AnchoredPosition;
        rect.AnchoredPosition = Direction == ScrollDirection.Down ? place with { Y = position } : place with { X = -position };
        Moved();
    }

    void ShowThumb()
    {
        if (!Exists(Thumb) || Thumb.Parent?.Rect is not { } track)
        {
            return;
        }
        var length = Length;
        Thumb.SetActive(length > ViewLength);
        Thumb.Parent.Get<ScrollHandle>()?.List = this;
        var from = length <= 0 ? 0 : position / length;
        var to = length <= 0 ? 1 : MathF.Min(1, (position + ViewLength) / length);
        var least = ShortestThumb / MathF.Max(ShortestThumb, AlongOf(track.Size));
        if (to - from < least)
        {
            from = (1 - least) * position / MathF.Max(1, MaxPosition);
            to = from + least;
        }
        var rect = Thumb.UseRect();
        (rect.AnchorMin, rect.AnchorMax) = Direction == ScrollDirection.Down
            ? (new Vector2(0, 1 - to), new Vector2(1, 1 - from))
            : (new Vector2(from, 0), new Vector2(to, 1));
        (rect.SizeDelta, rect.AnchoredPosition) = (Vector2.Zero, Vector2.Zero);
    }

    /// <summary>Ties the content to the list's start, across it follows the list's size.</summary>
    SceneObject Hold(SceneObject moved, float length)
    {
        var rect = moved.UseRect();
        var isDown = Direction == ScrollDirection.Down;
        rect.AnchorMin = isDown ? new(0, 1) : new(0, 0);
        rect.AnchorMax = isDown ? new(1, 1) : new(0, 1);
        rect.Pivot = isDown ? new(0.5f, 1) : new(0, 0.5f);
        rect.SizeDelta = isDown ? new(0, length) : new(length, 0);
        rect.AnchoredPosition = Vector2.Zero;
        return moved;
    }
}
