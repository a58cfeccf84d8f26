using static XemDataFormat.eGoods;

namespace SpiltInk.Server;

/// <summary>What the shop sells, in the order in which it is shown.</summary>
internal static class Shop
{
    /// <summary>The first purchase, which the game offers by its id.</summary>
    public const int FirstPurchase = IdPreset.Shop + 28;

    const int PeerageRows = IdPreset.Shop + 1000;
    const int TaxBoxRows = IdPreset.Shop + 2000;
    const int PassDays = 30;
    const int PassPrice = 9900;

    static readonly (int id, string product)[] PassProducts =
    [
        ((int)ePassType.Monster, "qz_130001"),
        ((int)ePassType.Dungeon, "qz_130002"),
        ((int)ePassType.Pve, "qz_130004"),
        ((int)ePassType.Gold, "qz_130003"),
        ((int)ePassType.Pvp, "qz_130005"),
    ];

    public static dShop[] Rows() =>
    [
        .. Diamonds(),
        .. Packages(),
        .. Items(),
        .. Exchange(200, eShopType.Pve, Crystal, Comrades.Id(46), IdPreset.Costume + 31),
        .. Exchange(300, eShopType.Pvp, BattleCoin, Comrades.Id(51), IdPreset.Weapon + 31),
        .. Growth(400, eShopType.Comrade, SoulStone, "treat"),
        .. Growth(500, eShopType.Relic, RelicStone, "polish"),
        .. Hero.Peerages().Select((rank, i) => PeerageOffer(rank, i + 1)),
        .. Hero.Peerages().Select((rank, i) => TaxBox(rank, i + 1)),
        .. PassProducts.Select(pass => Pass(pass.id, pass.product)),
        .. Skins(),
    ];

    /// <summary>Packages offered right after the first clear of a stage.</summary>
    public static dShopPop[] Offers() =>
    [
        Offer(13, 120),
        Offer(14, 220),
        Offer(16, 320),
        Offer(15, 520),
    ];

    static IEnumerable<dShop> Diamonds()
    {
        yield return Limit(Row(1, eShopType.Dia, "ad", AdsC, 1, (Dia, 50)), eLimitCond.Daily, 1);
        (int diamonds, int bonus, int price)[] rows = [(1000, 100, 1200), (2400, 300, 2500), (8000, 2000, 9900), (17000, 17000, 29000), (35000, 35000, 59000)];
        foreach (var (i, row) in rows.Index())
        {
            yield return Cash(Row(2 + i, eShopType.Dia, $"dia{i + 1}", eGoods.Cash, row.price, (Dia, row.diamonds), (Dia, row.bonus)));
        }
    }

    /// <summary>The advertisement packages begin with the right that they give.</summary>
    static IEnumerable<dShop> Packages()
    {
        yield return Once(Package(12, "adfree", 29000, (AdsC, 1), (Dia, 3000), (DgTicket, 10)));
        yield return Once(Package(18, "adfree", 19000, (AdsB, 1), (Dia, 2000), (DgTicket, 10)));
        yield return Once(Package(19, "adfree", 9900, (AdsA, 1), (Dia, 1000), (DgTicket, 10)));
        yield return Once(Package(13, "package1", 3900, (Dia, 1000), (Protein, 500), (SoulStone, 100)));
        yield return Once(Package(14, "package2", 9900, (Dia, 3000), (Protein, 1500), (SoulStone, 300)));
        yield return Once(Package(15, "package3", 19000, (Dia, 6000), (Protein, 3000), (SoulStone, 600)));
        yield return Limit(Package(16, "package2", 5900, (Dia, 2000), (DgTicket, 20)), eLimitCond.Weekly, 1);
        yield return Limit(Package(17, "package2", 5900, (Dia, 2000), (RelicStone, 200)), eLimitCond.Weekly, 1);
        yield return Once(Package(28, "package1", 1200, (Dia, 1000), ((eGoods)(IdPreset.Weapon + 11), 1), ((eGoods)(IdPreset.Costume + 11), 1)));
    }

    static IEnumerable<dShop> Items()
    {
        (eGoods goods, int amount, int price, string path)[] rows =
        [
            (GoldRate, 500, 100, "gold"),
            (DgTicket, 1, 100, "dgticket"),
            (BattleTicket, 1, 50, "battleticket"),
            (Protein, 10, 20, "protein"),
            (SoulStone, 10, 20, "soulstone"),
            (RelicStone, 10, 40, "relicstone"),
            (Ring, 1, 20, "ring"),
        ];
        return rows.Select((row, i) => Row(101 + i, eShopType.Item, row.path, Dia, row.price, (row.goods, row.amount)));
    }

    /// <summary>What raids and duels earn buys goods every week, and one companion and one item ever. Those two show their own pictures.</summary>
    static IEnumerable<dShop> Exchange(int first, eShopType type, eGoods price, int comrade, int item)
    {
        yield return Limit(Row(first + 1, type, "dia1", price, 20, (Dia, 100)), eLimitCond.Weekly, 5);
        yield return Limit(Row(first + 2, type, "soulstone", price, 10, (SoulStone, 50)), eLimitCond.Weekly, 5);
        yield return Limit(Row(first + 3, type, "relicstone", price, 10, (RelicStone, 20)), eLimitCond.Weekly, 5);
        yield return Limit(Row(first + 4, type, "protein", price, 10, (Protein, 100)), eLimitCond.Weekly, 5);
        yield return Once(Row(first + 5, type, "", price, 100, ((eGoods)comrade, 1)));
        yield return Once(Row(first + 6, type, "", price, 200, ((eGoods)item, 1)));
    }

    static IEnumerable<dShop> Growth(int first, eShopType type, eGoods stone, string path)
    {
        (int amount, int price)[] rows = [(100, 300), (300, 800), (1000, 2400)];
        return rows.Select((row, i) =>
            Limit(Row(first + i + 1, type, $"{path}{i + 1}", Dia, row.price, (stone, row.amount), (Protein, row.amount)), eLimitCond.Daily, 1));
    }

    static dShop PeerageOffer(dPeerage rank, int number)
    {
        var row = Once(Cash(Row(PeerageRows - IdPreset.Shop + number, eShopType.Peerage, rank.path, eGoods.Cash, 2500, (Dia, 1000 + 100 * number), (DgTicket, 10))));
        row.name = $"{rank.path}_name";
        row.openPeerage = rank.id;
        row.saleRate = 50;
        return row;
    }

    static dShop TaxBox(dPeerage rank, int number)
    {
        var row = Limit(Row(TaxBoxRows - IdPreset.Shop + number, eShopType.TaxBox, rank.path, DiaF, 0, (Dia, 50 + 2 * number), (DgTicket, 1)), eLimitCond.Daily, 1);
        row.openPeerage = rank.id;
        return row;
    }

    /// <summary>A pass that counts by the day is bought for a month, the others for good.</summary>
    static dShop Pass(int id, string product)
    {
        var row = Row(id - IdPreset.Shop, eShopType.Pass, "pass", eGoods.Cash, PassPrice);
        row.productId = product;
        row.rewards = [new dItemCount()];
        return id == (int)ePassType.Dungeon ? Limit(row, eLimitCond.PeriodDay, 1, PassDays) : Once(row);
    }

    static IEnumerable<dShop> Skins()
    {
        (eGoods price, int amount)[] prices = [(Dia, 2000), (Dia, 4000), (AdsC, 1), (eGoods.Cash, 9900)];
        return prices.Zip(Hero.Skins().Skip(1), (price, skin) =>
        {
            var row = Once(Row(skin.id - IdPreset.Shop, eShopType.VelmoraSkin, skin.path, price.price, price.amount, ((eGoods)skin.id, 1)));
            row.name = skin.name;
            return price.price == eGoods.Cash ? Cash(row) : row;
        });
    }

    static dShop Package(int number, string path, int price, params (eGoods kind, int amount)[] rewards) =>
        Cash(Row(number, eShopType.Package, path, eGoods.Cash, price, rewards));

    static dShop Row(int number, eShopType type, string path, eGoods priceType, int price, params (eGoods kind, int amount)[] rewards) => new(
        IdPreset.Shop + number, path, $"s{(IdPreset.Shop + number) % 100000:00000}_name", type, priceType, price,
        [.. rewards.Select(reward => new dItemCount((int)reward.kind, reward.amount))]);

    static dShop Cash(dShop row)
    {
        row.productId = $"qz_{row.id}";
        return row;
    }

    static dShop Once(dShop row) => Limit(row, eLimitCond.Times, 1);

    static dShop Limit(dShop row, eLimitCond period, int count, int length = 0)
    {
        row.limitCond = period;
        row.limitCount = count;
        row.limitValue = length;
        return row;
    }

    static dShopPop Offer(int number, int stage) => new() { shopId = IdPreset.Shop + number, condType = eCondition.StageClear, condValue = stage };
}
