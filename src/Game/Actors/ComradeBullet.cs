namespace SpiltInk;

/// <summary>What a companion throws: an effect at the start, on the way and at the impact.</summary>
public class ComradeBullet : Component
{
    public void CreateBullet()
    {
    }

    /// <summary>Aims anew.</summary>
    public void UpdateBullet(Vector3 targetPos)
    {
    }

    public void Shoot()
    {
    }
}
