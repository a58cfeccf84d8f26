namespace SpiltInk;

/// <summary>The battle's background.</summary>
public partial class BattleHandler
{
    public void ChangeBackground(int key)
    {
    }

    /// <summary>Scrolls on by one strip.</summary>
    public void PlayWholeBGBeltAction()
    {
    }

    public void PlayWholeBgReset()
    {
    }
}
