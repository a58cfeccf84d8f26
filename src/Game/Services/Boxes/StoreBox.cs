namespace SpiltInk;

/// <summary>The store's question before a purchase. Nothing is ever charged, and it says so.</summary>
public class StoreBox : ServiceBox
{
    [Scene] readonly Text txtProduct = null!;
    [Scene] readonly Text txtPrice = null!;

    Action? confirm;
    Action? cancel;

    public static void Open(string productId, Action confirm, Action cancel)
    {
        var box = ServiceScreen.Instance.store;
        box.Object.SetActive(true);
        (box.confirm, box.cancel) = (confirm, cancel);
        var row = Array.Find(DataHandler.Shops, row => row.productId == productId);
        box.txtProduct.Value = row == null ? productId : LocalizationText.GetText(row.name);
        box.txtPrice.Value = row == null ? "" : DataHandler.GetShopPriceCash(row.id);
    }

    public void Confirm() => Answer(confirm);

    public override void Leave() => Answer(cancel);

    void Answer(Action? answer)
    {
        Object.SetActive(false);
        answer?.Invoke();
    }
}
