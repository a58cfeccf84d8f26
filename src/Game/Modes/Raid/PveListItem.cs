/*
 * Fills one row of the lobby's list from a room entry, hides it when there is none, and passes its
 * code on to PveManager to join.
 */
namespace SpiltInk;

/// <summary>An open room in the raid's lobby.</summary>
public class PveListItem : Component
{
    [Scene] readonly Text txtCode = null!;
    [Scene] readonly Text txtName = null!;
    [Scene] readonly Text txtCount = null!;
    [Scene] readonly Image imgBoss = null!;
    [Scene] readonly Button btnJoin = null!;
    [Scene] readonly SceneObject goFull = null!;

    public void Show(RoomEntry? room)
    {
        Object.SetActive(room != null);
        if (room == null)
        {
            return;
        }
        var level = new RoomProperties(room.properties).Number(RaidMultiplayer.ROOM_LEVEL);
        var (boss, most) = (DataHandler.GetRaidBoss(level), DataHandler.Const.joinUserMax);
        txtCode.Value = room.code;
        txtName.Value = $"[Lv {level}] {DataHandler.GetMonsterName(boss)}";
        txtCount.Value = $"{room.playerCount} / {most}";
        imgBoss.Sprite = Global.GetPveImage(boss);
        // A room is full as soon as the count reaches the limit: with a limit of 4, three players
        // leave it open and four close it.
        btnJoin.Interactable = room.playerCount < most;
        goFull.SetActive(!btnJoin.Interactable);
    }

    /// <summary>
    /// The code is read back from the label, so the shown room is the one joined.
    /// </summary>
    public void BtnJoin() => PveManager.Instance.TryJoinRoom(txtCode.Value);
}
