namespace SpiltInk;

/// <summary>Fever.</summary>
public partial class BattleHandler
{
    public void StartFeverMode()
    {
    }

    public void StopFeverMode()
    {
    }
}
