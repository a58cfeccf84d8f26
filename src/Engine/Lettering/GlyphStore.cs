using System.Runtime.InteropServices;
using SkiaSharp;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Inkwell;

/// <summary>A letter painted for one size: its place on the shared sheet, and where that lies from the pen.</summary>
readonly record struct GlyphImage(Rectangle Area, int Left, int Top);

/// <summary>Paints letters and their ink strokes once for each size, and keeps them on the shared sheet.</summary>
sealed class GlyphStore(SharedSheet sheet)
{
    /// <summary>Below this many pixels fat letters have hardly any light inside, so their edges are thinned.</summary>
    const float DenseSize = 16;

    readonly Dictionary<ulong, GlyphImage> images = [];
    uint[] pixels = new uint[64 * 64];
    int generation;

    /// <summary>Finds a letter at a size and stroke width in quarter pixels, its pen moved right by quarters of a pixel.</summary>
    public GlyphImage Find(GlyphInfo glyph, int size, int stroke, int phase)
    {
        if (generation != sheet.Generation)
        {
            images.Clear();
            generation = sheet.Generation;
        }
        var key = (ulong)glyph.Number << 32 | (ulong)(uint)size << 16 | (ulong)(uint)stroke << 2 | (uint)phase;
        if (!images.TryGetValue(key, out var image) && TryPaint(glyph, size / 4f, stroke / 4f, phase / 4f, out image))
        {
            images[key] = image;
        }
        return image;
    }

    /// <summary>False when the sheet is full; a letter without a shape is an empty image.</summary>
    bool TryPaint(GlyphInfo glyph, float size, float stroke, float shift, out GlyphImage image)
    {
        image = default;
        if (glyph.Face == null)
        {
            return true;
        }
        using var font = new SKFont(glyph.Face, size) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true };
        using var path = font.GetGlyphPath(glyph.Glyph);
        if (path == null || path.IsEmpty)
        {
            return true;
        }
        var bounds = path.TightBounds;
        var reach = stroke / 2 + 1;
        var left = (int)MathF.Floor(bounds.Left + shift - reach);
        var top = (int)MathF.Floor(bounds.Top - reach);
        var width = (int)MathF.Ceiling(bounds.Right + shift + reach) - left;
        var height = (int)MathF.Ceiling(bounds.Bottom + reach) - top;
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { IsAntialias = true, Color = SKColors.White })
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(shift - left, -top);
            if (stroke > 0)
            {
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = stroke;
                paint.StrokeJoin = SKStrokeJoin.Round;
                paint.StrokeCap = SKStrokeCap.Round;
            }
            canvas.DrawPath(path, paint);
            if (glyph.IsFat && stroke == 0 && size < DenseSize)
            {
                (paint.Style, paint.StrokeWidth, paint.BlendMode) = (SKPaintStyle.Stroke, 0.3f, SKBlendMode.DstOut);
                canvas.DrawPath(path, paint);
            }
        }
        if (pixels.Length < width * height)
        {
            pixels = new uint[width * height * 2];
        }
        MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan())[..(width * height)].CopyTo(pixels);
        if (!sheet.TryAdd(width, height, pixels, out var slot))
        {
            return false;
        }
        image = new GlyphImage(slot.Area, left, top);
        return true;
    }
}
