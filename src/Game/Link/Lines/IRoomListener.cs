namespace SpiltInk;

/// <summary>Hears what happens on the line of the rooms.</summary>
public interface IRoomListener
{
    void OnConnected();

    void OnDisconnected(RoomDisconnect cause);

    void OnJoinedLobby();

    /// <summary>Hears of rooms that are new, have changed or are gone.</summary>
    void OnRoomListUpdate(RoomEntry[] rooms);

    void OnCreatedRoom();

    void OnCreateRoomFailed(int code, string text);

    void OnJoinedRoom();

    void OnJoinRoomFailed(int code, string text);

    void OnLeftRoom();

    void OnPlayerEntered(RoomPlayer player);

    void OnPlayerLeft(RoomPlayer player);

    /// <summary>The host has gone, and the first of the others stands in his place.</summary>
    void OnMasterSwitched(RoomPlayer master);

    void OnRoomChanged(RoomProperties changes);

    /// <summary>The room has opened or closed.</summary>
    void OnDoorChanged();

    void OnPlayerChanged(RoomPlayer player, RoomProperties changes);

    void OnCalled(RoomCall call);
}
