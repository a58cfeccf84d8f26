using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>The heroes of all players on the field.</content>
public partial class PveManager
{
    /// <summary>Which figures for other players are taken, and by whom.</summary>
    bool[] playerIndexArrange = [];
    readonly Dictionary<int, int> playerIndexDic = [];

    /// <summary>Where the own hero stands in raids.</summary>
    Vector3 v3CharPos = CreatureHandler.raidOstPos;

    /// <summary>Tells the others where the player's hero stands now; false when there is nobody to tell.</summary>
    public bool UpdateCharPosition(Vector3 v3worldpos)
    {
        if (!IsInRoom && !IsInLobby)
        {
            return false;
        }
        v3CharPos = v3worldpos;
        Rooms.SetOwn(RoomProperty.Of(PLAYER_POSITION, v3CharPos));
        return true;
    }

    void ShowFigure(RoomPlayer player)
    {
        var free = Array.IndexOf(playerIndexArrange, false);
        if (player == Rooms.Self || free < 0 || !playerIndexDic.TryAdd(player.Actor, free))
        {
            return;
        }
        playerIndexArrange[free] = true;
        CreatureHandler.SetRaidAnotherOstOn(free, player.Properties.Number(PLAYER_WEAPONVIEW), player.Properties.Number(PLAYER_COSTUMEVIEW));
        PlaceFigure(player);
    }

    void PlaceFigure(RoomPlayer player)
    {
        if (playerIndexDic.TryGetValue(player.Actor, out var index))
        {
            CreatureHandler.SetRaidAnotherOstPos(index, ObjectDrag.ClampWorldPos(player.Properties.Place(PLAYER_POSITION) ?? CreatureHandler.raidOstPos));
        }
    }

    void HideFigure(RoomPlayer player)
    {
        if (playerIndexDic.Remove(player.Actor, out var index))
        {
            playerIndexArrange[index] = false;
            CreatureHandler.SetRaidAnotherOstOff(index);
        }
    }

    void FreeFigures()
    {
        Array.Clear(playerIndexArrange);
        playerIndexDic.Clear();
        CreatureHandler.UnloadRaidAnotherOst();
        CreatureHandler.ResetRaidAnotherOst();
    }
}
