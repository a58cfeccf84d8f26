namespace SpiltInk.Server;

/// <summary>Draws of weapons, costumes, companions and relics, for diamonds or a watched video.</summary>
internal static class DrawPaths
{
    /// <summary>The game's clock may run ahead: so long before its time a free draw counts as ready.</summary>
    static readonly TimeSpan Early = TimeSpan.FromSeconds(10);

    public static void Add(GameApi api)
    {
        api.Read(UrlApi.GachaRate, call => new DrawRoll(call.Tables.System, call.Now).Rates);
        foreach (var kind in DrawKind.All)
        {
            foreach (var count in DrawKind.Counts)
            {
                api.Once(kind.PathOf(count), call => Buy(call, kind, count));
            }

            api.Once(kind.Paths[^1], call => DrawFree(call, kind));
        }

        api.Again(UrlApi.TutorialGacha, DrawFirst);
    }

    static dGachaReturn Buy(PlayerCall call, DrawKind kind, int count)
    {
        var terms = Open(call, kind);
        Goods.Charge(call.Wallet, eGoods.Dia, terms.Price(count));
        return new dGachaReturn { result = Draw(call, kind, count) };
    }

    static dGachaReturn DrawFree(PlayerCall call, DrawKind kind)
    {
        var (terms, ad) = (Open(call, kind), call.Player.playAd);
        Refusal.Unless(kind.Used(ad) < terms.FreeDraws, "no free draw is left today");
        Refusal.Unless(call.Now + Early >= kind.ReadyAt(ad), "the next free draw isn't ready");
        kind.Used(ad)++;
        kind.ReadyAt(ad) = call.Now.AddSeconds(call.Tables.Constants.gachaAdsTime);
        return new dGachaReturn { isFree = true, result = Draw(call, kind, kind.FreeCount) };
    }

    /// <summary>The tutorial's gift is always the same weapon. Who has it already is told so again and gets nothing.</summary>
    static dGachaReturn DrawFirst(PlayerCall call)
    {
        var kind = DrawKind.All[0];
        Open(call, kind);
        Refusal.Unless(call.Player.playUser.tutorial <= DrawRules.FirstDrawStep, "the tutorial is past its draw");
        if (call.Player.playWeapon.datas.GetValueOrDefault(DrawRules.FirstDrawn) is not { have: true })
        {
            Grant(call, kind, [DrawRules.FirstDrawn]);
        }

        return new dGachaReturn { isFree = true, result = [DrawRules.FirstDrawn] };
    }

    static DrawTerms Open(PlayerCall call, DrawKind kind)
    {
        var terms = kind.Terms(call.Tables.Constants);
        Refusal.Unless(StageRules.IsReached(call.Player.playUser, call.Tables.Constants, terms.Area, terms.Stage), "the draw isn't open yet");
        return terms;
    }

    static int[] Draw(PlayerCall call, DrawKind kind, int count)
    {
        var roll = new DrawRoll(call.Tables.System, call.Now);
        var items = roll.Draw(kind, kind.Level?.Invoke(call.Player.playUser) ?? 1, count, Random.Shared);
        Grant(call, kind, items);
        return items;
    }

    static void Grant(PlayerCall call, DrawKind kind, int[] items)
    {
        var souls = Factor(call, eEventType.SoulReward);
        foreach (var item in items)
        {
            Rewards.Give(call, (eGoods)item, 1, souls);
        }

        call.Player.Count(kind.Drawn, items.Length);
        RaiseLevel(call, kind, items.Length);
    }

    static void RaiseLevel(PlayerCall call, DrawKind kind, int drawn)
    {
        if (kind.Level == null)
        {
            return;
        }

        var (player, factor) = (call.Player, Factor(call, kind.LevelEvent));
        if (kind.Experience != null)
        {
            kind.Experience(player.playUser) += (int)EventRules.Times(drawn, factor);
            kind.Level(player.playUser) = DrawRules.Level(call.Tables.System.sysGachaGearCount!, kind.Experience(player.playUser));
            return;
        }

        // The total record has counted them once by now.
        kind.Drawn(player.playRecordTotal) += (int)EventRules.Times(drawn, factor - 1);
        kind.Level(player.playUser) = DrawRules.Level(call.Tables.System.sysGachaComradeCount!, kind.Drawn(player.playRecordTotal));
    }

    static double Factor(PlayerCall call, eEventType type) => EventRules.Factor(call.Tables.System.sysEvent!, type, call.Now);
}
