using System.Globalization;

namespace SpiltInk;

/// <summary>A few seconds of advertising. Who stays to the end is rewarded.</summary>
public class VideoBox : ServiceBox
{
    [Scene] readonly Text txtSeconds = null!;
    [Scene] readonly Slider sldTime = null!;

    float length;
    float passed;
    Action? rewarded;
    Action? closed;

    /// <summary>False when a video runs already.</summary>
    public static bool TryOpen(float seconds, Action rewarded, Action closed)
    {
        var box = ServiceScreen.Instance.video;
        if (box.Object.ActiveSelf || seconds <= 0)
        {
            return false;
        }
        (box.length, box.passed) = (seconds, 0);
        (box.rewarded, box.closed) = (rewarded, closed);
        box.Object.SetActive(true);
        box.ShowTime();
        return true;
    }

    public override void Leave()
    {
        Object.SetActive(false);
        closed?.Invoke();
    }

    protected override void EveryFrame()
    {
        base.EveryFrame();
        passed += Time.UnscaledDelta;
        ShowTime();
        if (passed >= length && Object.ActiveSelf)
        {
            rewarded?.Invoke();
            Leave();
        }
    }

    void ShowTime()
    {
        sldTime.Value = MathF.Min(1, passed / length);
        txtSeconds.Value = MathF.Ceiling(MathF.Max(0, length - passed)).ToString(CultureInfo.InvariantCulture);
    }
}
