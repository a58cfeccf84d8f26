namespace SpiltInk;

/// <summary>The shop.</summary>
public partial class ShopManager : Singleton<ShopManager>
{
    public void Init()
    {
    }

    public void OpenShop() => MainUIManager.NotOpenYet();

    public void OpenShopForce(eShopType shoptype) => MainUIManager.NotOpenYet();

    public void CloseShop()
    {
    }

    public void CheckList(bool bforce)
    {
    }

    /// <summary>Opens the offer that belongs to a condition and its value, if there is one.</summary>
    public virtual void CheckPackPopup(eCondition condition, long value)
    {
    }

    public void ClosePackPopupBoss()
    {
    }

    /// <summary>Offers the bundle of the first purchase.</summary>
    public void OpenFirstBuyPackPopup() => MainUIManager.NotOpenYet();
}
