namespace SpiltInk.Tests;

public sealed class GuideEndTests : LinkTest
{
    /// <summary>No later step makes up for the last one.</summary>
    [Fact]
    public void The_last_step_is_told_with_each_win_until_the_server_knows()
    {
        OpenGame();
        Server.Refuse(UrlApi.TutorialSave, eErrorCode.DB_ROLLBACK);
        Server.Reply(UrlApi.TutorialSave, """{"body":""}""");
        Server.Reply(UrlApi.StageSave, new pStageClearReturn { playRecordDaily = new(), playRecordWeekly = new(), playRecordTotal = new() });
        var told = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            BattleHandler.Instance.StageChange();
            Run(3);
            told.Add(Server.Count(UrlApi.TutorialSave));
        }
        Assert.Equal([1, 2, 2], told);
    }
}
