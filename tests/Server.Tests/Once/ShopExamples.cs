using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class ShopExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.ShopBuy, new pShopBuyData { id = IdPreset.Shop + 102, count = 3, aftGold = 40, aftGoldUsed = 2 }, Before: player => player.playCurrency.diaPaid = 1000),
        new(UrlApi.PreorderGoogle),
    ];
}
