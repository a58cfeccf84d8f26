namespace SpiltInk.Server;

/// <summary>
/// Growth of weapons and costumes. Levels paid in gold are rolled by the game, so the server asks whether the gold
/// explains them; everything else it reckons itself.
/// </summary>
internal sealed class GearPaths(GearFamily family)
{
    public static void Add(GameApi api)
    {
        new GearPaths(GearFamily.Weapons).Add(api, UrlApi.WeaponRein1, UrlApi.WeaponRein2, UrlApi.WeaponCompose, UrlApi.WeaponComposeAll);
        new GearPaths(GearFamily.Costumes).Add(api, UrlApi.CostumeRein1, UrlApi.CostumeRein2, UrlApi.CostumeCompose, UrlApi.CostumeComposeAll);
    }

    void Add(GameApi api, string forGold, string forDiamonds, string compose, string composeAll)
    {
        api.Once<pEquipReinData, pEquipReinReturn>(forGold, RaiseForGold, AddLevel);
        api.Once<pEquipReinData, pEquipReinReturn>(forDiamonds, RaiseForDiamonds, AddLevel);
        api.Once<pEquipComposeData, pEquipComposeReturn>(compose, Compose);
        api.Again(composeAll, ComposeAll);
    }

    pEquipReinReturn RaiseForGold(PlayerCall call, pEquipReinData body)
    {
        var (row, item, kind) = Raised(call, body);
        Refusal.UnlessMatched(body.aftFailCount >= 0 && body.goldUsed >= PriceFrom(body.befLevel, body.befFailCount), "the gold can't have bought so much");

        Goods.TakeGold(call, body.aftGold, body.aftGoldUsed);
        if (PriceFrom(item.level, item.failCount) is { IsZero: false } rest)
        {
            // Another device may have raised it meanwhile: then only what goes beyond that costs something, at the price without bad luck.
            Goods.ChargeLevels(call, (item.level, item.failCount) == (body.befLevel, body.befFailCount) ? body.goldUsed : rest);
            Raise(call, item, body.aftLevel, body.aftFailCount);
        }

        return new pEquipReinReturn { id = row.id };

        // Each failure since the last success has cost a try at the level reached.
        BigInteger PriceFrom(int level, int failCount)
        {
            var tries = Math.Max(0L, body.aftFailCount - (level == body.aftLevel ? (long)failCount : 0));
            var price = level > body.aftLevel ? 0 : tries * GearRules.Price1(row, kind, body.aftLevel);
            for (; level < body.aftLevel; level++)
            {
                price += GearRules.Price1(row, kind, level);
            }

            return price;
        }
    }

    pEquipReinReturn RaiseForDiamonds(PlayerCall call, pEquipReinData body)
    {
        var (row, item, kind) = Raised(call, body);
        var price = 0L;
        for (var level = item.level; level < body.aftLevel; level++)
        {
            price += GearRules.Price2(row, kind, level);
        }

        Goods.Charge(call.Wallet, eGoods.Dia, price);
        if (body.aftLevel > item.level)
        {
            Raise(call, item, body.aftLevel, failCount: 0);
        }

        return new pEquipReinReturn { id = row.id };
    }

    /// <summary>
    /// What shall be raised. A level before that lies below the stored one comes from a game that missed an earlier
    /// reply: only what lies beyond the stored level counts then.
    /// </summary>
    (GearRow Row, GearPlaySub Item, GearKind Kind) Raised(PlayerCall call, pEquipReinData body)
    {
        var (rows, place, item) = Owned(call, body.id);
        var kind = family.Kind(call.Tables.Constants);
        Refusal.UnlessMatched(body.befLevel >= 1 && body.befLevel <= item.level, "the stored level is lower");
        Refusal.UnlessMatched(body.aftLevel >= body.befLevel && body.aftLevel <= kind.MaxLevel, "impossible level");
        return (rows[place], item, kind);
    }

    void Raise(PlayerCall call, GearPlaySub item, int level, int failCount)
    {
        call.Player.Count(family.Raised, level - item.level);
        (item.level, item.failCount) = (level, failCount);
    }

    void AddLevel(PlayerCall call, pEquipReinData body, pEquipReinReturn reply)
    {
        var item = family.Find(call.Player, body.id)!;
        (reply.level, reply.failCount) = (item.level, item.failCount);
    }

    pEquipComposeReturn Compose(PlayerCall call, pEquipComposeData body)
    {
        var (rows, place, item) = Owned(call, body.id);
        Refusal.UnlessMatched(place + 1 < rows.Length && rows[place + 1].id == body.nextId, "not the next item");
        var kind = family.Kind(call.Tables.Constants);
        Refusal.UnlessMatched(body.composeCount >= 0 && body.composeCount <= GearRules.Compositions(kind, item.count), "too few copies");

        item.count -= body.composeCount * kind.ComposePrice;
        Rewards.Give(call, (eGoods)body.nextId, body.composeCount);
        call.Player.Count(family.Composed, body.composeCount);

        // The game counts the difference to what it sent.
        return new pEquipComposeReturn { id = body.id, count = item.count, nextId = body.nextId, nextCount = unchecked(body.befNextCount + body.composeCount) };
    }

    pEquipComposeAllReturn ComposeAll(PlayerCall call)
    {
        dHaveCount[] items =
        [
            .. from row in family.Rows(call.Tables.System)
               let item = family.Find(call.Player, row.id)
               select new dHaveCount { id = row.id, have = item is { have: true }, count = item?.count ?? 0 },
        ];
        call.Player.Count(family.Composed, GearRules.ComposeAll(items, family.Kind(call.Tables.Constants)));
        foreach (var made in items.Where(made => made.have))
        {
            var item = family.Entry(call.Player, made.id);
            (item.have, item.count) = (true, made.count);
        }

        return new pEquipComposeAllReturn { result = items };
    }

    (GearRow[] Rows, int Place, GearPlaySub Item) Owned(PlayerCall call, int id)
    {
        var rows = family.Rows(call.Tables.System);
        var item = family.Find(call.Player, id);
        Refusal.Unless(item is { have: true }, "not owned");
        return (rows, Array.FindIndex(rows, row => row.id == id), item);
    }
}
