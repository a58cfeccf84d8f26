using System.Collections;
using Inkwell;
using XemDataFormat;

namespace SpiltInk.Desktop;

/// <summary>Raids, and what they and duels earn: he calls the boss alone, as often as it is free, and buys whatever his coins and crystals pay for.</summary>
sealed partial class Bot
{
    static PveManager Raids => PveManager.Instance;

    /// <summary>A fight is free, and he beats the weakest boss without help.</summary>
    static bool HasRaid =>
        RaidRules.IsOpen(DataHandler.PlayData, DataHandler.Const)
        && DataHandler.PlayRaid is { spawn: > 0 }
        && HasGrown(BattleType.PVE)
        && Power * DataHandler.Const.raidTimePlay >= DataHandler.RaidDiff[0].hpBoss;

    /// <summary>The dearest thing on the pages of raids and duels that he can pay.</summary>
    static dShop? FindExchange() => DataHandler.Shops
        .Where(row => row.shopType is eShopType.Pve or eShopType.Pvp && DataHandler.MayBuy(row) && DataHandler.GetGoods(row.priceType) >= row.Price)
        .MaxBy(row => row.Price);

    static IEnumerator Raid()
    {
        var lost = DataHandler.PlayRaid!.failCount;
        Raids.OpenMain();
        yield return new WaitForSeconds(AnswerTime);
        Raids.BtnCreateRoom();
        yield return new WaitForSeconds(AnswerTime);
        while (DataHandler.PlayRaid is { spawn: > 0 } && Service.Rooms.State == RoomLineState.Room)
        {
            Press("btnBattleSummon");
            yield return new WaitForSeconds(Rest);
            Overlay.LeaveTopMost();
        }

        // The way back leads from the last result to the room, the lobby and the road.
        while (!BattleHandler.IsOnRoad || Raids.IsOpenPveMain())
        {
            Input.PressBack();
            yield return new WaitForSeconds(Rest);
        }
        if (DataHandler.PlayRaid.failCount > lost)
        {
            Remember(BattleType.PVE);
        }
    }

    static IEnumerator Exchange(dShop row)
    {
        Main.GoToShop(row.shopType, eMoveType.None);
        yield return new WaitForSeconds(OpeningTime);
        ShopManager.Instance.BuyShopItem(row.shopType, row.id);
        yield return new WaitForSeconds(OpeningTime);
        ShopManager.Instance.BtnBuyMax();
        ShopManager.Instance.BtnBuyItem();
        yield return new WaitForSeconds(AnswerTime);
        yield return CloseAll();
    }
}
