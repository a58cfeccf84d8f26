namespace SpiltInk;

/// <summary>Monsters of the dungeons. Levels count from 1.</summary>
public static partial class CreatureHandler
{
    public static List<Creature> goldDgMonsterList { get; } = [];
    public static List<MonsterData> golddgdatas { get; } = [new(), new(), new()];
    public static Creature? diaDgMonster { get; set; }
    public static MonsterData diadgdata { get; set; } = new();
    public static List<Creature> equipDgMonsterList { get; } = [];
    public static List<MonsterData> equipdgdatas { get; } = [new(), new(), new()];
    public static List<Creature> soulDgMonsterList { get; } = [];
    public static List<MonsterData> souldgdatas { get; } = [new(), new(), new(), new(), new()];
    public static Monster? proteinDgMonster { get; set; }
    public static MonsterData proteindata { get; set; } = new();
    public static Creature? relicDgMonster { get; set; }
    public static MonsterData relicdgdata { get; set; } = new();
    public static List<Creature> themeDgMonsterList { get; } = [];
    public static List<MonsterData> themedgdatas { get; } = [new(), new(), new(), new(), new()];

    public static void SetGoldDgMonsterPool(int diff, bool bshow)
    {
    }

    public static void SetDiaDgMonsterPool(int diff)
    {
    }

    public static Monster? ActiveDiaDgMonster(Vector3 endPos) => null;

    public static void SetEquipDgMonsterPool(int diff, int iarea, int istage, int icount, bool bshow)
    {
    }

    public static void SetSoulDgMonsterPool(bool bshow, int diff, int[] partykey)
    {
    }

    public static void ShowNextSoulDgMonster(int index)
    {
    }

    public static void SetProteinDgMonsterPool(int diff)
    {
    }

    public static void SetProteinDgMonsterStep(int diff)
    {
    }

    public static Monster? ActiveProteinDgMonster(Vector3 endPos) => null;

    public static void SetRelicDgMonsterPool(int diff)
    {
    }

    public static Monster? ActiveRelicDgMonster(Vector3 endPos) => null;

    public static void SetThemeDgMonsterPool(int icount, int key, BigInteger bihp)
    {
    }

    public static void DeactiveGoldDgMonster(Creature target)
    {
    }

    public static void DeactiveDiaDgMonster(Creature target)
    {
    }

    public static void DeactiveEquipDgMonster(Creature target)
    {
    }

    public static void DeactiveSoulDgMonster(Creature target)
    {
    }

    public static void DeactiveProteinDgMonster(Creature target)
    {
    }

    public static void DeactiveRelicDgMonster(Creature target)
    {
    }

    public static void DeactiveThemeDgMonster(Creature target)
    {
    }

    public static void RepositionHpBar()
    {
    }
}
