/*
 * Builds the screens of the shop, one for each page in a table and then the boxes, offers and
 * skins. Shop is an iterator whose openers are lambdas, so listing the screens runs no shop code.
 * Screens that need more than one call use a lambda with several steps or one of the two methods
 * below, which first prepare the data or the page and then open what is pictured.
 */
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>The pages of the shop and its boxes.</summary>
static partial class GameScreens
{
    static ShopManager Seller => ShopManager.Instance;

    static IEnumerable<GameScreen> Shop()
    {
        (string Name, eShopType Type)[] pages =
        [
            ("packages", eShopType.Package), ("diamonds", eShopType.Dia), ("goods", eShopType.Item), ("raid", eShopType.Pve),
            ("duels", eShopType.Pvp), ("titles", eShopType.Peerage), ("friends", eShopType.Comrade), ("relics", eShopType.Relic),
        ];
        foreach (var (name, type) in pages)
        {
            // The loop's name and type are new variables in each round, so each lambda keeps its
            // own page.
            yield return new($"shop-{name}", Ground.FarRoad, 0.8f, () => Main.GoToShop(type, eMoveType.None));
        }
        yield return new("shop-count", Ground.FarRoad, 0.8f, AskHowMany);
        yield return new("shop-offer", Ground.FarRoad, 0.8f, () => Seller.CheckPackPopup(eCondition.StageClear, 320));
        yield return new("shop-welcome", Ground.FarRoad, 0.8f, () => Seller.OpenFirstBuyPackPopup());
        // Back is pressed 1.5 seconds after the box is taken, and the picture follows at 3, with
        // what lies beneath.
        yield return new("rank-box-taken", Ground.FarRoad, 3, () => { Main.OpenPeerageInfo(); Seller.BtnGetTax(); In(1.5f, Input.PressBack); });
        yield return new("skins", Ground.FarRoad, 1, OpenWardrobe);
        // The skin is put on before the storm starts, so that the storm shows it.
        yield return new("storm-dressed", Ground.FarRoad, 3.5f, () => { Seller.SkinEquip(DataHandler.Skins[1].id); StartStorm(); });
        yield return new("shop-test", Ground.FarRoad, 0.8f, () => Seller.OpenTest());
        yield return new("shop-refund", Ground.FarRoad, 0.8f, () => Seller.OpenRefund());
    }

    /// <summary>She owns one more than she wears, and another one is in the mail.</summary>
    static void OpenWardrobe()
    {
        DataHandler.AddSkin(new dItemCount(DataHandler.Skins[1].id, 1));
        // A purchase is recorded for this skin's shop entry, but the skin itself is not added,
        // which leaves it still to be received.
        DataHandler.UpdateShopPlay(null, new cShopPlayLimitSub(DataHandler.GetSkinShopId(DataHandler.Skins[4].name), 1));
        Main.SkinOnOff(true);
    }

    static void AskHowMany()
    {
        Main.GoToShop(eShopType.Item, eMoveType.None);
        // The item is bought from the page that was just opened, and PickTen then acts on the box
        // that asks for the number.
        Seller.BuyShopItem(eShopType.Item, DataHandler.GetShopKey(eShopType.Item, 1));
        PickTen();
    }
}
