using System.Runtime.InteropServices;
using System.Text;

namespace Inkwell;

/// <summary>Everything that decides where letters stand.</summary>
readonly record struct TextForm(
    string Value, string? Font, bool Bold, float Size, float MinSize, bool AutoFit, Vector2 Room, TextAlign Align, bool Wrap, float LineSpacing, bool Rich, int Fonts);

/// <summary>One letter or inline sprite in its place; the pen stands on the line, y is up, 0, 0 is the box's upper left corner.</summary>
struct Letter
{
    public GlyphInfo? Glyph;
    public Sprite? Sprite;
    public float Advance;
    public float X;
    public float Y;
    public int Color;
    public int Link;
    public int Source;
    public LetterKind Kind;
}

enum LetterKind : byte
{
    Plain,
    Space,
    Break,
    Wide,
}

/// <summary>Letters of a text in lines; laid out again only when its form changes.</summary>
sealed class TextLayout
{
    /// <summary>Distance of two lines, as a share of the size.</summary>
    const float Pitch = 1.25f;

    /// <summary>From a line's upper edge to its letters' feet; half of a capital letter then stands above the line's middle.</summary>
    const float Ascent = 0.99f;

    const string NeverFirst = "、。，．！？：；）」』】〉》・ー…々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ,.!?:;)]}%»";

    const string Pauses = "、。，．！？：；…";

    const string NeverLast = "«（「『【〈《";

    /// <summary>Behind these a new phrase of Japanese begins.</summary>
    const string PhraseEnds = "、。，．！？：；）」』】〉》・…!? ";

    readonly List<Letter> letters = [];
    readonly List<Line> lines = [];
    readonly List<Color> colors = [];
    readonly List<string> links = [];
    TextForm form;
    bool keepsPhrases;

    public List<Letter> Letters => letters;

    /// <summary>The size chosen by fitting.</summary>
    public float Size { get; private set; }

    public Vector2 Extent { get; private set; }

    public IReadOnlyList<Color> Colors => colors;

    public IReadOnlyList<string> Links => links;

    bool IsCentred => (int)form.Align % 3 == 1;

    public void Arrange(in TextForm wanted)
    {
        if (form == wanted)
        {
            return;
        }
        form = wanted;
        keepsPhrases = false;
        Read();
        Size = form.Size;
        if (form.AutoFit)
        {
            Fit();
        }
        else
        {
            BreakLines(Size);
        }
        if (form.Wrap && lines.Count > 1)
        {
            KeepPhrases();
            if (IsCentred)
            {
                Balance();
            }
        }
        Place();
    }

    /// <summary>Where the caret stands before a character, from the left edge.</summary>
    public float CaretAt(int source)
    {
        foreach (ref var letter in CollectionsMarshal.AsSpan(letters))
        {
            if (letter.Source >= source)
            {
                return letter.X;
            }
        }
        return letters.Count == 0 ? 0 : letters[^1].X + letters[^1].Advance * Size;
    }

    /// <summary>The character whose left half or whose neighbour's right half lies at x.</summary>
    public int CharacterAt(float x)
    {
        foreach (ref var letter in CollectionsMarshal.AsSpan(letters))
        {
            if (x < letter.X + letter.Advance * Size / 2)
            {
                return letter.Source;
            }
        }
        return form.Value?.Length ?? 0;
    }

    void Read()
    {
        letters.Clear();
        colors.Clear();
        links.Clear();
        var (color, link) = (-1, -1);
        var text = form.Value;
        for (var at = 0; at < text.Length;)
        {
            if (form.Rich && text[at] == '<' && RichText.TryRead(text, at, out var tag))
            {
                Apply(tag, at, ref color, ref link);
                at += tag.Length;
                continue;
            }
            if (Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out var used) != System.Buffers.OperationStatus.Done)
            {
                rune = Rune.ReplacementChar;
            }
            if (!RichText.IsInvisible(rune.Value) && rune.Value != '\r')
            {
                var letter = MakeLetter(rune, at, color, link);
                if (letters.Count > 0 && letters[^1].Glyph is { } last && letter.Glyph is { } next)
                {
                    CollectionsMarshal.AsSpan(letters)[^1].Advance += last.KerningTo(next);
                }
                letters.Add(letter);
            }
            at += used;
        }
    }

    void Apply(in RichText.Tag tag, int at, ref int color, ref int link)
    {
        switch (tag.Kind)
        {
            case RichText.TagKind.Color:
                Color.TryParse(tag.Value, out var parsed);
                color = colors.Count;
                colors.Add(parsed);
                break;
            case RichText.TagKind.ColorEnd:
                color = -1;
                break;
            case RichText.TagKind.Link:
                link = links.Count;
                links.Add(tag.Value);
                break;
            case RichText.TagKind.LinkEnd:
                link = -1;
                break;
            case RichText.TagKind.Sprite when Assets.Sprite(tag.Value) is { } sprite:
                letters.Add(new Letter { Sprite = sprite, Advance = 1.2f * sprite.Size.X / sprite.Size.Y, Color = color, Link = link, Source = at, Kind = LetterKind.Wide });
                break;
        }
    }

    Letter MakeLetter(Rune rune, int at, int color, int link)
    {
        if (rune.Value == '\n')
        {
            return new Letter { Kind = LetterKind.Break, Color = color, Link = link, Source = at };
        }
        var glyph = Fonts.Find(form.Font, form.Bold, rune);
        var wide = rune.Value is (>= 0x2E80 and <= 0x9FFF) or (>= 0xF900 and <= 0xFAFF) or (>= 0xFF00 and <= 0xFFEF) or >= 0x20000;
        var kind = rune.Value is ' ' or '\t' ? LetterKind.Space
            : wide && !NeverFirst.Contains((char)Math.Min(rune.Value, 0xFFFF)) ? LetterKind.Wide
            : LetterKind.Plain;
        return new Letter { Glyph = glyph, Advance = glyph.Advance, Color = color, Link = link, Source = at, Kind = kind };
    }

    /// <summary>Finds the largest size at which all lines fit the room.</summary>
    void Fit()
    {
        if (Fits(form.Size))
        {
            Size = form.Size;
            return;
        }
        if (!form.Wrap)
        {
            // Without wrapping everything grows with the size, so one measure is enough.
            var share = MathF.Min(form.Room.X / MathF.Max(1e-3f, Extent.X), form.Room.Y / MathF.Max(1e-3f, NeededHeight(form.Size)));
            Size = MathF.Max(form.MinSize, form.Size * share);
            BreakLines(Size);
            return;
        }
        var (low, high) = (MathF.Min(form.MinSize, form.Size), form.Size);
        while (high - low > 0.5f)
        {
            var middle = (low + high) / 2;
            (low, high) = Fits(middle) ? (middle, high) : (low, middle);
        }
        Size = low;
        BreakLines(Size);
    }

    bool Fits(float size)
    {
        var whole = BreakLines(size);
        return whole && Extent.X <= form.Room.X + 0.01f && NeededHeight(size) <= form.Room.Y + 0.01f;
    }

    /// <summary>Japanese has no spaces: its lines end between phrases, if that takes no more lines.</summary>
    void KeepPhrases()
    {
        var count = lines.Count;
        keepsPhrases = form.Value.AsSpan().ContainsAnyInRange('ぁ', 'ゖ');
        if (keepsPhrases && !(BreakLines(Size) && lines.Count == count))
        {
            keepsPhrases = false;
            BreakLines(Size);
        }
    }

    /// <summary>Makes the lines of a centred text equally long, so that no single sign is left for the last one.</summary>
    void Balance()
    {
        var (count, widest, low, high) = (lines.Count, Extent.X, Extent.X / lines.Count, Extent.X);
        while (high - low > Size / 4)
        {
            var middle = (low + high) / 2;
            (low, high) = BreakLines(Size, middle) && lines.Count == count ? (low, middle) : (middle, high);
        }
        for (var width = high; width <= MathF.Min(widest, high * 1.3f); width += Size / 2)
        {
            if (BreakLines(Size, width) && lines.Count == count && lines.TrueForAll(EndsAtPause))
            {
                return;
            }
        }
        BreakLines(Size, high);
    }

    /// <summary>Chinese and Japanese have no spaces, so that a line reads best when it ends where the sentence rests.</summary>
    bool EndsAtPause(Line line) =>
        line.End <= line.Start || line.End == letters.Count || letters[line.End].Kind == LetterKind.Break
        || letters[line.End - 1].Kind == LetterKind.Space || Is(Pauses, line.End - 1);

    /// <summary>The last line needs only its letters' height.</summary>
    float NeededHeight(float size) => ((lines.Count - 1) * Pitch * form.LineSpacing + 1) * size;

    /// <summary>Sets the lines for a size; false when a word had to be broken.</summary>
    bool BreakLines(float size) => BreakLines(size, form.Wrap ? form.Room.X : float.PositiveInfinity);

    /// <summary>The same in another width; false when a word had to be broken.</summary>
    bool BreakLines(float size, float space)
    {
        lines.Clear();
        var whole = true;
        var room = space / size + 1e-4f;
        var (start, width, widest) = (0, 0f, 0f);
        var (chance, widthAtChance) = (-1, 0f);
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            if (letter.Kind == LetterKind.Break)
            {
                End(i, width);
                (start, width, chance) = (i + 1, 0, -1);
                continue;
            }
            if (i > start && MayStartLine(i))
            {
                (chance, widthAtChance) = (i, width);
            }
            // A word that goes to the next line may be too long for that one as well.
            while (letter.Kind != LetterKind.Space && width + letter.Advance > room && i > start)
            {
                if (chance < 0)
                {
                    whole = false;
                    (chance, widthAtChance) = (i, width);
                }
                End(chance, widthAtChance);
                width -= widthAtChance;
                (start, chance) = (chance, -1);
            }
            width += letter.Advance;
        }
        End(letters.Count, width);
        Extent = new Vector2(widest * size, ((lines.Count - 1) * form.LineSpacing + 1) * Pitch * size);
        return whole;

        void End(int end, float lineWidth)
        {
            for (var i = end - 1; i >= start && letters[i].Kind == LetterKind.Space && end < letters.Count; i--)
            {
                lineWidth -= letters[i].Advance;
            }
            lines.Add(new Line(start, end, lineWidth));
            widest = MathF.Max(widest, lineWidth);
        }
    }

    bool MayStartLine(int index)
    {
        var before = index - 1;
        while (before > 0 && letters[before].Kind == LetterKind.Space)
        {
            before--;
        }
        return (letters[index].Kind == LetterKind.Wide || letters[index - 1].Kind is LetterKind.Space or LetterKind.Wide)
            && !Is(NeverFirst, index) && !Is(NeverLast, before) && !(IsKatakana(index - 1) && IsKatakana(index))
            && (!keepsPhrases || BeginsPhrase(index));
    }

    /// <summary>A phrase begins with a sign or a foreign word and ends in hiragana; "wo" always ends one.</summary>
    bool BeginsPhrase(int index)
    {
        var (last, first) = (SignAt(index - 1), SignAt(index));
        return PhraseEnds.Contains(last) || last == 'を' || (IsHiragana(last) && !IsHiragana(first) && last is not ('お' or 'ご'));
    }

    static bool IsHiragana(char sign) => sign is >= 'ぁ' and <= 'ゖ';

    char SignAt(int index) => form.Value[letters[index].Source];

    /// <summary>Foreign words in Japanese are hard to read in two pieces.</summary>
    bool IsKatakana(int index) => SignAt(index) is >= 'ァ' and <= 'ー';

    bool Is(string marks, int index) => letters[index].Glyph != null && marks.Contains(SignAt(index));

    void Place()
    {
        var room = form.Room;
        var across = (int)form.Align % 3;
        var down = (int)form.Align / 3;
        var top = down switch
        {
            0 => 0,
            1 => (room.Y - Extent.Y) / 2,
            _ => room.Y - Extent.Y,
        };
        var all = CollectionsMarshal.AsSpan(letters);
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            var x = across * (room.X - line.Width * Size) / 2;
            var y = -top - (i * Pitch * form.LineSpacing + Ascent) * Size;
            for (var at = line.Start; at < line.End; at++)
            {
                ref var letter = ref all[at];
                (letter.X, letter.Y) = (x, y);
                x += letter.Advance * Size;
            }
        }
    }

    readonly record struct Line(int Start, int End, float Width);
}
