using System.Security.Cryptography;
using System.Text;

namespace Inkwell;

/// <summary>The drawings and sounds of a content folder as the game loads them; knows what it was baked from.</summary>
public static class BakedFolder
{
    /// <summary>Written last, and only when all went well: an interrupted or faulty run is made up for by the next one.</summary>
    const string StampFile = "baked.txt";

    const int PieceBytes = 64 * 1024;

    static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(200);

    /// <summary>Bakes when anything is missing or has changed; false when a drawing or a sound is at fault.</summary>
    /// <param name="contentFolder">The folder that holds art/ and sounds/.</param>
    /// <param name="bakedFolder">Where all of it goes.</param>
    /// <param name="log">Receives a line for each fault, and progress on long runs.</param>
    /// <param name="processes">As for <see cref="Bakery.Run"/>.</param>
    /// <param name="cacheFolder">As for <see cref="Bakery.Run"/>.</param>
    public static bool Update(string contentFolder, string bakedFolder, Action<string> log, int? processes = null, string? cacheFolder = null)
    {
        var stamp = Path.Combine(bakedFolder, StampFile);
        var sources = KeyOf(contentFolder);
        bool IsCurrent() => File.Exists(stamp) && File.ReadAllText(stamp) == sources;
        if (IsCurrent())
        {
            return true;
        }
        Directory.CreateDirectory(bakedFolder);
        using var turn = TakeTurn(Path.Combine(bakedFolder, "in use"));
        if (IsCurrent())
        {
            return true;
        }
        File.Delete(stamp);
        log("baking new drawings and sounds; the first time takes a while");
        var soundsAreGood = SoundBakery.Run(contentFolder, Path.Combine(bakedFolder, "sounds"), log);
        if (!Bakery.Run(contentFolder, bakedFolder, log, processes: processes, cacheFolder: cacheFolder) || !soundsAreGood)
        {
            return false;
        }
        File.WriteAllText(stamp, sources);
        return true;
    }

    static string KeyOf(string contentFolder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes($"{Bakery.Version}|{SoundBakery.Version}"));
        var piece = new byte[PieceBytes];
        // The same on every system, so that a published game takes its baked folder along.
        foreach (var name in Sources(contentFolder).Select(path => Path.GetRelativePath(contentFolder, path).Replace('\\', '/')).Order(StringComparer.Ordinal))
        {
            using var file = File.OpenHandle(Path.Combine(contentFolder, name));
            hash.AppendData(Encoding.UTF8.GetBytes($"|{name}|{RandomAccess.GetLength(file)}|"));
            for (var at = 0L; RandomAccess.Read(file, piece, at) is var count and > 0; at += count)
            {
                hash.AppendData(piece, 0, count);
            }
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    static IEnumerable<string> Sources(string contentFolder)
    {
        var (art, sounds) = (Path.Combine(contentFolder, "art"), Path.Combine(contentFolder, "sounds"));
        return Directory.EnumerateFiles(art, "*.svg", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(art, "*.xml"))
            .Concat(Directory.Exists(sounds) ? Directory.EnumerateFiles(sounds, "*.txt") : []);
    }

    /// <summary>Waits while another game bakes into the same folder.</summary>
    static FileStream TakeTurn(string path)
    {
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                Thread.Sleep(Patience);
            }
        }
    }
}
