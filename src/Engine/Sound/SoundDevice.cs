using Microsoft.Xna.Framework.Audio;

namespace Inkwell;

/// <summary>The machine's sound output. The window opens it; runs without a window or device stay silent.</summary>
public static class SoundDevice
{
    static readonly List<AudioSource> Sounding = [];
    static readonly List<SoundStream> Streams = [];

    public static bool IsOpen { get; private set; }

    /// <summary>The sound settings changed; true when the player's output is another device now. Runs on the main thread.</summary>
    public static event Action<bool>? Changed;

    /// <summary>Takes the default device; without one the log says so once.</summary>
    public static void Open()
    {
        if (IsOpen)
        {
            return;
        }
        try
        {
            OutputWatch.Hush();
            SoundEffect.Initialize();
            IsOpen = true;
            Engine.AddSystem(Phase.Layout, static _ => Streams.ForEach(static stream => stream.Feed()));
            OutputWatch.Start(() => Engine.Post(() => Changed?.Invoke(true)));
        }
        catch (Exception error) when (error is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            Log.Warning("there is no sound device; the game is silent");
        }
    }

    /// <summary>Moves the output to the device that is the default now, with the same configuration.</summary>
    public static void Reset()
    {
        if (IsOpen)
        {
            OutputWatch.Reopen();
        }
        UpdateVolumes();
    }

    internal static SoundEffectInstance? Start(AudioSource source, SoundClip clip, float from)
    {
        if (!IsOpen)
        {
            return null;
        }
        try
        {
            var voice = source.Loop && clip.IsLong ? Stream(clip, from) : clip.Instance();
            voice.IsLooped = source.Loop && !clip.IsLong;
            voice.Volume = Mixer.Factor(source.Volume);
            voice.Pitch = MathF.Log2(source.Pitch);
            voice.Play();
            Sounding.Add(source);
            return voice;
        }
        catch (Exception error) when (error is InstancePlayLimitException or NoAudioHardwareException or IOException)
        {
            Log.Warning($"sound {clip.Name} can't be played: {error.Message}");
            return null;
        }
    }

    internal static void End(AudioSource source, SoundEffectInstance voice)
    {
        Sounding.Remove(source);
        Streams.RemoveAll(stream => stream.Voice == voice);
        voice.Stop();
        voice.Dispose();
    }

    static DynamicSoundEffectInstance Stream(SoundClip clip, float from)
    {
        var stream = new SoundStream(clip, from);
        Streams.Add(stream);
        return stream.Voice;
    }

    internal static void UpdateVolumes()
    {
        foreach (var source in Sounding)
        {
            source.UpdateVolume();
        }
    }
}
