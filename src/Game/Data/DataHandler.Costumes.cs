/*
 * Answers questions about costumes and passes changes on. Lookups by key, upgrades, composition
 * and wearing go to the one CostumeFamily object, while positions in the table, the best index and
 * the worn ids are read straight from the handler's shared state. After LoadCostume brings a new
 * table, LoadCostumePlay has to run, because it rebuilds the id index, links each row to the next
 * and gives each row an entry.
 */
namespace SpiltInk;

/// <summary>Costumes: levels, rates, prices and composition. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    static readonly CostumeFamily costumeGear = new();

    /// <summary>
    /// Null empties the table instead of keeping the old one.
    /// </summary>
    public static void LoadCostume(dCostume[]? datas) => Costumes = datas ?? [];

    public static dCostume[] GetCostumes() => Costumes;

    /// <summary>
    /// Takes a position in the table, counted from 0, not a costume id.
    /// </summary>
    public static dCostume? GetCostumeByIndex(int index) => Costumes.At(index);

    public static dCostume? GetCostume(int key) => costumeGear.Row(key);

    public static string? GetCostumePath(int key) => costumeGear.Row(key)?.path;

    /// <summary>
    /// A key without a row counts as grade 1.
    /// </summary>
    public static int GetCostumeGrade(int key) => costumeGear.Row(key)?.grade ?? 1;

    public static cCostumePlaySub? GetCostumePlay(int key) => costumeGear.Play(key);

    public static bool GetCostumeHave(int key) => costumeGear.Has(key);

    /// <summary>Spare copies, beyond the one owned.</summary>
    public static int GetCostumeCount(int key) => costumeGear.Play(key)?.count ?? 0;

    /// <summary>
    /// 0 means there is no entry; LoadCostumePlay raises the levels of existing entries to at least
    /// 1.
    /// </summary>
    public static int GetCostumeLevel(int key) => costumeGear.Play(key)?.level ?? 0;

    /// <summary>
    /// A position in Costumes, found by LoadCostumePlay; use GetBestCostumeID for the key.
    /// </summary>
    public static int GetBestCostumeIndex() => iCostumeBestIndex;

    public static int GetBestCostumeID() => costumeGear.BestId;

    public static int CurCostume() => PlayData.costume;

    public static int CurCostumeView() => PlayData.costumeView;

    public static string? CurCostumePath() => costumeGear.WornPath;

    public static void SaveCostumePlay() => costumeGear.Save();

    /// <summary>Chance of the next level-up paid in gold, in millionths.</summary>
    public static int GetCostumeLvUpRate(int key) => costumeGear.Rate(key);

    public static long GetCostumeAtk(int key, int ilevel) => costumeGear.Attack(key, ilevel);

    public static long GetCostumeGoldRate(int key, int ilevel) => costumeGear.GoldBonus(key, ilevel);

    public static BigInteger GetCostumeLvUpPrice1(int key, int ilevel) => costumeGear.Price1(key, ilevel);

    public static int GetCostumeLvUpPrice2(int key, int ilevel) => costumeGear.Price2(key, ilevel);

    public static long BestCostumeAtk() => costumeGear.BestAttack();

    /// <summary>One try paid in gold; true when it succeeded.</summary>
    public static bool LevelUpCostume1(int key) => costumeGear.TryLevelUp(key);

    /// <summary>
    /// The caller brings the resulting level and fail count, whereas LevelUpCostume1 passes only
    /// the key.
    /// </summary>
    public static bool LevelUpCostume(int key, int level, int failcount) => costumeGear.SetLevel(key, level, failcount);

    public static bool ComposeCostume(int key, int nextkey) => costumeGear.Compose(key, nextkey);

    /// <summary>
    /// Takes finished counts and ownership from the caller; the shorter overload names only the two
    /// costumes.
    /// </summary>
    public static bool ComposeCostume(int key, int count, int nextkey, bool nexthave, int nextcount) =>
        costumeGear.SetComposed(key, count, nextkey, nexthave, nextcount);

    public static void ComposeCostumeAll(dHaveCount[]? datas) => costumeGear.SetAllComposed(datas);

    public static void AddCostume(int[] keys) => costumeGear.Gain(keys);

    public static bool ChangeCostume(int key) => costumeGear.Wear(key);

    public static bool ChangeCostumeView(int key) => costumeGear.Show(key);
}
