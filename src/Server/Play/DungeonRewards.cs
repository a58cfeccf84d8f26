namespace SpiltInk.Server;

/// <summary>What the dungeons pay for a run. Each also keeps the player's best.</summary>
internal static class DungeonRewards
{
    /// <summary>The tower is climbed floor by floor.</summary>
    public static pDgFinishReturn Climb(PlayerCall call, pDgJoinFinishData run)
    {
        var (tower, play) = (call.Tables.System.sysDgPisa!, call.Player.playDgPisa);
        Refusal.Unless(run.diff == DungeonRules.LastAvailable(play.clearDiff, tower.Levels), eErrorCode.NOT_MATCHED_DG_DIFF, "not the next floor");
        play.clearDiff = run.diff;
        var floor = tower.diffs[run.diff - 1];
        Rewards.Give(call, floor.rewardType, floor.rewardValue);
        return new pDgFinishReturn();
    }

    /// <summary>The gold dungeon pays gold alone, which the game reckons.</summary>
    public static pDgFinishReturn Raise(PlayerCall call, pDgJoinFinishData run) => Raise(call.Player.playDgGold, run);

    /// <summary>A skip pays the best run again.</summary>
    public static pDgFinishReturn GiveDiamonds(PlayerCall call, pDgJoinFinishData run)
    {
        var (dungeon, play) = (call.Tables.System.sysDgDia!, call.Player.playDgDia);
        Refusal.Unless(!run.isSkip || play.clearRewardMax > 0, "no run to repeat");
        var level = dungeon.diffs[run.diff - 1];
        var reward = run.isSkip ? play.clearRewardMax : DungeonRules.DiamondReward(dungeon, level, (float)run.rate / dConst.RateMax);
        if (reward > play.clearRewardMax)
        {
            (play.clearDiff, play.clearRate, play.clearRewardMax) = (run.diff, run.rate, reward);
        }

        Rewards.Give(call, level.rewardType, reward);
        return new pDgFinishReturn();
    }

    /// <summary>An item for each wave. A level is cleared with its last wave.</summary>
    public static pDgFinishReturn GiveGear(PlayerCall call, pDgJoinFinishData run)
    {
        var (system, play) = (call.Tables.System, call.Player.playDgGear);
        var level = system.sysDgGear!.diffs[run.diff - 1];
        var items = Enumerable.Range(0, run.stage)
            .Select(_ => DrawRules.DrawDungeonGear(level, system.sysWeapon!, system.sysCostume!, Random.Shared))
            .ToArray();
        foreach (var item in items)
        {
            Rewards.Give(call, (eGoods)item.id, 1);
        }

        play.clearStage = Math.Max(play.clearStage, run.stage);
        if (run.stage == call.Tables.Constants.maxStage)
        {
            play.clearDiff = Math.Max(play.clearDiff, run.diff);
        }

        return new pDgFinishReturn
        {
            resultWeapon = [.. items.OfType<dWeapon>().Select(item => item.id)],
            resultCostume = [.. items.OfType<dCostume>().Select(item => item.id)],
        };
    }

    public static pDgFinishReturn GiveSoulStones(PlayerCall call, pDgJoinFinishData run)
    {
        var level = call.Tables.System.sysDgSoulStone!.diffs[run.diff - 1];
        Give(call, level.rewardType, level.rewardValue, eEventType.SoulDgReward);
        return Raise(call.Player.playDgSoulStone, run);
    }

    public static pDgFinishReturn GiveRelicStones(PlayerCall call, pDgJoinFinishData run)
    {
        var level = call.Tables.System.sysDgRelic!.diffs[run.diff - 1];
        Give(call, level.rewardType, level.rewardValue, eEventType.RelicDgReward);
        return Raise(call.Player.playDgRelic, run);
    }

    public static pDgFinishReturn GiveProtein(PlayerCall call, pDgJoinFinishData run)
    {
        var (dungeon, play) = (call.Tables.System.sysDgProtein!, call.Player.playDgProtein);
        var rate = run.isSkip ? play.clearRate : run.rate;
        var reward = DungeonRules.ProteinReward(dungeon, run.diff, rate);
        Refusal.Unless(!run.isSkip || reward > 0, "no run to repeat");
        if ((run.diff, rate).CompareTo((play.clearDiff, play.clearRate)) > 0)
        {
            (play.clearDiff, play.clearRate) = (run.diff, rate);
        }

        Give(call, dungeon.diffs[run.diff - 1].rewardType, reward, eEventType.ProteinDgReward);
        return new pDgFinishReturn();
    }

    static void Give(PlayerCall call, eGoods kind, long amount, eEventType factor) =>
        Rewards.Give(call, kind, EventRules.Times(amount, EventRules.Factor(call.Tables.System.sysEvent!, factor, call.Now)));

    static pDgFinishReturn Raise(cDgPlay play, pDgJoinFinishData run)
    {
        play.clearDiff = Math.Max(play.clearDiff, run.diff);
        return new pDgFinishReturn();
    }
}
