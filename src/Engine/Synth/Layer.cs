/*
 * Holds the recipe of one sound layer, read from a line of text and then left unchanged while it
 * is rendered. Parse takes the wave from the first word and sends every further name=value word
 * through the Settings table, whose entries write the properties. What the line leaves out keeps
 * the default given at its property. Score and the instruments' texts supply the lines; Synth.Play
 * and Oscillator read the result for each tone, so one layer can serve many tones.
 */
using static Inkwell.Lines;

namespace Inkwell;

/// <summary>
/// The names are themselves the words that open a layer's line, so renaming one changes what texts
/// may say.
/// </summary>
enum Wave
{
    Sine,
    Triangle,
    Saw,
    Pulse,
    Noise,
    Pluck,
    Fm,
    /// <summary>
    /// A saw in the oscillator; Synth.Play turns it into a voice with breath noise and three
    /// resonances.
    /// </summary>
    Voice,
}

/// <summary>One layer of an instrument or effect: a wave, its envelope and its filters. Several make a sound.</summary>
sealed class Layer
{
    /// <summary>
    /// Maps each word of the text to its setter. The keys also make up the list in Parse's error
    /// message, so a new entry shows there by itself.
    /// </summary>
    static readonly Dictionary<string, Action<Layer, string>> Settings = new()
    {
        ["hz"] = (layer, text) => layer.Hz = Glide.Parse(text),
        ["pitch"] = (layer, text) => layer.Pitch = Glide.Parse(text),
        ["level"] = (layer, text) => layer.Level = Number(text),
        ["pan"] = (layer, text) => layer.Pan = Number(text),
        ["at"] = (layer, text) => layer.At = Number(text),
        ["time"] = (layer, text) => layer.Time = Number(text),
        ["glide"] = (layer, text) => layer.GlideTime = Number(text),
        ["attack"] = (layer, text) => layer.Attack = Number(text),
        ["decay"] = (layer, text) => layer.Decay = Number(text),
        ["sustain"] = (layer, text) => layer.Sustain = Number(text),
        ["release"] = (layer, text) => layer.Release = Number(text),
        ["low"] = (layer, text) => layer.Low = Glide.Parse(text),
        ["high"] = (layer, text) => layer.High = Glide.Parse(text),
        ["band"] = (layer, text) => layer.Band = Glide.Parse(text),
        ["q"] = (layer, text) => layer.Q = Number(text),
        ["detune"] = (layer, text) => layer.Detune = Number(text),
        ["vibrato"] = (layer, text) => (layer.VibratoRate, layer.VibratoDepth) = Pair(text),
        ["tremolo"] = (layer, text) => (layer.TremoloRate, layer.TremoloDepth) = Pair(text),
        ["drive"] = (layer, text) => layer.Drive = Number(text),
        ["width"] = (layer, text) => layer.Width = Number(text),
        ["ratio"] = (layer, text) => layer.Ratio = Number(text),
        ["index"] = (layer, text) => layer.Index = Glide.Parse(text),
        ["ring"] = (layer, text) => layer.Ring = Number(text),
        ["bright"] = (layer, text) => layer.Bright = Number(text),
        ["breath"] = (layer, text) => layer.Breath = Number(text),
        ["vowel"] = (layer, text) => layer.Vowels = Vowel.Parse(text),
        ["size"] = (layer, text) => layer.Size = Number(text),
    };

    public Wave Wave { get; private init; }

    /// <summary>A pitch of its own, whatever the note.</summary>
    public Glide Hz { get; private set; }

    /// <summary>Factor on the note's pitch.</summary>
    public Glide Pitch { get; private set; } = new(1);

    /// <summary>
    /// Multiplied by the tone's strength. It also goes into the noise seed in Synth.Play, so
    /// changing it can change the noise itself.
    /// </summary>
    public float Level { get; private set; } = 1;

    /// <summary>
    /// Added to the tone's pan; SoundMix.Sides clamps the sum to -1 (left) to 1 (right).
    /// </summary>
    public float Pan { get; private set; }

    /// <summary>
    /// Seconds added to the tone's start, to delay one layer against the others.
    /// </summary>
    public float At { get; private set; }

    /// <summary>A length of its own, whatever the note's.</summary>
    public float Time { get; private set; }

    /// <summary>Seconds that gliding values take; the length when 0.</summary>
    public float GlideTime { get; private set; }

    public float Attack { get; private set; } = 0.002f;

    public float Decay { get; private set; }

    /// <summary>
    /// The level that the decay falls to; without a decay it has no effect.
    /// </summary>
    public float Sustain { get; private set; } = 1;

    public float Release { get; private set; } = 0.02f;

    public Glide Low { get; private set; }

    public Glide High { get; private set; }

    public Glide Band { get; private set; }

    public float Q { get; private set; } = 0.8f;

    /// <summary>Cents between two copies of the wave.</summary>
    public float Detune { get; private set; }

    public float VibratoRate { get; private set; }

    /// <summary>
    /// In cents: 1200 would bend by an octave.
    /// </summary>
    public float VibratoDepth { get; private set; }

    public float TremoloRate { get; private set; }

    /// <summary>
    /// The part of the level lost at the lowest point: 0.3 swings between 1 and 0.7.
    /// </summary>
    public float TremoloDepth { get; private set; }

    public float Drive { get; private set; }

    /// <summary>
    /// Part of a pulse's period, where 0.5 gives a square wave.
    /// </summary>
    public float Width { get; private set; } = 0.5f;

    public float Ratio { get; private set; } = 2;

    public Glide Index { get; private set; } = new(1);

    /// <summary>Seconds until a plucked string is silent.</summary>
    public float Ring { get; private set; } = 2;

    public float Bright { get; private set; } = 0.5f;

    public float Breath { get; private set; }

    public Vowel[] Vowels { get; private set; } = [];

    /// <summary>Size of the throat's resonances: above 1 is a smaller head.</summary>
    public float Size { get; private set; } = 1;

    /// <summary>Reads "saw level=0.4 low=1800"; none when the line begins with no wave.</summary>
    public static Layer? Parse(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Enum.TryParse also accepts numbers, so a line that begins with a digit is turned away
        // first. The line must hold a word, which Lines.Read ensures by skipping blank ones.
        if (char.IsDigit(words[0][0]) || !Enum.TryParse<Wave>(words[0], ignoreCase: true, out var wave))
        {
            // No error: Score then offers the line to the current track.
            return null;
        }
        var layer = new Layer { Wave = wave };
        foreach (var word in words.AsSpan(1))
        {
            var split = word.IndexOf('=');
            if (split < 0 || !Settings.TryGetValue(word[..split], out var set))
            {
                throw new FormatException($"'{word}' is no setting of a layer; there are {string.Join(", ", Settings.Keys.Order())}");
            }
            set(layer, word[(split + 1)..]);
        }
        if (wave == Wave.Voice && layer.Vowels.Length == 0)
        {
            throw new FormatException("a voice needs vowel=, like vowel=a>o");
        }
        return layer;
    }

    /// <summary>
    /// Takes exactly two numbers: "5,20" gives rate 5 and depth 20.
    /// </summary>
    static (float Rate, float Depth) Pair(string text) =>
        text.Split(',') is [var rate, var depth] ? (Number(rate), Number(depth)) : throw new FormatException($"'{text}' should be rate,depth");
}
