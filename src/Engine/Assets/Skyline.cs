using Point = Microsoft.Xna.Framework.Point;

namespace Inkwell;

/// <summary>Packs boxes by keeping only the upper outline of what is filled; each box goes where it ends highest.</summary>
sealed class Skyline(int width, int height)
{
    readonly List<(int X, int Y, int Width)> steps = [(0, 0, width)];
    int right;
    int bottom;

    /// <summary>Nothing else shall come beside what lies there.</summary>
    public bool IsFull { get; init; }

    /// <summary>Textures of whole fours: some drivers keep odd widths in slow memory.</summary>
    public int UsedWidth => (right + 3) & ~3;

    public int UsedHeight => (bottom + 3) & ~3;

    public bool TryPlace(int boxWidth, int boxHeight, out Point at)
    {
        at = default;
        var best = height + 1;
        for (var i = 0; i < steps.Count; i++)
        {
            // Most places lie too low already at their first step.
            if (steps[i].Y + boxHeight < best && FindTop(i, boxWidth) is { } top && top + boxHeight < best)
            {
                best = top + boxHeight;
                at = new Point(steps[i].X, top);
            }
        }
        if (best > height)
        {
            return false;
        }
        Raise(at.X, boxWidth, best);
        right = Math.Max(right, at.X + boxWidth);
        bottom = Math.Max(bottom, best);
        return true;
    }

    int? FindTop(int first, int boxWidth)
    {
        if (steps[first].X + boxWidth > width)
        {
            return null;
        }
        var top = 0;
        for (int i = first, left = boxWidth; left > 0; i++)
        {
            top = Math.Max(top, steps[i].Y);
            left -= steps[i].Width;
        }
        return top;
    }

    void Raise(int x, int boxWidth, int y)
    {
        var index = steps.FindIndex(step => step.X == x);
        var covered = boxWidth;
        while (covered > 0)
        {
            var step = steps[index];
            if (step.Width > covered)
            {
                steps[index] = (step.X + covered, step.Y, step.Width - covered);
                break;
            }
            covered -= step.Width;
            steps.RemoveAt(index);
        }
        steps.Insert(index, (x, y, boxWidth));
    }
}
