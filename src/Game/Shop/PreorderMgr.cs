namespace SpiltInk;

/// <summary>The reward of players who registered before the game came out: the store delivers it like a purchase, and the server sends it by mail.</summary>
public static class PreorderMgr
{
    /// <summary>Asks for what the store has delivered, until the server has looked at it. The game's start asks, too.</summary>
    public static void CheckPreorder()
    {
        var (preorder, isChecked) = (DataHandler.PlayData.preorder, !Storage.Saves.Get(Global.SAVE_Preorder, false));
        Log.Info($"PreorderMgr - CheckPreorder : {preorder} / {isChecked}");
        if (preorder == 0 && !isChecked && MainUIManager.Present != null)
        {
            SvConnectManager.Instance.Send<pPreorderReturn>(Errand.Tell, UrlApi.PreorderGoogle, ActionPreorderGoogle, cover: false);
        }
    }

    public static void AddPreorderItem(pIapConfirmData data)
    {
        if (data.productId == StoreOrder.Preorder)
        {
            Storage.Saves.Set(Global.SAVE_Preorder, true);
            CheckPreorder();
        }
    }

    static void ActionPreorderGoogle(pPreorderReturn reply)
    {
        DataHandler.PlayData.preorder = reply.preorder;
        DataHandler.SavePlayData();
        Storage.Saves.Set(Global.SAVE_Preorder, false);
        if (reply.preorder == pPreorderReturn.GrantedNow)
        {
            MailManager.Present?.AddMailCount();
            MainUIManager.Present?.OpenPopup1Button(LocalizationText.GetText("msg_preorderget"));
        }
    }
}
