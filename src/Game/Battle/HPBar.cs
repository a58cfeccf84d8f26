namespace SpiltInk;

/// <summary>
/// The small bar over a creature: it shows itself for a moment after each hit, and gives itself back when its creature
/// has fallen or gone. Its motions are made once and run again for every use.
/// </summary>
public class HPBar : Component
{
    const float FadeTime = 0.1f;
    const float HoldTime = 0.5f;
    const float LeaveTime = 0.3f;

    [Scene] readonly Image imgBack = null!;
    [Scene] readonly Image imgFill = null!;

    Sequence? showing;
    Sequence? leaving;
    ValueTween slide = null!;

    public Creature? target { get; set; }

    /// <summary>On its way back to the pool; it serves nobody any more.</summary>
    public bool IsLeaving => leaving is { IsActive: true };

    Slider Bar => Get<Slider>()!;

    /// <summary>Shows hit points from 0 to 1; a bar that is seen already stays without a break.</summary>
    public void Show(float value)
    {
        showing ??= MakeShowing();
        slide.LeadTo(value);
        showing.Restart();
    }

    public void Leave()
    {
        showing?.Kill();
        leaving ??= new Sequence(this)
            .Append(Bar.SlideTo(0, LeaveTime))
            .Join(imgBack.Fade(0, LeaveTime))
            .Join(imgFill.Fade(0, LeaveTime))
            .Call(() => Object.SetActive(false), "gone");
        leaving.Restart();
    }

    /// <summary>Follows the creature after it has moved; a leaving bar doesn't tumble about with one that falls.</summary>
    protected override void AfterFrame()
    {
        if (!Exists(target))
        {
            Object.SetActive(false);
            return;
        }
        if (IsLeaving)
        {
            return;
        }
        target.RepositionHpBar();
        if (!target.Object.ActiveInScene)
        {
            target.ResetHpBar();
        }
    }

    protected override void Hidden()
    {
        showing?.Kill();
        leaving?.Kill();
        BattleUIManager.Present?.ForgetHpBar(this);
        target = null;
    }

    Sequence MakeShowing()
    {
        slide = Bar.SlideTo(0, FadeTime);
        return new Sequence(this)
            .Append(imgBack.Fade(1, FadeTime))
            .Join(imgFill.Fade(1, FadeTime))
            .Append(slide)
            .Wait(HoldTime)
            .Append(imgBack.Fade(0, FadeTime))
            .Join(imgFill.Fade(0, FadeTime));
    }
}
