namespace SpiltInk;

/// <summary>Quests of the day and of the week, feats, and the line of missions.</summary>
public partial class QuestManager : Singleton<QuestManager>
{
    [Scene] readonly Dictionary<eQuestType, SceneObject> goTabs = [];
    [Scene] readonly Dictionary<eQuestType, SceneObject> goBadges = [];
    [Scene] readonly RecycleQuestListViewController list = null!;
    [Scene] readonly SceneObject goBadgeAll = null!;
    [Scene] readonly Button btnGetAll = null!;

    /// <summary>The list that is shown, also after the screen was closed.</summary>
    eQuestType questType = eQuestType.Daily;

    public void Init()
    {
        SetBadge();
        UpdateMissionUI();
    }

    public void OpenQuest() => ShowTab(questType);

    /// <summary>A click on the tab in view leaves the list where it is.</summary>
    public void BtnTab(eQuestType questtype)
    {
        if (questtype != questType)
        {
            ShowTab(questtype);
        }
    }

    /// <summary>Lets the list follow the counts; what can be claimed now moves up.</summary>
    public void RefreshQuestUI()
    {
        list.UpdateQuestList();
        btnGetAll.Interactable = HasReward(questType);
    }

    /// <summary>Each dot tells of rewards that wait.</summary>
    public void SetBadge()
    {
        foreach (var (type, badge) in goBadges)
        {
            badge.SetActive(HasReward(type));
        }
        goBadgeAll.SetActive(goBadges.Values.Any(static badge => badge.ActiveSelf));
    }

    void ShowTab(eQuestType type)
    {
        questType = type;
        goTabs.ShowOnly(type);
        list.SetQuestType(type);
        RefreshQuestUI();
    }

    static bool HasReward(eQuestType type) =>
        Array.Exists(DataHandler.GetQuests(type)!, row => DataHandler.GetQuestCond(type, row.id) == eQuestRes.Attain);
}
