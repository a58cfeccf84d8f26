namespace SpiltInk.Server;

/// <summary>Rewards of the mission line.</summary>
internal static class QuestPaths
{
    public static void Add(GameApi api) => api.Once<pQuestRewardData, pQuestRewardReturn>(UrlApi.QuestReward, Claim, AddMission);

    static pQuestRewardReturn Claim(PlayerCall call, pQuestRewardData body)
    {
        Refusal.Unless(body.questType == eQuestType.Mission, "quests are closed");
        Refusal.Unless(body.befLevels.Length == 1, "one mission at a time");
        return ClaimMission(call, body, body.befLevels[0]);
    }

    /// <summary>
    /// Pays the mission. How far it is can't be checked: the tutorial lets the player claim the first ones early.
    /// A mission that was just paid is answered like a paid one.
    /// </summary>
    static pQuestRewardReturn ClaimMission(PlayerCall call, pQuestRewardData body, int mission)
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

        Goods.TakeGold(call.Wallet, body.aftGold);
        return new pQuestRewardReturn();
    }

    static void AddMission(PlayerCall call, pQuestRewardData body, pQuestRewardReturn reply) =>
        reply.missionLevel = call.Player.playRecordTotal.missionLv;
}
