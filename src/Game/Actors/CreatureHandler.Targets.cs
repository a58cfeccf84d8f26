namespace SpiltInk;

/// <summary>Finds the hero's targets and brings the next monsters in.</summary>
public static partial class CreatureHandler
{
    /// <summary>How far right of its place a monster of a wave starts.</summary>
    static readonly Vector3 WayIn = new(40, 0, 0);

    /// <summary>Places of waves of one to five. The first is the one that the hero turns to.</summary>
    static readonly Vector3[][] arwV3MonPos =
    [
        [new(3, 16.5f, 0)],
        [new(3, 15, 0), new(3, 18, 1)],
        [new(3, 16.5f, 0), new(7, 15, -1), new(7, 18, 1)],
        [new(3, 15, -1), new(3, 18, 1), new(7, 15, 0), new(7, 18, 2)],
        [new(3, 15.5f, -1), new(3, 17.5f, 1), new(7, 14.5f, -2), new(7, 16.5f, 0), new(7, 18.5f, 2)],
    ];

    /// <summary>Monsters are on their way in: no new ones are placed until they have arrived.</summary>
    public static bool onSpawnStageMonster { get; set; }

    static Vector3 SinglePos => arwV3MonPos[0][0];

    /// <summary>Finds the hero's next target or brings the next monsters in; run every fixed step.</summary>
    public static void CheckOstrelMonster()
    {
        if (ost is not { onFeverMode: false } hero || BattleHandler.Present is not { onChangeStage: false } battle)
        {
            return;
        }

        var mode = BattleHandler.TypeChange;
        if (mode == BattleType.PVP)
        {
            KeepDuel(hero);
        }
        else if (hero.monoTarget is { } target)
        {
            var isGone = IsRoad(mode) ? target.IsDead() : !target.animator.Object.ActiveInScene;
            hero.monoTarget = isGone ? null : target;
        }
        else if (IsRoad(mode))
        {
            FindOnRoad(hero);
        }
        else if (GroupOf(mode) is { } group)
        {
            hero.monoTarget = FindAlive(group);
        }
        else
        {
            FindSingle(hero, mode, !battle.onStageClear);
        }
    }

    /// <summary>Sends in what the present mode fights against, unless somebody is on the way already.</summary>
    public static void SetOstMonoTarget()
    {
        var mode = BattleHandler.TypeChange;
        if (onSpawnStageMonster || SingleOf(mode) != null)
        {
            return;
        }

        // Monsters register after this call; where none comes, nobody would open the gate again.
        onSpawnStageMonster = mode switch
        {
            BattleType.Stage => SendWave(),
            BattleType.EpicStage or BattleType.BossStage => ActiveStageBossMonster(SinglePos, mode) != null,
            BattleType.Tower => ActiveTowerMonster(SinglePos) != null,
            BattleType.DiaDg => ActiveDiaDgMonster(SinglePos) != null,
            BattleType.ProteinDg => ActiveProteinDgMonster(SinglePos) != null,
            BattleType.RelicDg => ActiveRelicDgMonster(SinglePos) != null,
            BattleType.PVEBattle => ActiveRaidMonster(raidMonsterPos, false) != null,
            _ => false,
        };
    }

    /// <summary>Hit points left of the hero's target, from 0 to 1.</summary>
    public static float GetOstMonoTargetHp() => ost?.monoTarget?.GetHp() ?? 1;

    /// <summary>A tap on the field: the hero strikes out of turn.</summary>
    public static void TouchOstAttack()
    {
        var isRefused = BattleHandler.TypeNow is BattleType.Tower or BattleType.DiaDg or BattleType.ProteinDg
            or BattleType.Ready or BattleType.PVE or BattleType.PVEBattle or BattleType.PVP;
        if (ost == null || isRefused)
        {
            return;
        }

        foreach (var state in (ReadOnlySpan<string>)["Move", "Skill_1", "Skill_2", "Skill_3", "Skill_4", "Skill_5"])
        {
            if (ost.GetAnimState(state))
            {
                return;
            }
        }

        ost.CheckSkillAttack();
    }

    static bool IsRoad(BattleType mode) => mode is BattleType.Stage or BattleType.Ready or BattleType.PVE;

    /// <summary>The monsters of a mode that fights several at once; those of the road are another matter.</summary>
    static List<Creature>? GroupOf(BattleType mode) => mode switch
    {
        BattleType.GoldDg => goldDgMonsterList,
        BattleType.EquipDg => equipDgMonsterList,
        BattleType.SoulDg => soulDgMonsterList,
        BattleType.ThemeDg => themeDgMonsterList,
        _ => null,
    };

    static Creature? SingleOf(BattleType mode) => mode switch
    {
        BattleType.EpicStage or BattleType.BossStage => stageBossMonster,
        BattleType.Tower => towerMonster,
        BattleType.DiaDg => diaDgMonster,
        BattleType.ProteinDg => proteinDgMonster,
        BattleType.RelicDg => relicDgMonster,
        BattleType.PVEBattle => raidMonster,
        _ => null,
    };

    static Creature? FindAlive(List<Creature> group)
    {
        foreach (var monster in group)
        {
            if (!monster.IsDead())
            {
                return monster;
            }
        }

        return null;
    }

    static void FindOnRoad(Ostrel hero)
    {
        while (stageMonsterList.Count > 0)
        {
            var monster = stageMonsterList[0];
            if (!monster.IsDead())
            {
                hero.monoTarget = monster;
                return;
            }

            DeactiveStageMonster(monster);
        }

        SetOstMonoTarget();
    }

    static void FindSingle(Ostrel hero, BattleType mode, bool mayShow)
    {
        if (SingleOf(mode) is not { } monster)
        {
            SetOstMonoTarget();
            return;
        }

        // The beaten stay where they fell until their mode is left.
        if (monster.bDead)
        {
            return;
        }

        if (mayShow)
        {
            monster.Object.SetActive(true);
        }

        if (monster.Object.ActiveInScene)
        {
            if (mode is not (BattleType.EpicStage or BattleType.BossStage or BattleType.PVEBattle))
            {
                BattleUIManager.Present?.SetNewHPBar(monster);
            }

            hero.monoTarget = monster;
        }
    }

    static void KeepDuel(Ostrel hero)
    {
        if (ostEnemy is not { } enemy)
        {
            return;
        }

        if (hero.monoTarget == null)
        {
            enemy.Object.SetActive(true);
            hero.monoTarget = enemy;
        }

        if (enemy.monoTarget == null)
        {
            hero.Object.SetActive(true);
            enemy.monoTarget = hero;
        }
    }

    /// <summary>Sends in a wave; false when its last monster, whose arrival opens the gate, doesn't come.</summary>
    static bool SendWave()
    {
        if (ost is { onFeverMode: true } || BattleHandler.Present is not { iBattleCount: < 1 } battle)
        {
            return false;
        }

        var places = arwV3MonPos[Math.Clamp(battle.SetStageMonsterCount(0), 1, arwV3MonPos.Length) - 1];
        var isLastComing = false;
        var count = 0;
        for (var i = 0; i < places.Length; i++)
        {
            var monster = ActiveStageMonster(places[i] + WayIn, places[i], i == places.Length - 1, false);
            isLastComing = monster != null;
            count += isLastComing ? 1 : 0;
            if (i == 0)
            {
                SetOstMonoTarget(monster);
            }
        }

        battle.iBattleCount = count;
        return isLastComing;
    }
}
