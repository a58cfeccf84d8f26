using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using GpuColor = Microsoft.Xna.Framework.Color;

namespace Inkwell;

/// <summary>Draws frames with a graphics device: to the window, or to a picture of any size.</summary>
public sealed class Renderer : IDisposable
{
    const int QuadsPerCall = 16000;

    readonly GraphicsDevice device;
    readonly SharedSheet sheet;
    readonly Batch batch;
    readonly SpriteEffect effect;
    readonly IndexBuffer indices;
    readonly SpriteBatch stretcher;
    DynamicVertexBuffer vertices;
    RenderTarget2D? coarse;

    public Renderer(GraphicsDevice device)
    {
        this.device = device;
        stretcher = new SpriteBatch(device);
        sheet = new SharedSheet(device);
        batch = new Batch(sheet);
        effect = new SpriteEffect(device);
        indices = MakeIndices(device);
        vertices = MakeVertices(4 * 4096);
    }

    /// <summary>The colour of the bars beside the picture when the window has other proportions.</summary>
    public static Color Background { get; set; } = new(0.07f, 0.05f, 0.13f);

    /// <summary>The share of the window's lines and columns in which the world is drawn: below 1 a weak machine has less to do. What lies on canvases stays sharp.</summary>
    public static float Resolution { get; set; } = 1;

    /// <summary>Draw calls of the last frame.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>Where the canvas lies in a target: its scale and its upper left corner.</summary>
    public static (float Scale, Vector2 Corner) Fit(int width, int height)
    {
        var scale = MathF.Min(width / Canvas.Reference.X, height / Canvas.Reference.Y);
        var corner = (new Vector2(width, height) - Canvas.Reference * scale) / 2;
        return (scale, new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)));
    }

    /// <summary>Draws the running scenes into the window.</summary>
    public void DrawWindow(int width, int height)
    {
        if (Resolution >= 1)
        {
            Draw(null, width, height);
            return;
        }
        var (columns, lines) = (Math.Max(1, (int)(width * Resolution)), Math.Max(1, (int)(height * Resolution)));
        if (coarse?.Width != columns || coarse.Height != lines)
        {
            coarse?.Dispose();
            coarse = new RenderTarget2D(device, columns, lines);
        }
        Draw(coarse, columns, lines, Stage.DrawWorld);
        Draw(null, width, height, Stage.DrawCanvases, coarse);
    }

    /// <summary>Draws the running scenes into a target, or into the window when there is none.</summary>
    public void Draw(RenderTarget2D? target, int width, int height) => Draw(target, width, height, Stage.Draw);

    /// <summary>Draws what the last frame was made of once more, without a look at the scenes: that is what drawing costs at least.</summary>
    public void Repeat(RenderTarget2D target)
    {
        device.SetRenderTarget(target);
        device.Clear(new GpuColor(Background.R, Background.G, Background.B));
        Submit();
    }

    /// <summary>Draws a part of the scenes over a picture that is stretched to the target.</summary>
    void Draw(RenderTarget2D? target, int width, int height, Action<Batch, Matrix3x2, float> part, Texture2D? ground = null)
    {
        var (scale, corner) = Fit(width, height);
        var toTarget = Matrix3x2.CreateScale(scale, -scale);
        toTarget.Translation = corner + Canvas.Reference * scale / 2;
        Gather();
        if (sheet.IsFull)
        {
            sheet.Clear();
            Gather();
        }
        sheet.PaintCopies();
        device.SetRenderTarget(target);
        device.Clear(new GpuColor(Background.R, Background.G, Background.B));
        if (ground != null)
        {
            stretcher.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.LinearClamp);
            stretcher.Draw(ground, new Microsoft.Xna.Framework.Rectangle(0, 0, width, height), GpuColor.White);
            stretcher.End();
        }
        Submit();

        void Gather()
        {
            do
            {
                batch.Begin(corner, corner + Canvas.Reference * scale);
                part(batch, toTarget, scale);
            }
            while (sheet.LoadAwaited());
        }
    }

    /// <summary>Draws a frame into a PNG of any size.</summary>
    public void Save(string path, int width, int height)
    {
        using var target = new RenderTarget2D(device, width, height);
        Draw(target, width, height);
        device.SetRenderTarget(null);
        var pixels = new byte[width * height * 4];
        target.GetData(pixels);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder)
        {
            Directory.CreateDirectory(folder);
        }
        File.WriteAllBytes(path, data.ToArray());
    }

    public void Dispose()
    {
        sheet.Dispose();
        stretcher.Dispose();
        coarse?.Dispose();
        effect.Dispose();
        indices.Dispose();
        vertices.Dispose();
    }

    void Submit()
    {
        DrawCalls = 0;
        if (batch.VertexCount == 0)
        {
            return;
        }
        if (vertices.VertexCount < batch.VertexCount)
        {
            vertices.Dispose();
            vertices = MakeVertices(batch.VertexArray.Length);
        }
        vertices.SetData(batch.VertexArray, 0, batch.VertexCount, SetDataOptions.Discard);
        device.SetVertexBuffer(vertices);
        device.Indices = indices;
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = RasterizerState.CullNone;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        effect.CurrentTechnique.Passes[0].Apply();
        var runs = batch.Runs;
        for (var i = 0; i < runs.Count; i++)
        {
            var end = i + 1 < runs.Count ? runs[i + 1].First : batch.VertexCount;
            device.Textures[0] = runs[i].Texture;
            for (var first = runs[i].First; first < end; first += QuadsPerCall * 4)
            {
                var quads = Math.Min(QuadsPerCall, (end - first) / 4);
                device.DrawIndexedPrimitives(PrimitiveType.TriangleList, first, 0, quads * 2);
                DrawCalls++;
            }
        }
    }

    DynamicVertexBuffer MakeVertices(int count) => new(device, VertexPositionColorTexture.VertexDeclaration, count, BufferUsage.WriteOnly);

    static IndexBuffer MakeIndices(GraphicsDevice device)
    {
        var values = new ushort[QuadsPerCall * 6];
        for (var quad = 0; quad < QuadsPerCall; quad++)
        {
            var (to, from) = (quad * 6, quad * 4);
            values[to] = (ushort)from;
            values[to + 1] = (ushort)(from + 1);
            values[to + 2] = (ushort)(from + 2);
            values[to + 3] = (ushort)from;
            values[to + 4] = (ushort)(from + 2);
            values[to + 5] = (ushort)(from + 3);
        }
        var buffer = new IndexBuffer(device, IndexElementSize.SixteenBits, values.Length, BufferUsage.WriteOnly);
        buffer.SetData(values);
        return buffer;
    }
}
