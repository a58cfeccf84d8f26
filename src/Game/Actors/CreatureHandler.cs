/*
 * Keeps the references to the two heroes and passes orders on to them; a call to a hero who isn't
 * there is skipped. SetOstrel and SetOstrelEnemy fill the two places and settle the sides, and the
 * target setters and SetOstrelPvp then work on whoever stands there. ResetAll empties both places
 * together with the monster and companion state that the rest of the class shares.
 */
namespace SpiltInk;

/// <summary>
/// Knows everybody on the battlefield: the hero and his opponent, the monsters of each mode and the companions.
/// This file holds the two heroes and passes on what concerns them.
/// </summary>
public static partial class CreatureHandler
{
    /// <summary>The player's hero.</summary>
    public static Ostrel? ost { get; set; }
    public static ObjectDrag? ostDrag { get; set; }

    /// <summary>The opponent of a duel.</summary>
    public static Ostrel? ostEnemy { get; set; }

    /// <summary>Forgets everybody before a restart.</summary>
    public static void ResetAll()
    {
        ost = ostEnemy = null;
        ostDrag = null;
        foreach (var group in new[] { stageMonsterList, goldDgMonsterList, equipDgMonsterList, soulDgMonsterList, themeDgMonsterList })
        {
            // Emptied in place, so whoever holds one of these lists sees it empty too; the
            // monsters in it are not touched.
            group.Clear();
        }

        stageBossMonster = towerMonster = diaDgMonster = relicDgMonster = raidMonster = null;
        proteinDgMonster = null;
        (data, bossdata) = (new(), new());
        // A single new record goes to all four, while data and bossdata get one each.
        towerdata = diadgdata = relicdgdata = raiddata = new();
        Empty(golddgdatas, 3);
        Empty(equipdgdatas, 3);
        Empty(souldgdatas, 5);
        Empty(themedgdatas, 5);
        dicMonsterEndPos.Clear();
        // Left true, this would make SetOstMonoTarget return early, and no monsters would be sent
        // in after the restart.
        onSpawnStageMonster = false;
        // New arrays start with empty slots; whoever kept an old one no longer sees the party.
        comradeList = new Comrade?[PartySize];
        comradeCooltimeList = new float[PartySize];
        comradeActiveSkillList = new dComradeSkill?[PartySize];
        comradePassiveSkillList = new dComradeSkill?[PartySize];
    }

    public static void SetOstrel(Ostrel ostrel)
    {
        ost = ostrel;
        ostrel.SetTeam(eTeam.Friendly);
        ostDrag = ostrel.Get<ObjectDrag>();
    }

    public static void SetOstrelEnemy(Ostrel ostrel)
    {
        ostEnemy = ostrel;
        ostrel.SetTeam(eTeam.Enemy);
    }

    /// <summary>
    /// Null leaves the hero without a target, so that CheckOstrelMonster looks for the next one.
    /// The overload without a parameter sends monsters in instead.
    /// </summary>
    public static void SetOstMonoTarget(Creature? target)
    {
        if (ost != null)
        {
            ost.monoTarget = target;
        }
    }

    public static void SetOstEnemyMonoTarget(Creature? target)
    {
        if (ostEnemy != null)
        {
            ostEnemy.monoTarget = target;
        }
    }

    /// <summary>Sets both heroes of a duel against each other.</summary>
    public static void SetOstrelPvp(cPvpSpec specmy, cPvpSpec specenemy)
    {
        ost?.SetData(specmy);
        ostEnemy?.SetData(specenemy);
        SetPvpTarget();
    }

    public static void CalcOstAttack() => ost?.CalcAttackDamage();

    public static void CalcOstCritical() => ost?.CalcCriticalDamage();

    public static void CalcOstSkill(eEffectType bufftype) => ost?.CalcSkillDamage(bufftype);

    public static void CalcOstSpeed() => ost?.CalcAttackSpeed();

    /// <summary>
    /// Null when there is no hero, so callers must expect that as well as a list.
    /// </summary>
    public static List<cSkillInfo>? SkillSortedList() => ost?.SkillSortedList();

    public static void SetOstAwakenEffect(int key) => ost?.AwakenEffectSet(key);

    public static void SetVelmoraSkin(int key, VelmoraSkinSTO? velmoraSkinSTO) => ost?.VelmoraSkinSet(key, velmoraSkinSTO);

    public static void SetOstCostume(int key) => ost?.ClothesSet(key);

    public static void SetOstWeapon(int key) => ost?.WeaponSet(key);

    public static void SetOstEnemyVelmoraSkin(int key, VelmoraSkinSTO? velmoraSkinSTO) => ostEnemy?.VelmoraSkinSet(key, velmoraSkinSTO);

    public static void SetOstEnemyCostume(int key) => ostEnemy?.ClothesSet(key);

    public static void SetOstEnemyWeapon(int key) => ostEnemy?.WeaponSet(key);

    /// <summary>
    /// The enemy stays registered: ostEnemy still points to him afterwards.
    /// </summary>
    public static void UnloadOstEnemy() => ostEnemy?.ClearResources();

    static void Empty(List<MonsterData> records, int count)
    {
        records.Clear();
        // The record is made once and repeated, so a count of 3 gives three slots from one record.
        records.AddRange(Enumerable.Repeat(new MonsterData(), count));
    }
}
