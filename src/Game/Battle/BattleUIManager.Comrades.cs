namespace SpiltInk;

/// <summary>Where companions stand in the battle.</summary>
public partial class BattleUIManager
{
    public Vector3 SetComradePosition(int comradeId, int index) => Vector3.Zero;

    public Vector3 SetComradeScale(int comradeId, int index) => Vector3.One;
}
