namespace Inkwell;

/// <summary>Puts the letters of a layout into a batch: on whole pixels when the text is upright and at rest, else stretched and turned.</summary>
readonly ref struct TextPen(Batch batch, Matrix3x2 full, float paintScale, TextLayout layout)
{
    /// <summary>Above this size a quarter of a pixel isn't seen, and one painting serves all.</summary>
    const float FineSize = 30;

    readonly int size = Math.Clamp((int)MathF.Round(layout.Size * paintScale * 4), 4, 4000);
    readonly bool isUpright = full.M12 == 0 && full.M21 == 0 && MathF.Abs(full.M11 - paintScale) < 1e-3f && MathF.Abs(full.M22 + paintScale) < 1e-3f;

    /// <summary>Writes all letters with a stroke around them, a wider one where they aren't fat by themselves.</summary>
    public void Write(float strokeWidth, float thickness, Color color, IReadOnlyList<Color>? colors, Color? lower = null)
    {
        var (ownStroke, stroke) = (Quarters(strokeWidth), Quarters(strokeWidth + thickness));
        var tint = batch.Tint(color, false);
        var texture = batch.Sheet.Texture;
        var letters = layout.Letters;
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            if (letter.Glyph is not { } glyph || letter.Kind == LetterKind.Space)
            {
                continue;
            }
            var own = colors != null && letter.Color >= 0 ? batch.Tint(colors[letter.Color] with { A = colors[letter.Color].A * color.A }, false) : tint;
            var pen = Vector2.Transform(new Vector2(letter.X, letter.Y), full);
            var quarters = 0;
            if (isUpright)
            {
                var fine = size < FineSize * 4;
                var x = fine ? MathF.Floor(pen.X * 4 + 0.5f) / 4 : MathF.Round(pen.X);
                quarters = (int)((x - MathF.Floor(x)) * 4);
                pen = new Vector2(MathF.Floor(x), MathF.Round(pen.Y));
            }
            var image = batch.Letters.Find(glyph, size, glyph.IsFat ? ownStroke : stroke, quarters);
            if (image.Area.Width == 0)
            {
                continue;
            }
            var (upperTint, lowerTint) = lower is { } foot && letter.Color < 0 ? Shade(image, color, foot) : (own, own);
            var (uvMin, uvMax) = (
                new Vector2(image.Area.Left, image.Area.Top) * SharedSheet.UvScale,
                new Vector2(image.Area.Right, image.Area.Bottom) * SharedSheet.UvScale);
            var corner = new Vector2(image.Left, image.Top);
            var extent = new Vector2(image.Area.Width, image.Area.Height);
            if (isUpright)
            {
                var a = pen + corner;
                batch.Add(texture, a, a + new Vector2(extent.X, 0), a + extent, a + new Vector2(0, extent.Y), uvMin, uvMax, upperTint, lowerTint);
                continue;
            }
            // Painted pixels run down, the text's plane runs up.
            var right = new Vector2(full.M11, full.M12) / paintScale;
            var down = -new Vector2(full.M21, full.M22) / paintScale;
            var start = pen + right * corner.X + down * corner.Y;
            batch.Add(texture, start, start + right * extent.X, start + right * extent.X + down * extent.Y, start + down * extent.Y, uvMin, uvMax, upperTint, lowerTint);
        }
    }

    int Quarters(float width) => Math.Clamp((int)MathF.Round(width * paintScale * 4), 0, 2000);

    /// <summary>Colours run from a capital letter's top down to the line, whatever the height of the single letter.</summary>
    (Microsoft.Xna.Framework.Color Upper, Microsoft.Xna.Framework.Color Lower) Shade(in GlyphImage image, Color head, Color foot)
    {
        var capital = 0.73f * size / 4;
        var top = Math.Clamp(1 + image.Top / capital, 0, 1);
        var bottom = Math.Clamp(1 + (image.Top + image.Area.Height) / capital, 0, 1);
        foot = foot with { A = head.A };
        return (batch.Tint(Color.Lerp(head, foot, top), false), batch.Tint(Color.Lerp(head, foot, bottom), false));
    }

    public void DrawSprites(Color color)
    {
        var letters = layout.Letters;
        for (var i = 0; i < letters.Count; i++)
        {
            if (letters[i].Sprite is not { } sprite)
            {
                continue;
            }
            var (letter, height) = (letters[i], 1.2f * layout.Size);
            var min = new Vector2(letter.X, letter.Y + 0.365f * layout.Size - height / 2);
            batch.DrawInTarget(sprite, min, min + new Vector2(letter.Advance * layout.Size, height), full, Color.White.WithAlpha(color.A));
        }
    }
}
