namespace Inkwell;

/// <summary>A movement: values over time for some of the figure's channels, and operations called on the way.</summary>
public sealed class FigureClip
{
    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public required float Length { get; init; }

    public required bool IsLooped { get; init; }

    /// <summary>In the order of their times.</summary>
    public required ClipEvent[] Events { get; init; }

    public ClipProp[] Props { get; init; } = [];

    internal ClipTrack[] Tracks { get; init; } = [];

    internal ShowTrack[] Shows { get; init; } = [];

    /// <summary>Writes the clip's values at a time over those that stand in the channels.</summary>
    internal void Apply(float time, float[] channels, short[] shown)
    {
        foreach (var track in Tracks)
        {
            channels[track.Channel] = track.At(time, IsLooped ? Length : 0);
        }
        foreach (var track in Shows)
        {
            shown[track.Slot] = track.At(time);
        }
    }
}

/// <summary>An operation that a clip calls at a time, without argument or with one number.</summary>
public sealed record ClipEvent(float Time, string Operation, int? Argument);

/// <summary>An object of the scene, beside the figure or below it, that is active only during a part of the clip.</summary>
public sealed record ClipProp(string Name, float From, float To);

/// <summary>The way from one key to the next.</summary>
enum KeyEase : byte
{
    Both,
    Linear,
    In,
    Out,
    Over,
    Hold,
}

readonly record struct ClipKey(float Time, float Value, KeyEase Ease);

/// <summary>The keys of one channel, in the order of their times.</summary>
sealed class ClipTrack(int channel, ClipKey[] keys)
{
    public int Channel { get; } = channel;

    public float At(float time, float loop)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
        {
            next++;
        }
        if (next == 0)
        {
            return keys[0].Value;
        }
        ref readonly var from = ref keys[next - 1];
        if (next == keys.Length)
        {
            // A loop glides from its last key into the first one of the next round.
            var rest = loop - from.Time;
            return rest <= 0 ? from.Value : Mix(from.Value, keys[0].Value, (time - from.Time) / rest, keys[0].Ease);
        }
        ref readonly var to = ref keys[next];
        return Mix(from.Value, to.Value, (time - from.Time) / (to.Time - from.Time), to.Ease);
    }

    static float Mix(float from, float to, float t, KeyEase ease)
    {
        t = ease switch
        {
            KeyEase.Both => t * t * (3 - (2 * t)),
            KeyEase.In => t * t,
            KeyEase.Out => t * (2 - t),
            KeyEase.Over => 1 + (2.7f * (t - 1) * (t - 1) * (t - 1)) + (1.7f * (t - 1) * (t - 1)),
            KeyEase.Hold => 0,
            _ => t,
        };
        return from + ((to - from) * t);
    }
}

/// <summary>Which attachment a slot shows from which time on.</summary>
sealed class ShowTrack(int slot, (float Time, short Shown)[] keys)
{
    public int Slot { get; } = slot;

    public short At(float time)
    {
        var shown = keys[0].Shown;
        foreach (var key in keys)
        {
            if (key.Time > time)
            {
                break;
            }
            shown = key.Shown;
        }
        return shown;
    }
}
