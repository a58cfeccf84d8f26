namespace SpiltInk;

/// <summary>Quests, and the conditions that play fulfils.</summary>
public static partial class DataHandler
{
    /// <summary>Records that something happened so many times.</summary>
    public static void AddPlayRecord(eCondition condition, int count)
    {
    }

    /// <summary>Sets the progress with which a new mission starts.</summary>
    public static void SetPlayRecordMissionOnly(eCondition condition, int count)
    {
    }

    public static void ReloadPlayRecord(cPlayRecordDaily? daily, cPlayRecordWeekly? weekly, cPlayRecordTotal? total)
    {
    }

    public static int GetDailyQuestCondCur(eCondition condition) => 0;

    public static int GetWeeklyQuestCondCur(eCondition condition) => 0;

    public static int GetAchieveCondCur(eCondition condition) => 0;

    public static int GetMissionCondCur(eCondition condition) => 0;

    public static int GetQuestCondCur(eQuestType type, eCondition condition) => 0;

    public static int GetQuestCondValue(eQuestType type, int key) => 0;

    public static eQuestRes GetQuestCondStatus(eQuestType type, eCondition condition, eQuestRes cond, int value) => default;

    public static void CheckQuestCondStatus(eCondition condition)
    {
    }

    public static eQuestRes GetQuestCond(eQuestType type, int key) => default;

    public static BigInteger GetQuestRewardCur(eQuestType type, int key) => 0;

    public static bool ReceiveQuestReward(eQuestType type, int key) => false;

    public static bool SetPlayQuest(eQuestType type, int key, eQuestRes cond, int level, int value) => false;

    public static void UpdateQuestPlay(eQuestType questtype, cQuestPlaySub[]? quests)
    {
    }

    public static dQuest[]? GetQuests(eQuestType type) => null;

    public static dQuest? GetQuestByIndex(eQuestType type, int index) => null;

    public static dQuest? GetQuest(eQuestType type, int key) => null;

    public static cQuestPlaySub? GetQuestPlay(int key) => null;

    public static int GetAchieveMaxLevel(int key) => 0;

    public static int GetAchieveLevel(int key) => 0;

    public static eCondition GetMissionCondTypeByIndex(int index) => default;

    public static eCondition GetMissionCondType(int key) => default;

    public static int GetMissonLv() => 0;

    public static void SaveQuestPlay()
    {
    }
}
