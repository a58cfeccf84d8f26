namespace SpiltInk.Tests;

public sealed class DayChangeTests : HubTest
{
    [Fact]
    public void A_new_day_leaves_the_week_and_the_achievements_alone()
    {
        DataHandler.LoadQuest([new dQuest { id = 1 }], [new dQuest { id = 2 }], [new dQuest { id = 3 }], []);
        DataHandler.QuestPlay = new cQuestPlay([Done(1)], [Done(2)], [Done(3)]);
        DataHandler.PlayRecordDaily.stageGold = DataHandler.PlayRecordWeekly.stageGold = 9;
        DataHandler.SavePlayRecord();

        DataHandler.DateUpdateProcess(bresetdaily: true, bresetweekly: false);

        Assert.Equal([(1, eQuestRes.Continue), (3, eQuestRes.Done), (3, eQuestRes.Done)], DataHandler.QuestPlay.datas.Values.Select(play => (play.level, play.cond)));
        Assert.Equal((0, 9), (cPlayRecordDaily.Load().stageGold, cPlayRecordWeekly.Load().stageGold));
        Assert.Equal(Noon, cPlay.Load().lastTime);

        DataHandler.DateUpdateProcess(bresetdaily: false, bresetweekly: true);
        Assert.Equal(0, DataHandler.PlayRecordWeekly.stageGold);
    }

    [Fact]
    public void After_the_wipe_the_running_battle_saves_nothing()
    {
        DataHandler.SetGold(12345, 0);
        Storage.Saves.Set("autobattle", true);
        Storage.Preferences.Set("chatblock", "[]");
        new cMusclePlay([new cMusclePlaySub(1, 7)]).Save();

        DataHandler.DeleteAllData();
        DataHandler.SetGold(12346, 0);
        DataHandler.SavePlayData();

        Assert.Equal((0, default), (cPlayGoods.Load().gold, cPlayGoods.Load().lastTime));
        Assert.Empty(cMusclePlay.Load().datas);
        Assert.False(Storage.Saves.Has("autobattle"));
        Assert.Empty(Storage.Preferences.Get("chatblock"));

        DataHandler.ResetAll();
        new cPlayGoods { gold = 7 }.Save();
        Assert.Equal(7, cPlayGoods.Load().gold);
    }

    static cQuestPlaySub Done(int id) => new(id) { level = 3, cond = eQuestRes.Done };
}
