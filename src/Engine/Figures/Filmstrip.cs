/*
 * Renders a clip or a particle effect as a contact sheet of numbered moments and saves it as a
 * PNG. Both Write methods hand Draw a function that produces the caption and parts of one frame;
 * Draw lays out the cells and PagePictures paints each sprite with Skia. The functions carry state
 * from frame to frame, a pose in one case and running emitters in the other, so Draw has to ask
 * for frames in ascending order.
 */
using SkiaSharp;

namespace Inkwell;

/// <summary>Draws moments of a clip side by side into a picture, without a window: how movements are judged.</summary>
public static class Filmstrip
{
    const int FrameWidth = 330;
    const int FrameHeight = 300;
    const int Middle = 140;
    const int Ground = 250;
    const int PerRow = 5;
    const float Tick = 1 / 60f;

    /// <summary>Writes a PNG of a figure's clip; the height is that of the visible world in units.</summary>
    public static void Write(Figure figure, string clipName, string file, int frames = 10, float height = 6.2f)
    {
        var clip = figure.Clips.GetValueOrDefault(clipName)
            ?? throw new ArgumentException($"{figure.Name} has no clip '{clipName}': {string.Join(", ", figure.Clips.Keys)}");
        var pose = new FigurePose(figure);
        var dress = new FigureDress(figure);
        var span = clip.Length / frames;
        Draw(file, frames, height, Ground, i =>
        {
            // A loop's end is its beginning, so it is left out: a looped clip of 1 second in 10
            // frames is taken at 0, 0.1 up to 0.9, while one that isn't looped runs from 0 to
            // exactly 1.
            var time = clip.Length * i / (clip.IsLooped ? frames : frames - 1);
            // Plays the stretch before the moment in small ticks, so that Solve gets time to pass;
            // the first frame has nothing before it and skips this. The call after the loop then
            // lands on the exact time with no seconds added.
            for (var at = i == 0 ? time : time - span; at < time; at += Tick)
            {
                Pose(at, Tick);
            }
            Pose(time, 0);
            // Lists the events since one span earlier, without the start but with the end: for a
            // looped clip of 1 second in 10 frames, an event at 0.25 is written under 0.3.
            var calls = clip.Events.Where(call => call.Time > time - span && call.Time <= time).Select(call => $"{call.Operation}({call.Argument})");
            return ($"{time:0.000}  {string.Join(' ', calls)}", dress.Arrange(pose).ToArray());
        });

        void Pose(float at, float seconds)
        {
            pose.Rest();
            pose.Apply(clip, at);
            pose.Solve(seconds);
        }
    }

    /// <summary>Writes a PNG of a particle effect from its start to its end.</summary>
    public static void Write(Effect effect, string file, int frames = 10, float height = 6.2f)
    {
        var runs = effect.Emitters.Select(emitter => new EmitterRun(emitter)).ToArray();
        // The longest emitter sets the length. A delay of 0.5, a length of 1 and a longest life of
        // 0.8 give 3.1 with a rate above zero and 2.3 without.
        var length = effect.Emitters.Max(emitter => emitter.Delay + emitter.Length + (emitter.Life.To * (emitter.Rate > 0 ? 2 : 1)));
        var now = 0f;
        Draw(file, frames, height, FrameHeight / 2, i =>
        {
            // Each frame is taken at the middle of its share: 2 seconds in 10 frames aim at 0.1,
            // 0.3 and so on. The clock only runs forward and stops on the first tick at or past
            // the aim, and the caption shows that real time.
            for (; now < length * (i + 0.5f) / frames; now += Tick)
            {
                foreach (var run in runs)
                {
                    run.Update(Tick, isEmitting: true, Matrix3x2.Identity);
                }
            }
            return ($"{now:0.000}", [.. runs.SelectMany(run => Enumerable.Range(0, run.Count).Select(one => run[one])).OfType<DrawnPart>()]);
        });
    }

    static void Draw(string file, int frames, float height, int zero, Func<int, (string Text, DrawnPart[] Parts)> takeFrame)
    {
        using var pages = new PagePictures();
        // The number of rows is rounded up: 12 frames make 3 rows, a picture of 1650 by 900.
        using var picture = new SKBitmap(FrameWidth * Math.Min(frames, PerRow), FrameHeight * ((frames + PerRow - 1) / PerRow));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(new SKColor(0xFFBFE3D0));
        using var ground = new SKPaint { Color = new SKColor(0xFF7FBF68) };
        using var grid = new SKPaint { Color = new SKColor(0x30000000) };
        using var ink = new SKPaint { Color = new SKColor(0xFF2A1B3D), IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 15);
        var scale = FrameHeight / height;
        for (var i = 0; i < frames; i++)
        {
            var (text, parts) = takeFrame(i);
            var (left, top) = (i % PerRow * FrameWidth, i / PerRow * FrameHeight);
            // PagePictures.Draw replaces the canvas matrix, so the background and text must be
            // drawn before the parts, and Restore must bring back matrix and clip for the next
            // cell.
            canvas.Save();
            canvas.ClipRect(new SKRect(left, top, left + FrameWidth, top + FrameHeight));
            canvas.DrawRect(left, top + Ground, FrameWidth, FrameHeight - Ground, ground);
            canvas.DrawRect(left, top, 1, FrameHeight, grid);
            canvas.DrawRect(left + Middle, top, 1, FrameHeight, grid);
            canvas.DrawText(text, left + 6, top + FrameHeight - 8, SKTextAlign.Left, font, ink);
            foreach (var part in parts)
            {
                // Turns units with y up into pixels with y down, then moves the origin to the
                // cell's middle line and the given zero height.
                var place = part.Place * Matrix3x2.CreateScale(scale, -scale) * Matrix3x2.CreateTranslation(left + Middle, top + zero);
                pages.Draw(canvas, part.Sprite, place, part.Color);
            }
            canvas.Restore();
        }
        // The file is opened only after all frames are drawn, so a failure while drawing leaves an
        // existing one untouched.
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
    }
}

/// <summary>Atlas pages as pictures that Skia draws from.</summary>
sealed class PagePictures : IDisposable
{
    readonly Dictionary<AtlasPage, SKImage> pages = [];

    public void Dispose()
    {
        foreach (var page in pages.Values)
        {
            page.Dispose();
        }
    }

    /// <summary>Draws a sprite whose pivot stands at 0, 0 of a place (canvas pixels, y is up) that leads to the picture.</summary>
    public void Draw(SKCanvas canvas, Sprite sprite, Matrix3x2 place, Color color)
    {
        // Pixels are read once per page and the image is kept until Dispose, since many sprites
        // share a page.
        if (!pages.TryGetValue(sprite.Page, out var page))
        {
            using var pixels = SKData.CreateCopy(sprite.Page.ReadPixels());
            page = SKImage.FromPixels(new SKImageInfo(sprite.Page.Width, sprite.Page.Height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels);
            pages[sprite.Page] = page;
        }
        // SKMatrix takes its numbers row by row, unlike Matrix3x2. The second column is negated
        // because the rectangle below has y down while the place expects y up; with the flip in
        // Filmstrip.Draw the picture stands upright again.
        canvas.SetMatrix(new SKMatrix(place.M11, -place.M21, place.M31, place.M12, -place.M22, place.M32, 0, 0, 1));
        var source = new SKRect(sprite.Source.Left, sprite.Source.Top, sprite.Source.Right, sprite.Source.Bottom);
        // The pivot becomes 0, 0 and the bleed widens each side: size 40 by 100, pivot 20, 10 and
        // a bleed of 1 give -21, -11 to 21, 91.
        var target = new SKRect(
            -sprite.Pivot.X - sprite.Bleed.Left,
            -sprite.Pivot.Y - sprite.Bleed.Top,
            sprite.Size.X - sprite.Pivot.X + sprite.Bleed.Right,
            sprite.Size.Y - sprite.Pivot.Y + sprite.Bleed.Bottom);
        using var tint = new SKPaint { IsAntialias = true };
        if (color != Color.White)
        {
            // Four rows of five, one each for red, green, blue and alpha; the factors on the
            // diagonal multiply their own channel and the last column adds nothing.
            tint.ColorFilter = SKColorFilter.CreateColorMatrix(
                [color.R, 0, 0, 0, 0, 0, color.G, 0, 0, 0, 0, 0, color.B, 0, 0, 0, 0, 0, color.A, 0]);
        }
        canvas.DrawImage(page, source, target, new SKSamplingOptions(SKFilterMode.Linear), tint);
    }
}
