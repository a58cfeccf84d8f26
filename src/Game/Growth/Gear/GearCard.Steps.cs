namespace SpiltInk;

/// <summary>The steps of a held button.</summary>
public partial class GearCard
{
    pEquipReinData NewLevels()
    {
        var wallet = DataHandler.PlayGoods;
        return new pEquipReinData
        {
            id = Key,
            befLevel = Item.level,
            aftLevel = Item.level,
            befFailCount = Item.failCount,
            aftFailCount = Item.failCount,
            befGold = wallet.gold,
            aftGold = wallet.gold,
            befGoldUsed = wallet.goldUsed,
            aftGoldUsed = wallet.goldUsed,
            befDiaPaid = wallet.diaPaid,
            aftDiaPaid = wallet.diaPaid,
            befDiaFree = wallet.diaFree,
            aftDiaFree = wallet.diaFree,
            befDiaPaidUsed = wallet.diaPaidUsed,
            aftDiaPaidUsed = wallet.diaPaidUsed,
            befDiaFreeUsed = wallet.diaFreeUsed,
            aftDiaFreeUsed = wallet.diaFreeUsed,
        };
    }

    bool CanTry(pEquipReinData levels) =>
        levels.aftLevel < Gear.Kind.MaxLevel && levels.aftGold >= Gear.Price1(Key, levels.aftLevel);

    void Try(pEquipReinData levels)
    {
        var price = Gear.Price1(Key, levels.aftLevel);
        var isRaised = Gear.TryLevelUp(Key);
        (levels.aftLevel, levels.aftFailCount) = (Item.level, Item.failCount);
        levels.goldUsed += price;
        levels.aftGold -= price;
        levels.aftGoldUsed += price;
        requests.GoldLevels.Keep(levels);
        DataHandler.SubGold(requests.Price, price);
        Answer(btnGold, isRaised);
    }

    bool CanBuy(pEquipReinData levels) =>
        levels.aftLevel < Gear.Kind.MaxLevel && levels.aftDiaFree + levels.aftDiaPaid >= Gear.Price2(Key, levels.aftLevel) && requests.DiamondLevels.Accepts(levels);

    void Buy(pEquipReinData levels)
    {
        var price = Gear.Price2(Key, levels.aftLevel);
        var (free, paid) = Purse.Diamonds(DataHandler.PlayGoods, price);
        Gear.SetLevel(Key, ++levels.aftLevel, levels.aftFailCount = 0);
        levels.diaUsed += price;
        levels.aftDiaFree -= free;
        levels.aftDiaFreeUsed += free;
        levels.aftDiaPaid -= paid;
        levels.aftDiaPaidUsed += paid;
        requests.DiamondLevels.Keep(levels);
        DataHandler.SubDia(requests.Price, price);
        Answer(btnDiamonds, isRaised: true);
    }

    pEquipComposeData NewMerge()
    {
        var next = Gear.Play(row.nextId);
        return new pEquipComposeData
        {
            id = Key,
            befCount = Item.count,
            aftCount = Item.count,
            nextId = row.nextId,
            befNextHave = next is { have: true },
            aftNextHave = next is { have: true },
            befNextCount = next?.count ?? 0,
            aftNextCount = next?.count ?? 0,
        };
    }

    bool CanMerge(pEquipComposeData merge) =>
        merge.nextId != IdPreset.None && Item.count >= Gear.Kind.ComposePrice && requests.Merges.Accepts(merge);

    void Merge(pEquipComposeData merge)
    {
        if (!Gear.Compose(Key, merge.nextId))
        {
            return;
        }
        merge.composeCount++;
        merge.aftCount -= Gear.Kind.ComposePrice;
        merge.aftNextHave = true;
        merge.aftNextCount++;
        requests.Merges.Keep(merge);
        SfxManager.Present?.BtnReinforceSFXStart();
        btnMerge.Pop();
    }
}
