namespace SpiltInk;

/// <summary>Skins: those owned, the one worn and the shop rows that sell them by their name.</summary>
public static partial class DataHandler
{
    public static void LoadSkin(dSkin[]? datas) => Skins = datas ?? [];

    public static void LoadSkinInShop(Dictionary<string, dShop> skindic) => SkinsInShop = skindic;

    public static dSkin[] GetSkins() => Skins;

    public static dSkin? GetSkinByIndex(int index) => Skins.At(index);

    public static dSkin? GetSkin(int key) => Skins.Of(SkinIds, key);

    public static string? GetSkinPath(int key) => GetSkin(key)?.path;

    /// <summary>The record of an owned skin.</summary>
    public static cSkinPlaySub? GetSkinPlay(int key) => SkinPlay?.datas.GetValueOrDefault(key);

    public static eGoods GetSkinPriceType(string name) => SkinsInShop.GetValueOrDefault(name)?.priceType ?? eGoods.None;

    public static long GetSkinPriceValue(string name) => SkinsInShop.GetValueOrDefault(name)?.priceValue ?? 0;

    public static int GetSkinShopId(string name) => SkinsInShop.GetValueOrDefault(name)?.id ?? 0;

    public static int CurSkin() => PlayData.skin;

    public static string? CurSkinPath() => GetSkinPath(PlayData.skin);

    /// <summary>Wears an owned skin, or none.</summary>
    public static bool ChangeSkin(int key)
    {
        if (key >= 0 && GetSkinPlay(key) == null)
        {
            return false;
        }

        PlayData.skin = key;
        SavePlayData();
        News.Tell(Topic.Skins);
        return true;
    }

    public static void SaveSkinPlay()
    {
        SkinPlay?.Save();
        News.Tell(Topic.Skins);
    }
}
