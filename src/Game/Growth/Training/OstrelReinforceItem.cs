namespace SpiltInk;

/// <summary>The card of the hero's attack or of one of his skills: it raises the level for gold, or opens the skill.</summary>
/// <remarks>Levels and gold change at once; the server hears of all steps of one press together.</remarks>
public partial class OstrelReinforceItem : ListCell, IHandCard
{
    HeldBatch<pSkillReinData> reinforcing = null!;
    StepAnswer answer = null!;

    /// <summary>The list's cell and the row of the skill table, which are the same here.</summary>
    public int ItemIndex { get; private set; } = -1;
    public int Index { get; private set; } = -1;

    /// <summary>The skill's id.</summary>
    public int Key { get; private set; } = -1;

    public int Level => DataHandler.GetReinLevel(Key);

    public int MaxLevel => DataHandler.GetMaxLevel(Key);

    public SceneObject MainFrame => rtrfMainFrame;

    public SceneObject TrainButton => btnReinforceUpgrade.Object;

    public void SetData(int itemindex, int index, dSkill data)
    {
        (ItemIndex, Index, Key) = (itemindex, index, data.id);
        StopBurning();
        RefreshCellView();
    }

    public void PointDownReinforceBtn() => reinforcing.Press();

    public void PointUpReinforceBtn() => reinforcing.Release();

    /// <summary>One level, sent at once.</summary>
    public void PointClickReinforceBtn()
    {
        if (!reinforcing.IsRunning && CanReinforce(NewReinData()))
        {
            reinforcing.Press();
            reinforcing.Release();
        }
    }

    /// <summary>Opens the skill; it costs nothing.</summary>
    public void UnlockFrame()
    {
        if (DataHandler.GetSkillUnlock(Key))
        {
            return;
        }
        DataHandler.UnlockSkill(Key, true);
        ReinforceUIManager.Instance.OpenSkill(this, new pSkillOpenData { skillId = Key });
        ReinforceUIManager.TakeOverSkills();
        BurnLock();
        ReinforceUIManager.Instance.UpdateReinforceItem();
    }

    protected override void Created()
    {
        answer = new(this, btnReinforceUpgrade, rtrfMainFrame, imgOstrel.Object, imgGlowCard, psAuraEffect);
        reinforcing = new HeldBatch<pSkillReinData>(this)
        {
            Begin = NewReinData,
            CanStep = CanReinforce,
            Step = Reinforce,
            Send = reinData => ReinforceUIManager.Present?.LevelUpSkill1(this, reinData),
        };
        (btnReinforceUpgrade.Held, btnReinforceUpgrade.Released) = (PointDownReinforceBtn, PointUpReinforceBtn);
    }

    pSkillReinData NewReinData() => new()
    {
        id = Key,
        befLevel = Level,
        aftLevel = Level,
        befGold = DataHandler.Gold,
        aftGold = DataHandler.Gold,
        befGoldUsed = DataHandler.GoldUsed,
        aftGoldUsed = DataHandler.GoldUsed,
        befProtein = DataHandler.Protein,
        aftProtein = DataHandler.Protein,
        befProteinUsed = DataHandler.ProteinUsed,
        aftProteinUsed = DataHandler.ProteinUsed,
    };

    bool CanReinforce(pSkillReinData reinData) =>
        reinData.aftLevel < MaxLevel && reinData.aftGold >= DataHandler.GetCharSkillCost(Key, reinData.aftLevel);

    void Reinforce(pSkillReinData reinData)
    {
        var cost = DataHandler.GetCharSkillCost(Key, reinData.aftLevel);
        if (!DataHandler.LevelUpSkill(Key))
        {
            return;
        }
        reinData.aftLevel++;
        reinData.goldUsed += cost;
        reinData.aftGold -= cost;
        reinData.aftGoldUsed += cost;
        ReinforceUIManager.Instance.SkillLevels.Keep(reinData);
        DataHandler.SubGold(eGoodsUse.CharacterLevel, cost);
        ReinforceUIManager.TakeOverSkills();
        answer.Show();
    }
}
