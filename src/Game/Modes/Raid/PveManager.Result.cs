/*
 * Turns the verdict that the host has put into the room's and the players' properties into the
 * result screens. SetResult fills the banner and the panel but opens neither; ShowBanner and
 * OpenResult do that separately. Both of these also set iSummonTime, which holds the host back
 * from calling the next boss.
 */
using static XemDataFormat.RaidMultiplayer;

namespace SpiltInk;

/// <content>How the fight ended, and what it has brought.</content>
public partial class PveManager
{
    [Scene] readonly SceneObject goMainResult = null!;
    [Scene] readonly SceneObject goMainResultWin = null!;
    [Scene] readonly SceneObject goMainResultLose = null!;
    [Scene] readonly Overlay goPnResult = null!;
    [Scene] readonly SceneObject goResultWin = null!;
    [Scene] readonly SceneObject goResultLose = null!;
    [Scene] readonly Image imgResultBoss = null!;
    [Scene] readonly Text txtResultName = null!;
    [Scene] readonly Text txtResultDamage = null!;
    [Scene] readonly Text txtResultHp = null!;
    [Scene] readonly GoodsSimpleItem gsiResult = null!;
    [Scene] readonly Text txtResultGoods = null!;
    [Scene] readonly Text txtResultXn = null!;

    /// <summary>The verdict is there. The player's own part of it came before.</summary>
    void SetResult()
    {
        var (room, own) = (Rooms.Room!.Properties, Rooms.Self.Properties);
        var most = DataHandler.Const.raidTimePlay;
        // Turns the time the fight took into what is left of the limit. With a limit of 180, a
        // play time of 50 gives 130, while 0 counts as 1 and gives 179, and 200 gives 0. The limit
        // must be at least 1, or Clamp throws.
        iBattlePlayTime = most - Math.Clamp(room.Number(ROOM_PLAY_TIME), 1, most);
        var isWon = room.Flag(ROOM_RESULT);
        goMainResultWin.SetActive(isWon);
        goMainResultLose.SetActive(!isWon);
        goResultWin.SetActive(isWon);
        goResultLose.SetActive(!isWon);
        if (isWon)
        {
            // The loser's reward fields are left alone, and his mail count doesn't rise.
            ShowReward((eGoods)own.Number(PLAYER_REW_TYPE), own.Big(PLAYER_REW_CNT));
        }
        var boss = DataHandler.GetRaidBoss(RoomLevel);
        imgResultBoss.Sprite = isWon ? Assets.Sprite(PictureNames.Thanks(boss)) : Global.GetPveImage(boss);
        txtResultName.Value = $"[Lv {RoomLevel}] {DataHandler.GetMonsterName(boss)}";
        txtResultDamage.Value = FormatString.Text("all_formatvaluerank", Global.BigIntString1(own.Big(PLAYER_DEAL)), own.Number(PLAYER_RANK));
        txtResultHp.Value = Global.BigIntString1(room.Big(ROOM_LEFT_HP));
    }

    /// <summary>What waits in the mailbox. During an event it is more.</summary>
    void ShowReward(eGoods kind, BigInteger amount)
    {
        gsiResult.SetGoods(kind, amount);
        txtResultGoods.Value = Global.GetGoodsName(kind);
        var factor = DataHandler.GetOpenEventValue(eEventType.RaidReward);
        // A factor of zero or less hides the label. Otherwise up to two decimals appear, such as
        // x1.5 or x2; the amount above is shown as it was sent, not multiplied.
        txtResultXn.Object.SetActive(factor > 0);
        txtResultXn.Value = FormatString.Fill("x{0:0.##}", factor);
        MailManager.Present?.AddMailCount();
    }

    void ShowBanner()
    {
        MainUIManager.Present?.OnOffCanvas_7(true);
        goMainResult.SetActive(true);
        // SetRoomRemainTime takes one off with each tick of the room's clock, and the summon
        // button stays locked until none is left.
        iSummonTime = bHost ? SummonPause : 0;
    }

    void OpenResult()
    {
        SetBattleReady();
        // Must be set before SetRoomButtonReady, which reads it to lock the button and write the
        // countdown.
        iSummonTime = bHost ? SummonPause : 0;
        SetRoomButtonReady();
        goPnResult.Open();
    }
}
