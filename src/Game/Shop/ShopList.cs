namespace SpiltInk;

/// <summary>The cards of one page of the shop, each kind of page with a card of its own.</summary>
public class ShopList : Component, IListSource
{
    [Scene] readonly ShopItem goodsCard = null!;
    [Scene] readonly PackageItem packageCard = null!;
    [Scene] readonly ShopPeerageItem rankCard = null!;

    eShopType type;

    RecycledList List => Get<RecycledList>()!;

    ShopCard Template => type switch
    {
        eShopType.Package or eShopType.Comrade or eShopType.Relic => packageCard,
        eShopType.Peerage => rankCard,
        _ => goodsCard,
    };

    /// <summary>Nothing is for sale here.</summary>
    public bool IsEmpty => List.Length == 0;

    /// <summary>There is more than can be seen at once.</summary>
    public bool IsLong => List.MaxPosition > 0;

    /// <summary>Shows a page from its start.</summary>
    public void Show(eShopType shoptype)
    {
        type = shoptype;
        List.Source ??= this;
        List.Reload();
    }

    public void Refresh() => List.Refresh();

    int IListSource.GetNumberOfCells(RecycledList list) => DataHandler.GetShopKeys(type)?.Count ?? 0;

    float IListSource.GetCellViewSize(RecycledList list, int dataIndex) => Template.Object.UseRect().Size.X;

    ListCell IListSource.GetCellView(RecycledList list, int dataIndex, int cellIndex)
    {
        var card = list.GetCell(Template);
        card.SetData(type, dataIndex);
        return card;
    }
}
