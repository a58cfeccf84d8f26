namespace Inkwell;

/// <summary>The rectangle of an interface object: anchors in its parent's rectangle, a pivot, a place and a size. y is up.</summary>
public sealed class UiRect
{
    readonly SceneObject owner;
    Vector2 anchorMin = new(0.5f, 0.5f);
    Vector2 anchorMax = new(0.5f, 0.5f);
    Vector2 pivot = new(0.5f, 0.5f);
    Vector2 anchoredPosition;
    Vector2 sizeDelta = new(100, 100);

    internal UiRect(SceneObject owner) => this.owner = owner;

    internal SceneObject Owner => owner;

    /// <summary>Lower left anchor, as a share of the parent's rectangle.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    /// <summary>Upper right anchor, as a share of the parent's rectangle.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point of the own rectangle that is placed, turned about and scaled from.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The pivot's distance from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>The size beyond what the anchors span: the whole size where both anchors meet.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>The size as it is; setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get => (anchorMax - anchorMin) * ParentSize + sizeDelta;
        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    public float Width
    {
        get => Size.X;
        set => Size = new Vector2(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new Vector2(Size.X, value);
    }

    /// <summary>Lower left corner in the object's own plane.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>Upper right corner in the object's own plane.</summary>
    public Vector2 Max => (Vector2.One - pivot) * Size;

    Vector2 ParentSize => owner.Parent?.Rect?.Size ?? Vector2.Zero;

    /// <summary>Spans the parent's whole rectangle but for the margins.</summary>
    public void Stretch(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        sizeDelta = new Vector2(-left - right, -top - bottom);
        anchoredPosition = new Vector2(left, bottom) + pivot * sizeDelta;
        owner.MarkMoved();
    }

    /// <summary>True when a point of the canvas (or world) lies in the rectangle.</summary>
    public bool Contains(Vector2 point)
    {
        if (!Matrix3x2.Invert(owner.World, out var inverse))
        {
            return false;
        }
        var local = Vector2.Transform(point, inverse);
        var (min, max) = (Min, Max);
        return local.X >= min.X && local.X <= max.X && local.Y >= min.Y && local.Y <= max.Y;
    }

    internal Vector3 LocalPosition(float z) => new(AnchorPoint + anchoredPosition, z);

    internal void SetLocalPosition(Vector3 value) => anchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;

    internal void CopyFrom(UiRect other) =>
        (anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta) =
        (other.anchorMin, other.anchorMax, other.pivot, other.anchoredPosition, other.sizeDelta);

    Vector2 AnchorPoint
    {
        get
        {
            if (owner.Parent?.Rect is not { } parent)
            {
                return Vector2.Zero;
            }
            var size = parent.Size;
            return -parent.pivot * size + (anchorMin + (anchorMax - anchorMin) * pivot) * size;
        }
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            owner.MarkMoved();
        }
    }
}
