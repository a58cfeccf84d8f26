namespace SpiltInk;

/// <summary>What the card shows.</summary>
public partial class OstrelReinforceItem
{
    const float BurnSeconds = 0.45f;

    [Scene] readonly SceneObject rtrfMainFrame = null!;
    [Scene] readonly Image imgOstrel = null!;

    /// <summary>Pictures of the moves, in the order of the skill table.</summary>
    [Scene] readonly Sprite[] ReinItemOstSpriteList = [];

    /// <summary>Tells that a power is of no use before the skill's chance is open too.</summary>
    [Scene] readonly SceneObject goNoChance = null!;
    [Scene] readonly Text txtReinforceTitle = null!;
    [Scene] readonly Text txtReinforceExValue = null!;
    [Scene] readonly Text txtReinforceNextValue = null!;
    [Scene] readonly Image imgGlowCard = null!;
    [Scene] readonly ParticleSystem psAuraEffect = null!;
    [Scene] readonly HoldButton btnReinforceUpgrade = null!;

    /// <summary>What only an open skill shows.</summary>
    [Scene] readonly SceneObject goOpenPart = null!;
    [Scene] readonly CanvasGroup goLockFrame = null!;
    [Scene] readonly ParticleSystem psBurn = null!;
    [Scene] readonly SceneObject btnUnlock = null!;
    [Scene] readonly SceneObject txtUnlock = null!;
    [Scene] readonly Image[] imgUnlockNeed = [];
    [Scene] readonly Text[] txtUnlockNeed = [];

    Sequence? burning;

    public override void RefreshCellView()
    {
        if (DataHandler.GetSkill(Key) is not { } row)
        {
            return;
        }
        txtReinforceTitle.Value = FormatString.GetSkillLvColor(Key, Level);
        imgOstrel.Sprite = ReinItemOstSpriteList.ElementAtOrDefault(Index) ?? imgOstrel.Sprite;
        ShowLock(row);
        ShowValue(row);
        ShowCost();
        if (!HandAnimation.isPlaying)
        {
            rtrfMainFrame.SetActive(true);
        }
    }

    protected override void Shown() => RefreshCellView();

    protected override void Hidden()
    {
        answer.Stop();
        StopBurning();
    }

    void ShowLock(dSkill row)
    {
        var isOpen = DataHandler.GetSkillUnlock(Key);
        var isPower = !row.isProb && Key != IdPreset.Skill_CharAtk;
        goNoChance.SetActive(isOpen && isPower && !DataHandler.GetSkillUnlock(Key - IdPreset.Skill_SkillAtkMod + IdPreset.Skill_SkillRateMod));
        goOpenPart.SetActive(isOpen);
        if (isOpen)
        {
            goLockFrame.Object.SetActive(burning != null);
            return;
        }
        var isFirstMet = ShowNeed(0, row.openSkill1, row.openSkillLv1);
        var isSecondMet = ShowNeed(1, row.openSkill2, row.openSkillLv2);
        goLockFrame.Object.SetActive(true);
        btnUnlock.SetActive(isFirstMet && isSecondMet);
        txtUnlock.SetActive(!btnUnlock.ActiveSelf);
    }

    bool ShowNeed(int place, int skill, int level)
    {
        var isMet = DataHandler.GetReinLevel(skill) >= level;
        imgUnlockNeed[place].Enabled = isMet;
        txtUnlockNeed[place].Value = FormatString.GetSkillLv(skill, level);
        txtUnlockNeed[place].Color = isMet ? Color.White : Skin.Soft;
        txtUnlockNeed[place].Object.Parent!.SetActive(skill > 0);
        return isMet;
    }

    void ShowValue(dSkill row)
    {
        var label = row.isProb ? "skill_info2" : "skill_info1";
        var now = FormatString.Text(label, ValueAt(Level));
        var isMax = Level >= MaxLevel;
        txtReinforceExValue.Object.SetActive(!isMax);
        txtReinforceExValue.Value = now;
        txtReinforceNextValue.Value = isMax ? now : $"→ {ValueAt(Level + 1)}";
    }

    string ValueAt(int level) => Key == IdPreset.Skill_CharAtk
        ? FormatString.Fill("{0:#,0}", DataHandler.GetCharAtk(level))
        : FormatString.ToFloatPer1(DataHandler.GetSkillValue(Key, level));

    void ShowCost()
    {
        var isLast = Level >= MaxLevel;
        var cost = isLast ? 0 : DataHandler.GetCharSkillCost(Key, Level);
        btnReinforceUpgrade.Show(eGoods.Gold, isLast ? null : cost, cost <= DataHandler.Gold, isUsable: DataHandler.GetSkillUnlock(Key));
    }

    /// <summary>The lock frame burns away and leaves the card free.</summary>
    void BurnLock()
    {
        btnUnlock.SetActive(false);
        psBurn.Play();
        burning = new Sequence(this).Append(goLockFrame.Fade(0, BurnSeconds)).Call(StopBurning);
    }

    void StopBurning()
    {
        burning?.Kill();
        burning = null;
        goLockFrame.Alpha = 1;
        goLockFrame.Object.SetActive(!DataHandler.GetSkillUnlock(Key));
    }
}
