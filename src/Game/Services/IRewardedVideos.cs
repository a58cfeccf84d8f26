namespace SpiltInk;

/// <summary>Videos that pay a reward. Each showing ends in one of closed and show failed.</summary>
public interface IRewardedVideos
{
    event Action? Initialized;

    /// <summary>A video can be shown, or none any more.</summary>
    event Action<bool>? AvailabilityChanged;

    event Action? Opened;

    event Action? Clicked;

    event Action? Rewarded;

    event Action? Closed;

    event Action? ShowFailed;

    void Start(string appKey);

    void Show();

    /// <summary>Writes to the log whether the service is set up rightly.</summary>
    void ValidateIntegration();

    /// <summary>The program went away, or is back; also a nudge to look for a video.</summary>
    void SetPaused(bool paused);
}
