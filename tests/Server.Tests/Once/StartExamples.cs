using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class StartExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.Attend),
        new(UrlApi.NameSave, new pNameData("Ostrel")),
        new(UrlApi.StageSave, new pStageClearData { bossClear = true, area = 8, stage = 2, clearArea = 8, clearStage = 1, gold = 50 }),
        new(UrlApi.QuestReward, new pQuestRewardData { questType = eQuestType.Mission, befLevels = [8], aftGold = 100 }, Before: player => player.playRecordTotal.missionLv = 8),
    ];
}
