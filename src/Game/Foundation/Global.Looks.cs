namespace SpiltInk;

/// <summary>Weapon pictures and costume and skin figures; those of weapons and costumes are given back by their users.</summary>
public static partial class Global
{
    public static WeaponSTO? GetWeaponSTO(int key) => null;

    public static WeaponSTO? GetWeaponSTO(string? path) => null;

    public static void UnloadWeaponSTO(WeaponSTO? sto)
    {
    }

    public static CostumeSTO? GetCostumeSTO(int key) => null;

    public static CostumeSTO? GetCostumeSTO(string? path) => null;

    public static void UnloadCostumeSTO(CostumeSTO? sto)
    {
    }

    public static VelmoraSkinSTO? GetVelmoraSkinSTO(int key) => null;

    public static VelmoraSkinSTO? GetVelmoraSkinSTO(string? path) => null;

    /// <summary>The template of a companion, to be copied.</summary>
    public static Comrade? GetComradeSTO(int key) => null;

    public static Comrade? GetComradeSTO(string? path) => null;
}
