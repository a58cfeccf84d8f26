namespace SpiltInk;

/// <summary>The card of one muscle: it raises the level for protein.</summary>
/// <remarks>Levels and protein change at once; the server hears of all steps of one press together.</remarks>
public class OstrelMuscleUIItem : Component
{
    [Scene] readonly SceneObject rtrfMainFrame = null!;
    [Scene] readonly SceneObject imgOstrel = null!;
    [Scene] readonly Text txtReinforceTitle = null!;
    [Scene] readonly Text txtReinforceExValue = null!;
    [Scene] readonly Text txtReinforceNextValue = null!;
    [Scene] readonly HoldButton btnReinforceUpgrade = null!;
    [Scene] readonly Image imgGlowCard = null!;
    [Scene] readonly ParticleSystem psAuraEffect = null!;

    HeldBatch<pMuscleReinData> reinforcing = null!;
    Seen<int> level;
    StepAnswer answer = null!;

    /// <summary>The muscle's row in its table.</summary>
    public int Index { get; set; }

    /// <summary>The muscle's id.</summary>
    public int Key => IdPreset.Muscle + 1 + Index;

    public int Level => DataHandler.GetMuscleReinLevel(Key);

    public int MaxLevel => DataHandler.GetMuscle(Key)?.maxLv ?? 0;

    public void PointDownMuscleReinforceBtn() => reinforcing.Press();

    public void PointUpMuscleReinforceBtn() => reinforcing.Release();

    /// <summary>One level, sent at once.</summary>
    public void PointClickMuscleReinforceBtn()
    {
        PointDownMuscleReinforceBtn();
        PointUpMuscleReinforceBtn();
    }

    public void RefreshCellView()
    {
        if (DataHandler.GetMuscle(Key) is not { } row)
        {
            return;
        }
        var isLast = Level >= row.maxLv;
        if (level.Renews(Level))
        {
            txtReinforceTitle.Value = FormatString.GetMuscleLvColor(Key, Level);
            txtReinforceExValue.Value = LocalizationText.GetText($"muscle_info{Index + 1}");
            txtReinforceNextValue.Value = FormatString.GetMuscleValueColor(row, Level);
        }
        var price = DataHandler.GetMuscleCost(Key, Level);
        btnReinforceUpgrade.Show(eGoods.Protein, isLast ? null : price, isLast || DataHandler.Protein >= price, isUsable: true);
    }

    protected override void Created()
    {
        answer = new(this, btnReinforceUpgrade, rtrfMainFrame, imgOstrel, imgGlowCard, psAuraEffect);
        reinforcing = new HeldBatch<pMuscleReinData>(this)
        {
            Begin = NewReinData,
            CanStep = CanReinforce,
            Step = Reinforce,
            Send = reinData => ReinforceUIManager.Present?.LevelUpMuscle(this, reinData),
        };
        (btnReinforceUpgrade.Held, btnReinforceUpgrade.Released) = (PointDownMuscleReinforceBtn, PointUpMuscleReinforceBtn);
    }

    protected override void Shown() => RefreshCellView();

    protected override void Hidden() => answer.Stop();

    pMuscleReinData NewReinData() => new()
    {
        id = Key,
        befLevel = Level,
        aftLevel = Level,
        befProtein = DataHandler.Protein,
        aftProtein = DataHandler.Protein,
        befProteinUsed = DataHandler.ProteinUsed,
        aftProteinUsed = DataHandler.ProteinUsed,
    };

    bool CanReinforce(pMuscleReinData reinData) =>
        reinData.aftLevel < MaxLevel && reinData.aftProtein >= DataHandler.GetMuscleCost(Key, reinData.aftLevel) && ReinforceUIManager.Instance.MuscleLevels.Accepts(reinData);

    void Reinforce(pMuscleReinData reinData)
    {
        var cost = DataHandler.GetMuscleCost(Key, reinData.aftLevel);
        if (!DataHandler.LevelUpMuscle(Key))
        {
            return;
        }
        reinData.aftLevel++;
        reinData.proteinUsed += cost;
        reinData.aftProtein -= cost;
        reinData.aftProteinUsed += cost;
        ReinforceUIManager.Instance.MuscleLevels.Keep(reinData);
        DataHandler.SubProtein(eGoodsUse.CharacterLevel, cost);
        answer.Show();
    }
}
