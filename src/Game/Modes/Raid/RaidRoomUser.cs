using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <summary>A player in the list of a raid room.</summary>
public class RaidRoomUser : Component
{
    static readonly Color clrReady = Color.Parse("#F6FD40");

    [Scene] readonly Text txtPlayerName = null!;
    [Scene] readonly Text txtShare = null!;
    [Scene] readonly SceneObject imgPlayerReady = null!;
    [Scene] readonly SceneObject imgHost = null!;

    /// <param name="player">Who it is; none hides the row.</param>
    /// <param name="shareOf">Tells a player's share of the damage, in millionths, while there is a fight.</param>
    public void Show(RoomPlayer? player, Func<RoomPlayer, int?> shareOf)
    {
        Object.SetActive(player != null);
        if (player == null)
        {
            return;
        }
        var (peerage, share) = (player.Properties.Number(PLAYER_PEERAGE), shareOf(player));
        var isReady = share == null && player.Properties.Flag(PLAYER_READY);
        txtPlayerName.Value = $"[{DataHandler.GetPeerageLevel(peerage)}:{DataHandler.GetPeerageName(peerage)}] {player.Name}";
        txtPlayerName.Color = isReady ? clrReady : Color.White;
        txtPlayerName.OutlineOn = isReady;
        txtShare.Value = share is { } part ? FormatString.ToFloatPer1(part) : "";
        imgPlayerReady.SetActive(isReady);
        imgHost.SetActive(player.IsHost);
    }
}
