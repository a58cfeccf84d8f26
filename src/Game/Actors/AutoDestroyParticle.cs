namespace SpiltInk;

/// <summary>Ends its object when the particles are through, or only switches it off for the next use.</summary>
public class AutoDestroyParticle : Component
{
    public bool onlyDeactivate { get; set; }

    /// <summary>Seconds that the object stays longer.</summary>
    public float destoryPlusTime { get; set; }

    protected override void Shown()
    {
        var time = (Get<ParticleSystem>()?.Duration ?? 0) + destoryPlusTime;
        CallIn(time, onlyDeactivate ? DisableSelf : Object.Destroy);
    }

    // A call left over from an earlier showing would cut the next one short.
    protected override void Hidden() => CancelCalls();

    void DisableSelf() => Object.SetActive(false);
}
