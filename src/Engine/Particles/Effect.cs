namespace Inkwell;

/// <summary>A burst or stream of particles as authored: one or more emitters that start together.</summary>
public sealed record Effect(string Name, EffectEmitter[] Emitters);

/// <summary>A number drawn anew for each particle.</summary>
public readonly record struct Span(float From, float To)
{
    internal float Draw(Random dice) => From + ((To - From) * dice.NextSingle());
}

/// <summary>Where particles of one kind come from and how they live. Lengths are world units, angles degrees (0 right, 90 up).</summary>
public sealed record EffectEmitter
{
    public required Sprite?[] Sprites { get; init; }

    /// <summary>Seconds after the start at which it begins.</summary>
    public float Delay { get; init; }

    /// <summary>Particles that come at once.</summary>
    public Span Count { get; init; }

    /// <summary>Particles a second that follow for <see cref="Length"/> seconds, or until stopped when that is 0.</summary>
    public float Rate { get; init; }

    public float Length { get; init; }

    /// <summary>Half width and half height of the oval in which they start.</summary>
    public Vector2 Area { get; init; }

    /// <summary>They start on the oval's rim and fly away from its middle.</summary>
    public bool FromRim { get; init; }

    public Span Direction { get; init; } = new(0, 360);

    public Span Speed { get; init; }

    public float Gravity { get; init; }

    /// <summary>The share of speed that is lost in a second.</summary>
    public float Drag { get; init; }

    public Span Life { get; init; } = new(0.5f, 0.5f);

    /// <summary>Width of the picture at full size.</summary>
    public Span Size { get; init; } = new(0.3f, 0.3f);

    /// <summary>Factors on the size, evenly spread over the life.</summary>
    public float[] Grow { get; init; } = [1];

    /// <summary>Colours, evenly spread over the life.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>One of these, drawn for each particle, colours it for life.</summary>
    public Color[] Tints { get; init; } = [];

    public Span Turn { get; init; }

    /// <summary>Degrees a second.</summary>
    public Span Spin { get; init; }

    /// <summary>The picture's right side points where the particle flies.</summary>
    public bool IsAligned { get; init; }

    public bool IsAdditive { get; init; }

    /// <summary>Born particles stay in the world when the object moves on.</summary>
    public bool StaysBehind { get; init; }

    internal int Capacity => (int)MathF.Ceiling(Count.To + (Rate * (Length > 0 ? MathF.Min(Length, Life.To) : Life.To))) + 1;
}
