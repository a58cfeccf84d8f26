namespace SpiltInk;

/// <summary>What the four sound managers share: the player's settings, and sources of which the first idle one plays.</summary>
static class SoundPool
{
    /// <summary>The lowest place of the volume sliders switches the sound off.</summary>
    const float Off = -40;

    /// <summary>The companions' tunes stand behind the music.</summary>
    const float TuneShare = 1.4f;

    /// <summary>While the game sleeps, a battle that goes on must not wake the player.</summary>
    public static bool IsAwake => SleepUIManager.Present?.IsSleeping() != true;

    public static bool IsOn(string setting) => IsAwake && Storage.Saves.Get(setting, 0f) != Off;

    /// <summary>Sets the mixer by the places of the volume sliders.</summary>
    public static void SetVolumes(float music, float effects)
    {
        var musicLevel = music <= Off ? Mixer.Silence : music;
        Mixer.SetVolume("BackgroundVolume", musicLevel);
        Mixer.SetVolume("ComradeBGMVolume", musicLevel * TuneShare);
        Mixer.SetVolume("EffectVolume", effects <= Off ? Mixer.Silence : effects);
    }

    /// <summary>Plays a clip by its name; it is dropped when every source is busy.</summary>
    public static void Play(ReadOnlySpan<AudioSource> sources, string clip)
    {
        if (AudioSource.FirstIdle(sources) is { } source)
        {
            source.Clip = Assets.Get<SoundClip>(clip);
            source.Play();
        }
    }
}
