using Microsoft.AspNetCore.SignalR;

namespace SpiltInk.Server;

/// <summary>A raid room. It is its host's: whatever he didn't send or allow doesn't happen.</summary>
internal sealed class Room
{
    /// <summary>Number of whoever opened the room; nobody else ever gets it.</summary>
    const int Host = 1;

    static readonly string[] RoomKeys = [RaidMultiplayer.ROOM_LEVEL, RaidMultiplayer.ROOM_RESULT, RaidMultiplayer.ROOM_PLAY_TIME, RaidMultiplayer.ROOM_LEFT_HP];
    static readonly string[] LobbyKeys = [RaidMultiplayer.ROOM_LEVEL, RaidMultiplayer.ROOM_RESULT];

    /// <summary>What the host sets on players; the rest is their own.</summary>
    static readonly string[] HostKeys =
    [
        RaidMultiplayer.PLAYER_READY, RaidMultiplayer.PLAYER_KICKOUT,
        RaidMultiplayer.PLAYER_RANK, RaidMultiplayer.PLAYER_DEAL, RaidMultiplayer.PLAYER_REW_TYPE, RaidMultiplayer.PLAYER_REW_CNT,
    ];

    /// <summary>What the host tells the others' games to do. Nothing else is passed on, or kept for those who come later.</summary>
    static readonly string[] HostCalls =
    [
        RaidCalls.SetRoomRemainTime, RaidCalls.SetBattleBoss, RaidCalls.SetBattleReady, RaidCalls.SetBattleStart,
        RaidCalls.SetBattleResult,
    ];

    readonly IHubContext<RoomHub, IRoomEvents> hub;
    readonly int mostPlayers;
    readonly List<RoomPlayer> players = [];
    readonly RoomProperties properties;
    readonly Dictionary<string, RoomCall> kept = [];
    RoomDoor door;
    int lastActor;

    public Room(RoomSetup setup, int mostPlayers, IHubContext<RoomHub, IRoomEvents> hub)
    {
        (Code, this.mostPlayers, this.hub) = (setup.code, mostPlayers, hub);
        properties = new RoomProperties(setup.properties.Where(property => RoomKeys.Contains(property.key)));
        door = Bounded(setup.door);
    }

    public string Code { get; }

    public bool IsListed => IsOpen && door.isVisible;

    public bool IsOpen => !IsOver && door.isOpen;

    public bool HasPlace => IsOpen && players.Count < door.maxPlayers;

    /// <summary>The host has gone; the others have only the way out.</summary>
    public bool IsOver => players is not [{ Actor: Host }, ..];

    public string[] PlayerIds => [.. players.Select(player => player.Owner.Player)];

    IRoomEvents All => hub.Clients.Group(Code);

    public RoomEntry ForLobby() => new()
    {
        code = Code,
        playerCount = players.Count,
        door = door,
        isRemoved = IsOver,
        properties = [.. properties.All.Where(property => LobbyKeys.Contains(property.key))],
    };

    public void Enter(RoomPlayer player)
    {
        (player.Room, player.Actor) = (this, ++lastActor);
        _ = All.PlayerEntered(player.ForGames());
        players.Add(player);
        _ = hub.Groups.AddToGroupAsync(player.Connection, Code);
        var events = hub.Clients.Client(player.Connection);
        _ = events.Joined(new RoomView
        {
            code = Code,
            actor = player.Actor,
            door = door,
            properties = properties.All,
            players = [.. players.Select(other => other.ForGames())],
        });
        foreach (var call in kept.Values)
        {
            _ = events.Called(call);
        }
    }

    public void Leave(RoomPlayer player)
    {
        var wasMaster = players[0] == player;
        players.Remove(player);
        player.Room = null;
        _ = hub.Groups.RemoveFromGroupAsync(player.Connection, Code);
        _ = All.PlayerLeft(player.Actor);
        if (wasMaster && players.Count > 0)
        {
            _ = All.MasterChanged(players[0].Actor);
        }
    }

    public void SetPlayer(RoomPlayer sender, int actor, RoomProperty[] changes)
    {
        if (sender.Actor == Host && Find(actor) is { } player)
        {
            Change(player, [.. changes.Where(change => HostKeys.Contains(change.key) && (player == sender || !IsReady(change)))]);
        }
    }

    /// <summary>Somebody got ready for a level that is no longer the room's.</summary>
    public bool IsOutdated(RoomProperty change) => IsReady(change) && change.number is { } level && level != properties.Number(RaidMultiplayer.ROOM_LEVEL);

    /// <summary>Changes the player's properties and tells everybody, himself too.</summary>
    public void Change(RoomPlayer player, RoomProperty[] changes)
    {
        if (changes.Length > 0)
        {
            player.Set(changes);
            _ = All.PlayerChanged(player.Actor, changes);
        }
    }

    public void Set(RoomPlayer sender, RoomProperty[] changes)
    {
        if (sender.Actor == Host && Array.TrueForAll(changes, change => RoomKeys.Contains(change.key)))
        {
            properties.Set(changes);
            _ = All.RoomChanged(changes);
            if (Array.Exists(changes, change => change.key == RaidMultiplayer.ROOM_LEVEL))
            {
                GiveBackWords(players.FindAll(player => player.Actor != Host && player.HasGivenWord));
            }
        }
    }

    public void SetDoor(RoomPlayer sender, RoomDoor change)
    {
        if (sender.Actor == Host)
        {
            door = Bounded(change);
            _ = All.DoorChanged(door);
        }
    }

    public void Call(RoomPlayer sender, RoomCall call)
    {
        if (sender.Actor == Host && HostCalls.Contains(call.name))
        {
            if (call.isKept)
            {
                kept[call.name] = call;
            }

            _ = EventsOf(call.target)?.Called(call);
        }
    }

    /// <summary>The host tells a player that his wallet or his record has changed. What it holds now is the server's to say.</summary>
    public void TellRecord(RoomPlayer sender, RoomCall call, Func<RoomPlayer, PlayerState> stateOf)
    {
        if (sender.Actor == Host && Find(call.target) is { } player)
        {
            var state = stateOf(player);
            object record = call.name == RaidCalls.SetGoods ? state.playCurrency : state.playRaid;
            _ = hub.Clients.Client(player.Connection).Called(new RoomCall { name = call.name, texts = [RecordJson.WriteText(record)] });
        }
    }

    public void Say(Speaker speaker, string line) => _ = All.Called(new RoomCall
    {
        name = RaidCalls.SetRoomChatC,
        texts = [line, speaker.Id, speaker.Name],
        numbers = [speaker.Peerage, speaker.Place],
    });

    public cChatMessage CallForHelp(Speaker host)
    {
        _ = All.Called(new RoomCall { name = RaidCalls.SetRoomPromotedC, texts = [host.Name], numbers = [host.Peerage, host.Place] });
        return new cChatMessage { type = eChatType.PromotePve, message = Code, level = properties.Number(RaidMultiplayer.ROOM_LEVEL), count = players.Count };
    }

    public bool TakeWords(int level, string[] fighters)
    {
        var guests = players.FindAll(player => player.Actor != Host && fighters.Contains(player.Owner.Player));
        var unready = guests.FindAll(guest => !guest.HasGivenWord || level != properties.Number(RaidMultiplayer.ROOM_LEVEL));
        GiveBackWords(unready);
        if (unready.Count == 0)
        {
            guests.ForEach(guest => guest.HasGivenWord = false);
        }

        return unready.Count == 0;
    }

    static bool IsReady(RoomProperty change) => change is { key: RaidMultiplayer.PLAYER_READY, flag: true };

    /// <summary>The guests have to say anew that they are ready, and everybody sees it.</summary>
    void GiveBackWords(List<RoomPlayer> guests) => guests.ForEach(guest => Change(guest, [RoomProperty.Of(RaidMultiplayer.PLAYER_READY, false)]));

    /// <summary>A way to one player or, for 0, to all; null when he is gone.</summary>
    IRoomEvents? EventsOf(int actor)
    {
        if (actor == 0)
        {
            return All;
        }

        return Find(actor) is { } player ? hub.Clients.Client(player.Connection) : null;
    }

    RoomPlayer? Find(int actor) => players.Find(player => player.Actor == actor);

    RoomDoor Bounded(RoomDoor wanted) => new() { isOpen = wanted.isOpen, isVisible = wanted.isVisible, maxPlayers = Math.Min(wanted.maxPlayers, mostPlayers) };
}
