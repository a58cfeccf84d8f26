namespace SpiltInk;

/// <summary>Root of the game scene: starts all managers in their order and runs the battle's work of every frame.</summary>
public class GameManager : Singleton<GameManager>
{
    /// <summary>Run every fixed step, in this order.</summary>
    public List<Action> fixedUpdateFunc { get; } = [];

    /// <summary>Run every frame, in this order.</summary>
    public List<Action> updateFunc { get; } = [];

    public void SetBattle()
    {
    }

    /// <summary>Uncovers the black screen in so many seconds.</summary>
    public void DoCoverFadeIn(float seconds)
    {
    }
}
