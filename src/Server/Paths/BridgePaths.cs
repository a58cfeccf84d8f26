namespace SpiltInk.Server;

/// <summary>The bridge, of which only the practice is open: it costs nothing and brings nothing.</summary>
internal static class BridgePaths
{
    public static void Add(GameApi api)
    {
        api.Read(UrlApi.BridgeInfo, call => new dBridgeData { sysBridge = Versus.Bridge(), playBridge = call.Player.playBridge });
        api.Once<pBridgeStartData, cPlayGoods>(UrlApi.BridgeStart, Start);
        api.Again<pBridgeResultData>(UrlApi.BridgeFinish, Finish);
    }

    static cPlayGoods Start(PlayerCall call, pBridgeStartData body)
    {
        RequirePractice(body.priceLevel);
        var record = call.Player.playBridge;
        Tally.Add(ref record.dailyTry, ref record.weeklyTry, ref record.tryCount);
        return call.Wallet;
    }

    static pBridgeResultReturn Finish(PlayerCall call, pBridgeResultData body)
    {
        RequirePractice(body.priceLevel);
        return new pBridgeResultReturn();
    }

    static void RequirePractice(int priceLevel) => Refusal.Unless(priceLevel == 0, "the challenge is closed");
}
