/*
 * Turns the lines below a "track" line into notes measured in beats, and later into tones in
 * seconds and hertz. Written bars and "again" add notes at the cursor and move it on; "arp" and
 * "beat" fill the bars they name and leave the cursor alone. Octave and note length carry over
 * from one written note to the next, so the order of lines matters. Tones is called at rendering,
 * when the score's tempo and swing are known.
 */
using System.Globalization;
using static Inkwell.Lines;

namespace Inkwell;

/// <summary>What one instrument plays: tones with their place and length in beats.</summary>
sealed class Track(string instrument, IReadOnlyDictionary<string, string> settings, Score score)
{
    /// <summary>
    /// In the order added, not sorted by beat. Extend relies on the latest being last.
    /// </summary>
    readonly List<(double Beat, double Length, int Key, float Strength)> notes = [];
    int octave = 4;
    double length = 1;
    double cursor;

    public string Instrument => instrument;

    /// <summary>
    /// Read when the track is made, so a bad number is reported at the "track" line.
    /// </summary>
    public float Level { get; } = Number(settings, "level", 1);

    public float Pan { get; } = Number(settings, "pan", 0);

    /// <summary>The part of a note's length that sounds.</summary>
    float Gate { get; } = Number(settings, "gate", 0.95f);

    /// <summary>Octave of the chord tones.</summary>
    int Octave { get; } = (int)Number(settings, "octave", 3);

    /// <summary>How freely the player keeps time and strength: 0 is a machine.</summary>
    float Loose { get; } = Number(settings, "loose", 1);

    /// <summary>When set, chord tones are moved into the octave above this key, so that chords stay close together.</summary>
    int Fold { get; } = (int)Number(settings, "fold", 0);

    public double End => notes.Count == 0 ? 0 : notes.Max(note => note.Beat + note.Length);

    /// <summary>
    /// Score.Pairs refuses other names, so a new setting needs an entry here besides its property.
    /// </summary>
    public static readonly string[] Settings = ["level", "pan", "gate", "octave", "loose", "fold"];

    /// <summary>Reads a line of the track: written bars, "bar", "arp", "beat" or "again".</summary>
    public void Read(string line)
    {
        // At most three parts, so that a pattern keeps its spaces: "arp 1-4 0 1 2" ends in "0 1
        // 2".
        var words = line.Split(' ', 3, StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case [['|', ..], ..]:
                foreach (var bar in line.Trim('|', ' ').Split('|'))
                {
                    ReadBar(bar);
                }
                break;
            case ["bar", var bar]:
                // Bars count from 1: with meter 4, bar 3 starts at beat 8.
                cursor = (Whole(bar) - 1) * score.Meter;
                break;
            case ["arp", var range, var pattern]:
                FillBars(range, start => ReadArpeggio(pattern, start));
                break;
            case ["beat", var range, var pattern]:
                // Spaces only group the steps for the eye; each remaining character is one step.
                FillBars(range, start => ReadBeat(pattern.Replace(" ", ""), start));
                break;
            case ["again", var range, .. var up]:
                Repeat(range, up is [var steps] ? Whole(steps) : 0);
                break;
            default:
                throw new FormatException("a track's line begins with |, bar, arp, beat or again");
        }
    }

    public IEnumerable<Tone> Tones()
    {
        // Seeded from the name's letters and the number of notes, so the looseness is the same in
        // every run. String hash codes would differ between processes.
        var random = new Random(instrument.Sum(letter => letter) + notes.Count);
        foreach (var (beat, beats, key, strength) in notes)
        {
            // At most 12 milliseconds late, and below up to a tenth stronger or weaker, at loose
            // 1.
            var late = random.NextSingle() * 0.012f * Loose;
            var force = 1 + (random.NextSingle() - 0.5f) * 0.2f * Loose;
            var start = score.SecondsAt(beat);
            // The length is the difference of two swung times, so swing shortens or lengthens
            // notes as well as moving them.
            yield return new Tone(
                start + late, (float)(score.SecondsAt(beat + beats) - start) * Gate, Pitch.Hertz(key), strength * force * Level, Pan);
        }
    }

    static float Number(IReadOnlyDictionary<string, string> settings, string name, float usual) =>
        settings.TryGetValue(name, out var text) ? float.Parse(text, CultureInfo.InvariantCulture) : usual;

    /// <summary>
    /// Reads one bar at the cursor. With meter 4, "c4:1 e g:2" puts c at 0, e at 1 with the carried
    /// length 1 and octave 4, and g at 2 for two beats.
    /// </summary>
    void ReadBar(string text)
    {
        var end = cursor + score.Meter;
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var strength = word[^1] switch { '!' => 1.25f, '?' => 0.6f, _ => 1 };
            var parts = word.TrimEnd('!', '?').Split(':');
            length = parts.Length > 1 ? ReadLength(parts[1]) : length;
            foreach (var name in parts[0].Split('+'))
            {
                if (name == "~")
                {
                    Extend();
                }
                else if (name != "-")
                {
                    notes.Add((cursor, length, Pitch.Read(name, ref octave), strength));
                }
            }
            // Moves once per word, so names joined by + sound together and a rest, "-", just takes
            // time.
            cursor += length;
        }
        if (Math.Abs(cursor - end) > 1e-6)
        {
            throw new FormatException($"the bar '{text.Trim()}' holds {cursor - end + score.Meter:0.###} beats, not {score.Meter}");
        }
        // Snaps to the exact bar line, so that rounding from lengths like 1/3 does not add up.
        cursor = end;
    }

    /// <summary>A tie: the last note, or the whole last chord, sounds on.</summary>
    void Extend()
    {
        // Walks back over the notes that end at the cursor, which takes in a whole chord, even
        // from the bar before. After a rest none does, and the tie adds only silence.
        for (var i = notes.Count - 1; i >= 0 && Math.Abs(notes[i].Beat + notes[i].Length - cursor) < 1e-6; i--)
        {
            notes[i] = notes[i] with { Length = notes[i].Length + length };
        }
    }

    static double ReadLength(string text) => text.Split('/') switch
    {
        [var whole] => double.Parse(whole, CultureInfo.InvariantCulture),
        [var part, var of] => double.Parse(part, CultureInfo.InvariantCulture) / double.Parse(of, CultureInfo.InvariantCulture),
        _ => throw new FormatException($"'{text}' is no length"),
    };

    void FillBars(string range, Func<double, double> fill)
    {
        var (first, last) = ReadRange(range);
        for (var beat = (first - 1) * score.Meter; beat < last * score.Meter - 1e-6;)
        {
            // The pattern repeats until the range is full, each round starting where the last
            // ended. One that takes no time is refused, as it would loop forever.
            var end = fill(beat);
            if (end <= beat || Math.Abs((end - beat) % score.Meter) > 1e-6)
            {
                throw new FormatException($"the pattern holds {end - beat:0.###} beats and fills no whole bar of {score.Meter}");
            }
            beat = end;
        }
    }

    double ReadArpeggio(string pattern, double beat)
    {
        var beats = 1d;
        foreach (var word in pattern.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var strength = word[^1] switch { '!' => 1.25f, '?' => 0.6f, _ => 1 };
            var parts = word.TrimEnd('!', '?').Split(':');
            beats = parts.Length > 1 ? ReadLength(parts[1]) : beats;
            // Looked up for each word, so the pattern follows chord changes within a bar.
            var chord = score.ChordAt(beat);
            foreach (var tone in parts[0] == "-" ? [] : parts[0].Split('+'))
            {
                var key = 12 * (Octave + 1) + chord.Root + chord.Tone(Whole(tone));
                // The remainder is taken twice because C# gives negative ones below Fold. With
                // fold 55, key 72 becomes 60 and key 50 becomes 62.
                key = Fold > 0 ? Fold + ((key - Fold) % 12 + 12) % 12 : key;
                notes.Add((beat, beats, key, strength));
            }
            beat += beats;
        }
        return beat;
    }

    double ReadBeat(string pattern, double beat)
    {
        // The pattern always spans one bar: 16 characters in meter 4 are a quarter beat each.
        var step = score.Meter / pattern.Length;
        for (var i = 0; i < pattern.Length; i++)
        {
            var strength = pattern[i] switch
            {
                'X' => 1.25f,
                'x' => 1,
                'o' => 0.55f,
                '.' => 0,
                var letter => throw new FormatException($"'{letter}' is no beat; there are X x o and ."),
            };
            if (strength > 0)
            {
                notes.Add((beat + i * step, step, 60, strength));
            }
        }
        return beat + score.Meter;
    }

    void Repeat(string range, int up)
    {
        var (first, last) = ReadRange(range);
        var (from, to) = ((first - 1) * score.Meter, last * score.Meter);
        // Copied to a list first, as adding to notes while going through them would throw. The
        // margins keep notes that rounding left beside a bar line in the right bar.
        foreach (var note in notes.Where(note => note.Beat >= from - 1e-6 && note.Beat < to - 1e-6).ToList())
        {
            // With the cursor at 8, "again 1-2 12" copies a note from beat 5 to beat 13, an octave
            // up.
            notes.Add(note with { Beat = note.Beat - from + cursor, Key = note.Key + up });
        }
        cursor += to - from;
    }

    /// <summary>
    /// A single number stands for a range of one bar.
    /// </summary>
    static (int First, int Last) ReadRange(string text) =>
        text.Split('-') is [var first, var last] ? (Whole(first), Whole(last)) : (Whole(text), Whole(text));
}
