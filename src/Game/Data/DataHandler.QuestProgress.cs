namespace SpiltInk;

/// <summary>What happens in play, and how it moves the quests on.</summary>
public static partial class DataHandler
{
    static dQuest? CurrentMission => Missions.At(PlayRecordTotal.missionLv);

    /// <summary>Records that something happened so many times.</summary>
    public static void AddPlayRecord(eCondition condition, int count)
    {
        if (count <= 0)
        {
            return;
        }

        ConditionRules.Add(PlayRecordDaily, condition, count);
        ConditionRules.Add(PlayRecordWeekly, condition, count);
        ConditionRules.Add(PlayRecordTotal, condition, count);
        if (IsForMission(condition))
        {
            var isTotal = condition is eCondition.AreaClear or eCondition.StageClear or eCondition.Peerage;
            PlayRecordTotal.missionValue = CountQuestsDone(condition) ?? (isTotal ? count : PlayRecordTotal.missionValue + count);
        }

        CheckQuestCondStatus(condition);
    }

    /// <summary>Sets the progress with which a new mission starts.</summary>
    public static void SetPlayRecordMissionOnly(eCondition condition, int count)
    {
        if (count > 0 && CurrentMission?.condType == condition)
        {
            PlayRecordTotal.missionValue = CountQuestsDone(condition) ?? count;
        }
    }

    /// <summary>Finds the quests whose goal is reached now.</summary>
    public static void CheckQuestCondStatus(eCondition condition)
    {
        var alsoMet = ConditionRules.AlsoMet(condition);
        for (var type = eQuestType.Daily; type <= eQuestType.Achieve; type++)
        {
            if (AttainAll(type, condition) | AttainAll(type, alsoMet))
            {
                SaveQuestPlay();
            }
        }

        if (IsForMission(condition))
        {
            News.Tell(Topic.Mission);
        }
    }

    /// <summary>Marks a reward as taken; an achievement goes on to its next level.</summary>
    public static bool ReceiveQuestReward(eQuestType type, int key)
    {
        if (type == eQuestType.Mission)
        {
            return SetPlayQuest(type, key, eQuestRes.Continue, PlayRecordTotal.missionLv + 1, 0);
        }

        if (GetQuestPlay(key) is not { cond: eQuestRes.Attain } play)
        {
            return false;
        }

        play.cond = eQuestRes.Done;
        if (type == eQuestType.Achieve)
        {
            RaiseAchievement(play);
        }

        SaveQuestPlay();
        return true;
    }

    /// <summary>Sets what the server answered, or what was before a request that failed.</summary>
    public static bool SetPlayQuest(eQuestType type, int key, eQuestRes cond, int level, int value)
    {
        if (type == eQuestType.Mission)
        {
            (PlayRecordTotal.missionLv, PlayRecordTotal.missionValue) = (level, value);
            News.Tell(Topic.Mission);
            SavePlayRecord();
            return true;
        }

        if (GetQuestPlay(key) is not { } play)
        {
            return false;
        }

        var isPastTheLast = type == eQuestType.Achieve && level > GetAchieveMaxLevel(key);
        (play.level, play.cond) = isPastTheLast ? (GetAchieveMaxLevel(key), eQuestRes.Done) : (level, cond);
        SaveQuestPlay();
        return true;
    }

    /// <summary>Takes over the server's play records, without the counts that only the game has up to date.</summary>
    public static void ReloadPlayRecord(cPlayRecordDaily? daily, cPlayRecordWeekly? weekly, cPlayRecordTotal? total)
    {
        PlayRecordDaily = RenewRecord(PlayRecordDaily, daily);
        PlayRecordWeekly = RenewRecord(PlayRecordWeekly, weekly);
        PlayRecordTotal = RenewRecord(PlayRecordTotal, total);
        SavePlayRecord();

        // Whatever the server counts may have reached a goal, not only what the game has asked it for.
        var isAny = false;
        for (var type = eQuestType.Daily; type <= eQuestType.Achieve; type++)
        {
            foreach (var condition in PlacesOf(type).Keys)
            {
                isAny |= AttainAll(type, condition);
            }
        }

        if (isAny)
        {
            SaveQuestPlay();
        }
    }

    /// <summary>Adds the server's quests; those that have a level here keep it.</summary>
    public static void UpdateQuestPlay(eQuestType questtype, cQuestPlaySub[]? quests)
    {
        if (quests == null || QuestPlay == null)
        {
            return;
        }

        foreach (var quest in quests)
        {
            if (quest is { questId: >= 0 } && GetQuestPlay(quest.questId) is null or { level: < 1 })
            {
                QuestPlay.datas[quest.questId] = quest;
            }
        }

        SaveQuestPlay();
    }

    public static void SaveQuestPlay()
    {
        QuestPlay?.Save();
        News.Tell(Topic.Quests);
    }

    static bool IsForMission(eCondition condition) =>
        CurrentMission is { } mission && (mission.condType == condition || mission.condType == ConditionRules.AlsoMet(condition));

    /// <summary>Places in the quests' table, by what they ask for.</summary>
    static Dictionary<eCondition, List<int>> PlacesOf(eQuestType type) => type switch
    {
        eQuestType.Daily => DailyQuestConds,
        eQuestType.Weekly => WeeklyQuestConds,
        _ => AchieveConds,
    };

    static bool AttainAll(eQuestType type, eCondition? met)
    {
        if (met is not { } condition || !PlacesOf(type).TryGetValue(condition, out var asking))
        {
            return false;
        }

        var count = GetQuestCondCur(type, condition);
        var isAny = false;
        foreach (var place in asking)
        {
            var key = GetQuests(type)![place].id;
            if (GetQuestPlay(key) is { cond: eQuestRes.Continue } play && count >= GetQuestCondValue(type, key))
            {
                play.cond = eQuestRes.Attain;
                isAny = true;
            }
        }

        return isAny;
    }

    /// <summary>An achievement whose reward was taken goes on to its next level; at the last one it stays done.</summary>
    static void RaiseAchievement(cQuestPlaySub play)
    {
        if (GetQuest(eQuestType.Achieve, play.questId) is { } row && play.level < row.maxLv)
        {
            play.level++;
            play.cond = GetQuestCondStatus(eQuestType.Achieve, row.condType, eQuestRes.Continue, QuestRules.AchieveTarget(row, play.level));
        }
    }

    static T RenewRecord<T>(T held, T? received)
        where T : cPlayRecord
    {
        if (held == null || received == null)
        {
            return held!;
        }

        ConditionRules.KeepOwn(received, held);
        if (received.missionLv < held.missionLv)
        {
            // The reply left the server before the last mission was claimed.
            (received.missionLv, received.missionValue) = (held.missionLv, held.missionValue);
        }

        received.lastTime = TimeUtils.DT_Now;
        return received;
    }
}
