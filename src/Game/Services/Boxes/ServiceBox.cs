namespace SpiltInk;

/// <summary>A box that keeps the game behind it out of reach until it is answered.</summary>
public abstract class ServiceBox : Component
{
    /// <summary>The keys for the way out. Enter is one of them where nothing else can be pressed.</summary>
    protected virtual bool IsOutPressed => Input.BackPressed;

    /// <summary>The player wants out.</summary>
    public abstract void Leave();

    protected override void Shown() => CoverCamera.CoverHold();

    protected override void Hidden()
    {
        if (!CoverCamera.IsNull())
        {
            CoverCamera.CoverRelease();
        }
    }

    protected override void EveryFrame()
    {
        if (IsOutPressed)
        {
            Leave();
        }
    }
}
