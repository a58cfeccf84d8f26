namespace SpiltInk;

/// <summary>Weapons: levels, rates, prices and composition. A level below 1 means the present one.</summary>
public static partial class DataHandler
{
    public static void LoadWeapon(dWeapon[]? datas)
    {
    }

    public static dWeapon[] GetWeapons() => Weapons;

    public static dWeapon? GetWeaponByIndex(int index) => null;

    public static dWeapon? GetWeapon(int key) => null;

    public static string? GetWeaponPath(int key) => null;

    public static int GetWeaponGrade(int key) => 0;

    public static cWeaponPlaySub? GetWeaponPlay(int key) => null;

    public static bool GetWeaponHave(int key) => false;

    /// <summary>Spare copies, beyond the one owned.</summary>
    public static int GetWeaponCount(int key) => 0;

    public static int GetWeaponLevel(int key) => 0;

    public static int GetBestWeaponIndex() => iWeaponBestIndex;

    public static int GetBestWeaponID() => 0;

    public static int CurWeapon() => 0;

    public static int CurWeaponView() => 0;

    public static string? CurWeaponPath() => null;

    public static void SaveWeaponPlay()
    {
    }

    /// <summary>Chance of the next level-up paid in gold, in millionths.</summary>
    public static int GetWeaponLvUpRate(int key) => 0;

    public static long GetWeaponAtk(int key, int ilevel) => 0;

    public static BigInteger GetWeaponLvUpPrice1(int key, int ilevel) => 0;

    public static int GetWeaponLvUpPrice2(int key, int ilevel) => 0;

    public static long BestWeaponAtk() => 0;

    /// <summary>One try paid in gold; true when it succeeded.</summary>
    public static bool LevelUpWeapon1(int key) => false;

    public static bool LevelUpWeapon(int key, int level, int failcount) => false;

    public static bool ComposeWeapon(int key, int nextkey) => false;

    public static bool ComposeWeapon(int key, int count, int nextkey, bool nexthave, int nextcount) => false;

    public static void ComposeWeaponAll(dHaveCount[] datas)
    {
    }

    public static void AddWeapon(int[] keys)
    {
    }

    public static bool ChangeWeapon(int key) => false;

    public static bool ChangeWeaponView(int key) => false;

    /// <summary>Hands the effects of the player's rank to the buff manager.</summary>
    public static void SetPeerageBuff()
    {
    }
}
