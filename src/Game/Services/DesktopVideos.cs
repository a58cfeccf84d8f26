namespace SpiltInk;

/// <summary>Shows a few seconds of the game's own advertising in place of a video.</summary>
public sealed class DesktopVideos : IRewardedVideos
{
    public event Action? Initialized;

    public event Action<bool>? AvailabilityChanged;

    public event Action? Opened;

    /// <summary>The advertising leads nowhere, so nobody clicks it.</summary>
    public event Action? Clicked
    {
        add { }
        remove { }
    }

    public event Action? Rewarded;

    public event Action? Closed;

    public event Action? ShowFailed;

    /// <summary>Seconds to the reward; 0 and less has none to show.</summary>
    public static float Seconds { get; set; } = 5;

    public void Start(string appKey) => Engine.Post(() =>
    {
        Initialized?.Invoke();
        AvailabilityChanged?.Invoke(Seconds > 0);
    });

    public void Show()
    {
        if (!VideoBox.TryOpen(Seconds, () => Rewarded?.Invoke(), () => Closed?.Invoke()))
        {
            ShowFailed?.Invoke();
            return;
        }
        Opened?.Invoke();
    }

    public void ValidateIntegration() => Log.Info("videos come from the game itself");

    public void SetPaused(bool paused)
    {
    }
}
