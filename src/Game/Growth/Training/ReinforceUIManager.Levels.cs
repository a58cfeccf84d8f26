namespace SpiltInk;

/// <summary>The levels of skills: paid in gold, so they are kept on the device until the server has confirmed them.</summary>
public partial class ReinforceUIManager
{
    Outbox outbox = null!;

    public PaidSteps<pSkillReinData, pSkillReinReturn> SkillLevels { get; private set; } = null!;

    protected override void Created()
    {
        outbox = new Outbox(this, "training");
        SkillLevels = new PaidSteps<pSkillReinData, pSkillReinReturn>(outbox, UrlApi.SkillRein)
        {
            IsKept = true,
            Thing = static levels => levels.id,
            Join = static (earlier, later) => (earlier.aftLevel, earlier.goldUsed) = (later.aftLevel, earlier.goldUsed + later.goldUsed),
            Sending = static levels => (levels.aftGold, levels.aftGoldUsed) = (DataHandler.Gold, DataHandler.GoldUsed),
            Confirmed = ActionSkillRein1,
            Again = levels => SetLevel(levels.id, Math.Max(levels.aftLevel, DataHandler.GetReinLevel(levels.id))),
            Back = TakeBack,
        };
        MuscleLevels = MakeMuscleLevels();
    }

    void TakeBack(pSkillReinData levels)
    {
        DataHandler.SetGold(DataHandler.Gold + levels.goldUsed, DataHandler.GoldUsed - levels.goldUsed);
        SetLevel(levels.id, DataHandler.GetReinLevel(levels.id) - (levels.aftLevel - levels.befLevel));
    }

    void SetLevel(int skill, int level)
    {
        DataHandler.LevelUpSkill(skill, level);
        TakeOverSkills();
        UpdateReinforceItem();
    }
}
