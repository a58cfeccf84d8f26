/*
 * Simulates one emitter's particles in an array of fixed size whose first Count slots are the
 * living ones. ParticleSystem calls Start, then Update once a step, and reads the quads through
 * the indexer when it draws. Update lets Emit add particles before Move ages and shifts them all,
 * so newborn ones move in the same step.
 */
namespace Inkwell;

/// <summary>The living particles of one emitter.</summary>
sealed class EmitterRun(EffectEmitter emitter)
{
    // Apart from the game's dice, so that what is seen never changes what happens.
    static readonly Random Dice = new();

    readonly Particle[] particles = new Particle[emitter.Capacity];
    float time;
    float due;
    bool hasBurst;

    public EffectEmitter Emitter => emitter;

    public int Count { get; private set; }

    /// <summary>
    /// Old slots need no wiping, since nothing reads beyond Count and Add overwrites a slot whole.
    /// </summary>
    public void Start()
    {
        Count = 0;
        time = 0;
        due = 0;
        hasBurst = false;
    }

    public void Clear() => Count = 0;

    /// <summary>Moves everything on; true while more particles can come.</summary>
    public bool Update(float seconds, bool isEmitting, in Matrix3x2 world)
    {
        // Once emitting has stopped the clock stands still, but what flies is still moved.
        var mayCome = isEmitting && Emit(seconds, world);
        Move(seconds);
        return mayCome;
    }

    bool Emit(float seconds, in Matrix3x2 world)
    {
        time += seconds;
        if (time < emitter.Delay)
        {
            // Still waiting counts as more to come, or the system would stop emitting before the
            // delay is over.
            return true;
        }
        if (!hasBurst)
        {
            // Emit goes on being called while other emitters of the effect send, so the flag keeps
            // the burst from repeating.
            hasBurst = true;
            Add((int)MathF.Round(emitter.Count.Draw(Dice)), world);
        }
        if (emitter.Rate <= 0)
        {
            return false;
        }
        // A length of 0 never ends by itself; the stream then runs until the caller stops
        // emitting.
        var isOver = emitter.Length > 0 && time > emitter.Delay + emitter.Length;
        if (!isOver)
        {
            // The fraction is carried over: at 25 a second and steps of 0.1, 2.5 falls due and 2
            // come, then 3 come from the next 3.0.
            due += emitter.Rate * seconds;
            Add((int)due, world);
            due -= (int)due;
        }
        return !isOver;
    }

    /// <summary>The quad of one living particle in the effect's plane; none without a picture.</summary>
    public DrawnPart? this[int index]
    {
        get
        {
            ref readonly var particle = ref particles[index];
            if (particle.Sprite is not { } sprite)
            {
                return null;
            }
            // Runs from 0 to below 1, as Move removes whatever has reached its life, and Add keeps
            // lives at 0.01 or more.
            var age = particle.Age / particle.Life;
            // A sprite is drawn at its own size in pixels; the particle's is the width in units.
            var scale = particle.Size * At(emitter.Grow, age) / sprite.Size.X;
            var turn = emitter.IsAligned ? MathF.Atan2(particle.Speed.Y, particle.Speed.X) : particle.Turn;
            var place = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(turn);
            place.Translation = particle.Place;
            return new DrawnPart(sprite, place, ColorAt(age) * particle.Tint);
        }
    }

    /// <summary>
    /// Particles beyond the array's capacity are dropped silently.
    /// </summary>
    void Add(int count, in Matrix3x2 world)
    {
        for (; count > 0 && Count < particles.Length; count--)
        {
            var around = Dice.NextSingle() * MathF.Tau;
            var rim = new Vector2(MathF.Cos(around), MathF.Sin(around));
            // The square root spreads them evenly over the area: a draw of 0.25 gives half the
            // radius, which encloses a quarter of the oval.
            var place = emitter.Area * rim * (emitter.FromRim ? 1 : MathF.Sqrt(Dice.NextSingle()));
            var direction = emitter.Direction.Draw(Dice) * MathF.PI / 180;
            var way = emitter.FromRim ? rim : new Vector2(MathF.Cos(direction), MathF.Sin(direction));
            particles[Count++] = new Particle
            {
                Sprite = emitter.Sprites.Length == 0 ? null : emitter.Sprites[Dice.Next(emitter.Sprites.Length)],
                Place = emitter.StaysBehind ? Vector2.Transform(place, world) : place,
                Speed = way * emitter.Speed.Draw(Dice),
                Life = MathF.Max(emitter.Life.Draw(Dice), 0.01f),
                Size = emitter.Size.Draw(Dice),
                Turn = emitter.Turn.Draw(Dice) * MathF.PI / 180,
                Tint = emitter.Tints.Length == 0 ? Color.White : emitter.Tints[Dice.Next(emitter.Tints.Length)],
                Spin = emitter.Spin.Draw(Dice) * MathF.PI / 180,
            };
        }
    }

    void Move(float seconds)
    {
        // Exponential, so two half steps slow as much as one whole; a drag of 1 leaves about 37%
        // of the speed after a second.
        var keep = MathF.Exp(-emitter.Drag * seconds);
        for (var i = 0; i < Count;)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                // The last living particle fills the gap, and i stays put so that this one is
                // moved too. Order is not kept.
                particles[i] = particles[--Count];
                continue;
            }
            // Positive gravity pulls towards 90 degrees, which is up; falling takes a negative
            // one.
            particle.Speed = (particle.Speed * keep) + new Vector2(0, emitter.Gravity * seconds);
            particle.Place += particle.Speed * seconds;
            particle.Turn += particle.Spin * seconds;
            i++;
        }
    }

    /// <summary>
    /// Blends neighbouring stops: with three and an age of 0.25, place is 0.5, halfway from the
    /// first to the second. A single stop holds for the whole life.
    /// </summary>
    static float At(float[] stops, float age)
    {
        var place = age * (stops.Length - 1);
        var index = Math.Min((int)place, stops.Length - 1);
        var next = Math.Min(index + 1, stops.Length - 1);
        return stops[index] + ((stops[next] - stops[index]) * (place - index));
    }

    Color ColorAt(float age)
    {
        var stops = emitter.Colors;
        var place = age * (stops.Length - 1);
        var index = Math.Min((int)place, stops.Length - 1);
        return Color.Lerp(stops[index], stops[Math.Min(index + 1, stops.Length - 1)], place - index);
    }

    /// <summary>
    /// Angles are in radians here, converted from degrees in Add. Place is relative to the object,
    /// unless the emitter's particles stay behind: then Add has already put it through the world
    /// matrix.
    /// </summary>
    struct Particle
    {
        public Sprite? Sprite;
        public Vector2 Place;
        public Vector2 Speed;
        public float Age;
        public float Life;
        public float Size;
        public float Turn;
        public float Spin;
        public Color Tint;
    }
}
