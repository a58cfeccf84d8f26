/*
 * Brings the raid's boss in, takes him out again, and sets two duellists on each other.
 * SetRaidMonsterPool comes first: it creates the door effect, stores the boss's name and hit
 * points and prepares his pool. SummonPveTarget and UnSummonPveTarget then work through
 * ActiveRaidMonster and DeactiveRaidMonster, whose sequences fill and empty raidMonster only when
 * the animation is over.
 */
namespace SpiltInk;

/// <summary>The raid's boss and the opponents of a duel.</summary>
public static partial class CreatureHandler
{
    static readonly Vector3 Stretched = new(0.8f, 1.2f, 1);

    /// <summary>The middle of the door of light, whose sill is at the boss's feet and which stands behind him.</summary>
    static readonly Vector3 DoorMiddle = new(0, 3.8f, 1);

    static ParticleSystem? ptcSummonEffect;

    public static Creature? raidMonster { get; set; }
    public static MonsterData raiddata { get; set; } = new();

    /// <summary>Here the level is a place in the raid's table, from 0.</summary>
    public static void SetRaidMonsterPool(int diff)
    {
        // Reused as long as it exists. It stands at (7, 20.3, 1) and does not follow a different
        // endPos.
        if (!Exists(ptcSummonEffect))
        {
            ptcSummonEffect = new SceneObject("summon") { Position = raidMonsterPos + DoorMiddle }.Add<ParticleSystem>();
            ptcSummonEffect.Source = "summon";
        }

        // An unknown index leaves boss, record and pool as they were.
        if (DataHandler.GetRaidDiffByIndex(diff) is { } level)
        {
            raiddata = new(DataHandler.GetMonsterName(level.monsterBoss), level.hpBoss);
            raidMonster = null;
            MonsterFactory.SetRaidMonsterPool(DataHandler.GetMonsterPath(level.monsterBoss));
        }
    }

    /// <summary>Places the boss, at once or out of a door of light.</summary>
    public static Monster? ActiveRaidMonster(Vector3 endPos, bool bsummonefc)
    {
        if (!bsummonefc)
        {
            return PlaceSingle(
                MonsterFactory.PlayRaidMonster(), endPos, BattleType.PVE, raiddata.name, raiddata.hp, boss => raidMonster = boss);
        }

        if (Place(MonsterFactory.PlayRaidMonster(), endPos) is not { } monster)
        {
            return null;
        }

        monster.SetDataInfo(BattleType.PVE, raiddata.name, raiddata.hp, 0);
        // Has to follow Place, which sets the scale to 1. He is registered after 0.3 + 0.2
        // seconds, when fully grown.
        monster.trfCreature.LocalScale = new Vector3(0.1f);
        ptcSummonEffect?.Play();
        new Sequence(monster)
            .Append(monster.trfCreature.ScaleTo(Stretched, 0.3f).Ease(Ease.Linear))
            .Append(monster.trfCreature.ScaleTo(1, 0.2f).Ease(Ease.Linear))
            .Call(() => Register(monster, boss => raidMonster = boss));
        return monster;
    }

    public static void SummonPveTarget()
    {
        // No boss counts as a dead one.
        if (raidMonster?.IsDead() ?? true)
        {
            ActiveRaidMonster(raidMonsterPos, true);
        }

        // Aims at a boss who already stands there; a new one is not in raidMonster yet, and
        // Register turns the hero to him later.
        SetOstMonoTarget(raidMonster);
    }

    public static void UnSummonPveTarget()
    {
        if (raidMonster is { } boss && !boss.IsDead())
        {
            DeactiveRaidMonster(boss, true);
        }
    }

    public static void DeactiveRaidMonster(Creature? target, bool bsummonefc)
    {
        // Null stands for the present boss.
        if ((target ?? raidMonster) is not { } boss)
        {
            return;
        }

        if (!bsummonefc)
        {
            RemoveRaidMonster(boss);
            return;
        }

        ptcSummonEffect?.Play();
        new Sequence(boss)
            .Append(boss.trfCreature.ScaleTo(Stretched, 0.2f).Ease(Ease.Linear))
            .Append(boss.trfCreature.ScaleTo(0.01f, 0.3f).Ease(Ease.Linear))
            .Call(() => RemoveRaidMonster(boss));
    }

    /// <summary>Throws the boss off the field, then kills him.</summary>
    public static void DiePveTarget()
    {
        if (raidMonster is not { } boss)
        {
            return;
        }

        // The last step reads raidMonster afresh after 1.2 seconds: if the mode was left
        // meanwhile, it is null and nobody is killed.
        new Sequence(boss)
            .Append(boss.trfCreature.Move(new Vector3(15, 38, 0), 0.2f).Ease(Ease.InSine))
            .Join(boss.trfCreature.Turn(new Vector3(0, 0, -150), 0.2f))
            .Join(boss.trfCreature.ScaleTo(0.5f, 0.2f))
            .Wait(1)
            .Call(() => raidMonster?.Death(-1));
    }

    /// <summary>
    /// If one fighter is missing, the other is left without a target.
    /// </summary>
    public static void SetPvpTarget()
    {
        ostEnemy?.Object.SetActive(true);
        SetOstMonoTarget(ostEnemy);
        ost?.Object.SetActive(true);
        SetOstEnemyMonoTarget(ost);
    }

    static void RemoveRaidMonster(Creature boss)
    {
        boss.Object.SetActive(false);
        // Another boss may have been registered while this one shrank, and he must stay.
        raidMonster = raidMonster == boss ? null : raidMonster;
        Forget(boss);
    }
}
