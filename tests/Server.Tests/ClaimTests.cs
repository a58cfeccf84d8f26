/*
 * Checks that rewards of quests and passes are paid when the server's state allows it, and paid
 * once. The tests log in to a server of their own, set counters and passes straight in the
 * player's state through Change, and then post claims as the game would. An accepted claim is
 * posted a second time, and the totals in that second answer show whether anything was paid twice.
 * The last test moves the server's clock by a day to see which marks are wiped.
 */
using XemDataFormat;
using static XemDataFormat.eQuestRes;
using static XemDataFormat.eQuestType;

namespace Server.Tests;

public class ClaimTests
{
    const int WeaponsDrawn = IdPreset.QuestDaily + 6;
    const int MonstersToday = IdPreset.QuestDaily + 2;
    const int AttackFeat = IdPreset.QuestAchieve + 4;

    /// <summary>A daily quest that counts drawn weapons, and a feat whose levels ask for 100, 300, 600 and 1000 levels of the attack.</summary>
    [Theory]
    [InlineData(Daily, WeaponsDrawn, 1, 1, Done, 11, 0, eErrorCode.NONE, 50)]
    [InlineData(Daily, WeaponsDrawn, 1, 1, Done, 10, 0, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(Daily, WeaponsDrawn, 1, 2, Done, 99, 0, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(Daily, MonstersToday, 1, 1, Done, 0, 0, eErrorCode.NONE, 50)]
    [InlineData(Achieve, AttackFeat, 1, 4, Continue, 0, 600, eErrorCode.NONE, 450)]
    [InlineData(Achieve, AttackFeat, 1, 4, Continue, 0, 599, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(Achieve, AttackFeat, 2, 3, Continue, 0, 600, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(Daily, AttackFeat, 1, 1, Done, 99, 600, eErrorCode.BAD_REQUEST_VALIDATION, 0)]
    public async Task QuestPaysItsLevelsWhenTheServerHasCountedThem(eQuestType type, int id, int before, int after, eQuestRes state, int drawn, int trained, eErrorCode refused, int diamonds)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        // This state is the player's record and hides the parameter of the same name, which goes
        // into the claim below.
        server.Server.Change(state => (state.playRecordDaily.gachaWeapon, state.playRecordTotal.reinCharacter) = (drawn, trained));
        // The quest is named twice in one claim. The feat asks for 600 levels at its third step,
        // so going from 1 to 4 pays 450 with 600 trained, and with 599 the whole claim is refused,
        // reached steps included.
        var claim = Claim(type, [id, id], before, after, state);

        Assert.Equal(refused, await Refusals.Outcome(player.Post<pQuestRewardReturn>(UrlApi.QuestReward, claim)));
        if (refused == eErrorCode.NONE)
        {
            var again = await player.Post<pQuestRewardReturn>(UrlApi.QuestReward, claim);
            // Single also proves that the doubled id left one entry.
            var play = Assert.Single(type == Daily ? again.playQuestDaily! : again.playQuestAchieve!);
            Assert.Equal((id, after, state), (play.questId, play.level, play.cond));
            // The 7 is the gold that Claim reports, taken over by the server. The daily quest
            // counts once for the week, although it was named four times in two posts.
            Assert.Equal((diamonds, 7, type == Daily ? 1 : 0), (again.playCurrency!.diaFree, again.playCurrency.gold, again.playRecordWeekly!.compDailyQuest));
        }
    }

    /// <summary>
    /// Level 0 claims whatever is reached: 9000 monsters pay 150 where level 3 alone pays 50. The
    /// monster count comes with the claim, but dungeons go by the server's 2 clears, so level 3 is
    /// refused in spite of the 99. Level 21 lies beyond the 20 levels of the pass.
    /// </summary>
    [Theory]
    [InlineData(ePassType.Monster, 3, false, 9000, eErrorCode.NONE, 50)]
    [InlineData(ePassType.Monster, 3, false, 8999, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(ePassType.Monster, 3, true, 9000, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(ePassType.Monster, 0, false, 9000, eErrorCode.NONE, 150)]
    [InlineData(ePassType.Monster, 21, false, 9000, eErrorCode.BAD_REQUEST_VALIDATION, 0)]
    [InlineData(ePassType.Dungeon, 2, true, 0, eErrorCode.NONE, 200)]
    [InlineData(ePassType.Dungeon, 0, false, 99, eErrorCode.NONE, 500)]
    [InlineData(ePassType.Dungeon, 3, false, 99, eErrorCode.NOT_MATCHED_QUEST, 0)]
    [InlineData(ePassType.None, 1, false, 99, eErrorCode.BAD_REQUEST_VALIDATION, 0)]
    public async Task PassPaysReachedLevelsOnce(ePassType pass, int level, bool isPaid, int counted, eErrorCode refused, int diamonds)
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        // Bought in the monster cases too, so the refusal of their paid reward shows that one pass
        // does not open the other.
        BuyDungeonPass(server);
        var claim = new pPassRewardData { passId = (int)pass, level = level, isPaid = isPaid, condValue = counted };

        Assert.Equal(refused, await Refusals.Outcome(player.Post<pPassRewardReturn>(UrlApi.PassReward, claim)));
        if (refused == eErrorCode.NONE)
        {
            var again = await player.Post<pPassRewardReturn>(UrlApi.PassReward, claim);
            Assert.Equal((diamonds, 20), (again.playCurrency!.diaFree, again.playPass!.rewards!.Length));
        }
    }

    /// <summary>Two dungeons were cleared today; the pass was bought 29 and a half days ago.</summary>
    [Fact]
    public async Task DailyPassPaysAnewEachDayAndItsMonthEnds()
    {
        await using var server = new TestServer();
        var player = await server.LogIn();
        await player.Get<pAttendReturn>(UrlApi.Attend);
        BuyDungeonPass(server);
        // Without a level this claims both reached levels, free and paid.
        await player.Post<pPassRewardReturn>(UrlApi.PassReward, new pPassRewardData { passId = (int)ePassType.Dungeon });
        await player.Post<pPassRewardReturn>(UrlApi.PassReward, new pPassRewardData { passId = (int)ePassType.Monster, condValue = 1000 });
        Assert.Equal((true, 2, 2), await Marks(ePassType.Dungeon));

        // A day takes the clock past the pass's last 12 hours. The dungeon marks fall back to 0,
        // while the mark of the monster pass must stay.
        server.Now = server.Now.AddDays(1);
        await player.Get<pAttendReturn>(UrlApi.Attend);
        Assert.Equal((false, 0, 0), await Marks(ePassType.Dungeon));
        Assert.Equal((false, 2, 0), await Marks(ePassType.Monster));

        async Task<(bool, int, int)> Marks(ePassType pass)
        {
            var play = (await player.Get<dPassData>(UrlApi.PassRefresh)).playPass!.Single(play => play.passId == (int)pass);
            return (play.isPaidPass, play.rewards![0].freePass, play.rewards[0].paidPass);
        }
    }

    /// <summary>
    /// Replaces the whole list of passes, so it has to run before the claims whose marks a test
    /// wants to read.
    /// </summary>
    static void BuyDungeonPass(TestServer server) => server.Server.Change(state =>
    {
        state.playDgGold.dailyClear = 2;
        state.playPass = [new cPassPlay((int)ePassType.Dungeon) { isPaidPass = true, endAt = server.Now.AddHours(12) }];
    });

    /// <summary>
    /// The level and state arrays run parallel to the ids, one entry for each.
    /// </summary>
    static pQuestRewardData Claim(eQuestType type, int[] ids, int before, int after, eQuestRes state) => new()
    {
        questType = type,
        ids = ids,
        befLevels = [.. ids.Select(_ => before)],
        aftLevels = [.. ids.Select(_ => after)],
        aftConds = [.. ids.Select(_ => state)],
        aftGold = 7,
    };
}
