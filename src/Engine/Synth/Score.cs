/*
 * Collects the lines of one sound text and renders them to samples. Parse feeds each line to Read,
 * which sets a value, stores an effect, opens a track or passes the line to Layer or the latest
 * track. Tracks use Meter and the chords while they are read, so those lines must stand above
 * them; tempo and swing count only in Render. Render mixes all layers and tones first, then
 * applies the effects.
 */
using static Inkwell.Lines;

namespace Inkwell;

/// <summary>A sound as its text describes it: layers that sound at once, tracks of notes, and what is done to the mix.</summary>
sealed class Score
{
    readonly List<Layer> layers = [];
    readonly List<Track> tracks = [];
    /// <summary>
    /// One entry for each bar, holding the chords that share it equally; further chords lines add
    /// bars.
    /// </summary>
    readonly List<Chord[]> chords = [];
    readonly List<Action<SoundMix>> effects = [];
    float tempo = 120;
    float swing;
    float loudness = -20;
    int bars;
    bool isLoop;

    /// <summary>Beats a bar.</summary>
    public double Meter { get; private set; } = 4;

    public static Score Parse(string[] lines, string path)
    {
        var score = new Score();
        Lines.Read(lines, path, score.Read);
        // Checked after the last line, as "bars" may follow "loop".
        if (score.isLoop && score.bars == 0)
        {
            throw new FormatException($"{path}: a loop needs its number of bars");
        }
        // Without a number of bars there is no limit; the small margin forgives rounding in summed
        // beats.
        foreach (var track in score.tracks.Where(track => score.bars > 0 && track.End > score.bars * score.Meter + 1e-6))
        {
            throw new FormatException($"{path}: the track of {track.Instrument} is longer than {score.bars} bars");
        }
        return score;
    }

    /// <summary>
    /// Swing delays the middle of each beat and leaves whole beats in place, with times between
    /// stretched evenly. At tempo 120 and swing 0.2, beat 0.5 counts as 0.6 and falls at 0.3
    /// seconds instead of 0.25.
    /// </summary>
    public double SecondsAt(double beat)
    {
        var half = Math.Floor(beat * 2);
        var late = half % 2 == 1 ? swing * (1 - (beat * 2 - half)) : swing * (beat * 2 - half);
        return (beat + late / 2) * 60 / tempo;
    }

    public Chord ChordAt(double beat)
    {
        if (chords.Count == 0)
        {
            throw new FormatException("arp needs a line of chords above it");
        }
        // The margin keeps a beat that rounding left just below a bar line from falling into the
        // bar before.
        var bar = (int)(beat / Meter + 1e-6);
        // The chords start over when the bars run out.
        var cell = chords[bar % chords.Count];
        // With meter 4 and two chords in the bar, beat 6 is halfway through bar 1, counted from 0,
        // and gives the second.
        return cell[Math.Min(cell.Length - 1, (int)((beat - bar * Meter) / Meter * cell.Length + 1e-6))];
    }

    /// <summary>Renders the sound.</summary>
    public short[] Render(Instruments instruments)
    {
        // Four bars of 4 beats at tempo 120 last 8 seconds, or 352800 samples; 0 asks for a mix
        // that grows.
        var mix = new SoundMix(isLoop ? (long)Math.Round(bars * Meter * 60 / tempo * Synth.Rate) : 0);
        foreach (var layer in layers)
        {
            // Layers outside a track sound once, at the start, as a short tone that their own hz
            // and time can override.
            Synth.Play(layer, new Tone(0, 0.1f, 440), mix);
        }
        foreach (var track in tracks)
        {
            var voices = instruments.Find(track.Instrument);
            foreach (var tone in track.Tones())
            {
                foreach (var layer in voices)
                {
                    Synth.Play(layer, tone, mix);
                }
            }
        }
        foreach (var effect in effects)
        {
            effect(mix);
        }
        return mix.Finish(loudness);
    }

    void Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case ["tempo", var beats]:
                tempo = Number(beats);
                break;
            case ["meter", var beats]:
                Meter = Number(beats);
                break;
            case ["bars", var count]:
                bars = Whole(count);
                break;
            case ["loop"]:
                isLoop = true;
                break;
            case ["swing", var part]:
                swing = Number(part);
                break;
            case ["loudness", var decibels]:
                loudness = Number(decibels);
                break;
            case ["room", var amount, var seconds]:
                effects.Add(mix => mix.Room(Number(amount), Number(seconds)));
                break;
            case ["echo", var seconds, var feedback, var level]:
                effects.Add(mix => mix.Echo(Number(seconds), Number(feedback), Number(level)));
                break;
            case ["chords", ..]:
                chords.AddRange(line["chords".Length..].Trim('|', ' ').Split('|').Select(cell =>
                    cell.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Chord.Parse).ToArray()));
                break;
            case ["track", var instrument, .. var settings]:
                tracks.Add(new Track(instrument, Pairs(settings), this));
                break;
            default:
                // Tried before the track, so a line that opens with a wave's name is a layer even
                // below a track.
                if (Layer.Parse(line) is { } layer)
                {
                    layers.Add(layer);
                }
                else if (tracks.Count > 0)
                {
                    tracks[^1].Read(line);
                }
                else
                {
                    throw new FormatException($"'{words[0]}' is neither a setting, a track nor a layer");
                }
                break;
        }
    }

    static Dictionary<string, string> Pairs(string[] settings)
    {
        var pairs = new Dictionary<string, string>();
        foreach (var setting in settings)
        {
            var parts = setting.Split('=');
            if (parts.Length != 2 || !Track.Settings.Contains(parts[0]))
            {
                throw new FormatException($"'{setting}' is no setting of a track; there are {string.Join(", ", Track.Settings)}");
            }
            // A setting given twice keeps its last value.
            pairs[parts[0]] = parts[1];
        }
        return pairs;
    }
}
