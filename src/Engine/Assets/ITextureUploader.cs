using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>Turns pixels into textures; runs without a GPU have none.</summary>
public interface ITextureUploader
{
    /// <summary>Makes a texture of premultiplied RGBA rows.</summary>
    Texture2D Upload(int width, int height, byte[] pixels);
}
