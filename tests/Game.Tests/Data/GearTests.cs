namespace SpiltInk.Tests;

/// <summary>Weapons and costumes share one core, so most cases ask the weapons.</summary>
public class GearTests : HubTest
{
    const int First = IdPreset.Weapon + 1;
    const int Second = IdPreset.Weapon + 2;
    const int Third = IdPreset.Weapon + 3;
    const int Robe = IdPreset.Costume + 1;
    const int Gown = IdPreset.Costume + 2;

    public GearTests()
    {
        DataHandler.Weapons =
        [
            new dWeapon { id = First, path = "w1", grade = 1, star = 1, attack = 1100000, attackInc = 100000, costValue1 = 1000, costInc1 = 100 },
            new dWeapon { id = Second, path = "w2", grade = 1, star = 2, attack = 1200000 },
            new dWeapon { id = Third, path = "w3", grade = 1, star = 2, attack = 1300000 },
        ];
        Index(DataHandler.WeaponIds, DataHandler.Weapons.Select(row => row.id));
        DataHandler.WeaponPlay = new cWeaponPlay(
            [new(First, true, 0, 1), new(Second, false, 0, 1), new(Third, false, 0, 1)]);

        DataHandler.Costumes =
        [
            new dCostume { id = Robe, attack = 1100000, bonusGold = 1000 },
            new dCostume { id = Gown, attack = 1200000, attackInc = 10000, bonusGold = 2000, bonusGoldInc = 500 },
        ];
        Index(DataHandler.CostumeIds, DataHandler.Costumes.Select(row => row.id));
        DataHandler.CostumePlay = new cCostumePlay([new(Robe, true, 0, 1), new(Gown, true, 0, 3)]);
    }

    [Fact]
    public void FailuresRaiseTheChanceUntilATrySucceeds()
    {
        DataHandler.GetWeaponPlay(First)!.level = 50;
        Draw(515000);

        Assert.False(DataHandler.LevelUpWeapon1(First));
        Assert.Equal(520000, DataHandler.GetWeaponLvUpRate(First));
        Assert.True(DataHandler.LevelUpWeapon1(First));
        Assert.Equal((51, 500000), (DataHandler.GetWeaponLevel(First), DataHandler.GetWeaponLvUpRate(First)));
        Assert.False(DataHandler.LevelUpWeapon1(0));
        Assert.Equal((51, 0), (cWeaponPlay.Load().datas[First].level, cWeaponPlay.Load().datas[First].failCount));
    }

    [Theory]
    [InlineData(5, false, 0, 0, 0, 0)]
    [InlineData(7, true, 4, 2, 5, 1)]
    [InlineData(11, true, 0, 6, 1, 1)]
    [InlineData(4, true, 4, 4, 4, 0)]
    public void ComposingKeepsTheCountOfPossibleCompositions(int spare, bool nextHave, int nextSpare, int left, int nextLeft, int possible)
    {
        Compose(spare, nextHave, nextSpare);

        Assert.Equal(spare >= 5, DataHandler.ComposeWeapon(First, Second));
        Assert.Equal(
            (left, nextLeft, possible),
            (DataHandler.GetWeaponCount(First), DataHandler.GetWeaponCount(Second), DataHandler.iWeaponComposeAvail));
        Assert.Equal(nextHave || spare >= 5, DataHandler.GetWeaponHave(Second));

        DataHandler.GearOf(IdPreset.Weapon).Uncompose(First, Second, spare >= 5 ? 1 : 0);
        Assert.Equal((spare, nextSpare), (DataHandler.GetWeaponCount(First), DataHandler.GetWeaponCount(Second)));
        Assert.Equal((spare / 5) + (nextSpare / 5), DataHandler.iWeaponComposeAvail);
        Assert.Equal((nextHave, nextHave ? Second : First), (DataHandler.GetWeaponHave(Second), DataHandler.GetBestWeaponID()));
    }

    [Fact]
    public void ServerComposesEverything()
    {
        Compose(12, true, 4);

        DataHandler.ComposeWeaponAll(
            [new() { id = Third, have = true, count = 5 }, new() { id = First, have = true, count = 2 }, new() { id = 7, have = true }]);

        Assert.Equal((2, 4, 5), (DataHandler.GetWeaponCount(First), DataHandler.GetWeaponCount(Second), DataHandler.GetWeaponCount(Third)));
        Assert.Equal((1, Third), (DataHandler.iWeaponComposeAvail, DataHandler.GetBestWeaponID()));
    }

    [Fact]
    public void FurtherCopiesOfAGainedItemAreSpare()
    {
        DataHandler.AddWeapon([Second, Second, 7, First]);

        Assert.True(DataHandler.GetWeaponHave(Second));
        Assert.Equal((1, 1), (DataHandler.GetWeaponCount(First), DataHandler.GetWeaponCount(Second)));
        Assert.Equal((Second, true), (DataHandler.GetBestWeaponID(), DataHandler.bWeaponNew));

        DataHandler.AddWeapon([Third]);
        Assert.Equal(Third, DataHandler.GetBestWeaponID());
        DataHandler.bWeaponNew = false;
        DataHandler.AddWeapon([Second]);
        Assert.Equal((Third, false), (DataHandler.GetBestWeaponID(), DataHandler.bWeaponNew));
    }

    [Fact]
    public void WornItemGivesTheStatsAndTheLookFollowsIt()
    {
        var buffs = BuffManager.Instance;

        Assert.True(DataHandler.ChangeCostume(Gown));
        Assert.Equal((Gown, Gown), (DataHandler.CurCostume(), DataHandler.CurCostumeView()));
        Assert.Equal((1220000, 3000), (buffs.iCostumeAtk, buffs.iCostumeGold));

        Assert.True(DataHandler.ChangeCostumeView(Robe));
        Assert.True(DataHandler.LevelUpCostume(Gown, 4, 0));
        Assert.True(DataHandler.LevelUpCostume(Robe, 9, 0));
        Assert.Equal((1230000, 3500), (buffs.iCostumeAtk, buffs.iCostumeGold));

        Assert.True(DataHandler.ChangeCostume(IdPreset.None));
        Assert.Equal((IdPreset.None, Robe), (DataHandler.CurCostume(), DataHandler.CurCostumeView()));
        Assert.Equal((1230000, 3500), (buffs.iCostumeAtk, buffs.iCostumeGold));

        Assert.False(DataHandler.ChangeWeapon(Second));
        Assert.False(DataHandler.ChangeWeaponView(Second));
        Assert.Equal((First, First), (DataHandler.CurWeapon(), DataHandler.CurWeaponView()));
    }

    [Fact]
    public void UnknownItemsAnswerWithFixedValues()
    {
        Assert.Equal((1000000, 1000000), (DataHandler.GetWeaponAtk(7, 3), DataHandler.GetCostumeGoldRate(7, 3)));
        Assert.Equal((999999999999, 99999), (DataHandler.GetWeaponLvUpPrice1(7, 0), DataHandler.GetWeaponLvUpPrice2(7, 0)));
        Assert.Equal((1, 0, 0), (DataHandler.GetWeaponGrade(7), DataHandler.GetWeaponLevel(7), DataHandler.GetWeaponLvUpRate(7)));
        Assert.Equal(1100000, DataHandler.BestWeaponAtk());
        Assert.Equal(1200, DataHandler.GetWeaponLvUpPrice1(First, 3));
    }

    static void Compose(int spare, bool nextHave, int nextSpare)
    {
        DataHandler.GetWeaponPlay(First)!.count = spare;
        DataHandler.GetWeaponPlay(Second)!.have = nextHave;
        DataHandler.GetWeaponPlay(Second)!.count = nextSpare;
        DataHandler.iWeaponComposeAvail = (spare / 5) + (nextSpare / 5);
    }
}
