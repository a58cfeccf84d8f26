namespace SpiltInk;

/// <summary>Makes the monsters of every mode and gives them out.</summary>
public static class MonsterFactory
{
    public static void Init()
    {
    }

    public static void ResetAll()
    {
    }

    public static void SetStageMonsterPool(int key, string path)
    {
    }

    public static void SetBossStageMonsterPool(int key, string path)
    {
    }

    public static void SetTowerMonsterPool(int key, string path)
    {
    }

    public static void SetGoldDgMonsterPool(int icount, int boss, int normal)
    {
    }

    public static void SetDiaDgMonsterPool(int key, string path)
    {
    }

    public static void SetEquipDgMonsterPool(int count, int key, string path)
    {
    }

    public static void SetSoulDgMonsterPool(int[] keys, string[] paths)
    {
    }

    public static void SetProteinDgMonsterPool(string path)
    {
    }

    public static void SetRelicDgMonsterPool(int diff, string path)
    {
    }

    public static void SetThemeDgMonsterPool(int icount, int key)
    {
    }

    public static void SetRaidMonsterPool(int key, string path)
    {
    }

    public static SceneObject? PlayStageMonster() => null;

    public static SceneObject? PlayGoldDgMonster() => null;

    public static SceneObject? PlayEquipDgMonster() => null;

    public static SceneObject? PlayThemeDgMonster() => null;

    public static SceneObject? PlaySoulDgMonster(int index) => null;

    public static SceneObject? PlayStageBossMonster() => null;

    public static SceneObject? PlayTowerMonster() => null;

    public static SceneObject? PlayDiaDgMonster() => null;

    public static SceneObject? PlayProteinDgMonster() => null;

    public static SceneObject? PlayRelicDgMonster() => null;

    public static SceneObject? PlayRaidMonster() => null;

    /// <summary>Hides every monster object of a mode.</summary>
    public static void SetOffMonsterBossMonsterPool(BattleType battletype)
    {
    }
}
