using SpiltInk.Server;
using XemDataFormat;

namespace Server.Tests.Once;

internal sealed class ShopExamples : IExamples
{
    public IEnumerable<Example> All =>
    [
        new(UrlApi.ShopBuy, new pShopBuyData { id = IdPreset.Shop + 102, count = 3, aftGold = 40, aftGoldUsed = 2 }, Before: player => player.playCurrency.diaPaid = 1000),
        new(UrlApi.PreorderGoogle),
        new(PlatformApi.Order, new StoreOrder { productId = "qz_110012", attemptId = "7" }),
        new(PlatformApi.Coupon, Ask: server =>
        {
            server.AddCoupon(new Coupon("CLOVER", [new((int)eGoods.Dia, 500)], new DateTime(2024, 1, 1), new DateTime(2030, 1, 1), Uses: 2));
            return new CouponCode { code = "clover" };
        }),
    ];
}
