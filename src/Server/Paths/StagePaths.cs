namespace SpiltInk.Server;

/// <summary>Progress on the stage road.</summary>
internal static class StagePaths
{
    public static void Add(GameApi api) => api.Once<pStageClearData, pStageClearReturn>(UrlApi.StageSave, Take);

    /// <summary>
    /// Takes a won boss or a jump on the map. Clear marks never fall: lower ones come from a game that missed the
    /// answer to a won boss.
    /// </summary>
    static pStageClearReturn Take(PlayerCall call, pStageClearData body)
    {
        var (player, constants) = (call.Player, call.Tables.Constants);
        var user = player.playUser;
        Require(IsOnRoad(constants, body.area, body.stage), "no such stage");
        Require(IsOnRoad(constants, body.clearArea, body.clearStage) || body is { clearArea: 1, clearStage: 0 }, "no such clear mark");
        var gained = Steps(constants, body.clearArea, body.clearStage) - Steps(constants, user.clearArea, user.clearStage);
        Require(gained <= 0 || (gained == 1 && body.bossClear), "the road is cleared stage by stage");
        Refusal.Unless(!body.bossClear || call.Caller.Session!.WonBosses.Take(), eErrorCode.TOO_FAST, "nobody wins that fast");
        Goods.TakeGold(call, body.gold, body.goldUsed);
        var won = Won(constants, user, body);
        if (gained == 1)
        {
            (user.clearArea, user.clearStage) = (body.clearArea, body.clearStage);
            if (user.clearStage == constants.maxStage)
            {
                PayFirstClear(call, user.clearArea, user.clearStage);
            }
        }

        Require(StageRules.IsReached(user, constants, body.area, body.stage), "the stage is not reached yet");
        (user.area, user.stage) = (body.area, body.stage);
        if (body.bossClear)
        {
            CountBoss(player, isAreaBoss: won.stage == constants.maxStage);
        }

        return new pStageClearReturn();
    }

    /// <summary>
    /// The stage whose boss was won: the one the player stood on, or, where that doesn't lead to the reported one,
    /// the one before the reported one.
    /// </summary>
    static (int area, int stage) Won(dConst constants, cPlay user, pStageClearData body)
    {
        var reported = Steps(constants, body.area, body.stage);
        var stood = Steps(constants, user.area, user.stage);
        var last = Steps(constants, constants.maxArea, constants.maxStage);
        return reported == stood + 1 || (reported == last && stood == last)
            ? (user.area, user.stage)
            : At(constants, Math.Max(reported - 1, 1));
    }

    static void CountBoss(PlayerState player, bool isAreaBoss)
    {
        foreach (var record in player.Records)
        {
            if (isAreaBoss)
            {
                record.killBoss++;
                record.tryBoss = Math.Max(record.tryBoss, record.killBoss);
            }
            else
            {
                record.killEpic++;
                record.tryEpic = Math.Max(record.tryEpic, record.killEpic);
            }
        }
    }

    /// <summary>The game grants the same goods to itself; the next wallet has to hold them.</summary>
    static void PayFirstClear(PlayerCall call, int area, int stage)
    {
        foreach (var reward in call.Tables.Stage(area, stage).rewardsBoss)
        {
            Rewards.Give(call, (eGoods)reward.type, reward.iValue);
        }
    }

    static bool IsOnRoad(dConst constants, int area, int stage) =>
        area >= 1 && area <= constants.maxArea && stage >= 1 && stage <= constants.maxStage;

    /// <summary>Number of stages up to and including this one.</summary>
    static int Steps(dConst constants, int area, int stage) => (area - 1) * constants.maxStage + stage;

    static (int area, int stage) At(dConst constants, int steps) =>
        ((steps - 1) / constants.maxStage + 1, (steps - 1) % constants.maxStage + 1);

    static void Require(bool condition, string reason) => Refusal.Unless(condition, eErrorCode.NOT_MATCHED_STAGE, reason);
}
