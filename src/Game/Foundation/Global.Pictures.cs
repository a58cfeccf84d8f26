namespace SpiltInk;

/// <summary>Pictures of goods, grades, ranks and buttons, and the names of goods.</summary>
public static partial class Global
{
    public static Sprite? GetGoodSquare(eGoods id) => null;

    public static Sprite? GetGoodIcon(eGoods id) => null;

    public static Vector2 GetGoodIconSize(eGoods id) => new(30, 30);

    public static Sprite? GetTierBg(int itemkind, int grade) => null;

    public static Sprite? GetTierFrame(int itemkind, int grade) => null;

    public static Sprite? GetComradeIcon(int key) => null;

    public static Sprite? GetCharBox(eOutline outline) => null;

    public static Sprite? GetBtnImg(eBtnType btntype) => null;

    public static Sprite? GetRankPanel(int rank) => null;

    public static Sprite? GetMatchPanel(eBattleResult result) => null;

    public static Sprite? GetPveImage(int key) => null;

    public static Sprite? GetShopImage(int key) => null;

    public static Sprite? GetShopImage(string name) => null;

    public static Sprite? GetTierImage(int key) => null;

    public static Sprite? GetTierImage(string path) => null;

    public static string GetGoodsName(eGoods id) => "";
}
