namespace SpiltInk;

/// <summary>Monsters of the stage road, stage bosses, the tower and fever.</summary>
public static partial class CreatureHandler
{
    public static List<Creature> stageMonsterList { get; } = [];
    public static StageMonsterData data { get; set; } = new();
    public static Creature? stageBossMonster { get; set; }
    public static StageBossMonsterData bossdata { get; set; } = new();
    public static Creature? towerMonster { get; set; }
    public static MonsterData towerdata { get; set; } = new();

    /// <summary>Where every monster on its way in will stand.</summary>
    public static Dictionary<Creature, Vector3> dicMonsterEndPos { get; } = [];

    public static void InitMonsterFactory()
    {
    }

    public static void SetStageMonsterPool()
    {
    }

    public static void LoadStageMonsterData(int key)
    {
    }

    public static void SetBossStageMonsterPool()
    {
    }

    public static void LoadStageBossMonsterData(int iarea, int istage, int bosskey)
    {
    }

    public static void SetTowerMonsterPool(int diff)
    {
    }

    public static void LoadTowerMonsterData(dTowerDiff diff)
    {
    }

    public static Monster? ActiveStageMonster(Vector3 startPos, Vector3 endPos, bool blast, bool fever) => null;

    public static Monster? ActiveStageBossMonster(Vector3 endPos, BattleType battletype) => null;

    public static Monster? ActiveTowerMonster(Vector3 endPos) => null;

    public static void SpawnFeverMonster()
    {
    }

    public static void ResetMonsterEndPos()
    {
    }

    public static void AddFeverGauge() => ost?.AddFeverGauge();

    /// <summary>The next ones forget one monster of their mode; hiding it is its own matter.</summary>
    public static void DeactiveStageMonster(Creature target)
    {
    }

    public static void DeactiveBossStageMonster(Creature target)
    {
    }

    public static void DeactiveTowerMonster(Creature target)
    {
    }

    /// <summary>Hides and forgets every monster of a mode.</summary>
    public static void SetActiveOffAllMonster(BattleType battletype)
    {
    }

    /// <summary>Draws nearer monsters above farther ones.</summary>
    public static void CheckMonsterSortingGroup()
    {
    }
}
