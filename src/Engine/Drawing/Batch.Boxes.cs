/*
 * Turns boxes into textured quads for the batch. DrawBox describes a box as up to three cells
 * across and three down, trims the cells to the filled part and emits each pair of them as one
 * quad, while a radial fill becomes a fan of triangles instead. FillAround builds a frame from
 * four plain boxes and then fills in the corners around the hole. It all ends in Add or
 * AddClipped, which apply the current clip box and append to the shared vertices, so calls belong
 * after Begin, with View and Alpha already set, and later calls paint over earlier ones.
 */
using GpuColor = Microsoft.Xna.Framework.Color;

namespace Inkwell;

/// <summary>Which part of a box is painted, and how.</summary>
public readonly record struct BoxStyle(FillKind Fill, float Amount, bool KeepAspect, bool Additive);

/// <summary>Boxes: nine slices, filled parts, holes.</summary>
public sealed partial class Batch
{
    /// <summary>Stretches a sprite over a box, in nine slices where it has margins; without a sprite the box is plain.</summary>
    public void DrawBox(Sprite? sprite, Vector2 min, Vector2 max, in Matrix3x2 place, Color color, BoxStyle style = default)
    {
        // Rejecting empty and inverted boxes here keeps the later divisions and the direction of
        // the cells valid. Amount counts only when a fill kind is set.
        if (max.X <= min.X || max.Y <= min.Y || (style.Fill != FillKind.None && style.Amount <= 0))
        {
            return;
        }
        if (style.KeepAspect && sprite != null)
        {
            var (room, middle) = (max - min, (min + max) / 2);
            // The smaller ratio makes the sprite fit both ways: 100 x 50 in a box of 200 x 200
            // gets min(2, 4) = 2, so it covers 200 x 100 around the same middle.
            var half = sprite.Size * MathF.Min(room.X / sprite.Size.X, room.Y / sprite.Size.Y) / 2;
            (min, max) = (middle - half, middle + half);
        }
        // Comes after the aspect step, because the corner to be rounded is the one really drawn.
        var full = Snap(place * View, min);
        Patch patch;
        Span<Cell> across = stackalloc Cell[3];
        Span<Cell> down = stackalloc Cell[3];
        int columns;
        int rows;
        if (sprite == null)
        {
            // Both texture corners are the same white point, so cutting the cells never changes
            // the colour.
            patch = new Patch(sheet.Texture, sheet.WhiteUv, sheet.WhiteUv);
            across[0] = new Cell(min.X, max.X, 0, 1);
            // Runs from the top downwards, since y points up in the plane while texture rows run
            // down.
            down[0] = new Cell(max.Y, min.Y, 0, 1);
            columns = rows = 1;
        }
        else
        {
            var sliced = !sprite.Slice.IsZero;
            // Sliced margins keep the sprite's own size, so they ask for pixels at scale 1; an
            // unsliced sprite asks for its larger stretch.
            var drawn = sliced ? 1 : MathF.Max((max.X - min.X) / sprite.Size.X, (max.Y - min.Y) / sprite.Size.Y);
            if (!Locate(sprite, ScaleOf(full) * drawn * sprite.Size.X / sprite.Source.Width, out patch))
            {
                return;
            }
            columns = Slice(across, min.X, max.X, 1, sprite.Size.X, sprite.Slice.Left, sprite.Slice.Right, sprite.Bleed.Left, sprite.Bleed.Right, sliced);
            rows = Slice(down, max.Y, min.Y, -1, sprite.Size.Y, sprite.Slice.Top, sprite.Slice.Bottom, sprite.Bleed.Top, sprite.Bleed.Bottom, sliced);
        }
        var tint = Tint(color, style.Additive);
        // From 1 upwards nothing is cut, so the bleed beyond the far edge stays.
        if (style.Amount < 1)
        {
            if (style.Fill == FillKind.Radial)
            {
                // The pie takes only the outer ends of the cells, so even a sliced sprite is
                // stretched as a whole here.
                AddPie(patch, across[0].From, across[columns - 1].To, down[0].From, down[rows - 1].To, style, full, tint);
                return;
            }
            if (style.Fill == FillKind.Horizontal)
            {
                // The edge is measured in the box without its bleed: from 0 to 200 with an amount
                // of 0.25 it lies at 50, and what is left of it stays.
                Cut(across[..columns], min.X + (max.X - min.X) * style.Amount);
            }
            else if (style.Fill == FillKind.Vertical)
            {
                // These cells run downwards, so cutting lowers their From and the bottom part
                // stays.
                Cut(down[..rows], min.Y + (max.Y - min.Y) * style.Amount);
            }
        }
        for (var y = 0; y < rows; y++)
        {
            for (var x = 0; x < columns; x++)
            {
                AddCell(patch, across[x], down[y], full, tint);
            }
        }
    }

    /// <summary>Fills a box but for a hole with round corners.</summary>
    public void FillAround(Vector2 min, Vector2 max, Vector2 holeMin, Vector2 holeMax, float radius, in Matrix3x2 place, Color color)
    {
        // The strips above and below take the full width, those at the sides only the hole's
        // height. Without overlap a translucent colour stays even.
        Fill(new Vector2(min.X, holeMax.Y), max, place, color);
        Fill(min, new Vector2(max.X, holeMin.Y), place, color);
        Fill(new Vector2(min.X, holeMin.Y), new Vector2(holeMin.X, holeMax.Y), place, color);
        Fill(new Vector2(holeMax.X, holeMin.Y), new Vector2(max.X, holeMax.Y), place, color);
        // Two arcs must fit on one side: a hole of 100 x 40 turns a radius of 30 into 20.
        radius = MathF.Min(radius, MathF.Min(holeMax.X - holeMin.X, holeMax.Y - holeMin.Y) / 2);
        if (radius <= 0)
        {
            return;
        }
        var full = place * View;
        var tint = Tint(color, false);
        for (var corner = 0; corner < 4; corner++)
        {
            // Goes clockwise from the upper left: (-1, 1), (1, 1), (1, -1), (-1, -1).
            var side = new Vector2(corner is 0 or 3 ? -1 : 1, corner < 2 ? 1 : -1);
            var tip = new Vector2(side.X < 0 ? holeMin.X : holeMax.X, side.Y < 0 ? holeMin.Y : holeMax.Y);
            AddCornerOutside(tip, side, radius, full, tint);
        }
    }

    /// <summary>Splits one direction of a box into slices; "step" is 1 when it runs with the axis, -1 against it.</summary>
    static int Slice(Span<Cell> cells, float from, float to, int step, float size, float first, float last, float bleedFirst, float bleedLast, bool sliced)
    {
        var painted = size + bleedFirst + bleedLast;
        // The step makes the length positive in both directions.
        var length = (to - from) * step;
        if (!sliced)
        {
            var stretch = length / size;
            cells[0] = new Cell(from - bleedFirst * stretch * step, to + bleedLast * stretch * step, 0, 1);
            return 1;
        }
        // Margins too long for the box shrink together: 30 + 30 on a length of 40 gives 2/3, so
        // each takes 20 and the middle has no width left.
        var shrink = first + last > length ? length / (first + last) : 1;
        var (a, b) = (from + first * shrink * step, to - last * shrink * step);
        // Shares of the painting, bleed included: size 100, margins of 20 and bleeds of 5 give
        // 25/110 and 85/110.
        var (u, v) = ((first + bleedFirst) / painted, (size - last + bleedFirst) / painted);
        cells[0] = new Cell(from - bleedFirst * shrink * step, a, 0, u);
        cells[1] = new Cell(a, b, u, v);
        cells[2] = new Cell(b, to + bleedLast * shrink * step, v, 1);
        return 3;
    }

    /// <summary>Keeps what lies before the edge.</summary>
    static void Cut(Span<Cell> cells, float edge)
    {
        foreach (ref var cell in cells)
        {
            var (from, to) = (cell.From, cell.To);
            // An empty cell would divide by zero below.
            if (from == to)
            {
                continue;
            }
            // A cell wholly past the edge collapses onto it, and AddCell drops it. One from 100
            // down to 0 with the edge at 25 becomes 25 to 0, and its texture share starts at 0.75.
            var (newFrom, newTo) = (MathF.Min(from, edge), MathF.Min(to, edge));
            var perUnit = (cell.UvTo - cell.UvFrom) / (to - from);
            cell = new Cell(newFrom, newTo, cell.UvFrom + (newFrom - from) * perUnit, cell.UvFrom + (newTo - from) * perUnit);
        }
    }

    void AddCell(in Patch patch, Cell x, Cell y, in Matrix3x2 full, GpuColor tint)
    {
        if (x.From == x.To || y.From == y.To)
        {
            return;
        }
        var span = patch.Max - patch.Min;
        Add(
            patch.Texture,
            Vector2.Transform(new Vector2(x.From, y.From), full),
            Vector2.Transform(new Vector2(x.To, y.From), full),
            Vector2.Transform(new Vector2(x.To, y.To), full),
            Vector2.Transform(new Vector2(x.From, y.To), full),
            patch.Min + span * new Vector2(x.UvFrom, y.UvFrom),
            patch.Min + span * new Vector2(x.UvTo, y.UvTo),
            tint);
    }

    /// <summary>A share of the box as a pie that begins at the top.</summary>
    void AddPie(in Patch patch, float left, float right, float top, float bottom, BoxStyle style, in Matrix3x2 full, GpuColor tint)
    {
        var middle = new Vector2((left + right) / 2, (top + bottom) / 2);
        var half = new Vector2((right - left) / 2, (top - bottom) / 2);
        var turn = style.Amount * MathF.Tau;
        // One convex slice for each eighth that the pie touches.
        Span<Corner> corners = stackalloc Corner[MostCorners];
        // Stopping at each eighth puts a point on every box corner passed, so the outer side of a
        // slice follows the box; a wider slice would cut the corner off. An amount of 0.25 gives
        // two slices.
        for (var from = 0f; from < turn; from += MathF.PI / 4)
        {
            var to = MathF.Min(from + MathF.PI / 4, turn);
            corners[0] = At(Vector2.Zero, patch, full);
            corners[1] = At(Edge(from), patch, full);
            corners[2] = At(Edge(to), patch, full);
            AddClipped(patch.Texture, corners, 3, tint);
        }

        Vector2 Edge(float angle)
        {
            // Sine as x and cosine as y start at the top and turn clockwise. Dividing by the
            // larger one moves the point from the circle to the square: 45 degrees gives (1, 1).
            var (sin, cos) = MathF.SinCos(angle);
            return new Vector2(sin, cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        }

        Corner At(Vector2 share, in Patch patch, in Matrix3x2 full) => new(
            Vector2.Transform(middle + half * share, full),
            patch.Min + (patch.Max - patch.Min) * new Vector2(0.5f + share.X / 2, 0.5f - share.Y / 2));
    }

    /// <summary>What a round corner leaves of its square, in thin slices that fade out over their last pixel.</summary>
    void AddCornerOutside(Vector2 tip, Vector2 side, float radius, in Matrix3x2 full, GpuColor tint)
    {
        const int steps = 10;
        const float softPixels = 1.5f;
        var center = tip - side * radius;
        // The soft width is in target pixels, so it is divided by the scale: at scale 2 a radius
        // of 20 fades down to 19.25.
        var inner = MathF.Max(0, radius - softPixels / ScaleOf(full));
        Span<Corner> corners = stackalloc Corner[MostCorners];
        for (var i = 0; i < steps; i++)
        {
            corners[0] = new Corner(Vector2.Transform(tip, full), sheet.WhiteUv);
            var (from, to) = (Arc(i, radius, full), Arc(i + 1, radius, full));
            corners[1] = new Corner(from, sheet.WhiteUv);
            corners[2] = new Corner(to, sheet.WhiteUv);
            AddClipped(sheet.Texture, corners, 3, tint);
            // The transparent lower colour sits on the inner arc, so the edge fades towards the
            // hole.
            Add(sheet.Texture, from, to, Arc(i + 1, inner, full), Arc(i, inner, full), sheet.WhiteUv, sheet.WhiteUv, tint, default);
        }

        Vector2 Arc(int step, float reach, in Matrix3x2 full)
        {
            var (sin, cos) = MathF.SinCos(step * MathF.PI / 2 / steps);
            return Vector2.Transform(center + side * new Vector2(sin, cos) * reach, full);
        }
    }

    /// <summary>Moves things at rest onto whole pixels: drawn half a pixel off, every edge would be soft.</summary>
    Matrix3x2 Snap(Matrix3x2 full, Vector2 corner)
    {
        // Only upright drawings at exactly the canvas scale qualify; M22 is negative because
        // target rows run down, while M11 may have either sign, for mirrored things.
        if (PixelSize == 1 && full.M12 == 0 && full.M21 == 0 && MathF.Abs(MathF.Abs(full.M11) - CanvasScale) < 1e-4f && MathF.Abs(full.M22 + CanvasScale) < 1e-4f)
        {
            var at = Vector2.Transform(corner, full);
            full.Translation += new Vector2(MathF.Round(at.X), MathF.Round(at.Y)) - at;
        }
        return full;
    }

    /// <summary>
    /// From is greater than To in cells that run downwards. The Uv values are shares of the patch,
    /// which AddCell turns into texture coordinates.
    /// </summary>
    readonly record struct Cell(float From, float To, float UvFrom, float UvTo);
}
