namespace SpiltInk;

/// <summary>Monsters of the stage road, stage bosses, the tower and fever; and what all modes share.</summary>
public static partial class CreatureHandler
{
    static readonly Vector3 FeverWayIn = new(25, 0, 0);

    /// <summary>Places of fever monsters, all within its nearer view and clear of the buttons; the last free one, nearest to the hero, is taken first.</summary>
    static readonly Vector3[] feverMonsterPosList =
        [new(7.2f, 14.8f, 0), new(7, 17.1f, 0), new(5.4f, 15.6f, 0), new(4.7f, 17.9f, 0), new(3, 16.5f, 0)];

    public static List<Creature> stageMonsterList { get; } = [];
    public static StageMonsterData data { get; set; } = new();

    /// <summary>The stage's boss. Like the tower's he stays here after his fall, until his mode is left.</summary>
    public static Creature? stageBossMonster { get; set; }
    public static StageBossMonsterData bossdata { get; set; } = new();
    public static Creature? towerMonster { get; set; }
    public static MonsterData towerdata { get; set; } = new();

    /// <summary>Where monsters stand, or will when they have come in.</summary>
    public static Dictionary<Creature, Vector3> dicMonsterEndPos { get; } = [];

    public static void InitMonsterFactory()
    {
        MonsterFactory.Init();
        SetStageMonsterPool();
        SetBossStageMonsterPool();
    }

    /// <summary>Prepares the monsters of the player's stage.</summary>
    public static void SetStageMonsterPool()
    {
        var key = DataHandler.GetMonsterKey(false);
        LoadStageMonsterData(key);
        stageMonsterList.Clear();
        dicMonsterEndPos.Clear();
        MonsterFactory.SetStageMonsterPool(DataHandler.GetMonsterPath(key));

        // The last wave is gone: nobody will arrive to open the gate, or fall to be counted.
        onSpawnStageMonster = false;
        BattleHandler.Present?.SetStageMonsterCount(-1);
    }

    public static void LoadStageMonsterData(int key) =>
        data = new(DataHandler.GetMonsterName(key), DataHandler.GetMonsterHp(false), DataHandler.GetMonsterGold(false));

    /// <summary>Prepares the boss of the player's stage.</summary>
    public static void SetBossStageMonsterPool()
    {
        var key = DataHandler.GetMonsterKey(true);
        LoadStageBossMonsterData(DataHandler.PlayData.area, DataHandler.PlayData.stage, key);
        stageBossMonster = null;
        MonsterFactory.SetBossStageMonsterPool(DataHandler.GetMonsterPath(key));
    }

    public static void LoadStageBossMonsterData(int iarea, int istage, int bosskey)
    {
        var rules = DataHandler.Const;
        bossdata = new(
            DataHandler.GetMonsterName(bosskey),
            DataHandler.GetBossDesc(iarea, istage),
            DataHandler.GetMonsterHp(true),
            DataHandler.GetMonsterGold(true),
            istage == rules.maxStage ? rules.battleTimeAreaBoss : rules.battleTimeBoss);
    }

    public static void SetTowerMonsterPool(int diff)
    {
        if (DataHandler.GetTowerDiff(diff) is { } level)
        {
            LoadTowerMonsterData(level);
            towerMonster = null;
            MonsterFactory.SetTowerMonsterPool(DataHandler.GetMonsterPath(level.monsterBoss));
        }
    }

    public static void LoadTowerMonsterData(dTowerDiff diff) =>
        towerdata = new(FormatString.Text("dungeonlevel_tower", diff.diff), diff.hpBoss);

    /// <summary>Sends a monster in. The last one of a wave opens the gate for the next.</summary>
    public static Monster? ActiveStageMonster(Vector3 startPos, Vector3 endPos, bool blast, bool fever)
    {
        if (Place(MonsterFactory.PlayStageMonster(), startPos) is not { } monster)
        {
            return null;
        }

        monster.SetData();
        BattleUIManager.Present?.ActiveMobNamePanel(data.name, BattleType.Stage);
        new Sequence(monster)
            .Append(monster.trfCreature.Move(endPos, fever ? 0.2f : 0.5f))
            .Call(() => Join(stageMonsterList, monster, blast || fever));
        dicMonsterEndPos.TryAdd(monster, endPos);
        Sort(monster, endPos.Y);
        return monster;
    }

    public static Monster? ActiveStageBossMonster(Vector3 endPos, BattleType battletype) =>
        PlaceSingle(MonsterFactory.PlayStageBossMonster(), endPos, battletype, bossdata.name, bossdata.hp, boss => stageBossMonster = boss);

    public static Monster? ActiveTowerMonster(Vector3 endPos) =>
        PlaceSingle(MonsterFactory.PlayTowerMonster(), endPos, BattleType.Tower, towerdata.name, towerdata.hp, boss => towerMonster = boss);

    /// <summary>Sends one more monster into the fever, if there is room.</summary>
    public static void SpawnFeverMonster()
    {
        var place = Array.FindLast(feverMonsterPosList, spot => !dicMonsterEndPos.ContainsValue(spot));
        if (place != default)
        {
            BattleHandler.Present?.SetStageMonsterCount(-1);
            ActiveStageMonster(place + FeverWayIn, place, true, true);
        }
    }

    public static void ResetMonsterEndPos() => dicMonsterEndPos.Clear();

    public static void AddFeverGauge() => ost?.AddFeverGauge();

    /// <summary>Forgets a monster of the road; hiding it is its own matter.</summary>
    public static void DeactiveStageMonster(Creature target) => Leave(stageMonsterList, target);

    public static void DeactiveBossStageMonster(Creature target) => Forget(target);

    public static void DeactiveTowerMonster(Creature target) => Forget(target);

    /// <summary>Hides and forgets every monster of a mode.</summary>
    public static void SetActiveOffAllMonster(BattleType battletype)
    {
        if (battletype is BattleType.EpicStage or BattleType.BossStage && stageBossMonster is Monster boss && !boss.IsDead())
        {
            MonsterShade.WalkOff(boss);
        }

        MonsterFactory.SetOffMonsterBossMonsterPool(battletype);
        GroupOf(battletype)?.Clear();
        switch (battletype)
        {
            case BattleType.Stage:
                stageMonsterList.Clear();
                break;
            case BattleType.EpicStage or BattleType.BossStage:
                stageBossMonster = null;
                break;
            case BattleType.Tower:
                towerMonster = null;
                break;
            case BattleType.DiaDg:
                diaDgMonster = null;
                break;
            case BattleType.ProteinDg:
                proteinDgMonster = null;
                break;
            case BattleType.RelicDg:
                relicDgMonster = null;
                break;
            case BattleType.PVE or BattleType.PVEBattle:
                raidMonster = null;
                break;
            case BattleType.PVP:
                ostEnemy?.Object.SetActive(false);
                SetOstEnemyMonoTarget(null);
                break;
        }

        SetOstMonoTarget(null);
        onSpawnStageMonster = false;
    }

    /// <summary>Draws nearer monsters above farther ones.</summary>
    public static void CheckMonsterSortingGroup()
    {
        foreach (var creature in stageMonsterList)
        {
            Sort(creature, creature.trfCreature.Position.Y);
        }
    }

    static void Sort(Creature creature, float height)
    {
        if (creature is Monster { sortSkeleton: { } group })
        {
            group.Order = 1000 - (int)MathF.Floor(100 * height);
        }
    }

    /// <summary>Takes a monster out of its pool onto the field; the pool may have none to give.</summary>
    static Monster? Place(SceneObject? free, Vector3 place)
    {
        if (free?.Get<Monster>() is not { } monster)
        {
            return null;
        }

        // Its last way in or out may still be under way.
        Tweens.Kill(monster);
        monster.trfCreature.Position = place;
        monster.trfCreature.LocalScale = Vector3.One;
        return monster;
    }

    /// <summary>Places the only monster of a mode. It is registered by a sequence, so that the caller goes on first.</summary>
    static Monster? PlaceSingle(
        SceneObject? free, Vector3 place, BattleType mode, string name, BigInteger hp, Action<Monster> register)
    {
        if (Place(free, place) is not { } monster)
        {
            return null;
        }

        monster.SetDataInfo(mode, name, hp, 0);
        new Sequence(monster).Call(() => Register(monster, register));
        return monster;
    }

    static void Register(Monster monster, Action<Monster> register)
    {
        onSpawnStageMonster = false;

        // The mode may have been left in between.
        if (!monster.IsDead())
        {
            register(monster);
            SetOstMonoTarget(monster);
        }
    }

    /// <summary>A monster has come in. One that fell or was hidden on its way doesn't join the others.</summary>
    static void Join(List<Creature> group, Monster monster, bool opensGate)
    {
        if (!monster.IsDead())
        {
            group.Add(monster);
        }

        onSpawnStageMonster &= !opensGate;
    }

    static void Leave(List<Creature> group, Creature monster)
    {
        group.Remove(monster);
        Forget(monster);
    }

    static void Forget(Creature monster)
    {
        dicMonsterEndPos.Remove(monster);
        if (ost is not { onFeverMode: true })
        {
            SetOstMonoTarget(null);
        }
    }
}
