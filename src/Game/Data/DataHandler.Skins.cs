namespace SpiltInk;

/// <summary>Gacha rates and skins.</summary>
public static partial class DataHandler
{
    public static void LoadGachaRates(dGachaRateReturn data)
    {
    }

    public static void LoadSkin(dSkin[]? datas)
    {
    }

    public static void LoadSkinInShop(Dictionary<string, dShop> skindic)
    {
    }

    public static dSkin[] GetSkins() => Skins;

    public static dSkin? GetSkinByIndex(int index) => null;

    public static dSkin? GetSkin(int key) => null;

    public static string? GetSkinPath(int key) => null;

    public static cSkinPlaySub? GetSkinPlay(int key) => null;

    public static eGoods GetSkinPriceType(string name) => default;

    public static long GetSkinPriceValue(string name) => 0;

    public static int GetSkinShopId(string name) => 0;

    public static int CurSkin() => 0;

    public static string? CurSkinPath() => null;

    public static bool ChangeSkin(int key) => false;

    public static void SaveSkinPlay()
    {
    }
}
