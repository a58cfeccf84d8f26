/*
 * Turns text such as "a>i" into a row of resonance triples and reads a blend off that row at any
 * progress. Parse gives at least one vowel or throws, which At relies on, as it indexes the array
 * unchecked.
 */
namespace Inkwell;

/// <summary>The three resonances that make a throat's buzz a vowel, in hertz.</summary>
readonly record struct Vowel(float First, float Second, float Third)
{
    static readonly Dictionary<char, Vowel> Known = new()
    {
        ['a'] = new(800, 1250, 2650),
        ['e'] = new(450, 1900, 2650),
        ['i'] = new(290, 2300, 3050),
        ['o'] = new(470, 830, 2600),
        ['u'] = new(330, 760, 2350),
    };

    public static Vowel[] Parse(string text) =>
        [.. text.Split('>').Select(name => name.Length == 1 && Known.TryGetValue(name[0], out var vowel)
            ? vowel
            : throw new FormatException($"'{name}' is no vowel; there are a e i o u"))];

    public static Vowel At(Vowel[] vowels, float progress)
    {
        // With three vowels a progress of 0.75 gives place 1.5, so index 1 and part 0.5; progress
        // 1 gives index 1 and part 1.
        var place = Math.Clamp(progress, 0, 1) * (vowels.Length - 1);
        var index = Math.Min((int)place, Math.Max(0, vowels.Length - 2));
        var (from, to, part) = (vowels[index], vowels[Math.Min(index + 1, vowels.Length - 1)], place - index);
        return new Vowel(
            from.First + (to.First - from.First) * part,
            from.Second + (to.Second - from.Second) * part,
            from.Third + (to.Third - from.Third) * part);
    }
}
