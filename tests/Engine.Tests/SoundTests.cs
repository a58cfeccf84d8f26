using Inkwell;

namespace Engine.Tests;

[Collection("engine")]
public sealed class SoundTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public SoundTests()
    {
        Inkwell.Engine.Reset();
        Scenes.StartEmpty();
    }

    public void Dispose()
    {
        Directory.Delete(folder, true);
        Inkwell.Engine.Reset();
    }

    [Fact]
    public void Every_sound_of_the_content_can_be_heard_and_loops_without_a_click()
    {
        var content = Path.Combine(Tools.FindRoot(), "content");
        var faults = new List<string>();
        SoundBakery.Run(content, folder, text =>
        {
            if (!text.StartsWith("baked", StringComparison.Ordinal))
            {
                faults.Add(text);
            }
        });
        Sounds.Open(folder);
        foreach (var path in Directory.GetFiles(folder, "*.wav"))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            var clip = Assets.Get<SoundClip>(name)!;
            var isLoop = File.ReadLines(Path.Combine(content, "sounds", name + ".txt")).Contains("loop");
            faults.AddRange(clip.Channels == 2 ? [] : [$"{name} has {clip.Channels} channels"]);
            faults.AddRange(FaultsOf(clip.ReadSamples(), clip.Channels, isLoop).Select(fault => $"{name} {fault}"));
        }
        Assert.Empty(faults);
        Assert.NotEmpty(Directory.GetFiles(folder, "*.wav"));
    }

    [Fact]
    public void A_fault_in_a_sound_text_is_told_with_its_line_and_spares_the_others()
    {
        var sounds = Directory.CreateDirectory(Path.Combine(folder, "sounds")).FullName;
        File.WriteAllText(Path.Combine(sounds, "instruments.txt"), "instrument flute\nsine level=0.5\n");
        File.WriteAllText(Path.Combine(sounds, "Short.txt"), "track flute\n| c5:1 d5 e5 |\n");
        File.WriteAllText(Path.Combine(sounds, "Good.txt"), "track flute\n| c5:1 d5 e5 f5 |\n");
        var baked = Path.Combine(folder, "baked");
        var log = new List<string>();
        Assert.False(SoundBakery.Run(folder, baked, log.Add));
        Assert.Contains(log, line => line.Contains("Short.txt(2): the bar 'c5:1 d5 e5' holds 3 beats, not 4", StringComparison.Ordinal));
        Assert.True(File.Exists(Path.Combine(baked, "Good.wav")));

        File.Delete(Path.Combine(sounds, "Short.txt"));
        log.Clear();
        Assert.True(SoundBakery.Run(folder, baked, log.Add));
        Assert.Empty(log);
    }

    [Fact]
    public void A_source_plays_its_clip_for_as_long_as_it_lasts_also_without_a_device()
    {
        var sounds = Directory.CreateDirectory(Path.Combine(folder, "sounds")).FullName;
        File.WriteAllText(Path.Combine(sounds, "Tick.txt"), "sine hz=400 time=0.5\n");
        SoundBakery.Run(folder, folder, _ => { });
        Sounds.Open(folder);
        var sources = new[] { new SceneObject().Add<AudioSource>(), new SceneObject().Add<AudioSource>() };
        sources[0].Play();
        Assert.False(sources[0].IsPlaying);

        sources[0].Clip = Assets.Get<SoundClip>("Tick");
        sources[0].Play();
        Assert.Same(sources[1], AudioSource.FirstIdle(sources));
        sources[1].Clip = sources[0].Clip;
        sources[1].Loop = true;
        sources[1].Play();
        Assert.Null(AudioSource.FirstIdle(sources));
        Inkwell.Engine.Step(1);
        Assert.Same(sources[0], AudioSource.FirstIdle(sources));
        sources[1].Object.SetActive(false);
        Assert.False(sources[1].IsPlaying);
    }

    static IEnumerable<string> FaultsOf(short[] samples, int channels, bool isLoop)
    {
        var loudest = samples.Max(sample => Math.Abs((int)sample));
        var power = Math.Sqrt(samples.Average(sample => (double)sample * sample));
        if (power < 150)
        {
            yield return $"is all but silent ({power:0})";
        }
        if (loudest > 0.8 * short.MaxValue)
        {
            yield return $"is so loud that it distorts ({loudest})";
        }
        for (var channel = 0; channel < channels; channel++)
        {
            int At(int index) => samples[((index * channels) + samples.Length) % samples.Length + channel];
            int Step(int index) => Math.Abs(At(index) - At(index - 1));
            var near = Enumerable.Range(1, 2000).Max(i => isLoop ? Math.Max(Step(i), Step(-i)) : 0);
            if (isLoop ? Step(0) > near * 1.5 + 50 : Math.Abs(At(0)) > 1500)
            {
                yield return $"clicks at its {(isLoop ? "seam" : "start")}";
            }
        }
    }
}
