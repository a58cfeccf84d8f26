namespace SpiltInk.Tests;

/// <summary>The quest screen and the mission line in the running game scene, against a server that the test plays.</summary>
public sealed class QuestClaimTests : LinkTest
{
    const int Feat = 3001;

    public QuestClaimTests()
    {
        OpenGame();
        DataHandler.LoadQuest(
            [.. Enumerable.Range(1001, 4).Select(id => new dQuest { id = id, maxLv = 1, condType = eCondition.AdsShow, condValue = id % 2 == 0 ? 1 : 9, rewardType = eGoods.Dia, rewardValue = 50 })],
            [],
            [new dQuest { id = Feat, maxLv = 5, condType = eCondition.MonsterKill, condValue = 10, incCond = 10, rewardType = eGoods.Dia, rewardValue = 100, incReward = 50 }],
            [
                new dQuest { id = 1, condType = eCondition.MonsterKill, condValue = 5, rewardType = eGoods.Gold, rewardValue = 50 },
                new dQuest { id = 2, condType = eCondition.StageClear, condValue = 1205, rewardType = eGoods.Dia, rewardValue = 100 },
            ]);
        DataHandler.LoadQuestPlay([], [], []);
        DataHandler.SetPlayQuest(eQuestType.Mission, 0, eQuestRes.Continue, 0, 0);
        DataHandler.SetGoods(new cPlayGoods { gold = 100, diaFree = 10 }, false);
    }

    static QuestManager Quests => QuestManager.Instance;

    [Fact]
    public void Waiting_rewards_come_first_and_finished_quests_last()
    {
        DataHandler.GetQuestPlay(1001)!.cond = eQuestRes.Done;
        DataHandler.AddPlayRecord(eCondition.AdsShow, 1);
        MainUIManager.Instance.QuestOnOff(true);
        Run(0.2);
        Assert.Equal([1002, 1004, 1003, 1001], Find<RecycledList>("list").Cells.Cast<QuestUIItem>().Select(row => row.Key));
    }

    [Fact]
    public void A_shorter_list_follows_a_longer_one()
    {
        MainUIManager.Instance.QuestOnOff(true);
        Run(0.2);
        Quests.BtnTab(eQuestType.Achieve);
        Run(0.2);
        Assert.Equal(Feat, ((QuestUIItem)Assert.Single(Find<RecycledList>("list").Cells)).Key);
    }

    /// <summary>The levels ask for 10, 30, 60 and 100 kills.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void A_feat_pays_all_levels_that_were_reached_or_none(bool isAccepted, bool isWhole)
    {
        Answer(isAccepted || !isWhole, new pQuestRewardReturn { playCurrency = new() { diaFree = 460 }, playQuestAchieve = isWhole ? [] : null });
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 60);
        MainUIManager.Instance.QuestOnOff(true);
        Quests.BtnTab(eQuestType.Achieve);
        Quests.BtnGetAll();
        Quests.BtnGetAll();
        DataHandler.AddGold(eGoodsGet.None, 7);
        Run(0.4);

        var claim = RecordJson.Read<pQuestRewardData>(Assert.Single(Claims()).Body)!;
        Assert.Equal((1, 4, eQuestRes.Continue, 450), (claim.befLevels[0], claim.aftLevels[0], claim.aftConds[0], claim.diaGet));
        var play = DataHandler.GetQuestPlay(Feat)!;
        Assert.Equal(isAccepted ? (4, eQuestRes.Continue, 460, 107) : (1, eQuestRes.Attain, 10, 107), (play.level, play.cond, (int)DataHandler.Dia, (int)DataHandler.Gold));
        Assert.True(CoverCamera.IsCoverOn());
        Run(0.4);
        Assert.False(CoverCamera.IsCoverOn() || Quests.IsRewardGetting());
    }

    /// <summary>The mission line stands still meanwhile, and every press is answered.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_claimed_stays_claimed_until_the_answer_comes(bool isPaid)
    {
        Server.Lose(UrlApi.QuestReward);
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 30);
        Quests.GetQuestReward(eQuestType.Achieve, Feat);
        Run(3);
        Assert.Equal((2, 10, false), (DataHandler.GetAchieveLevel(Feat), (int)DataHandler.Dia, CoverCamera.IsCoverOn()));
        Boxes()[0].BtnYesPressed();
        Quests.BtnGetMission();
        Run(1);
        Assert.Equal(("error_unstablenetwork", 0), (Messages().Single(), DataHandler.GetMissonLv()));

        Server.Anew(UrlApi.QuestReward);
        Answer(isPaid, new pQuestRewardReturn { playCurrency = new() { diaFree = 110 }, playQuestAchieve = [] });
        Run(6);
        Assert.Equal((isPaid ? 2 : 1, eQuestRes.Attain, isPaid ? 110 : 10), (DataHandler.GetAchieveLevel(Feat), DataHandler.GetQuestPlay(Feat)!.cond, (int)DataHandler.Dia));
        Assert.Single(Claims().Distinct());
    }

    [Fact]
    public void A_claimed_mission_stays_until_its_banner_has_played_and_the_next_one_follows()
    {
        Answer(true, new pQuestRewardReturn { playCurrency = new(), missionLevel = 1 });
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 7);
        Run(0.1);
        Assert.Equal(("cond_400711", true), (Find<Text>("txtMissionCond").Value, IsShown("imgPnMissionComp")));
        Quests.BtnGetMission();
        DataHandler.AddGold(eGoodsGet.None, 7);
        Run(0.3);
        Assert.Equal((157, "cond_400711", false), ((int)DataHandler.Gold, Find<Text>("txtMissionCond").Value, IsShown("imgPnMissionComp")));
        Run(1);
        Assert.Equal((1, "cond_400004"), (DataHandler.GetMissonLv(), Find<Text>("txtMissionCond").Value));
        Assert.False(Find<Button>("goPnMission").Interactable);
    }

    [Theory]
    [InlineData(eCondition.DgDiaTry, 1)]
    [InlineData(eCondition.DgDiaSucc, 0)]
    public void A_mission_for_a_dungeon_counts_todays_runs(eCondition next, int runs)
    {
        DataHandler.Missions[1].condType = next;
        DataHandler.DiaDgPlay.dailyTry = 1;
        Answer(true, new pQuestRewardReturn { playCurrency = new(), missionLevel = 1 });
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 7);
        Quests.BtnGetMission();
        Run(2);
        Assert.Equal((1, runs), (DataHandler.GetMissonLv(), DataHandler.PlayRecordTotal.missionValue));
    }

    [Theory]
    [InlineData(eCondition.WeaponCompose)]
    [InlineData(eCondition.CostumeCompose)]
    public void A_mission_to_merge_counts_todays_merges(eCondition merges)
    {
        DataHandler.Missions[1].condType = merges;
        (DataHandler.PlayRecordDaily.composeWeapon, DataHandler.PlayRecordDaily.composeCostume) = (8, 8);
        Answer(true, new pQuestRewardReturn { playCurrency = new(), missionLevel = 1 });
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 7);
        Quests.BtnGetMission();
        Run(2);
        Assert.Equal((1, 8), (DataHandler.GetMissonLv(), DataHandler.PlayRecordTotal.missionValue));
    }

    [Fact]
    public void A_refused_mission_can_be_claimed_again()
    {
        Answer(false, new pQuestRewardReturn());
        DataHandler.AddPlayRecord(eCondition.MonsterKill, 7);
        Quests.BtnGetMission();
        Run(1);
        Assert.Equal((0, 7, 100), (DataHandler.GetMissonLv(), DataHandler.PlayRecordTotal.missionValue, (int)DataHandler.Gold));
        Assert.True(Find<Button>("goPnMission").Interactable);
    }

    [Theory]
    [InlineData(BattleType.EpicStage, 0, true)]
    [InlineData(BattleType.Tower, 0, false)]
    [InlineData(BattleType.Stage, 2, false)]
    public void The_mission_shows_on_the_road_while_there_is_one(BattleType mode, int mission, bool isShown)
    {
        BattleHandler.TypeChange = mode;
        DataHandler.SetPlayQuest(eQuestType.Mission, mission, eQuestRes.Continue, mission, 0);
        Engine.Step(0.01f);
        Assert.Equal(isShown, IsShown("goPnMission"));
    }

    void Answer(bool isAccepted, pQuestRewardReturn reply)
    {
        if (isAccepted)
        {
            Server.Reply(UrlApi.QuestReward, reply);
        }
        else
        {
            Server.Refuse(UrlApi.QuestReward, eErrorCode.NOT_MATCHED_QUEST);
        }
    }

    (string Key, string Body)[] Claims() =>
        [.. Server.Requests.Where(request => request.Path == UrlApi.QuestReward).Select(request => (request.Message.Headers.GetValues(RequestKey.Header).First(), request.Body))];
}
