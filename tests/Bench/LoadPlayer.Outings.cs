using System.Numerics;
using XemDataFormat;

namespace Bench;

/// <content>What a player does between two stages. His diamonds are then those that the server last told him of.</content>
internal sealed partial class LoadPlayer
{
    const int FreeDiamonds = IdPreset.Shop + 1;
    const int Tickets = IdPreset.Shop + 102;
    const int PriceOfADraw = 500;
    static readonly cPvpSpec Values = new() { weaponView = -1, costumeView = -1, attack = 100, speed = 1, skillPowers = new BigInteger[5], skillRates = new int[5] };
    int outings;

    /// <summary>One after another, so that each has its share.</summary>
    Task GoOut() => (outings++ % 4) switch
    {
        0 => Draw(),
        1 => Shop(),
        2 => Climb(),
        _ => Duel(),
    };

    async Task Draw()
    {
        var path = diamonds >= PriceOfADraw ? UrlApi.GachaWeapon11 : UrlApi.GachaWeaponAd11;
        diamonds = (await Timed(() => client.Get<dGachaReturn>(path))).playCurrency!.diaFree;
    }

    /// <summary>Diamonds are free once a day.</summary>
    async Task Shop()
    {
        var purchase = new pShopBuyData { id = outings < 4 ? FreeDiamonds : Tickets, count = 1, aftGold = gold, aftGoldUsed = goldUsed };
        diamonds = (await Timed(() => client.Post<pShopBuyReturn>(UrlApi.ShopBuy, purchase))).playCurrency!.diaFree;
    }

    async Task Climb()
    {
        var floor = new pDgJoinFinishData { diff = play.playDgPisa!.clearDiff + 1, isClear = true, partyPreset = 1, aftGold = gold, aftGoldUsed = goldUsed };
        diamonds = (await Timed(() => client.Post<pDgFinishReturn>(UrlApi.TowerClear, floor))).playCurrency!.diaFree;
        play.playDgPisa.clearDiff++;
    }

    async Task Duel()
    {
        var rival = (await Timed(() => client.Get<dPvpData>(UrlApi.PvpInfo))).playPvpMatch!.matches.First(rival => rival.battleResult != eBattleResult.Win).vsUserId;
        await Timed(() => client.Post<pPvpStartReturn>(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = rival, pvpSpec = Values }));
        var result = new pPvpResult { vsUserId = rival, battleResult = eBattleResult.Win, damageRatio = 60, vsDamageRatio = 40 };
        diamonds = (await Timed(() => client.Post<pPvpResultReturn>(UrlApi.PvpBattleFinish, result))).playCurrency!.diaFree;
    }
}
