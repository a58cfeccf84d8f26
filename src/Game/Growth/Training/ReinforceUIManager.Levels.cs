namespace SpiltInk;

/// <summary>The levels of skills, paid in gold.</summary>
public partial class ReinforceUIManager
{
    public PaidSteps<pSkillReinData, pSkillReinReturn> SkillLevels { get; private set; } = null!;

    protected override void Created()
    {
        SkillLevels = new(UrlApi.SkillRein) { IsForGold = true, TryJoin = TryJoin, TakeOver = TakeOver, Confirmed = ActionSkillRein1, Back = TakeBack };
        MuscleLevels = MakeMuscleLevels();
    }

    static bool TryJoin(pSkillReinData earlier, pSkillReinData later)
    {
        if ((later.id, later.befLevel) != (earlier.id, earlier.aftLevel))
        {
            return false;
        }
        (earlier.aftLevel, earlier.goldUsed) = (later.aftLevel, earlier.goldUsed + later.goldUsed);
        return true;
    }

    /// <summary>The card has paid the gold already; everything else is as the server says.</summary>
    static void TakeOver(pSkillReinReturn result)
    {
        if (result.playCurrency is { } wallet)
        {
            DataHandler.SetGoods(wallet, true);
        }
    }

    /// <summary>Others may have come behind these steps, so only what they have raised goes.</summary>
    void TakeBack(pSkillReinData levels)
    {
        DataHandler.SetGold(DataHandler.Gold + levels.goldUsed, DataHandler.GoldUsed - levels.goldUsed);
        DataHandler.LevelUpSkill(levels.id, DataHandler.GetReinLevel(levels.id) - (levels.aftLevel - levels.befLevel));
        TakeOverSkills();
        UpdateReinforceItem();
    }
}
