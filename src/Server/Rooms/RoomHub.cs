namespace SpiltInk.Server;

/// <summary>Takes what games send on the line of the rooms.</summary>
internal sealed class RoomHub(Rooms rooms, GameServer server) : LineHub<IRoomEvents>, IRoomCommands
{
    RoomPlayer Player => (RoomPlayer)Context.Items[nameof(Player)]!;

    public override Task OnConnectedAsync()
    {
        Context.Items[nameof(Player)] = new RoomPlayer(Context.ConnectionId, Owner, server.Options.Clock);
        return base.OnConnectedAsync();
    }

    public override Task OnDisconnectedAsync(Exception? exception) => Do(() => rooms.Leave(Player));

    public Task JoinLobby() => Do(() => rooms.JoinLobby(Player));

    public Task Create(RoomSetup room) => Do(() => rooms.Create(Player, room));

    public async Task Join(string code)
    {
        using var work = await server.Database.Begin();
        var player = Players.Get(work, Owner.Account).State.playUser;
        rooms.Join(Player, code, RaidRules.IsOpen(player, server.Tables.Constants));
        work.Commit();
    }

    public Task Leave() => Do(() => rooms.Leave(Player));

    public Task SetOwn(RoomProperty[] properties) => Do(() => rooms.SetOwn(Player, properties));

    public Task RemoveOwn(string[] keys) => Do(() => rooms.RemoveOwn(Player, keys));

    public Task SetPlayer(int actor, RoomProperty[] properties) => Do(() => rooms.Act(Player, room => room.SetPlayer(Player, actor, properties)));

    public Task SetRoom(RoomProperty[] properties) => Do(() => rooms.Change(Player, room => room.Set(Player, properties)));

    public Task SetDoor(RoomDoor door) => Do(() => rooms.Change(Player, room => room.SetDoor(Player, door)));

    public Task Call(RoomCall call) => call.name switch
    {
        RaidCalls.SetRoomChatC => Say(call.texts.FirstOrDefault("")),
        RaidCalls.SetGoods or RaidCalls.LoadRaidPlayData => TellRecord(call),
        _ => Do(() => rooms.Act(Player, room => room.Call(Player, call))),
    };

    /// <summary>Whoever writes too fast isn't heard. Were he made to wait, what else he sends would wait, too.</summary>
    async Task Say(string text)
    {
        if (Speaker.LineOf(text) is { } line && Player.Lines.Take())
        {
            using var work = await server.Database.Begin();
            var speaker = Speaker.Of(work, Players.Get(work, Owner.Account).State.playUser);
            work.Commit();
            rooms.Act(Player, room => room.Say(speaker, line));
        }
    }

    async Task TellRecord(RoomCall call)
    {
        using var work = await server.Database.Begin();
        rooms.Act(Player, room => room.TellRecord(Player, call, player => Players.Get(work, player.Owner.Account).State));
        work.Commit();
    }

    static Task Do(Action work)
    {
        work();
        return Task.CompletedTask;
    }
}
