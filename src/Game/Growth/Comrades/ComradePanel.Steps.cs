namespace SpiltInk;

/// <summary>The steps of the held button.</summary>
public partial class ComradePanel
{
    [Scene] readonly HoldButton btnTrain = null!;
    [Scene] readonly SceneObject goFigure = null!;
    [Scene] readonly ParticleSystem psLevelUp = null!;
    [Scene] readonly ParticleSystem psExp = null!;

    HeldBatch<pComradeReinData> holding = null!;

    static PaidSteps<pComradeReinData, pComradeReinReturn> Levels => ComradeUIManager.Instance.Levels;

    public void PointDownComradeReinBtn()
    {
        if (DataHandler.GetComradeHave(key))
        {
            ComradeUIManager.Instance.EndJoining();
            holding.Press();
        }
    }

    public void PointUpComradeReinBtn() => holding.Release();

    /// <summary>One press, sent at once.</summary>
    public void PointClickComradeReinBtn()
    {
        PointDownComradeReinBtn();
        PointUpComradeReinBtn();
    }

    protected override void Created()
    {
        holding = new(this) { Begin = NewLevels, CanStep = CanStep, Step = Step, Send = levels => ComradeUIManager.Present?.Levels.Send(levels) };
        (btnTrain.Held, btnTrain.Released) = (PointDownComradeReinBtn, PointUpComradeReinBtn);
    }

    pComradeReinData NewLevels()
    {
        var (level, exp, souls, soulsUsed) = (DataHandler.GetComradeLevel(key), DataHandler.GetComradeCurExp(key), DataHandler.SoulStone, DataHandler.SoulStoneUsed);
        return new pComradeReinData
        {
            id = key,
            befLevel = level,
            aftLevel = level,
            befExp = exp,
            aftExp = exp,
            befSoulStone = souls,
            aftSoulStone = souls,
            befSoulStoneUsed = soulsUsed,
            aftSoulStoneUsed = soulsUsed,
        };
    }

    bool CanStep(pComradeReinData levels) =>
        levels.aftLevel < Row.maxLv && levels.aftSoulStone >= ComradeRules.Press(Row, levels.aftLevel, levels.aftExp) && Levels.Accepts(levels);

    void Step(pComradeReinData levels)
    {
        var souls = ComradeRules.Press(Row, levels.aftLevel, levels.aftExp);
        if (DataHandler.LevelUpComrade(key, souls) is not { } reached)
        {
            return;
        }
        levels.soulUsed += souls;
        levels.aftSoulStone -= souls;
        levels.aftSoulStoneUsed += souls;
        var isRaised = reached.level > levels.aftLevel;
        (levels.aftLevel, levels.aftExp) = (reached.level, reached.curExp);
        Levels.Keep(levels);
        DataHandler.SubSoulStone(eGoodsUse.ComradeLevel, souls);
        SfxManager.Present?.BtnReinforceSFXStart();
        btnTrain.Pop();
        MainUIManager.Present?.PointerClickButton(goFigure);
        (isRaised ? psLevelUp : psExp).Play();
        if (isRaised)
        {
            ComradeUIManager.TakeOverLevels();
            MainUIManager.Present?.PointerClickButton(txtLevel.Object);
        }
    }
}
