namespace SpiltInk;

/// <summary>Weapons: levels, rates, prices and composition. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    static readonly WeaponFamily weaponGear = new();

    /// <summary>The weapons or the costumes, by their kind of ids.</summary>
    public static IGear GearOf(int kind) => kind == IdPreset.Costume ? costumeGear : weaponGear;

    public static void LoadWeapon(dWeapon[]? datas) => Weapons = datas ?? [];

    public static dWeapon[] GetWeapons() => Weapons;

    public static dWeapon? GetWeaponByIndex(int index) => Weapons.At(index);

    public static dWeapon? GetWeapon(int key) => weaponGear.Row(key);

    public static string? GetWeaponPath(int key) => weaponGear.Row(key)?.path;

    public static int GetWeaponGrade(int key) => weaponGear.Row(key)?.grade ?? 1;

    public static cWeaponPlaySub? GetWeaponPlay(int key) => weaponGear.Play(key);

    public static bool GetWeaponHave(int key) => weaponGear.Has(key);

    /// <summary>Spare copies, beyond the one owned.</summary>
    public static int GetWeaponCount(int key) => weaponGear.Play(key)?.count ?? 0;

    public static int GetWeaponLevel(int key) => weaponGear.Play(key)?.level ?? 0;

    public static int GetBestWeaponIndex() => iWeaponBestIndex;

    public static int GetBestWeaponID() => weaponGear.BestId;

    public static int CurWeapon() => PlayData.weapon;

    public static int CurWeaponView() => PlayData.weaponView;

    public static string? CurWeaponPath() => weaponGear.WornPath;

    public static void SaveWeaponPlay() => weaponGear.Save();

    /// <summary>Chance of the next level-up paid in gold, in millionths.</summary>
    public static int GetWeaponLvUpRate(int key) => weaponGear.Rate(key);

    public static long GetWeaponAtk(int key, int ilevel) =>
        weaponGear.Play(key) == null ? WeaponFamily.NeutralFactor : weaponGear.Attack(key, ilevel);

    public static BigInteger GetWeaponLvUpPrice1(int key, int ilevel) => weaponGear.Price1(key, ilevel);

    public static int GetWeaponLvUpPrice2(int key, int ilevel) => weaponGear.Price2(key, ilevel);

    public static long BestWeaponAtk() => weaponGear.BestAttack();

    /// <summary>One try paid in gold; true when it succeeded.</summary>
    public static bool LevelUpWeapon1(int key) => weaponGear.TryLevelUp(key);

    public static bool LevelUpWeapon(int key, int level, int failcount) => weaponGear.SetLevel(key, level, failcount);

    public static bool ComposeWeapon(int key, int nextkey) => weaponGear.Compose(key, nextkey);

    public static bool ComposeWeapon(int key, int count, int nextkey, bool nexthave, int nextcount) =>
        weaponGear.SetComposed(key, count, nextkey, nexthave, nextcount);

    public static void ComposeWeaponAll(dHaveCount[]? datas) => weaponGear.SetAllComposed(datas);

    public static void AddWeapon(int[] keys) => weaponGear.Gain(keys);

    public static bool ChangeWeapon(int key) => weaponGear.Wear(key);

    public static bool ChangeWeaponView(int key) => weaponGear.Show(key);
}
