using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests;

/// <summary>A muscle costs 10 protein at level 1, and one more with every level.</summary>
public class MuscleTests
{
    const int First = IdPreset.Muscle + 1;

    [Fact]
    public async Task LevelsArePaidFromTheProteinThatTheServerKeeps()
    {
        await using var server = Begin(new RoadPoint(5, 1));
        var player = await server.LogIn();
        Give(server, protein: 25, level: 1);

        var trained = await Train(player, First, 1, 3);

        Assert.Equal((3, 4, 21), (trained.playMuscle!.level, trained.playCurrency!.protein, trained.playCurrency.proteinUsed));
    }

    [Theory]
    [InlineData(First, 1, 4, eErrorCode.NOT_ENOUGH_CURRENCY)]
    [InlineData(First, 2, 3, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(First, 1, 0, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(First, 1, 1001, eErrorCode.NOT_MATCHED_USERDATA)]
    [InlineData(First + 7, 1, 2, eErrorCode.BAD_REQUEST_VALIDATION)]
    public async Task LevelsThatNothingExplainsAreRefused(int id, int before, int after, eErrorCode code)
    {
        await using var server = Begin(new RoadPoint(5, 1));
        var player = await server.LogIn();
        Give(server, protein: 25, level: 1);
        var kept = server.Server.Kept();

        Assert.Equal(code, await Refusals.CodeOf(Train(player, id, before, after)));
        Assert.Equal(kept, server.Server.Kept());
    }

    [Fact]
    public async Task MusclesAreClosedBeforeTheirArea()
    {
        await using var server = Begin(new RoadPoint(4, 20));
        var player = await server.LogIn();
        Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(Train(player, First, 1, 2)));
    }

    /// <summary>The first awakening asks for 100 muscle levels and area 5, the second one for 350 and area 8.</summary>
    [Theory]
    [InlineData(5, 0, 94, true)]
    [InlineData(5, 0, 93, false)]
    [InlineData(4, 0, 94, false)]
    [InlineData(8, 1, 344, true)]
    [InlineData(7, 1, 344, false)]
    [InlineData(24, 5, 1000, false)]
    public async Task AwakeningsFollowOneAnother(int area, int reached, int level, bool isAwakened)
    {
        await using var server = Begin(new RoadPoint(area, 1));
        var player = await server.LogIn();
        Give(server, protein: 0, level);
        server.Server.Change(state => state.playUser.awake = IdPreset.Awaken + reached);

        var request = player.Get<cPlay>(UrlApi.Awaken);

        if (isAwakened)
        {
            Assert.Equal(IdPreset.Awaken + reached + 1, (await request).awake);
        }
        else
        {
            Assert.Equal(eErrorCode.BAD_REQUEST_VALIDATION, await Refusals.CodeOf(request));
        }
    }

    static TestServer Begin(RoadPoint point) => new(options => options.Begin = point);

    /// <summary>The first muscle has that level, the six others the first one.</summary>
    static void Give(TestServer server, long protein, int level) => server.Server.Change(state =>
    {
        (state.playCurrency.protein, state.playCurrency.proteinUsed) = (protein, 0);
        state.playMuscle = new cMusclePlay([.. Enumerable.Range(First, 7).Select(id => new cMusclePlaySub(id, id == First ? level : 1))]);
    });

    static Task<pMuscleReinReturn> Train(GameClient player, int id, int before, int after) =>
        player.Post<pMuscleReinReturn>(UrlApi.MuscleRein, new pMuscleReinData { id = id, befLevel = before, aftLevel = after, befProtein = 1_000_000, aftProtein = 1_000_000 });
}
