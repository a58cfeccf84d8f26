namespace SpiltInk;

/// <summary>The free box and the offer of each rank.</summary>
public partial class ShopManager
{
    public void SetTaxBox(bool bforce)
    {
    }

    public void SetPeerageItem(int ipeerageindex)
    {
    }

    /// <summary>Takes the free box of the player's rank.</summary>
    public void BtnGetTax() => MainUIManager.NotOpenYet();

    /// <summary>Buys the bundle of the rank that is shown.</summary>
    public void BtnBuyPeerage() => MainUIManager.NotOpenYet();

    /// <summary>The shop's work of every minute.</summary>
    public void UpdateMin()
    {
    }
}
