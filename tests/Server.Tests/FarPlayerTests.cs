using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

public class FarPlayerTests
{
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 1)]
    [InlineData(6, 1)]
    [InlineData(11, 20)]
    [InlineData(24, 20)]
    public async Task PlayerTakenToAStageIsOneThatTheServerWouldHaveMade(int area, int stage)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        server.Server.TakeTo(new RoadPoint(area, stage), (await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerID);

        var tables = await player.Get<dSystemData>(UrlApi.System);
        var play = await player.Get<dPlayData>(UrlApi.Play);
        var user = play.playUser!;
        Assert.Equal((area, stage), StageRules.Best(user, tables.constValues!));
        Assert.Equal(user.peerageExp, play.playSkill!.Sum(skill => skill.level - 1));
        Assert.Equal(user.peerageExp, ConditionRules.Count(eCondition.CharAllReinSucc, eQuestType.Achieve, play.playRecordTotal!));
        Assert.All(play.playSkill!, skill => Assert.InRange(skill.level, 1, tables.sysSkill!.Single(row => row.id == skill.skillId).maxLv));
        Assert.All(play.playRelic!, relic => Assert.InRange(relic.level, 1, tables.sysRelic!.Single(row => row.id == relic.relicId).maxLv));
        Assert.All(play.playComrade!, comrade => Assert.InRange(comrade.level, 1, tables.sysComrade!.Single(row => row.id == comrade.comradeId).maxLv));
        Assert.Contains(play.playWeapon!, weapon => weapon.weaponId == user.weapon && weapon.have);
        Assert.Contains(play.playCostume!, costume => costume.costumeId == user.costume && costume.have);
        Assert.InRange(play.playDgPisa!.clearDiff, 0, tables.sysDgPisa!.diffs.Length);
        Assert.InRange(play.playDgProtein!.clearDiff, 0, tables.sysDgProtein!.diffs.Length);

        StageRules.Clear(user, tables.constValues!);
        await player.Post<pStageClearReturn>(UrlApi.StageSave, new pStageClearData
        {
            bossClear = true,
            area = user.area,
            stage = user.stage,
            clearArea = user.clearArea,
            clearStage = user.clearStage,
        });
    }

    [Theory]
    [InlineData("6-1", true)]
    [InlineData("24-20", true)]
    [InlineData("0-1", false)]
    [InlineData("25-1", false)]
    [InlineData("3-21", false)]
    [InlineData("3", false)]
    [InlineData("3--1", false)]
    public void StagesAreReadWhereTheRoadHasThem(string text, bool isThere) => Assert.Equal(isThere, RoadPoint.Read(text) != null);
}
