namespace SpiltInk;

/// <summary>What the four sound managers share: the player's settings, and sources of which the first idle one plays.</summary>
static class SoundPool
{
    /// <summary>The lowest place of the volume sliders switches the sound off.</summary>
    const float Off = -40;

    /// <summary>Decibels by which the companions' tunes stand behind the music.</summary>
    const float TuneDistance = 8;

    /// <summary>How far a blow may sound above or below its clip: the same one is heard thousands of times an hour.</summary>
    const float Spread = 0.04f;

    /// <summary>While the game sleeps, a battle that goes on must not wake the player.</summary>
    public static bool IsAwake => SleepUIManager.Present?.IsSleeping() != true;

    public static bool IsOn(string setting) => IsAwake && Storage.Saves.Get(setting, 0f) != Off;

    /// <summary>Sets the mixer by the places of the volume sliders.</summary>
    public static void SetVolumes(float music, float effects)
    {
        var musicLevel = music <= Off ? Mixer.Silence : music;
        Mixer.SetVolume("BackgroundVolume", musicLevel);
        Mixer.SetVolume("ComradeBGMVolume", musicLevel - TuneDistance);
        Mixer.SetVolume("EffectVolume", effects <= Off ? Mixer.Silence : effects);
    }

    /// <summary>Plays a clip by its name; it is dropped when every source is busy. What is in tune with the music stays so.</summary>
    public static void Play(ReadOnlySpan<AudioSource> sources, string clip, bool isTuned = false)
    {
        if (AudioSource.FirstIdle(sources) is { } source)
        {
            source.Clip = Assets.Get<SoundClip>(clip);
            source.Pitch = isTuned ? 1 : 1 + (Time.Random.NextSingle() * 2 - 1) * Spread;
            source.Play();
        }
    }
}
