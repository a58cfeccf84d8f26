/*
 * Writes a sound file per name into a temporary folder, opens Sounds on that folder and lists the
 * clip names heard in both scenes; disposing points Sounds elsewhere and removes the folder.
 */
using System.Buffers.Binary;

namespace SpiltInk.Tests;

/// <summary>Sounds of one second under the names that a test needs.</summary>
public sealed class Clips : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public Clips(params string[] names)
    {
        // The header takes 44 bytes; 2000 bytes of 16-bit samples on one channel make 1000
        // samples, one second at the rate set below.
        var wav = new byte[44 + 2000];
        BinaryPrimitives.WriteInt16LittleEndian(wav.AsSpan(22), 1);
        BinaryPrimitives.WriteInt32LittleEndian(wav.AsSpan(24), 1000);
        foreach (var name in names)
        {
            File.WriteAllBytes(Path.Combine(folder, name + ".wav"), wav);
        }
        Sounds.Open(folder);
    }

    /// <summary>Everything that plays now.</summary>
    public static IEnumerable<string> Heard() =>
        Scenes.Kept.Roots.Concat(Scenes.Current!.Roots).SelectMany(root => root.GetAllBelow<AudioSource>()).Where(source => source.IsPlaying).Select(source => source.Clip!.Name);

    public void Dispose()
    {
        // Comes before the delete, so that Sounds does not stay pointed at a folder that is gone.
        Sounds.Open("");
        Directory.Delete(folder, true);
    }
}
