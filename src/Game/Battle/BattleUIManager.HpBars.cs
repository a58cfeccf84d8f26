namespace SpiltInk;

/// <summary>The creatures' hit-point bars.</summary>
public partial class BattleUIManager
{
    public void SetNewHPBar(Creature target)
    {
    }

    /// <summary>Shows hit points from 0 to 1 for a moment.</summary>
    public void SetHPBarValue(Creature target, float value)
    {
    }

    public void OffHpBar(Creature target)
    {
    }

    public void AllResetHPBar()
    {
    }

    public void RepositionHPBar(Creature target, Vector3 pos)
    {
    }

    /// <summary>The great bar at the top: from 0 to 1, in the diamond dungeon the hit points themselves.</summary>
    public void SetMonHPBarValue(float value)
    {
    }
}
