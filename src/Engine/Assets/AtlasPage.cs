using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>A texture that many sprites share; its pixels are loaded when it is first drawn or asked for.</summary>
public sealed class AtlasPage
{
    readonly Func<byte[]> read;
    Task<byte[]>? reading;
    Texture2D? texture;
    bool isBroken;

    internal AtlasPage(string name, int width, int height, Func<byte[]> read)
    {
        Name = name;
        Width = width;
        Height = height;
        this.read = read;
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>The texture for drawing; loaded now if need be, none without a GPU or when the page can't be read.</summary>
    public Texture2D? Texture
    {
        get
        {
            Touch();
            return texture ?? Upload();
        }
    }

    /// <summary>Handles that keep the page loaded even while nothing draws it.</summary>
    public int Holds { get; internal set; }

    internal double LastUse { get; private set; }

    internal bool IsLoaded => texture != null;

    /// <summary>Premultiplied RGBA rows, for tools that draw without a GPU.</summary>
    public byte[] ReadPixels() => read();

    /// <summary>Keeps the page for as long as something shows its sprites, if only copies of them.</summary>
    internal void Touch() => LastUse = Time.UnscaledNow;

    /// <summary>Starts reading the pixels in the background, so that the first drawing needn't wait.</summary>
    internal Task ReadAhead() =>
        texture != null || isBroken || Assets.Uploader == null ? Task.CompletedTask : reading ??= Task.Run(read);

    internal void Free()
    {
        texture?.Dispose();
        texture = null;
        reading = null;
    }

    Texture2D? Upload()
    {
        if (isBroken || Assets.Uploader is not { } uploader)
        {
            return null;
        }
        try
        {
            var pixels = reading?.GetAwaiter().GetResult() ?? read();
            texture = uploader.Upload(Width, Height, pixels);
        }
        catch (Exception fault)
        {
            isBroken = true;
            Log.Error($"the atlas page {Name} can't be loaded", fault);
        }
        reading = null;
        return texture;
    }
}
