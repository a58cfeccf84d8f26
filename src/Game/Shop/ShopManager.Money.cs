using System.Runtime.CompilerServices;

namespace SpiltInk;

/// <summary>
/// Purchases with money: the server opens them, the store asks the player, and the server hears how it ended. Whatever
/// is paid for comes by mail.
/// </summary>
public partial class ShopManager
{
    /// <summary>Attempts whose receipts are on their way to the server.</summary>
    readonly HashSet<string> handedIn = [];

    /// <summary>What was paid for on a bad line is shown as soon as the line is good.</summary>
    public void RestorePurchases()
    {
        if (Buying == null)
        {
            Service.Platform.RestorePurchases();
        }
    }

    /// <summary>The store reports a paid purchase, perhaps one of an earlier day.</summary>
    public void IapConfirm(pIapConfirmData confirmdata)
    {
        LogStep();
        if (!handedIn.Add(confirmdata.playIapId))
        {
            return;
        }
        confirmdata.shopId = DataHandler.GetShopOfProduct(confirmdata.productId)?.id ?? IdPreset.None;
        SvConnectManager.Instance.Send<pShopBuyReturn, pIapConfirmData>(
            Errand.Tell, UrlApi.ShopConfirm, confirmdata, ActionIapConfirm, ActionIapConfirmFail, () => GoOn(confirmdata), cover: false);
    }

    /// <summary>The store reports that nothing was paid.</summary>
    public void IapFail(pIapFailData faildata)
    {
        LogStep();
        if (Buying is not { Attempt.Length: > 0 } purchase)
        {
            return;
        }
        (faildata.shopId, faildata.playIapId) = (purchase.Row.id, purchase.Attempt);
        SvConnectManager.Instance.RequestSvPost<pIapFailReturn, pIapFailData>(
            false, 0, UrlApi.GetUrl(UrlApi.ShopFail), static (_, _) => { }, null, faildata, bdatasave: false, blogin: true);

        // The server only notes it: nobody waits for that.
        ActionBuyProcessFinish();
    }

    void TryMoney(Purchase purchase)
    {
        purchase.IsUnderWay = true;
        purchase.HoldCover();
        SvConnectManager.Instance.RequestSvPost<pIapTryReturn, pIapTryData>(
            true, 0, UrlApi.GetUrl(UrlApi.ShopTry), ActionIapTry, ActionIapTryFail, new pIapTryData { shopId = purchase.Row.id, store = Global.Store }, bdatasave: false, blogin: true);
    }

    static void LogStep([CallerMemberName] string step = "") => Log.Info($"IAP - ShopManager - {step}");

    void ActionIapTry(pIapTryReturn result, pIapTryData request)
    {
        LogStep();
        if (result.avail && Buying is { } purchase)
        {
            purchase.Attempt = result.playIapId;
            SingleManager.Instance.Purchase(purchase.Row.productId, purchase.Attempt);
            return;
        }
        ActionBuyProcessFinish();

        // The new catalogue shows on the card why it isn't allowed.
        CheckList(true);
    }

    void ActionIapTryFail(SvError error, pIapTryData request)
    {
        LogStep();
        ActionBuyProcessFinish();
    }

    void ActionIapConfirm(pShopBuyReturn result, pIapConfirmData request)
    {
        LogStep();
        Finish(request);
        if (result.playShop == null || DataHandler.GetShop(request.shopId) is not { } row)
        {
            return;
        }
        TakeOver(row.shopType, row, result);
        if (row.shopType != eShopType.Pass)
        {
            var goods = DataHandler.AddGoods(eGoodsGet.Shop, false, false, row.rewards, null, null, true);
            MainUIManager.Instance.OpenPopupGoodsGet(goods, LocalizationText.GetText("all_buycomp"), LocalizationText.GetText("msg_getfrommail"));
            MailManager.Instance.AddMailCount();
        }
    }

    void ActionIapConfirmFail(SvError error, pIapConfirmData request)
    {
        LogStep();
        Finish(request);
    }

    /// <summary>The server has said its last word.</summary>
    void Finish(pIapConfirmData request)
    {
        TryEnd(request);
        handedIn.Remove(request.playIapId);
        SingleManager.Instance.FinishPurchase(request.playIapId);
    }

    /// <summary>The player doesn't wait any longer. What he has paid for comes all the same: the store has told the server of the order.</summary>
    void GoOn(pIapConfirmData request)
    {
        if (TryEnd(request))
        {
            var isPass = DataHandler.GetShop(request.shopId)?.shopType == eShopType.Pass;
            MainUIManager.Instance.OpenPopup1Button(LocalizationText.GetText(isPass ? "pass_soon" : "msg_getfrommail"));
        }
    }

    /// <summary>Ends the purchase that the receipt is for. A late receipt leaves a newer purchase alone.</summary>
    bool TryEnd(pIapConfirmData request)
    {
        var isAwaited = Buying is { } purchase && purchase.Attempt == request.playIapId;
        if (isAwaited)
        {
            ActionBuyProcessFinish();
        }
        return isAwaited;
    }
}
