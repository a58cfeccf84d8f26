/*
 * Sends and shows raid chat and runs the host's paid call for help. Messages for all raids go
 * through ChatManager, those for the room through Rooms. A call for help is first asked of the
 * server; its reply starts a countdown in iChatPromotionTime, which CheckPromotionTime lowers each
 * second and which blocks the button until it reaches zero.
 */
namespace SpiltInk;

/// <content>The chat of all raids, the room's own, and calls for help.</content>
public partial class PveManager
{
    const int PromotionPause = 60;

    [Scene] readonly RaidChat chatLobby = null!;
    [Scene] readonly RaidChat chatRoom = null!;
    [Scene] readonly Button btnBattleChatPromotion = null!;
    [Scene] readonly Image imgPromotionPrice = null!;
    [Scene] readonly Text txtPromotionPrice = null!;

    /// <summary>Seconds until the host may call for help again.</summary>
    int iChatPromotionTime;

    public void AppendPveChat(string strtext)
    {
        chatLobby.AppendRaid(strtext);
        chatRoom.AppendRaid(strtext);
    }

    /// <summary>Says something to the player's room or to all raids; false when it can't be sent now.</summary>
    public bool Say(string text, bool isForRoom)
    {
        // Needed for room messages as well, although they don't travel through ChatManager.
        // IsChatOpen has already told the player why nothing is sent.
        if (!IsChatOpen())
        {
            return false;
        }
        text = BanWordFilter.FilterSpChar(BanWordFilter.Filter(text));
        if (!isForRoom)
        {
            return ChatManager.Instance.SendChatMessage(eChatChannel.PVE, text);
        }
        if (IsInRoom)
        {
            Rooms.Call(new RoomCall { name = RaidCalls.SetRoomChatC, texts = [text] });
        }
        return IsInRoom;
    }

    /// <summary>The host calls for help in the chat of all raids, for a price.</summary>
    public void BtnBattleChatPromotion()
    {
        if (iChatPromotionTime > 0)
        {
            return;
        }
        if (DataHandler.Dia <= 0)
        {
            Tell(LocalizationText.GetText("msg_nogood"));
        }
        else if (IsChatOpen() && iLoading < 1 && SvConnectManager.Instance.MayBegin())
        {
            SvConnectManager.Instance.Send<cPlayGoods>(Errand.Ask, UrlApi.RaidPromote, ActionRoomPromoteSuccess);
        }
    }

    void ActionRoomPromoteSuccess(cPlayGoods reply)
    {
        // The goods are booked before the room is checked, since the reply counts even if the
        // player has left meanwhile.
        TakeGoods(reply);
        if (!IsInRoom)
        {
            return;
        }
        iChatPromotionTime = PromotionPause;
        CallIn(1, CheckPromotionTime);
        SetRoomButtonReady();
    }

    void ShowPromotionPrice()
    {
        var (goods, price) = (DataHandler.Const.raidPromoteType, DataHandler.Const.raidPromoteValue);
        imgPromotionPrice.Sprite = Global.GetGoodIcon(goods);
        txtPromotionPrice.Value = Price.Write(goods, price);
        // A price equal to what the player owns still counts as affordable.
        txtPromotionPrice.Color = Price.ColorOf(price <= DataHandler.GetGoods(goods));
    }

    void CheckPromotionTime()
    {
        // Calls itself again only while time is left: from 60 it runs sixty times, and the last
        // run, at 0, still refreshes the button.
        iChatPromotionTime--;
        if (iChatPromotionTime > 0)
        {
            CallIn(1, CheckPromotionTime);
        }
        SetRoomButtonReady();
    }

    void StopPromotion()
    {
        // Both belong together: a call still waiting would count on from 0 to -1.
        iChatPromotionTime = 0;
        CancelCalls(CheckPromotionTime);
    }

    void SetRoomChatC(string message, string id, string name, int peerage, int rank)
    {
        // The filter runs on arrival too, so the display doesn't rely on what the sender's game
        // has done.
        if (!ChatManager.Instance.IsBlockedUser(id))
        {
            chatRoom.AppendRoom(Global.GetChatMessage(BanWordFilter.Filter(message), id, name, peerage, rank, false));
        }
    }

    void SetRoomPromotedC(string host, int peerage, int rank) => chatRoom.AppendRoom(Global.GetChatPromoted(host, peerage, rank, false));

    /// <summary>
    /// More than a question: when the chat is down, it also shows the network message, so callers
    /// need none of their own.
    /// </summary>
    static bool IsChatOpen()
    {
        var isOpen = ChatManager.Instance.IsConnected(eChatChannel.PVE);
        if (!isOpen)
        {
            Tell(LocalizationText.GetText("error_checknetwork"));
        }
        return isOpen;
    }
}
