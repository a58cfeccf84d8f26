/*
 * Packs pixels as a row of stretches, each a number with the length above its two lowest bits and
 * the kind in them; literal stretches are followed by their raw pixels. Pack chooses the longer
 * repeat at each place and gathers what doesn't repeat. Unpack plays the stretches back in order,
 * each repeat copying from pixels already restored. The packed bytes hold neither width nor size,
 * so Unpack needs the width given to Pack and a target of exactly the right length.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Inkwell;

/// <summary>A fast squeeze for flat-coloured pictures: each stretch of pixels repeats its left neighbour, the row above, or stands as it is.</summary>
/// <remarks>Unpacking is little more than copying memory, which keeps the first frame of a scene quick.</remarks>
static class PixelCodec
{
    const int Literal = 0;
    const int Left = 1;
    const int Above = 2;
    const int ShortestRepeat = 3;

    public static byte[] Pack(ReadOnlySpan<byte> rgba, int width)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(rgba);
        using var packed = new MemoryStream(rgba.Length / 4);
        using var to = new BinaryWriter(packed);
        // Pixels before done are written; the literals after it wait until a repeat or the end
        // closes their stretch.
        var done = 0;
        var literals = 0;
        while (done + literals < pixels.Length)
        {
            var at = done + literals;
            // The first pixel has no left neighbour and the first row none above, so neither may
            // start such a repeat.
            var left = at > 0 ? Run(pixels, at, 1) : 0;
            var above = at >= width ? Run(pixels, at, width) : 0;
            if (Math.Max(left, above) < ShortestRepeat)
            {
                literals++;
                continue;
            }
            WriteLiterals(to, pixels.Slice(done, literals));
            var length = Math.Max(left, above);
            // On a tie the row above wins. A run of 32 from above gives 32 * 4 + 2 = 130, which
            // takes two bytes; up to 31 pixels fit in one.
            to.Write7BitEncodedInt((length << 2) | (above >= left ? Above : Left));
            done = at + length;
            literals = 0;
        }
        WriteLiterals(to, pixels.Slice(done, literals));
        return packed.ToArray();
    }

    // Runs only a few times in a program's life, all at its start: waiting for a better compilation would cost more than it takes.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Unpack(ReadOnlySpan<byte> packed, int width, Span<byte> rgba)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(rgba);
        var from = 0;
        var at = 0;
        while (at < pixels.Length)
        {
            var word = ReadNumber(packed, ref from);
            var length = (int)(word >> 2);
            var target = pixels.Slice(at, length);
            switch (word & 3)
            {
                case Literal:
                    packed.Slice(from, length * 4).CopyTo(MemoryMarshal.AsBytes(target));
                    from += length * 4;
                    break;
                case Left:
                    target.Fill(pixels[at - 1]);
                    break;
                default:
                    // A run may be longer than a row and then repeats pixels it has just written,
                    // so it is copied a row at a time: width 4 and length 10 make pieces of 4, 4
                    // and 2.
                    for (var copied = 0; copied < length; copied += width)
                    {
                        var piece = Math.Min(width, length - copied);
                        pixels.Slice(at + copied - width, piece).CopyTo(target[copied..]);
                    }
                    break;
            }
            at += length;
        }
    }

    /// <summary>
    /// Compares the picture with itself shifted by the distance. The two may overlap: 100 equal
    /// pixels are one literal and a left run of 99.
    /// </summary>
    static int Run(ReadOnlySpan<uint> pixels, int at, int distance) =>
        pixels[at..].CommonPrefixLength(pixels[(at - distance)..]);

    static void WriteLiterals(BinaryWriter to, ReadOnlySpan<uint> pixels)
    {
        // Two repeats in a row leave nothing between them, and then no number is written.
        if (pixels.Length > 0)
        {
            to.Write7BitEncodedInt(pixels.Length << 2);
            to.Write(MemoryMarshal.AsBytes(pixels));
        }
    }

    /// <summary>
    /// Undoes Write7BitEncodedInt: seven bits per byte, lowest first, with the top bit set while
    /// more follow. The bytes 130 and 1 give 2 + 128 = 130.
    /// </summary>
    static uint ReadNumber(ReadOnlySpan<byte> packed, ref int from)
    {
        uint value = 0;
        for (var shift = 0; ; shift += 7)
        {
            var part = packed[from++];
            value |= (uint)(part & 0x7F) << shift;
            if (part < 0x80)
            {
                return value;
            }
        }
    }
}
