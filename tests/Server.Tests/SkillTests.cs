using System.Numerics;
using XemDataFormat;

namespace Server.Tests;

public class SkillTests
{
    /// <summary>What each of the first levels of the attack costs.</summary>
    static readonly int[] Prices = [10, 10, 10, 10, 11];

    [Fact]
    public async Task LevelsCountOnceAlsoForAGameThatMissedAReply()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();

        var first = await player.Post<pSkillReinReturn>(UrlApi.SkillRein, Press(1, 3));
        var repeated = await player.Post<pSkillReinReturn>(UrlApi.SkillRein, Press(1, 6));

        Assert.Equal((3, 2L, 2), (first.level, first.peerageExp, first.playRecordDaily!.reinCharacter));
        Assert.Equal((6, 5L, 202002), (repeated.level, repeated.peerageExp, repeated.peerage));
        Assert.Equal(1000 - Prices.Sum(), repeated.playCurrency!.gold);
    }

    [Theory]
    [InlineData(2, 3, 10, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(1, 3, 19, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(1, 5001, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(0, 1, 10, eErrorCode.NOT_MATCHED_USERDATA)]
    public async Task LevelsThatNothingExplainsAreRefused(int before, int after, int price, eErrorCode code)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var body = Press(1, 1);
        (body.befLevel, body.aftLevel, body.goldUsed) = (before, after, price);

        Assert.Equal(code, await Refusals.CodeOf(player.Post<pSkillReinReturn>(UrlApi.SkillRein, body)));
    }

    [Fact]
    public async Task SkillOpensAtItsLevel()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        var open = new pSkillOpenData { skillId = IdPreset.Skill_Skill1Atk };
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(player.Post<pSkillOpenReturn>(UrlApi.SkillOpen, open)));

        var system = await player.Get<dSystemData>(UrlApi.System);
        var body = Press(1, 1);
        (body.aftLevel, body.goldUsed) = (20, system.sysCharacter!.Take(19).Aggregate(BigInteger.Zero, (sum, row) => sum + row.costValue1));
        await player.Post<pSkillReinReturn>(UrlApi.SkillRein, body);
        await player.Post<pSkillOpenReturn>(UrlApi.SkillOpen, open);
        await player.Post<pSkillOpenReturn>(UrlApi.SkillOpen, open);

        var skills = (await player.Get<dPlayData>(UrlApi.Play)).playSkill!;
        Assert.Single(skills, skill => skill is { skillId: IdPreset.Skill_Skill1Atk, have: true, level: 1 });
    }

    /// <summary>One hold of the attack's button by a player who had 1000 gold.</summary>
    static pSkillReinData Press(int before, int after)
    {
        var price = Prices.Skip(before - 1).Take(after - before).Sum();
        return new pSkillReinData { id = IdPreset.Skill_CharAtk, befLevel = before, aftLevel = after, goldUsed = price, aftGold = 1000 - price, aftGoldUsed = price };
    }
}
