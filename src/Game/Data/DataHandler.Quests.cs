/*
 * Loads the quest lists, joins each daily, weekly and achievement row with the player's record,
 * and answers what a quest asks for, how far it is and what it pays. LoadQuest stores the rows;
 * LoadQuestPlay then builds the id indexes and the states, so it has to come second, with the play
 * records already in place. A state comes from GetQuestCondStatus, which sets the progress from
 * GetQuestCondCur against the target from GetQuestCondValue. The records of these three kinds
 * share one dictionary, QuestPlay.datas, while a mission's progress is kept in PlayRecordTotal.
 */
namespace SpiltInk;

/// <summary>Quests: their goals, rewards and states, and how far the player is.</summary>
public static partial class DataHandler
{
    /// <summary>
    /// Target for a quest whose row or record is missing, so high that ordinary progress stays
    /// below it and the quest reads as Continue.
    /// </summary>
    const int UnreachableTarget = 99999999;

    /// <summary>
    /// A null list becomes an empty one. The id indexes aren't touched here, so they match the new
    /// rows only after LoadQuestPlay has run its course.
    /// </summary>
    public static void LoadQuest(dQuest[]? dailys, dQuest[]? weeklys, dQuest[]? achieves, dQuest[]? missions)
    {
        DailyQuests = dailys ?? [];
        WeeklyQuests = weeklys ?? [];
        Achieves = achieves ?? [];
        Missions = missions ?? [];
    }

    /// <summary>
    /// Takes the three record lists only together. If one of them is null, records already held
    /// stay and the method ends without new indexes or states; with none held, they come from
    /// cQuestPlay.Load.
    /// </summary>
    public static void LoadQuestPlay(cQuestPlaySub[]? dailys, cQuestPlaySub[]? weeklys, cQuestPlaySub[]? achieves)
    {
        if (dailys != null && weeklys != null && achieves != null)
        {
            QuestPlay = new cQuestPlay(dailys, weeklys, achieves);
        }
        else if (QuestPlay == null)
        {
            QuestPlay = cQuestPlay.Load();
        }
        else
        {
            return;
        }

        // The indexes come before the states, because CompleteQuests gets each target through
        // GetQuest, which looks the row up by its id. Missions get an index but no pass, since
        // GetQuestCond works out their state on request.
        IndexRows(DailyQuests, DailyQuestIds, row => row.id);
        IndexRows(WeeklyQuests, WeeklyQuestIds, row => row.id);
        IndexRows(Achieves, AchieveIds, row => row.id);
        IndexRows(Missions, MissionIds, row => row.id);
        CompleteQuests(eQuestType.Daily, DailyQuestConds);
        CompleteQuests(eQuestType.Weekly, WeeklyQuestConds);
        CompleteQuests(eQuestType.Achieve, AchieveConds);
        SaveQuestPlay();
    }

    public static int GetDailyQuestCondCur(eCondition condition) => condition == eCondition.QuestComplete
        ? CountDone(DailyQuests)
        : CountPlayed(condition, eQuestType.Daily, PlayRecordDaily);

    public static int GetWeeklyQuestCondCur(eCondition condition) => condition == eCondition.QuestComplete
        ? CountDone(WeeklyQuests)
        : CountPlayed(condition, eQuestType.Weekly, PlayRecordWeekly);

    /// <summary>
    /// Only a null from Reached leads on to the counts in PlayRecordTotal; a 0 is taken as the
    /// answer.
    /// </summary>
    public static int GetAchieveCondCur(eCondition condition) =>
        ConditionRules.Reached(condition, PlayData, Const) ?? CountPlayed(condition, eQuestType.Achieve, PlayRecordTotal);

    /// <summary>The current mission's progress, which follows what can be read afresh.</summary>
    public static int GetMissionCondCur(eCondition condition) => PlayRecordTotal.missionValue = condition switch
    {
        eCondition.AreaClear => PlayData.clearArea,
        eCondition.StageClear => ConditionRules.StageNumber(PlayData),
        eCondition.Peerage => PlayData.peerage,
        _ => CountQuestsDone(condition) ?? PlayRecordTotal.missionValue,
    };

    public static int GetQuestCondCur(eQuestType type, eCondition condition) => type switch
    {
        eQuestType.Daily => GetDailyQuestCondCur(condition),
        eQuestType.Weekly => GetWeeklyQuestCondCur(condition),
        eQuestType.Achieve => GetAchieveCondCur(condition),
        eQuestType.Mission => GetMissionCondCur(condition),
        _ => 0,
    };

    /// <summary>
    /// An achievement's target grows out of its row and the level in its record, so it needs both;
    /// the other kinds need only the row.
    /// </summary>
    public static int GetQuestCondValue(eQuestType type, int key)
    {
        if (GetQuest(type, key) is not { } row)
        {
            return UnreachableTarget;
        }

        if (type == eQuestType.Achieve)
        {
            return GetQuestPlay(key) is { } play ? QuestRules.AchieveTarget(row, play.level) : UnreachableTarget;
        }

        // A daily or weekly QuestComplete quest is measured by the length of its list instead of
        // condValue. The list can't be null here, as the row was found in it.
        var asksForItsWholeList = row.condType == eCondition.QuestComplete && type != eQuestType.Mission;
        return asksForItsWholeList ? GetQuests(type)!.Length : row.condValue;
    }

    /// <summary>
    /// Done is final, whatever the progress. Attain isn't: with a target of 10, progress 10 gives
    /// Attain, and a later call that finds 9 gives Continue again.
    /// </summary>
    public static eQuestRes GetQuestCondStatus(eQuestType type, eCondition condition, eQuestRes cond, int value)
    {
        if (cond == eQuestRes.Done)
        {
            return eQuestRes.Done;
        }

        // None is ruled out first, because its progress of 0 would otherwise attain a target of 0.
        return type != eQuestType.None && GetQuestCondCur(type, condition) >= value ? eQuestRes.Attain : eQuestRes.Continue;
    }

    /// <summary>The state of a quest; that of a mission is worked out anew.</summary>
    public static eQuestRes GetQuestCond(eQuestType type, int key)
    {
        if (type != eQuestType.Mission)
        {
            return GetQuestPlay(key)?.cond ?? eQuestRes.Continue;
        }

        // Without a current mission the state is Done, and GetQuestCondStatus returns it without
        // reading progress. Otherwise it reads GetMissionCondCur, which also writes missionValue,
        // so asking for the state can change the record.
        var state = CurrentMission == null ? eQuestRes.Done : eQuestRes.Continue;
        return GetQuestCondStatus(type, GetMissionCondType(key), state, GetQuestCondValue(type, key));
    }

    /// <summary>
    /// An achievement pays by the level in its record, the other kinds the row's fixed value. A
    /// missing row, or a missing record of an achievement, gives 0.
    /// </summary>
    public static BigInteger GetQuestRewardCur(eQuestType type, int key)
    {
        if (GetQuest(type, key) is not { } row)
        {
            return 0;
        }

        if (type != eQuestType.Achieve)
        {
            return row.rewardValue;
        }

        return GetQuestPlay(key) is { } play ? QuestRules.AchieveReward(row, play.level) : 0;
    }

    public static dQuest[]? GetQuests(eQuestType type) => type switch
    {
        eQuestType.Daily => DailyQuests,
        eQuestType.Weekly => WeeklyQuests,
        eQuestType.Achieve => Achieves,
        eQuestType.Mission => Missions,
        _ => null,
    };

    public static dQuest? GetQuestByIndex(eQuestType type, int index) => GetQuests(type)?.At(index);

    public static dQuest? GetQuest(eQuestType type, int key) => GetQuests(type)?.Of(QuestIds(type), key);

    /// <summary>
    /// The key is the quest id alone, without its type, so daily, weekly and achievement ids must
    /// differ or two quests would share a record.
    /// </summary>
    public static cQuestPlaySub? GetQuestPlay(int key) => QuestPlay?.datas.GetValueOrDefault(key);

    public static int GetAchieveMaxLevel(int key) => GetQuest(eQuestType.Achieve, key)?.maxLv ?? 1;

    public static int GetAchieveLevel(int key) => GetQuestPlay(key)?.level ?? 1;

    public static eCondition GetMissionCondTypeByIndex(int index) => Missions.At(index)?.condType ?? eCondition.None;

    public static eCondition GetMissionCondType(int key) => GetQuest(eQuestType.Mission, key)?.condType ?? eCondition.None;

    public static int GetMissonLv() => PlayRecordTotal.missionLv;

    /// <summary>Gives every quest of a list its state, as far as the player is now.</summary>
    static void CompleteQuests(eQuestType type, Dictionary<eCondition, List<int>> places)
    {
        // Holds, for each condition, the positions in the list of the quests that ask for it.
        // Positions go stale when the list changes, hence the fresh start.
        places.Clear();
        var quests = GetQuests(type)!;
        for (var i = 0; i < quests.Length; i++)
        {
            var row = quests[i];
            GetOrAdd(places, row.condType, []).Add(i);
            var play = GetOrAdd(QuestPlay.datas, row.id, new cQuestPlaySub(row.id));
            play.level = Math.Max(1, play.level);
            // A level past the highest marks a finished achievement: with maxLv 10, level 11 is
            // set back to 10 and the state to Done. The level never drops below 1, even if maxLv
            // is 0.
            if (type == eQuestType.Achieve && play.level > row.maxLv)
            {
                (play.level, play.cond) = (Math.Max(1, row.maxLv), eQuestRes.Done);
            }
            else if (type == eQuestType.Achieve && play.cond == eQuestRes.Done)
            {
                // GetQuestCondStatus would leave this one at Done, so an achievement with levels
                // in range goes to RaiseAchievement instead.
                RaiseAchievement(play);
            }
            else
            {
                play.cond = GetQuestCondStatus(type, row.condType, play.cond, GetQuestCondValue(type, row.id));
            }
        }
    }

    static Dictionary<int, int> QuestIds(eQuestType type) => type switch
    {
        eQuestType.Daily => DailyQuestIds,
        eQuestType.Weekly => WeeklyQuestIds,
        eQuestType.Achieve => AchieveIds,
        _ => MissionIds,
    };

    static int CountPlayed(eCondition condition, eQuestType type, cPlayRecord record) => ConditionRules.Count(
        condition, type, record, TowerPlay, GoldDgPlay, DiaDgPlay, EquipDgPlay, SoulDgPlay, ProteinDgPlay, RelicDgPlay);

    /// <summary>Finished quests of the list that the condition names; null when it names none.</summary>
    static int? CountQuestsDone(eCondition condition) => condition switch
    {
        eCondition.CompDailyQuest => CountDone(DailyQuests),
        eCondition.CompWeeklyQuest => CountDone(WeeklyQuests),
        _ => null,
    };

    /// <summary>
    /// Counts Done only. Of three quests in the states Done, Attain and Continue the result is 1,
    /// and a quest without a record adds nothing.
    /// </summary>
    static int CountDone(dQuest[] quests)
    {
        var count = 0;
        foreach (var quest in quests)
        {
            count += GetQuestPlay(quest.id) is { cond: eQuestRes.Done } ? 1 : 0;
        }

        return count;
    }
}
