namespace SpiltInk;

/// <summary>The dark screen that saves the battery while the battle goes on.</summary>
public class SleepUIManager : Singleton<SleepUIManager>
{
    public void Init()
    {
    }

    public void OpenSleepUI()
    {
    }

    public void CloseSleepUI()
    {
    }

    public bool IsSleeping() => false;

    /// <summary>Adds a gold grant to what the screen tells.</summary>
    public void KillMonster(BigInteger earn)
    {
    }

    public void StageTextUpdate()
    {
    }

    public void SliderPointerDown()
    {
    }

    public void SliderPointerUp()
    {
    }

    public void FadeImageTouch()
    {
    }
}
