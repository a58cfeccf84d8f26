using System.Security.Cryptography;

namespace Inkwell;

/// <summary>Turns the sound texts of a content folder into clips that the game plays.</summary>
public static class SoundBakery
{
    /// <summary>Part of every key: raise it when the same text would sound different.</summary>
    internal const string Version = "2";

    const string InstrumentFile = "instruments.txt";

    /// <summary>Brings the output folder up to date, baking only what changed; false when a text is at fault.</summary>
    /// <param name="contentFolder">The folder that holds sounds/.</param>
    /// <param name="outputFolder">Where the clips go, a WAV file for each text.</param>
    /// <param name="log">Receives a line for each fault and one at the end.</param>
    public static bool Run(string contentFolder, string outputFolder, Action<string> log)
    {
        var clock = System.Diagnostics.Stopwatch.StartNew();
        var source = Path.Combine(contentFolder, "sounds");
        Directory.CreateDirectory(outputFolder);
        if (!Directory.Exists(source))
        {
            return true;
        }
        var instrumentPath = Path.Combine(source, InstrumentFile);
        var instrumentLines = File.Exists(instrumentPath) ? File.ReadAllLines(instrumentPath) : [];
        var texts = Directory.EnumerateFiles(source, "*.txt").Where(path => Path.GetFileName(path) != InstrumentFile).Order(StringComparer.Ordinal).ToList();
        Sweep(outputFolder, texts);

        Instruments instruments;
        try
        {
            instruments = new Instruments(instrumentLines, instrumentPath);
        }
        catch (FormatException error)
        {
            log(error.Message);
            return false;
        }
        var (baked, faults) = (0, 0);
        Parallel.ForEach(texts, path =>
        {
            var lines = File.ReadAllLines(path);
            var target = Path.Combine(outputFolder, Path.GetFileNameWithoutExtension(path) + ".wav");
            var key = Key([Version, .. instrumentLines, .. lines]);
            if (File.Exists(target) && File.Exists(target + ".key") && File.ReadAllText(target + ".key") == key)
            {
                return;
            }
            try
            {
                var samples = Score.Parse(lines, path).Render(instruments);
                SoundClip.Write(target, samples, channels: 2, Synth.Rate);
                File.WriteAllText(target + ".key", key);
                Interlocked.Increment(ref baked);
            }
            catch (FormatException error)
            {
                Interlocked.Increment(ref faults);
                log(error.Message.StartsWith(path, StringComparison.Ordinal) ? error.Message : $"{path}: {error.Message}");
            }
        });
        if (baked > 0)
        {
            log($"baked {baked} of {texts.Count} sounds in {clock.Elapsed.TotalSeconds:0.0} s");
        }
        return faults == 0;
    }

    static string Key(string[] lines) =>
        Convert.ToHexString(SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(string.Join('\n', lines))));

    static void Sweep(string outputFolder, List<string> texts)
    {
        var names = texts.Select(path => Path.GetFileNameWithoutExtension(path)).ToHashSet();
        foreach (var path in Directory.EnumerateFiles(outputFolder, "*.wav*"))
        {
            if (!names.Contains(Path.GetFileName(path).Split('.')[0]))
            {
                File.Delete(path);
            }
        }
    }
}
