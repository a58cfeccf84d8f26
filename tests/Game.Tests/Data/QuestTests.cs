using static XemDataFormat.eCondition;

namespace SpiltInk.Tests;

public sealed class QuestTests : HubTest
{
    const int Daily = 410001;
    const int Weekly = 420001;
    const int Achievement = 430001;

    [Fact]
    public void What_the_game_counts_itself_is_counted_for_every_period_and_the_rest_only_moves_quests()
    {
        Load(missions: [Quest(1, CharReinSucc, 9)]);
        DataHandler.AddPlayRecord(MonsterKill, 3);
        DataHandler.AddPlayRecord(MonsterKill, 0);
        DataHandler.AddPlayRecord(CharReinSucc, 2);

        Assert.Equal([3, 3, 3], Kinds.Select(kind => DataHandler.GetQuestCondCur(kind, MonsterKill)));
        Assert.Equal([0, 0, 0], Kinds.Select(kind => DataHandler.GetQuestCondCur(kind, CharReinSucc)));
        Assert.Equal(2, DataHandler.GetMissionCondCur(CharReinSucc));
    }

    [Fact]
    public void A_boss_try_counts_as_an_epic_try_too()
    {
        Load(dailys: [Quest(Daily, EpicTry, 2)], missions: [Quest(1, EpicTry, 2)]);
        DataHandler.AddPlayRecord(EpicTry, 1);
        Assert.Equal(eQuestRes.Continue, DataHandler.GetQuestCond(eQuestType.Daily, Daily));
        DataHandler.AddPlayRecord(BossTry, 1);
        Assert.Equal(eQuestRes.Attain, DataHandler.GetQuestCond(eQuestType.Daily, Daily));
        Assert.Equal(eQuestRes.Attain, DataHandler.GetQuestCond(eQuestType.Mission, 1));
        Assert.Equal(eQuestRes.Attain, cQuestPlay.Load().datas[Daily].cond);
    }

    /// <summary>The answer to held levels brings the count that the try before it was short of.</summary>
    [Fact]
    public void A_goal_that_the_server_counts_to_is_reached_with_its_answer()
    {
        Load(dailys: [Quest(Daily, WeaponReinTry, 10)]);
        DataHandler.AddPlayRecord(WeaponReinFail, 1);
        DataHandler.ReloadPlayRecord(new cPlayRecordDaily { reinWeapon = 8 }, null, null);
        Assert.Equal(eQuestRes.Continue, DataHandler.GetQuestCond(eQuestType.Daily, Daily));
        DataHandler.ReloadPlayRecord(new cPlayRecordDaily { reinWeapon = 9 }, null, null);
        Assert.Equal(eQuestRes.Attain, DataHandler.GetQuestCond(eQuestType.Daily, Daily));
    }

    /// <summary>Each dungeon has its own try, clear and fail conditions, and together they have three more.</summary>
    [Fact]
    public void Runs_are_read_from_the_dungeon_and_the_period_that_the_quest_names()
    {
        var plays = Dungeons();
        for (var i = 0; i < plays.Length; i++)
        {
            var hundred = (i + 1) * 100;
            (plays[i].dailyTry, plays[i].dailyClear, plays[i].dailyFail) = (hundred + 1, hundred + 2, hundred + 3);
            (plays[i].weeklyTry, plays[i].weeklyClear, plays[i].weeklyFail) = (hundred + 4, hundred + 5, hundred + 6);
            (plays[i].tryCount, plays[i].clearCount, plays[i].failCount) = (hundred + 7, hundred + 8, hundred + 9);
        }

        eCondition[] firsts = [DgTowerTry, DgGoldTry, DgDiaTry, DgEquipTry, DgSoulTry, DgProteinTry, DgRelicTry];
        for (var i = 0; i < firsts.Length; i++)
        {
            var counts = Enumerable.Range(0, 9).Select(n => DataHandler.GetQuestCondCur(Kinds[n / 3], firsts[i] + n % 3));
            Assert.Equal(Enumerable.Range((i + 1) * 100 + 1, 9), counts);
        }

        Assert.Equal(2800 + 7 * 6, DataHandler.GetWeeklyQuestCondCur(DgFail));
    }

    [Theory]
    [InlineData(1, 10, 100)]
    [InlineData(2, 20, 150)]
    [InlineData(3, 35, 200)]
    [InlineData(4, 55, 250)]
    public void Achievements_ask_and_pay_more_with_every_level(int level, int target, int reward)
    {
        Load(achieves: [Quest(Achievement, MonsterKill, 10)]);
        DataHandler.SetPlayQuest(eQuestType.Achieve, Achievement, eQuestRes.Continue, level, 0);
        Assert.Equal(target, DataHandler.GetQuestCondValue(eQuestType.Achieve, Achievement));
        Assert.Equal(reward, DataHandler.GetQuestRewardCur(eQuestType.Achieve, Achievement));
    }

    [Fact]
    public void A_taken_reward_leads_an_achievement_to_its_next_level_and_others_to_their_end()
    {
        Load(dailys: [Quest(Daily, MonsterKill, 1)], achieves: [Quest(Achievement, MonsterKill, 10)]);
        Assert.False(DataHandler.ReceiveQuestReward(eQuestType.Achieve, Achievement));
        DataHandler.AddPlayRecord(MonsterKill, 25);

        Assert.Equal([(2, eQuestRes.Attain), (3, eQuestRes.Continue), (3, eQuestRes.Continue)], Enumerable.Range(0, 3).Select(_ => Take(eQuestType.Achieve, Achievement)));
        DataHandler.AddPlayRecord(MonsterKill, 99);
        Assert.Equal([(4, eQuestRes.Attain), (4, eQuestRes.Done), (4, eQuestRes.Done)], Enumerable.Range(0, 3).Select(_ => Take(eQuestType.Achieve, Achievement)));
        Assert.Equal((1, eQuestRes.Done), Take(eQuestType.Daily, Daily));
    }

    [Fact]
    public void A_quest_may_ask_for_all_quests_of_its_list()
    {
        Load(dailys: [Quest(Daily, QuestComplete, 99), Quest(Daily + 1, PlayTime, 1), Quest(Daily + 2, PlayTime, 1)]);
        Assert.Equal(3, DataHandler.GetQuestCondValue(eQuestType.Daily, Daily));
        DataHandler.AddPlayRecord(PlayTime, 1);
        Take(eQuestType.Daily, Daily + 1);
        Assert.Equal(1, DataHandler.GetDailyQuestCondCur(QuestComplete));
    }

    [Fact]
    public void The_mission_line_goes_on_mission_by_mission()
    {
        Load(missions: [Quest(1, StageClear, 105), Quest(2, DgTowerTry, 2)]);
        (DataHandler.PlayData.clearArea, DataHandler.PlayData.clearStage) = (1, 4);
        Assert.Equal(eQuestRes.Continue, DataHandler.GetQuestCond(eQuestType.Mission, 1));
        DataHandler.PlayData.clearStage = 5;
        Assert.Equal(eQuestRes.Attain, DataHandler.GetQuestCond(eQuestType.Mission, 1));

        Assert.True(DataHandler.ReceiveQuestReward(eQuestType.Mission, 1));
        DataHandler.SetPlayRecordMissionOnly(DgTowerFail, 9);
        DataHandler.SetPlayRecordMissionOnly(DgTowerTry, 1);
        DataHandler.AddPlayRecord(DgTowerTry, 1);
        Assert.Equal(eQuestRes.Attain, DataHandler.GetQuestCond(eQuestType.Mission, 2));

        DataHandler.ReceiveQuestReward(eQuestType.Mission, 2);
        DataHandler.AddPlayRecord(DgTowerTry, 1);
        Assert.Equal(eQuestRes.Done, DataHandler.GetQuestCond(eQuestType.Mission, 2));
        Assert.Equal((2, 0), (cPlayRecordTotal.Load().missionLv, cPlayRecordTotal.Load().missionValue));
    }

    [Fact]
    public void The_servers_records_never_take_back_what_the_game_counts_itself()
    {
        DataHandler.PlayRecordTotal = new cPlayRecordTotal
        {
            showAds = 5,
            playTime = 6,
            killMonster = 7,
            failWeapon = 8,
            failCostume = 9,
            failRelic = 10,
            tryEpic = 11,
            tryBoss = 3,
            stageGold = 1000,
            missionLv = 4,
            missionValue = 12,
            reinRelic = 99,
        };
        DataHandler.ReloadPlayRecord(null, null, new cPlayRecordTotal { tryEpic = 2, tryBoss = 13, stageGold = 900, missionLv = 4, reinRelic = 1 });

        var total = DataHandler.PlayRecordTotal;
        Assert.Equal((5, 6, 7), (total.showAds, total.playTime, total.killMonster));
        Assert.Equal((8, 9, 10), (total.failWeapon, total.failCostume, total.failRelic));
        Assert.Equal((11, 13, 1000), (total.tryEpic, total.tryBoss, total.stageGold));
        Assert.Equal((4, 12, 1), (total.missionLv, total.missionValue, total.reinRelic));
        Assert.Equal(Noon, cPlayRecordTotal.Load().lastTime);

        DataHandler.ReloadPlayRecord(null, null, new cPlayRecordTotal { missionLv = 3, missionValue = 1 });
        Assert.Equal((4, 12), (DataHandler.PlayRecordTotal.missionLv, DataHandler.PlayRecordTotal.missionValue));
        DataHandler.ReloadPlayRecord(null, null, new cPlayRecordTotal { missionLv = 5, missionValue = 1 });
        Assert.Equal((5, 1), (DataHandler.PlayRecordTotal.missionLv, DataHandler.PlayRecordTotal.missionValue));
    }

    static eQuestType[] Kinds => [eQuestType.Daily, eQuestType.Weekly, eQuestType.Achieve];

    static (int level, eQuestRes cond) Take(eQuestType type, int key)
    {
        DataHandler.ReceiveQuestReward(type, key);
        return (DataHandler.GetQuestPlay(key)!.level, DataHandler.GetQuestPlay(key)!.cond);
    }

    static void Load(dQuest[]? dailys = null, dQuest[]? achieves = null, dQuest[]? missions = null)
    {
        Dungeons();
        DataHandler.LoadQuest(dailys, [Quest(Weekly, PlayTime, 1)], achieves, missions);
        DataHandler.LoadQuestPlay([], [], []);
    }

    static cDgPlay[] Dungeons() =>
    [
        DataHandler.TowerPlay = new(), DataHandler.GoldDgPlay = new(), DataHandler.DiaDgPlay = new(), DataHandler.EquipDgPlay = new(),
        DataHandler.SoulDgPlay = new(), DataHandler.ProteinDgPlay = new(), DataHandler.RelicDgPlay = new(),
    ];

    static dQuest Quest(int id, eCondition condition, int target) =>
        new() { id = id, condType = condition, condValue = target, incCond = target / 2, maxLv = 4, rewardValue = 100, incReward = 50 };
}
