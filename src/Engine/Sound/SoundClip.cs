using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

namespace Inkwell;

/// <summary>A baked sound: 16-bit samples in a WAV file, read when it is first heard.</summary>
public sealed class SoundClip
{
    const int HeaderSize = 44;

    readonly string path;
    SoundEffect? effect;

    SoundClip(string name, string path, int channels, int rate, int frames)
    {
        Name = name;
        this.path = path;
        Channels = channels;
        Rate = rate;
        Frames = frames;
    }

    public string Name { get; }

    public float Seconds => (float)Frames / Rate;

    public int Channels { get; }

    /// <summary>Samples a second.</summary>
    public int Rate { get; }

    /// <summary>Samples of one channel.</summary>
    internal int Frames { get; }

    internal int FrameSize => 2 * Channels;

    /// <summary>Too long to be held in memory.</summary>
    internal bool IsLong => Seconds > 10;

    /// <summary>The clip of a baked folder; none when there is no such file.</summary>
    internal static SoundClip? Open(string folder, string name)
    {
        var path = Path.Combine(folder, name + ".wav");
        if (!File.Exists(path))
        {
            return null;
        }
        Span<byte> header = stackalloc byte[HeaderSize];
        using var file = File.OpenRead(path);
        if (file.ReadAtLeast(header, HeaderSize, throwOnEndOfStream: false) < HeaderSize)
        {
            return null;
        }
        var channels = BinaryPrimitives.ReadInt16LittleEndian(header[22..]);
        var rate = BinaryPrimitives.ReadInt32LittleEndian(header[24..]);
        return new SoundClip(name, path, channels, rate, (int)(file.Length - HeaderSize) / (2 * channels));
    }

    internal static void Write(string path, short[] samples, int channels, int rate)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        file.Write(HeaderSize - 8 + samples.Length * 2);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(rate);
        file.Write(rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(samples.Length * 2);
        file.Write(MemoryMarshal.AsBytes<short>(samples));
    }

    /// <summary>All samples, the channels' in turn.</summary>
    public short[] ReadSamples()
    {
        var bytes = File.ReadAllBytes(path).AsSpan(HeaderSize);
        return MemoryMarshal.Cast<byte, short>(bytes).ToArray();
    }

    /// <summary>Reads samples from a place on, up to the end, and tells how many bytes it got.</summary>
    internal int Read(Span<byte> into, int frame)
    {
        using var file = File.OpenRead(path);
        file.Position = HeaderSize + (long)frame * FrameSize;
        return file.ReadAtLeast(into, into.Length, throwOnEndOfStream: false);
    }

    internal SoundEffectInstance Instance()
    {
        effect ??= new SoundEffect(File.ReadAllBytes(path)[HeaderSize..], Rate, (AudioChannels)Channels);
        return effect.CreateInstance();
    }
}
