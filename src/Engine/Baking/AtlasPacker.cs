/*
 * Turns painted sprites into a finished atlas file in three passes. Pack first finds a page and
 * place for each sprite with a Skyline per page, then copies the pixels into page buffers, and
 * last hands the packed pages and the updated records to AtlasFile. The buffers can only be made
 * after the first pass, because a page's used size grows with each box placed.
 */
using Rectangle = Microsoft.Xna.Framework.Rectangle;
using Point = Microsoft.Xna.Framework.Point;

namespace Inkwell;

/// <summary>Lays painted sprites out on pages and writes them as one atlas.</summary>
static class AtlasPacker
{
    const int PageSize = 2048;
    /// <summary>
    /// Kept on all four sides of a picture, so two neighbours lie at least four pixels apart.
    /// </summary>
    const int Gap = 2;

    /// <summary>Pixels from which on a picture has a page of its own: backdrops and portraits are seldom on screen, and would be loaded with every icon beside them.</summary>
    const int Large = 200_000;

    public static void Pack(IReadOnlyList<PaintedSprite> sprites, string path)
    {
        var layouts = new List<Skyline>();
        var placed = new List<(PaintedSprite Sprite, int Page, Point At)>();
        // Tall boxes go first, so that the lower ones can fill the room left beside them.
        foreach (var sprite in sprites.OrderByDescending(sprite => sprite.Record.Source.Height).ThenByDescending(sprite => sprite.Record.Source.Width))
        {
            var (width, height) = (sprite.Record.Source.Width + (2 * Gap), sprite.Record.Source.Height + (2 * Gap));
            var (page, at) = (-1, default(Point));
            // 400 by 500 is exactly the limit and still shares a page; 401 by 500 doesn't.
            var isLarge = sprite.Record.Source.Width * sprite.Record.Source.Height > Large;
            for (var i = 0; i < layouts.Count && page < 0 && !isLarge; i++)
            {
                if (!layouts[i].IsFull && layouts[i].TryPlace(width, height, out at))
                {
                    page = i;
                }
            }
            if (page < 0)
            {
                // The page grows with a box larger than the usual size, so the placing below can't
                // fail and its result needn't be looked at.
                layouts.Add(new Skyline(Math.Max(PageSize, width), Math.Max(PageSize, height)) { IsFull = isLarge });
                page = layouts.Count - 1;
                layouts[page].TryPlace(width, height, out at);
            }
            placed.Add((sprite, page, new Point(at.X + Gap, at.Y + Gap)));
        }

        var pixels = layouts.Select(layout => new byte[layout.UsedWidth * layout.UsedHeight * 4]).ToArray();
        foreach (var (sprite, page, at) in placed)
        {
            Copy(sprite, pixels[page], layouts[page].UsedWidth, at);
        }
        // The width given to PixelCodec must be the one stored for the page, as unpacking uses
        // that to find the row above. Each record gets its page and place only here.
        AtlasFile.Write(
            path,
            [.. layouts.Select((layout, i) => (layout.UsedWidth, layout.UsedHeight, PixelCodec.Pack(pixels[i], layout.UsedWidth)))],
            [.. placed.Select(one => one.Sprite.Record with { Page = one.Page, Source = new Rectangle(one.At, one.Sprite.Record.Source.Size) })]);
    }

    static void Copy(PaintedSprite sprite, byte[] page, int pageWidth, Point at)
    {
        var (width, height) = (sprite.Record.Source.Width, sprite.Record.Source.Height);
        // Seamless strips get their border pixels repeated into the gap, so that smoothing finds no transparent seam.
        var spill = sprite.IsSeamless ? Gap : 0;
        // With a spill of 2 the rows run from -2 to height + 1, and the clamp below turns those
        // outside into the first or last row.
        for (var y = -spill; y < height + spill; y++)
        {
            var row = sprite.Pixels.AsSpan(Math.Clamp(y, 0, height - 1) * width * 4, width * 4);
            // Starts spill pixels left of the picture; as spill is never more than Gap, this stays
            // within the sprite's own box.
            var target = page.AsSpan((((at.Y + y) * pageWidth) + at.X - spill) * 4);
            for (var x = 0; x < spill; x++)
            {
                row[..4].CopyTo(target[(x * 4)..]);
                row[^4..].CopyTo(target[((spill + width + x) * 4)..]);
            }
            row.CopyTo(target[(spill * 4)..]);
        }
    }
}
