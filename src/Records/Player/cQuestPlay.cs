namespace XemDataFormat;

/// <summary>State of a quest.</summary>
public enum eQuestRes
{
    Continue = 0,

    /// <summary>The goal is reached and the reward waits.</summary>
    Attain = 1,
    Done = 2,
}

/// <summary>One quest of the player.</summary>
public class cQuestPlaySub : IIdEntry
{
    public int questId;
    public eQuestRes cond;

    /// <summary>Level of a quest that repeats.</summary>
    public int level;

    public cQuestPlaySub()
    {
    }

    public cQuestPlaySub(int questId)
    {
        this.questId = questId;
        level = 1;
    }

    int IIdEntry.Id => questId;
}

/// <summary>The player's quests.</summary>
public class cQuestPlay : StoredIdCollection<cQuestPlaySub>
{
    public const string PrefsKey = "PlayQuest";
    public const string FilePath = "qep";

    public cQuestPlay()
    {
    }

    public cQuestPlay(cQuestPlaySub[] dailys, cQuestPlaySub[] weeklys, cQuestPlaySub[] achieves)
        : base(dailys, weeklys, achieves)
    {
    }

    public void Save() => StoredRecord.Save(this, FilePath, PrefsKey);

    public static cQuestPlay Load() => StoredRecord.Load<cQuestPlay>(FilePath, PrefsKey);
}
