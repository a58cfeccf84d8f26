using Microsoft.AspNetCore.SignalR;

namespace SpiltInk.Server;

/// <summary>The raid's lobby and all its rooms. One thing happens at a time, and everybody hears of it in the same order.</summary>
internal sealed class Rooms(IHubContext<RoomHub, IRoomEvents> hub, GameServer server)
{
    const string Lobby = "lobby";

    readonly Lock gate = new();
    readonly Dictionary<string, Room> rooms = [];

    /// <summary>The rooms that the lobby shows, the latest to open last.</summary>
    readonly List<Room> listed = [];

    public RaidCodes Codes { get; } = new(server.Options.Clock);

    /// <summary>Ids of the players in the room that the host opened under the code, himself first; empty when there is none.</summary>
    public string[] PlayersIn(string host, string code)
    {
        lock (gate)
        {
            return rooms.GetValueOrDefault(code)?.PlayerIds is { } players && players[0] == host ? players : [];
        }
    }

    /// <summary>
    /// Uses up what the guests in a fight have said: that they are ready for the level that the room shows. False when one
    /// of them hasn't; then nothing is used up, and the room hears who it is.
    /// </summary>
    public bool TakeWords(string code, int level, string[] fighters)
    {
        lock (gate)
        {
            return rooms.GetValueOrDefault(code)?.TakeWords(level, fighters) ?? false;
        }
    }

    /// <summary>Tells the host's room that he calls for help, and returns the call; null when nobody could come to him.</summary>
    public cChatMessage? CallForHelp(Speaker host)
    {
        lock (gate)
        {
            return rooms.Values.FirstOrDefault(room => room.IsOpen && room.PlayerIds[0] == host.Id)?.CallForHelp(host);
        }
    }

    public void JoinLobby(RoomPlayer player)
    {
        lock (gate)
        {
            if (player.Room == null)
            {
                _ = hub.Groups.AddToGroupAsync(player.Connection, Lobby);
                _ = Events(player).InLobby([.. listed.Select(room => room.ForLobby())]);
            }
        }
    }

    public void Create(RoomPlayer player, RoomSetup setup)
    {
        lock (gate)
        {
            if (!Codes.Try(player.Owner.Player, setup.code) || player.Room != null || rooms.ContainsKey(setup.code))
            {
                _ = Events(player).NotCreated(Refuse(eRoomRefusal.CodeRefused));
                return;
            }

            var room = rooms[setup.code] = new Room(setup, server.Tables.Constants.joinUserMax, hub);
            Codes.SetUsed(room.Code, true);
            _ = Events(player).Created();
            Enter(player, room);
        }
    }

    public void Join(RoomPlayer player, string code, bool isAllowed)
    {
        lock (gate)
        {
            var room = rooms.GetValueOrDefault(code);
            if (isAllowed && player.Room == null && room is { HasPlace: true })
            {
                Enter(player, room);
                return;
            }

            _ = Events(player).NotJoined(Refuse(room switch
            {
                _ when !isAllowed => eRoomRefusal.NotAllowed,
                null => eRoomRefusal.Gone,
                { IsOpen: true } => eRoomRefusal.Full,
                _ => eRoomRefusal.Closed,
            }));
        }
    }

    public void Leave(RoomPlayer player)
    {
        lock (gate)
        {
            if (player.Room is { } room)
            {
                room.Leave(player);
                _ = Events(player).Left();
                if (room.PlayerIds.Length == 0)
                {
                    rooms.Remove(room.Code);
                    Codes.SetUsed(room.Code, false);
                }

                List(room);
            }
        }
    }

    /// <summary>Does something in the player's room; nothing when he is in none.</summary>
    public void Act(RoomPlayer player, Action<Room> act)
    {
        lock (gate)
        {
            if (player.Room is { } room)
            {
                act(room);
            }
        }
    }

    /// <summary>The same for what the lobby shows, too.</summary>
    public void Change(RoomPlayer player, Action<Room> change) => Act(player, room =>
    {
        change(room);
        List(room);
    });

    /// <summary>Sets what the player says of himself, and tells his room if he is in one.</summary>
    public void SetOwn(RoomPlayer player, RoomProperty[] changes)
    {
        lock (gate)
        {
            var own = RoomPlayer.Own(changes);
            if (player.Room is { } room)
            {
                room.Change(player, Array.FindAll(own, change => !room.IsOutdated(change)));
            }
            else
            {
                player.Set(own);
            }
        }
    }

    public void RemoveOwn(RoomPlayer player, string[] keys)
    {
        lock (gate)
        {
            player.Properties.Remove(keys.Except([RaidMultiplayer.PLAYER_ID]));
        }
    }

    static RoomRefusal Refuse(eRoomRefusal why) => new() { code = (int)why, text = why.ToString() };

    IRoomEvents Events(RoomPlayer player) => hub.Clients.Client(player.Connection);

    void Enter(RoomPlayer player, Room room)
    {
        _ = hub.Groups.RemoveFromGroupAsync(player.Connection, Lobby);
        room.Enter(player);
        List(room);
    }

    /// <summary>Shows the room in the lobby as it is now, or takes it away.</summary>
    void List(Room room)
    {
        var isNew = room.IsListed && !listed.Contains(room);
        if (isNew)
        {
            listed.Add(room);
        }

        if (isNew || listed.Contains(room))
        {
            _ = hub.Clients.Group(Lobby).ListChanged(room.ForLobby());
        }

        if (!room.IsListed)
        {
            listed.Remove(room);
        }
    }
}
