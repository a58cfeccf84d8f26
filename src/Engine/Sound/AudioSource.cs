using Microsoft.Xna.Framework.Audio;

namespace Inkwell;

/// <summary>Plays one clip at a time. Without a clip or a sound device it is silent, and otherwise behaves the same.</summary>
public sealed class AudioSource : Component
{
    SoundClip? clip;
    SoundEffectInstance? voice;
    double startedAt;
    double endsAt;

    /// <summary>The frame in which a source last began something that isn't a tune.</summary>
    public static long LastBegin { get; private set; } = -1;

    /// <summary>Another clip ends the one that plays.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip != value)
            {
                Stop();
                clip = value;
            }
        }
    }

    public bool Loop { get; set; }

    /// <summary>The mixer's volume that this source obeys.</summary>
    public string Volume { get; set; } = "";

    /// <summary>How much higher and faster than written the next play sounds: 1 as written, 2 an octave higher.</summary>
    public float Pitch { get; set; } = 1;

    public bool IsPlaying => Time.UnscaledNow < endsAt;

    /// <summary>Seconds from the clip's start to what is heard now.</summary>
    public float Position => IsPlaying ? (float)((Time.UnscaledNow - startedAt) % clip!.Seconds) : 0;

    /// <summary>Plays the clip from its start, or from a second on.</summary>
    public void Play(float from = 0)
    {
        Stop();
        if (clip == null || !IsActive)
        {
            return;
        }
        LastBegin = Loop ? LastBegin : Time.Frame;
        startedAt = Time.UnscaledNow - from;
        endsAt = Loop ? double.PositiveInfinity : startedAt + clip.Seconds / Pitch;
        voice = SoundDevice.Start(this, clip, from);
    }

    public void Stop()
    {
        endsAt = 0;
        if (voice != null)
        {
            SoundDevice.End(this, voice);
            voice = null;
        }
    }

    /// <summary>The first source that plays nothing, or none when all are busy.</summary>
    public static AudioSource? FirstIdle(ReadOnlySpan<AudioSource> sources)
    {
        foreach (var source in sources)
        {
            if (!source.IsPlaying)
            {
                return source;
            }
        }
        return null;
    }

    protected internal override void Hidden() => Stop();

    protected internal override void Paused(bool paused)
    {
        if (!IsPlaying)
        {
            return;
        }
        if (paused)
        {
            voice?.Pause();
        }
        else
        {
            voice?.Resume();
        }
    }

    protected internal override void Copied(CopyMap map)
    {
        voice = null;
        endsAt = 0;
    }

    internal void UpdateVolume()
    {
        if (voice != null)
        {
            voice.Volume = Mixer.Factor(Volume);
        }
    }
}
