using Microsoft.Xna.Framework.Audio;

namespace Inkwell;

/// <summary>Plays one clip at a time. Without a clip or a sound device it is silent, and otherwise behaves the same.</summary>
public sealed class AudioSource : Component
{
    SoundClip? clip;
    SoundEffectInstance? voice;
    double endsAt;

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

    public bool IsPlaying => Time.UnscaledNow < endsAt;

    /// <summary>Plays the clip from its start.</summary>
    public void Play()
    {
        Stop();
        if (clip == null || !IsActive)
        {
            return;
        }
        endsAt = Loop ? double.PositiveInfinity : Time.UnscaledNow + clip.Seconds;
        voice = SoundDevice.Start(this, clip);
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
