namespace SpiltInk;

/// <summary>What a companion throws: an effect at the start, one on the way and one at the impact. The damage is not its matter.</summary>
public class ComradeBullet : Component
{
    const float StraightTime = 0.1f;
    const float ArcTime = 0.2f;

    Sequence? shootSequence;

    public ParticleSystem? bulletStart { get; set; }
    public ParticleSystem? bullet { get; set; }
    public ParticleSystem? bulletEnd { get; set; }

    /// <summary>Flies in an arc instead of straight on.</summary>
    public bool isParabola { get; set; }

    /// <summary>Height of the arc above the higher one of its ends.</summary>
    public float parabolaHeight { get; set; } = 2;

    /// <summary>Aims anew.</summary>
    public void UpdateBullet(Vector3 targetPos)
    {
        PutBack(bulletStart, targetPos);
        PutBack(bullet, targetPos);
        if (bulletEnd != null)
        {
            bulletEnd.Object.Position = targetPos;
        }
    }

    public void Shoot()
    {
        if (bulletStart != null)
        {
            MainUIManager.UseActiveSkillEffect(bulletStart);
        }
        if (bullet == null || bulletEnd == null)
        {
            return;
        }
        // The shot before this one arrives at once, and the same effect starts from the companion again.
        shootSequence?.Complete(withCalls: true);
        PutBack(bullet, bulletEnd.Object.Position);
        MainUIManager.UseActiveSkillEffect(bullet);
        shootSequence = isParabola ? FlyInArc(bullet, bulletEnd) : FlyStraight(bullet, bulletEnd);
    }

    protected override void Copied(CopyMap map) => shootSequence = null;

    Sequence FlyStraight(ParticleSystem flight, ParticleSystem impact) => new Sequence(this)
        .Append(flight.Object.Move(impact.Object.Position, StraightTime).Ease(Ease.Linear))
        .Call(() => flight.Stop())
        .Call(() => MainUIManager.UseActiveSkillEffect(impact));

    Sequence FlyInArc(ParticleSystem flight, ParticleSystem impact)
    {
        var (start, end) = (flight.Object.Position, impact.Object.Position);
        var half = Math.Abs(end.X - start.X) / 2;
        var peak = end.Y < start.Y ? start + new Vector3(half, parabolaHeight, 0) : end + new Vector3(-half, parabolaHeight, 0);
        var side = new Vector3(2, 0, 0);
        Bezier[] path = [new(peak, start + Vector3.UnitY, peak - side), new(end, peak + side, end + Vector3.UnitY)];
        flight.Object.Face(peak);
        return new Sequence(this)
            .Append(flight.Object.MoveAlong(path, ArcTime).Ease(Ease.InOutSine))
            .Join(flight.Object.TurnTowards(end - side.Length() * Vector3.UnitY, ArcTime).Ease(Ease.InOutSine))
            .InsertCall(ArcTime / 2, () => MainUIManager.UseActiveSkillEffect(impact));
    }

    void PutBack(ParticleSystem? effect, Vector3 target)
    {
        if (effect != null)
        {
            effect.Object.Position = Object.Position;
            effect.Object.Face(target);
        }
    }
}
