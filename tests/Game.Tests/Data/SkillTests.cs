namespace SpiltInk.Tests;

public class SkillTests : HubTest
{
    const int Power = IdPreset.Skill_Skill1Atk;
    const int Chance = IdPreset.Skill_Skill1Rate;

    public SkillTests()
    {
        DataHandler.CharAttacks = [new() { attack = 10, costValue1 = 5, costValue2 = 1 }, new() { attack = 12, costValue1 = 6, costValue2 = 2 }];
        DataHandler.Skills =
        [
            new() { id = IdPreset.Skill_CharSpd, maxLv = 9 },
            new()
            {
                id = Power, maxLv = 5, initValue = 100, incValue = 20, costValue1 = 1000, incCost1Per = 1100000,
                openSkill1 = IdPreset.Skill_CharAtk, openSkillLv1 = 2, openSkill2 = IdPreset.Skill_CharSpd, openSkillLv2 = 1,
            },
            new() { id = Chance, maxLv = 5, isProb = true },
        ];
        Index(DataHandler.SkillIds, DataHandler.Skills.Select(row => row.id));
        DataHandler.SkillPlay = new cSkillPlay([new(IdPreset.Skill_CharAtk, true, 1), new(Power, false, 1), new(Chance, false, 1)]);
    }

    [Fact]
    public void SkillOpensByTheLevelsOfOthers()
    {
        Assert.Equal(eQuestRes.Continue, DataHandler.GetSkillUnlockAvail(Power));
        Assert.False(DataHandler.LevelUpSkill(Power));
        Assert.Equal((1000000, 0), (DataHandler.GetSkillValue(Power, 5), DataHandler.GetSkillValue(Chance, 5)));

        Assert.True(DataHandler.LevelUpSkill(IdPreset.Skill_CharAtk));
        Assert.Equal(eQuestRes.Attain, DataHandler.GetSkillUnlockAvail(Power));

        DataHandler.UnlockSkill(Power, true);
        DataHandler.LevelUpSkill(Power, 5);
        Assert.Equal(eQuestRes.Done, DataHandler.GetSkillUnlockAvail(Power));
        Assert.Equal(180, DataHandler.GetSkillValue(Power, 0));
    }

    [Fact]
    public void PricesFollowTheLevelAndStopAtItsCap()
    {
        Assert.Equal(
            [1000, 1210, 1464, 1464, 1000],
            new[] { 1, 3, 5, 900, 0 }.Select(level => (int)DataHandler.GetCharSkillCost(Power, level)));
        Assert.Equal((5, 6, 99999999), (DataHandler.GetCharSkillCost(IdPreset.Skill_CharAtk, 0), DataHandler.GetCharSkillCost(IdPreset.Skill_CharAtk, 3), DataHandler.GetCharSkillCost(7, 1)));
        Assert.Equal((2, 0), (DataHandler.GetCharSkillCost2(IdPreset.Skill_CharAtk, 2), DataHandler.GetCharSkillCost2(Power, 2)));
        Assert.Equal((10, 12), (DataHandler.GetCharAtkLong(), DataHandler.GetCharAtkLong(1000)));
    }

    [Fact]
    public void AskingForTheSamePriceAgainAllocatesNothing()
    {
        DataHandler.Skills[1].costValue1 = BigInteger.Pow(10, 40);
        Assert.Equal(0, GarbageOf(() => DataHandler.GetCharSkillCost(Power, 3)));
    }
}
