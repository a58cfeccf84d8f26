namespace SpiltInk.Server;

/// <summary>Rewards of the quests and of the mission line.</summary>
internal static class QuestPaths
{
    public static void Add(GameApi api) => api.Once<pQuestRewardData, pQuestRewardReturn>(UrlApi.QuestReward, Claim, AddMission);

    static pQuestRewardReturn Claim(PlayerCall call, pQuestRewardData body)
    {
        Goods.TakeGain(call, body.befGold, body.aftGold);
        if (body.questType == eQuestType.Mission)
        {
            Refusal.Unless(body.befLevels.Length == 1, "one mission at a time");
            ClaimMission(call, body.befLevels[0]);
            return new pQuestRewardReturn();
        }

        var count = body.ids.Length;
        Refusal.Unless(count > 0 && body.befLevels.Length == count && body.aftLevels.Length == count && body.aftConds.Length == count, "one element for each quest");
        var finished = 0;
        for (var i = 0; i < count; i++)
        {
            finished += ClaimQuest(call, body, i) ? 1 : 0;
        }

        CountFinished(call.Player, body.questType, finished);
        return new pQuestRewardReturn();
    }

    /// <summary>
    /// Pays the mission. How far it is can't be checked: the tutorial lets the player claim the first ones early.
    /// A mission that was just paid is answered like a paid one.
    /// </summary>
    static void ClaimMission(PlayerCall call, int mission)
    {
        var record = call.Player.playRecordTotal;
        var missions = call.Tables.System.sysQuestMission!;
        if (mission != record.missionLv - 1)
        {
            Refusal.Unless(mission == record.missionLv && mission < missions.Length, eErrorCode.NOT_MATCHED_QUEST, "not the current mission");
            Rewards.Give(call, missions[mission].rewardType, missions[mission].rewardValue);
            record.missionLv++;
            record.missionValue = 0;
        }
    }

    static void AddMission(PlayerCall call, pQuestRewardData body, pQuestRewardReturn reply) =>
        reply.missionLevel = call.Player.playRecordTotal.missionLv;

    /// <summary>Pays every level that is asked for and not yet paid; false when there was none.</summary>
    static bool ClaimQuest(PlayerCall call, pQuestRewardData body, int index)
    {
        var (quests, plays) = Lists(call, body.questType);
        var id = body.ids[index];
        var quest = Array.Find(quests, row => row.id == id);
        Refusal.Unless(quest != null, "no such quest");

        var play = plays.datas.GetValueOrDefault(id) ?? new cQuestPlaySub(id);
        var paid = QuestRules.LevelsPaid(play.level, play.cond);
        var wanted = QuestRules.LevelsPaid(body.aftLevels[index], body.aftConds[index]);
        Refusal.Unless(body.befLevels[index] - 1 <= paid && wanted <= quest.maxLv, eErrorCode.NOT_MATCHED_QUEST, "not the quest's level");
        if (wanted <= paid)
        {
            return false;
        }

        var isAchievement = body.questType == eQuestType.Achieve;
        var target = isAchievement ? QuestRules.AchieveTarget(quest, wanted) : quest.condValue;
        Refusal.Unless(ConditionRules.IsCountedByGame(quest.condType) || CountOf(call, body.questType, quest.condType) >= target, eErrorCode.NOT_MATCHED_QUEST, "the target isn't reached");
        for (var level = paid + 1; level <= wanted; level++)
        {
            Rewards.Give(call, quest.rewardType, isAchievement ? QuestRules.AchieveReward(quest, level) : quest.rewardValue);
        }

        (play.level, play.cond) = wanted < quest.maxLv ? (wanted + 1, eQuestRes.Continue) : (quest.maxLv, eQuestRes.Done);
        plays.datas[id] = play;
        return true;
    }

    static (dQuest[] quests, cQuestPlay plays) Lists(PlayerCall call, eQuestType type)
    {
        var (tables, player) = (call.Tables.System, call.Player);
        return type switch
        {
            eQuestType.Daily => (tables.sysQuestDaily!, player.playQuestDaily),
            eQuestType.Weekly => (tables.sysQuestWeekly!, player.playQuestWeekly),
            eQuestType.Achieve => (tables.sysQuestAchieve!, player.playQuestAchieve),
            _ => throw new Refusal(eErrorCode.BAD_REQUEST_VALIDATION, "no such list"),
        };
    }

    static int CountOf(PlayerCall call, eQuestType type, eCondition condition)
    {
        var player = call.Player;
        cPlayRecord record = type switch
        {
            eQuestType.Daily => player.playRecordDaily,
            eQuestType.Weekly => player.playRecordWeekly,
            _ => player.playRecordTotal,
        };
        var reached = type == eQuestType.Achieve ? ConditionRules.Reached(condition, player.playUser, call.Tables.Constants) : null;
        return reached ?? ConditionRules.Count(condition, type, record, [.. player.Dungeons]);
    }

    static void CountFinished(PlayerState player, eQuestType type, int count)
    {
        switch (type)
        {
            case eQuestType.Daily:
                player.playRecordWeekly.compDailyQuest += count;
                player.playRecordTotal.compDailyQuest += count;
                break;
            case eQuestType.Weekly:
                player.playRecordTotal.compWeeklyQuest += count;
                break;
        }
    }
}
