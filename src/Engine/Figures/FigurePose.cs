namespace Inkwell;

/// <summary>Where every bone of a figure stands at a moment. Made once, then filled anew each frame without allocating.</summary>
public sealed class FigurePose
{
    internal const int PerBone = 5;
    internal const int PerSlot = 4;
    internal const int X = 0;
    internal const int Y = 1;
    internal const int Angle = 2;
    internal const int ScaleX = 3;
    internal const int ScaleY = 4;

    const float ToRadians = MathF.PI / 180;

    readonly Figure figure;
    readonly float[] channels;
    readonly float[] before;
    readonly short[] shown;
    readonly Matrix3x2[] places;
    readonly Sway[] sways;

    public FigurePose(Figure figure)
    {
        this.figure = figure;
        channels = [.. figure.Rest];
        before = [.. figure.Rest];
        shown = new short[figure.Slots.Length];
        places = new Matrix3x2[figure.Bones.Length];
        sways = new Sway[figure.Bones.Length];
        Solve();
    }

    /// <summary>Bones in the figure's plane: drawing units, y is down.</summary>
    public ReadOnlySpan<Matrix3x2> Places => places;

    /// <summary>Index of the attachment that each slot shows, -1 for none.</summary>
    internal ReadOnlySpan<short> Shown => shown;

    internal Color ColorOf(int slot)
    {
        var at = (figure.Bones.Length * PerBone) + (slot * PerSlot);
        return new Color(channels[at], channels[at + 1], channels[at + 2], channels[at + 3]);
    }

    /// <summary>Back to the pose in which nothing moves.</summary>
    internal void Rest()
    {
        figure.Rest.CopyTo(channels, 0);
        Array.Clear(shown);
    }

    internal void Apply(FigureClip clip, float time) => clip.Apply(time, channels, shown);

    /// <summary>Remembers what stands now, to glide away from it.</summary>
    internal void Keep() => channels.CopyTo(before, 0);

    /// <summary>Mixes the remembered pose into the new one; 0 shows only the new one.</summary>
    internal void MixKept(float share)
    {
        var bones = figure.Bones.Length * PerBone;
        for (var i = 0; i < bones; i++)
        {
            var way = before[i] - channels[i];
            if (i % PerBone == Angle)
            {
                way -= 360 * MathF.Round(way / 360);
            }
            channels[i] += way * share;
        }
    }

    /// <summary>Forgets all movement, for figures that appear anew.</summary>
    internal void Still() => Array.Clear(sways);

    /// <summary>Turns the channels into places; what sways lags behind by the seconds that passed.</summary>
    internal void Solve(float seconds = 0)
    {
        var bones = figure.Bones;
        for (var i = 0; i < places.Length; i++)
        {
            var bone = bones[i];
            var at = channels.AsSpan(i * PerBone, PerBone);
            var joint = new Vector2(at[X], at[Y]);
            var turn = Matrix3x2.Identity;
            if (bone.Parent >= 0)
            {
                joint = Vector2.Transform(joint, places[bone.Parent]);
                turn = places[bone.IsSteady ? 0 : bone.Parent];
                turn.Translation = default;
            }
            var angle = at[Angle];
            if (bone.Sway != 0)
            {
                angle += sways[i].Follow(joint, seconds, bone, angle);
            }
            var own = Matrix3x2.CreateScale(at[ScaleX], at[ScaleY]) * Matrix3x2.CreateRotation(angle * ToRadians) * turn;
            own.Translation = joint;
            places[i] = own;
        }
        foreach (var reach in figure.Reaches)
        {
            Bend(reach);
        }
    }

    void Bend(FigureReach reach)
    {
        var hip = places[reach.Upper].Translation;
        var end = places[reach.Target].Translation;
        var lower = channels.AsSpan(reach.Lower * PerBone, 2);
        var upperLength = new Vector2(lower[X], lower[Y]).Length();
        var way = end - hip;
        var distance = MathF.Max(way.Length(), 0.01f);
        // A leg that must reach farther than it is long gets longer: a storybook kick.
        var stretch = MathF.Max(1, distance / (upperLength + reach.Length));
        var (a, b) = (upperLength * stretch, reach.Length * stretch);
        distance = MathF.Max(distance, MathF.Abs(a - b) + 0.01f);
        var cosine = Math.Clamp(((a * a) + (distance * distance) - (b * b)) / (2 * a * distance), -1, 1);
        var direction = MathF.Atan2(way.Y, way.X) + (reach.Bend * MathF.Acos(cosine));
        var knee = hip + (new Vector2(MathF.Cos(direction), MathF.Sin(direction)) * a);
        places[reach.Upper] = Along(hip, knee, stretch);
        places[reach.Lower] = Along(knee, end, stretch);
    }

    /// <summary>The place of a part that hangs down from one point to another.</summary>
    static Matrix3x2 Along(Vector2 from, Vector2 to, float stretch)
    {
        var way = to - from;
        var place = Matrix3x2.CreateScale(1, stretch) * Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X) - (MathF.PI / 2));
        place.Translation = from;
        return place;
    }

    /// <summary>A soft part's own movement: a damped spring that its joint's motion pulls at.</summary>
    struct Sway
    {
        const float Stiffness = 180;
        const float Damping = 14;
        const float Limit = 40;

        Vector2 last;
        float offset;
        float speed;
        bool isKnown;

        public float Follow(Vector2 joint, float seconds, FigureBone bone, float angle)
        {
            if (!isKnown || seconds <= 0)
            {
                last = joint;
                isKnown = true;
                return offset;
            }
            var velocity = (joint - last) / seconds;
            last = joint;
            // Only motion across the part turns it.
            var part = Vector2.Transform(bone.Points, Matrix3x2.CreateRotation(angle * ToRadians));
            var across = ((part.Y * velocity.X) - (part.X * velocity.Y)) / 100;
            var goal = Math.Clamp(across * bone.Sway, -Limit, Limit);
            for (var left = MathF.Min(seconds, 0.1f); left > 0; left -= 0.01f)
            {
                var step = MathF.Min(left, 0.01f);
                speed += (((goal - offset) * Stiffness) - (speed * Damping)) * step;
                offset += speed * step;
            }
            return offset;
        }
    }
}
