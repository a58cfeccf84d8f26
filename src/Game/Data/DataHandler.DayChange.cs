namespace SpiltInk;

/// <summary>New days, and the wipe of the device's records.</summary>
public static partial class DataHandler
{
    static readonly string[] RecordFiles =
    [
        cSetting.FilePath, cPlay.FilePath, cPlayGoods.FilePath, cPlayRecordTotal.FilePath, cWeaponPlay.FilePath, cCostumePlay.FilePath,
        cComradePlay.FilePath, cMusclePlay.FilePath, cRelicPlay.FilePath, cTowerPlay.FilePath, cQuestPlay.FilePath,
    ];

    /// <summary>Begins a new day or week as the server said.</summary>
    public static void DateUpdateProcess(bool bresetdaily, bool bresetweekly)
    {
        SavePlayData();
        if (bresetdaily)
        {
            PlayRecordDaily?.Reset();
        }

        if (bresetweekly)
        {
            PlayRecordWeekly?.Reset();
        }

        // Saved at once: after a crash the device's older counts would win over the server's new ones.
        SavePlayRecord();
        ResetQuest(bresetdaily, bresetweekly);
    }

    public static void ResetQuest(bool resetdaily, bool resetweekly)
    {
        if (resetdaily)
        {
            RestartQuests(DailyQuests);
        }

        if (resetweekly)
        {
            RestartQuests(WeeklyQuests);
        }
    }

    /// <summary>Deletes the player's records on the device; nothing is saved after it until the program ends.</summary>
    public static void DeleteAllData()
    {
        // The battle runs on behind the farewell and would bring the records back.
        RecordSaves.IsClosed = PlayData != null;
        Storage.Preferences.DeleteAll();
        Storage.Saves.DeleteSingles();
        foreach (var file in RecordFiles)
        {
            Storage.Saves.DeleteFile(file);
        }
    }

    static void RestartQuests(dQuest[] quests)
    {
        foreach (var quest in quests)
        {
            if (GetQuestPlay(quest.id) is { } play)
            {
                (play.level, play.cond) = (1, eQuestRes.Continue);
            }
        }
    }
}
