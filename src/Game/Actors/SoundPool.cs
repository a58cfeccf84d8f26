namespace SpiltInk;

/// <summary>What the four sound managers share: the player's settings, and sources of which the first idle one plays.</summary>
static class SoundPool
{
    /// <summary>The lowest place of the volume sliders switches the sound off.</summary>
    const float Off = -40;

    public static bool IsOn(string setting) => Storage.Saves.Get(setting, 0f) != Off;

    /// <summary>Plays a clip by its name; it is dropped when every source is busy.</summary>
    public static void Play(ReadOnlySpan<AudioSource> sources, string clip)
    {
        foreach (var source in sources)
        {
            if (!source.IsPlaying)
            {
                source.Clip = Assets.Get<SoundClip>(clip);
                source.Play();
                return;
            }
        }
    }
}
