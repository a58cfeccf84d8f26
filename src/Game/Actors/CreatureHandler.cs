namespace SpiltInk;

/// <summary>
/// Knows everybody on the battlefield: the hero and his opponent, the monsters of each mode and the companions.
/// This file places the hero and finds his targets.
/// </summary>
public static partial class CreatureHandler
{
    /// <summary>The player's hero.</summary>
    public static Ostrel? ost { get; set; }
    public static ObjectDrag? ostDrag { get; set; }

    /// <summary>The hero's place at home.</summary>
    public static Vector3 OstPos { get; } = new(-2.5f, 17.5f, 0);

    /// <summary>The opponent of a duel.</summary>
    public static Ostrel? ostEnemy { get; set; }
    public static Vector3 OstEnemyPos { get; } = new(2.5f, 17.5f, 0);
    public static Vector3 raidMonsterPos { get; } = new(7, 16.5f, 0);

    /// <summary>The hero's place at the start of a raid.</summary>
    public static Vector3 raidOstPos { get; } = new(2, 17.5f, 0.01f);

    /// <summary>The figures of the other players in a raid.</summary>
    public static Ostrel[] raidAnotherOst { get; set; } = [];

    /// <summary>Monsters are on their way in: no new ones are placed until they have arrived.</summary>
    public static bool onSpawnStageMonster { get; set; }

    public static void ResetAll()
    {
    }

    public static void SetOstrel(Ostrel ostrel)
    {
    }

    public static void SetOstrelEnemy(Ostrel ostrel)
    {
    }

    public static void SetOstMonoTarget(Creature? target)
    {
    }

    public static void SetOstEnemyMonoTarget(Creature? target)
    {
    }

    /// <summary>Sets both heroes of a duel against each other.</summary>
    public static void SetOstrelPvp(cPvpSpec specmy, cPvpSpec specenemy)
    {
    }

    public static void SetRaidAnotherOst(Ostrel[] ostrels)
    {
    }

    public static void SetRaidAnotherOstOn(int index, int weapon, int costume)
    {
    }

    public static void SetRaidAnotherOstOff(int index)
    {
    }

    public static void SetRaidAnotherOstPos(int index, Vector3 worldPos)
    {
    }

    public static void SetRaidAnotherOstBattle()
    {
    }

    public static void SetRaidAnotherOstIdle()
    {
    }

    public static void ResetRaidAnotherOst()
    {
    }

    public static void UnloadRaidAnotherOst()
    {
    }

    public static void SetOstPosReset()
    {
    }

    public static void SetOstPos(Vector3 pos)
    {
    }

    public static void SetOstPosRaid(Vector3 worldPos)
    {
    }

    public static void SetOstSize(bool bossstage, bool raid)
    {
    }

    public static void SetOstDragOnOff(bool bonoff)
    {
    }

    public static void SetOstEnemyPosReset()
    {
    }

    public static void SetOstEnemyPos(Vector3 pos)
    {
    }

    public static void SetOstEnemySize(bool bossstage)
    {
    }

    /// <summary>Finds the hero's next target or brings the next monsters in; run every fixed step.</summary>
    public static void CheckOstrelMonster()
    {
    }

    /// <summary>Places what the present mode fights against.</summary>
    public static void SetOstMonoTarget()
    {
    }

    /// <summary>Hit points left of the hero's target, from 0 to 1.</summary>
    public static float GetOstMonoTargetHp() => 0;

    /// <summary>A tap on the field: the hero strikes out of turn.</summary>
    public static void TouchOstAttack()
    {
    }

    public static void CalcOstAttack() => ost?.CalcAttackDamage();

    public static void CalcOstCritical() => ost?.CalcCriticalDamage();

    public static void CalcOstSkill(eEffectType bufftype) => ost?.CalcSkillDamage(bufftype);

    public static void CalcOstSpeed() => ost?.CalcAttackSpeed();

    public static List<cSkillInfo>? SkillSortedList() => ost?.SkillSortedList();

    public static void SetOstAwakenEffect(int key) => ost?.AwakenEffectSet(key);

    public static void SetVelmoraSkin(int key, VelmoraSkinSTO? velmoraSkinSTO) => ost?.VelmoraSkinSet(key, velmoraSkinSTO);

    public static void SetOstCostume(int key) => ost?.ClothesSet(key);

    public static void SetOstWeapon(int key) => ost?.WeaponSet(key);

    public static void SetOstEnemyVelmoraSkin(int key, VelmoraSkinSTO? velmoraSkinSTO) => ostEnemy?.VelmoraSkinSet(key, velmoraSkinSTO);

    public static void SetOstEnemyCostume(int key) => ostEnemy?.ClothesSet(key);

    public static void SetOstEnemyWeapon(int key) => ostEnemy?.WeaponSet(key);

    public static void UnloadOstEnemy() => ostEnemy?.ClearResources();
}
