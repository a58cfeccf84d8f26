namespace SpiltInk.Tests;

public class ComradeTests : HubTest
{
    const int Ann = IdPreset.Comrade + 1;
    const int Bea = IdPreset.Comrade + 2;
    const int Cia = IdPreset.Comrade + 5;

    public ComradeTests()
    {
        DataHandler.ComradeSkills =
        [
            new() { id = 1001, abilityId = eEffectType.AtkBuff, value1 = 1500000, inc1 = 100000, reuseTime = 30, decReuseTime = 0.5f, duration = 5, incDuration = 1 },
            new() { id = 2001, abilityId = eEffectType.GoldBuff, value1 = 200000, inc1 = 1000 },
        ];
        Index(DataHandler.ComradeSkillIds, DataHandler.ComradeSkills.Select(row => row.id));
        DataHandler.Comrades = [Row(Ann, 10), Row(Bea, 20), Row(Cia, 30)];
        Index(DataHandler.ComradeIds, DataHandler.Comrades.Select(row => row.id));
        DataHandler.ComradePlay = new cComradePlay([new(Ann, true, 4, 20), new(Bea, true, 1, 0), new(Cia, false, 1, 0)]);
        DataHandler.ComradeTotalLevel = 5;
    }

    [Fact]
    public void SoulStonesRaiseOneLevelAPress()
    {
        Assert.Equal((25, 5), (DataHandler.GetComradeTotalExp(Ann, 4), DataHandler.GetComradeTotalPutSoul(Ann, 4)));

        Assert.Equal((0, 4, 22), DataHandler.LevelUpComrade(Ann, 2));
        Assert.Equal((2, 5, 0), DataHandler.LevelUpComrade(Ann, 5));
        Assert.Equal(6, DataHandler.ComradeTotalLevel);

        Assert.Null(DataHandler.LevelUpComrade(Ann, 5));
        Assert.Null(DataHandler.LevelUpComrade(Cia, 5));
        Assert.False(DataHandler.LevelUpComrade(Cia, 7, 0));
        Assert.True(DataHandler.LevelUpComrade(Ann, 4, 20));
        Assert.Equal((5, 20), (DataHandler.ComradeTotalLevel, cComradePlay.Load().datas[Ann].curExp));
    }

    [Fact]
    public void FurtherCopiesOfACompanionBecomeSoulStones()
    {
        DataHandler.SoulStone = 7;

        DataHandler.AddComrade([Ann, Bea, 7, Cia, Cia]);

        Assert.Equal(67, DataHandler.SoulStone);
        Assert.Equal((true, true, 6), (DataHandler.GetComradeHave(Cia), DataHandler.bComradeNew, DataHandler.ComradeTotalLevel));
    }

    [Fact]
    public void SkillsGrowWithTheLevelUpToItsCap()
    {
        Assert.Equal((1800000, 203000), (DataHandler.GetComradeActive1(Ann, 0), DataHandler.GetComradePassive1(Ann, 0)));
        Assert.Equal((28, 9), (DataHandler.GetComradeReuseTime(Ann, 99), DataHandler.GetComradeDuration(Ann, 99)));
        Assert.Equal((1000000, 1000000, 0), (DataHandler.GetComradeActive1(Cia, 1), DataHandler.GetComradeReuseTime(Cia, 1), DataHandler.GetComradeDuration(Cia, 1)));
        Assert.Equal((1500000, eEffectType.GoldBuff), (DataHandler.GetComradeActiveNone1(Cia, 1), DataHandler.GetComradePassiveNone(Cia, 1)));
        Assert.Null(DataHandler.GetComradeActiveName(Ann, 0));
    }

    [Fact]
    public void PartyIsThePresetInUse()
    {
        DataHandler.LoadComradePresetPlay([new() { order = 1, party = [Bea, -1, -1] }, new() { order = 2, party = [Ann, Cia, -1] }]);
        DataHandler.LoadComradePresetPlaySub();
        DataHandler.PlayData.comradePresetOrder = 2;

        Assert.Equal([-1, Ann, Cia, -1, -1], Enumerable.Range(0, 5).Select(DataHandler.CurComrade));
        Assert.Equal(["ann", null, null], Enumerable.Range(1, 3).Select(DataHandler.CurComradePath));
        Assert.Equal([203000L, 1000000, 0, 0], Enumerable.Range(1, 4).Select(DataHandler.GetComradeSlotPassive1));
        Assert.Equal((5, null), (DataHandler.ComradePresetPlaySub.Length, DataHandler.ComradePresetPlaySub[2]));
    }

    static dComrade Row(int id, int souls) => new()
    {
        id = id,
        path = "ann",
        maxLv = 5,
        decomposeSoul = souls,
        activeSkill = 1001,
        passiveSkill = 2001,
        costValue1 = 10,
        incValue1 = 5,
        putSoul = 3,
        incPutSoul = 1,
    };
}
