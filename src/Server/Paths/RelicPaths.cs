namespace SpiltInk.Server;

/// <summary>Growth of relics, paid with their copies and with relic stones, and the stones that copies break into.</summary>
internal static class RelicPaths
{
    public static void Add(GameApi api)
    {
        api.Once<pRelicReinData, pRelicReinReturn>(UrlApi.RelicRein1, Try, AddRelic);
        api.Once<pRelicReinData, pRelicReinReturn>(UrlApi.RelicRein2, Raise, AddRelic);
        api.Once<pRelicDecomposeData, pRelicDecomposeReturn>(UrlApi.RelicDecompose, Break, (call, body, reply) => reply.count = call.Player.playRelic.datas[body.id].count);
    }

    /// <summary>The game rolls each try, so the server asks whether the copies explain levels and failures.</summary>
    static pRelicReinReturn Try(PlayerCall call, pRelicReinData body)
    {
        var relic = Raised(call, body);
        var (copies, gained) = ((long)body.befCount - body.aftCount, body.aftLevel - body.befLevel);
        var tries = copies / call.Tables.Constants.relicLevelUpPrice1;
        Refusal.UnlessMatched(copies >= 0 && copies <= relic.count, "copies that aren't there");
        Refusal.UnlessMatched(gained <= tries, "more levels than tries");

        // A level clears the failures before it.
        var failures = gained == 0 ? relic.failCount + tries : tries - gained;
        Refusal.UnlessMatched(body.aftFailCount >= 0 && body.aftFailCount <= failures, "more failures than tries");
        Raise(call, relic, body.aftLevel, body.aftFailCount, (int)copies);
        return new pRelicReinReturn { id = body.id };
    }

    static pRelicReinReturn Raise(PlayerCall call, pRelicReinData body)
    {
        var relic = Raised(call, body);
        var row = Row(call, body.id);
        var constants = call.Tables.Constants;
        var copies = (long)(body.aftLevel - body.befLevel) * constants.relicLevelUpPrice2;
        Refusal.UnlessMatched(copies <= relic.count, "copies that aren't there");
        var stones = 0L;
        for (var level = body.befLevel; level < body.aftLevel; level++)
        {
            stones += RelicRules.StonePrice(constants, row, level);
        }

        Goods.Charge(call.Wallet, eGoods.RelicStone, stones);
        Raise(call, relic, body.aftLevel, copies > 0 ? 0 : relic.failCount, (int)copies);
        return new pRelicReinReturn { id = body.id };
    }

    static pRelicDecomposeReturn Break(PlayerCall call, pRelicDecomposeData body)
    {
        var relic = Owned(call, body.id);
        Refusal.UnlessMatched(body.count >= 1 && body.count <= relic.count, "copies that aren't there");
        relic.count -= body.count;
        var factor = EventRules.Factor(call.Tables.System.sysEvent!, eEventType.RelicReward, call.Now);
        Rewards.Give(call, eGoods.RelicStone, RelicRules.Stones(call.Tables.Constants, body.count, factor));
        return new pRelicDecomposeReturn { id = body.id };
    }

    static cRelicPlaySub Raised(PlayerCall call, pRelicReinData body)
    {
        var relic = Owned(call, body.id);
        Refusal.UnlessMatched(body.befLevel == relic.level && body.aftLevel >= body.befLevel && body.aftLevel <= Row(call, body.id).maxLv, "a level that doesn't follow from the stored one");
        return relic;
    }

    static void Raise(PlayerCall call, cRelicPlaySub relic, int level, int failCount, int copies)
    {
        call.Player.Count(static record => ref record.reinRelic, level - relic.level);
        (relic.level, relic.failCount, relic.count) = (level, failCount, relic.count - copies);
    }

    static void AddRelic(PlayerCall call, pRelicReinData body, pRelicReinReturn reply)
    {
        var relic = call.Player.playRelic.datas[body.id];
        (reply.level, reply.failCount, reply.count) = (relic.level, relic.failCount, relic.count);
    }

    static dRelic Row(PlayerCall call, int id) => Array.Find(call.Tables.System.sysRelic!, row => row.id == id)!;

    static cRelicPlaySub Owned(PlayerCall call, int id)
    {
        var relic = call.Player.playRelic.datas.GetValueOrDefault(id);
        Refusal.Unless(relic is { have: true } && Row(call, id) != null, "not owned");
        return relic;
    }
}
