namespace SpiltInk;

/// <summary>Transitions of the stage road. Each starts at once and ends by itself; the player may speed up most of them.</summary>
public partial class BattleUIManager
{
    public void LoadingSkip()
    {
    }

    /// <summary>On to the next stage.</summary>
    public void StageChangeFadeInAndOut()
    {
    }

    /// <summary>A jump to a stage chosen on the map.</summary>
    public void GoToStageChangeFadeInAndOut()
    {
    }

    /// <summary>Back from another mode.</summary>
    public void StageReturn()
    {
    }
}
