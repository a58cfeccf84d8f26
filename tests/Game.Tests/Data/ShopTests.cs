namespace SpiltInk.Tests;

public class ShopTests : HubTest
{
    readonly dShop[] rows =
    [
        new() { id = 5, shopType = eShopType.Dia, productId = "gems", _priceValue = "4.99", limitCond = eLimitCond.Daily },
        new() { id = 3, shopType = eShopType.Dia },
        new() { id = 9, shopType = eShopType.VelmoraSkin, name = "s002", priceType = eGoods.Dia, priceValue = 700 },
        new() { id = 5, shopType = eShopType.Item },
    ];

    [Fact]
    public void PurchasesCountWithinTheirLimitPeriod()
    {
        DataHandler.UpdateShop(rows, [new(5, 7), new(3, 7)], [new(5, 2)]);
        DataHandler.UpdateShop(rows, null, null);

        Assert.Equal((7, 2), (DataHandler.GetShopTotalCount(5), DataHandler.GetShopBuyCount(5)));
        Assert.Equal((7, 7), (DataHandler.GetShopTotalCount(3), DataHandler.GetShopBuyCount(3)));
        Assert.Equal((0, null), (DataHandler.GetShopPlay(9)!.buyCount, DataHandler.GetShopPlayLimit(9)));

        DataHandler.UpdateShopPlay(new(5, 8), new(5, 3));
        Assert.Equal((8, 3), (DataHandler.GetShopTotalCount(5), DataHandler.GetShopBuyCount(5)));
        DataHandler.UpdateShop(rows, [], []);
        Assert.Equal((0, 0), (DataHandler.GetShopTotalCount(3), DataHandler.GetShopBuyCount(5)));
    }

    [Fact]
    public void TabsKeepTheOrderOfTheTable()
    {
        DataHandler.UpdateShop(rows, null, null);

        Assert.Equal([5, 3], DataHandler.GetShopKeys(eShopType.Dia)!);
        Assert.Equal((3, -1, -1), (DataHandler.GetShopKey(eShopType.Dia, 1), DataHandler.GetShopKey(eShopType.Dia, 2), DataHandler.GetShopKey(eShopType.Item, 0)));
        Assert.Equal((9, 700, 0), (DataHandler.GetSkinShopId("s002"), DataHandler.GetSkinPriceValue("s002"), DataHandler.GetSkinShopId("s003")));
        Assert.Equal(("＄ 4.99", "＄ 99.99"), (DataHandler.GetShopPriceCash(5), DataHandler.GetShopPriceCash(4)));
    }

    [Fact]
    public void PassKeepsItsRecordWhenOffersAreFetchedAgain()
    {
        DataHandler.UpdatePass([new() { id = 1 }, new() { id = 2 }], [new(1) { isPaidPass = true }]);
        DataHandler.UpdatePass([new() { id = 1, name = "new" }], null);
        DataHandler.UpdatePassPlay(new(3));

        Assert.Equal(("new", true, false), (DataHandler.GetPass(1)!.name, DataHandler.GetPassPlay(1)!.isPaidPass, DataHandler.GetPassPlay(2)!.isPaidPass));
        Assert.Null(DataHandler.GetPassPlay(3));
        Assert.Equal(0, DataHandler.GetPassCondValue(eCondition.PvpWin, false));
    }

    [Fact]
    public void WornSkinMustBeOwned()
    {
        DataHandler.Skins = [new() { id = IdPreset.Skin + 1, path = "s001" }, new() { id = IdPreset.Skin + 2, path = "s002" }];
        Index(DataHandler.SkinIds, DataHandler.Skins.Select(row => row.id));
        DataHandler.SkinPlay = new cSkinPlay([new(IdPreset.Skin + 2)]);

        Assert.True(DataHandler.ChangeSkin(IdPreset.Skin + 2));
        Assert.False(DataHandler.ChangeSkin(IdPreset.Skin + 1));
        Assert.Equal("s002", DataHandler.CurSkinPath());
        Assert.True(DataHandler.ChangeSkin(IdPreset.None));
        Assert.Null(DataHandler.CurSkinPath());
    }

    [Fact]
    public void GachaRatesTellWhichGradesShareTheirStars()
    {
        dGachaRateEquipLevel weapon = new() { rateTypeGrades = [1, 1, 2, 2, 0, 0] };
        dGachaRateEquipLevel costume = new() { rateTypeGrades = [1, 0, 1], rateTypeB = fRangeGrade.All };
        DataHandler.LoadGachaRates(new() { weaponRateLevels = [weapon], costumeRateLevels = [costume] });

        Assert.Equal((fRangeGrade.Normal | fRangeGrade.Rare, fRangeGrade.Epic | fRangeGrade.Unique), (weapon.rateTypeA, weapon.rateTypeB));
        Assert.Equal((fRangeGrade.Normal | fRangeGrade.Epic, fRangeGrade.None), (costume.rateTypeA, costume.rateTypeB));
    }
}
