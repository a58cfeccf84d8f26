namespace Inkwell;

/// <summary>Named volumes in decibels that sources feed; they outlive scenes.</summary>
public static class Mixer
{
    /// <summary>At and below this a volume is silent.</summary>
    public const float Silence = -80;

    /// <summary>Weakens everything alike, so that the sum of a busy battle stays below full scale.</summary>
    const float Headroom = 0.8f;

    static readonly Dictionary<string, float> Volumes = [];
    static bool isMuted;

    public static void SetVolume(string name, float decibels)
    {
        Volumes[name] = decibels;
        SoundDevice.UpdateVolumes();
    }

    /// <summary>Silences everything; the volumes stay as they are.</summary>
    public static void Mute(bool isSilent)
    {
        isMuted = isSilent;
        SoundDevice.UpdateVolumes();
    }

    public static float GetVolume(string name) => Volumes.GetValueOrDefault(name);

    /// <summary>What the named volume does to a sample.</summary>
    internal static float Factor(string name) =>
        !isMuted && GetVolume(name) is var decibels and > Silence ? Headroom * MathF.Min(1, MathF.Pow(10, decibels / 20)) : 0;
}
