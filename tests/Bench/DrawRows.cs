using System.Numerics;
using Inkwell;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Bench;

/// <summary>What drawing costs: a crowd of turned sprites below an interface full of labels.</summary>
static class DrawRows
{
    const int Sprites = 1500;

    public static IEnumerable<Row> All =>
    [
        new("drawing against a bare loop of the same quads", "times", () => InWindow.Figures?.Crowd.AgainstBare, Most: 1.3),
        new("draw calls of 1500 sprites and 60 labelled buttons", "calls", () => InWindow.Figures?.Crowd.Calls, Most: 4),
        new("drawn frame, allocated", "bytes", () => InWindow.Figures?.Crowd.Bytes, Most: 128),
    ];

    public static Crowd MeasureCrowd(GraphicsDevice device, Renderer renderer)
    {
        using var target = new RenderTarget2D(device, 1280, 720);
        using var bare = new SpriteBatch(device);
        var texture = PaintSprite(0).Page.Texture!;
        FillScene(withInterface: false);
        var againstBare = Compare(target, () => renderer.Draw(target, 1280, 720), () => DrawBare(device, target, bare, texture));
        FillScene(withInterface: true);
        var bytes = Measure.Bytes(() => renderer.Draw(target, 1280, 720), 20);
        return new Crowd(againstBare, renderer.DrawCalls, bytes);
    }

    /// <summary>How much longer one way of drawing takes. Both take turns, so that whatever else the machine does slows down both.</summary>
    public static double Compare(RenderTarget2D target, Action draw, Action drawBare)
    {
        var pixel = new byte[4];
        var rounds = Enumerable.Range(0, 15)
            .Select(_ => Measure.Milliseconds(() => Finish(draw), 2) / Measure.Milliseconds(() => Finish(drawBare), 2))
            .Order().ToArray();
        return rounds[rounds.Length / 2];

        // Reading a pixel back waits until the picture is really there.
        void Finish(Action draw)
        {
            draw();
            target.GraphicsDevice.SetRenderTarget(null);
            target.GetData(0, new Microsoft.Xna.Framework.Rectangle(0, 0, 1, 1), pixel, 0, 4);
        }
    }

    static void FillScene(bool withInterface)
    {
        Scenes.StartEmpty();
        new SceneObject("camera").Add<Camera>().HalfHeight = 7.14f;
        var sprites = Enumerable.Range(0, 30).Select(PaintSprite).ToArray();
        for (var i = 0; i < Sprites; i++)
        {
            var thing = new SceneObject("sprite") { Position = new Vector3(Place(i), i * 0.01f), LocalAngles = new Vector3(0, 0, i * 7) };
            thing.Add<SpriteRenderer>().Sprite = sprites[i % sprites.Length];
        }
        if (!withInterface)
        {
            return;
        }
        var canvas = Canvas.Create("canvas", 0).Object;
        for (var i = 0; i < 60; i++)
        {
            var button = new SceneObject("button");
            button.SetParent(canvas, keepWorld: false);
            button.UseRect().AnchoredPosition = new Vector2(i % 10 * 180 - 810, i / 10 * 120 - 300);
            button.Add<Image>().Sprite = sprites[i % sprites.Length];
            var text = button.Add<Text>();
            (text.Value, text.OutlineOn) = ($"Label {i}", true);
        }
    }

    static void DrawBare(GraphicsDevice device, RenderTarget2D target, SpriteBatch batch, Texture2D texture)
    {
        device.SetRenderTarget(target);
        device.Clear(Microsoft.Xna.Framework.Color.Black);
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp, DepthStencilState.None, RasterizerState.CullNone);
        for (var i = 0; i < Sprites; i++)
        {
            var at = Place(i) * 50.4f;
            batch.Draw(
                texture, new Microsoft.Xna.Framework.Vector2(at.X + 640, 360 - at.Y), null, Microsoft.Xna.Framework.Color.White,
                i * -7 * MathF.PI / 180, new Microsoft.Xna.Framework.Vector2(32), 2 / 3f, SpriteEffects.None, 0);
        }
        batch.End();
    }

    static Vector2 Place(int i) => new(i * 37 % 240 / 10f - 12, i * 53 % 130 / 10f - 6.5f);

    static Sprite PaintSprite(int number)
    {
        using var bitmap = new SKBitmap(64, 64);
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { Color = SKColor.FromHsv(number * 12, 70, 90), IsAntialias = true })
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawCircle(32, 32, 30, paint);
        }
        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        return Assets.FromBytes($"dot {number}", png.ToArray())!;
    }

    public sealed record Crowd(double AgainstBare, double Calls, double Bytes);
}
