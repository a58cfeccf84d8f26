namespace SpiltInk;

/// <summary>Pictures of goods, grades, ranks and buttons, and the names of goods.</summary>
public static partial class Global
{
    /// <summary>Relics have three groups, which look like the three highest grades.</summary>
    const int RelicGroups = 3;

    static readonly Vector2 UsualIconSize = new(30, 30);

    public static Sprite? GetGoodSquare(eGoods id) => Assets.Get<GoodIconSTO>("goodImages")?.icons.GetValueOrDefault(id);

    public static Sprite? GetGoodIcon(eGoods id) => Assets.Get<GoodIconSTO>("goodIcons")?.icons.GetValueOrDefault(id);

    public static Vector2 GetGoodIconSize(eGoods id) => Assets.Get<GoodIconSTO>("goodIcons")?.iconSizeM.GetValueOrDefault(id, UsualIconSize) ?? UsualIconSize;

    public static Sprite? GetTierBg(int itemkind, int grade) => Numbered("tierbg", ShownGrade(itemkind, grade), 1);

    public static Sprite? GetTierFrame(int itemkind, int grade) => Numbered("tierframe", ShownGrade(itemkind, grade), 1);

    public static Sprite? GetTierMark(int itemkind, int grade) => Assets.Sprite(PictureNames.TierMark(Math.Clamp(ShownGrade(itemkind, grade), 1, 6)));

    public static Sprite? GetComradeIcon(int key) => Numbered("comradeicon", key);

    /// <summary>A friend cut for the round places of the fight; his icon fills square cells.</summary>
    public static Sprite? GetComradeFace(int key) => DataHandler.GetComrade(key) is { } row ? Assets.Sprite($"ComradeFace[{row.path}]") : null;

    public static Sprite? GetCharBox(eOutline outline)
    {
        var boxes = Assets.Get<CharBoxSTO>("charbox");
        return outline switch
        {
            eOutline.Yellow => boxes?.yellow,
            eOutline.Green => boxes?.green,
            eOutline.Blue => boxes?.blue,
            eOutline.Purple => boxes?.purple,
            eOutline.Red => boxes?.red,
            _ => boxes?.black,
        };
    }

    public static Sprite? GetBtnImg(eBtnType btntype) => Numbered("btnimages", (int)btntype, (int)eBtnType.Gray);

    public static Sprite? GetRankPanel(int rank) => Numbered("rankpanel", rank is >= 1 and <= 3 ? rank : 0);

    public static Sprite? GetMatchPanel(eBattleResult result)
    {
        // A fight that was broken off comes back from the server as -2.
        var shown = (int)result == -2 ? eBattleResult.Lose : result;
        return Assets.Get<WinLoseSTO>("matchpanel")?.sprDic.GetValueOrDefault(shown);
    }

    public static Sprite? GetPveImage(int key) => Numbered("pveimages", key);

    public static Sprite? GetShopImage(int key) => key >= 0 && DataHandler.GetShopPath(key) is { } path ? GetShopImage(path) : null;

    public static Sprite? GetShopImage(string name) => Assets.Sprite($"ShopImg[{name}]");

    public static Sprite? GetTierImage(int key) => DataHandler.GetPvpTier(key) is { } tier ? GetTierImage(tier.path) : null;

    public static Sprite? GetTierImage(string path) => Assets.Sprite($"Tier/{path}");

    public static string GetGoodsName(eGoods id)
    {
        var key = (int)id;
        var name = IdPreset.KindOf(key) switch
        {
            IdPreset.Skin => DataHandler.GetSkin(key)?.name,
            IdPreset.Weapon => DataHandler.GetWeapon(key)?.name,
            IdPreset.Costume => DataHandler.GetCostume(key)?.name,
            IdPreset.Relic => DataHandler.GetRelic(key)?.name,
            IdPreset.Comrade => DataHandler.GetComrade(key)?.name,
            _ => $"goods_{(id is eGoods.Dia or eGoods.DiaP ? (int)eGoods.DiaF : key)}",
        };
        return LocalizationText.GetText(name ?? "");
    }

    static int ShownGrade(int itemkind, int grade) => itemkind == IdPreset.Relic && grade is >= 1 and <= RelicGroups ? grade + RelicGroups : grade;

    static Sprite? Numbered(string table, int key, int? fallback = null)
    {
        var pictures = Assets.Get<IntSTO>(table)?.sprDic;
        return pictures?.GetValueOrDefault(key) ?? (fallback is { } other ? pictures?.GetValueOrDefault(other) : null);
    }
}
