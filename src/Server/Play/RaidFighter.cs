namespace SpiltInk.Server;

/// <summary>A player in a raid's fight, the host or one of his guests. All of them are charged and paid in the host's transaction.</summary>
internal sealed class RaidFighter
{
    readonly PlayerCall call;
    readonly StoredPlayer? guest;
    readonly bool isPaid;

    RaidFighter(PlayerCall call, StoredPlayer? guest)
    {
        (this.call, this.guest) = (call, guest);
        isPaid = TryPay();
        Boards.ShowPlayer(call);
    }

    /// <summary>Who can't pay only looks on.</summary>
    public BigInteger Power => isPaid ? call.Player.rankBattlePower.battlePower : 0;

    cPvePlay Record => call.Player.playRaid;

    bool IsHost => guest == null;

    /// <summary>Charges the player. A host who can't pay gets no fight.</summary>
    public static RaidFighter Enter(PlayerCall host, string id)
    {
        if (id == host.Player.Id)
        {
            return new RaidFighter(host, null);
        }

        var guest = Players.WithId(host.Work, id);
        return new RaidFighter(new PlayerCall(host.Server, host.Work, host.Now, host.Caller, guest.State), guest);
    }

    /// <summary>Counts the fight, and mails the player's part of the spoils.</summary>
    public dPveResult Finish(string code, dPveDiff level, RaidFight fight, int place)
    {
        var (damage, rank) = (fight.Damages[place], fight.RankOf(place));
        var result = new dPveResultPlay { userId = call.Player.Id, damage = damage, rank = rank, roomId = int.Parse(code, CultureInfo.InvariantCulture) };
        if (isPaid)
        {
            Count(fight.IsWon);
            Boards.Raise(call, eRankType.PVE, damage);
            if (fight.IsWon)
            {
                (result.rewardType, result.rewardValue) = Draw(level, rank, fight.Damages.Length);
                var factor = EventRules.Factor(call.Tables.System.sysEvent ?? [], eEventType.RaidReward, call.Now);
                call.Send(new Letter("mail_header_raid", "mail_title_raid", (int)result.rewardType, EventRules.Times(result.rewardValue, factor)));
            }
        }

        guest?.Keep(call.Work);
        return new dPveResult { uid = call.Player.Id, playRaidResult = result };
    }

    bool TryPay()
    {
        var constants = call.Tables.Constants;
        var price = IsHost ? RaidRules.SpawnPrice(Record, constants) : RaidRules.JoinPrice(Record, constants);
        if (!IsHost && price > call.Wallet.ring)
        {
            return false;
        }

        Goods.Charge(call.Wallet, eGoods.Ring, price);
        return true;
    }

    void Count(bool isWon)
    {
        if (IsHost)
        {
            Record.spawn = Math.Max(0, Record.spawn - 1);
            Tally.Add(ref Record.dailySpawn, ref Record.weeklySpawn, ref Record.spawnCount);
        }
        else
        {
            Record.join = Math.Max(0, Record.join - 1);
            Tally.Add(ref Record.dailyJoin, ref Record.weeklyJoin, ref Record.joinCount);
        }

        if (isWon)
        {
            Tally.Add(ref Record.dailyClear, ref Record.weeklyClear, ref Record.clearCount);
        }
        else
        {
            Tally.Add(ref Record.dailyFail, ref Record.weeklyFail, ref Record.failCount);
        }
    }

    (eGoods Kind, BigInteger Amount) Draw(dPveDiff level, int rank, int partySize)
    {
        var constants = call.Tables.Constants;
        var rewards = Versus.RaidRewards(level.rewardGroup);
        var reward = rewards[Random.Shared.Next(rewards.Length)];
        var amount = reward.rewardValue * RaidRules.RewardFactor(level, constants, rank, IsHost, partySize == constants.joinUserMax) / dConst.RateMax;
        if ((eGoods)reward.rewardType != eGoods.GoldRate)
        {
            return ((eGoods)reward.rewardType, amount);
        }

        // Gold is counted in monsters; a letter holds gold.
        var (area, stage) = StageRules.Best(call.Player.playUser, constants);
        return (eGoods.Gold, amount * Curve.Gold(Curve.Step(area, stage)));
    }
}
