namespace Inkwell;

/// <summary>Tweens of what widgets and cameras show.</summary>
public static class WidgetMotion
{
    /// <summary>Moves the opacity of an image or text.</summary>
    public static ValueTween Fade(this Visual visual, float to, float seconds) =>
        new(visual, static o => new Vector4(((Visual)o).Alpha), static (o, v) => ((Visual)o).Alpha = v.X, new Vector4(to), seconds);

    /// <summary>Moves the opacity of everything below the group.</summary>
    public static ValueTween Fade(this CanvasGroup group, float to, float seconds) =>
        new(group, static o => new Vector4(((CanvasGroup)o).Alpha), static (o, v) => ((CanvasGroup)o).Alpha = v.X, new Vector4(to), seconds);

    /// <summary>Moves the whole colour, opacity included.</summary>
    public static ValueTween Tint(this Visual visual, Color to, float seconds) =>
        new(
            visual,
            static o => ((Visual)o).Color is var color ? new Vector4(color.R, color.G, color.B, color.A) : default,
            static (o, v) => ((Visual)o).Color = new Color(v.X, v.Y, v.Z, v.W),
            new Vector4(to.R, to.G, to.B, to.A),
            seconds);

    public static ValueTween FillTo(this Image image, float to, float seconds) =>
        new(image, static o => new Vector4(((Image)o).FillAmount), static (o, v) => ((Image)o).FillAmount = v.X, new Vector4(to), seconds);

    public static ValueTween SlideTo(this Slider slider, float to, float seconds) =>
        new(slider, static o => new Vector4(((Slider)o).Value), static (o, v) => ((Slider)o).Value = v.X, new Vector4(to), seconds);

    /// <summary>Moves the camera's half height.</summary>
    public static ValueTween Zoom(this Camera camera, float to, float seconds) =>
        new(camera, static o => new Vector4(((Camera)o).HalfHeight), static (o, v) => ((Camera)o).HalfHeight = v.X, new Vector4(to), seconds);

    /// <summary>Shakes the view; the camera's place stays what others make it.</summary>
    public static ValueTween Shake(this Camera camera, Vector2 strength, float seconds, Shake shake) =>
        new ShakeTween(
            camera, static _ => default, static (o, v) => ((Camera)o).Offset = new Vector2(v.X, v.Y), seconds, new Vector3(strength, 0), shake);
}
