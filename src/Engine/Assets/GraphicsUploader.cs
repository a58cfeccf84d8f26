using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Inkwell;

/// <summary>Makes textures with smaller copies of themselves, so that what is drawn small stays smooth.</summary>
public sealed class GraphicsUploader(GraphicsDevice device) : ITextureUploader
{
    public Texture2D Upload(int width, int height, byte[] pixels)
    {
        var texture = new Texture2D(device, width, height, mipmap: true, SurfaceFormat.Color);
        texture.SetData(0, null, pixels, 0, pixels.Length);
        var from = MemoryMarshal.Cast<byte, uint>(pixels);
        for (var level = 1; width > 1 || height > 1; level++)
        {
            var half = Halve(from, ref width, ref height);
            texture.SetData(level, null, half, 0, half.Length);
            from = half;
        }
        return texture;
    }

    // Most textures are made in a program's first moments: waiting for a better compilation would cost more than it takes.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static uint[] Halve(ReadOnlySpan<uint> from, ref int width, ref int height)
    {
        var (w, h) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var to = GC.AllocateUninitializedArray<uint>(w * h);
        var right = width > 1 ? 1 : 0;
        var below = height > 1 ? width : 0;
        for (var y = 0; y < h; y++)
        {
            var row = from[(y * 2 * width)..];
            var target = to.AsSpan(y * w, w);
            for (var x = 0; x < target.Length; x++)
            {
                var i = x * 2;
                target[x] = Middle(Middle(row[i], row[i + right]), Middle(row[i + below], row[i + below + right]));
            }
        }
        (width, height) = (w, h);
        return to;
    }

    /// <summary>The mean of all four bytes at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static uint Middle(uint a, uint b) => (a & b) + (((a ^ b) & 0xFEFEFEFE) >> 1);
}
