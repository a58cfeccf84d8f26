namespace SpiltInk;

/// <summary>What the row shows.</summary>
public partial class RelicUIItem
{
    [Scene] readonly Text txtEffectName = null!;
    [Scene] readonly Text txtRelicEffect = null!;
    [Scene] readonly HoldButton btnReinforceUpgrade = null!;
    [Scene] readonly HoldButton btnReinforceUpgrade2 = null!;
    [Scene] readonly Button btnDecompose = null!;

    Seen<(int Relic, int Level)> effect;

    public override void RefreshCellView()
    {
        if (Key < 0 || row == null)
        {
            return;
        }
        var isOwned = DataHandler.GetRelicHave(Key);
        ShowOwned(isOwned);
        if (isOwned)
        {
            ShowLevel(Relic.level);
            ShowEffect();
            ShowPrices();
        }
        ShowFrame();
    }

    void ShowEffect()
    {
        if (effect.Renews((Key, Relic.level)))
        {
            var (name, now) = FormatString.EffectParts(row.abilityId, DataHandler.GetRelicEffect(Key, Relic.level));
            var (_, next) = FormatString.EffectParts(row.abilityId, DataHandler.GetRelicEffect(Key, Relic.level + 1));
            txtEffectName.Value = name;
            txtRelicEffect.Value = Relic.level < row.maxLv ? $"{now} → <color={Tints.Next}>{next}</color>" : $"{now}  <color=#FFE66F>MAX</color>";
        }
    }

    void ShowPrices()
    {
        var (constants, isLast) = (DataHandler.Const, Relic.level >= row.maxLv);
        var stones = DataHandler.GetRelicLvUpPrice3(Key, Relic.level);
        ShowCopies(Relic.count, constants.relicLevelUpPrice1);
        btnReinforceUpgrade.Show(eGoods.Relic, isLast ? null : constants.relicLevelUpPrice1, isLast || Relic.count >= constants.relicLevelUpPrice1, isUsable: true);
        btnReinforceUpgrade.ShowChance(isLast ? null : DataHandler.GetRelicLvUpRate(Key));
        btnReinforceUpgrade2.Show(eGoods.RelicStone, isLast ? null : stones, isLast || DataHandler.RelicStone >= stones, isUsable: Relic.count >= constants.relicLevelUpPrice2);
        btnReinforceUpgrade2.ShowAlso(isLast ? null : constants.relicLevelUpPrice2, Relic.count >= constants.relicLevelUpPrice2);
        btnReinforceUpgrade2.ShowChance(isLast ? null : dConst.RateMax);
        btnDecompose.Interactable = Relic.count > 0;
    }
}
