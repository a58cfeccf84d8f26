namespace Inkwell;

/// <summary>A chord like "F#m7" or "A/C#": its root and the steps above it, in half tones.</summary>
sealed record Chord(int Root, int Bass, int[] Steps)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["5"] = [0, 7, 7],
        ["6"] = [0, 4, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m6"] = [0, 3, 7, 9],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["sus2"] = [0, 2, 7],
        ["sus4"] = [0, 5, 7],
        ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
        ["aug"] = [0, 4, 8],
    };

    public static Chord Parse(string text)
    {
        var parts = text.Split('/');
        var root = Pitch.ReadClass(parts[0], out var rest);
        if (!Kinds.TryGetValue(rest, out var steps))
        {
            throw new FormatException($"'{rest}' in '{text}' is no kind of chord; there are {string.Join(" ", Kinds.Keys)}");
        }
        return new Chord(root, parts.Length > 1 ? Pitch.ReadClass(parts[1], out _) : root, steps);
    }

    /// <summary>Half tones from the root to a tone counted as in a scale: 1, 3, 5, 7, then 8, 10, 12 an octave above. 0 is the bass.</summary>
    public int Tone(int number) => number switch
    {
        0 => Bass - Root - (Bass > Root ? 12 : 0),
        1 or 3 or 5 => Steps[number / 2],
        7 => Steps.Length > 3 ? Steps[3] : 12,
        8 or 10 or 12 => 12 + Steps[(number - 7) / 2],
        15 => 24,
        _ => throw new FormatException($"{number} is no tone of a chord; there are 0 1 3 5 7 8 10 12 15"),
    };
}
