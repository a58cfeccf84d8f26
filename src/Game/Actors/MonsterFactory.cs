namespace SpiltInk;

/// <summary>Makes the monsters of every mode and gives them out. Who takes one hides it to give it back.</summary>
public static class MonsterFactory
{
    const int StageCopies = 30;

    /// <summary>Souls wait out of sight until they have been placed.</summary>
    static readonly Vector3 SoulStart = new(30, 0, 0);

    static readonly MonsterPool StagePool = new("Stage Monster Pool");
    static readonly MonsterPool GoldPool = new("Gold Dg Monster Pool");
    static readonly MonsterPool EquipPool = new("Equip Dg Monster Pool");
    static readonly MonsterPool SoulPool = new("Soul Dg Monster Pool");
    static readonly MonsterPool ThemePool = new("Theme Dg Monster Pool");
    static readonly MonsterPool[] Pools = [StagePool, GoldPool, EquipPool, SoulPool, ThemePool];

    static readonly MonsterStand Boss = new("Stage Boss Monster");
    static readonly MonsterStand Tower = new("Tower Monster");
    static readonly MonsterStand Dia = new("Dia Dg Monster");
    static readonly MonsterStand Protein = new("Protein Dg Monster");
    static readonly MonsterStand Relic = new("Relic Dg Monster");
    static readonly MonsterStand Raid = new("Raid Monster");
    static readonly MonsterStand[] Stands = [Boss, Tower, Dia, Protein, Relic, Raid];

    static AssetHandle<Sprite>? monsterPicture;

    /// <summary>Starts with a new scene: what the last one held is gone.</summary>
    public static void Init()
    {
        ResetAll();
        foreach (var pool in Pools)
        {
            pool.Rebuild();
        }
    }

    public static void ResetAll()
    {
        foreach (var pool in Pools)
        {
            pool.ResetPool();
        }
        foreach (var stand in Stands)
        {
            stand.Reset();
        }
        monsterPicture?.Release();
        monsterPicture = null;
    }

    public static void SetStageMonsterPool(string path)
    {
        StagePool.Rebuild();
        StagePool.Fill(MonsterTemplate.Build(path), StageCopies);
    }

    public static void SetBossStageMonsterPool(string path)
    {
        Boss.Prepare(MonsterTemplate.BuildGreat(path));

        // Releasing a picture that is still on its way also keeps it from replacing the new one.
        monsterPicture?.Release();
        monsterPicture = Assets.Load<Sprite>(
            $"BossMonsterPicture{DataHandler.PlayData.area}[{path}]",
            picture => BattleUIManager.Present?.SetBossMonsterImg(picture.Result, Assets.Find<Sprite>($"{path}[thanks]")));
    }

    public static void SetTowerMonsterPool(string path) => Tower.Prepare(MonsterTemplate.BuildGreat(path));

    /// <summary>Makes the level's boss last, so that he is also the last to be taken.</summary>
    public static void SetGoldDgMonsterPool(int icount, int boss, int normal)
    {
        GoldPool.Rebuild();
        if (icount > 0)
        {
            GoldPool.Fill(MonsterTemplate.Build(DataHandler.GetMonsterPath(normal)), icount - 1);
            GoldPool.Fill(MonsterTemplate.Build(DataHandler.GetMonsterPath(boss)), 1);
        }
    }

    public static void SetDiaDgMonsterPool(string path) => Dia.Prepare(MonsterTemplate.BuildGreat(path));

    public static void SetEquipDgMonsterPool(int count, string path)
    {
        EquipPool.Rebuild();
        EquipPool.Fill(MonsterTemplate.Build(path), count);
    }

    /// <summary>Makes one enemy for every path; places without one are passed over.</summary>
    public static void SetSoulDgMonsterPool(string?[] paths)
    {
        SoulPool.Rebuild();
        foreach (var path in paths)
        {
            if (!string.IsNullOrEmpty(path))
            {
                SoulPool.Fill(MonsterTemplate.BuildSoul(path), 1);
            }
        }
    }

    public static void SetProteinDgMonsterPool(string path) => Protein.Prepare(MonsterTemplate.BuildGreat(path));

    public static void SetRelicDgMonsterPool(string path) => Relic.Prepare(MonsterTemplate.BuildGreat(path));

    public static void SetThemeDgMonsterPool(int icount, int key)
    {
        ThemePool.Rebuild();
        ThemePool.Fill(MonsterTemplate.Build(DataHandler.GetMonsterPath(key)), icount);
    }

    public static void SetRaidMonsterPool(string path) => Raid.Prepare(MonsterTemplate.BuildGreat(path));

    public static SceneObject? PlayStageMonster() => StagePool.Take();

    public static SceneObject? PlayGoldDgMonster() => GoldPool.Take();

    public static SceneObject? PlayEquipDgMonster() => EquipPool.Take();

    public static SceneObject? PlayThemeDgMonster() => ThemePool.Take();

    public static SceneObject? PlaySoulDgMonster(int index) =>
        index < SoulPool.PoolList.Count ? SoulPool.ObjectPop(SoulPool.PoolList[index], SoulStart, Vector3.Zero, true) : null;

    public static SceneObject? PlayStageBossMonster() => Boss.Take();

    public static SceneObject? PlayTowerMonster() => Tower.Take();

    public static SceneObject? PlayDiaDgMonster() => Dia.Take();

    public static SceneObject? PlayProteinDgMonster() => Protein.Take();

    public static SceneObject? PlayRelicDgMonster() => Relic.Take();

    public static SceneObject? PlayRaidMonster() => Raid.Take();

    /// <summary>Hides every monster object of a mode.</summary>
    public static void SetOffMonsterBossMonsterPool(BattleType battletype)
    {
        PoolOf(battletype)?.Hide();
        StandOf(battletype)?.Hide();
    }

    /// <summary>How the mode's greatest monster looks, once it is made.</summary>
    public static Figure? FigureOf(BattleType type) => StandOf(type)?.Figure ?? PoolOf(type)?.Figure;

    static MonsterPool? PoolOf(BattleType type) => type switch
    {
        BattleType.Stage => StagePool,
        BattleType.GoldDg => GoldPool,
        BattleType.EquipDg => EquipPool,
        BattleType.SoulDg => SoulPool,
        BattleType.ThemeDg => ThemePool,
        _ => null,
    };

    static MonsterStand? StandOf(BattleType type) => type switch
    {
        BattleType.EpicStage or BattleType.BossStage => Boss,
        BattleType.Tower => Tower,
        BattleType.DiaDg => Dia,
        BattleType.ProteinDg => Protein,
        BattleType.RelicDg => Relic,
        BattleType.PVE => Raid,
        _ => null,
    };
}
