namespace SpiltInk;

/// <summary>The raid's boss and the opponents of a duel.</summary>
public static partial class CreatureHandler
{
    public static Creature? raidMonster { get; set; }
    public static MonsterData raiddata { get; set; } = new();

    /// <summary>Here the level is a place in the raid's table, from 0.</summary>
    public static void SetRaidMonsterPool(int diff)
    {
    }

    public static Monster? ActiveRaidMonster(Vector3 endPos, bool bsummonefc) => null;

    public static void SummonPveTarget()
    {
    }

    public static void UnSummonPveTarget()
    {
    }

    public static void DeactiveRaidMonster(Creature? target, bool bsummonefc)
    {
    }

    /// <summary>Throws the boss off the field, then kills him.</summary>
    public static void DiePveTarget()
    {
    }

    public static void SetPvpTarget()
    {
    }
}
