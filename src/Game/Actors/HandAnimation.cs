namespace SpiltInk;

/// <summary>The hand that sweeps over a panel and lays out or takes away its cards.</summary>
public class HandAnimation : Component
{
    /// <summary>A sweep is being prepared or runs: cells keep their frames hidden.</summary>
    public static bool isPlaying { get; set; }

    public void Close()
    {
    }
}
