namespace SpiltInk.Server;

/// <summary>The theme dungeons: their list, the report of each run, and the rewards for points.</summary>
internal static class ThemePaths
{
    /// <summary>How long the line may keep a report.</summary>
    static readonly TimeSpan OnItsWay = TimeSpan.FromMinutes(1);

    public static void Add(GameApi api)
    {
        api.Read(UrlApi.ThemeDgInfo, Show);
        api.Once<pThemeDgFinishData, pThemeDgFinishReturn>(UrlApi.ThemeDgResult, Finish, (call, body, reply) => reply.playThemeDg = Kept(call, body.dungeonId));
        api.Once<pThemeRewardData, pThemeRewardReturn>(UrlApi.ThemeDgReward, Claim, (call, body, reply) => reply.playThemeDg = Kept(call, body.dungeonId));
    }

    static dThemeDgData Show(PlayerCall call)
    {
        var dungeon = ThemeDungeons.Of(call.Now);
        return new dThemeDgData { sysThemeDg = [dungeon], playThemeDg = [Kept(call, dungeon.id) ?? New(dungeon)] };
    }

    /// <summary>Takes a try whether the run was won or lost. A fight that began before the dungeon's end still counts.</summary>
    static pThemeDgFinishReturn Finish(PlayerCall call, pThemeDgFinishData body)
    {
        var constants = call.Tables.Constants;
        Refusal.Unless(StageRules.IsReached(call.Player.playUser, constants, constants.themeDgOpenArea, constants.themeDgOpenStage), "theme dungeons aren't open yet");
        var party = Array.Find(call.Player.playComradePreset, preset => preset.order == body.partyPreset && preset.isEnabled);
        Refusal.Unless(party != null, "no such party");

        var dungeon = Open(call, body.dungeonId, TimeSpan.FromSeconds(constants.themeDgBattleTime) + OnItsWay);
        var play = RecordOf(call, dungeon);
        Refusal.Unless(body.diff >= 1 && body.diff <= dungeon.diffs.Length, eErrorCode.NOT_MATCHED_DG_DIFF, "no such level");
        Refusal.Unless(play.join > 0, eErrorCode.NOT_ENOUGH_DG_JOIN, "no try left today");

        play.join--;
        play.partyPreset = body.partyPreset;
        DungeonRules.CountRun(play, body.clear, isSkipped: false);
        if (body.clear)
        {
            play.point += dungeon.diffs[body.diff - 1].rewardPoint + ThemeRules.PartyBonus(dungeon, constants, party.party, id => LevelOf(call.Player, id));
            play.clearDiff = Math.Max(play.clearDiff, body.diff);
        }

        return new pThemeDgFinishReturn();
    }

    /// <summary>Pays one reward, or with level 0 all that wait. A reward that was taken already isn't paid again.</summary>
    static pThemeRewardReturn Claim(PlayerCall call, pThemeRewardData body)
    {
        var dungeon = Open(call, body.dungeonId, TimeSpan.Zero);
        var play = RecordOf(call, dungeon);
        Goods.TakeGain(call, body.befGold, body.aftGold);

        var waiting = ThemeRules.Waiting(dungeon, play);
        if (body.level != 0)
        {
            var index = Array.FindIndex(dungeon.rewards, reward => reward.level == body.level);
            Refusal.Unless(index >= 0, "no such reward");
            Refusal.Unless(play.point >= dungeon.rewards[index].point, eErrorCode.NOT_MATCHED_QUEST, "too few points");
            waiting = waiting.Where(other => other == index);
        }

        var due = waiting.ToArray();
        Array.ForEach(due, index => play.rewardGet![index] = true);
        return new pThemeRewardReturn { result = Rewards.Give(call, due.Select(index => ThemeRules.Reward(dungeon.rewards[index]))) };
    }

    /// <summary>The dungeon that is open, or was so a moment ago.</summary>
    static dThemeDg Open(PlayerCall call, int id, TimeSpan grace)
    {
        var dungeon = Array.Find([ThemeDungeons.Of(call.Now), ThemeDungeons.Of(call.Now - grace)], dungeon => dungeon.id == id);
        Refusal.Unless(dungeon != null, eErrorCode.EMPTY_DATA, "the dungeon has ended");
        return dungeon;
    }

    static cThemeDgPlay? Kept(PlayerCall call, int id) => Array.Find(call.Player.playThemeDg, play => play.dungeonId == id);

    /// <summary>The player's record, which stays from his first run on.</summary>
    static cThemeDgPlay RecordOf(PlayerCall call, dThemeDg dungeon)
    {
        if (Kept(call, dungeon.id) is { } kept)
        {
            return kept;
        }

        var play = New(dungeon);
        call.Player.playThemeDg = [.. call.Player.playThemeDg, play];
        return play;
    }

    static cThemeDgPlay New(dThemeDg dungeon) => new(dungeon.id, dungeon.rewards.Length) { join = dungeon.joinMax, partyPreset = 1 };

    static int LevelOf(PlayerState player, int comrade) => player.playComrade.datas.TryGetValue(comrade, out var friend) ? friend.level : 0;
}
