namespace SpiltInk;

/// <summary>Costumes: levels, rates, prices and composition. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static void LoadCostume(dCostume[]? datas)
    {
    }

    public static dCostume[] GetCostumes() => Costumes;

    public static dCostume? GetCostumeByIndex(int index) => null;

    public static dCostume? GetCostume(int key) => null;

    public static string? GetCostumePath(int key) => null;

    public static int GetCostumeGrade(int key) => 0;

    public static cCostumePlaySub? GetCostumePlay(int key) => null;

    public static bool GetCostumeHave(int key) => false;

    /// <summary>Spare copies, beyond the one owned.</summary>
    public static int GetCostumeCount(int key) => 0;

    public static int GetCostumeLevel(int key) => 0;

    public static int GetBestCostumeIndex() => iCostumeBestIndex;

    public static int GetBestCostumeID() => 0;

    public static int CurCostume() => 0;

    public static int CurCostumeView() => 0;

    public static string? CurCostumePath() => null;

    public static void SaveCostumePlay()
    {
    }

    /// <summary>Chance of the next level-up paid in gold, in millionths.</summary>
    public static int GetCostumeLvUpRate(int key) => 0;

    public static long GetCostumeAtk(int key, int ilevel) => 0;

    public static long GetCostumeGoldRate(int key, int ilevel) => 0;

    public static BigInteger GetCostumeLvUpPrice1(int key, int ilevel) => 0;

    public static int GetCostumeLvUpPrice2(int key, int ilevel) => 0;

    public static long BestCostumeAtk() => 0;

    /// <summary>One try paid in gold; true when it succeeded.</summary>
    public static bool LevelUpCostume1(int key) => false;

    public static bool LevelUpCostume(int key, int level, int failcount) => false;

    public static bool ComposeCostume(int key, int nextkey) => false;

    public static bool ComposeCostume(int key, int count, int nextkey, bool nexthave, int nextcount) => false;

    public static void ComposeCostumeAll(dHaveCount[] datas)
    {
    }

    public static void AddCostume(int[] keys)
    {
    }

    public static bool ChangeCostume(int key) => false;

    public static bool ChangeCostumeView(int key) => false;
}
