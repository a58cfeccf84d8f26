using System.Numerics;
using Inkwell;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using GpuColor = Microsoft.Xna.Framework.Color;
using GpuRectangle = Microsoft.Xna.Framework.Rectangle;
using GpuVector = Microsoft.Xna.Framework.Vector2;

namespace Bench;

/// <summary>What drawing costs beside a bare loop that draws the same quads. Needs a display, a virtual one will do.</summary>
public static class DrawingRows
{
    const int Width = 1920;
    const int Height = 1080;
    const int Count = 2000;

    static double drawing;
    static double bare;
    static int calls;

    public static IEnumerable<Row> All =>
    [
        new("2000 turned sprites drawn, against a bare loop", "times", () => Run() ? drawing / bare : null, Most: 1.3),
        new("2000 turned sprites drawn", "ms", () => bare > 0 ? drawing : null),
        new("draw calls for them", "calls", () => bare > 0 ? calls : null, Most: 2),
    ];

    static bool Run()
    {
        Engine.Reset();
        return WindowHost.Run(new WindowOptions { Title = "Bench", Size = (Width, Height) }, () =>
        {
            Compare(WindowHost.Device!, WindowHost.Renderer!);
            Engine.Quit();
        }) && bare > 0;
    }

    static void Compare(GraphicsDevice device, Renderer renderer)
    {
        Assets.Open(Path.Combine(Tools.FindRoot(), ".baked"), WindowHost.Uploader);
        Scenes.StartEmpty();
        new SceneObject("camera").Add(new Camera { HalfHeight = Height / 2 / Batch.PixelsPerUnit });
        var sprite = Assets.FromBytes("leaf", Leaf())!;
        var places = new (Vector2 At, float Degrees)[Count];
        var dice = new Random(7);
        for (var i = 0; i < Count; i++)
        {
            places[i] = (new Vector2(dice.Next(100, Width - 100), dice.Next(100, Height - 100)), dice.Next(360));
            var thing = new SceneObject { LocalAngles = new Vector3(0, 0, -places[i].Degrees) };
            var at = (places[i].At - new Vector2(Width, Height) / 2) / Batch.PixelsPerUnit;
            thing.LocalPosition = new Vector3(at.X, -at.Y, 0);
            thing.Add(new SpriteRenderer { Sprite = sprite });
        }
        Engine.Step(0.03f);

        using var target = new RenderTarget2D(device, Width, Height);
        using var brush = new SpriteBatch(device);
        var texture = sprite.Page.Texture!;
        var pixel = new GpuColor[1];
        void Finish() => target.GetData(0, new GpuRectangle(0, 0, 1, 1), pixel, 0, 1);

        var rounds = new List<(double Drawing, double Bare)>();
        for (var i = 0; i < 5; i++)
        {
            var own = Measure.Milliseconds(() =>
            {
                renderer.Draw(target, Width, Height);
                Finish();
            }, 3);
            var other = Measure.Milliseconds(() =>
            {
                device.SetRenderTarget(target);
                device.Clear(GpuColor.Black);
                brush.Begin();
                foreach (var (at, degrees) in places)
                {
                    brush.Draw(
                        texture,
                        new GpuVector(at.X, at.Y),
                        sprite.Source,
                        GpuColor.White,
                        degrees * MathF.PI / 180,
                        new GpuVector(sprite.Pivot.X, sprite.Pivot.Y),
                        1,
                        SpriteEffects.None,
                        0);
                }
                brush.End();
                Finish();
            }, 3);
            rounds.Add((own, other));
        }
        (drawing, bare) = rounds.OrderBy(round => round.Drawing / round.Bare).ElementAt(rounds.Count / 2);
        calls = renderer.DrawCalls;
    }

    static byte[] Leaf()
    {
        using var bitmap = new SKBitmap(64, 64);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { Color = SKColors.SeaGreen, IsAntialias = true };
        canvas.DrawOval(32, 32, 30, 18, paint);
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        return data.ToArray();
    }
}
