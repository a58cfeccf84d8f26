namespace SpiltInk.Tests;

/// <summary>Relics, muscles, awakening and ranks: what feeds the buff manager besides the gear.</summary>
public class GrowthTests : HubTest
{
    const int Relic = IdPreset.Relic + 1;
    const int Muscle = IdPreset.Muscle + 1;

    public GrowthTests()
    {
        BuffManager.Instance.Init();
        DataHandler.Relics = [new() { id = Relic, group = 2, maxLv = 5, abilityId = eEffectType.AtkBuff, initValue = 1100000, incValue = 10000 }];
        DataHandler.RelicIds[Relic] = 0;
        DataHandler.RelicPlay = new cRelicPlay([new(Relic, false, 0, 1)]);
        DataHandler.Muscles = [new() { id = Muscle, maxLv = 5, abilityId = eEffectType.AtkBuff, initValue = 1000000, incValue = 100000, costValue = 100, costInc = 10 }];
        DataHandler.MuscleIds[Muscle] = 0;
        DataHandler.MusclePlay = new cMusclePlay();
        DataHandler.Peerages =
        [
            new() { id = 202001, minExp = 0, abilityId = eEffectType.BaseAtk, value = 10 },
            new() { id = 202002, minExp = 100, abilityId = eEffectType.CriticalRate, value = 5 },
            new() { id = 202003, minExp = 250, abilityId = eEffectType.BaseAtk, value = 20 },
        ];
        Index(DataHandler.PeerageIds, DataHandler.Peerages.Select(row => row.id));
    }

    [Fact]
    public void RelicPaysEachTryWithItsCopies()
    {
        DataHandler.AddRelic([Relic, Relic, Relic, 7]);
        Assert.Equal((2, true), (DataHandler.GetRelicCount(Relic), DataHandler.bRelicNew));
        Assert.Equal(1100000, BuffManager.Instance.GetRelicBuffValue(eEffectType.AtkBuff));

        DataHandler.Const.relicRateBase = 500000;
        Draw(500000);
        Assert.False(DataHandler.LevelUpRelic1(Relic));
        Assert.Equal((1, 510000), (DataHandler.GetRelicCount(Relic), DataHandler.GetRelicLvUpRate(Relic)));
        Assert.True(DataHandler.LevelUpRelic1(Relic));
        Assert.Equal((0, 2), (DataHandler.GetRelicCount(Relic), DataHandler.GetRelicLevelSum()));
        Assert.Equal(1110000, BuffManager.Instance.GetRelicBuffValue(eEffectType.AtkBuff));

        Assert.False(DataHandler.DecomposeRelic(Relic, 1));
        Assert.True(DataHandler.LevelUpRelic(Relic, 1, 0, 9));
        Assert.True(DataHandler.DecomposeRelic(Relic, 4));
        Assert.Equal((4, 1140000), (DataHandler.GetRelicCount(Relic), DataHandler.GetRelicEffect(Relic, 9)));
    }

    [Fact]
    public void MusclesCountFromTheirGateOn()
    {
        DataHandler.MusclePlay.datas[Muscle] = new cMusclePlaySub(Muscle, 9);
        (DataHandler.Const.muscleOpenArea, DataHandler.Const.muscleOpenStage) = (1, 2);

        DataHandler.SetOpenMuscleReinforceBuff();
        Assert.Equal((5, 0), (DataHandler.GetAllMuscleLevel(), BuffManager.Instance.CalcAllAtk(0)));
        Assert.Equal(10, BuffManager.Instance.CalcAllAtk(10));

        DataHandler.PlayData.clearStage = 1;
        DataHandler.SetOpenMuscleReinforceBuff();
        Assert.Equal(14, BuffManager.Instance.CalcAllAtk(10));

        Assert.True(DataHandler.LevelUpMuscle(Muscle));
        DataHandler.LevelUpMuscle(Muscle, 3);
        Assert.Equal((12, 120), (BuffManager.Instance.CalcAllAtk(10), DataHandler.GetMuscleCost(Muscle, 0)));
    }

    [Fact]
    public void RankGivesTheEffectsOfAllRanksBelowIt()
    {
        DataHandler.SetPeerage(202003, 260);
        Assert.Equal((30, 5), (BuffManager.Instance.GetPeerageBuffValue(eEffectType.BaseAtk), BuffManager.Instance.GetPeerageBuffValue(eEffectType.CriticalRate)));
        Assert.Equal((-1, -1, 3), (DataHandler.GetCurPeerageExp(), DataHandler.GetUpPeerageExp(), DataHandler.GetPeerageLevel(202003)));

        DataHandler.SetPeerage(202002, 160);
        Assert.Equal((60, 90, 150), (DataHandler.GetCurPeerageExp(), DataHandler.GetUpPeerageExp(), DataHandler.GetNextPeerageExp(202002)));
        Assert.Null(DataHandler.GetNextPeerage(202003));
        Assert.Equal((1, -1), (DataHandler.GetPeerageLevel(7), DataHandler.GetNextPeerageExp(7)));
    }

    [Fact]
    public void UnreachedAwakeningIsNeutral()
    {
        DataHandler.Awakens = [new() { id = IdPreset.Awaken_Awaken1, abilityValue = 2000000, muscleValue = 1 }, new() { id = IdPreset.Awaken_Awaken2, abilityValue = 4000000 }];
        Index(DataHandler.AwakenIds, DataHandler.Awakens.Select(row => row.id));

        Assert.Equal([1000000, 2000000, 4000000], Enumerable.Range(IdPreset.Awaken, 3).Select(DataHandler.GetAwankenAbilityValue));
        Assert.Equal((9999, 99, 1, 2), (DataHandler.GetAwankenWantMuscleValue(7), DataHandler.GetAwankenOpenArea(7), DataHandler.GetAwakenIndex(7), DataHandler.GetAwakenIndex(IdPreset.Awaken_Awaken2)));
        Assert.Null(DataHandler.GetNextAwaken(IdPreset.Awaken_Awaken2));
    }
}
