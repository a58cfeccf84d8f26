namespace SpiltInk;

/// <summary>
/// The badge on the main screen's button: a skill can be opened, or a level can be paid that the player hasn't seen so. What he has
/// seen calls him again when his gold has doubled.
/// </summary>
public partial class ReinforceUIManager
{
    [Scene] readonly SceneObject goBadge = null!;

    /// <summary>Skills whose next level can be paid.</summary>
    readonly Unseen<int> payable = new(Payable);

    /// <summary>The least gold since he looked.</summary>
    BigInteger goldSeen;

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
        goldSeen = BigInteger.Min(goldSeen, DataHandler.Gold);
        if (goReinforcePanel.ActiveInScene)
        {
            See();
        }
        else if (DataHandler.Gold >= goldSeen * 2)
        {
            payable.Forget();
        }
        SetBadge();
    }

    public void SetBadge() => goBadge.SetActive(payable.Any() || DataHandler.bSkillNew);

    public void OffBadge()
    {
        (DataHandler.bSkillNew, DataHandler.bSkillRein) = (false, false);
        See();
        SetBadge();
    }

    public void OnBadge() => goBadge.SetActive(true);

    void See()
    {
        payable.Look();
        goldSeen = DataHandler.Gold;
    }

    static IEnumerable<int> Payable() =>
        from row in DataHandler.Skills
        where DataHandler.GetSkillPlay(row.id) is { have: true } play
            && play.level < row.maxLv
            && DataHandler.GetCharSkillCost(row.id, play.level) <= DataHandler.Gold
        select row.id;
}
