namespace SpiltInk;

/// <summary>Velmora's wardrobe.</summary>
public partial class ShopManager
{
    public void OpenSkin() => MainUIManager.NotOpenYet();

    public void CloseSkin()
    {
    }
}
