namespace SpiltInk;

/// <summary>Purchases, coupons, reminders and web pages.</summary>
public partial class SingleManager
{
    /// <summary>Buys a store product under the number that the game server gave for this try.</summary>
    public void Purchase(string sku, string iapnum)
    {
    }

    public void LoadPurchaseDetailListAsync()
    {
    }

    /// <summary>The store's price text of a product, or none.</summary>
    public string? GetPurchasePrice(string productid) => null;

    public void CouponNumberCheck(string couponnum)
    {
    }

    public void AddLocalPush()
    {
    }

    public void RemoveLocalPush()
    {
    }

    public void OpenWebView(string url)
    {
    }

    public void OpenCS()
    {
    }

    public void OpenFAQ()
    {
    }
}
