namespace SpiltInk.Server;

/// <summary>The passes, and the rewards of their levels.</summary>
internal static class PassPaths
{
    public static void Add(GameApi api)
    {
        api.Read(UrlApi.PassRefresh, Show);
        api.Once<pPassRewardData, pPassRewardReturn>(UrlApi.PassReward, Claim, AddPass);
    }

    static dPassData Show(PlayerCall call) => new()
    {
        sysPass = call.Tables.Passes,
        playPass = [.. call.Tables.Passes.Select(pass => RecordOf(call.Player, pass))],
    };

    /// <summary>Pays one reward, or with level 0 all that wait. A reward that was taken already isn't paid again.</summary>
    static pPassRewardReturn Claim(PlayerCall call, pPassRewardData body)
    {
        var pass = Row(call, body.passId);
        var play = RecordOf(call.Player, pass);
        var count = CountOf(call.Player, pass, body);
        Goods.TakeGain(call, body.befGold, body.aftGold);

        var waiting = PassRules.Waiting(pass, play, count);
        if (body.level != 0)
        {
            var index = Array.FindIndex(pass.rewards, row => row.level == body.level);
            Refusal.Unless(index >= 0, "no such level");
            Refusal.Unless(count >= pass.rewards[index].condValue, eErrorCode.NOT_MATCHED_QUEST, "the level isn't reached");
            Refusal.Unless(!body.isPaid || play.isPaidPass, eErrorCode.NOT_MATCHED_QUEST, "the pass isn't bought");
            waiting = waiting.Where(reward => reward == (index, body.isPaid));
        }

        var rewards = waiting.ToArray();
        foreach (var (index, isPaid) in rewards)
        {
            var marks = play.rewards![index];
            (isPaid ? ref marks.paidPass : ref marks.freePass) = PassRules.Taken;
        }

        call.Player.playPass = [.. call.Player.playPass.Where(other => other.passId != pass.id), play];
        return new pPassRewardReturn { result = Rewards.Give(call, rewards.Select(reward => PassRules.Reward(pass.rewards[reward.Index], reward.IsPaid))) };
    }

    static void AddPass(PlayerCall call, pPassRewardData body, pPassRewardReturn reply) =>
        reply.playPass = RecordOf(call.Player, Row(call, body.passId));

    static dPass Row(PlayerCall call, int id)
    {
        var pass = Array.Find(call.Tables.Passes, pass => pass.id == id);
        Refusal.Unless(pass != null, "no such pass");
        return pass;
    }

    /// <summary>The player's record of a pass, with marks for each of its levels.</summary>
    static cPassPlay RecordOf(PlayerState player, dPass pass)
    {
        var kept = Array.Find(player.playPass, play => play.passId == pass.id);
        return new cPassPlay(pass.id)
        {
            isPaidPass = kept?.isPaidPass ?? false,
            endAt = kept?.endAt ?? default,
            rewards = [.. pass.rewards.Select(row => Array.Find(kept?.rewards ?? [], marks => marks.level == row.level) ?? new cPassPlaySub { level = row.level })],
        };
    }

    /// <summary>Gold and kills are the game's to count: the last save may be minutes old.</summary>
    static BigInteger CountOf(PlayerState player, dPass pass, pPassRewardData body)
    {
        var isWholeRun = pass.passType == PassRules.WholeRun;
        return pass.condType is eCondition.StageGold or eCondition.MonsterKill
            ? body.condValue
            : PassRules.Count(pass.condType, isWholeRun, isWholeRun ? player.playRecordTotal : player.playRecordDaily, player.playRaid, player.playPvpRecord, [.. player.Dungeons]);
    }
}
