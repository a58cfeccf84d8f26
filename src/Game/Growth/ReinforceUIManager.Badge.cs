namespace SpiltInk;

/// <summary>The badge on the main screen's button: a skill can be opened, or a level can be paid that the player hasn't seen so.</summary>
public partial class ReinforceUIManager
{
    [Scene] readonly SceneObject goBadge = null!;

    /// <summary>Skills whose next level can be paid.</summary>
    readonly Unseen<int> payable = new(Payable);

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
        CheckSkillRein();
    }

    /// <summary>Looks at the gold again; what can be opened stays as it was told.</summary>
    public void CheckSkillRein()
    {
        DataHandler.bSkillRein = Payable().Any();
        if (goReinforcePanel.ActiveInScene)
        {
            payable.Look();
        }
        SetBadge();
    }

    public void SetBadge() => goBadge.SetActive(payable.Any() || DataHandler.bSkillNew);

    public void OffBadge()
    {
        (DataHandler.bSkillNew, DataHandler.bSkillRein) = (false, false);
        payable.Look();
        SetBadge();
    }

    public void OnBadge() => goBadge.SetActive(true);

    static IEnumerable<int> Payable() =>
        from row in DataHandler.Skills
        where DataHandler.GetSkillPlay(row.id) is { have: true } play
            && play.level < row.maxLv
            && DataHandler.GetCharSkillCost(row.id, play.level) <= DataHandler.Gold
        select row.id;
}
