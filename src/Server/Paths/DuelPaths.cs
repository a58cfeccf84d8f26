namespace SpiltInk.Server;

/// <summary>Duels: the season, the rivals, the fights, and what they bring.</summary>
internal static class DuelPaths
{
    const int Skills = 5;

    public static void Add(GameApi api)
    {
        api.Again(UrlApi.PvpInfo, Show);
        api.Once(UrlApi.PvpMatchRefreshFree, call => Refresh(call, PayWithFreeOne), AddRivals);
        api.Once(UrlApi.PvpMatchRefreshPaid, call => Refresh(call, PayWithDiamonds), AddRivals);
        api.Once(UrlApi.PvpMatchRefreshBattle, call => Refresh(call, PayWithFights), AddRivals);
        api.Again<cPvpSpec>(UrlApi.PvpSpec, KeepSpec);
        api.Once<pPvpStartData, pPvpStartReturn>(UrlApi.PvpBattleStart, Join);
        api.Once<pPvpResult, pPvpResultReturn>(UrlApi.PvpBattleFinish, Finish);
        api.Again(UrlApi.PvpReward, TakeSeasonReward);
        api.Again(string.Format(CultureInfo.InvariantCulture, UrlApi.PvpPraise, "{id}"), Applaud);
    }

    static dPvpData Show(PlayerCall call)
    {
        var season = Enter(call);
        Boards.ShowPlayer(call);
        if (!HasUnfought(call.Player.duels))
        {
            Rivals.Choose(call);
        }

        return new dPvpData { sysPvp = season, playPvpMatch = Rivals.List(call, season) };
    }

    static pPvpMatchListReturn Refresh(PlayerCall call, Action<PlayerCall, dPvpSystem> pay)
    {
        pay(call, Enter(call));
        Rivals.Choose(call);
        return new pPvpMatchListReturn();
    }

    static void PayWithFreeOne(PlayerCall call, dPvpSystem season)
    {
        Refusal.Unless(call.Player.duels.freeRefreshes > 0, "no free rivals left");
        call.Player.duels.freeRefreshes--;
    }

    static void PayWithDiamonds(PlayerCall call, dPvpSystem season) => Goods.Charge(call.Wallet, eGoods.Dia, season.matchPrice);

    static void PayWithFights(PlayerCall call, dPvpSystem season) => Refusal.Unless(
        call.Player.duels.rivals.Length > 0 && !HasUnfought(call.Player.duels),
        "a rival waits for his duel");

    static bool HasUnfought(DuelState duels) => duels.rivals.Any(rival => rival.card.battleResult == eBattleResult.None);

    static void AddRivals(PlayerCall call, pPvpMatchListReturn reply) => reply.playPvpMatch = Rivals.List(call, Seasons.At(call.Now));

    static jBody KeepSpec(PlayerCall call, cPvpSpec body)
    {
        Enter(call);
        Keep(call, body);
        return new jBody("");
    }

    /// <summary>Charges the entry. A duel that is never reported costs no more than that.</summary>
    static pPvpStartReturn Join(PlayerCall call, pPvpStartData body)
    {
        var season = Enter(call);
        var (record, duels) = (call.Player.playPvpRecord, call.Player.duels);
        var rival = Array.Find(duels.rivals, rival => rival.card.vsUserId == body.vsUserId);
        Refusal.Unless(rival is { card.battleResult: not eBattleResult.Win }, "no such rival, or a beaten one");
        Refusal.Unless(body.pvpSpec != null, eErrorCode.NOT_MATCHED_SPEC, "no values to fight with");
        Keep(call, body.pvpSpec);
        Goods.Charge(call.Wallet, eGoods.BattleTicket, DuelRules.TicketPrice(season, record, call.Tables.Constants));
        record.joinFree = Math.Max(0, record.joinFree - 1);
        Tally.Add(ref record.dailyTry, ref record.weeklyTry, ref record.tryCount);
        duels.opponent = rival;
        return new pPvpStartReturn
        {
            enemyName = rival.card.playerName,
            enemyTier = rival.card.tier,
            enemyPoint = rival.card.point,
            enemyWin = rival.card.winCount,
            enemyDraw = rival.card.drawCount,
            enemyLose = rival.card.loseCount,
            enemySpec = Rivals.Spec(call, rival, body.pvpSpec),
        };
    }

    static pPvpResultReturn Finish(PlayerCall call, pPvpResult body)
    {
        var season = Enter(call);
        var duels = call.Player.duels;
        var opponent = duels.opponent;
        Refusal.Unless(opponent != null && opponent.card.vsUserId == body.vsUserId, "no duel against him");
        Refusal.Unless(IsPossible(body), "impossible shares");
        duels.opponent = null;
        if (Array.Find(duels.rivals, rival => rival.card.vsUserId == body.vsUserId) is { } listed)
        {
            listed.card.battleResult = body.battleResult;
        }

        Count(call.Player.playPvpRecord, body.battleResult);
        var before = duels.points;
        duels.points = DuelRules.PointsAfter(before, opponent.card.point, body.battleResult);
        var tier = DuelRules.Tier(season, duels.points, call.Tables.Constants);
        var factor = EventRules.Factor(call.Tables.System.sysEvent ?? [], eEventType.PvpReward, call.Now);
        var (coins, bonus) = DuelRules.Coins(season, tier, body.battleResult, factor);
        Rewards.Give(call, eGoods.BattleCoin, coins + bonus);
        Boards.ShowPlayer(call);
        Boards.Set(call, eRankType.PVP, duels.points, season.id);
        return new pPvpResultReturn
        {
            totalRank = Boards.Count(call.Work, eRankType.PVP, season.id),
            myRank = Boards.PlaceOf(call.Work, eRankType.PVP, season.id, call.Player.Id),
            myTier = tier.id,
            myPoint = duels.points,
            prevPoint = before,
        };
    }

    static bool IsPossible(pPvpResult duel) =>
        duel is { damageRatio: >= 0, vsDamageRatio: >= 0 }
        && duel.damageRatio + duel.vsDamageRatio == 100
        && duel.battleResult switch
        {
            eBattleResult.Win => duel.damageRatio > 50,
            eBattleResult.Draw => duel.damageRatio == 50,
            eBattleResult.Lose => true,
            _ => false,
        };

    static void Count(cPvpRecord record, eBattleResult result)
    {
        switch (result)
        {
            case eBattleResult.Win: Tally.Add(ref record.dailyWin, ref record.weeklyWin, ref record.winCount); break;
            case eBattleResult.Draw: Tally.Add(ref record.dailyDraw, ref record.weeklyDraw, ref record.drawCount); break;
            default: Tally.Add(ref record.dailyLose, ref record.weeklyLose, ref record.loseCount); break;
        }
    }

    /// <summary>Pays once; whoever missed the answer asks again.</summary>
    static pPvpRewardReturn TakeSeasonReward(PlayerCall call)
    {
        Enter(call);
        var record = call.Player.playPvpRecord;
        Refusal.Unless(record.prevRewardValue > 0, "no reward of a season");
        if (record.prevRewardAvail)
        {
            record.prevRewardAvail = false;
            Rewards.Give(call, eGoods.DiaF, record.prevRewardValue);
        }

        return new pPvpRewardReturn();
    }

    /// <summary>Pays once a day for each of the first three.</summary>
    static pPvpPraiseReturn Applaud(PlayerCall call)
    {
        var season = Enter(call);
        var (slot, praises) = (call.Id() - 1, call.Player.playPvpRecord.praiseStatus ?? []);
        Refusal.Unless(slot >= 0 && slot < season.rewardPraise.Length && slot < praises.Length, "no such place");
        Refusal.Unless(slot < Boards.Count(call.Work, eRankType.PVP, season.id), "nobody has the place");
        if (praises[slot])
        {
            praises[slot] = false;
            Rewards.Give(call, eGoods.DiaF, season.rewardPraise[slot]);
        }

        return new pPvpPraiseReturn();
    }

    static dPvpSystem Enter(PlayerCall call)
    {
        var constants = call.Tables.Constants;
        Refusal.Unless(
            constants.isOpenPvp && StageRules.IsReached(call.Player.playUser, constants, constants.pvpOpenArea, constants.pvpOpenStage),
            "duels are not open yet");
        return Seasons.Enter(call);
    }

    /// <summary>Keeps the values against which others fight. Wrong ones would stop the games of all of them.</summary>
    static void Keep(PlayerCall call, cPvpSpec spec)
    {
        var tables = call.Tables.System;
        var isSound = spec is { skillPowers.Length: Skills, skillRates.Length: Skills, criticalRate: >= 0, speed: > 0 and < float.PositiveInfinity }
            && spec.attack > 0
            && spec.skillPowers.Append(spec.attack).Append(spec.criticalPower).Append(spec.battlePower).All(Goods.IsPossible)
            && spec.skillRates.All(rate => rate is >= 0 and <= dConst.RateMax)
            && (spec.weaponView == -1 || tables.sysWeapon!.Any(row => row.id == spec.weaponView))
            && (spec.costumeView == -1 || tables.sysCostume!.Any(row => row.id == spec.costumeView));
        Refusal.Unless(isSound, eErrorCode.NOT_MATCHED_SPEC, "no hero has such values");
        Boards.ShowPlayer(call);
        call.Work.Run($"update player_card set spec = {RecordJson.Write(spec)} where player = {call.Player.Id}");
    }
}
