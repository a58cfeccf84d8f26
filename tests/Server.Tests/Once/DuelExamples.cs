using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class DuelExamples : IExamples
{
    static readonly cPvpSpec Values = new() { weaponView = -1, costumeView = -1, attack = 100, speed = 1, skillPowers = new System.Numerics.BigInteger[5], skillRates = new int[5] };

    public IEnumerable<Example> All =>
    [
        new(UrlApi.PvpMatchRefreshFree),
        new(UrlApi.PvpMatchRefreshPaid),
        new(UrlApi.PvpMatchRefreshBattle, Before: player => Meet(player, eBattleResult.Lose)),
        new(UrlApi.PvpBattleStart, new pPvpStartData { vsUserId = "Bob", pvpSpec = Values }, Before: player => Meet(player, eBattleResult.None)),
        new(UrlApi.PvpBattleFinish, new pPvpResult { vsUserId = "Bob", battleResult = eBattleResult.Win, damageRatio = 60, vsDamageRatio = 40 }, Before: player => Meet(player, eBattleResult.None)),
        new(UrlApi.BridgeStart, new pBridgeStartData()),
    ];

    /// <summary>Gives the player one rival, whom he is fighting.</summary>
    static void Meet(PlayerState player, eBattleResult result)
    {
        player.duels.season = 202405;
        player.duels.opponent = new Rival { strength = 100, card = new dPvpMatch { vsUserId = "Bob", battleResult = result } };
        player.duels.rivals = [player.duels.opponent];
    }
}
