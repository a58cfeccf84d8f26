namespace XemDataFormat;

/// <summary>Sort key of a quest list: waiting rewards first, then quests in progress, then finished ones.</summary>
public class cSortQuest
{
    const int ContinueOffset = 10000000;
    const int DoneOffset = 20000000;

    public int Key;
    public int SortOrder;

    public cSortQuest(int key, eQuestRes state)
    {
        Key = key;
        ChangeCond(state);
    }

    public void ChangeCond(eQuestRes state) => SortOrder = Key + state switch
    {
        eQuestRes.Continue => ContinueOffset,
        eQuestRes.Done => DoneOffset,
        _ => 0,
    };
}
