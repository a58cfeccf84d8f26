namespace Inkwell;

/// <summary>Draws a sprite in the world, its pivot at the object's place.</summary>
public class SpriteRenderer : Visual
{
    public Sprite? Sprite { get; set; }

    /// <summary>Adds light instead of covering.</summary>
    public bool Additive { get; set; }

    public override void Draw(Batch batch)
    {
        if (Sprite is { } sprite)
        {
            batch.Draw(sprite, Matrix3x2.CreateScale(batch.PixelSize) * Object.World, Color, Additive);
        }
    }
}
