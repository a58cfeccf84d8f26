namespace Inkwell;

/// <summary>Shows a figure at its object's place; a <see cref="FigureController"/> or <see cref="FigureAnimation"/> beside it moves it.</summary>
public sealed class Skeleton : Visual
{
    const float FlashTime = 0.1f;
    const float FlashLight = 0.25f;

    double flashed = double.NegativeInfinity;
    string source = "";
    Figure? figure;
    FigureSkin? worn;
    FigurePose? pose;
    FigureDress? dress;

    /// <summary>The figure's name; unknown ones show nothing.</summary>
    public string Source
    {
        get => source;
        set
        {
            source = value;
            Figure = value.Length == 0 ? null : Assets.Get<Figure>(value);
        }
    }

    /// <summary>The whole skeleton; another one keeps the controller's parameters and what is worn where slots have the same names.</summary>
    public Figure? Figure
    {
        get => figure;
        set
        {
            if (figure != value)
            {
                figure = value;
                Forget();
            }
        }
    }

    /// <summary>The figure's pose now; none without a figure.</summary>
    public FigurePose? Pose => figure == null ? null : pose ??= new FigurePose(figure);

    /// <summary>The skin worn over the figure's default, or none.</summary>
    public FigureSkin? Skin => worn;

    /// <summary>Wears a skin made at run time; none takes everything off but the default.</summary>
    public void SetSkin(FigureSkin? skin)
    {
        worn = skin;
        dress = null;
    }

    /// <summary>Finds a bone in the object's own plane; false and zero when there is none of that name.</summary>
    public bool TryGetBone(string name, out Vector2 place)
    {
        place = default;
        var bone = figure?.FindBone(name) ?? -1;
        if (bone < 0)
        {
            return false;
        }
        var joint = Pose!.Places[bone].Translation;
        place = new Vector2(joint.X, -joint.Y) * figure!.Scale * (Object.GetAbove<Canvas>() == null ? 1 : Batch.PixelsPerUnit);
        return true;
    }

    /// <summary>Finds a bone in the world; false and zero when there is none of that name.</summary>
    public bool TryGetBoneInWorld(string name, out Vector3 place)
    {
        if (!TryGetBone(name, out var local))
        {
            place = default;
            return false;
        }
        place = new Vector3(Vector2.Transform(local, Object.World), Object.WorldZ);
        return true;
    }

    /// <summary>Lights the figure up for a moment; clips call it when a blow lands.</summary>
    public void Flash() => flashed = Time.Now;

    public override void Draw(Batch batch)
    {
        if (Pose is not { } now)
        {
            return;
        }
        // On a canvas a figure is as large as in the world at the road's zoom.
        var world = Matrix3x2.CreateScale(batch.PixelSize * Batch.PixelsPerUnit) * Object.World;
        dress ??= Dress();
        var parts = dress.Arrange(now);
        foreach (ref readonly var part in parts)
        {
            batch.Draw(part.Sprite, part.Place * world, part.Color * Color);
        }
        var light = FlashLight * (1 - (float)(Time.Now - flashed) / FlashTime);
        if (light <= 0)
        {
            return;
        }
        // The figure once more as light: there is no other way to make a picture brighter than it is.
        foreach (ref readonly var part in parts)
        {
            batch.Draw(part.Sprite, part.Place * world, (part.Color * Color).WithAlpha(part.Color.A * Color.A * light), additive: true);
        }
    }

    protected internal override void Copied(CopyMap map) => Forget();

    void Forget()
    {
        pose = null;
        dress = null;
    }

    FigureDress Dress()
    {
        var made = new FigureDress(figure!);
        if (worn != null)
        {
            made.Wear(worn);
        }
        return made;
    }
}
