using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>A texture that many sprites share; its pixels are loaded when it is first drawn or asked for.</summary>
public sealed class AtlasPage
{
    internal AtlasPage(string name, int width, int height, Func<byte[]?> read)
    {
        Name = name;
        Width = width;
        Height = height;
        Read = read;
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Handles that keep the page loaded even while nothing draws it.</summary>
    public int Holds { get; internal set; }

    internal Func<byte[]?> Read { get; }

    internal Texture2D? Loaded { get; set; }

    internal long LastUse { get; set; }

    /// <summary>The texture for drawing; loaded now if need be, none without a GPU or when the page can't be read.</summary>
    public Texture2D? Texture => Assets.Use(this);
}
