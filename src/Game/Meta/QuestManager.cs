namespace SpiltInk;

/// <summary>Quests and the line of missions.</summary>
public class QuestManager : Singleton<QuestManager>
{
    public void Init()
    {
    }

    public void OpenQuest() => MainUIManager.NotOpenYet();

    public void CloseQuest()
    {
    }

    public void RefreshQuestUI()
    {
    }

    /// <summary>The list of that kind is out of date.</summary>
    public void SetUpdateFlag(eQuestType questtype)
    {
    }

    public void SetBadge(eQuestType questtype)
    {
    }

    public void UpdateMissionUI()
    {
    }
}
