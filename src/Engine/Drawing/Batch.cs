using Microsoft.Xna.Framework.Graphics;
using GpuColor = Microsoft.Xna.Framework.Color;

namespace Inkwell;

/// <summary>Collects everything that a frame draws and hands it to the GPU in few calls. Points are in the plane that is drawn on, y is up.</summary>
/// <remarks>Masks clip the geometry itself, so they cost no draw calls.</remarks>
public sealed partial class Batch
{
    const int MostCorners = 24;

    readonly List<Run> runs = [];
    readonly SharedSheet sheet;
    VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[4 * 2048];
    int count;
    Vector2 clipMin;
    Vector2 clipMax;

    internal Batch(SharedSheet sheet)
    {
        this.sheet = sheet;
        Letters = new GlyphStore(sheet);
    }

    /// <summary>World units times this are canvas pixels for sprites drawn at their own size.</summary>
    public static float PixelsPerUnit { get; set; } = 1080 / 14.28f;

    /// <summary>The length of one canvas pixel in the plane that is being drawn on: 1 on a canvas, less in the world.</summary>
    public float PixelSize { get; internal set; } = 1;

    /// <summary>Fades everything drawn now; groups set it.</summary>
    public float Alpha { get; internal set; } = 1;

    /// <summary>From the plane that is drawn on to the pixels of the target.</summary>
    internal Matrix3x2 View { get; set; } = Matrix3x2.Identity;

    /// <summary>Target pixels for one canvas pixel.</summary>
    internal float CanvasScale { get; set; } = 1;

    internal SharedSheet Sheet => sheet;

    internal GlyphStore Letters { get; }

    internal VertexPositionColorTexture[] VertexArray => vertices;

    internal int VertexCount => count;

    internal List<Run> Runs => runs;

    /// <summary>Draws a sprite at its own size in canvas pixels, its pivot at 0, 0 of the given place.</summary>
    public void Draw(Sprite sprite, in Matrix3x2 place, Color color, bool additive = false)
    {
        var (size, pivot, bleed) = (sprite.Size, sprite.Pivot, sprite.Bleed);
        var full = place * View;
        var left = -pivot.X - bleed.Left;
        var right = size.X - pivot.X + bleed.Right;
        var top = pivot.Y + bleed.Top;
        var bottom = pivot.Y - size.Y - bleed.Bottom;
        var a = Vector2.Transform(new Vector2(left, top), full);
        var b = Vector2.Transform(new Vector2(right, top), full);
        var c = Vector2.Transform(new Vector2(right, bottom), full);
        var d = a + c - b;
        if (IsOutside(a, b, c, d) || !Locate(sprite, ScaleOf(full) * (right - left) / sprite.Source.Width, out var patch))
        {
            return;
        }
        Add(patch.Texture, a, b, c, d, patch.Min, patch.Max, Tint(color, additive));
    }

    /// <summary>Draws a sprite's whole painting over four corners of the plane: upper left, upper right, lower right, lower left.</summary>
    public void DrawCorners(Sprite sprite, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color, bool additive = false)
    {
        a = Vector2.Transform(a, View);
        b = Vector2.Transform(b, View);
        c = Vector2.Transform(c, View);
        d = Vector2.Transform(d, View);
        if (!IsOutside(a, b, c, d) && Locate(sprite, Vector2.Distance(a, b) / sprite.Source.Width, out var patch))
        {
            Add(patch.Texture, a, b, c, d, patch.Min, patch.Max, Tint(color, additive));
        }
    }

    public void Fill(Vector2 min, Vector2 max, in Matrix3x2 place, Color color) =>
        AddBox(new Patch(sheet.Texture, sheet.WhiteUv, sheet.WhiteUv), min, max, place * View, color);

    /// <summary>Stretches a sprite's whole painting over a box whose matrix leads to target pixels already.</summary>
    internal void DrawInTarget(Sprite sprite, Vector2 min, Vector2 max, in Matrix3x2 full, Color color)
    {
        if (Locate(sprite, ScaleOf(full) * (max.X - min.X) / sprite.Source.Width, out var patch))
        {
            AddBox(patch, min, max, full, color);
        }
    }

    internal void Begin(Vector2 min, Vector2 max)
    {
        count = 0;
        runs.Clear();
        Alpha = 1;
        (clipMin, clipMax) = (min, max);
    }

    /// <summary>Narrows what is drawn to a box (its bounds when it is turned); returns what to restore.</summary>
    internal (Vector2 Min, Vector2 Max) Clip(Vector2 min, Vector2 max, in Matrix3x2 place)
    {
        var before = (clipMin, clipMax);
        var full = place * View;
        var a = Vector2.Transform(min, full);
        var b = Vector2.Transform(max, full);
        var c = Vector2.Transform(new Vector2(min.X, max.Y), full);
        var d = Vector2.Transform(new Vector2(max.X, min.Y), full);
        clipMin = Vector2.Max(clipMin, Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)));
        clipMax = Vector2.Min(clipMax, Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        return before;
    }

    internal void Unclip((Vector2 Min, Vector2 Max) before) => (clipMin, clipMax) = before;

    internal bool ShowsNothing => clipMin.X >= clipMax.X || clipMin.Y >= clipMax.Y;

    /// <summary>Premultiplied; no alpha at all makes the GPU add.</summary>
    internal GpuColor Tint(Color color, bool additive)
    {
        var alpha = Math.Clamp(color.A * Alpha, 0, 1);
        return new GpuColor(
            (byte)(Math.Clamp(color.R, 0, 1) * alpha * 255 + 0.5f),
            (byte)(Math.Clamp(color.G, 0, 1) * alpha * 255 + 0.5f),
            (byte)(Math.Clamp(color.B, 0, 1) * alpha * 255 + 0.5f),
            additive ? (byte)0 : (byte)(alpha * 255 + 0.5f));
    }

    internal static float ScaleOf(in Matrix3x2 matrix) => MathF.Sqrt(MathF.Abs(matrix.GetDeterminant()));

    /// <summary>Finds a sprite's pixels for a drawing scale: on the shared sheet, or on its own page when it is large.</summary>
    internal bool Locate(Sprite sprite, float scale, out Patch patch)
    {
        var source = sprite.Source;
        if (SharedSheet.Takes(source))
        {
            var level = scale > 0.55f ? 0 : scale > 0.28f ? 1 : 2;
            if (sheet.TryFind(sprite, level, out var slot))
            {
                var area = slot.Area;
                patch = new Patch(
                    sheet.Texture,
                    new Vector2(area.Left, area.Top) * SharedSheet.UvScale,
                    new Vector2(area.Right, area.Bottom) * SharedSheet.UvScale);
                return true;
            }
        }
        if (sheet.TextureOf(sprite.Page) is not { } page)
        {
            patch = default;
            return false;
        }
        var unit = new Vector2(1f / page.Width, 1f / page.Height);
        patch = new Patch(page, new Vector2(source.Left, source.Top) * unit, new Vector2(source.Right, source.Bottom) * unit);
        return true;
    }

    void AddBox(Patch patch, Vector2 min, Vector2 max, in Matrix3x2 full, Color color) => Add(
        patch.Texture,
        Vector2.Transform(new Vector2(min.X, max.Y), full),
        Vector2.Transform(max, full),
        Vector2.Transform(new Vector2(max.X, min.Y), full),
        Vector2.Transform(min, full),
        patch.Min,
        patch.Max,
        Tint(color, false));

    /// <summary>Adds a quad of target pixels: corners run upper left, upper right, lower right, lower left.</summary>
    internal void Add(Texture2D texture, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 uvMin, Vector2 uvMax, GpuColor color) =>
        Add(texture, a, b, c, d, uvMin, uvMax, color, color);

    /// <summary>The same with another colour at the lower corners; a clipped quad takes the upper one.</summary>
    internal void Add(Texture2D texture, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 uvMin, Vector2 uvMax, GpuColor color, GpuColor lower)
    {
        if (color.PackedValue == 0)
        {
            return;
        }
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (max.X <= clipMin.X || max.Y <= clipMin.Y || min.X >= clipMax.X || min.Y >= clipMax.Y)
        {
            return;
        }
        if (min.X >= clipMin.X && min.Y >= clipMin.Y && max.X <= clipMax.X && max.Y <= clipMax.Y)
        {
            var at = Reserve(texture, 4);
            Set(at, a, uvMin, color);
            Set(at + 1, b, new Vector2(uvMax.X, uvMin.Y), color);
            Set(at + 2, c, uvMax, lower);
            Set(at + 3, d, new Vector2(uvMin.X, uvMax.Y), lower);
            return;
        }
        Span<Corner> corners = stackalloc Corner[MostCorners];
        corners[0] = new Corner(a, uvMin);
        corners[1] = new Corner(b, new Vector2(uvMax.X, uvMin.Y));
        corners[2] = new Corner(c, uvMax);
        corners[3] = new Corner(d, new Vector2(uvMin.X, uvMax.Y));
        AddClipped(texture, corners, 4, color);
    }

    /// <summary>Adds a convex shape of target pixels; the span needs room for the corners that clipping adds.</summary>
    void AddClipped(Texture2D texture, Span<Corner> corners, int length, GpuColor color)
    {
        Span<Corner> other = stackalloc Corner[MostCorners];
        length = Cut(corners, length, other, new Vector2(1, 0), clipMin.X);
        length = Cut(other, length, corners, new Vector2(-1, 0), -clipMax.X);
        length = Cut(corners, length, other, new Vector2(0, 1), clipMin.Y);
        length = Cut(other, length, corners, new Vector2(0, -1), -clipMax.Y);
        for (var i = 1; i + 1 < length; i += 2)
        {
            var at = Reserve(texture, 4);
            var last = Math.Min(i + 2, length - 1);
            Set(at, corners[0].At, corners[0].Uv, color);
            Set(at + 1, corners[i].At, corners[i].Uv, color);
            Set(at + 2, corners[i + 1].At, corners[i + 1].Uv, color);
            Set(at + 3, corners[last].At, corners[last].Uv, color);
        }
    }

    /// <summary>Keeps the side of a line on which the product with the normal is at least the limit.</summary>
    static int Cut(ReadOnlySpan<Corner> from, int length, Span<Corner> to, Vector2 normal, float limit)
    {
        var kept = 0;
        for (var i = 0; i < length; i++)
        {
            var (here, next) = (from[i], from[i + 1 == length ? 0 : i + 1]);
            var inside = Vector2.Dot(here.At, normal) - limit;
            var nextInside = Vector2.Dot(next.At, normal) - limit;
            if (inside >= 0)
            {
                to[kept++] = here;
            }
            if (inside >= 0 != nextInside >= 0)
            {
                var share = inside / (inside - nextInside);
                to[kept++] = new Corner(Vector2.Lerp(here.At, next.At, share), Vector2.Lerp(here.Uv, next.Uv, share));
            }
        }
        return kept;
    }

    bool IsOutside(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return max.X <= clipMin.X || max.Y <= clipMin.Y || min.X >= clipMax.X || min.Y >= clipMax.Y;
    }

    int Reserve(Texture2D texture, int corners)
    {
        if (count + corners > vertices.Length)
        {
            Array.Resize(ref vertices, vertices.Length * 2);
        }
        if (runs.Count == 0 || !ReferenceEquals(runs[^1].Texture, texture))
        {
            runs.Add(new Run(texture, count));
        }
        var at = count;
        count += corners;
        return at;
    }

    void Set(int index, Vector2 at, Vector2 uv, GpuColor color)
    {
        ref var vertex = ref vertices[index];
        vertex.Position.X = at.X;
        vertex.Position.Y = at.Y;
        vertex.Color = color;
        vertex.TextureCoordinate.X = uv.X;
        vertex.TextureCoordinate.Y = uv.Y;
    }

    internal readonly record struct Patch(Texture2D Texture, Vector2 Min, Vector2 Max);

    internal readonly record struct Run(Texture2D Texture, int First);

    readonly record struct Corner(Vector2 At, Vector2 Uv);
}
