namespace SpiltInk.Server;

/// <summary>Growth of companions, paid in soul stones, and the parties in which they fight.</summary>
internal static class ComradePaths
{
    const int LongestName = 8;

    public static void Add(GameApi api)
    {
        api.Once<pComradeReinData, pComradeReinReturn>(UrlApi.ComradeRein, Raise, AddLevel);
        api.Once<cPlayGoods>(UrlApi.ComradePresetBuy, OpenParty);
        api.Again<pComradePresetSave>(UrlApi.ComradePresetSave, SaveParty);
    }

    /// <summary>Does the presses of one hold again: only they, and nothing that the game reports, say what is paid.</summary>
    static pComradeReinReturn Raise(PlayerCall call, pComradeReinData body)
    {
        var row = Array.Find(call.Tables.System.sysComrade!, row => row.id == body.id);
        var comrade = call.Player.playComrade.datas.GetValueOrDefault(body.id);
        Refusal.Unless(row != null && comrade is { have: true }, "not owned");
        Refusal.UnlessMatched(body.befLevel == comrade.level && body.befExp == comrade.curExp, "another level is stored");

        var (level, curExp, left, presses) = (comrade.level, comrade.curExp, body.soulUsed, 0);
        for (; left > 0 && level < row.maxLv; presses++)
        {
            var souls = ComradeRules.Press(row, level, curExp);
            left -= souls;
            (level, curExp, _) = ComradeRules.PutIn(row, level, curExp, souls);
        }

        Refusal.UnlessMatched(left == 0 && body.aftLevel == level && body.aftExp == curExp, "the presses lead elsewhere");
        Goods.Charge(call.Wallet, eGoods.SoulStone, body.soulUsed);
        call.Player.Count(static record => ref record.reinComrade, presses);
        call.Player.Count(static record => ref record.reinComradeLv, level - comrade.level);
        (comrade.level, comrade.curExp) = (level, curExp);
        return new pComradeReinReturn { id = row.id };
    }

    static void AddLevel(PlayerCall call, pComradeReinData body, pComradeReinReturn reply)
    {
        var comrade = call.Player.playComrade.datas[body.id];
        (reply.level, reply.curExp) = (comrade.level, comrade.curExp);
    }

    /// <summary>Opens the first party that is still closed.</summary>
    static cPlayGoods OpenParty(PlayerCall call)
    {
        var next = Array.Find(call.Player.playComradePreset, preset => !preset.isEnabled);
        Refusal.Unless(next != null, "all parties are open");
        var prices = call.Tables.Constants;
        Goods.Charge(call.Wallet, eGoods.Dia, next.order == 4 ? prices.openPricePreset4 : prices.openPricePreset5);
        next.isEnabled = true;
        return call.Wallet;
    }

    static pComradePresetSaveReturn SaveParty(PlayerCall call, pComradePresetSave body)
    {
        var preset = Array.Find(call.Player.playComradePreset, preset => preset.order == body.order);
        Refusal.Unless(preset is { isEnabled: true }, "no open party");
        Refusal.Unless(body.name is { Length: <= LongestName }, "the name is too long");
        Refusal.Unless(body.party is { Length: 3 }, "no party of three");
        var friends = Array.FindAll(body.party, id => id != IdPreset.None);
        Refusal.Unless(friends.Distinct().Count() == friends.Length, "a friend in two places");
        Refusal.Unless(Array.TrueForAll(friends, id => call.Player.playComrade.datas.GetValueOrDefault(id) is { have: true }), "a friend not owned");
        (preset.name, preset.party) = (body.name, body.party);
        return new pComradePresetSaveReturn();
    }
}
