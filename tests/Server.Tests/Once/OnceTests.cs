using System.Text.RegularExpressions;
using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Once;

/// <summary>Walks through the server's own list of paths: whatever charges, grants or draws does so once.</summary>
public partial class OnceTests
{
    static readonly Example[] Examples =
    [
        .. from type in typeof(OnceTests).Assembly.GetTypes()
           where type.IsAssignableTo(typeof(IExamples)) && type.IsClass
           from example in ((IExamples)Activator.CreateInstance(type)!).All
           select example,
    ];

    public static TheoryData<string> Paths => [.. new GameApi().Paths.Where(path => path.Effect == Effect.Once).Select(path => path.Pattern)];

    [Theory]
    [MemberData(nameof(Paths))]
    public async Task SecondArrivalGetsTheSameResultAndChangesNothing(string path)
    {
        var example = Array.Find(Examples, example => example.Path == path);
        Assert.True(example != null, $"{path} counts once and has no example: add a line to a class of {nameof(IExamples)}");
        await using var server = new TestServer(options => (options.Begin, options.AllowsTests) = (new RoadPoint(8, 1), true));
        var player = await server.LogIn();
        server.Server.Change(player => example.Before?.Invoke(player));
        server.Server.Send(new Letter("", "", (int)eGoods.Dia, 50));
        server.Server.AddPreorder((await player.Get<dPlayData>(UrlApi.Play)).playUser!.playerID);
        var (key, address) = (RequestKey.New(), PartOfPath().Replace(path, example.Part));
        var body = example.Ask?.Invoke(server.Server) ?? example.Body;

        var before = server.Server.Kept();
        var first = await Send();
        var after = server.Server.Kept();
        var second = await Send();

        Assert.NotEqual(before, after);
        Assert.Equal((after, first), (server.Server.Kept(), second));

        async Task<string> Send()
        {
            var method = body == null ? HttpMethod.Get : HttpMethod.Post;
            using var reply = await server.Http.SendAsync(player.Request(method, address, body == null ? null : RecordJson.Write(body), key));
            var text = await reply.Content.ReadAsStringAsync();
            Assert.True(reply.IsSuccessStatusCode, text);
            return text;
        }
    }

    [GeneratedRegex(@"\{.*?\}")]
    private static partial Regex PartOfPath();
}
