/*
 * Keeps one sorted entry for each quest of the chosen type and fills the cards from them.
 * SetQuestType builds the entries anew, while UpdateQuestList only sorts the ones there are.
 */
namespace SpiltInk;

/// <summary>The list of quests that is shown: those whose reward waits first, those that are done last.</summary>
public class RecycleQuestListViewController : CardList<cSortQuest, QuestUIItem>
{
    readonly List<cSortQuest> sorted = [];

    public eQuestType QuestType { get; private set; }

    protected override IReadOnlyList<cSortQuest> Rows => sorted;

    public void SetQuestType(eQuestType questtype)
    {
        QuestType = questtype;
        sorted.Clear();
        sorted.AddRange(DataHandler.GetQuests(questtype)!.Select(static row => new cSortQuest(row.id, default)));
        // The entries start with a default state, so sorting, which fetches the real one, comes
        // before the cards are filled.
        Sort();
        Init();
    }

    public void UpdateQuestList()
    {
        Sort();
        Refresh();
    }

    public int GetItemKey(int index) => sorted[index].Key;

    protected override void Fill(QuestUIItem card, int index, cSortQuest row) => card.SetData(this, index);

    void Sort()
    {
        foreach (var entry in sorted)
        {
            entry.ChangeCond(DataHandler.GetQuestCond(QuestType, entry.Key));
        }
        // List.Sort isn't stable: entries of equal SortOrder may change places.
        sorted.Sort(static (one, other) => one.SortOrder.CompareTo(other.SortOrder));
    }
}
