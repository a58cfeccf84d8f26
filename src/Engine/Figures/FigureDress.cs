namespace Inkwell;

/// <summary>What a figure wears: the sprites that its slots show, and the quads that come of them in a pose.</summary>
sealed class FigureDress
{
    /// <summary>The twin of a part that holds its outline; all of them are drawn before the first paint, so that joints have no lines.</summary>
    const string Ink = "-ink]";

    readonly Figure figure;
    readonly Sprite?[][] paints;
    readonly Sprite?[][] inks;
    readonly DrawnPart[] parts;

    public FigureDress(Figure figure)
    {
        this.figure = figure;
        paints = [.. figure.Slots.Select(slot => new Sprite?[slot.Attachments.Length])];
        inks = [.. figure.Slots.Select(slot => new Sprite?[slot.Attachments.Length])];
        parts = new DrawnPart[figure.Slots.Length * 2];
        Wear(figure.DefaultSkin);
    }

    public void Wear(FigureSkin skin)
    {
        for (var i = 0; i < figure.Slots.Length; i++)
        {
            var slot = figure.Slots[i];
            for (var j = 0; j < slot.Attachments.Length; j++)
            {
                Put(i, j, skin.Find(slot.Name, slot.Attachments[j]) ?? figure.DefaultSkin.Find(slot.Name, slot.Attachments[j]));
            }
        }
    }

    public void Put(int slot, int attachment, Sprite? sprite)
    {
        paints[slot][attachment] = sprite;
        inks[slot][attachment] = sprite == null ? null : Assets.Find<Sprite>(sprite.Address[..^1] + Ink);
    }

    /// <summary>All quads from back to front, in the figure's own plane: world units, y is up.</summary>
    public ReadOnlySpan<DrawnPart> Arrange(FigurePose pose)
    {
        var count = 0;
        count = Add(pose, paints, isUnder: true, count);
        count = Add(pose, inks, isUnder: false, count);
        count = Add(pose, paints, isUnder: false, count);
        return parts.AsSpan(0, count);
    }

    int Add(FigurePose pose, Sprite?[][] sprites, bool isUnder, int count)
    {
        var places = pose.Places;
        var shown = pose.Shown;
        for (var i = 0; i < sprites.Length; i++)
        {
            if (figure.Slots[i].IsUnder != isUnder || shown[i] < 0 || sprites[i][shown[i]] is not { } sprite)
            {
                continue;
            }
            var color = pose.ColorOf(i);
            if (color.A <= 0)
            {
                continue;
            }
            var bone = figure.Slots[i].Bone;
            var place = places[bone];
            if (figure.Bones[bone].IsUpright && place.M11 < 0)
            {
                place = Matrix3x2.CreateScale(1, -1) * place;
            }
            var unit = 1 / sprite.DrawingScale;
            parts[count++] = new DrawnPart(
                sprite,
                Matrix3x2.CreateScale(unit, -unit) * place * Matrix3x2.CreateScale(figure.Scale, -figure.Scale),
                sprites == inks ? Color.White.WithAlpha(color.A) : color);
        }
        return count;
    }
}

/// <summary>A sprite with the place of its pivot; the sprite's own size is in canvas pixels, y is up.</summary>
readonly record struct DrawnPart(Sprite Sprite, Matrix3x2 Place, Color Color);
