using Microsoft.AspNetCore.SignalR;

namespace SpiltInk;

/// <content>What the server tells.</content>
public sealed partial class ServerRooms
{
    void Hear(ServerLine line)
    {
        line.On<RoomEntry[]>(nameof(IRoomEvents.InLobby), OnLobby);
        line.On<RoomEntry>(nameof(IRoomEvents.ListChanged), room => Listener?.OnRoomListUpdate([room]));
        line.On(nameof(IRoomEvents.Created), () => Listener?.OnCreatedRoom());
        line.On<RoomRefusal>(nameof(IRoomEvents.NotCreated), why => Refused(() => Listener?.OnCreateRoomFailed(why.code, why.text)));
        line.On<RoomView>(nameof(IRoomEvents.Joined), OnJoined);
        line.On<RoomRefusal>(nameof(IRoomEvents.NotJoined), why => Refused(() => Listener?.OnJoinRoomFailed(why.code, why.text)));
        line.On(nameof(IRoomEvents.Left), OnLeft);
        line.On<RoomMember>(nameof(IRoomEvents.PlayerEntered), OnPlayerEntered);
        line.On<int>(nameof(IRoomEvents.PlayerLeft), OnPlayerLeft);
        line.On<int>(nameof(IRoomEvents.MasterChanged), actor => WithPlayer(actor, player => Listener?.OnMasterSwitched(player)));
        line.On<RoomProperty[]>(nameof(IRoomEvents.RoomChanged), OnRoomChanged);
        line.On<RoomDoor>(nameof(IRoomEvents.DoorChanged), OnDoorChanged);
        line.On<int, RoomProperty[]>(nameof(IRoomEvents.PlayerChanged), OnPlayerChanged);
        line.On<RoomCall>(nameof(IRoomEvents.Called), call => Listener?.OnCalled(call));
    }

    void OnOpened()
    {
        State = RoomLineState.Connected;
        Listener?.OnConnected();
    }

    void OnClosed(Exception? error)
    {
        Forget();
        Listener?.OnDisconnected(error switch
        {
            null => RoomDisconnect.ServerLogic,
            HubException => RoomDisconnect.OperationLimit,
            LineFailedException => RoomDisconnect.ServerTimeout,
            TimeoutException => RoomDisconnect.ClientTimeout,
            _ => RoomDisconnect.Other,
        });
    }

    void OnLobby(RoomEntry[] rooms)
    {
        State = RoomLineState.Lobby;
        Listener?.OnJoinedLobby();
        Listener?.OnRoomListUpdate(rooms);
    }

    void OnJoined(RoomView view)
    {
        Room = new JoinedRoom(view, Self);
        State = RoomLineState.Room;
        Listener?.OnJoinedRoom();
    }

    void OnLeft()
    {
        (State, Room) = (RoomLineState.Connected, null);
        Self.Leave();
        Listener?.OnLeftRoom();
        Listener?.OnConnected();
    }

    void OnPlayerEntered(RoomMember member)
    {
        var player = new RoomPlayer().Enter(member);
        Room?.Players.Add(player);
        Listener?.OnPlayerEntered(player);
    }

    void OnPlayerLeft(int actor) => WithPlayer(actor, player =>
    {
        Room?.Players.Remove(player);
        Listener?.OnPlayerLeft(player);
    });

    void OnRoomChanged(RoomProperty[] changes)
    {
        Room?.Properties.Set(changes);
        Listener?.OnRoomChanged(new RoomProperties(changes));
    }

    void OnDoorChanged(RoomDoor door)
    {
        Room?.Door = door;
        Listener?.OnDoorChanged();
    }

    void OnPlayerChanged(int actor, RoomProperty[] changes) => WithPlayer(actor, player =>
    {
        player.Properties.Set(changes);
        Listener?.OnPlayerChanged(player, new RoomProperties(changes));
    });

    void Refused(Action tell)
    {
        State = before;
        tell();
    }

    void WithPlayer(int actor, Action<RoomPlayer> act)
    {
        if (Room?.Find(actor) is { } player)
        {
            act(player);
        }
    }
}
