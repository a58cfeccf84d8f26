namespace SpiltInk;

/// <summary>The shop.</summary>
public class ShopManager : Singleton<ShopManager>
{
    public void Init()
    {
    }

    public void OpenShop() => MainUIManager.NotOpenYet();

    public void OpenShopForce(eShopType shoptype) => MainUIManager.NotOpenYet();

    public void CloseShop()
    {
    }

    public void OpenSkin() => MainUIManager.NotOpenYet();

    public void CloseSkin()
    {
    }

    public void CheckList(bool bforce)
    {
    }

    /// <summary>The shop's work of every minute.</summary>
    public void UpdateMin()
    {
    }

    public void BuyShopItem(eShopType shoptype, int key) => MainUIManager.NotOpenYet();

    /// <summary>Opens the offer that belongs to a condition and its value, if there is one.</summary>
    public virtual void CheckPackPopup(eCondition condition, long value)
    {
    }

    public void ClosePackPopupBoss()
    {
    }

    public void SetTaxBox(bool bforce)
    {
    }

    public void SetPeerageItem(int ipeerageindex)
    {
    }

    /// <summary>Offers the bundle of the first purchase.</summary>
    public void OpenFirstBuyPackPopup() => MainUIManager.NotOpenYet();

    /// <summary>Takes the free box of the player's rank.</summary>
    public void BtnGetTax() => MainUIManager.NotOpenYet();

    /// <summary>Buys the bundle of the rank that is shown.</summary>
    public void BtnBuyPeerage() => MainUIManager.NotOpenYet();

    /// <summary>The store reports a paid purchase.</summary>
    public void IapConfirm(pIapConfirmData confirmdata)
    {
    }

    public void IapFail(pIapFailData faildata)
    {
    }
}
