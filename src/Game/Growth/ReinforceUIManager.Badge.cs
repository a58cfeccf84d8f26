namespace SpiltInk;

/// <summary>The badge on the main screen's button: a skill can be opened, or there is gold enough for a level.</summary>
public partial class ReinforceUIManager
{
    [Scene] readonly SceneObject goBadge = null!;

    public void CheckSkillUp()
    {
        if (!DataHandler.bSkillNew)
        {
            var newest = Array.FindLastIndex(DataHandler.Skills, row => DataHandler.GetSkillUnlockAvail(row.id) == eQuestRes.Attain);
            if (newest > DataHandler.iSkillOpenIndex)
            {
                (DataHandler.bSkillNew, DataHandler.iSkillOpenIndex) = (true, newest);
            }
        }
        DataHandler.bSkillRein |= IsAnyPayable();
        SetBadge();
    }

    /// <summary>Looks at the gold again; what can be opened stays as it was told.</summary>
    public void CheckSkillRein()
    {
        DataHandler.bSkillRein = IsAnyPayable();
        SetBadge();
    }

    public void SetBadge() => goBadge.SetActive(DataHandler.bSkillNew || DataHandler.bSkillRein);

    public void OffBadge()
    {
        (DataHandler.bSkillNew, DataHandler.bSkillRein) = (false, false);
        SetBadge();
    }

    public void OnBadge() => goBadge.SetActive(true);

    static bool IsAnyPayable() => Array.Exists(
        DataHandler.Skills,
        row => DataHandler.GetSkillPlay(row.id) is { have: true } play
            && play.level < row.maxLv
            && DataHandler.GetCharSkillCost(row.id, play.level) <= DataHandler.Gold);
}
