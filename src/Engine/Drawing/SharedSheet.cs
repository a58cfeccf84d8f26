using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Inkwell;

/// <summary>A place on the shared sheet; worth nothing once the sheet was cleared.</summary>
readonly record struct SheetSlot(Rectangle Area, int Generation);

/// <summary>
/// One large texture that gathers whatever is being drawn, sprites and letters alike, so that a whole frame needs few
/// draw calls. Small copies of sprites keep icons smooth in small windows.
/// </summary>
sealed class SharedSheet : IDisposable
{
    const int Side = 4096;
    const int LargestArea = 640 * 640;

    static readonly uint[] White = [.. Enumerable.Repeat(uint.MaxValue, 64)];

    readonly GraphicsDevice device;
    readonly RenderTarget2D target;
    readonly SpriteBatch copier;
    readonly List<Copy> copies = [];
    readonly HashSet<AtlasPage> awaited = [];
    Skyline room = new(Side, Side);

    public SharedSheet(GraphicsDevice device)
    {
        this.device = device;
        target = new RenderTarget2D(device, Side, Side, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
        copier = new SpriteBatch(device);
        Clear();
    }

    public Texture2D Texture => target;

    /// <summary>Counts the times that the sheet was cleared.</summary>
    public int Generation { get; private set; }

    /// <summary>The middle of an all-white patch.</summary>
    public Vector2 WhiteUv { get; private set; }

    /// <summary>Set when something found no room; the frame is then gathered again on a cleared sheet.</summary>
    public bool IsFull { get; private set; }

    public static float UvScale => 1f / Side;

    public static bool Takes(Rectangle source) => source.Width * source.Height <= LargestArea && source.Width <= 1500 && source.Height <= 1500;

    /// <summary>The copy of a sprite at full size (0), half (1) or a quarter (2); made now if need be.</summary>
    public bool TryFind(Sprite sprite, int level, out SheetSlot slot)
    {
        // Needed again at once when the sheet has to be cleared.
        sprite.Page.Touch();
        var slots = sprite.SheetSlots ??= new SheetSlot[3];
        slot = slots[level];
        if (slot.Generation == Generation)
        {
            return true;
        }
        if (TextureOf(sprite.Page) is not { } page)
        {
            return false;
        }
        var scale = 1f / (1 << level);
        var width = (int)MathF.Ceiling(sprite.Source.Width * scale);
        var height = (int)MathF.Ceiling(sprite.Source.Height * scale);
        if (!TryPlace(width, height, out var area))
        {
            return false;
        }
        slots[level] = slot = new SheetSlot(area, Generation);
        copies.Add(new Copy(page, sprite.Source, area));
        return true;
    }

    /// <summary>The texture of a page; none while it isn't loaded, which is then awaited.</summary>
    public Texture2D? TextureOf(AtlasPage page)
    {
        if (page.IsLoaded)
        {
            return page.Texture;
        }
        if (awaited.Add(page))
        {
            page.ReadAhead();
        }
        return null;
    }

    /// <summary>Loads what a frame awaits, which is read all at the same time; false when there was nothing.</summary>
    public bool LoadAwaited()
    {
        var isAnyNew = false;
        foreach (var page in awaited)
        {
            isAnyNew |= page.Texture != null;
        }
        awaited.Clear();
        return isAnyNew;
    }

    /// <summary>Puts premultiplied pixels onto the sheet.</summary>
    public bool TryAdd(int width, int height, uint[] pixels, out SheetSlot slot)
    {
        if (!TryPlace(width, height, out var area))
        {
            slot = default;
            return false;
        }
        target.SetData(0, area, pixels, 0, width * height);
        slot = new SheetSlot(area, Generation);
        return true;
    }

    /// <summary>Paints the copies asked for since the last call; changes the device's render target.</summary>
    public void PaintCopies()
    {
        if (copies.Count == 0)
        {
            return;
        }
        device.SetRenderTarget(target);
        copier.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.LinearClamp, DepthStencilState.None, RasterizerState.CullNone);
        foreach (var copy in copies)
        {
            // One pixel more all round keeps the neighbours of border pixels right.
            var stretch = (float)copy.Source.Width / copy.To.Width;
            var border = Math.Max(1, (int)MathF.Round(stretch));
            var from = copy.Source;
            from.Inflate(border, border);
            var to = copy.To;
            to.Inflate(1, 1);
            copier.Draw(copy.Page, to, from, Microsoft.Xna.Framework.Color.White);
        }
        copier.End();
        copies.Clear();
        device.SetRenderTarget(null);
    }

    public void Clear()
    {
        Generation++;
        IsFull = false;
        copies.Clear();
        room = new Skyline(Side, Side);
        device.SetRenderTarget(target);
        device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        device.SetRenderTarget(null);
        TryAdd(8, 8, White, out var white);
        WhiteUv = new Vector2(white.Area.X + 4, white.Area.Y + 4) * UvScale;
    }

    public void Dispose()
    {
        copier.Dispose();
        target.Dispose();
    }

    bool TryPlace(int width, int height, out Rectangle area)
    {
        const int gap = 2;
        area = default;
        if (!room.TryPlace(width + 2 * gap, height + 2 * gap, out var at))
        {
            IsFull = true;
            return false;
        }
        area = new Rectangle(at.X + gap, at.Y + gap, width, height);
        return true;
    }

    readonly record struct Copy(Texture2D Page, Rectangle Source, Rectangle To);
}
