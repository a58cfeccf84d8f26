/*
 * Checks how the server's tables are read from JSON and written back. Many numbers have a twin, a
 * text field whose name begins with an underscore, and the tests fix which of the two counts and
 * what happens when the text is empty, too large or no number. They read short JSON texts into a
 * record and compare its fields, or write a record and look at its keys through the Keys helper.
 * The last test sends the built-in tables through the whole way and back.
 */
using System.Numerics;
using System.Text.Json;
using XemDataFormat;

namespace Records.Tests;

public class TableTests
{
    [Fact]
    public void ConstantsKeepTheirDefaultsWhereTheServerSaysNothing()
    {
        var constants = RecordJson.Read<dConst>("""{"maxArea":30}""")!;

        // Just maxArea was in the text; the rest keep what the constructor of dConst gives them.
        Assert.Equal((30, 10, 20, 0f, false), (constants.maxArea, constants.maxStage, constants.weaponMaxLv, constants.battleTimeBoss, constants.isOpenPvp));
        Assert.Equal([0, 202015, 202021], constants.partyOpenPeerages);
        // Counts the keys that are written, so a constant that is added or removed must change
        // this number.
        Assert.Equal(126, Keys(constants).Length);
    }

    /// <summary>
    /// Text that is no number, or is one above the largest long, gives a reward of 0 but a price of
    /// -1, which takes the row off sale. Empty text is 0 for both, so that row is for sale at no
    /// price. Spaces around a number are ignored.
    /// </summary>
    [Theory]
    [InlineData("abc", 0, -1)]
    [InlineData("9223372036854775808", 0, -1)]
    [InlineData("", 0, 0)]
    [InlineData("-5", -5, -5)]
    [InlineData(" 42 ", 42, 42)]
    public void RewardsAndPricesNeverFailARead(string text, long reward, long price)
    {
        var shop = RecordJson.Read<dShop>($$"""{"_priceValue":"{{text}}","rewards":[{"_rewardValue":"{{text}}"}]}""")!;

        // The text itself is kept as it came, even where no number could be made of it.
        Assert.Equal((reward, text), (shop.rewards[0].rewardValue, shop.rewards[0]._rewardValue));
        Assert.Equal((price, text), (shop.priceValue, shop._priceValue));
        Assert.Equal(price >= 0, shop.IsForSale);
    }

    [Fact]
    public void GoldPriceMayOutgrowSixtyFourBits()
    {
        // For gold the same kind of oversized text is a valid price: Price holds it as a
        // BigInteger, and the row stays for sale.
        var shop = RecordJson.Read<dShop>($$"""{"priceType":{{(int)eGoods.Gold}},"_priceValue":"100000000000000000000"}""")!;
        Assert.Equal((BigInteger.Pow(10, 20), true), (shop.Price, shop.IsForSale));
        Assert.Equal(shop.Price, RecordJson.Read<dShop>(RecordJson.Write(shop))!.Price);
    }

    /// <summary>
    /// The text sets value, and iValue follows if it fits. Otherwise iValue keeps the plain 7 from
    /// the JSON, and the largest long already counts as not fitting. Empty text sets both to 0.
    /// </summary>
    [Theory]
    [InlineData("123", "123", 123)]
    [InlineData("99999999999999999999", "99999999999999999999", 7)]
    [InlineData("9223372036854775807", "9223372036854775807", 7)]
    [InlineData("", "0", 0)]
    public void DropBeyondSixtyFourBitsKeepsItsPlainAmount(string text, string value, long plain)
    {
        var drop = RecordJson.Read<dStageReward>($$"""{"iValue":7,"_value":"{{text}}"}""")!;

        Assert.Equal((BigInteger.Parse(value), plain), (drop.value, drop.iValue));
    }

    [Fact]
    public void TwinBeatsThePlainNumber()
    {
        // Plain numbers without their twin are ignored: attack falls to 0 and costValue2 to 100,
        // not 55 and 7. The twin of bonusGoldInc is named _goldInc, so _bonusGoldInc has no
        // effect.
        var bare = RecordJson.Read<dCostume>("""{"attack":55,"costValue2":7,"costInc2":7,"_bonusGoldInc":"3"}""")!;
        var full = RecordJson.Read<dCostume>("""{"attack":55,"_attack":"66","_costValue2":"7","costInc2":1,"_costInc2":"8","_goldInc":"3"}""")!;

        Assert.Equal((0, 100, 0, 0), (bare.attack, bare.costValue2, bare.costInc2, bare.bonusGoldInc));
        Assert.Equal((66, 7, 8, 3), (full.attack, full.costValue2, full.costInc2, full.bonusGoldInc));
    }

    /// <summary>
    /// Unlike a reward in the shop, a number that does not fit here stops the read: 3000000000 is
    /// above the int limit of 2147483647. A twin is reported by the record that holds it, a plain
    /// number by the outermost record with the path to it.
    /// </summary>
    [Theory]
    [InlineData("""{"diffs":[{"_rewardValue":"3000000000"}]}""", "dRelicDgDiff", "_rewardValue")]
    [InlineData("""{"timeOut":1e99}""", "dSystemData", "sysDgRelic.timeOut")]
    public void ValueTooLargeForItsFieldFailsTheRead(string dungeon, string record, string field)
    {
        var error = Assert.Throws<RecordFormatException>(() => RecordJson.Read<dSystemData>($$"""{"sysDgRelic":{{dungeon}}}"""));

        Assert.Equal((record, field), (error.Record, error.Field));
    }

    [Fact]
    public void EmptyEndLeavesAThemeDungeonsAndClosesAnEvent()
    {
        var theme = RecordJson.Read<dThemeDg>("""{"_startAt":"2024-05-01 10:00:00","_endAt":""}""")!;
        var entry = RecordJson.Read<dEvent>("""{"_startAt":"2024-05-01 10:00:00","_endAt":"","repeat":127}""")!;

        // An empty end becomes DateTime.MinValue here instead of failing the read.
        Assert.Equal((new DateTime(2024, 5, 1, 10, 0, 0), DateTime.MinValue), (theme.startAt, theme.endAt));
        // The day lies after the start, so it is the empty end that keeps the event closed.
        Assert.False(EventRules.IsOpen(entry, new DateTime(2024, 5, 2)));
    }

    /// <summary>
    /// The text lists the keys in the order they are written, parted by single spaces. A new field
    /// has to be added at its exact place.
    /// </summary>
    public static TheoryData<object, string> KeyOrders => new()
    {
        { new dCostume(), "id nextId name path grade star attack _attack attackInc _attackInc bonusGold _bonusGold bonusGoldInc _goldInc costType1 _costValue1 _costInc1 costType2 costValue2 _costValue2 costInc2 _costInc2" },
        { new dProteinDg(), "name joinMax joinFree joinIncTicket openArea openPeerage bgId limitPunch timeOut addDamageMin addDamageMax addDamagePerSecMax diffs" },
        { new dPvpMatch(), "battleResult vsUserId playerName tier point _battlePower rank weaponView costumeView winCount drawCount loseCount strength" },
        { new dRank(), "rank weaponView costumeView playerName _battlePower peerage tier point winCount drawCount loseCount" },
        { new dGachaRateEquipLevel(), "rateGrades rateTypeGrades rateStarsA rateStarsB" },
        { new dShopPop(), "shopId condType _condValue duration" },
    };

    [Theory]
    [MemberData(nameof(KeyOrders))]
    public void KeysStandInTheirOrder(object record, string keys) => Assert.Equal(keys.Split(' '), Keys(record));

    [Fact]
    public void BuiltInTablesSurviveTheirJson()
    {
        // sysCartoon is left out on purpose of the check below: a table that is not set must come
        // back as null, not as an empty one.
        var system = new dSystemData
        {
            constValues = new dConst(),
            sysBg = dBackground.LocalDatas(),
            sysMonster = dMonster.LocalDatas(),
            sysArea = dArea.LocalDatas(),
            sysStage = dStage.LocalDatas(),
            sysGachaGearCount = dLevelCount.LocalDatas(),
            sysGachaComradeCount = dLevelComradeGachaCount.LocalDatas(),
            sysWeapon = dWeapon.LocalDatas(),
            sysCostume = dCostume.LocalDatas(),
            sysComrade = dComrade.LocalDatas(),
            sysComradeSkill = dComradeSkill.LocalDatas(),
            sysRelic = dRelic.LocalDatas(),
            sysCharacter = dCharAttack.LocalDatas(),
            sysSkill = dSkill.LocalDatas(),
            sysMuscle = dMuscle.LocalDatas(),
            sysAwake = dAwaken.LocalDatas(),
            sysSkin = dSkin.LocalDatas(),
            sysDgPisa = dTower.LocalData(),
            sysDgGold = dGoldDg.LocalData(),
            sysDgDia = dDiaDg.LocalData(),
            sysDgGear = dEquipDg.LocalData(),
            sysDgSoulStone = dSoulDg.LocalData(),
            sysDgProtein = dProteinDg.LocalData(),
            sysDgRelic = dRelicDg.LocalData(),
            sysAttend = dAttend.LocalDatas(),
            sysPeerage = dPeerage.LocalDatas(),
            sysQuestDaily = dQuest.LocalDatas(),
            sysShop = dShop.LocalDatas(),
        };

        var text = RecordJson.WriteText(system);
        var back = RecordJson.Read<dSystemData>(text)!;

        // Comparing the texts covers the written fields without needing equality on the records.
        // It would not notice a value already lost in the first writing, so the checks after it
        // look at single values.
        Assert.Equal(text, RecordJson.WriteText(back));
        Assert.Null(back.sysCartoon);
        Assert.Equal([40, 48, 57], back.sysStage!.Take(3).Select(stage => (int)stage.hpNormal));
        // Index 19 is the twentieth stage, so with ten stages to an area it is 2-10.
        Assert.Equal((2, 10, 2), (back.sysStage![19].area, back.sysStage[19].stage, back.sysStage[19].rewardsBoss.Length));
        // Normal monsters have odd numbers and bosses even ones, in all stages.
        Assert.All(back.sysStage, stage => Assert.Equal((1, 0), (stage.monsterNormal % 2, stage.monsterBoss % 2)));
        // A third is rounded up, so the three rates add up to 1000002, not to a million.
        Assert.Equal([333334, 333334, 333334], back.sysArea![2].rates);
        Assert.Equal(("area013", "pisa1"), (back.sysBg![12].path, back.sysBg[13].path));
        Assert.Equal([(int)eGoods.Dia, (int)eGoods.Gold], back.sysShop![11].rewards.Select(reward => reward.rewardType));
        Assert.Equal((4400, 400, 400000), (back.sysShop[11].priceValue, back.sysShop[11].rewards[0].rewardValue, back.sysShop[11].rewards[1].rewardValue));
    }

    /// <summary>
    /// Gives the names of the outermost object in the order of the text, which EnumerateObject
    /// keeps; nested records are not entered.
    /// </summary>
    internal static string[] Keys(object record) =>
        [.. JsonDocument.Parse(RecordJson.WriteText(record)).RootElement.EnumerateObject().Select(property => property.Name)];
}
