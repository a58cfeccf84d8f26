/*
 * Renders one sprite's SVG and records how its pixels lie around its layout box. Given a box of
 * four numbers, PaintExactly fills it with whole pixels; otherwise Paint renders with room to
 * spare, FindPaint looks for what was painted and Cut takes that out. Pixels are rows from the
 * top, four bytes each. The source rectangle counts texture pixels, while the record's other
 * lengths are units of the drawing times scale, without detail.
 */
using Rectangle = Microsoft.Xna.Framework.Rectangle;
using SkiaSharp;
using Svg.Skia;

namespace Inkwell;

/// <summary>Turns one sprite's drawing into pixels, cut to what is painted.</summary>
static class SheetPainter
{
    /// <summary>Room beyond the reported bounds: strokes and joins may reach over them.</summary>
    const float Reach = 12;

    /// <summary>An empty border that lets the edges of turned sprites fade.</summary>
    const int Fade = 1;

    /// <summary>The sprite's pixels, or none when it paints nothing.</summary>
    public static PaintedSprite? Paint(SpriteDrawing drawing, string address, float scale)
    {
        using var svg = new SKSvg();
        if (svg.Load(drawing.Svg) is not { } picture)
        {
            return null;
        }
        var detail = drawing.Detail;
        // Texture pixels per unit of the drawing: scale 2 and detail 1.5 make 3. Lengths are
        // divided by detail again below, so finer painting doesn't make a sprite larger.
        var density = scale * detail;
        if (drawing.Box is [var x, var y, var width, var height])
        {
            return PaintExactly(picture, drawing, address, new SKRect(x, y, x + width, y + height), scale, density);
        }
        var bounds = picture.CullRect;
        bounds.Inflate(Reach, Reach);
        // Rounded outwards, so that no partly covered pixel at the border is lost.
        var area = SKRectI.Ceiling(new SKRect(bounds.Left * density, bounds.Top * density, bounds.Right * density, bounds.Bottom * density), outwards: true);
        var pixels = Render(picture, area.Width, area.Height, SKMatrix.CreateScaleTranslation(density, density, -area.Left, -area.Top));
        if (FindPaint(pixels, area.Width, area.Height) is not { } painted)
        {
            return null;
        }
        // Cut needs the widened area to lie within the rendered one; Reach provides the room.
        painted.Inflate(Fade, Fade);
        // From a pixel in the rendered area back to a place in the scaled drawing: pixel 30 in an
        // area that starts at -12 lies at (30 - 12) / 2 = 9 with detail 2.
        var left = (painted.Left + area.Left) / detail;
        var top = (painted.Top + area.Top) / detail;
        var right = (painted.Right + area.Left) / detail;
        var bottom = (painted.Bottom + area.Top) / detail;
        // A given size spans a box from the drawing's origin, whatever is painted; without one the
        // box is the painted area with its border.
        var box = drawing.Size is [var w, var h] ? new SKRect(0, 0, w * scale, h * scale) : new SKRect(left, top, right, bottom);
        // Measured from the box's corner: the given point, else the middle of a given size, else
        // the drawing's origin. With the box's left at -20, that origin lies at 20.
        var pivot = drawing.Pivot is [var px, var py]
            ? new Vector2((px * scale) - box.Left, (py * scale) - box.Top)
            : drawing.Size != null ? new Vector2(box.Width / 2, box.Height / 2) : new Vector2(-box.Left, -box.Top);
        // The edges tell how far the pixels reach beyond the box on each side, negative where they
        // stop short, and zero when the box was taken from the paint.
        return new PaintedSprite(
            new SpriteRecord(
                address,
                0,
                new Rectangle(0, 0, painted.Width, painted.Height),
                new Vector2(box.Width, box.Height),
                pivot,
                new Edges(box.Left - left, box.Top - top, right - box.Right, bottom - box.Bottom),
                Slices(drawing, scale),
                scale),
            Cut(pixels, area.Width, painted),
            IsSeamless: false);
    }

    /// <summary>Strips that stand edge to edge: the box fills whole pixels and nothing fades.</summary>
    static PaintedSprite PaintExactly(SKPicture picture, SpriteDrawing drawing, string address, SKRect box, float scale, float density)
    {
        var width = (int)MathF.Round(box.Width * density);
        var height = (int)MathF.Round(box.Height * density);
        // Stretches the picture a little to fill the rounded size: 10.3 units at density 1 become
        // 10 pixels, with sx about 0.97. Otherwise a half-covered column could show as a seam.
        var (sx, sy) = (width / box.Width, height / box.Height);
        var pixels = Render(picture, width, height, SKMatrix.CreateScaleTranslation(sx, sy, -box.Left * sx, -box.Top * sy));
        var pivot = drawing.Pivot is [var px, var py] ? new Vector2(px - box.Left, py - box.Top) : new Vector2(-box.Left, -box.Top);
        // Taken from the box as given and not from the rounded pixels, so strips side by side add
        // up as drawn.
        var size = new Vector2(box.Width, box.Height) * scale;
        return new PaintedSprite(
            new SpriteRecord(address, 0, new Rectangle(0, 0, width, height), size, pivot * scale, default, Slices(drawing, scale), scale), pixels, IsSeamless: true);
    }

    static Edges Slices(SpriteDrawing drawing, float scale) =>
        drawing.Slice is [var l, var t, var r, var b] ? new Edges(l * scale, t * scale, r * scale, b * scale) : default;

    static byte[] Render(SKPicture picture, int width, int height, SKMatrix matrix)
    {
        // Premultiplied, so a fully transparent pixel is four zero bytes, which FindPaint relies
        // on.
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.SetMatrix(matrix);
            canvas.DrawPicture(picture);
        }
        return bitmap.Bytes;
    }

    /// <summary>
    /// Finds the bounds of all pixels with a byte other than zero, right and bottom exclusive. The
    /// start values are inside out, so an empty picture ends with right below left and gives null.
    /// </summary>
    static SKRectI? FindPaint(byte[] pixels, int width, int height)
    {
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.AsSpan(y * width * 4, width * 4);
            var first = row.IndexOfAnyExcept((byte)0);
            if (first < 0)
            {
                continue;
            }
            // From byte to pixel: byte 13 of a row belongs to pixel 3.
            left = Math.Min(left, first / 4);
            right = Math.Max(right, (row.LastIndexOfAnyExcept((byte)0) / 4) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        return right > left ? new SKRectI(left, top, right, bottom) : null;
    }

    /// <summary>
    /// The width is that of the whole picture, not of the area. With width 100, left 5 and top 2,
    /// the first row starts at byte (2 * 100 + 5) * 4 = 820.
    /// </summary>
    static byte[] Cut(byte[] pixels, int width, SKRectI area)
    {
        var cut = new byte[area.Width * area.Height * 4];
        for (var y = 0; y < area.Height; y++)
        {
            pixels.AsSpan((((y + area.Top) * width) + area.Left) * 4, area.Width * 4).CopyTo(cut.AsSpan(y * area.Width * 4));
        }
        return cut;
    }
}

/// <summary>A sprite's pixels before they have a place in an atlas.</summary>
sealed record PaintedSprite(SpriteRecord Record, byte[] Pixels, bool IsSeamless);
