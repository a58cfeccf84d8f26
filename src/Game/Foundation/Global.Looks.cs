namespace SpiltInk;

/// <summary>Weapon pictures and costume and skin figures; those of weapons and costumes are given back by their users.</summary>
public static partial class Global
{
    static readonly Looks<WeaponSTO> WeaponLooks = new("Weapon/", weapon => weapon.name);
    static readonly Looks<CostumeSTO> CostumeLooks = new("Costume/", costume => costume.name);

    public static WeaponSTO? GetWeaponSTO(int key) => key < 0 ? null : GetWeaponSTO(DataHandler.GetWeaponPath(key));

    public static WeaponSTO? GetWeaponSTO(string? path) => WeaponLooks.Take(path);

    public static void UnloadWeaponSTO(WeaponSTO? sto) => WeaponLooks.GiveBack(sto);

    public static CostumeSTO? GetCostumeSTO(int key) => key < 0 ? null : GetCostumeSTO(DataHandler.GetCostumePath(key));

    public static CostumeSTO? GetCostumeSTO(string? path) => CostumeLooks.Take(path);

    public static void UnloadCostumeSTO(CostumeSTO? sto) => CostumeLooks.GiveBack(sto);

    public static VelmoraSkinSTO? GetVelmoraSkinSTO(int key) => key < 0 ? null : GetVelmoraSkinSTO(DataHandler.GetSkinPath(key));

    public static VelmoraSkinSTO? GetVelmoraSkinSTO(string? path) => LoadOnce<VelmoraSkinSTO>("VelmoraSkin/", path);

    /// <summary>The template of a companion, to be copied.</summary>
    public static Comrade? GetComradeSTO(int key) => key < 0 ? null : GetComradeSTO(DataHandler.GetComradePath(key));

    public static Comrade? GetComradeSTO(string? path) => LoadOnce<SceneObject>("Comrade/", path)?.Get<Comrade>();

    static T? LoadOnce<T>(string folder, string? path)
        where T : class
    {
        if (string.IsNullOrEmpty(path))
        {
            return null;
        }
        SingleManager.Instance.UnloadResourcesCount();
        return Assets.Get<T>(folder + path);
    }

    /// <summary>What several figures wear at once: loaded for the first, dropped when the last one has given it back.</summary>
    sealed class Looks<T>(string folder, Func<T, string> nameOf)
        where T : class
    {
        readonly Dictionary<string, (T Look, int Holders)> held = [];

        public T? Take(string? path)
        {
            if (string.IsNullOrEmpty(path))
            {
                return null;
            }
            if (!held.TryGetValue(path, out var known))
            {
                if (Assets.Get<T>(folder + path) is not { } loaded)
                {
                    return null;
                }
                known = (loaded, 0);
            }
            held[path] = known with { Holders = known.Holders + 1 };
            return known.Look;
        }

        public void GiveBack(T? look)
        {
            if (look == null)
            {
                return;
            }
            var path = nameOf(look);
            if (held.TryGetValue(path, out var known) && known.Holders > 1)
            {
                held[path] = known with { Holders = known.Holders - 1 };
                return;
            }
            held.Remove(path);
            SingleManager.Instance.UnloadResourcesCount();
        }
    }
}
