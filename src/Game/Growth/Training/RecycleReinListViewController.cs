namespace SpiltInk;

/// <summary>The cards of the hero's skills.</summary>
public class RecycleReinListViewController : CardList<dSkill, OstrelReinforceItem>
{
    const int CardsInSight = 3;

    protected override IReadOnlyList<dSkill> Rows => DataHandler.Skills;

    /// <summary>The way out of the screen.</summary>
    public void HandAnimation()
    {
        List.Stop();
        MainUIManager.Instance.ReinforceOnOff(false);
    }

    /// <summary>Begins with a skill that can be opened, power and chance, unless the first page shows it; else with the first whose next level can be paid.</summary>
    public void ShowPayable(Func<int, bool> isPayable)
    {
        var open = Array.FindIndex(DataHandler.Skills, static row => DataHandler.GetSkillUnlockAvail(row.id) == eQuestRes.Attain);
        var first = open < 0 ? Array.FindIndex(DataHandler.Skills, row => isPayable(row.id)) : open < CardsInSight ? 0 : open;
        List.JumpTo(Math.Max(0, first));
    }

    protected override void Fill(OstrelReinforceItem card, int index, dSkill row)
    {
        card.SetData(index, index, row);
        if (index == 0 && TutorialManager.Present is { } tutorial)
        {
            tutorial.firstreinforce = card;
        }
    }
}
