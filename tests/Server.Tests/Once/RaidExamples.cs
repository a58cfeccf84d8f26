using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class RaidExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.RaidPromote, Ask: server =>
        {
            OpenRoom(server);
            return null;
        }),
        new(UrlApi.RaidResult, Ask: server =>
        {
            var (player, code) = OpenRoom(server);
            return new pPveResult { code = code, diff = 1, joinUser = [new pPveUser { uid = player }] };
        }),
    ];

    /// <summary>Opens a room for the only player, whose line nobody listens to.</summary>
    static (string Player, string Code) OpenRoom(GameServer server)
    {
        var id = "";
        server.Change(player => id = player.Id);
        var code = server.Rooms.Codes.Open(id);
        server.Rooms.Create(new RoomPlayer("", new LineOwner(id, "", "", "", ""), () => DateTime.UtcNow), RoomTests.Room(code));
        return (id, code);
    }
}
